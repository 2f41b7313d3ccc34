import { readU16 } from '@/device/core/bytes'
import { screenCommands as commands } from '@/device/families/screen-commands'
import { CHUNK } from '@/device/families/reports'

export interface ScreenPicture {
  /** The place of a still picture in the screen's memory. */
  layer: number
  /** Left, top, right and bottom of what the frames fill. */
  box: number[]
  delay: number
  frames: number[][]
}

/** The whole screen, row by row, with a byte each for red, green and blue. */
export interface ScreenLook {
  width: number
  height: number
  frames: Uint8Array[]
}

/** What outlasts a restart. */
export interface ScreenMemory {
  load(): ScreenPicture | undefined
  /** Keeps the picture in its place, together with how the screen looks. */
  save(picture: ScreenPicture, look: ScreenLook): void
  erase(): void
}

const announcements: number[] = [commands.GETTFTLCDDATA, commands.GET_SCREEN_24BITDATA]
const parts: number[] = [commands.SETTFTLCDDATA, commands.SET_SCREEN_24BITDATA]

/** Full brightness of five or six bits is that of eight. */
const widened = (value: number, bits: number) => Math.round((value * 255) / (2 ** bits - 1))

function colourOf(high: number, low: number): number[] {
  const colour = high * 256 + low
  return [widened(colour >> 11, 5), widened((colour >> 5) & 63, 6), widened(colour & 31, 5)]
}

/** The small screen of a keyboard or receiver. It takes what was announced, and shows it when all of it is there. */
export class SimulatedScreen {
  shown?: ScreenPicture
  private expected?: ScreenPicture
  private missing = 0

  constructor(
    private readonly size = { w: 0, h: 0 },
    private readonly memory?: ScreenMemory,
    /** The order in which the firmware takes the pixels. */
    private readonly order: 'col' | 'row' = 'col',
  ) {
    this.shown = memory?.load()
  }

  /** Answers the reply to a report that carries a picture; nothing for any other. */
  take(report: Uint8Array): number[] | undefined {
    if (announcements.includes(report[0])) return this.expect(report)
    return parts.includes(report[0]) ? this.add(report) : undefined
  }

  erase(): void {
    this.shown = undefined
    this.expected = undefined
    this.memory?.erase()
  }

  /** What its user sees. */
  get look(): ScreenLook {
    const { w: width, h: height } = this.size
    return { width, height, frames: this.shown?.frames.map(frame => this.lookOf(frame)) ?? [] }
  }

  private lookOf(frame: number[]): Uint8Array {
    const { w, h } = this.size
    const pixels = new Uint8Array(w * h * 3)
    const [left, top, right, bottom] = this.shown!.box
    const [columns, rows] = [right - left, bottom - top]
    const bytes = frame.length / (columns * rows || w * h)
    for (let i = 0; i < columns * rows; i++) {
      const [x, y] = this.order === 'row' ? [i % columns, Math.floor(i / columns)] : [Math.floor(i / rows), i % rows]
      const colour = frame.slice(i * bytes, (i + 1) * bytes)
      pixels.set(bytes === 3 ? colour : colourOf(colour[0], colour[1]), ((top + y) * w + left + x) * 3)
    }
    return pixels
  }

  private expect(report: Uint8Array): number[] {
    const [command, layer, count, delay] = report
    const length = readU16(report, 4) + readU16(report, 16) * 65536
    const box = [8, 9, 10, 11].map(at => report[at] + report[at + 4] * 256)
    this.expected = { layer, box, delay, frames: Array.from({ length: count }, () => Array(length).fill(0)) }
    this.missing = length * count
    return [command, 1]
  }

  private add(report: Uint8Array): number[] {
    const { expected } = this
    const frame = expected?.frames[expected.frames.length === 1 ? 0 : report[1]]
    const bytes = report.subarray(8, 8 + report[6])
    if (!frame) return []
    frame.splice(readU16(report, 4) * CHUNK, bytes.length, ...bytes)
    this.missing -= bytes.length
    if (this.missing === 0) this.show(expected!)
    return []
  }

  private show(picture: ScreenPicture): void {
    this.shown = picture
    this.memory?.save(picture, this.look)
  }
}
