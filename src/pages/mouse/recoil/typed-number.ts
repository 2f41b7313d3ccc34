import { clamp } from '@/common/clamp'
import { withPlainDigits } from '@/common/plain-digits'
import type { NumberRange } from '@/kit/whole-number'

/** What a typed text and a step from there stand for; a text without a number counts as 1. */
export function typedNumber(text: string, { min, max }: NumberRange, change = 0): number {
  const number = parseInt(withPlainDigits(text), 10)
  return clamp((Number.isNaN(number) ? 1 : number) + change, min, max)
}
