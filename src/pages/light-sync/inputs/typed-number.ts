import { clamp } from '@/common/clamp'
import { fractionOf, type Range, valueAt } from '@/kit/slider-value'

/** Whether a text may still become a number. */
export const isNumberBegun = (text: string) => /^[+-]?\d*\.?\d*$/.test(text)

const numberIn = (text: string) => (/\d/.test(text) ? Number(text) : undefined)

/** The nearest step within the range; nothing for what is no number. */
export function steppedNumberIn(text: string, range: Range): number | undefined {
  const number = numberIn(text)
  return number === undefined ? undefined : valueAt(fractionOf(number, range), range)
}

/** The nearest whole number within the bounds that there are. */
export function wholeNumberIn(text: string, min = -Infinity, max = Infinity): number | undefined {
  const number = numberIn(text)
  return number === undefined ? undefined : clamp(Math.round(number), min, max)
}

/** As many as a step has: 0.05 has two. */
export const decimalsOf = (step: number) => (step >= 1 ? 0 : (`${step}`.split('.')[1]?.length ?? 0))
