/**
 * Runs inside the sandbox's engine, ahead of a drawing program: it gives the program its few functions and keeps what it
 * draws. The program can spoil whatever is here, so nothing that comes out is taken on trust.
 */
globalThis.drawingInterface = ({ rows, columns, width, height, defaultColor, maxFrames }) => {
  const MOST_LOGS = 100
  const LONGEST_LOG = 1000
  const outside =
    'fetch XMLHttpRequest WebSocket importScripts Worker SharedWorker navigator location indexedDB caches postMessage ' +
    'close self window document Function globalThis'
  const { Function: compile, Object, Number, String, Error, Uint32Array, JSON, Math } = globalThis
  const { round } = Math
  const frames = []
  const logs = []
  let frameCount = 0
  let spare

  const within = (value, most) => (value > 0 ? (value < most ? value : most) : 0)

  const rgb = value => {
    const number = Number(value)
    if (!Number.isFinite(number)) throw new Error('颜色值无效')
    return within(round(number), 0xffffff)
  }

  const blend = (from, to, share) => {
    const channel = shift => {
      const before = (from >> shift) & 0xff
      return round(before + (((to >> shift) & 0xff) - before) * share) << shift
    }
    return channel(16) | channel(8) | channel(0)
  }
  const mixColor = (a, b, t) => blend(rgb(a), rgb(b), within(Number(t), 1))

  const contextOf = pixels => {
    const placeOf = (x, y) => within(round(y), height - 1) * width + within(round(x), width - 1)
    return {
      width,
      height,
      clear: (color = defaultColor) => void pixels.fill(color & 0xffffff),
      setPixel(x, y, color, alpha = 1) {
        const place = placeOf(x, y)
        const share = within(Number(alpha), 1)
        pixels[place] = share === 1 ? rgb(color) : blend(pixels[place], rgb(color), share)
      },
      getPixel: (x, y) => pixels[placeOf(x, y)],
      mixColor,
    }
  }

  /** Too many frames are counted, but one of them is enough to draw on. */
  const nextPixels = () => {
    if (++frameCount <= maxFrames) return new Uint32Array(width * height)
    return (spare ??= new Uint32Array(width * height))
  }

  const emitFrame = (delay, draw) => {
    const time = Number(delay)
    if (!Number.isFinite(time)) throw new Error('帧延迟无效')
    const whole = round(time)
    if (whole < 1 || whole > 255) throw new Error('帧延迟必须在 1-255 cs 范围内')
    const pixels = nextPixels().fill(defaultColor)
    if (draw !== undefined && draw !== null) draw(contextOf(pixels))
    if (pixels !== spare) frames.push({ pixels, delay: whole })
  }

  const log = value => {
    if (logs.length < MOST_LOGS) logs.push(String(value).slice(0, LONGEST_LOG))
  }

  const nothing = () => {}
  const never = () => 0
  const surface = { rows, columns, width, height, renderWidth: width, renderHeight: height }
  // Programs written for a browser may call these; what would run later is never drawn.
  const timers = { setTimeout: never, setInterval: never, clearTimeout: nothing, clearInterval: nothing }
  const console = { log: nothing, info: nothing, warn: nothing, error: nothing, debug: nothing }
  const unbound = Object.fromEntries(outside.split(' ').map(name => [name, undefined]))
  Object.assign(globalThis, { emitFrame, log, rgb, mixColor, console }, surface, timers, unbound)

  return {
    /** Answers what went wrong. As the body of a function, the program may declare names of its own. */
    run(program) {
      try {
        compile(`'use strict';\n${program}`)()
        return ''
      } catch (error) {
        return String(error?.message || error)
      }
    },
    summary: () => JSON.stringify({ frameCount, delays: frames.map(({ delay }) => delay), logs }),
    pixelsOf: index => frames[index].pixels.buffer,
  }
}
