/*
 * Runs one drawing program in a QuickJS engine and turns its frames into key colours, or into a
 * text that says what went wrong. The program's text is checked first, then the surface is
 * measured, the program runs under limits of time, memory and stack, and its frames and logs are
 * copied out before a verdict is reached. The program shares its globals with the drawing
 * interface, so counts, delays, lengths and texts are checked again on this side.
 */
import variant from '@jitl/quickjs-singlefile-browser-release-sync'
import {
  newQuickJSWASMModuleFromVariant,
  type QuickJSContext,
  type QuickJSHandle,
  type QuickJSWASMModule,
} from 'quickjs-emscripten-core'
import { clamp } from '@/common/clamp'
import { foreign } from '@/common/foreign-text'
import drawingInterface from './drawing-interface.js?raw'
import { lightFrameOf } from './key-colours'
import { faultIn } from './program-checks'
import { failed, type SandboxRunRequest, type SandboxRunResult, type SurfaceFrame, TOO_LATE } from './sandbox-run'

const USUAL_TIME = 1200
/** What the engine may still take to hand over the log of a program that was stopped. */
const TIME_TO_TELL = 100
/**
 * In bytes. A frame of the largest surface takes 16 MB in the engine, so no more than eight of
 * them fit.
 */
const MOST_MEMORY = 128 * 2 ** 20
const DEEPEST_STACK = 256 * 2 ** 10
const MOST_PIXELS = 4_000_000
const MOST_LOGS = 100
const LONGEST_TEXT = 1000
const CELL = 34
const MOST_CELLS = 64

/**
 * NaN and infinities give the usual count; other numbers are rounded and clamped, so 0 becomes 1
 * and 2.5 becomes 3.
 */
const cellsOf = (value: number, usual: number) =>
  Number.isFinite(Number(value)) ? clamp(Math.round(Number(value)), 1, MOST_CELLS) : usual

const pixelsOf = (wanted: number | undefined, cells: number) =>
  Math.max(1, Math.round(Number.isFinite(wanted) ? wanted! : cells * CELL))

/** What a program draws on. A surface that would be too large keeps its shape. */
export function surfaceOf({ renderWidth, renderHeight, ...request }: SandboxRunRequest) {
  const columns = cellsOf(request.columns, 21)
  const rows = cellsOf(request.rows, 6)
  const [width, height] = [pixelsOf(renderWidth, columns), pixelsOf(renderHeight, rows)]
  // The limit is on the area and both sides are scaled, hence the root. The 1 keeps smaller
  // surfaces from growing.
  const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (width * height)))
  const scaled = (size: number) => Math.max(1, Math.round(size * scale))
  return { columns, rows, width: scaled(width), height: scaled(height) }
}

type Surface = ReturnType<typeof surfaceOf>

/** What the engine hands over. A program may have spoilt any of it. */
interface Drawing {
  /** Frames over the limit are counted, not kept. */
  frameCount: number
  frames: SurfaceFrame[]
  logs: string[]
}

/**
 * The same range that `emitFrame` enforces, tested again because the summary can be forged by a
 * program that replaces `JSON.stringify`.
 */
const isDelay = (value: unknown): value is number =>
  Number.isInteger(value) && Number(value) >= 1 && Number(value) <= 255

const shortText = (value: unknown) => String(value).slice(0, LONGEST_TEXT)

const listIn = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

function parseSummary(text: string): Record<string, unknown> {
  try {
    // `Object` turns a parsed null into an empty object, so its properties can be read without a
    // check.
    return Object(JSON.parse(text))
  } catch {
    return {}
  }
}

/** Colours come as 0xRRGGBB. */
function opaquePixels(colours: Uint8Array, { width, height }: Surface): SurfaceFrame['pixels'] | undefined {
  if (colours.length !== width * height * 4) return undefined
  const view = new DataView(colours.buffer, colours.byteOffset, colours.length)
  // A copy with a buffer of its own: the engine's bytes are released once `consume` returns, and
  // the worker later transfers this buffer to the page.
  const pixels = new Uint8ClampedArray(colours.length)
  for (let i = 0; i < colours.length; i += 4) {
    // The engine stores its numbers with the lowest byte first, so 0x336699 lies in memory as 99
    // 66 33 00.
    const colour = view.getUint32(i, true)
    pixels[i] = (colour >> 16) & 0xff
    pixels[i + 1] = (colour >> 8) & 0xff
    pixels[i + 2] = colour & 0xff
    pixels[i + 3] = 0xff
  }
  return pixels
}

