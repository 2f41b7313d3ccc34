import { type KeyboardEvent, type ReactNode, useLayoutEffect, useRef } from 'react'
import { DialogCloseButton } from './DialogButtons'
import css from './ModalShell.module.css'

interface ModalShellProps {
  children: ReactNode
  onClose: () => void
  onConfirm: () => void
}

/** A dark panel above the page. Escape closes it too, and Enter confirms unless it presses a button. */
export function ModalShell({ children, onClose, onConfirm }: ModalShellProps) {
  const dialog = useRef<HTMLDialogElement>(null)
  const onKeyDown = ({ key, target }: KeyboardEvent) => key === 'Enter' && target === dialog.current && onConfirm()
  useLayoutEffect(() => dialog.current!.showModal(), [])
  return (
    <dialog ref={dialog} className={css.dialog} onClose={onClose} onKeyDown={onKeyDown}>
      {children}
      <DialogCloseButton onClick={onClose} />
    </dialog>
  )
}
