export function u16ToBytes(value: number, littleEndian = true): number[] {
  const bytes = [value & 255, (value >> 8) & 255]
  return littleEndian ? bytes : bytes.reverse()
}

export function u32ToBytes(value: number, littleEndian = true): number[] {
  const bytes = [value & 255, (value >> 8) & 255, (value >> 16) & 255, (value >> 24) & 255]
  return littleEndian ? bytes : bytes.reverse()
}

export const readU16 = (bytes: ArrayLike<number>, at: number) => bytes[at] | (bytes[at + 1] << 8)

export const readU32 = (bytes: ArrayLike<number>, at: number) =>
  (bytes[at] | (bytes[at + 1] << 8) | (bytes[at + 2] << 16) | (bytes[at + 3] << 24)) >>> 0

/** A byte that also counts below 0. */
export const signedByte = (byte: number) => (byte << 24) >> 24

/** The device's checksum over the first bytes of a report: 255 minus the low byte of their sum. */
export function checksumOf(bytes: ArrayLike<number>, count: number): number {
  let sum = 0
  for (let i = 0; i < count; i++) sum += bytes[i]
  return 255 - (sum & 255)
}

export const sameBytes = (a: ArrayLike<number>, b: ArrayLike<number>) =>
  a.length === b.length && Array.prototype.every.call(a, (byte, i) => byte === b[i])
