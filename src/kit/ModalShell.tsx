import { type CSSProperties, type ReactNode, useId, useLayoutEffect, useRef } from 'react'
import { DialogCloseButton } from './DialogButtons'
import css from './ModalShell.module.css'
import { useKeyListener } from './use-key-listener'
import { useModal } from './use-modal'

interface ModalShellProps {
  title?: string
  /** Names a dialog that has no title above its content. */
  'aria-label'?: string
  /** Stands before the title. */
  icon?: ReactNode
  /** What it has to say, read out with the title, or as one. */
  text?: string
  role?: 'alertdialog'
  className?: string
  style?: CSSProperties
  children: ReactNode
  /** Without it the dialog stays until its owner takes it away. */
  onClose?: () => void
  onConfirm?: () => void
  /** A click beside it closes it as well. */
  closesOutside?: boolean
  /** What keys do besides closing with Escape and confirming with Enter, or instead. */
  keys?: Record<string, (() => void) | undefined>
}

/**
 * The dialog: a dark panel above the page. It takes the focus, to a text field if it has one, and gives it back. Enter
 * confirms unless it presses a button.
 */
export function ModalShell({
  title,
  icon,
  text,
  children,
  onClose,
  onConfirm,
  keys,
  closesOutside,
  className = '',
  ...props
}: ModalShellProps) {
  const dialog = useRef<HTMLDialogElement>(null)
  const titleId = useId()
  const textId = useId()
  const actions: ModalShellProps['keys'] = { Escape: onClose, Enter: onConfirm, ...keys }
  const onKeyDown = (event: KeyboardEvent) => {
    const act = actions[event.key]
    if (!act) return
    // Else the key would press what has the focus once the dialog is gone.
    event.preventDefault()
    act()
  }
  useKeyListener({ isLayer: true, preventDefault: false, onKeyDown })
  useModal(dialog)
  // A dialog may have several pages, each with its own title; what had the focus is gone with the last one.
  useLayoutEffect(() => {
    const { current } = dialog
    const field = current!.querySelector<HTMLInputElement>('input:not([type=checkbox]), textarea')
    ;(field ?? current!).focus()
    // What it proposes gives way to what is typed.
    field?.select()
  }, [title])
  return (
    // The browser would close it at Escape without asking.
    <dialog
      ref={dialog}
      className={`${css.dialog} ${className}`}
      closedby={closesOutside ? 'any' : 'none'}
      onClose={closesOutside ? onClose : undefined}
      tabIndex={-1}
      aria-labelledby={title ? titleId : text && textId}
      aria-describedby={title && text && textId}
      {...props}
    >
      {title && (
        <h1 id={titleId}>
          {icon}
          <span>{title}</span>
        </h1>
      )}
      {text && <p id={textId}>{text}</p>}
      {children}
      {onClose && <DialogCloseButton onClick={onClose} />}
    </dialog>
  )
}
