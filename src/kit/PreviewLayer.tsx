import { type CSSProperties, type ReactNode, type RefObject, useRef } from 'react'
import { getString } from '@/languages/strings'
import styles from './strip.module.css'
import { useModal } from './use-modal'

interface PreviewLayerProps {
  ref?: RefObject<HTMLDialogElement | null>
  /** A click beside what is shown, or Escape. */
  onClose: () => void
  /** Of the box around what is shown. */
  style?: CSSProperties
  children: ReactNode
}

/** Shows something over the whole window, which is dark around it. */
export function PreviewLayer({ ref, onClose, style, children }: PreviewLayerProps) {
  const own = useRef<HTMLDialogElement>(null)
  const layer = ref ?? own
  useModal(layer)
  const close = (event: { preventDefault(): void }) => {
    event.preventDefault()
    onClose()
  }
  return (
    <dialog
      ref={layer}
      tabIndex={-1}
      aria-label={getString('预览')}
      className={styles.preview}
      onClick={onClose}
      onCancel={close}
    >
      <div style={style} onClick={event => event.stopPropagation()}>
        {children}
      </div>
    </dialog>
  )
}
