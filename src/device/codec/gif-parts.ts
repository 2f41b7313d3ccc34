/** What the head of a GIF takes, before its table of colours. */
export const HEAD = 13

/** How each part of the file begins. */
export const marks = { extension: 0x21, frame: 0x2c }

/** Both in the head and before a frame, a byte tells whether a table of colours follows, and of how many. */
export const colourBytes = (flags: number) => (flags & 0x80 ? 3 * 2 ** ((flags & 7) + 1) : 0)

/** Skips pieces, each with its length before it, up to the empty one at their end. */
export function afterPieces(file: Uint8Array, start: number): number {
  let at = start
  while (file[at]) at += file[at] + 1
  return at + 1
}
