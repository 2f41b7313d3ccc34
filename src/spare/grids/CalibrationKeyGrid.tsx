import type { CSSProperties } from 'react'
import { keyDisplayNames } from '@/keys/key-labels'
import type { KeyPosition } from '../key-positions'
import css from './key-grids.module.css'
import { extentOf, placeOf, ScaledLayoutBox } from './ScaledLayoutBox'

/** What a key reports when it is pressed all the way. */
const FULL_TRAVEL = 300

interface CalibrationKeyGridProps {
  layouts: readonly KeyPosition[]
  /** How far each key was pressed, in the device's own units. */
  calibrationValueList: readonly { code: string; 行程值: number }[]
  finishList: readonly string[]
}

/** Fills each key as far as it has been pressed. */
export function CalibrationKeyGrid({ layouts, calibrationValueList, finishList }: CalibrationKeyGridProps) {
  const valueOf = (code: string) => calibrationValueList.find(value => value.code === code)?.行程值 ?? 0
  return (
    <ScaledLayoutBox {...extentOf(layouts)}>
      {layouts.map(key => {
        const fill = `${Math.min(valueOf(key.code) / FULL_TRAVEL, 1) * 100}%`
        const isFinished = finishList.includes(key.code)
        return (
          <div
            key={key.code}
            className={`${css.key} ${css.calibrated}`}
            data-code={key.code}
            data-finished={isFinished}
            style={{ ...placeOf(key), '--fill': fill } as CSSProperties}
          >
            {keyDisplayNames[key.code]}
          </div>
        )
      })}
    </ScaledLayoutBox>
  )
}
