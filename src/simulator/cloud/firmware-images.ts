import { readU16, u16ToBytes } from '@/device/core/bytes'

/** The parts of a device that take an image of their own. */
export const firmwareParts = ['usb', 'rf', 'oled', 'flash'] as const

export type FirmwarePart = (typeof firmwareParts)[number]

const MARK = [0x46, 0x57]
const PAYLOAD = 16_000

/** An image that a simulated device takes: what is sent of it begins with a mark, the part that it is for and its version. */
export function firmwareImage(part: FirmwarePart, version: number, head: number): Uint8Array<ArrayBuffer> {
  const image = Uint8Array.from({ length: head + PAYLOAD }, (_, i) => (i * 37) & 255)
  image.set([...MARK, firmwareParts.indexOf(part), ...u16ToBytes(version)], head)
  return image
}

/** The version of a written image; nothing for one that is not for this part. */
export function versionOfImage(payload: number[], part: FirmwarePart): number | undefined {
  const isOwn = [...MARK, firmwareParts.indexOf(part)].every((byte, i) => byte === payload[i])
  return isOwn ? readU16(payload, 3) : undefined
}
