import { type ReactNode, useRef } from 'react'
import styles from './DropDown.module.css'
import { usePressOutside } from './pointer-hooks'
import { useKeyListener } from './use-key-listener'

interface DropDownOption {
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
  useKeyListener({ enabled: isOpen, preventDefault: false, onKeyDown: ({ key }) => key === 'Escape' && onClose() })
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