/** Reads what was drawn; `call` runs one of the functions that "drawing-interface.js" returns. */
function readDrawing(
  vm: QuickJSContext,
  surface: Surface,
  maxFrames: number,
  call: (name: string, ...values: number[]) => QuickJSHandle,
): Drawing {
  const summary = parseSummary(call('summary').consume(text => vm.getString(text)))
  // The place in this list is also the number of the frame in the engine, so the list is cut but
  // not filtered before the pixels are fetched. A frame with a bad delay or size is then dropped.
  const frames = listIn(summary.delays)
    .slice(0, maxFrames)
    .flatMap((delay, i) => {
      const pixels = call('pixelsOf', i)
        .consume(buffer => vm.getArrayBuffer(buffer))
        .consume(({ value }) => opaquePixels(value, surface))
      const { width, height } = surface
      return pixels && isDelay(delay) ? [{ width, height, pixels, delay }] : []
    })
  const logs = listIn(summary.logs).slice(0, MOST_LOGS)
  return { frameCount: Number(summary.frameCount) || 0, frames, logs: logs.map(shortText) }
}

/** Runs the program in an engine that holds nothing but the drawing interface. */
function draw(engine: QuickJSWASMModule, request: SandboxRunRequest, surface: Surface, timeoutMs: number) {
  const { defaultColor, maxFrames, javascript } = request
  const runtime = engine.newRuntime()
  // The interrupt handler reads this variable anew at each check, so moving it later gives the
  // engine more time. Setting up the context counts against it too.
  let end = performance.now() + timeoutMs
  runtime.setMemoryLimit(MOST_MEMORY)
  runtime.setMaxStackSize(DEEPEST_STACK)
  runtime.setInterruptHandler(() => performance.now() > end)
  const vm = runtime.newContext()
  const settings = JSON.stringify({ ...surface, defaultColor, maxFrames })
  const drawing = vm.unwrapResult(vm.evalCode(`${drawingInterface}\ndrawingInterface(${settings})`))
  const call = (name: string, ...values: number[]) => {
    const operation = vm.getProp(drawing, name)
    return vm.unwrapResult(vm.callFunction(operation, vm.undefined, ...values.map(value => vm.newNumber(value))))
  }
  const outcome = vm.callFunction(vm.getProp(drawing, 'run'), vm.undefined, vm.newString(javascript))
  // `run` catches what the program throws and returns it as text, empty if all went well. An error
  // that gets past it, such as the interrupt, is reported as a timeout.
  const error = outcome.error ? TOO_LATE : shortText(vm.getString(outcome.value))
  // Without this, reading the log of a stopped program would be interrupted at once.
  end = Math.max(end, performance.now()) + TIME_TO_TELL
  // After an error no frames are fetched, only the logs.
  return { error, ...readDrawing(vm, surface, error ? 0 : maxFrames, call) }
}

/** So the engine says that a program took more memory than there is. */
const isOutOfMemory = (error: string) => error === 'out of memory'

function judge(
  request: SandboxRunRequest,
  surface: Surface,
  { error, frameCount, frames, logs }: ReturnType<typeof draw>,
) {
  const { maxFrames, requestedMode } = request
  if (error) return failed(isOutOfMemory(error) ? TOO_LATE : foreign(error), logs)
  if (!frames.length) return failed('代码执行完成，但没有生成任何 Canvas 帧', logs)
  if (frameCount > maxFrames) return failed('帧数超过限制: ', logs, `${frameCount}/${maxFrames}`)
  // A single frame is static even if a dynamic effect was asked for, and a static effect keeps
  // just its first frame.
  const mode = requestedMode === 'dynamic' && frames.length > 1 ? 'dynamic' : 'static'
  const canvasFrames = mode === 'dynamic' ? frames : frames.slice(0, 1)
  // The surface comes second so that its checked columns and rows replace those of the request.
  const mapping = { ...request, ...surface }
  return {
    success: true,
    mode,
    canvasFrames,
    frames: canvasFrames.map(frame => lightFrameOf(frame, mapping)),
    logs,
  } as const
}

/** Each program gets an engine of its own, whose whole memory goes when it is done. */
export const loadEngine = () => newQuickJSWASMModuleFromVariant(variant)

export async function runProgram(request: SandboxRunRequest, timeoutMs = USUAL_TIME): Promise<SandboxRunResult> {
  const fault = faultIn(request.javascript)
  if (fault) return fault
  const surface = surfaceOf(request)
  try {
    // The clock starts inside `draw`, so loading the engine does not use up the program's time.
    return judge(request, surface, draw(await loadEngine(), request, surface, timeoutMs))
  } catch (error) {
    console.error(error)
    return failed(TOO_LATE)
  }
}
