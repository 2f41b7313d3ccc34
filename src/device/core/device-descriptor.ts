import type { DeviceCatalogEntry } from './catalog-types'
import type { HidDeviceFilter, PlatformDeviceRef, ReportSpec } from './hid-types'

export type ConnectionKind = 'usb' | 'bt' | '24g'

export interface FirmwareVersions {
  usb?: number
  rf?: number
  mled?: number
  oled?: number
  flash?: number
  nordic?: number
}

/**
 * A connected interface and its model: every field of the catalog entry, and how the device is reached.
 * It travels everywhere as `deviceType`.
 */
export interface DeviceDescriptor extends DeviceCatalogEntry {
  isBoot: boolean
  isExclusive: boolean
  connect: ConnectionKind
  filter: HidDeviceFilter
  usage: number
  usagePage: number
  interfaceNumber: number
  reports?: ReportSpec[]
  /** Address of the interface; devices behind one receiver share the receiver's. */
  devAddr: string
  thid: PlatformDeviceRef
  version: FirmwareVersions
  dongleVersion: FirmwareVersions
  reportRate?: number
  supportsLightSync?: boolean
  supportMouseMagAxis?: boolean
  supportHapticMotor?: boolean
}

/** Names a device in the store and in the session manager. */
export const sessionKeyOf = (device: Pick<DeviceDescriptor, 'id' | 'devAddr'>) => `${device.id}_${device.devAddr}`

/** The version that firmware gates compare: the radio's where there is one, else the wired one. */
export const firmwareVersionOf = (device?: Pick<DeviceDescriptor, 'version'>): number | undefined =>
  device?.version?.rf || device?.version?.usb || undefined

/** Whether the keyboard keeps a dead zone at the top of the travel too; the first magnetic firmware did not. */
export const supportsTopDeadZone = (device?: Pick<DeviceDescriptor, 'version'>) =>
  (firmwareVersionOf(device) ?? Infinity) >= 0x300
