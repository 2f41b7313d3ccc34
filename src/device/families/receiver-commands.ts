import { screenCommands } from './screen-commands'

/** Commands of receivers that have a screen. They take them for themselves, whatever device is selected. */
export const receiverCommands = {
  ...screenCommands,
  SET_MENU: 47,
  GET_USB_VERSION: 240,
  /** Has the number of the link's status query, which also tells whether the receiver runs its boot loader. */
  GET_BOOT_STATE: 247,
  GET_RF_VERSION: 251,
} as const

/** What the receiver answers, after the command, when its picture memory is empty again. */
export const ERASED = [0xaa, 0xaa, 0x55, 0x55]
