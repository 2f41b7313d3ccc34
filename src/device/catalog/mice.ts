/*
 * Describes a mouse by a literal entry that takes no shared defaults.
 */
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'

/**
 * The six default DPI values match `count`, and the highest equals `max`.
 */
export const mouseEntries: DeviceCatalogEntry[] = [
  {
    id: 3053,
    vid: 0x3151,
    pid: 0x4026,
    type: 'mouse',
    name: 'mouse_pan1080_qv324_3395_1k_8k',
    displayName: 'QV366 PRO',
    company: 'VENNICKMOUSE',
    sensor: 'PAW3395',
    layer: 8,
    mouseLayout: 'KelvoranMouselayout7',
    dpi: { count: 6, max: 3200, min: 50, delt: 50 },
    other: { defaultDPI: [400, 800, 1200, 1600, 2400, 3200], defaultCurrentDPI: 3 },
  },
]
