import { readU16, u16ToBytes } from '@/device/core/bytes'
import type { DpiStage, DpiTable } from '@/device/core/mouse-records'
import { rgbBytes, rgbToNum } from './colours'

/** Stages that a mouse has room for. */
export const DPI_STAGES = 8

const column = (stages: DpiStage[], width: number, bytesOf: (stage: DpiStage) => number[]) => {
  const bytes = stages.slice(0, DPI_STAGES).flatMap(bytesOf)
  return [...bytes, ...Array(DPI_STAGES * width - bytes.length).fill(0)]
}

/** The stages as mice store them: all values of one axis, then of the other, then the colours. */
export const dpiStagesToBytes = (stages: DpiStage[]): number[] => [
  ...column(stages, 2, ({ x }) => u16ToBytes(x)),
  ...column(stages, 2, ({ y }) => u16ToBytes(y)),
  ...column(stages, 3, ({ rgb }) => rgbBytes(rgb)),
]

/** A whole report: profile, current stage and number of stages stand in its header, the stages from byte 8 on. */
export function dpiTableFromReport(report: ArrayLike<number>): DpiTable {
  const count = Math.min(report[3], DPI_STAGES)
  const dpis = Array.from({ length: count }, (_, i) => {
    const colour = 40 + 3 * i
    const rgb = rgbToNum(report[colour], report[colour + 1], report[colour + 2])
    return { x: readU16(report, 8 + 2 * i), y: readU16(report, 24 + 2 * i), rgb }
  })
  return { current: report[2] > DPI_STAGES ? 0 : report[2], dpis }
}
