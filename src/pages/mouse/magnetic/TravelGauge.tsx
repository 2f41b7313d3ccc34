import type { CSSProperties } from 'react'
import { clamp } from '@/common/clamp'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { type ButtonChoice, FULL_TRAVEL, isRapid, ranges, shownLevels, sidesOf } from './button-levels'
import { axisOf } from './LevelsBlock'
import css from './magnetic.module.css'

const shareOf = (level: number) => clamp(level / FULL_TRAVEL, 0, 1)

/** How far the furthest of some buttons is pressed, from 0 to 1. It shows nothing while the mouse doesn't report it. */
export const useLiveTravel = (choice: ButtonChoice) =>
  useStoreValue(store => {
    const { 按键行程: travel, 档位变化自动上传: isReported } = axisOf(store)
    return isReported ? shareOf(Math.max(...sidesOf(choice).map(side => travel[side]))) : 0
  }, true)

function LiveBar({ choice }: { choice: ButtonChoice }) {
  const travel = useLiveTravel(choice)
  return (
    <div
      className={css.bar}
      role="meter"
      aria-label={getString('鼠标磁轴_行程与测试区块')}
      aria-valuemin={0}
      aria-valuemax={FULL_TRAVEL}
      aria-valuenow={Math.round(travel * FULL_TRAVEL)}
    >
      <i style={{ scale: `1 ${travel}` }} />
    </div>
  )
}

interface ScaleProps {
  of: 'press' | 'release'
  /** The level to point out. */
  current?: number
}

function Scale({ of, current }: ScaleProps) {
  const { min, max } = ranges[of]
  const at = (level: number): CSSProperties => ({ top: `${shareOf(level) * 100}%` })
  return (
    <div className={css.scale} data-of={of}>
      {Array.from({ length: max - min + 1 }, (_, i) => min + i).map(level => (
        <i key={level} data-current={level === current} style={at(level)} />
      ))}
      {current !== undefined && (
        <span style={at(current)}>{getString(of === 'press' ? '鼠标磁轴_按下' : '鼠标磁轴_抬起')}</span>
      )}
    </div>
  )
}

/** The way of a button from rest to the bottom, with the points where it acts and how far it is pressed now. */
export function TravelGauge({ choice }: { choice: ButtonChoice }) {
  const levels = useStoreValue(store => shownLevels(axisOf(store), choice))
  const isFixed = !useStoreValue(store => isRapid(axisOf(store), choice))
  return (
    <div className={css.gauge}>
      <small>{getString('鼠标磁轴_短按')}</small>
      <div>
        <Scale of="press" current={isFixed ? levels.按下行程档位 : undefined} />
        <LiveBar choice={choice} />
        <Scale of="release" current={isFixed ? levels.释放行程档位 : undefined} />
      </div>
      <small>{getString('鼠标磁轴_长按')}</small>
    </div>
  )
}
