import { deflateSync } from 'fflate'
import { inflate } from '@/common/archive'

/** Far more than any work becomes. */
const LARGEST_WORK = 16 * 2 ** 20

/** Works are kept and shared as raw DEFLATE data. */
export const pack = (work: Uint8Array | string) =>
  deflateSync(typeof work === 'string' ? new TextEncoder().encode(work) : work)

/** Nothing for data that are damaged, empty or too large. */
export function safeInflateRaw(data: Uint8Array): Uint8Array<ArrayBuffer> | undefined {
  try {
    const work = inflate(data, LARGEST_WORK)
    return work.length ? work : undefined
  } catch {
    return undefined
  }
}

/** More arguments than this are too many for a call. */
const PIECE = 0x8000

export function toBase64(bytes: Uint8Array): string {
  const pieces = Array.from({ length: Math.ceil(bytes.length / PIECE) }, (_, i) =>
    String.fromCharCode(...bytes.subarray(i * PIECE, (i + 1) * PIECE)),
  )
  return btoa(pieces.join(''))
}

/** Fails for what is no Base64. */
export function fromBase64(text: string): Uint8Array<ArrayBuffer> {
  const letters = atob(text)
  const bytes = new Uint8Array(letters.length)
  // Some works hold millions.
  for (let i = 0; i < letters.length; i++) bytes[i] = letters.charCodeAt(i)
  return bytes
}

export const dataUrlOf = (bytes: Uint8Array, type: string) => `data:${type};base64,${toBase64(bytes)}`

/** Some programs write null for a field that is missing. */
function withoutNulls(this: unknown, _name: string, value: unknown): unknown {
  return value === null && !Array.isArray(this) ? undefined : value
}

/** The record in packed JSON text; some were kept as plain text. Nothing for what is no record. */
export function unpackRecord(data: Uint8Array): object | undefined {
  try {
    const value: unknown = JSON.parse(new TextDecoder().decode(safeInflateRaw(data) ?? data), withoutNulls)
    return typeof value === 'object' && !Array.isArray(value) ? (value as object) : undefined
  } catch {
    return undefined
  }
}
