/** One report that a HID interface offers. */
export interface ReportSpec {
  /** 0 means that the interface has no numbered reports. */
  reportId: number
  /** Payload length without the report id; 64 when absent. */
  reportCount?: number
  type: 'feature' | 'output' | 'out-input' | 'all'
}

export type HidFilterType =
  | 'keyboard'
  | 'mouse'
  | 'dongle'
  | 'ble'
  | 'vendor'
  | 'bootKeyboard'
  | 'bootMouse'
  | 'bootDongle'
  | 'audio'

/** Which HID interfaces are opened and how; with `devicePath`, one interface that was found. */
export interface HidDeviceFilter {
  type: HidFilterType
  vendorId: number
  productId: number
  usage: number
  usagePage: number
  /** -1 stands for any interface. */
  interfaceNumber: number
  /** Polling rate in Hz. */
  reportRate?: number
  reports?: ReportSpec[]
  devicePath?: string
  productName?: string
}

/** What the common HID service tells of an interface, as far as the device link reads it. */
export interface ProtoHidDevice {
  path: string
  productString?: string
  vendorId: number
  productId: number
  usage: number
  usagePage: number
  lockedByClientId: bigint
  reportInfos: { reportId: number; outputReportLength: number }[]
}

/** A platform device: an interface of the local service, or a device object of the browser. */
export type PlatformDeviceRef = { type: 'proto'; device: ProtoHidDevice } | { type: 'web'; device: HIDDevice }

export enum LockResult {
  SUCCESS = 0,
  FAILED = 1,
  LOCKED_BY_OTHER_CLIENT = 2,
}
