import { type ReactNode, useEffect, useRef } from 'react'
import { usePressOutside } from './pointer-hooks'
import styles from './DropDown.module.css'

export interface DropDownOption {
  id: string
  label: ReactNode
  isCurrent: boolean
}

interface DropDownProps {
  isOpen: boolean
  onClose: () => void
  options: DropDownOption[]
  onSelect: (id: string) => void
  /** The button that opens the list. */
  children: ReactNode
}

/** A button with a list below it. A click anywhere else, or Escape, closes the list. */
export function DropDown({ isOpen, onClose, options, onSelect, children }: DropDownProps) {
  const box = useRef<HTMLDivElement>(null)
  usePressOutside(box, isOpen, onClose)
  useEffect(() => {
    if (!isOpen) return
    const onKey = (event: KeyboardEvent) => event.key === 'Escape' && onClose()
    document.addEventListener('keydown', onKey)
    return () => document.removeEventListener('keydown', onKey)
  }, [isOpen])
  const select = (id: string) => {
    onSelect(id)
    onClose()
  }
  return (
    <div className={styles.anchor} ref={box}>
      {children}
      {isOpen && (
        <ul className={styles.list}>
          {options.map(({ id, label, isCurrent }) => (
            <li key={id}>
              <button type="button" aria-current={isCurrent} onClick={() => select(id)}>
                {label}
              </button>
            </li>
          ))}
        </ul>
      )}
    </div>
  )
}
