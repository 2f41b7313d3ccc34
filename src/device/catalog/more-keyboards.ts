/*
 * Builds keyboard entries from short rows that hold only what differs, while each call gives its
 * whole group one pid and one `fnSysLayer`.
 */
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import { keyboardLightLayout } from './light-layouts'

type Row = [id: number, name: string, displayName: string, keyLayout?: string]

/**
 * A row without a layout, such as 20001, gets 'Unknown'. The entries of a call share the same
 * `fnSysLayer` object.
 */
const magnetic = (pid: number, fnSysLayer: DeviceCatalogEntry['fnSysLayer'], rows: Row[]): DeviceCatalogEntry[] =>
  rows.map(([id, name, displayName, keyLayout = 'Unknown']) => ({
    id,
    pid,
    name,
    displayName,
    keyLayout,
    fnSysLayer,
    vid: 0x3151,
    type: 'keyboard',
    company: 'kelvoran',
    layer: 4,
    magnetism: true,
    lightLayout: keyboardLightLayout,
    other: { isSwitchReplaceable: true },
  }))

/**
 * `repetitions` refers to 20001 by its name.
 */
export const moreKeyboards = magnetic(0x5029, { win: 1, mac: 1 }, [
  [20000, 'kv5088_qj003_qv396_us_qv397_1m_8k', 'QV396', 'Common82_QV396'],
  [20001, 'kv5088_qj017_qv211_uk_1m_8k', 'QV211 UK'],
])
