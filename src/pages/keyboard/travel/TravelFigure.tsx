/*
 * Draws a switch beside a rail that stands for the full travel, with the press and release points
 * and the dead zones marked on it. Travels in millimetres are turned into drawing units once, and
 * the key cap sinks in proportion to the press point. The component changes nothing itself: its
 * one button reports that the dead zones are to be adjusted.
 */
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import {
  getIsTravelAndDeadZoneDisabled,
  isSupportTopDeadZone,
  travelPrecision,
  选中按键行程最大值,
} from '@/store/keys/travel'
import type { 行程设置State } from '@/store/keys/travel-state'
import { KEY_TRAVEL, KeyCap, SwitchHousing } from './SwitchPicture'
import css from './travel.module.css'

/**
 * The rail runs from y = 12 to 162, level with the bottom of the housing in SwitchPicture.
 */
const SCALE = { top: 12, length: 150 }

interface TravelFigureProps {
  page: 行程设置State
  hasTravels: boolean
  onDeadZones: () => void
}

/** The key's travel from rest to the bottom, with the points where it acts and the dead zones at its ends. */
export function TravelFigure({ page, hasTravels, onDeadZones }: TravelFigureProps) {
  const full = useStoreValue(选中按键行程最大值)
  const decimals = useStoreValue(travelPrecision)
  // With a full travel of 4, a press at 1 lies 37.5 units down the rail, and the cap sinks 42 *
  // 37.5 / 150 = 10.5 units. A travel beyond the full one is held at the end, 150.
  const lengthOf = (travel: number) => (hasTravels ? (SCALE.length * Math.min(travel, full)) / full : 0)
  // The text is not capped as the length is: it gives the travel as stored, even where the marker
  // stops at the end of the rail.
  const textOf = (travel: number) => (hasTravels ? travel.toFixed(decimals) : '–')
  const [press, release] = [lengthOf(page.按下行程), lengthOf(page.抬起键程)]
  const isLocked = useStoreValue(getIsTravelAndDeadZoneDisabled)
  const hasTop = useStoreValue(isSupportTopDeadZone)
  // The top zone grows down from the start of the rail and the bottom zone up from its end.
  // Without support for a top zone its height is 0.
  const [top, bottom] = [hasTop ? lengthOf(page.topDeadZone) : 0, lengthOf(page.死区)]
  const deadZones = [...(hasTop ? [page.topDeadZone] : []), page.死区]
  // The release has a marker of its own only where it is set apart from the press and rapid
  // trigger is off.
  const hasRelease = hasTravels && !page.RT开启 && page.is单独设置按下抬起行程_非RT
  return (
    <section className={css.figure}>
      <svg viewBox="0 0 224 174">
        <g transform={`translate(0, ${(KEY_TRAVEL * press) / SCALE.length})`}>
          <KeyCap />
        </g>
        <SwitchHousing />
        <g transform={`translate(156, ${SCALE.top})`}>
          <rect className={css.rail} width={14} height={SCALE.length} rx={4} />
          <rect className={css.pressed} width={14} height={press} rx={4} />
          <rect className={css.dead} width={14} height={top} rx={Math.min(4, top / 2)} />
          <rect
            className={css.dead}
            y={SCALE.length - bottom}
            width={14}
            height={bottom}
            rx={Math.min(4, bottom / 2)}
          />
          {hasTravels && (
            <g className={css.press} transform={`translate(14, ${press})`}>
              <path d="M3 0l8-5v10z" />
              <text x={15} y={5}>
                {textOf(page.按下行程)}
              </text>
            </g>
          )}
          {hasRelease && (
            <g className={css.release} transform={`translate(0, ${release})`}>
              <path d="M-3 0l-8-5v10z" />
              <text x={-15} y={5} textAnchor="end">
                {textOf(page.抬起键程)}
              </text>
            </g>
          )}
        </g>
      </svg>
      <footer>
        <p>
          {getString('死区')}
          <small>{`${deadZones.map(textOf).join(' / ')} mm`}</small>
        </p>
        <button type="button" disabled={isLocked} onClick={onDeadZones}>
          {getString('调整')}
        </button>
      </footer>
    </section>
  )
}
