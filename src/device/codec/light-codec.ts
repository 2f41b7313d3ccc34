import type { ModelTraits } from '@/device/core/device-model'
import type { DeviceLightSetting } from '@/device/core/device-settings'
import { rgbBytes, rgbToNum } from './colours'

const WHITE = 0xffffff
/** Pure white is a command of its own to the light firmware. */
const SENT_WHITE = 0xfafffa

/** Modes that follow the music have colour codes of their own, and no presets. */
const musicModes = ['LightMusicFollow', 'LightMusicFollow2', 'LightMusicFollow3']
const musicCodes = { DAZZLE: 0, NORMAL: 4, COMMONCOLOR: {} }

export type LightCodes = Required<Pick<ModelTraits, 'DAZZLE' | 'NORMAL' | 'MAXSPEED' | 'COMMONCOLOR'>>

export const lightCodesOf = ({ DAZZLE = 7, NORMAL = 8, MAXSPEED = 4, COMMONCOLOR = {} }: ModelTraits): LightCodes => ({
  DAZZLE,
  NORMAL,
  MAXSPEED,
  COMMONCOLOR,
})

const codesOf = (type: string, codes: LightCodes): LightCodes =>
  musicModes.includes(type) ? { ...codes, ...musicCodes } : codes

const colourBytes = ({ type, rgb = 0 }: DeviceLightSetting) =>
  type === 'LightUserPicture' ? [0, 200, 200] : rgbBytes(rgb === WHITE ? SENT_WHITE : rgb)

/**
 * The seven bytes of a light effect that all families share: mode, speed, brightness, option with colour code, red,
 * green and blue. A mode's number is its place in the list; a mode that the device lacks turns the light off.
 */
export function encodeLight(light: DeviceLightSetting, modes: readonly string[], codes: LightCodes): number[] {
  const { type, option, bright, speed, dazzle } = light
  const { DAZZLE, NORMAL, MAXSPEED } = codesOf(type, codes)
  const slowness = Math.max(MAXSPEED - speed, 0)
  return [
    Math.max(modes.indexOf(type), 0),
    slowness,
    bright,
    option * 16 + (dazzle ? DAZZLE : NORMAL),
    ...colourBytes(light),
  ]
}

/** Nothing for a mode that the program does not know. */
export function decodeLight(
  [mode, slowness, bright, option, r, g, b]: ArrayLike<number> & Iterable<number>,
  modes: readonly string[],
  codes: LightCodes,
): DeviceLightSetting | undefined {
  const type = modes[mode]
  if (!type) return undefined
  const { DAZZLE, NORMAL, MAXSPEED, COMMONCOLOR } = codesOf(type, codes)
  const code = option & 15
  const sent = rgbToNum(r, g, b)
  const preset = code === DAZZLE || code === NORMAL ? undefined : COMMONCOLOR[code]
  return {
    type,
    option: option >> 4,
    bright,
    speed: Math.max(MAXSPEED - slowness, 0),
    rgb: preset ?? (sent === SENT_WHITE ? WHITE : sent),
    dazzle: code === DAZZLE,
  }
}
