/*
 * Builds a PNG file in memory from frames of three bytes per pixel. Each frame is cut into rows
 * and compressed, then wrapped in a chunk with length and checksum, and pngOf puts the chunks in
 * the order that readers expect.
 */
import { crc32, deflateSync } from 'node:zlib'
import type { ScreenLook } from './simulated-screen'

const SIGNATURE = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]
const RED_GREEN_BLUE = 2

const u32 = (...values: number[]) => {
  const bytes = Buffer.alloc(4 * values.length)
  values.forEach((value, i) => bytes.writeUInt32BE(value, 4 * i))
  return bytes
}

function chunk(type: string, ...data: Uint8Array[]): Buffer {
  const content = Buffer.concat([Buffer.from(type), ...data])
  // The length counts the data alone, so the four bytes of the type come off, while the checksum
  // covers type and data.
  return Buffer.concat([u32(content.length - 4), content, u32(crc32(content))])
}

/** Each row begins with a mark that its bytes are plain. */
function packed(pixels: Uint8Array, width: number): Buffer {
  const rows = Array.from({ length: pixels.length / (3 * width) }, (_, y) => [
    Buffer.of(0),
    pixels.subarray(3 * width * y, 3 * width * (y + 1)),
  ])
  return deflateSync(Buffer.concat(rows.flat()))
}

/** A PNG file. Several frames make an animation, of which old programs show the first. */
export function pngOf({ width, height, frames }: ScreenLook, milliseconds: number): Buffer {
  // Control and data chunks share one count without gaps, and the first frame's IDAT takes no
  // number. Two frames give fcTL 0, IDAT, fcTL 1, fdAT 2.
  let number = 0
  const next = () => u32(number++)
  const times = Buffer.of(0, milliseconds, 1000 >> 8, 1000 & 255, 0, 0)
  const chunks = frames.flatMap((frame, i) => [
    ...(frames.length > 1 ? [chunk('fcTL', next(), u32(width, height, 0, 0), times)] : []),
    i ? chunk('fdAT', next(), packed(frame, width)) : chunk('IDAT', packed(frame, width)),
  ])
  return Buffer.concat([
    Buffer.from(SIGNATURE),
    chunk('IHDR', u32(width, height), Buffer.of(8, RED_GREEN_BLUE, 0, 0, 0)),
    ...(frames.length > 1 ? [chunk('acTL', u32(frames.length, 0))] : []),
    ...chunks,
    chunk('IEND'),
  ])
}
