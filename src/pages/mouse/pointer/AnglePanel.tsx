/*
 * Draws the outline of a mouse turned by the stored sensor angle, above a slider that changes it.
 * The slider writes to the current device in the store and the panel reads the angle back from
 * there, so drawing, number and slider show one value and need no state here.
 */
import { useStoreValue } from '@/kit/render-hooks'
import { SvgSlider } from '@/kit/sliders'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import css from './pointer.module.css'

/** In degrees, to each side. */
const MOST = 30

/**
 * Looks the device up at each call, so that a change goes to the device that is current then and
 * not to one kept from an earlier render.
 */
const mouse = () => appStore.getCurrentDevice().鼠标设置

/** Turns the sensor to how its user holds the mouse. */
export function AnglePanel() {
  const angle = useStoreValue(() => mouse().ANGLE)
  return (
    <div className={css.angle} {...useClosedUntil()}>
      <p>{getString('传感器角度说明')}</p>
      <svg viewBox="-100 -110 200 220" aria-hidden>
        <path d="M0 -96V96M-60 0H60" />
        <g transform={`rotate(${angle})`}>
          <rect x="-38" y="-66" width="76" height="132" rx="38" />
          <path d="M0 -66V-14M-38 -14H38" />
          <rect x="-6" y="-50" width="12" height="24" rx="6" />
        </g>
      </svg>
      <span>{`${angle}°`}</span>
      <div>
        <small>-{MOST}°</small>
        <SvgSlider
          label={getString('角度调节')}
          min={-MOST}
          max={MOST}
          step={1}
          value={angle}
          str={`${angle}°`}
          onChange={degrees => void (mouse().ANGLE = degrees)}
        />
        <small>{MOST}°</small>
      </div>
    </div>
  )
}
