interface DecimalRange {
  min: number
  max: number
  decimals: number
}

/** What a travel field shows after a key press: only numbers can be typed, and none above the range. */
export function typedDecimal(before: string, typed: string, { max, decimals }: DecimalRange): string {
  if (!/^\d*\.?\d*$/.test(typed)) return before
  return Number(typed) > max ? max.toFixed(decimals) : typed
}

/** The value that a travel field is left with. */
export function decimalOf(text: string, { min, max, decimals }: DecimalRange): number {
  const value = parseFloat(text)
  return Number.isNaN(value) ? min : Math.min(Math.max(Number(value.toFixed(decimals)), min), max)
}
