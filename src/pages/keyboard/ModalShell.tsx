/*
 * Shows its children in a native modal dialog, opened in a layout effect so that it stands there
 * before the first paint; every way of closing calls onClose.
 */
import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { DialogCloseButton } from '@/kit/DialogButtons'
import css from './ModalShell.module.css'

/** A dark panel above the page. Escape closes it too. */
export function ModalShell({ children, onClose }: { children: ReactNode; onClose: () => void }) {
  const dialog = useRef<HTMLDialogElement>(null)
  useLayoutEffect(() => dialog.current!.showModal(), [])
  return (
    <dialog ref={dialog} className={css.dialog} onClose={onClose}>
      {children}
      <DialogCloseButton onClick={onClose} />
    </dialog>
  )
}
