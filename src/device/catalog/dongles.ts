/*
 * Builds the catalog entries of the dongles from a compact table. Each row names its screen by a
 * key of `screens`, and the mapping at the end puts the described screen in its place. The vendor
 * id is not written in the rows but follows from the product id.
 */
import type { DeviceCatalogEntry, ScreenOption } from '@/device/core/catalog-types'

const square = { w: 128, h: 128 }
/**
 * `bigWideClock` spreads this into an object of its own, so its `memorySize` does not reach
 * `wideClock`.
 */
const wide = { w: 160, h: 80 }

/**
 * `satisfies` checks the values yet keeps the exact keys, so a row with a misspelled screen does
 * not compile. Entries share these objects: changing one at run time would change it for each
 * dongle that names it.
 */
const screens = {
  clock: { mode: '16', size: square, date: true },
  plain: { mode: '16', size: square },
  wideClock: { mode: '16', size: wide, date: true, canSwitchMenu: true },
  bigWideClock: { mode: '16', size: { ...wide, memorySize: 5 }, date: true, canSwitchMenu: true },
  none: undefined,
} satisfies Record<string, ScreenOption | undefined>

type Row = [id: number, pid: number, name: string, displayName: string, company: string, screen: keyof typeof screens]

/**
 * The id tells models apart, not the product id: 0x5007 stands in many rows. Rows 2684 and 3623
 * differ in nothing but the id, and both are needed for either id to be found. A product id that
 * is new here also needs a row among the HID filters, or the catalog's test fails.
 */
const rows: Row[] = [
  [3861, 0x5040, 'commonDgCh585', 'QV444-P', 'tresmoll2', 'wideClock'],
  [3960, 0x5040, 'dangle_kv6608_qj046_qv148_8k_led_screen_dongle', 'QV852 PRO Dongle', 'TIRLOWE', 'bigWideClock'],
  [3944, 0x5040, 'dangle_kv6608_qj003_qv585_led_8k', 'QV585', 'kelvoran', 'none'],
  [3396, 0xa329, 'dangle_kv6608_qv395_3950_8k_8k', 'QJ062 QV853 PRO', 'LORVISH', 'bigWideClock'],
  [3173, 0x504b, 'dangle_kv6601_qv176_qv351_3311_screen', 'QV176', 'kelvoran', 'wideClock'],
  [2014, 0x5007, 'mouse_pan1080_qv179_3950_1k_8k', 'QV738', 'Asperand', 'clock'],
  [3042, 0x5007, 'dangle_qv166_8k', 'QV166', 'PELQAR', 'clock'],
  [1759, 0x5007, 'common_dangle', 'QV727', 'VENNICKMOUSE', 'clock'],
  [3191, 0x5007, 'dangle_qv281_qv357_3950_8k_8k', 'QJ088-QV854', 'MALDRIN', 'clock'],
  [2361, 0x5007, 'dangle_qv530_3395_1k_8k', 'QV855', 'Hollomir', 'plain'],
  [2971, 0x5040, 'commonDgCh585', 'QV176', 'OQUIST', 'wideClock'],
  [3347, 0x5007, 'dangle_qv324_3950_d_screen_8k', 'QV366 QV727', 'VENNICKMOUSE', 'clock'],
  [3408, 0x504b, 'dangle_kv6601_dfn10_qv759_screen_1k', 'QV856 QJ114 PRO', 'VENNICKMOUSE', 'clock'],
  [3442, 0x5020, 'pan1080_qv705_qv851_3311_qv424_screen_1k', 'QV857 QJ114 PRO', 'VENNICKMOUSE', 'clock'],
  [2684, 0x5020, 'dangle_pan1080_qv281_qv424_3311', 'QV858', 'Brosquel', 'clock'],
  [3623, 0x5020, 'dangle_pan1080_qv281_qv424_3311', 'QV858', 'Brosquel', 'clock'],
  [3480, 0x5007, 'dangle_pan1080_qv324_qv705_vennick_new_lcd_screen_8k', 'VENNICK QV727', 'VENNICKMOUSE', 'clock'],
  [3622, 0x5007, 'dangle_pan1080_qv281_qv282_3395_1k_8k', 'Quennard-1', 'Quennard', 'clock'],
  [1929, 0x5007, 'dangle_pan1080_qv281_qv282_3395_1k_8k', 'Quennard-1', 'Quennard', 'clock'],
  [2686, 0x5007, 'dangle_pan1080_qv281_qv357_3395_b', 'QV858 PRO', 'Brosquel', 'clock'],
  [2965, 0x5007, 'dangle_pan1080_qv294_3950_qj068_1k_8k', 'Lundrey QV853 Pro Super light', 'Brosquel', 'clock'],
  [3621, 0x5007, 'dangle_pan1080_qv294_3950_qj068_1k_8k', 'Lundrey QV853 Pro Super light', 'Brosquel', 'clock'],
  [3667, 0x5007, 'dangle_pan1080_qv285_3950_1k_8k', 'QV285', 'Asperand', 'clock'],
  [3668, 0x5007, 'dangle_pan1080_qv760_screen_8k', 'QV738', 'Asperand', 'clock'],
  [3930, 0x5040, 'dangle_kv6608_qv377_qj046_qv357_screen_8k', 'QV859 PRO Dongle', 'TIRLOWE', 'clock'],
  [
    4064,
    0x5040,
    'dangle_kv6608_qfn48_qj046_qv667_qj046_qv357_light_led_3950_8k_8k_3m',
    'Sabrenne-QV667 Max V 8K',
    'Brosquel',
    'wideClock',
  ],
]

/** Products of this number carry another maker's vendor id. */
const OTHER_VENDOR = 0xa329

/**
 * Row 3396 has product id 0xa329 and so gets vendor 0x374a; the others get 0x3151. For the screen
 * `none` the spread adds nothing, so entry 3944 has no `other` field at all.
 */
export const dongleEntries: DeviceCatalogEntry[] = rows.map(([id, pid, name, displayName, company, screen]) => ({
  id,
  pid,
  name,
  displayName,
  company,
  vid: pid === OTHER_VENDOR ? 0x374a : 0x3151,
  type: 'dongle',
  ...(screens[screen] && { other: { screen: screens[screen] } }),
}))
