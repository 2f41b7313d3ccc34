/*
 * Shows a dialog with a switch for the smoothing and a slider for its level. Both values are read
 * from the store and both controls write straight back to it, so there is nothing to confirm and
 * closing the dialog takes nothing back.
 */
import { HelpButton } from '@/kit/HelpButton'
import { ModalShell } from '@/kit/ModalShell'
import { useStoreValue } from '@/kit/render-hooks'
import { travelSliderSet } from '@/kit/travel-slider-set'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { getRTStabValue, isRTStabOn, toggleRTStab, 设置RTStab } from '@/store/keys/rt-stability'
import { Choice } from './TravelPair'
import css from './StabilityDialog.module.css'

/** How much the keyboard smooths what its switches tell while rapid trigger is on, for all keys. */
export default function StabilityDialog({ onClose }: { onClose: () => void }) {
  const isOn = useStoreValue(isRTStabOn)
  const level = useStoreValue(getRTStabValue)
  // The slider stays mounted while the smoothing is off and is only marked by data-hidden, which
  // leaves the look to the style sheet. Its steps allow the levels 25, 50, 75 and 100.
  return (
    <ModalShell title={getString('RTStab_RT增稳算法')} onClose={onClose}>
      <div {...useClosedUntil()}>
        <div className={css.switch}>
          <Choice text="启用" value={isOn} onChange={() => toggleRTStab(appStore)} />
          <HelpButton text={getString('弹窗_RTStab提示文本')} />
        </div>
        <div className={css.level} data-hidden={!isOn}>
          <travelSliderSet.RT_Stab
            min={25}
            max={100}
            step={25}
            value={level}
            label={getString('RTStab_RT增稳算法')}
            onChange={value => 设置RTStab(appStore, value)}
          />
        </div>
      </div>
    </ModalShell>
  )
}
