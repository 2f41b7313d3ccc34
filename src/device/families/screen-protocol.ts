import { u16ToBytes, u32ToBytes } from '@/device/core/bytes'
import type { ScreenFrame } from '@/device/core/device-settings'
import { isDesktopEdition } from '@/common/edition'
import type { ProgressListener } from '@/device/core/firmware'
import { localTime } from '@/common/local-time'
import { ChecksumMode } from '@/device/link/command-frame'
import { CommandProtocol } from './command-protocol'
import { CHUNK, withData } from './reports'
import { screenCommands as commands } from './screen-commands'

/** The browser's way to a device needs more air between the parts of a picture. */
const CHUNK_DELAY = isDesktopEdition ? 2 : 5

/** The place for a frame's time has one byte. */
const LONGEST_FRAME = 255

const placeOf = ({ currentFrame, frameNum, frameDelay }: ScreenFrame) => [
  currentFrame,
  frameNum,
  Math.min(frameDelay, LONGEST_FRAME),
]

/** Devices with a small screen. A picture is announced first; once the device is ready, its frames follow. */
export abstract class ScreenProtocol extends CommandProtocol {
  /** How often a picture is announced before the device counts as unwilling. */
  protected readonly announcements: number = 11
  /** Milliseconds between two parts of a picture that the device needs beyond the usual. */
  protected readonly partPause: number = 0

  async getTFTLCDDataRGBImg(mode: string, frame: ScreenFrame, extra = 0): Promise<boolean> {
    const { data, left, top, right, bottom } = frame
    const command = mode === '16' ? commands.GETTFTLCDDATA : commands.GET_SCREEN_24BITDATA
    const [length0, length1, ...length] = u32ToBytes(data.length)
    const corners = [left, top, right, bottom].map(edge => u16ToBytes(edge))
    const area = [...corners.map(([low]) => low), ...corners.map(([, high]) => high)]
    const report = withData([command, ...placeOf(frame), length0, length1], [...area, ...length, extra])
    let isAccepted = false
    for (let tries = 0; tries < this.announcements && !isAccepted; tries++) {
      await this.pause(100)
      isAccepted = (await this.commonMsg(report, ChecksumMode.Bit7, 10, 100))?.[1] === 1
    }
    await this.pause(100)
    return isAccepted
  }

  async setTFTLCDDataRGBImg(mode: string, frame: ScreenFrame, onProgress?: ProgressListener): Promise<boolean> {
    const command = mode === '16' ? commands.SETTFTLCDDATA : commands.SET_SCREEN_24BITDATA
    const chunks = Math.ceil(frame.data.length / CHUNK)
    const sent = await this.sendChunks(
      frame.data,
      (chunk, length) => [command, ...placeOf(frame), ...u16ToBytes(chunk), length],
      chunk => onProgress?.(chunk / chunks),
      CHUNK_DELAY + this.partPause,
    )
    if (sent) onProgress?.(1)
    return sent
  }

  /** Sets the screen's clock. The year is the one number that goes high byte first. */
  async setOLEDClock(time?: Date): Promise<boolean> {
    const now = time ?? (await localTime())
    const year = u16ToBytes(now.getFullYear(), false)
    const rest = [now.getMonth() + 1, now.getDate(), now.getHours(), now.getMinutes(), now.getSeconds()]
    return this.sendMsg(withData([commands.SET_OLEDCLOCK], [...year, ...rest]), ChecksumMode.Bit7, 0)
  }
}
