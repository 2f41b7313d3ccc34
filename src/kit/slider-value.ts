import { clamp } from '@/device/core/clamp'

export interface Range {
  min: number
  max: number
  step: number
}

/** Where a value stands between min and max, from 0 to 1; a range without extent has only its start. */
export function fractionOf(value: number, { min, max }: Pick<Range, 'min' | 'max'>): number {
  const fraction = (value - min) / (max - min)
  return Number.isNaN(fraction) ? 0 : clamp(fraction, 0, 1)
}

/** Without the crumbs that binary fractions leave, such as 0.30000000000000004. */
const tidy = (value: number) => Number(value.toFixed(6))

/** The value under the pointer, on a multiple of the step. */
export function valueAt(fraction: number, { min, max, step }: Range): number {
  const value = min + clamp(fraction, 0, 1) * (max - min)
  return tidy(clamp(Math.round(value / step) * step, min, max))
}

/** Travels count their steps from the minimum, and reach the maximum even where it is no whole step. */
export function travelAt(fraction: number, { min, max, step }: Range, limit = max): number {
  const travel = Math.min(min + clamp(fraction, 0, 1) * (max - min), limit)
  if (max - travel < step / 2) return max
  return tidy(clamp(min + Math.round((travel - min) / step) * step, min, max))
}

const keySteps: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
  Home: -Infinity,
  End: Infinity,
}

/** Where a key moves a slider; nothing for a key that does not. */
export const keyedValue = (key: string, value: number, { min, max, step }: Range): number | undefined =>
  key in keySteps ? tidy(clamp(value + keySteps[key] * step, min, max)) : undefined
