import { hsvToRgb, rgbNumToHsv, rgbToNum } from '@/device/codec/colours'

export interface PickedColour {
  /** Degrees. */
  hue: number
  /** Both from 0 to 1. */
  saturation: number
  brightness: number
}

/** Greys have no hue of their own: the one last picked stays. */
export function pickedFrom(colour: number, last?: PickedColour): PickedColour {
  const { h, s, v } = rgbNumToHsv(colour)
  return { hue: s > 0 && v > 0 ? h : (last?.hue ?? 0), saturation: s, brightness: v }
}

export function colourOf({ hue, saturation, brightness }: PickedColour): number {
  const { r, g, b } = hsvToRgb(hue, saturation, brightness)
  return rgbToNum(r, g, b)
}

/** What is typed before its six digits are there is filled up on the right. */
export const colourOfDigits = (digits: string): number | undefined =>
  digits ? parseInt(digits.padEnd(6, '0'), 16) : undefined

export const onlyHexDigits = (text: string) => text.toUpperCase().replace(/[^\dA-F]/g, '')
export const onlyDigits = (text: string) => text.replace(/\D/g, '')
