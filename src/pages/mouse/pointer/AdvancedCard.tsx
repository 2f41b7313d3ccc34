/*
 * Shows a card with a switch for kill mode and one for motion sync, as far as the store says that
 * the mouse has them.
 */
import { useStoreValue } from '@/kit/render-hooks'
import { SettingsCard } from '@/kit/SettingsCard'
import { getString } from '@/languages/strings'
import { hasKillMode, hasMotionSync } from '@/store/mouse/sensor-options'
import { MouseSwitch } from '../MouseSwitch'
import css from '../settings.module.css'

/** What the better sensors can do besides. */
export function AdvancedCard() {
  const hasKill = useStoreValue(hasKillMode)
  const hasSync = useStoreValue(hasMotionSync)
  // With neither feature the whole card goes, so that no empty frame stays on the page; with one
  // of them, the card holds just that switch.
  if (!hasKill && !hasSync) return null
  return (
    <SettingsCard title={getString('鼠标高级设置')} styleContent={{ overflow: 'visible' }}>
      <div className={css.settings}>
        {hasKill && <MouseSwitch name="击杀模式" field="FPS" hint="击鲨竞技模式提示文本" />}
        {hasSync && <MouseSwitch name="运动同步" field="运动同步" />}
      </div>
    </SettingsCard>
  )
}
