import { u16ToBytes, u32ToBytes } from '@/device/core/bytes'
import type { FirmwareSupport } from '@/device/core/firmware'

/** What a command that changes over to a boot loader must carry, so that none is entered by accident. */
const KEY = [0x55, 0xaa, 0x55, 0xaa]

/** Numbers of the commands for upgrades, the same for all devices. The simulated devices read this table too. */
export const upgradeCommands = {
  ENTER_BOOT: 0x7f,
  ENTER_RADIO_BOOT: 0xf8,
  RADIO_STATUS: 0xf7,
  BOOT_LOADER: 0xba,
  START: 0xc0,
  CHECK: 0xc2,
  ENTER_SCREEN_BOOT: 48,
  SCREEN_STATUS: 176,
  SCREEN_START: 49,
  SCREEN_CHECK: 177,
  FLASH_DATA: 50,
  FLASH_START: 178,
} as const

export const enterCommand = (command: number) => [command, ...KEY]

/** The payload of a raw packet, and of a numbered chunk of picture memory. */
export const PACKET = 64
export const FLASH_CHUNK = 56

/** What a loader answers in the place that says whether the written image is sound. */
export const CONFIRMED = 0x55

export interface Transfer {
  packets: number
  length: number
  /** Of all bytes sent. */
  sum: number
}

interface LoaderLayout {
  start(transfer: Transfer): number[]
  packetsAt: number
  check(transfer: Transfer): number[]
  /** Where the reply to the check says that the image is sound. */
  verdictAt: number
}

const { BOOT_LOADER, START, CHECK } = upgradeCommands

/** The two ways in which boot loaders lay out the commands around a transfer. */
export const loaderLayouts: Record<NonNullable<FirmwareSupport['loader']> | 'common', LoaderLayout> = {
  common: {
    // Only the lower three bytes of the length arrive: the checksum takes the place of the fourth.
    start: ({ packets, length }) => [BOOT_LOADER, START, ...u16ToBytes(packets), ...u32ToBytes(length)],
    packetsAt: 2,
    check({ packets, sum, length }) {
      const numbers = [...u16ToBytes(packets), ...u32ToBytes(sum), ...u32ToBytes(length)]
      return [BOOT_LOADER, CHECK, ...numbers]
    },
    verdictAt: 4,
  },
  yc3123: {
    start: ({ packets }) => [BOOT_LOADER, START, 0, 0, 0, 0, 0, 0, ...u32ToBytes(packets)],
    packetsAt: 8,
    check: ({ packets, sum }) => [BOOT_LOADER, CHECK, 0, 0, 0, 0, 0, 0, ...u32ToBytes(packets), ...u32ToBytes(sum)],
    verdictAt: 2,
  },
}
