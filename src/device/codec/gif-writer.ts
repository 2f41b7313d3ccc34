import { u16ToBytes } from '@/device/core/bytes'
import { MOST_COLOURS, toColourTable } from './colour-table'
import { rgbBytes } from './colours'

interface GifFrame {
  /** 0xRRGGBB, row by row. */
  pixels: Uint32Array
  /** Milliseconds. */
  delay: number
}

const BITS = 8
const [CLEAR, END] = [1 << BITS, (1 << BITS) + 1]
const MOST_CODES = 4096
const LONGEST_BLOCK = 255

/** Codes of growing width, the lowest bits first. */
class CodeWriter {
  readonly bytes: number[] = []
  private rest = 0
  private bits = 0

  write(code: number, width: number): void {
    this.rest |= code << this.bits
    for (this.bits += width; this.bits >= 8; this.bits -= 8) {
      this.bytes.push(this.rest & 255)
      this.rest >>>= 8
    }
  }

  end(): number[] {
    if (this.bits) this.bytes.push(this.rest)
    return this.bytes
  }
}

/** Each code stands for a run of pixels that was seen before; a run is known by the code of its start and its last pixel. */
function compress(places: Uint8Array): number[] {
  const writer = new CodeWriter()
  let codes = new Map<number, number>()
  let width = BITS + 1
  let next = END + 1
  writer.write(CLEAR, width)
  let run = places[0]
  for (const place of places.subarray(1)) {
    const longer = (run << BITS) | place
    const known = codes.get(longer)
    if (known !== undefined) {
      run = known
      continue
    }
    writer.write(run, width)
    run = place
    if (next === MOST_CODES) {
      writer.write(CLEAR, width)
      codes = new Map()
      width = BITS + 1
      next = END + 1
      continue
    }
    // Who reads it learns each code one step later.
    if (next === 1 << width) width++
    codes.set(longer, next++)
  }
  writer.write(run, width)
  writer.write(END, width)
  return writer.end()
}

function inBlocks(bytes: number[]): number[] {
  const blocks: number[] = []
  for (let at = 0; at < bytes.length; at += LONGEST_BLOCK) {
    const block = bytes.slice(at, at + LONGEST_BLOCK)
    blocks.push(block.length, ...block)
  }
  return [...blocks, 0]
}

const ascii = (text: string) => Array.from(text, letter => letter.charCodeAt(0))

/** A frame with its own table of 256 colours. */
function frameBytes({ pixels, delay }: GifFrame, size: number[]): number[] {
  const { table, places } = toColourTable(pixels)
  const hundredths = Math.max(Math.round(delay / 10), 1)
  const control = [0x21, 0xf9, 4, 0, ...u16ToBytes(hundredths), 0, 0]
  const place = [0x2c, 0, 0, 0, 0, ...size, 0x87]
  const colours = Array.from({ length: MOST_COLOURS }, (_, i) => rgbBytes(table[i] ?? 0)).flat()
  return [...control, ...place, ...colours, BITS, ...inBlocks(compress(places))]
}

/** An animation that repeats for ever. A page that pauses after each frame stays usable meanwhile. */
export async function encodeGif(
  width: number,
  height: number,
  frames: readonly GifFrame[],
  pause?: () => Promise<void>,
): Promise<Uint8Array<ArrayBuffer>> {
  const size = [...u16ToBytes(width), ...u16ToBytes(height)]
  const forEver = [0x21, 0xff, 11, ...ascii('NETSCAPE2.0'), 3, 1, 0, 0, 0]
  const parts = [Uint8Array.of(...ascii('GIF89a'), ...size, 0, 0, 0, ...forEver)]
  for (const frame of frames) {
    parts.push(Uint8Array.from(frameBytes(frame, size)))
    await pause?.()
  }
  return new Uint8Array(await new Blob([...parts, Uint8Array.of(0x3b)]).arrayBuffer())
}
