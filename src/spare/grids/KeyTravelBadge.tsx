import type { MagneticKeySetting } from '@/device/core/magnetic-types'
import css from './key-grids.module.css'

interface KeyTravelBadgeProps {
  setting?: MagneticKeySetting
  /** The switch's number and colour in the list of those that fit; 0 for one that is not there. */
  marker: number
  color: string
}

/** How far a key travels, in the corners of its cell: actuation and release, or the distances of its rapid trigger. */
export function KeyTravelBadge({ setting, marker, color }: KeyTravelBadgeProps) {
  const travel = setting?.行程设置.type === '行程设置' ? setting.行程设置 : undefined
  const isRapid = Boolean(travel && setting?.RT)
  return (
    <>
      <i className={css.marker} style={{ background: color }}>
        {marker || ''}
      </i>
      {travel && <i className={css.press}>{travel.行程按下.toFixed(2)}</i>}
      {travel && !isRapid && <i className={css.release}>{travel.行程抬起.toFixed(2)}</i>}
      {isRapid && <i className={css.rapidPress}>{setting!.rt按下.toFixed(2)}</i>}
      {isRapid && <i className={css.rapidRelease}>{setting!.rt抬起.toFixed(2)}</i>}
    </>
  )
}
