import { checksumOf } from '@/device/core/bytes'

/** Which byte of a command carries the checksum of the bytes before it. */
export enum ChecksumMode {
  Bit7,
  Bit8,
  None,
}

/** A command as the device expects it: at least 9 bytes, with its checksum in place. */
export function encodeCommand(command: ArrayLike<number>, mode: ChecksumMode): Uint8Array {
  const frame = new Uint8Array(Math.max(command.length, 9))
  frame.set(command)
  if (mode === ChecksumMode.Bit7) frame[7] = checksumOf(frame, 7)
  if (mode === ChecksumMode.Bit8) frame[8] = checksumOf(frame, 8)
  return frame
}
