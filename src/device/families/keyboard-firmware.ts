/*
 * Describes firmware support in three records; each later one copies its predecessor and overrides
 * or adds one field.
 */
import { type FirmwareSupport, LONG_HEAD, SHORT_HEAD } from '@/device/core/firmware'

export const keyboardFirmware: FirmwareSupport = { usb: SHORT_HEAD, rf: LONG_HEAD, oled: LONG_HEAD, flash: 0 }

export const longHeadFirmware: FirmwareSupport = { ...keyboardFirmware, usb: LONG_HEAD }

export const yc3123Firmware: FirmwareSupport = { ...longHeadFirmware, loader: 'yc3123' }
