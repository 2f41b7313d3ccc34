/*
 * Sets the dead zones at the bottom and, where supported, at the top of a key's travel. The
 * sliders change only drafts in the dialog's own state. Confirming, by the button or through
 * ModalShell, saves both drafts in one call and closes; cancelling closes and lets them go.
 */
import { useState } from 'react'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from '@/kit/DialogButtons'
import { useStoreValue } from '@/kit/render-hooks'
import { travelSliderSet } from '@/kit/travel-slider-set'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { isSupportTopDeadZone, travelPrecision, travelRanges, 保存死区设置 } from '@/store/keys/travel'
import { ModalShell } from '@/kit/ModalShell'
import css from './DeadZoneDialog.module.css'

interface DeadZoneProps {
  title: string
  /** What to expect at 0. */
  hint: string
  /**
   * Passed as a component, so that both ends share one layout; the slider for the top must accept
   * the same props as this one.
   */
  Slider: typeof travelSliderSet.DeadZone
  value: number
  onChange: (value: number) => void
}

/**
 * One slider with its title and hint. Both ends get the same range, and the rest props carry value
 * and onChange through. The text has as many decimals as the keyboard's precision: with two, 0.1
 * reads "0.10 mm". The hint is hidden by visibility, not removed, so it keeps its room and nothing
 * jumps when the slider reaches 0.
 */
function DeadZone({ title, hint, Slider, ...slider }: DeadZoneProps) {
  const decimals = useStoreValue(travelPrecision)
  const { deadZone } = useStoreValue(travelRanges)
  return (
    <section>
      <h3>{title}</h3>
      <div className={css.slider}>
        <Slider {...deadZone} {...slider} label={title} str={`${slider.value.toFixed(decimals)} mm`} />
      </div>
      <p style={{ visibility: slider.value === 0 ? 'visible' : 'hidden' }}>{hint}</p>
    </section>
  )
}

export default function DeadZoneDialog({ onClose }: { onClose: () => void }) {
  // Read without subscribing: useState takes these values on the first render only, so a later
  // change in the store doesn't overwrite a draft.
  const page = appStore.state_行程设置
  const [bottom, setBottom] = useState(page.死区)
  const [top, setTop] = useState(page.topDeadZone)
  // The top value is passed even where its slider isn't shown; it is then still the one read at
  // opening. Saving comes before closing.
  const confirm = () => {
    保存死区设置(appStore, bottom, top)
    onClose()
  }
  return (
    <ModalShell aria-label={getString('按键底部死区设定')} onClose={onClose} onConfirm={confirm}>
      <div className={css.columns}>
        <div className={css.about}>
          <h2>{getString('按键底部死区设定')}</h2>
          <p>{getString('死区设定说明')}</p>
          <DialogButtonRow>
            <DialogCancelButton onClick={onClose}>{getString('取消')}</DialogCancelButton>
            <DialogConfirmButton onClick={confirm}>{getString('确定')}</DialogConfirmButton>
          </DialogButtonRow>
        </div>
        {isSupportTopDeadZone(appStore) && (
          <DeadZone
            title={getString('顶部死区')}
            hint={getString('顶部死区为0时的提示文本')}
            Slider={travelSliderSet.TopDeadZone}
            value={top}
            onChange={setTop}
          />
        )}
        <DeadZone
          title={getString('底部死区')}
          hint={getString('底部死区为0时的提示文本')}
          Slider={travelSliderSet.DeadZone}
          value={bottom}
          onChange={setBottom}
        />
      </div>
    </ModalShell>
  )
}
