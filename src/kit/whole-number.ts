import { clamp } from '@/device/core/clamp'

export interface NumberRange {
  min: number
  max: number
}

/** Pasted numbers may have their thousands set apart, and an Asian keyboard may type wide digits. */
const plain = (text: string) => text.normalize('NFKC').replace(/(?<=\d)[ ,](?=\d{3}(?!\d))/g, '')

const leadingInteger = (text: string) => parseInt(plain(text), 10) || 0

const within = (value: number, range?: NumberRange) => (range ? clamp(value, range.min, range.max) : value)

/** What a typed text stands for: a multiple of the step, unless the range ends before it. */
export const committedNumber = (text: string, range?: NumberRange, step = 1) =>
  within(Math.round(within(leadingInteger(text), range) / step) * step, range)

/** One step up or down from what stands in the field. */
export const steppedNumber = (text: string, change: number, range?: NumberRange) =>
  within(leadingInteger(text) + change, range)
