/** How a firmware upgrade ended. */
export enum UpgradeResult {
  SUCCESS = 'SUCCESS',
  /** The device never took up the transfer, or found the written image faulty. */
  FAILED = 'FAILED',
  /** The image can't be one for this device; nothing was sent. */
  FILE_ERROR = 'FILE_ERROR',
  NOT_BOOT = 'NOT_BOOT',
  /** Another device's boot loader came up meanwhile; nothing was sent. */
  NOT_ALONE = 'NOT_ALONE',
  SEND_DATA_FAILED = 'SEND_DATA_FAILED',
  NOT_DEVICE = 'NOT_DEVICE',
  ENTER_BOOT_FAILED = 'ENTER_BOOT_FAILED',
}

/** The part of a device that an image is for: its main chip, its radio, its lights, its screen, its picture memory. */
export type UpgradeMethod = 'usb' | 'rf' | 'nordic' | 'mled' | 'oled' | 'flash'

/** The name under which the browser remembers upgrades that have begun. */
export const BEGUN_UPGRADES = 'interruptedUpgrade'

export interface FirmwareUpgradeItem {
  method: UpgradeMethod
  file: Uint8Array
  /** What the device should tell afterwards, as far as that is known. */
  version?: number
}

/** Images begin with a copy of the boot loader, which stays as it is: so many bytes are not sent. */
export const SHORT_HEAD = 0x5000
export const LONG_HEAD = 0x10000

/** Which images a device takes, each with the length of its head. A part that is missing here can't be upgraded. */
export interface FirmwareSupport {
  usb?: number
  rf?: number
  oled?: number
  flash?: number
  /** How the boot loader of the main chip lays out its commands. */
  loader?: 'yc3123'
}

/** Hears how much of a transfer is done, from 0 to 1. */
export type ProgressListener = (fraction: number) => void
