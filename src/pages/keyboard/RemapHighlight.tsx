import { type ReactNode, useRef } from 'react'
import { usePressOutside } from '@/kit/pointer-hooks'
import { requestRedraw, useStoreValue } from '@/kit/render-hooks'
import { appStore, type AppStore } from '@/store/app-store'
import { 键 } from '@/store/page-states'
import { isRemapLocked } from './remap/picks'
import css from './RemapHighlight.module.css'

/** A key is selected on a remap page: now the panel waits for its new function. */
const isPanelHighlighted = (store: AppStore) =>
  store.改键_显示高亮 &&
  !isRemapLocked(store) &&
  (store.isHighlightKeyCells || store.current键盘设置页SubpageIndex === 键.自定义按键)

function endHighlight(): void {
  if (appStore.isHighlightKeyCells) appStore.isHighlightKeyCells = false
  else appStore.改键_显示高亮 = false
  requestRedraw()
}

/**
 * Lifts the panel above the darkened page while it waits for a choice. A press anywhere else ends that, and does what
 * it does without it too: the next key is one click away.
 */
export function RemapHighlight({ children }: { children: ReactNode }) {
  const panel = useRef<HTMLDivElement>(null)
  const isOn = useStoreValue(isPanelHighlighted)
  usePressOutside(panel, isOn, endHighlight)
  return (
    <>
      <div className={css.backdrop} data-on={isOn} />
      <div ref={panel} className={css.panel}>
        {children}
      </div>
    </>
  )
}
