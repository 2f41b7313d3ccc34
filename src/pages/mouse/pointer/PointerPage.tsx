/*
 * Lays out the pointer settings: report rate and sensor features at the side, and a panel with DPI
 * levels or sensor angle beside them. The store decides whether there is an angle tab at all, and
 * the open tab decides which panel is mounted.
 */
import { useStoreValue } from '@/kit/render-hooks'
import { UnderlineTab } from '@/kit/Tabs'
import { useOpenTab } from '@/kit/use-open-tab'
import { getString } from '@/languages/strings'
import { canTurnSensor } from '@/store/mouse/sensor-options'
import css from '../settings.module.css'
import { AdvancedCard } from './AdvancedCard'
import { AnglePanel } from './AnglePanel'
import { DpiPanel } from './DpiPanel'
import { ReportRateCard } from './ReportRateCard'
import { useUsableLevel } from './use-usable-level'

export default function Mouse_指针设置() {
  const [tab, open] = useOpenTab<'DPI' | 'angle'>('pointer', 'DPI')
  const canTurn = useStoreValue(canTurnSensor)
  // The open tab can still be 'angle' when the current mouse can't turn its sensor. Its tab is
  // missing then, so the DPI panel is shown and marked as current.
  const showsAngle = canTurn && tab === 'angle'
  // Called here and not in the DPI panel, so that it goes on working while the angle tab is open.
  useUsableLevel()
  return (
    <div className={css.page}>
      <div className={css.side}>
        <ReportRateCard />
        <AdvancedCard />
      </div>
      <section className={css.panel}>
        <div role="tablist" className={css.tabs}>
          <UnderlineTab text={getString('DPI调节')} isCurrent={!showsAngle} onClick={() => open('DPI')} />
          {canTurn && (
            <UnderlineTab text={getString('角度调节')} isCurrent={showsAngle} onClick={() => open('angle')} />
          )}
        </div>
        {showsAngle ? <AnglePanel /> : <DpiPanel />}
      </section>
    </div>
  )
}
