import { memo, type ReactNode } from 'react'
import { clamp } from '@/common/clamp'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { magneticSettingOf } from '@/store/keys/key-layers'
import { 选中按键行程最大值 } from '@/store/keys/travel'
import { KeyCap, KEY_TRAVEL, SwitchHousing } from '../travel/SwitchPicture'
import css from './checks.module.css'

const PICTURE = { width: 250, height: 190 }
const TUBE = { x: 188, y: 6, width: 30, height: 172 }
/** Marks to a millimetre, and to a figure. */
const [MARKS, MARKS_OF_FIGURE] = [10, 5]

/** Millimetres at the bottom of the selected key in which nothing counts. */
function deadZoneOf(store: AppStore): number {
  const setting = magneticSettingOf(store.getCurrentDevice(), store.当前选中按键_单键 ?? '')?.行程设置
  return setting?.type === '行程设置' ? setting.死区 : store.state_行程设置.死区
}

const Layer = ({ children }: { children: ReactNode }) => (
  <svg viewBox={`0 0 ${PICTURE.width} ${PICTURE.height}`}>{children}</svg>
)

interface MovedProps {
  /** In the picture's own units. */
  by: number
  className?: string
  children: ReactNode
}

/** Moving whole layers costs the page nearly nothing. Redrawing them with each report would keep it busy. */
const Moved = ({ by, className = css.layer, children }: MovedProps) => (
  <div className={className} data-scrolls style={{ transform: `translateY(${(100 * by) / PICTURE.height}%)` }}>
    {children}
  </div>
)

/** The upper part of a layer. */
const DownTo = ({ height, children }: { height: number; children: ReactNode }) => (
  <Moved by={height - PICTURE.height} className={css.window}>
    <Moved by={PICTURE.height - height}>{children}</Moved>
  </Moved>
)

const marksOf = (full: number) => Array.from({ length: Math.floor(full * MARKS) + 1 }, (_, mark) => mark)
const depthOf = (mark: number, full: number) => TUBE.y + (TUBE.height * mark) / MARKS / full

/** The tube, and a mark on both sides of it for every tenth of a millimetre. */
const Scale = memo(function Scale({ full, isPassed }: { full: number; isPassed: boolean }) {
  const lines = marksOf(full).map(mark => {
    const length = mark % MARKS_OF_FIGURE ? 5 : 10
    // It counts as passed once the key is below it.
    const y = depthOf(mark, full) + 0.5
    return `M${TUBE.x - 4} ${y}h${-length}M${TUBE.x + TUBE.width + 4} ${y}h${length}`
  })
  return (
    <Layer>
      <rect className={isPassed ? css.fill : css.tube} {...TUBE} rx={6} />
      <path className={isPassed ? css.passedMarks : css.marks} d={lines.join('')} />
    </Layer>
  )
})

const Figures = memo(function Figures({ full, isPassed }: { full: number; isPassed: boolean }) {
  const marks = marksOf(full).filter(mark => mark % MARKS_OF_FIGURE === 0)
  return (
    <Layer>
      {marks.map(mark => (
        <text
          key={mark}
          className={isPassed ? css.passedFigure : css.figure}
          x={TUBE.x - 18}
          y={depthOf(mark, full) + 3.5}
          textAnchor="end"
        >
          {(mark / MARKS).toFixed(2)}
        </text>
      ))}
    </Layer>
  )
})

const DeadZone = memo(function DeadZone({ height }: { height: number }) {
  const top = TUBE.y + TUBE.height - height
  return (
    <Layer>
      <path className={css.deadZone} d={`M${TUBE.x} ${top}h${TUBE.width}v${height}q0 6-6 6h-18q-6 0-6-6z`} />
    </Layer>
  )
})

const Switch = memo(function Switch({ Part }: { Part: typeof KeyCap }) {
  return (
    <Layer>
      <g transform="translate(0, 12)">
        <Part />
      </g>
    </Layer>
  )
})

/** A switch that sinks with the key which the user presses, beside the depth in millimetres. */
export function TravelGauge() {
  const full = useStoreValue(选中按键行程最大值, true) || 3.3
  const deadZone = useStoreValue(deadZoneOf, true)
  const travel = useStoreValue(store => clamp(store.getCurrentDevice().磁轴.模拟测试数值, 0, full), true)
  const passedFigures = marksOf(full).filter(mark => mark % MARKS_OF_FIGURE === 0 && mark / MARKS < travel).length
  return (
    <div
      className={css.gauge}
      role="meter"
      aria-label={getString('行程')}
      aria-valuenow={travel}
      aria-valuemin={0}
      aria-valuemax={full}
      aria-valuetext={`${travel} mm`}
    >
      <div>
        <Moved by={(KEY_TRAVEL * travel) / full}>
          <Switch Part={KeyCap} />
        </Moved>
        <Switch Part={SwitchHousing} />
        <Scale full={full} isPassed={false} />
        <Figures full={full} isPassed={false} />
        <DownTo height={depthOf(travel * MARKS, full)}>
          <Scale full={full} isPassed />
        </DownTo>
        <DownTo height={depthOf((passedFigures - 0.5) * MARKS_OF_FIGURE, full)}>
          <Figures full={full} isPassed />
        </DownTo>
        <DeadZone height={(TUBE.height * Math.min(deadZone, full)) / full} />
      </div>
    </div>
  )
}
