import { decodeLight, encodeLight, type LightCodes, lightCodesOf } from '@/device/codec/light-codec'
import { decodeSideLight, encodeSideLight } from '@/device/codec/side-light-codec'
import type { DeviceLightSetting } from '@/device/core/device-settings'
import { ChecksumMode } from '@/device/link/command-frame'
import { KeyboardOptionsProtocol } from './keyboard-options'
import { magneticKeyboardCommands as commands } from './magnetic-keyboard-commands'
import { CHUNK, readOf } from './reports'

/** Main-light modes in device order: the position of a name is its mode byte. */
const mainLightModes = [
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
  'LightMusicFollow3',
  'LightScreenColor',
  'LightMusicFollow2',
  'LightUserColor',
]

const PICTURE_BYTES = 378

/** The light side of the magnetic family. */
export abstract class KeyboardLightingProtocol extends KeyboardOptionsProtocol {
  protected readonly LightList: readonly string[] = mainLightModes

  protected get lightCodes(): LightCodes {
    return lightCodesOf(this.model)
  }

  async setLightSetting(light: DeviceLightSetting): Promise<boolean> {
    const bytes = encodeLight(light, this.LightList, this.lightCodes)
    if (light.type === 'LightUserPicture') bytes[3] = light.option * 16
    if (light.type === 'LightScreenColor') bytes[3] = 0
    return this.sendLight([commands.SET_LEDPARAM, ...bytes])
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
  async _setLightPic(colours: ArrayLike<number>, layer = 0): Promise<boolean> {
    const data = Array.prototype.slice.call(colours, 0, PICTURE_BYTES)
    const sent = await this.sendChunks(data, (chunk, length, final) => [
      commands.SET_USERPIC,
      layer,
      255,
      chunk,
      length,
      Number(final),
    ])
    if (sent) await this.vendorSleep()
    return sent
  }

  /** Colours from the host, many times a second: a lost packet is not worth a word. */
  async sendSyncColor(colours: ArrayLike<number>): Promise<void> {
    await this.sendChunks(colours, (chunk, _, final) => [
      commands.SET_SYNC_COLOR,
      1,
      chunk,
      CHUNK,
      Number(final),
    ]).catch(() => false)
  }

  private async sendLight(report: number[]): Promise<boolean> {
    const bytes = new Uint8Array(64)
    bytes.set(report)
    const sent = await this.sendMsg(bytes, ChecksumMode.Bit8)
    await this.vendorSleep()
    return sent
  }
}
