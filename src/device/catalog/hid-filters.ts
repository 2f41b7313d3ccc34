import type { CatalogDeviceType } from '@/device/core/catalog-types'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { HidDeviceFilter, HidFilterType } from '@/device/core/hid-types'
import { selfIdentifyingDongles } from './receivers'

type Row = [vendorId: number, productId: number, reportRate?: number]

/** The interface that takes commands, and beside it the one that reports what happens on the device itself. */
const COMMANDS = { usage: 2, usagePage: 0xffff, interfaceNumber: 2 }
const EVENTS = { usage: 1, usagePage: 0xffff, interfaceNumber: 1 }

const commandInterfaces = (type: HidFilterType, rows: Row[]): HidDeviceFilter[] =>
  rows.map(([vendorId, productId, reportRate]) => ({
    type,
    vendorId,
    productId,
    ...COMMANDS,
    ...(reportRate && { reportRate }),
  }))

const keyboardFilters = commandInterfaces('keyboard', [
  [0x3151, 0x5029, 8000],
  [0x3151, 0x502c, 1000],
  [0x3151, 0x502d, 8000],
  [0x3151, 0x5030, 8000],
  [0x3151, 0x4002],
  [0x38a9, 0x0000, 8000],
])

export const mouseVendorFilters = commandInterfaces('mouse', [
  [0x3151, 0x400b],
  [0x3151, 0x4026, 1000],
  [0x3151, 0x402a, 8000],
  [0x3151, 0x5032, 1000],
  [0x3151, 0x5035, 8000],
  [0x3151, 0x503a, 8000],
  [0x3151, 0x5043, 1000],
  [0x3151, 0x5058, 8000],
  [0x25aa, 0x4005],
  [0x25aa, 0x4006],
  [0x25aa, 0x4007],
  [0x25aa, 0x4019, 8000],
  [0x347a, 0xa301],
  [0x347a, 0xa304],
  [0x374a, 0xa310],
  [0x374a, 0xa313, 8000],
  [0x374a, 0xa318],
  [0x374a, 0xa321, 8000],
  [0x374a, 0xa328, 8000],
  [0x374a, 0xa354, 8000],
  [0x391d, 0x1004, 8000],
  [0x391d, 0x100f, 8000],
  [0x391d, 0x1008, 8000],
  [0x391d, 0x1015, 8000],
  [0x391d, 0x1028, 8000],
  [0x391d, 0x102f, 8000],
  [0x38a9, 0x0019, 8000],
  [0x38a9, 0x0021, 8000],
  [0x38ee, 0x0038, 8000],
])

const dongleFilters = [
  ...commandInterfaces('dongle', [
    [0x3151, 0x402d],
    [0x3151, 0x4035],
    [0x3151, 0x5009],
  ]),
  ...selfIdentifyingDongles.map(receiver => ({ type: 'dongle' as const, ...receiver, ...COMMANDS })),
]

const bleProducts: Record<number, number[]> = {
  0x3151: [
    0x5027, 0x5004, 0x4037, 0x4013, 0x4012, 0x402c, 0x401c, 0x401d, 0x401f, 0x4020, 0x4023, 0x4024, 0x4028, 0x503c,
    0x5051, 0x505c,
  ],
  0x342d: [0xe3e3, 0xe3e4, 0xe3e5, 0xe3f8, 0xe3f9, 0xe3fa],
  0x347a: [0xa303, 0xa306],
  0x374a: [
    0xa206, 0xa207, 0xa218, 0xa221, 0xa224, 0xa227, 0xa230, 0xa235, 0xa238, 0xa252, 0xa261, 0xa269, 0xa312, 0xa315,
    0xa320, 0xa323, 0xa330, 0xa356,
  ],
  0x379a: [0x1805, 0x1808],
  0x38a9: [0x0001, 0x0016, 0x0018, 0x0020, 0x0022],
  0x145f: [0x0376, 0x038d],
  0x391d: [0x1006, 0x1010, 0x1009, 0x1016, 0x1029, 0x1030, 0x200e],
}

