/*
 * Small drawing programs go through the real engine here, and the key colours, logs or error texts
 * that come back are compared with fixed values. Programs that should succeed run through a helper
 * that throws their error, those that should fail through one that returns it. The surface is
 * tiny, so expected colours can be worked out by hand.
 */
import { expect, it } from 'vitest'
import { runProgram, surfaceOf } from './run-program'
import type { SandboxRunRequest } from './sandbox-run'

/**
 * Two such keys span 20 by 10, which is stretched over the 4 x 2 pixels, so each covers 2 x 2 of
 * them.
 */
const key = (code: string, x: number) => ({
  key: code,
  x,
  y: 0,
  width: 10,
  height: 10,
  centerX: x + 5,
  centerY: 5,
  nx: x / 10,
  ny: 0,
})

/** Two keys side by side, each over half of a surface of 4 x 2 pixels. */
const request = (javascript: string, change: Partial<SandboxRunRequest> = {}): SandboxRunRequest => ({
  javascript,
  requestedMode: 'dynamic',
  defaultColor: 0,
  maxFrames: 3,
  rows: 1,
  columns: 2,
  renderWidth: 4,
  renderHeight: 2,
  downsampleAlgorithm: 'area',
  layout: [key('KeyA', 0), key('KeyB', 10)],
  ...change,
})

async function draw(javascript: string, change?: Partial<SandboxRunRequest>) {
  const result = await runProgram(request(javascript, change))
  if (!result.success) throw new Error(result.error)
  return result
}

const errorOf = async (javascript: string) => {
  const result = await runProgram(request(javascript), 300)
  return result.success ? undefined : result.error
}

const emit = (draw: string) => `emitFrame(5, frame => { ${draw} })`

it('turns what a program draws into colours of keys, in their order', async () => {
  const halves =
    'for (const y of [0, 1]) for (const x of [0, 1, 2, 3]) frame.setPixel(x, y, x < 2 ? 0xff0000 : rgb(255))'
  const { mode, frames, canvasFrames } = await draw(
    `${emit(halves)}; emitFrame(255.4, f => f.clear(0x1010203)); emitFrame('12')`,
  )
  // The delay 255.4 rounds to 255 hundredths and is then capped at 255 ms; '12' is read as a
  // number and gives 120 ms. Only the low 24 bits of 0x1010203 count.
  expect(mode).toBe('dynamic')
  expect(frames).toEqual([
    {
      delay: 50,
      allKey: [
        { key: 'KeyA', rgb: 0xff0000 },
        { key: 'KeyB', rgb: 0x0000ff },
      ],
    },
    {
      delay: 255,
      allKey: [
        { key: 'KeyA', rgb: 0x010203 },
        { key: 'KeyB', rgb: 0x010203 },
      ],
    },
    {
      delay: 120,
      allKey: [
        { key: 'KeyA', rgb: 0 },
        { key: 'KeyB', rgb: 0 },
      ],
    },
  ])
  expect(Array.from(canvasFrames[0].pixels.subarray(0, 12))).toEqual([255, 0, 0, 255, 255, 0, 0, 255, 0, 0, 255, 255])
})

it.each([
  // Half the pixels white: as light that is brighter than the mean of the bytes.
  ['area', 188],
  ['box', 128],
] as const)('takes the %s mean of the pixels under a key', async (downsampleAlgorithm, value) => {
  const stripes = 'for (const x of [0, 2]) for (const y of [0, 1]) frame.setPixel(x, y, 0xffffff)'
  // One key now covers all eight pixels, four of them white. The bytes average 127.5, hence 128;
  // half the light is about 0.7354 on the sRGB curve, hence 188.
  const change = { downsampleAlgorithm, layout: [key('KeyA', 0)] }
  const { frames } = await draw(emit(stripes), change)
  expect(frames[0].allKey[0].rgb).toBe(value * 0x10101)
})

it('keeps a plain colour plain when it shrinks the picture', async () => {
  // Lanczos weights are divided by their total, so negative weights and clamped edges leave a
  // plain colour unchanged.
  const { frames } = await draw(emit('frame.clear(0x336699)'), { downsampleAlgorithm: 'lanczos' })
  expect(frames[0].allKey.map(({ rgb }) => rgb)).toEqual([0x336699, 0x336699])
})

