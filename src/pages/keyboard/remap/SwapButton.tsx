/*
 * Puts a button into the header of the form that opens a dialog with a single switch. Whether the
 * dialog is open is local state, but whether the keys are swapped comes from the store, so the
 * button and the switch agree. The switch acts at once; closing the dialog neither applies nor
 * undoes anything.
 */
import { useState } from 'react'
import { ModalShell } from '@/kit/ModalShell'
import { useStoreValue } from '@/kit/render-hooks'
import { SvgStateButton } from '@/kit/StateButton'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { getWASDSwap, isSupportQuickKeybindings, setWASDSwap } from '@/store/keys/wasd-swap'
import css from './remap.module.css'

function SwapDialog({ onClose }: { onClose: () => void }) {
  const isSwapped = useStoreValue(getWASDSwap)
  return (
    <ModalShell title={getString('切换WASD')} onClose={onClose}>
      <label className={css.swap} {...useClosedUntil()}>
        {getString('切换WASD提示文本')}
        <ToggleSwitch value={isSwapped} onChange={value => setWASDSwap(appStore, value)} />
      </label>
    </ModalShell>
  )
}

/** Lets W, A, S and D change places with the arrow keys, where the keyboard has them all. */
export function SwapButton() {
  const [isOpen, setOpen] = useState(false)
  const isSwapped = useStoreValue(getWASDSwap)
  // Never offered on the Fn layer. When this is false, React draws nothing, and an open dialog
  // disappears along with the button.
  const isOffered = useStoreValue(store => !store.isFnLayer && isSupportQuickKeybindings(store))
  return (
    isOffered && (
      <>
        <SvgStateButton type="选项" text={getString('快捷改键')} isCurrent={isSwapped} onClick={() => setOpen(true)} />
        {isOpen && <SwapDialog onClose={() => setOpen(false)} />}
      </>
    )
  )
}
