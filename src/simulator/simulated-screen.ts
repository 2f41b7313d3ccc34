import { readU16 } from '@/device/core/bytes'
import { screenCommands as commands } from '@/device/families/screen-commands'
import { CHUNK } from '@/device/families/reports'

interface ScreenPicture {
  /** The place of a still picture in the screen's memory. */
  layer: number
  /** Left, top, right and bottom of what the frames fill. */
  box: number[]
  delay: number
  frames: number[][]
}

const announcements: number[] = [commands.GETTFTLCDDATA, commands.GET_SCREEN_24BITDATA]
const parts: number[] = [commands.SETTFTLCDDATA, commands.SET_SCREEN_24BITDATA]

/** The small screen of a keyboard or receiver. It takes what was announced, and shows it when all of it is there. */
export class SimulatedScreen {
  shown?: ScreenPicture
  private expected?: ScreenPicture
  private missing = 0

  /** Answers the reply to a report that carries a picture; nothing for any other. */
  take(report: Uint8Array): number[] | undefined {
    if (announcements.includes(report[0])) return this.expect(report)
    return parts.includes(report[0]) ? this.add(report) : undefined
  }

  erase(): void {
    this.shown = undefined
    this.expected = undefined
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
    if (this.missing === 0) this.shown = expected
    return []
  }
}
