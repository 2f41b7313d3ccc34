import type { ModelTraits } from '@/device/core/device-model'
import type { DeviceLightSetting } from '@/device/core/device-settings'
import { decodeLight, encodeLight, lightCodesOf } from './light-codec'

const familyModes: readonly string[] = [
  'LightOff',
  'LightAlwaysOn',
  'LightBreath',
  'LightNeon',
  'LightWave',
  'LightSnake',
  'LightMusicFollow2',
]

/** Neon has no colour to choose, and the side light wants to hear so. */
const NEON = 8
/** From here on a model may report its steady colours as modes of their own. */
const FIRST_COLOUR_MODE = 6

const alwaysDazzles = (type: string, model: ModelTraits) =>
  model.sideLightDazzles === true && type !== 'LightMusicFollow2'

/** The main light's seven bytes, except that the speed is sent as it is. */
export function encodeSideLight(light: DeviceLightSetting, model: ModelTraits): number[] {
  const modes = model.sideLightModes ?? familyModes
  const type = modes.includes(light.type) ? light.type : 'LightOff'
  const dazzle = light.dazzle || alwaysDazzles(type, model)
  const bytes = encodeLight({ ...light, type, dazzle }, modes, lightCodesOf(model))
  bytes[1] = light.speed
  if (type === 'LightNeon' && !model.sideLightDazzles) bytes[3] = NEON
  return bytes
}

/** Nothing for a mode that the side light does not have. */
export function decodeSideLight(bytes: Uint8Array, model: ModelTraits): DeviceLightSetting | undefined {
  const { sideLightColours: steady, sideLightModes: modes = familyModes } = model
  const [mode, speed] = bytes
  if (steady && mode >= FIRST_COLOUR_MODE) {
    // No preset applies here: the mode itself is the colour, and later modes take the one that was sent.
    const light = decodeLight([1, ...bytes.subarray(1)], modes, lightCodesOf({ ...model, COMMONCOLOR: {} }))!
    return { ...light, speed, dazzle: false, rgb: steady[mode - FIRST_COLOUR_MODE] ?? light.rgb }
  }
  const light = decodeLight(bytes, modes, lightCodesOf(model))
  return light && { ...light, speed, dazzle: light.dazzle || alwaysDazzles(light.type, model) }
}
