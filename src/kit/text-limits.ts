/** The beginning that has at most `length` units, without half of a character at its end. */
export const cutToLength = (text: string, length: number) => text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '')

/** The beginning whose characters take at most `size` bytes of UTF-8. */
export const cutToBytes = (text: string, size: number) =>
  text.slice(0, new TextEncoder().encodeInto(text, new Uint8Array(size)).read)
