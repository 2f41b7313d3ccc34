import { memo } from 'react'
import { clamp } from '@/device/core/clamp'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { magneticSettingOf } from '@/store/key-layers'
import { 选中按键行程最大值 } from '@/store/travel'
import { SunkenKey } from '../travel/SunkenKey'
import css from './checks.module.css'

const TUBE = { width: 30, height: 172 }
const LONG_MARK = 5

/** Millimetres at the bottom of the selected key in which nothing counts. */
function deadZoneOf(store: AppStore): number {
  const setting = magneticSettingOf(store.getCurrentDevice(), store.当前选中按键_单键 ?? '')?.行程设置
  return setting?.type === '行程设置' ? setting.死区 : store.state_行程设置.死区
}

/** A mark on both sides of the tube for every tenth of a millimetre, and a figure for each half. */
const Marks = memo(function Marks({ from, to, full }: { from: number; to: number; full: number }) {
  const marks = Array.from({ length: Math.max(to - from, 0) }, (_, i) => from + i)
  const heightOf = (mark: number) => (TUBE.height * mark) / (10 * full)
  const lines = marks.map(mark => {
    const length = mark % LONG_MARK ? 5 : 10
    return `M-4 ${heightOf(mark)}h${-length}M${TUBE.width + 4} ${heightOf(mark)}h${length}`
  })
  return (
    <>
      <path d={lines.join('')} />
      {marks
        .filter(mark => mark % LONG_MARK === 0)
        .map(mark => (
          <text key={mark} x={-18} y={heightOf(mark) + 3.5} textAnchor="end">
            {(mark / 10).toFixed(2)}
          </text>
        ))}
    </>
  )
})

/** A switch that sinks with the key which the user presses, beside the depth in millimetres. */
export function TravelGauge() {
  const full = useStoreValue(选中按键行程最大值, true) || 3.3
  const deadZone = useStoreValue(deadZoneOf, true)
  const travel = useStoreValue(store => clamp(store.getCurrentDevice()!.磁轴.模拟测试数值, 0, full), true)
  const lengthOf = (part: number) => (TUBE.height * Math.min(part, full)) / full
  const count = Math.floor(full * 10) + 1
  // A mark counts as passed once the key is below it.
  const passed = Array.from({ length: count }, (_, mark) => mark / 10).filter(depth => depth < travel).length
  const bottom = lengthOf(deadZone)
  return (
    <svg
      className={css.gauge}
      viewBox="0 0 250 190"
      role="meter"
      aria-label={getString('行程')}
      aria-valuenow={travel}
      aria-valuemin={0}
      aria-valuemax={full}
      aria-valuetext={`${travel} mm`}
    >
      <g transform="translate(0, 12)">
        <SunkenKey share={travel / full} />
      </g>
      <g transform="translate(188, 6)">
        <rect className={css.tube} {...TUBE} rx={6} />
        <rect
          className={css.fill}
          width={TUBE.width}
          height={lengthOf(travel)}
          rx={Math.min(6, lengthOf(travel) / 2)}
        />
        <path className={css.deadZone} d={`M0 ${TUBE.height - bottom}h${TUBE.width}v${bottom}q0 6-6 6H6q-6 0-6-6z`} />
        <g className={css.scale}>
          <Marks from={passed} to={count} full={full} />
        </g>
        <g className={css.passed}>
          <Marks from={0} to={passed} full={full} />
        </g>
      </g>
    </svg>
  )
}
