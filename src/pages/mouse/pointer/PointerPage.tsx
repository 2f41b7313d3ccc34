import { useState } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { UnderlineTab } from '@/kit/Tabs'
import { getString } from '@/languages/strings'
import { canTurnSensor } from '@/store/mouse/sensor-options'
import css from '../settings.module.css'
import { AdvancedCard } from './AdvancedCard'
import { AnglePanel } from './AnglePanel'
import { DpiPanel } from './DpiPanel'
import { ReportRateCard } from './ReportRateCard'
import { useUsableLevel } from './use-usable-level'

export default function Mouse_指针设置() {
  const [isTurning, setTurning] = useState(false)
  const canTurn = useStoreValue(canTurnSensor)
  const showsAngle = canTurn && isTurning
  useUsableLevel()
  return (
    <div className={css.page}>
      <div className={css.side}>
        <ReportRateCard />
        <AdvancedCard />
      </div>
      <section className={css.panel}>
        <div role="tablist" className={css.tabs}>
          <UnderlineTab text={getString('DPI调节')} isCurrent={!showsAngle} onClick={() => setTurning(false)} />
          {canTurn && (
            <UnderlineTab text={getString('角度调节')} isCurrent={showsAngle} onClick={() => setTurning(true)} />
          )}
        </div>
        {showsAngle ? <AnglePanel /> : <DpiPanel />}
      </section>
    </div>
  )
}
