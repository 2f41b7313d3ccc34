import type { DpiStepRange } from '@/device/core/catalog-types'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'

type Mouse = Pick<DeviceDescriptor, 'dpi' | 'sensor' | 'other'>

const LEAST = 50
const MOST = 52000
const STEP = 50

/** What one DPI level of a mouse can be. */
export const dpiRangeOf = ({ dpi }: Mouse) => ({ min: dpi?.min ?? LEAST, max: dpi?.max ?? MOST })

/** From which values on a sensor takes only multiples of the base step. */
const coarserFrom: Record<string, [from: number, times: number][]> = {
  PAW3311: [
    [12000, 4],
    [10000, 2],
  ],
  PAW3395: [[26000, 2]],
  PAW3950: [[30000, 2]],
  PAW3315: [
    [16000, 4],
    [10000, 2],
  ],
}

function ownStep(value: number, ranges: DpiStepRange[]): number | undefined {
  const isIn = ({ min, max = Infinity }: DpiStepRange, i: number) =>
    value >= min && (value < max || (i === ranges.length - 1 && value === max))
  return ranges.find(isIn)?.step
}

/** The step at a value. Each control has some sensors for which it keeps to the base step. */
export function dpiStepAt(value: number, mouse: Mouse, baseStepSensors: string[] = []): number {
  const { sensor = '', dpi, other = {} } = mouse
  const base = dpi?.delt ?? STEP
  const own = ownStep(value, other.dpiStepRanges ?? [])
  if (own !== undefined) return own
  if (baseStepSensors.includes(sensor)) return base
  if (coarserFrom[sensor]) return base * (coarserFrom[sensor].find(([from]) => value >= from)?.[1] ?? 1)
  return value < (other.dpiDoubleStartValue ?? dpiRangeOf(mouse).max / 2) ? base : 2 * base
}

/** What the mouse makes of a value, where its catalog entry tells its steps. */
export function snappedDpi(value: number, mouse: Mouse): number {
  if (!mouse.other?.dpiStepRanges) return value
  const step = dpiStepAt(value, mouse)
  return Math.floor(value / step + 0.5) * step
}
