/*
 * Expands a compact table into the catalog entries by which a running boot loader is recognised,
 * adding the fields that are the same for all of them.
 */
import type { CatalogDeviceType, DeviceCatalogEntry } from '@/device/core/catalog-types'

type Row = [id: number, vid: number, pid: number, name: string, type: CatalogDeviceType]

/**
 * Vendor and product id together must stay unique, since `findBootEntry` takes the first match.
 * Names may repeat. `kindOf` asks the interface before the type given here: the command interface
 * of 0x3151/0x4025 makes a mouse of a row that says keyboard.
 */
const rows: Row[] = [
  [-105, 0x3151, 0x4036, 'helpKv5088', 'keyboard'],
  [-104, 0x3151, 0x502a, 'helpKv5088', 'keyboard'],
  [-106, 0x3151, 0x5024, 'pan108kbrfhelp', 'keyboard'],
  [-107, 0x3151, 0x503b, 'helpMSCH585', 'keyboard'],
  [-108, 0x3151, 0x503e, 'helpDgCH585', 'dongle'],
  [-109, 0x3151, 0x4025, 'helpMouse', 'keyboard'],
  [-110, 0x3151, 0x402b, 'helpMouse8K', 'keyboard'],
  [-111, 0x3151, 0x402e, 'helpDongle', 'dongle'],
  [-112, 0x3151, 0x5001, 'helpYc3123', 'keyboard'],
  [-113, 0x3151, 0x504d, 'helpKv6609', 'keyboard'],
  [-114, 0x0461, 0x4001, 'YzwHelp', 'keyboard'],
  [-115, 0x046a, 0x012e, 'helpKv5088', 'keyboard'],
  [-116, 0x3151, 0x4016, 'helpKV5088_YC3121', 'keyboard'],
  [-117, 0x3151, 0x5057, 'helpKV6602', 'keyboard'],
]

/** Devices whose boot loader runs. A mouse in that state is served as a keyboard. */
export const bootHelpEntries: DeviceCatalogEntry[] = rows.map(([id, vid, pid, name, type]) => ({
  id,
  vid,
  pid,
  name,
  type,
  displayName: 'help',
  company: '',
  isBoot: true,
}))
