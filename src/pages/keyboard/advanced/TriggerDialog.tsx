/*
 * Asks in a modal for the travel at which a dynamic stroke begins. The slider moves a draft that
 * lives in the component, and only confirming copies it to the page's state in the store;
 * cancelling just closes. The limits and step of the slider come from the store, as they depend on
 * the selected key and on the keyboard's precision.
 */
import { useState } from 'react'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { useStoreValue } from '@/kit/render-hooks'
import { SvgVerticalTravelSlider } from '@/kit/travel-slider-set'
import { getString } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import { travelPrecision, 选中按键行程最大值 } from '@/store/keys/travel'
import css from './dks.module.css'

/**
 * Two fixed decimals keep the width steady and hide rounding residue: 0.30000000000000004 is shown
 * as 0.30 mm.
 */
export const travelText = (travel: number) => `${travel.toFixed(2)} mm`

/** Only travels that the keyboard can hold. Those that know tenths count them from the second on. */
const rangeOf = (store: AppStore) => ({
  ...(travelPrecision(store) < 2 ? { min: 0.2, step: 0.1 } : { min: 0.1, step: 0.01 }),
  max: 选中按键行程最大值(store),
})

/** Sets how deep a key must be for its dynamic stroke to begin. */
export function TriggerDialog({ onClose }: { onClose: () => void }) {
  // The store's value is read as a start only; later changes there don't move an open slider.
  const [travel, setTravel] = useState(appStore.state_高级键_动态键程.触发行程)
  // Shared by the button and the modal's own confirmation, so both store the draft before they
  // close.
  const confirm = () => {
    appStore.state_高级键_动态键程.触发行程 = travel
    onClose()
  }
  const title = getString('触发点设定')
  return (
    <ModalShell title={title} onClose={onClose} onConfirm={confirm}>
      <p className={css.about}>{getString('设置按键起点和完全松开按键的触发点')}</p>
      <div className={css.slider}>
        <SvgVerticalTravelSlider
          {...useStoreValue(rangeOf)}
          value={travel}
          str={travelText(travel)}
          label={title}
          隐藏死区
          onChange={setTravel}
        />
      </div>
      <DialogButtonRow>
        <DialogCancelButton onClick={onClose}>{getString('取消')}</DialogCancelButton>
        <DialogConfirmButton onClick={confirm}>{getString('确定')}</DialogConfirmButton>
      </DialogButtonRow>
    </ModalShell>
  )
}
