import { clamp } from '@/common/clamp'
import { type Range, tidy } from '@/kit/slider-value'

/** Travels count their steps from the minimum, and reach the maximum even where it is no whole step. */
export function travelAt(fraction: number, { min, max, step }: Range, limit = max): number {
  const travel = Math.min(min + clamp(fraction, 0, 1) * (max - min), limit)
  if (max - travel < step / 2) return max
  return tidy(clamp(min + Math.round((travel - min) / step) * step, min, max))
}
