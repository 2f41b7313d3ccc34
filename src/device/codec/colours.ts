/**
 * Converts colours between one number, three channels, hex text, 16 bits, and hue with saturation
 * and value. numToRgb splits the number for the functions that need single channels, and nothing
 * is kept between calls.
 */
interface Rgb {
  r: number
  g: number
  b: number
}

/** Hue in degrees, saturation and value from 0 to 1. */
interface Hsv {
  h: number
  s: number
  v: number
}

/** Colours are numbers of the form 0xRRGGBB. */
export const numToRgb = (colour: number): Rgb => ({ r: (colour >> 16) & 255, g: (colour >> 8) & 255, b: colour & 255 })

/**
 * Channels must be whole numbers from 0 to 255; a larger green or blue spills into the channel
 * above it.
 */
export const rgbToNum = (r: number, g: number, b: number) => (r << 16) | (g << 8) | b

export function rgbBytes(colour: number): number[] {
  const { r, g, b } = numToRgb(colour)
  return [r, g, b]
}

export const u8ToHex = (value: number) => (value > 255 ? 'FF' : value.toString(16).toUpperCase().padStart(2, '0'))

export const rgbToHex = (r: number, g: number, b: number) => u8ToHex(r) + u8ToHex(g) + u8ToHex(b)

export const numToHex = (colour: number) => {
  const { r, g, b } = numToRgb(colour)
  return rgbToHex(r, g, b)
}

/** As style sheets write it. */
export const numToUiColor = (colour: number) => '#' + colour.toString(16).padStart(6, '0')

/** How bright a colour seems, from 0 to 1. */
export const brightnessOf = (colour: number) => {
  const { r, g, b } = numToRgb(colour)
  return (0.299 * r + 0.587 * g + 0.114 * b) / 255
}

/** Five bits of red, six of green, five of blue. */
export const numToRgb565Num = (colour: number) =>
  ((colour >> 8) & 0xf800) | ((colour >> 5) & 0x07e0) | ((colour >> 3) & 0x001f)

export function hsvToRgb(h: number, s: number, v: number): Rgb {
  // For 210, 0.5, 0.8 the sectors are 2.5, 0.5 and 4.5. They take away all, half and none of v * s
  // = 0.4, which leaves 0.4, 0.6 and 0.8, or 102, 153 and 204.
  const component = (offset: number) => {
    // % keeps the sign, so the second remainder brings negative hues into the circle.
    const sector = (((offset + h / 60) % 6) + 6) % 6
    return Math.round((v - v * s * Math.max(0, Math.min(sector, 4 - sector, 1))) * 255)
  }
  return { r: component(5), g: component(3), b: component(1) }
}

export function rgbToHsv(r: number, g: number, b: number): Hsv {
  const v = Math.max(r, g, b)
  const range = v - Math.min(r, g, b)
  const hue = () => {
    // Without the 6, reds that lean to blue would get a negative hue: 255, 0, 128 gives about 330,
    // not -30.
    if (v === r) return (g - b) / range + (g < b ? 6 : 0)
    return v === g ? (b - r) / range + 2 : (r - g) / range + 4
  }
  // Greys have no range and black has no v; both would otherwise divide by zero.
  return { h: range ? hue() * 60 : 0, s: v ? range / v : 0, v: v / 255 }
}

export const rgbNumToHsv = (colour: number) => {
  const { r, g, b } = numToRgb(colour)
  return rgbToHsv(r, g, b)
}
