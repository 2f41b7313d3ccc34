import { clamp } from '@/common/clamp'
import { withPlainDigits } from '@/common/plain-digits'

interface DecimalRange {
  min: number
  max: number
  decimals: number
}

/**
 * What a travel field shows after a key press: only numbers can be typed, and none above the range. A comma is a
 * decimal point, as many keyboards have it on their number pads; left out, it would make 12 of 1,2. So is what Chinese
 * input methods make of either key, and the point of Arabic and Persian.
 */
export function typedDecimal(before: string, typed: string, { max, decimals }: DecimalRange): string {
  const number = withPlainDigits(typed)
    .trim()
    .replace(/[,。、٫]/, '.')
  if (!/^\d*\.?\d*$/.test(number)) return before
  return Number(number) > max ? max.toFixed(decimals) : number
}

/** The value that a travel field is left with; nothing without a digit. */
export function decimalOf(text: string, { min, max, decimals }: DecimalRange): number | undefined {
  const value = parseFloat(text)
  return Number.isNaN(value) ? undefined : clamp(Number(value.toFixed(decimals)), min, max)
}
