import { ChecksumMode } from '@/device/link/command-frame'

import { KeyboardOptionsProtocol } from './keyboard-options'
import { CHUNK, magneticKeyboardCommands as commands, readOf } from './magnetic-keyboard-commands'

/** One light effect in the device's form. */
export interface DeviceLightSetting {
  type: string
  /** 0 to 15. */
  option: number
  bright: number
  speed: number
  /** 0xRRGGBB. */
  rgb?: number
  /** Several colours instead of one. */
  dazzle: boolean
}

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

const sideLightModes = [
  'LightOff',
  'LightAlwaysOn',
  'LightBreath',
  'LightNeon',
  'LightWave',
  'LightSnake',
  'LightMusicFollow2',
]

const musicModes = ['LightMusicFollow2', 'LightMusicFollow3']
const PICTURE_BYTES = 378
const WHITE = 0xffffff
/** Pure white is a command of its own to the light firmware. */
const SENT_WHITE = 0xfafffa

const rgbBytes = (rgb: number) => [(rgb >> 16) & 255, (rgb >> 8) & 255, rgb & 255]

/** The light side of the magnetic family. */
export abstract class KeyboardLightingProtocol extends KeyboardOptionsProtocol {
  protected readonly LightList: readonly string[] = mainLightModes

  protected get lightCodes() {
    const { DAZZLE = 7, NORMAL = 8, MAXSPEED = 4, COMMONCOLOR = {} } = this.model
    return { DAZZLE, NORMAL, MAXSPEED, COMMONCOLOR }
  }

  async setLightSetting(light: DeviceLightSetting): Promise<boolean> {
    const mode = Math.max(this.LightList.indexOf(light.type), 0)
    const speed = this.lightCodes.MAXSPEED - light.speed
    const report = [commands.SET_LEDPARAM, mode, speed, light.bright, this.optionByte(light), ...this.colourOf(light)]
    return this.sendLight(report)
  }

  async getLightSetting(): Promise<DeviceLightSetting | undefined> {
    const reply = await this.ask(readOf(commands.SET_LEDPARAM))
    const type = reply && this.LightList[reply[1]]
    return type ? { ...this.readLight(type, reply), speed: this.lightCodes.MAXSPEED - reply[2] } : undefined
  }

  /** Unlike the main light's, the side light's speed is sent as it is. */
  async setSideLightSetting(light: DeviceLightSetting): Promise<boolean> {
    const mode = Math.max(sideLightModes.indexOf(light.type), 0)
    const option = light.type === 'LightNeon' ? 8 : this.optionByte(light)
    return this.sendLight([commands.SET_SLEDPARAM, mode, light.speed, light.bright, option, ...this.colourOf(light)])
  }

  async getSideLightSetting(): Promise<DeviceLightSetting | undefined> {
    const reply = await this.ask(readOf(commands.SET_SLEDPARAM))
    const type = reply && sideLightModes[reply[1]]
    return type ? { ...this.readLight(type, reply), speed: reply[2] } : undefined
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

  private optionByte({ type, option, dazzle }: DeviceLightSetting): number {
    if (type === 'LightScreenColor') return 0
    if (type === 'LightUserPicture') return option * 16
    if (musicModes.includes(type)) return option * 16 + (dazzle ? 0 : 4)
    return option * 16 + (dazzle ? this.lightCodes.DAZZLE : this.lightCodes.NORMAL)
  }

  private colourOf({ type, rgb }: DeviceLightSetting): number[] {
    if (type === 'LightUserPicture') return [0, 200, 200]
    return rgb === undefined ? [] : rgbBytes(rgb === WHITE ? SENT_WHITE : rgb)
  }

  private readLight(type: string, reply: Uint8Array): DeviceLightSetting {
    const { DAZZLE, NORMAL, COMMONCOLOR } = this.lightCodes
    const code = reply[4] & 15
    const sent = (reply[5] << 16) | (reply[6] << 8) | reply[7]
    const preset = code === DAZZLE || code === NORMAL ? undefined : COMMONCOLOR[code]
    return {
      type,
      speed: 0,
      bright: reply[3],
      option: reply[4] >> 4,
      rgb: preset ?? (sent === SENT_WHITE ? WHITE : sent),
      dazzle: code === (musicModes.includes(type) ? 0 : DAZZLE),
    }
  }
}
