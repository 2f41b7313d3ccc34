import { type FocusEvent, type ReactNode, useRef } from 'react'
import styles from './DropDown.module.css'
import { usePressOutside } from './pointer-hooks'
import { type RowAction, RowMenu } from './RowMenu'
import { stepFocus } from './step-focus'
import { useKeyListener } from './use-key-listener'

interface DropDownOption {
  id: string
  label: ReactNode
  isCurrent: boolean
  /** What else can be done with it. */
  action?: RowAction
}

interface DropDownProps {
  isOpen: boolean
  onClose: () => void
  options: DropDownOption[]
  onSelect: (id: string) => void
  opensUpwards?: boolean
  /** The button that opens the list. */
  children: ReactNode
}

/**
 * A button with a list below it. The arrow keys move between its choices, Tab to what else can be done with one. A
 * click anywhere else, Escape, or leaving the list closes it.
 */
export function DropDown({ isOpen, onClose, options, onSelect, opensUpwards, children }: DropDownProps) {
  const box = useRef<HTMLDivElement>(null)
  usePressOutside(box, isOpen, onClose)
  const buttonsIn = (part: string) => Array.from(box.current!.querySelectorAll<HTMLElement>(part))
  const close = () => {
    buttonsIn('button')[0].focus()
    onClose()
  }
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key === 'Escape') close()
    else stepFocus(event, buttonsIn('li > button:first-child'))
  }
  useKeyListener({ enabled: isOpen, isLayer: true, preventDefault: false, onKeyDown })
  const leave = ({ relatedTarget }: FocusEvent) =>
    isOpen && relatedTarget && !box.current!.contains(relatedTarget as Node) && onClose()
  const select = (id: string) => {
    onSelect(id)
    close()
  }
  const act = ({ onClick }: RowAction) => {
    close()
    onClick()
  }
  return (
    <div className={styles.anchor} ref={box} onBlur={leave}>
      {children}
      {isOpen && (
        <ul className={styles.list} data-upwards={opensUpwards}>
          {options.map(({ id, label, isCurrent, action }) => (
            <li key={id}>
              <button type="button" aria-current={isCurrent} onClick={() => select(id)}>
                {label}
              </button>
              {action && <RowMenu text={action.text} onClick={() => act(action)} />}
            </li>
          ))}
        </ul>
      )}
    </div>
  )
}
