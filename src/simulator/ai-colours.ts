/** Colours that the simulated AI service knows in English and Chinese. */
const names: [pattern: RegExp, colour: number][] = [
  [/\bred\b|红/i, 0xff0000],
  [/\borange\b|橙/i, 0xff8000],
  [/\byellow\b|黄/i, 0xffff00],
  [/\bgreen\b|绿/i, 0x00ff00],
  [/\b(cyan|turquoise)\b|青/i, 0x00ffff],
  [/\bblue\b|蓝/i, 0x0000ff],
  [/\b(purple|violet)\b|紫/i, 0x8000ff],
  [/\bpink\b|粉/i, 0xff60b0],
  [/\bwhite\b|白/i, 0xffffff],
]

/**
 * The colours come in the order of the table, not of the text: "blue and red" gives red, then
 * blue.
 */
export const coloursIn = (text: string): number[] =>
  names.filter(([pattern]) => pattern.test(text)).map(([, colour]) => colour)

/**
 * Without the padding, 0x00ff00 would come out as "ff00".
 */
export const hexOf = (colour: number) => colour.toString(16).padStart(6, '0')