/** Products whose Bluetooth interface has a usage page of its own. */
const otherPageProducts = [0x4012, 0x401d, 0x4020, 0x4024, 0xa206]

/** A Bluetooth report carries a byte for its kind before the 64 of a command. */
const bleReports: HidDeviceFilter['reports'] = [{ reportId: 0, reportCount: 65, type: 'out-input' }]

const bleFilters: HidDeviceFilter[] = Object.entries(bleProducts).flatMap(([vendor, products]) =>
  products.map(productId => ({
    type: 'ble',
    vendorId: Number(vendor),
    productId,
    usage: 0x0202,
    usagePage: otherPageProducts.includes(productId) ? 0xff66 : 0xff55,
    interfaceNumber: -1,
    reports: bleReports,
  })),
)

const commandFilters = [...keyboardFilters, ...mouseVendorFilters, ...dongleFilters]

const eventFilters: HidDeviceFilter[] = commandFilters.map(({ vendorId, productId }) => ({
  type: 'vendor',
  vendorId,
  productId,
  ...EVENTS,
}))

/** Shares its USB ids with a mouse. */
const audioFilter: HidDeviceFilter = {
  type: 'audio',
  vendorId: 0x3151,
  productId: 0x4026,
  usage: 1,
  usagePage: 0xff00,
  interfaceNumber: 3,
}

/** Always active. */
export const mainFilterList: HidDeviceFilter[] = [...commandFilters, ...bleFilters, ...eventFilters, audioFilter]

/** Boot loaders, which are looked for only while the IoT switch is on. */
export const iotFilterList: HidDeviceFilter[] = [
  ...commandInterfaces('bootKeyboard', [
    [0x3151, 0x4001],
    [0x3151, 0x4036],
    [0x3151, 0x4016],
    [0x3151, 0x5001],
    [0x3151, 0x5024],
    [0x3151, 0x502a],
    [0x3151, 0x504d],
    [0x3151, 0x5057],
    [0x046a, 0x012e],
  ]),
  ...commandInterfaces('bootMouse', [
    [0x3151, 0x4025],
    [0x3151, 0x402b],
    [0x3151, 0x503b],
    [0x3151, 0x5044],
  ]),
  ...commandInterfaces('bootDongle', [
    [0x3151, 0x402e],
    [0x3151, 0x503e],
    [0x3151, 0x5046],
  ]),
]

type InterfaceIdentity = Pick<HidDeviceFilter, 'vendorId' | 'productId' | 'usage' | 'usagePage'>

export const isSameInterface = (a: InterfaceIdentity, b: InterfaceIdentity) =>
  a.vendorId === b.vendorId && a.productId === b.productId && a.usage === b.usage && a.usagePage === b.usagePage

const bootKinds: Partial<Record<HidFilterType, CatalogDeviceType>> = {
  bootKeyboard: 'keyboard',
  bootMouse: 'mouse',
  bootDongle: 'dongle',
}

/** What kind of device waits behind a boot loader's own interface, which does not tell its model. */
export function bootKindOf(face: InterfaceIdentity): CatalogDeviceType | undefined {
  const row = iotFilterList.find(other => isSameInterface(other, face))
  return row && bootKinds[row.type]
}

const runningKinds: typeof bootKinds = { keyboard: 'keyboard', mouse: 'mouse', dongle: 'dongle' }

/** What a device is. The catalog has mice that wait for their firmware among keyboards. */
export const kindOf = ({ filter, isBoot, type }: DeviceDescriptor): CatalogDeviceType =>
  bootKindOf(filter) ?? (isBoot ? runningKinds[filter.type] : undefined) ?? type

/** Whether an interface is a boot loader's own, whatever the device behind it says. */
export const isBootInterface = (face: InterfaceIdentity) => bootKindOf(face) !== undefined
