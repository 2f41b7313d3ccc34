import type { LightLayout, LightLayoutType } from '@/device/core/catalog-types'

type Mode = [name: string, details?: Partial<LightLayoutType>]

export const coloured = { rgb: true, dazzle: true }

export function layout(maxValue: number, maxSpeed: number, modes: Mode[]): LightLayout {
  return {
    isRgb: true,
    types: modes.map(([type, details]) => (type === 'LightOff' ? { type } : { type, maxValue, maxSpeed, ...details })),
  }
}

export const steady = { maxSpeed: undefined }

const withoutSnake = (modes: Mode[]) => modes.filter(([name]) => name !== 'LightSnake')

const mouseModes: Mode[] = [
  ['LightWave', coloured],
  ['LightNeon'],
  ['LightSnake', coloured],
  ['LightAlwaysOn', { ...coloured, ...steady }],
  ['LightBreath', coloured],
  ['LightOff'],
]

export const ch585LightLayout = layout(4, 4, mouseModes)
/** Of PAN1080 mice. */
export const mouseLightLayout = layout(4, 4, withoutSnake(mouseModes))

/** The custom pictures that a keyboard stores. */
const pictures = ['1', '2', '3', '4', '5']

/** The first mode takes the place of one that needs the computer, so it is lit. */
const keyboardModes: Mode[] = [
  ['LightAlwaysOn', { ...coloured, ...steady }],
  ['LightOff'],
  ['LightBreath', coloured],
  ['LightNeon'],
  ['LightWave', coloured],
  ['LightRipple', coloured],
  ['LightRaindrop', coloured],
  ['LightSnake', coloured],
  ['LightPressAction', coloured],
  ['LightConverage', coloured],
  ['LightSineWave', coloured],
  ['LightKaleidoscope', coloured],
  ['LightLineWave', coloured],
  ['LightLaser', coloured],
  ['LightCircleWave', coloured],
  ['LightDazzing', coloured],
  ['LightUserPicture', { ...steady, options: pictures }],
  ['LightMusicFollow2', { ...coloured, ...steady }],
  ['LightScreenColor', steady],
  ['LightUserColor', steady],
]

export const keyboardLightLayout = layout(4, 4, keyboardModes)
/** Some keyboards tell their speeds apart more finely. */
export const fineSpeedLightLayout = layout(4, 7, keyboardModes)

/** For keyboards that keep one picture instead of five and an animation. */
export const withOnePicture = ({ isRgb, types }: LightLayout): LightLayout => ({
  isRgb,
  types: types
    .filter(({ type }) => type !== 'LightUserColor')
    .map(mode => (mode.type === 'LightUserPicture' ? { ...mode, options: [pictures[0]] } : mode)),
})

const sideLightModes: Mode[] = [
  ['LightOff'],
  ['LightAlwaysOn', { ...coloured, ...steady }],
  ['LightBreath', coloured],
  ['LightNeon'],
  ['LightWave', coloured],
  ['LightSnake', coloured],
]

export const keyboardSideLightLayout = layout(4, 4, sideLightModes)
export const sideLightLayoutWithoutSnake = layout(4, 4, withoutSnake(sideLightModes))
/** For side lights that can't shine in a single colour. */
export const colourfulSideLightLayout = layout(
  4,
  4,
  sideLightModes.map(([name, details]) => [name, { ...details, rgb: undefined }]),
)
