import { clamp } from '@/common/clamp'

export interface Range {
  min: number
  max: number
  step: number
}

/** How the values of a slider lie along its rail. */
export interface Scale {
  min: number
  max: number
  /** A coarser one may count for higher values. */
  step: number | ((value: number) => number)
  /** Each doubling is as long as the next, so that low values can be set beside very high ones. */
  isLogarithmic?: boolean
}

const stepAt = ({ step }: Pick<Scale, 'step'>, value: number) => (typeof step === 'number' ? step : step(value))

/** Where a value stands between min and max, from 0 to 1; a range without extent has only its start. */
export function fractionOf(value: number, { min, max, isLogarithmic }: Omit<Scale, 'step'>): number {
  if (isLogarithmic) return fractionOf(Math.log(value), { min: Math.log(min), max: Math.log(max) })
  const fraction = (value - min) / (max - min)
  return Number.isNaN(fraction) ? 0 : clamp(fraction, 0, 1)
}

/** Without the crumbs that binary fractions leave, such as 0.30000000000000004. */
export const tidy = (value: number) => Number(value.toFixed(6))

/** The value under the pointer, on a multiple of the step. */
export function valueAt(fraction: number, scale: Scale): number {
  const { min, max, isLogarithmic } = scale
  const share = clamp(fraction, 0, 1)
  const value = isLogarithmic ? min * (max / min) ** share : min + share * (max - min)
  const step = stepAt(scale, value)
  return tidy(clamp(Math.round(value / step) * step, min, max))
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
export function keyedValue(key: string, value: number, scale: Scale): number | undefined {
  const steps = keySteps[key]
  if (steps === undefined) return undefined
  const step = stepAt(scale, value + Math.sign(steps))
  return tidy(clamp(value + steps * step, scale.min, scale.max))
}
