import { clamp } from '@/common/clamp'
import { withPlainDigits } from '@/common/plain-digits'

export interface NumberRange {
  min: number
  max: number
}

/** Pasted numbers may have their thousands set apart, in many languages by a point. */
const plain = (text: string) => withPlainDigits(text).replace(/(?<=\d)[ .,](?=\d{3}(?!\d))/g, '')

const leadingInteger = (text: string) => parseInt(plain(text), 10)

const within = (value: number, range?: NumberRange) => (range ? clamp(value, range.min, range.max) : value)

/** What a typed text stands for: a multiple of the step, unless the range ends before it. Nothing without a number. */
export function committedNumber(text: string, range?: NumberRange, step = 1): number | undefined {
  const number = leadingInteger(text)
  return Number.isNaN(number) ? undefined : within(Math.round(within(number, range) / step) * step, range)
}

/** One step up or down from what stands in the field. */
export const steppedNumber = (text: string, change: number, range?: NumberRange) =>
  within((leadingInteger(text) || 0) + change, range)
