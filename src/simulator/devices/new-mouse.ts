import { u16ToBytes } from '@/device/core/bytes'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import { REPORT } from '@/device/families/reports'
import { put } from './firmware'

type Bytes = [at: number, ...bytes: number[]]

const reportWith = (...parts: Bytes[]) => {
  const report = Array<number>(REPORT).fill(0)
  for (const [at, ...bytes] of parts) put(report, at, bytes)
  return report
}

const stageColours = [0xff0000, 0x00ff00, 0x0000ff, 0xffff00, 0xff00ff, 0x00ffff, 0xff8000, 0xffffff]
const SLEEP = u16ToBytes(600)
const DEEP_SLEEP = u16ToBytes(1800)
/** Code of 1000 Hz. */
const RATE = 3

/** The DPI stages that a mouse comes with, on each profile. */
export function newStages({ layer = 1, other = {} }: DeviceCatalogEntry): Record<number, number[]> {
  const { defaultDPI = [], defaultCurrentDPI = 0 } = other
  const stages = defaultDPI.flatMap((dpi, i): Bytes[] => {
    const colour = stageColours[i]
    return [
      [8 + 2 * i, ...u16ToBytes(dpi)],
      [24 + 2 * i, ...u16ToBytes(dpi)],
      [40 + 3 * i, colour >> 16, (colour >> 8) & 255, colour & 255],
    ]
  })
  const stagesOf = (profile: number) => reportWith([1, profile, defaultCurrentDPI, defaultDPI.length], ...stages)
  return Object.fromEntries(Array.from({ length: layer }, (_, profile) => [profile, stagesOf(profile)]))
}

/** The parameter block of CH585 mice, with the levels of magnetic buttons at its end. */
export const newParams = () =>
  reportWith(
    [9, 4, 10, ...SLEEP, ...SLEEP, RATE, 1],
    [20, ...Array(8).fill(RATE)],
    // Travels are reported; release, press, rapid trigger and its interval have a level for each button.
    [55, 1, 1, 1, 3, 3, 0, 0, 2, 2],
  )

/** The option block of PAN1080 mice, with a breathing light. */
export const newOptions = () =>
  reportWith(
    [8, 0, RATE, 4, 0, 1],
    [14, 1, 10, 10, 255, 8],
    [24, 2, 2, 3, 8, 0, 255, 0],
    [40, ...SLEEP, ...SLEEP, ...DEEP_SLEEP, ...DEEP_SLEEP],
    [50, 100, 100, 1],
  )

/** Seconds of the countdown on a mouse's screen. */
export const newCountdown = (command: number) => reportWith([0, command, 10])
