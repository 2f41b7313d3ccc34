/*
 * Lists keyboards as catalog entries written out by hand. Those in `keyboardEntries` start from
 * the shared values in `magnetic`, lay their own over them and mostly build their `other` options
 * with `replaceable`. Those in `extraKeyboardEntries` take nothing from these helpers and state
 * each value themselves.
 */
import type { CatalogOptions, DeviceCatalogEntry } from '@/device/core/catalog-types'
import { keyboardLightLayout, keyboardSideLightLayout, withOnePicture } from './light-layouts'

/**
 * Spread into longer lists, so a change here reaches each entry that does so. Order is kept: id
 * 2879 gets 禾金 first and then these five, six names in all.
 */
const commonSwitches = ['磁玉', '磁玉pro', '磁玉gaming', '天王', '万磁王']

/**
 * Has to be spread first in an entry, so that the entry's own keys win: id 3679 ends up with vid
 * 0x38a9 and layer 3. Objects are replaced whole, not merged, so `fnSysLayer: { win: 1 }` leaves
 * no `mac`.
 */
const magnetic = {
  vid: 0x3151,
  type: 'keyboard',
  magnetism: true,
  layer: 4,
  fnSysLayer: { win: 1, mac: 1 },
  lightLayout: keyboardLightLayout,
} as const

/**
 * Without a list the key `supportedSwitchTypes` is left out altogether, while an empty list would
 * be kept, as it is truthy. `more` comes last and so can override both other options.
 */
const replaceable = (supportedSwitchTypes?: string[], more?: CatalogOptions): CatalogOptions => ({
  isSwitchReplaceable: true,
  ...(supportedSwitchTypes && { supportedSwitchTypes }),
  ...more,
})

/** Keyboards that tell by a flag whether they were reset to their factory settings. */
export const keyboardEntries: DeviceCatalogEntry[] = [
  {
    ...magnetic,
    id: 2879,
    pid: 0x5029,
    keyLayout: 'Common67_QV125',
    name: 'kv5088_qj018_qv125_1m_8k',
    displayName: 'DELVANE',
    company: 'DELVANE',
    other: replaceable(['禾金', ...commonSwitches]),
  },
  {
    ...magnetic,
    id: 2928,
    pid: 0x502d,
    keyLayout: 'Common81_qv362_v2',
    name: 'kv5088_qj001_qv068_8k_dm',
    displayName: 'QV860',
    company: 'Keltomar',
    fnSysLayer: { win: 1 },
    other: replaceable(['高特', ...commonSwitches, '赤霄轴']),
  },
  {
    ...magnetic,
    id: 2802,
    pid: 0x5029,
    keyLayout: 'Common82_QV461',
    name: 'kv5088_qv461_dm_8k',
    displayName: 'RUSKELT',
    company: 'DELVANE',
    fnSysLayer: { win: 1 },
    other: replaceable(['海木北极轴', ...commonSwitches], { specialSwitchDisplayName: { 海木北极轴: '海木' } }),
  },
  {
    ...magnetic,
    id: 3040,
    pid: 0x5030,
    keyLayout: 'Common99_qv596',
    name: 'kv5088_qj001_qv596_8k_1k',
    displayName: 'QV861',
    company: 'Keltomar',
    other: replaceable(),
  },
  {
    ...magnetic,
    id: 3096,
    pid: 0x5029,
    keyLayout: 'Common87_QV023',
    name: 'kv5088_qj001_qv645_1m_8k',
    displayName: 'QV645',
    company: 'Keltomar',
    sideLightLayout: keyboardSideLightLayout,
    other: replaceable(['高特', ...commonSwitches, '赤霄轴']),
  },
  {
    ...magnetic,
    id: 3679,
    vid: 0x38a9,
    pid: 0x0000,
    keyLayout: 'Common81_QV743',
    name: 'kv5088_qj004_qv227_1m_8k',
    displayName: 'QV862',
    company: 'Asperand',
    layer: 3,
    other: replaceable(['龙华轴', '磁神轴'], {
      knobKeyCodes: ['AudioVolumeDown', 'AudioVolumeMute', 'AudioVolumeUp'],
    }),
  },
  {
    ...magnetic,
    id: 3756,
    pid: 0x502c,
    keyLayout: 'Common83_QV756',
    name: 'yc3121_qj004_qv548_1m_1k_v300',
    displayName: 'Qv863',
    company: 'Asperand',
    layer: 3,
    sideLightLayout: keyboardSideLightLayout,
    other: { isSwitchReplaceable: false },
  },
  {
    ...magnetic,
    id: 4022,
    pid: 0x5029,
    keyLayout: 'Common81_QV371',
    name: 'kv5088_qj004_qv371_1m_16k',
    displayName: 'QV864',
    company: 'Asperand',
    sideLightLayout: keyboardSideLightLayout,
    other: replaceable(['静谧轴', '云青轴'], {
      travelSetting: { travel: { min: 0.1, max: 3.3, step: 0.005, default: 2 } },
    }),
  },
]

/**
 * `withOnePicture` returns a new layout, so the one that other keyboards share keeps its five
 * pictures. The name is also a key in `repetitions`, where entries are looked up by it, so the two
 * have to change together.
 */
export const extraKeyboardEntries: DeviceCatalogEntry[] = [
  {
    id: 4037,
    vid: 0x3151,
    pid: 0x4002,
    type: 'keyboard',
    keyLayout: 'Common67_QV196',
    name: 'yzw_qv196_qv197_soc',
    displayName: 'Qv865 Knob',
    company: 'GARVUNTDRIVER',
    layer: 8,
    lightLayout: withOnePicture(keyboardLightLayout),
    other: {
      noFnLayer: true,
      knobKeyCodes: ['AudioVolumeDown', 'MediaPlayPause', 'AudioVolumeUp'],
      isSwitchReplaceable: false,
      noMagneticSwitch: true,
      deBounce: 10,
    },
  },
]
