import { afterPieces, colourBytes, HEAD, marks } from './gif-parts'

/** A small file can claim any size, and whoever draws it needs the memory for that. */
const MOST_PIXELS = 16_000_000
/** Animations are drawn anew for as long as they are in view. A list of larger ones would hold up its page. */
const MOST_SHOWN_PIXELS = 4_000_000

const signatures = { gif: /^GIF8[79]a/, png: /^\x89PNG/ }

interface ClaimedSize {
  kind: 'gif' | 'png'
  width: number
  height: number
}

/** Where the first frame of a GIF begins. Comments of any length may stand before it. */
function firstFrameIn(file: Uint8Array): number | undefined {
  let at = HEAD + colourBytes(file[10])
  while (file[at] === marks.extension) at = afterPieces(file, at + 2)
  return file[at] === marks.frame && at + 9 <= file.length ? at : undefined
}

/** Browsers make room for the whole first frame, even where the head claims less. */
function gifSize(file: Uint8Array, head: DataView): ClaimedSize | undefined {
  const frame = firstFrameIn(file)
  if (frame === undefined) return undefined
  const [width, height, x, y, frameWidth, frameHeight] = [6, 8, frame + 1, frame + 3, frame + 5, frame + 7].map(at =>
    head.getUint16(at, true),
  )
  return { kind: 'gif', width: Math.max(width, x + frameWidth), height: Math.max(height, y + frameHeight) }
}

/** The kind and the size that a file tells; nothing for what is neither GIF nor PNG, or has no picture in it. */
export function claimedSize(file: Uint8Array): ClaimedSize | undefined {
  const start = String.fromCharCode(...file.subarray(0, 6))
  const head = new DataView(file.buffer, file.byteOffset, file.length)
  if (signatures.gif.test(start)) return gifSize(file, head)
  if (signatures.png.test(start) && file.length >= 24) {
    return { kind: 'png', width: head.getUint32(16), height: head.getUint32(20) }
  }
  return undefined
}

function claimsAtMost(pixels: number, file: Uint8Array): boolean {
  const size = claimedSize(file)
  return size !== undefined && size.width * size.height <= pixels
}

/** Whether the browser can be asked to decode a file that others have made. */
export const isDrawable = (file: Uint8Array) => claimsAtMost(MOST_PIXELS, file)

/** Whether a page can show it as it is. */
export const isShowable = (file: Uint8Array) => claimsAtMost(MOST_SHOWN_PIXELS, file)
