import type { DeviceCatalogEntry, ScreenOption } from '@/device/core/catalog-types'
import { editionConfig } from './edition'
import { keyboardLightLayout, mouseLightLayout } from './light-layouts'

/**
 * In seconds, so 18 * HOURS is 64800.
 */
const HOURS = 60 * 60
/**
 * Both sleep settings share this range, which starts at 0, whereas `deep` starts at 10.
 */
const night = { min: 0, max: 18 * HOURS }

/**
 * The switch names are split at single spaces, so no name may contain one.
 */
const keyboard: DeviceCatalogEntry = {
  id: 9999,
  vid: 0x3151,
  pid: 0x5029,
  type: 'keyboard',
  keyLayout: 'Unknown',
  name: 'kv5088_qj026_qv305_3m_8k',
  displayName: '万能驱',
  company: editionConfig.currentCompany,
  layer: 4,
  fnSysLayer: { win: 1 },
  magnetism: true,
  lightLayout: keyboardLightLayout,
  other: {
    isSwitchReplaceable: true,
    travelSetting: {
      travel: { min: 0.1, max: 4, step: 0.1, default: 0.3 },
      deadzone: { min: 0, max: 1, step: 0.01, default: 0 },
    },
    sleep24: { sleep: night },
    sleepBT: { sleep: night, deep: { min: 10, max: 18 * HOURS } },
    screen: {
      size: { w: 220, h: 128 },
      mode: '16',
      layer: ['1', '2', '3', '4', '5'],
      date: true,
      canSwitchLanguage: true,
      canSyncSystemInfo: true,
    },
    supportedSwitchTypes:
      '高特 磁玉 磁玉pro 磁玉gaming 天王 万磁王 机械轴 磁白轴 磁玉定制 万磁王pro 天王SE 磁神轴 凯华轴 灭霸轴'.split(
        ' ',
      ),
  },
}

/**
 * Also the base of `pan1080Mouse`: a field added here shows up there unless it is overridden.
 */
const ch585Mouse: DeviceCatalogEntry = {
  id: 9998,
  vid: 0x3151,
  pid: 0x503a,
  type: 'mouse',
  name: 'commonMsCh585',
  displayName: '万能驱',
  company: editionConfig.currentCompany,
  sensor: 'PAW3950',
  layer: 4,
  dpi: { count: 6, max: 40000, min: 50, delt: 50 },
  mouseLayout: 'KelvoranMouselayout8',
  other: { defaultDPI: [1200, 2400, 3200, 5600, 8000, 40000], defaultCurrentDPI: 1, hasRecoilControl: true },
}

/**
 * Keeps the sensor, mouse layout and company of `ch585Mouse`. `other` is replaced whole, which is
 * why `hasRecoilControl` is repeated.
 */
const pan1080Mouse: DeviceCatalogEntry = {
  ...ch585Mouse,
  id: 9997,
  pid: 0x4026,
  name: 'mouse_qv248_1k_8k',
  layer: 8,
  dpi: { count: 6, max: 26000, min: 50, delt: 50 },
  lightLayout: mouseLightLayout,
  other: { defaultDPI: [800, 1200, 1600, 3200, 5600, 26000], defaultCurrentDPI: 2, hasRecoilControl: true },
}

/** What a device is taken for whose own model is not known: it works with any edition. */
export const universalEntries = [keyboard, ch585Mouse, pan1080Mouse]

/**
 * Has to follow a spread universal entry, or the edition's company would stay.
 */
const makers = { vid: 0x3151, company: 'kelvoran' }
/**
 * A dongle with another size replaces `size` whole, as 9996 does with 160 by 80.
 */
const screen: ScreenOption = { mode: '16', size: { w: 128, h: 128 }, canSwitchMenu: true, date: true }
/**
 * Spread last, it overrides the `true` of the universal mice; the key stays, with the value
 * undefined.
 */
const withoutRecoil = { hasRecoilControl: undefined }

/** The maker's own plain devices. Those that repeat a universal id stand behind it. */
export const plainEntries: DeviceCatalogEntry[] = [
  { ...makers, id: -2, pid: 0x4026, type: 'audio', name: 'commonAudio', displayName: 'MsPan10808k' },
  {
    ...makers,
    id: 2726,
    pid: 0x503f,
    type: 'dongle',
    name: 'commonDongle',
    displayName: 'commonDongle',
    other: { screen: { ...screen, canSyncSystemInfo: true } },
  },
  { ...keyboard, ...makers },
  { ...ch585Mouse, ...makers, sensor: 'PAW3395', other: { ...ch585Mouse.other, ...withoutRecoil } },
  {
    ...pan1080Mouse,
    ...makers,
    sensor: 'PAW3395',
    mouseLayout: 'KelvoranMouselayout5',
    lightLayout: undefined,
    other: { ...pan1080Mouse.other, ...withoutRecoil },
  },
  {
    ...makers,
    id: 9996,
    pid: 0x5040,
    type: 'dongle',
    name: 'commonDgCh585',
    displayName: 'DgCh585',
    other: { screen: { ...screen, size: { w: 160, h: 80 }, canSyncSystemInfo: true } },
  },
]
