import { type CSSProperties, type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react'
import styles from './strip.module.css'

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
  useLayoutEffect(() => {
    const element = layer.current!
    element.showModal()
    return () => element.close()
  }, [])
  const close = (event: { preventDefault(): void }) => {
    event.preventDefault()
    onClose()
  }
  return (
    <dialog ref={layer} className={styles.preview} onClick={onClose} onCancel={close}>
      <div style={style} onClick={event => event.stopPropagation()}>
        {children}
      </div>
    </dialog>
  )
}
