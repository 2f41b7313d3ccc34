/*
 * Takes requests for effects all the way from the store to drawn frames, with the AI service
 * answered in memory and programs run without a worker. A test sets `answer` to what the service
 * replies, and the fake service records what it was asked in `requests`, whose length shows how
 * often the generator tried. Store and device are shared by all tests, so the keys, light layout
 * and name that tests change are set again before each one.
 */
import { Code, ConnectError, createClient, createRouterTransport } from '@connectrpc/connect'
import { beforeEach, expect, it, vi } from 'vitest'
import { keyboardLightLayout, withOnePicture } from '@/device/catalog/light-layouts'
import { htmlCodeMapHIDCode } from '@/device/core/key-codes'
import { standardKeys } from '@/keys/layout/standard-keys'
import { AiMessageService, type KeyboardEffectRequest } from '@/services/messages/aimsg_pb'
import { storeWithKeyboard } from '@/store/store.test-support'
import { drawingPrograms } from './drawing-programs.test-support'
import { generateAiLightEffect, runPastedEffectCode } from './generate'

let answer: (request: KeyboardEffectRequest) => string
let requests: KeyboardEffectRequest[]

// Vitest lifts this call above the declarations, so the factory may touch `answer` and `requests`
// only inside the handler, which runs later. The rest of the module stays real, including how
// reasons are read from errors.
vi.mock('@/services/ai-message-client', async original => {
  const generateKeyboardEffect = (request: KeyboardEffectRequest) => {
    requests.push(request)
    return { code: answer(request) }
  }
  const transport = createRouterTransport(router => void router.service(AiMessageService, { generateKeyboardEffect }))
  return { ...(await original<object>()), getAiMessageClient: () => createClient(AiMessageService, transport) }
})

// There are no workers here.
vi.mock('./sandbox/sandbox-bridge', async () => ({ runInSandbox: (await import('./sandbox/run-program')).runProgram }))

const { store, device } = storeWithKeyboard()

function giveKeys(count: number): void {
  /** Six to a column, four bytes each. */
  const matrix = Array<number>(6 * 21 * 4).fill(0)
  // The code goes into the third byte of its entry: column 3, row 2 gives (3 * 6 + 2) * 4 + 2 =
  // 82.
  for (const { code, column, row } of standardKeys(count))
    matrix[(column * 6 + row) * 4 + 2] = htmlCodeMapHIDCode(code) ?? 0
  device.defaultMatrix = matrix
  // The canvas takes its keys from this state, so it has to be rebuilt once the matrix is in
  // place.
  store.keyboardState = store.createKeyboardState()
}

const generate = (signal = new AbortController().signal) => generateAiLightEffect(store, 'like a sunset', signal)

const program = (javascript: string) => JSON.stringify({ javascript })

beforeEach(() => {
  requests = []
  giveKeys(87)
  device.deviceType.lightLayout = keyboardLightLayout
  device.deviceType.displayName = 'QV645'
})

it('asks for a program for this keyboard, and runs it', async () => {
  answer = () => '```json\n' + program('emitFrame(5, f => f.clear(0xff0000)); emitFrame(5)') + '\n```'
  const { mode, frames } = await generate()
  // Programs count delays in hundredths of a second, frames in milliseconds: 5 becomes 50.
  expect([mode, frames.length, frames[0].delay]).toEqual(['dynamic', 2, 50])
  expect(frames[0].allKey).toContainEqual({ key: 'KeyA', rgb: 0xff0000 })
  // The request carries the columns and rows of the key grid, not the pixels, which are four times
  // as many each way.
  expect(requests[0]).toMatchObject({ deviceName: 'QV645', width: 17, height: 6, supportDynamic: true, maxFrames: 60 })
  expect(requests[0].message).toContain('like a sunset')
})

it('asks a keyboard without animations for a picture, and says so', async () => {
  device.deviceType.lightLayout = withOnePicture(keyboardLightLayout)
  device.deviceType.displayName = ''
  // Two frames are emitted, but a static run keeps just the first.
  answer = () => program('emitFrame(5); emitFrame(6)')
  expect(await generate()).toMatchObject({ mode: 'static', frames: [{ delay: 50 }] })
  expect([requests[0].supportDynamic, requests[0].deviceName]).toEqual([false, undefined])
})

it('sends a program that fails back with its error, three times at most', async () => {
  // The error of a failed program is part of the next message, so the second request gets the
  // working program.
  answer = ({ message }) => program(message.includes('first wrong') ? 'emitFrame(5)' : 'throw new Error("first wrong")')
  expect(await generate()).toMatchObject({ success: true })
  expect(requests).toHaveLength(2)

  answer = () => program('emitFrame(0)')
  await expect(generate()).rejects.toThrow('AI多次编写的灯效程序都无法运行')
  // Two requests from above and three from here: the first try and two retries.
  expect(requests).toHaveLength(5)
})

// Only programs that fail in the sandbox are retried. An answer that is no JSON, or whose
// javascript is no string, yields an empty program and ends the loop at once.
it.each<[string, () => string, string]>([
  ['a page', () => '<html>Sign in</html>', '未能从服务器响应中提取有效 Canvas 代码'],
  ['no program', () => '{"javascript": 5}', '未能从服务器响应中提取有效 Canvas 代码'],
  [
    'a failure with its reason',
    () => {
      // The status comes with what the service itself says.
      throw new ConnectError('Quota exceeded', Code.ResourceExhausted, { 'grpc-status': '8' })
    },
    'Quota exceeded',
  ],
])('does not ask again after %s', async (_, reply, text) => {
  answer = reply
  await expect(generate()).rejects.toThrow(text)
  expect(requests).toHaveLength(1)
})

it('asks nothing once it was aborted', async () => {
  await expect(generate(AbortSignal.abort())).rejects.toThrow('Aborted')
  expect(requests).toHaveLength(0)
})

// An answer in JSON, a bare program and a fenced one all lead to the same code.
it.each([program('emitFrame(5)'), 'emitFrame(5)', '```js\nemitFrame(5)\n```'])('runs the pasted %j', async text => {
  expect(await runPastedEffectCode(store, text)).toMatchObject({ mode: 'static', frames: [{}] })
})

it('tells what is wrong with a pasted text', async () => {
  await expect(runPastedEffectCode(store, ' \n')).rejects.toThrow('请先粘贴可执行的 Canvas 灯效 JavaScript 代码')
  await expect(runPastedEffectCode(store, 'emitFrame(0)')).rejects.toThrow('帧延迟必须在 1-255 cs 范围内')
})

/**
 * Milliseconds in which a computer gets from one look at the clock to the next, which the engine takes after so many steps of
 * a program: three times what a fast one needs.
 */
const SLOW_STRETCH = 1.5

it.each(Object.entries(drawingPrograms))('has time for %s on all keys of a slow computer', async (_, program) => {
  let time = 0
  // Time moves only when the clock is read, so the 10,000 ms limit is reached after about 6,667
  // readings, however fast the testing machine is.
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => (time += SLOW_STRETCH))
  giveKeys(104)
  // The real clock returns even when the run fails, so the next case isn't affected.
  const { mode, frames } = await runPastedEffectCode(store, program).finally(() => clock.mockRestore())
  expect([mode, frames[0].allKey.length]).toEqual(['dynamic', 104])
})
