import { type FirmwareSupport, LONG_HEAD, SHORT_HEAD } from '@/device/core/firmware'

/** PAN1080 mice have a radio chip beside the main one. */
export const pan1080Firmware: FirmwareSupport = { usb: SHORT_HEAD, rf: LONG_HEAD }

export const ch585Firmware: FirmwareSupport = { usb: SHORT_HEAD }
