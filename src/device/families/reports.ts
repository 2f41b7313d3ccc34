/** Length of every report. */
export const REPORT = 64

/** Data bytes that one report of a chunked write carries, after its 8-byte header. */
export const CHUNK = 56

/** Settings are read by the number of their write plus 128. */
export const readOf = (write: number) => write + 128

/** A full report: the header, and from byte 8 on the data. Byte 7 stays free for the checksum. */
export function withData(header: ArrayLike<number>, data: ArrayLike<number>): Uint8Array {
  const report = new Uint8Array(REPORT)
  report.set(header)
  report.set(data, 8)
  return report
}

/** Data for a device that wants a fixed number of full parts: cut off there, or filled up with zeros. */
export function wholeParts(data: ArrayLike<number>, parts: number): Uint8Array {
  const whole = new Uint8Array(parts * CHUNK)
  whole.set(Array.prototype.slice.call(data, 0, whole.length))
  return whole
}

/** The place of the last byte that is not 0, or -1. */
export const lastUsed = (bytes: ArrayLike<number>) => Array.from(bytes).findLastIndex(byte => byte !== 0)
