import { Inflate } from 'fflate'

/** So little is inflated at once that hostile data are noticed before they fill the memory. */
const PIECE = 4096

/** Inflates raw DEFLATE data. Fails when they are damaged, cut off, or become larger than the limit. */
export function inflate(data: Uint8Array, limit: number): Uint8Array<ArrayBuffer> {
  const parts: Uint8Array[] = []
  let length = 0
  const stream = new Inflate(part => {
    parts.push(part)
    length += part.length
  })
  for (let at = 0; at < data.length; at += PIECE) {
    stream.push(data.subarray(at, at + PIECE), at + PIECE >= data.length)
    if (length > limit) throw new Error('The data are too large')
  }
  const inflated = new Uint8Array(length)
  let at = 0
  for (const part of parts) {
    inflated.set(part, at)
    at += part.length
  }
  return inflated
}

const crcTable = Uint32Array.from({ length: 256 }, (_, byte) => {
  let crc = byte
  for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0)
  return crc
})

function crcOf(data: Uint8Array): number {
  let crc = -1
  for (const byte of data) crc = (crc >>> 8) ^ crcTable[(crc ^ byte) & 255]
  return ~crc >>> 0
}

interface ArchiveEntry {
  /** Its path in the archive; that of a folder ends with "/". */
  name: string
  isDeflated: boolean
  crc: number
  data: Uint8Array
}

const DIRECTORY_END = 0x06054b50
const DIRECTORY_END_LENGTH = 22
const DEFLATED = 8

/** Reads a ZIP archive by its directory, which unlike the files' own heads is always complete. */
export function* entriesOf(archive: Uint8Array): Generator<ArchiveEntry> {
  const view = new DataView(archive.buffer, archive.byteOffset, archive.length)
  const u16 = (at: number) => view.getUint16(at, true)
  const u32 = (at: number) => view.getUint32(at, true)
  let end = archive.length - DIRECTORY_END_LENGTH
  while (u32(end) !== DIRECTORY_END) end--
  let at = u32(end + 16)
  for (let left = u16(end + 10); left > 0; left--) {
    const [nameLength, extraLength, commentLength] = [28, 30, 32].map(field => u16(at + field))
    const head = u32(at + 42)
    const start = head + 30 + u16(head + 26) + u16(head + 28)
    yield {
      name: new TextDecoder().decode(archive.subarray(at + 46, at + 46 + nameLength)),
      isDeflated: u16(at + 10) === DEFLATED,
      crc: u32(at + 16),
      data: archive.subarray(start, start + u32(at + 20)),
    }
    at += 46 + nameLength + extraLength + commentLength
  }
}

/** An archived file as it was packed. Fails when it is damaged or larger than the limit. */
export function contentOf({ name, isDeflated, crc, data }: ArchiveEntry, limit: number): Uint8Array {
  const content = isDeflated ? inflate(data, limit) : data
  if (content.length > limit || crcOf(content) !== crc) throw new Error(`${name} is damaged`)
  return content
}
