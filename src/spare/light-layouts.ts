/*
 * Two sets of light modes; where coloured and steady are merged, steady wins on any field they
 * share.
 */
import { coloured, layout, steady } from '@/device/catalog/light-layouts'

export const basicLightLayout = layout(4, 3, [['LightAlwaysOn', steady], ['LightBreath'], ['LightNeon']])

export const fiveModeLightLayout = layout(4, 4, [
  ['LightWave', coloured],
  ['LightAlwaysOn', { ...coloured, ...steady }],
  ['LightBreath', coloured],
  ['LightNeon'],
  ['LightOff'],
])
