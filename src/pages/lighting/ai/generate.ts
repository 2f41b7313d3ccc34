import type { DJ } from '@/device/core/device-state-model'
import type { ShownText } from '@/languages/strings'
import { answerLimit, getAiMessageClient, reasonIn } from '@/services/ai-message-client'
import type { AppStore } from '@/store/app-store'
import { layoutOfDevice } from '@/store/keys/device-layout'
import { supportDynamicLightEffects } from '@/store/lights/light-support'
import { effectRequest, type FailedAttempt, programInAnswer, programInText } from './effect-request'
import { buildKeyGrid, buildKeyLayoutFromRects } from './key-grid'
import { runInSandbox } from './sandbox/sandbox-bridge'
import type { DownsampleAlgorithm, DrawnEffect, SandboxRunRequest } from './sandbox/sandbox-run'

const MOST_FRAMES = 60
/** Pixels along each side of a key. A program takes its time for every single one. */
const CELL = 4
/**
 * Milliseconds that a program may take: on a slow computer some take a third of that. A game fills the wait, which only a program
 * that never ends makes so long.
 */
const RUN_TIME = 10_000
const MOST_RETRIES = 2
const BLACK = 0

interface EffectOptions {
  downsampleAlgorithm?: DownsampleAlgorithm
}

/** What a program draws on: the keys of the keyboard in view. */
function canvasOf(store: AppStore, { downsampleAlgorithm = 'area' }: EffectOptions) {
  const keys = Object.keys(store.keyboardState.keys)
  const layout = buildKeyLayoutFromRects(keys, layoutOfDevice(store.getCurrentDevice())?.layout ?? {})
  const { rows, columns } = buildKeyGrid(layout)
  return {
    requestedMode: supportDynamicLightEffects(store) ? 'dynamic' : 'static',
    defaultColor: BLACK,
    maxFrames: MOST_FRAMES,
    rows,
    columns,
    renderWidth: columns * CELL,
    renderHeight: rows * CELL,
    downsampleAlgorithm,
    layout,
  } satisfies Omit<SandboxRunRequest, 'javascript'>
}

/** Why there is no effect, in the parts of its text. */
export class EffectFailure extends Error {
  constructor(readonly told: ShownText[]) {
    super(told.join(''))
  }
}

function throwIfAborted({ aborted }: AbortSignal): void {
  if (aborted) throw new DOMException('Aborted', 'AbortError')
}

type Canvas = ReturnType<typeof canvasOf>

async function askForProgram(
  message: string,
  canvas: Canvas,
  { deviceType }: DJ,
  signal: AbortSignal,
): Promise<string> {
  const { company, displayName } = deviceType
  const service = getAiMessageClient()
  const question = {
    company: company ?? '',
    deviceName: displayName || undefined,
    message,
    width: canvas.columns,
    height: canvas.rows,
    supportDynamic: canvas.requestedMode === 'dynamic',
    maxFrames: canvas.maxFrames,
  }
  const answer = await service.generateKeyboardEffect(question, answerLimit(signal)).catch((error: unknown) => {
    throwIfAborted(signal)
    console.error(error)
    throw new EffectFailure([reasonIn(error) || 'GenerateKeyboardEffect (Canvas) 请求失败'])
  })
  return answer.code
}

/**
 * Lets the AI service write a program for the effect, and runs it. A program that fails goes back with its error. Fails
 * with a text for the user.
 */
export async function generateAiLightEffect(
  store: AppStore,
  description: string,
  signal: AbortSignal,
  options: EffectOptions = {},
): Promise<DrawnEffect> {
  // Another device may come into view meanwhile.
  const device = store.getCurrentDevice()
  const canvas = canvasOf(store, options)
  const { requestedMode: mode, renderWidth: width, renderHeight: height, maxFrames, layout: keys } = canvas
  const attempts: FailedAttempt[] = []
  while (attempts.length <= MOST_RETRIES) {
    throwIfAborted(signal)
    const message = effectRequest({ description, mode, maxFrames, width, height, keys }, attempts)
    const javascript = programInAnswer(await askForProgram(message, canvas, device, signal))
    if (!javascript) {
      throw new EffectFailure(['未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）'])
    }
    const result = await runInSandbox({ ...canvas, javascript }, RUN_TIME)
    if (result.success) return result
    attempts.push({ javascript, clientError: result.error })
  }
  throw new EffectFailure(['AI多次编写的灯效程序都无法运行，请换一种描述再试'])
}

/** Runs a drawing program that the user brings along. Fails with a text for the user. */
export async function runPastedEffectCode(
  store: AppStore,
  text: string,
  options: EffectOptions = {},
): Promise<DrawnEffect> {
  const javascript = programInText(text)
  if (!javascript) throw new EffectFailure(['请先粘贴可执行的 Canvas 灯效 JavaScript 代码'])
  const result = await runInSandbox({ ...canvasOf(store, options), javascript }, RUN_TIME)
  if (!result.success) throw new EffectFailure(result.told)
  return result
}
