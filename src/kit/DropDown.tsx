import { type ReactNode, useRef } from 'react'
import styles from './DropDown.module.css'
import { usePressOutside } from './pointer-hooks'
import { type RowAction, RowMenu } from './RowMenu'
import { isFocusLeaving, stepFocus } from './step-focus'
import { useKeyListener } from './use-key-listener'

interface DropDownOption {
  id: string
  label: ReactNode
  isCurrent: boolean
  /** What else can be done with it. */
  action?: RowAction & { subject: string }
}

interface DropDownProps {
  isOpen: boolean
  onClose: () => void
  options: DropDownOption[]
  onSelect: (id: string) => void
  /** The button that opens the list. */
  children: ReactNode
}

/** Between which heights of the window an element is seen: what it stands in may cut it off. */
function visibleSpan(element: Element) {
  const span = { top: 0, bottom: window.innerHeight }
  for (let around = element.parentElement; around && !around.matches('dialog'); around = around.parentElement) {
    if (getComputedStyle(around).overflowY === 'visible') continue
    const { top, bottom } = around.getBoundingClientRect()
    span.top = Math.max(span.top, top)
    span.bottom = Math.min(span.bottom, bottom)
  }
  return span
}

/** A list that would be cut off below opens upwards, if there is more room. */
function placeList(list: HTMLElement | null): void {
  if (!list) return
  const { top, bottom } = visibleSpan(list)
  const button = list.parentElement!.getBoundingClientRect()
  const isCutOff = list.getBoundingClientRect().bottom > bottom
  list.toggleAttribute('data-upwards', isCutOff && button.top - top > bottom - button.bottom)
}

/**
 * A button with a list below it, or above it where there is more room. The arrow keys move between its choices, Tab to
 * what else can be done with one. A click anywhere else, Escape, or leaving the list closes it.
 */
export function DropDown({ isOpen, onClose, options, onSelect, children }: DropDownProps) {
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
  const select = (id: string) => {
    onSelect(id)
    close()
  }
  const act = ({ onClick }: RowAction) => {
    close()
    onClick()
  }
  return (
    <div className={styles.anchor} ref={box} onBlur={event => isOpen && isFocusLeaving(event) && onClose()}>
      {children}
      {isOpen && (
        <ul className={styles.list} ref={placeList}>
          {options.map(({ id, label, isCurrent, action }) => (
            <li key={id}>
              <button type="button" aria-current={isCurrent} onClick={() => select(id)}>
                {label}
              </button>
              {action && <RowMenu name={action.subject} text={action.text} onClick={() => act(action)} />}
            </li>
          ))}
        </ul>
      )}
    </div>
  )
}
