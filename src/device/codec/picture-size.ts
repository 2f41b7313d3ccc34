/** A small file can claim any size, and whoever draws it needs the memory for that. */
const MOST_PIXELS = 16_000_000

const signatures = { gif: /^GIF8[79]a/, png: /^\x89PNG/ }

/** The kind and the size that the head of a file tells; nothing for what is neither GIF nor PNG. */
export function claimedSize(file: Uint8Array): { kind: 'gif' | 'png'; width: number; height: number } | undefined {
  const start = String.fromCharCode(...file.subarray(0, 6))
  const head = new DataView(file.buffer, file.byteOffset, file.length)
  if (signatures.gif.test(start) && file.length >= 10) {
    return { kind: 'gif', width: head.getUint16(6, true), height: head.getUint16(8, true) }
  }
  if (signatures.png.test(start) && file.length >= 24) {
    return { kind: 'png', width: head.getUint32(16), height: head.getUint32(20) }
  }
  return undefined
}

/** Whether the browser can be asked to draw a file that others have made. */
export function isDrawable(file: Uint8Array): boolean {
  const size = claimedSize(file)
  return size !== undefined && size.width * size.height <= MOST_PIXELS
}