it('draws as the interface says: edges hold, colours mix, the interface is all there is', async () => {
  // The point (-10, 5000) is moved to (0, 1), and half of 0xff rounds to 0x80. The program is the
  // body of a strict function, so it may declare its own `width`, and a plain call has no `this`.
  const { logs } = await draw(
    `const width = 7
    emitFrame(5, ({ setPixel, getPixel, mixColor }) => {
      setPixel(-10, 5000, 0xff0000)
      setPixel(3, 0, 0xff0000, 0.5)
      log([getPixel(0, 1), getPixel(3, 0), mixColor(0, 0xffffff, 0.5), rgb(0x1000000), rgb(-5)].join())
    })
    setTimeout(() => emitFrame(5), 1)
    console.log(width)
    log([typeof performance, typeof process, renderWidth].join())
    log((function () { return typeof this })())`,
  )
  expect(logs).toEqual([[0xff0000, 0x800000, 0x808080, 0xffffff, 0].join(), 'undefined,undefined,4', 'undefined'])
})

it('has nothing to give to a program that pieces forbidden words together', async () => {
  const escape = `const make = (() => {})['constr' + 'uctor']; log(make('return Object.keys(this).join()')()); emitFrame(5)`
  const { logs } = await draw(escape)
  expect(logs[0]).toContain('emitFrame')
  expect(logs[0]).not.toMatch(/host|require|WebAssembly/)
})

// A delay of 255.5 fails because it is rounded to 256 before its range is checked. The program
// can't catch the engine's interrupt, so the loop around `try` still ends as a timeout; running
// out of memory gives the same text.
it.each([
  [' ', 'LLM 没有返回可执行代码'],
  ['x'.repeat(16_001), 'LLM 返回的代码过长，已拒绝执行'],
  ['/* Close */ emitFrame(5)', '检测到不允许的语法或全局能力: /\\bclose\\b/i'],
  ['for ( ; ; ) {}', '检测到不允许的语法或全局能力: /\\bfor\\s*\\(\\s*;\\s*;\\s*\\)/i'],
  ['emitFrame(0)', '帧延迟必须在 1-255 cs 范围内'],
  ['emitFrame(255.5)', '帧延迟必须在 1-255 cs 范围内'],
  ['emitFrame("soon")', '帧延迟无效'],
  [emit('frame.setPixel(0, 0, "red")'), '颜色值无效'],
  ['log(1)', '代码执行完成，但没有生成任何 Canvas 帧'],
  ['for (let i = 0; i < 9; i++) emitFrame(5)', '帧数超过限制: 9/3'],
  ['throw new Error("mine")', 'mine'],
  ['colour = 5', "'colour' is not defined"],
  ['while (true) try { while (true); } catch {}', 'AI Canvas 灯效代码执行超时'],
  ['emitFrame(5); new Uint8Array(1e9)', 'AI Canvas 灯效代码执行超时'],
  // Nothing that a program has spoilt is taken on trust.
  ["JSON.stringify = () => '{'; emitFrame(5)", '代码执行完成，但没有生成任何 Canvas 帧'],
  ["Object.getPrototypeOf([]).map = () => [1, 'x', -5, 1e9]; emitFrame(5, 7)", 'not a function'],
])('tells what is wrong with %.60s', async (javascript, error) => {
  expect(await errorOf(javascript)).toBe(error)
})

it('tells what a program had logged before it failed', async () => {
  const result = await runProgram(request('log("before"); while (true);'), 100)
  expect(result).toMatchObject({ success: false, error: 'AI Canvas 灯效代码执行超时', logs: ['before'] })
})

it.each([
  [{ columns: 0, rows: 2.5 }, [1, 3, 34, 102]],
  [{ columns: NaN, rows: NaN }, [21, 6, 714, 204]],
  [{ columns: 100, rows: 64 }, [64, 64, 2000, 2000]],
  [{ renderWidth: 0.4, renderHeight: 7.5 }, [2, 1, 1, 8]],
])('measures the surface for %j', (size, expected) => {
  // Undefined replaces the 4 x 2 of the helper, so cells of 34 pixels apply: 64 x 64 cells make
  // 2176 x 2176, scaled down to 2000 x 2000.
  const sizes = { renderWidth: undefined, renderHeight: undefined, ...size }
  const { columns, rows, width, height } = surfaceOf(request('', sizes))
  expect([columns, rows, width, height]).toEqual(expected)
})
