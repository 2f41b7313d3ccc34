/*
 * Gives the enum numbers of the service messages as plain constants. The imports are types only
 * and vanish when compiled, so code that uses these tables loads no generated message module. The
 * mapped type ties each table to its enum: a name missing here fails the type check.
 */
import type { DeviceEvent_EventType } from './messages/common_hid_pb'
import type {
  DeviceLight as Light,
  IotDeviceFilter_IotDeviceType,
  IotReportType as Report,
  ServiceType as Service,
} from './messages/iot_manager_pb'

/** What the messages call their numbers, for code that comes without them. */
type Numbers<Enum> = { readonly [Name in keyof Enum]: Enum[Name] }

export const EventType: Numbers<typeof DeviceEvent_EventType> = {
  UNKNOWN: 0,
  CONNECT: 1,
  DISCONNECT: 2,
  LOCKED: 3,
  UNLOCKED: 4,
}

/**
 * Type and constant share one name, so a single import serves annotations and values.
 */
export type DeviceLight = Light
export const DeviceLight: Numbers<typeof Light> = { MUSIC: 0, SCREEN: 1, OTHER: 2 }

export const ServiceType: Numbers<typeof Service> = {
  RHYTHM: 0,
  SCREEN_CAPTURE: 1,
  SYSTEM_INFO: 2,
  KEYBOARD_MONITOR: 3,
  COMMON_HID: 4,
}

export const IotDeviceType: Numbers<typeof IotDeviceFilter_IotDeviceType> = {
  Keyboard: 0,
  Mouse: 1,
  Dongle: 2,
  BLE: 3,
  Vendor: 4,
  Other: 5,
  Qv866: 6,
  Qv86624G: 7,
  Qv866BLE: 8,
  Office: 9,
  Office24G: 10,
  OfficeBLE: 11,
}

export const IotReportType: Numbers<typeof Report> = { Feature: 0, Input: 1, Output: 2, OutInput: 3, All: 4 }
