/** Asks any device which model it is, and what its firmware can do. */
export const ID_QUERY = 0x8f

/** What a receiver takes for itself; other commands go to the paired device that was selected last. */
export const receiverCodes = {
  STATUS: 0xf7,
  SELECT: 0xf6,
  /** The host is about to read the selected device's reply. */
  READ_NOTICE: 0xfc,
  RECEIVER_ID: 0xf1,
} as const

export type ReceiverTarget = 'keyboard' | 'mouse'

export const receiverTargets: Record<ReceiverTarget, number> = { keyboard: 0x0a, mouse: 0x05 }

/** The first byte of a Bluetooth report. Alone, ONLINE asks for the device's state. */
export const bluetoothCodes = {
  /** Before a command, and before its reply. */
  COMMAND: 0x55,
  ONLINE: 0x77,
  OFFLINE: 0x88,
  EVENT: 0x66,
} as const
