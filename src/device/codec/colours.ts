/** Colours are numbers of the form 0xRRGGBB. */
export const numToRgb = (colour: number) => ({ r: (colour >> 16) & 255, g: (colour >> 8) & 255, b: colour & 255 })

export const rgbToNum = (r: number, g: number, b: number) => (r << 16) | (g << 8) | b

export function rgbBytes(colour: number): number[] {
  const { r, g, b } = numToRgb(colour)
  return [r, g, b]
}
