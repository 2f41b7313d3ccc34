/** Milliseconds for which a frame stays that names no time of its own. */
const USUAL_DELAY = 100

const blocks = { extension: 0x21, frameControl: 0xf9, image: 0x2c }

/** Bytes of the table of colours that follows, if there is one. */
const tableLength = (flags: number) => (flags & 0x80 ? 3 * 2 ** ((flags & 7) + 1) : 0)

/** Skips pieces, each with its length before it, up to the empty one at their end. */
function afterPieces(file: Uint8Array, start: number): number {
  let at = start
  while (file[at]) at += file[at] + 1
  return at + 1
}

/** The milliseconds that each frame of a GIF asks for. */
function delaysOf(file: Uint8Array): number[] {
  const delays: number[] = []
  for (let at = 13 + tableLength(file[10]); at < file.length;) {
    const isExtension = file[at] === blocks.extension
    if (!isExtension && file[at] !== blocks.image) break
    if (isExtension && file[at + 1] === blocks.frameControl) {
      delays.push((file[at + 4] | (file[at + 5] << 8)) * 10 || USUAL_DELAY)
    }
    at = afterPieces(file, isExtension ? at + 2 : at + 11 + tableLength(file[at + 9]))
  }
  return delays
}

/** On the keys all frames of a GIF last equally long. */
export function frameTimeOf(file: Uint8Array): number {
  const delays = delaysOf(file)
  return delays.length ? delays.reduce((sum, delay) => sum + delay, 0) / delays.length : USUAL_DELAY
}
