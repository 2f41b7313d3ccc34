import { Inflate } from 'fflate'
import type { UpgradeMethod } from '@/device/core/firmware'

/** The images of one firmware version, by the part of the device that each is for. */
export type FirmwareImages = Partial<Record<UpgradeMethod, Uint8Array>>

const LARGEST_IMAGE = 16 * 2 ** 20
/** So little is inflated at once that a hostile package is noticed before it fills the memory. */
const PIECE = 4096

const fileNames: Record<UpgradeMethod, string> = {
  usb: 'firmwareFile.bin',
  rf: 'firmwareRFFile.bin',
  oled: 'firmwareOledFile.bin',
  mled: 'firmwareMledFile.bin',
  nordic: 'firmwareNordicFile.bin',
  flash: 'firmwareFlashFile.bin',
}

function inflate(data: Uint8Array): Uint8Array {
  const parts: Uint8Array[] = []
  let length = 0
  const stream = new Inflate(part => {
    parts.push(part)
    length += part.length
  })
  for (let at = 0; at < data.length; at += PIECE) {
    stream.push(data.subarray(at, at + PIECE), at + PIECE >= data.length)
    if (length > LARGEST_IMAGE) throw new Error('The image is too large')
  }
  if (!length) throw new Error('There is no image')
  const image = new Uint8Array(length)
  let at = 0
  for (const part of parts) {
    image.set(part, at)
    at += part.length
  }
  return image
}

function crcOf(data: Uint8Array): number {
  let crc = -1
  for (const byte of data) {
    crc ^= byte
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0)
  }
  return ~crc >>> 0
}

interface ArchiveEntry {
  name: string
  isDeflated: boolean
  crc: number
  data: Uint8Array
}

const DIRECTORY_END = 0x06054b50
const DIRECTORY_END_LENGTH = 22
const DEFLATED = 8

/** Reads a ZIP archive by its directory, which unlike the files' own heads is always complete. */
function* entriesOf(archive: Uint8Array): Generator<ArchiveEntry> {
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

function readArchive(archive: Uint8Array): FirmwareImages {
  const images: FirmwareImages = {}
  const methods = Object.keys(fileNames) as UpgradeMethod[]
  for (const { name, isDeflated, crc, data } of entriesOf(archive)) {
    const method = methods.find(key => fileNames[key] === name)
    if (!method) continue
    const image = isDeflated ? inflate(data) : data
    if (crcOf(image) !== crc) throw new Error(`${name} is damaged`)
    images[method] = image
  }
  return images
}

/**
 * The images of a downloaded package: an archive for several parts, else the bare image of the main chip. A package
 * that is damaged anywhere gives nothing: half of it may be of no use to a device.
 */
export function unpackFirmware(data: Uint8Array, isArchive: boolean): FirmwareImages | undefined {
  try {
    return isArchive ? readArchive(data) : { usb: inflate(data) }
  } catch {
    return undefined
  }
}
