import { contentOf, entriesOf, inflate } from '@/common/archive'
import type { UpgradeMethod } from '@/device/core/firmware'

/** The images of one firmware version, by the part of the device that each is for. */
export type FirmwareImages = Partial<Record<UpgradeMethod, Uint8Array>>

const LARGEST_IMAGE = 16 * 2 ** 20

const fileNames: Record<UpgradeMethod, string> = {
  usb: 'firmwareFile.bin',
  rf: 'firmwareRFFile.bin',
  oled: 'firmwareOledFile.bin',
  mled: 'firmwareMledFile.bin',
  nordic: 'firmwareNordicFile.bin',
  flash: 'firmwareFlashFile.bin',
}

function readArchive(archive: Uint8Array): FirmwareImages {
  const images: FirmwareImages = {}
  const methods = Object.keys(fileNames) as UpgradeMethod[]
  for (const entry of entriesOf(archive)) {
    const method = methods.find(key => fileNames[key] === entry.name)
    if (method) images[method] = contentOf(entry, LARGEST_IMAGE)
  }
  return images
}

/**
 * The images of a downloaded package: an archive for several parts, else the bare image of the main chip. A package
 * that is damaged anywhere gives nothing: half of it may be of no use to a device.
 */
export function unpackFirmware(data: Uint8Array, isArchive: boolean): FirmwareImages | undefined {
  try {
    const images = isArchive ? readArchive(data) : { usb: inflate(data, LARGEST_IMAGE) }
    return Object.values(images).every(image => image.length > 0) ? images : undefined
  } catch {
    return undefined
  }
}
