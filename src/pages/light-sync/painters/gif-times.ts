import { afterPieces, colourBytes, HEAD, marks } from '@/device/codec/gif-parts'

/** Milliseconds for which a frame stays that names no time of its own. */
const USUAL_DELAY = 100

/** The extension that says how long the next frame stays. */
const FRAME_CONTROL = 0xf9

/** The milliseconds that each frame of a GIF asks for. */
function delaysOf(file: Uint8Array): number[] {
  const delays: number[] = []
  for (let at = HEAD + colourBytes(file[10]); at < file.length;) {
    const isExtension = file[at] === marks.extension
    if (!isExtension && file[at] !== marks.frame) break
    if (isExtension && file[at + 1] === FRAME_CONTROL) {
      delays.push((file[at + 4] | (file[at + 5] << 8)) * 10 || USUAL_DELAY)
    }
    at = afterPieces(file, isExtension ? at + 2 : at + 11 + colourBytes(file[at + 9]))
  }
  return delays
}

/** On the keys all frames of a GIF last equally long. */
export function frameTimeOf(file: Uint8Array): number {
  const delays = delaysOf(file)
  return delays.length ? delays.reduce((sum, delay) => sum + delay, 0) / delays.length : USUAL_DELAY
}
