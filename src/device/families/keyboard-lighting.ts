import { rgbBytes, rgbToNum } from '@/device/codec/colours'
import { decodeLight, encodeLight, type LightCodes, lightCodesOf } from '@/device/codec/light-codec'
import { decodeSideLight, encodeSideLight } from '@/device/codec/side-light-codec'
import { u16ToBytes } from '@/device/core/bytes'
import type { DeviceLightSetting } from '@/device/core/device-settings'
import type { ProgressListener } from '@/device/core/firmware'
import { isHostLightingHeld } from '@/device/core/host-lighting'
import type { KeyColour, LightAnimationFrame } from '@/device/core/keyboard-settings'
import { sleep } from '@/common/waiting'
import { ChecksumMode } from '@/device/link/command-frame'
import { KeyboardScreenProtocol } from './keyboard-screen'
import { magneticKeyboardCommands as commands, SLOTS } from './magnetic-keyboard-commands'
import { CHUNK, readOf, REPORT } from './reports'

/** The first main-light modes of all keyboards in device order: the position of a name is its mode byte. */
export const firstLightModes = [
  'LightOff',
  'LightAlwaysOn',
  'LightBreath',
  'LightNeon',
  'LightWave',
  'LightRipple',
  'LightRaindrop',
  'LightSnake',
  'LightPressAction',
  'LightConverage',
  'LightSineWave',
  'LightKaleidoscope',
  'LightLineWave',
  'LightUserPicture',
  'LightLaser',
  'LightCircleWave',
  'LightDazzing',
]

const mainLightModes = [
  ...firstLightModes,
  'LightMusicFollow3',
  'LightScreenColor',
  'LightMusicFollow2',
  'LightUserColor',
]

/** A picture leaves the last two slots out, an animation has them. */
const PICTURE_BYTES = 378
const FRAME_BYTES = SLOTS * 3
/** Milliseconds after each part of an animation. */
const FRAME_PAUSE = 5

/** The light side of the magnetic family. */
export abstract class KeyboardLightingProtocol extends KeyboardScreenProtocol {
  protected readonly LightList: readonly string[] = mainLightModes

  /** Without power the lights are off, whatever effect the keyboard tells. */
  readonly getLedOnOff = this.model.tellsLedPower && (() => this.readLedPower())

  /** Milliseconds that the keyboard needs after a change of its main light, where it is not the usual time. */
  protected lightPauseAfter(_type: string): number | undefined {
    return this.model.lightPause
  }

  protected get lightCodes(): LightCodes {
    return lightCodesOf(this.model)
  }

  private lightCommand(light: DeviceLightSetting): number[] {
    const bytes = encodeLight(light, this.LightList, this.lightCodes)
    if (light.type === 'LightUserPicture') bytes[3] = light.option * 16
    if (light.type === 'LightScreenColor') bytes[3] = 0
    return [commands.SET_LEDPARAM, ...bytes]
  }

  async setLightSetting(light: DeviceLightSetting): Promise<boolean> {
    return this.sendLight(this.lightCommand(light), this.lightPauseAfter(light.type))
  }

  setLightAtOnce(light: DeviceLightSetting): void {
    this.sendAtOnce(this.lightCommand(light), ChecksumMode.Bit8)
  }

  async getLightSetting(): Promise<DeviceLightSetting | undefined> {
    const reply = await this.ask(readOf(commands.SET_LEDPARAM))
    return reply && decodeLight(reply.subarray(1), this.LightList, this.lightCodes)
  }

  async setSideLightSetting(light: DeviceLightSetting): Promise<boolean> {
    return this.sendLight([commands.SET_SLEDPARAM, ...encodeSideLight(light, this.model)])
  }

  async getSideLightSetting(): Promise<DeviceLightSetting | undefined> {
    const reply = await this.ask(readOf(commands.SET_SLEDPARAM))
    return reply && decodeSideLight(reply.subarray(1), this.model)
  }

  /** Red, green and blue of every slot for one custom layer. */
  _setLightPic(colours: ArrayLike<number>, layer = 0): Promise<boolean> {
    const data = Array.prototype.slice.call(colours, 0, PICTURE_BYTES)
    const head = [commands.SET_USERPIC, layer, 255]
    return this.withPause(this.sendChunks(data, (chunk, length, final) => [...head, chunk, length, Number(final)]))
  }

  async setLightPic(colours: KeyColour[], layer: number): Promise<boolean> {
    return this._setLightPic(this.coloursBySlot(colours), layer)
  }

  async getLightPic(layer: number): Promise<KeyColour[] | undefined> {
    const read = readOf(commands.SET_USERPIC)
    const bytes = await this.readPages(FRAME_BYTES / REPORT, page => [read, layer, 255, page])
    return (
      bytes &&
      this.keys
        .filter(({ original }) => original !== 0)
        .map(({ original: hid, index, slot }) => {
          const [r, g, b] = bytes.slice(slot * 3, slot * 3 + 3)
          return { hid, index, rgb: rgbToNum(r, g, b) }
        })
    )
  }

  /** Announces an animation; the keyboard then needs a moment before its first frame. */
  async setUserGifStart(): Promise<boolean> {
    return this.tell([commands.SET_USERGIF_START])
  }

  async setUserGif(frame: LightAnimationFrame, onProgress?: ProgressListener): Promise<boolean> {
    const { picArr, currentFrame, frameNum, frameDelay } = frame
    const sent = await this.sendChunks(
      this.coloursBySlot(picArr),
      chunk => [commands.SET_USERGIF, currentFrame, chunk, 1, frameNum, ...u16ToBytes(frameDelay)],
      () => sleep(FRAME_PAUSE),
      0,
    )
    if (sent) onProgress?.(1)
    return sent
  }

  /**
   * Colours from the host, many times a second: a lost packet is not worth a word. They make way between two parts for
   * whatever else the keyboard is told.
   */
  async sendSyncColor(colours: ArrayLike<number>): Promise<boolean> {
    const isFree = () => !isHostLightingHeld(this.deviceType.devAddr)
    const head = (chunk: number, _: number, final: boolean) => [commands.SET_SYNC_COLOR, 1, chunk, CHUNK, Number(final)]
    return isFree() && this.sendChunks(colours, head, isFree)
  }

  private async readLedPower(): Promise<boolean | undefined> {
    const reply = await this.commonMsg([commands.GET_LEDONOFF], ChecksumMode.Bit7)
    return reply && reply[1] !== 1 && reply[3] !== 1
  }

  protected coloursBySlot(colours: KeyColour[]): Uint8Array {
    const bytes = new Uint8Array(FRAME_BYTES)
    for (const { hid, index, rgb } of colours) {
      const slot = this.findIndexInDefaultMatrix({ original: hid, index })
      if (slot !== undefined && slot < SLOTS) bytes.set(rgbBytes(rgb), slot * 3)
    }
    return bytes
  }

  private async sendLight(report: number[], pause?: number): Promise<boolean> {
    const bytes = new Uint8Array(64)
    bytes.set(report)
    const sent = await this.sendMsg(bytes, ChecksumMode.Bit8)
    await this.vendorSleep(pause)
    return sent
  }
}
