/*
 * Puts a button beside a list row that opens one further action next to it. A single state,
 * `place`, holds both where the action appears and whether it is open. A press outside, focus
 * moving away, Escape, scrolling or resizing clears it, and so does choosing the action.
 */
import { type KeyboardEvent, useEffect, useRef, useState } from 'react'
import IconMore from '~icons/mingcute/more-1-line'
import { getString } from '@/languages/strings'
import styles from './DropDown.module.css'
import { usePressOutside } from './pointer-hooks'
import { isFocusLeaving } from './step-focus'

export interface RowAction {
  text: string
  onClick: () => void
}

/** Offers beside the named row of a list what else can be done with it than choosing it. */
export function RowMenu({ name, text, disabled, onClick }: RowAction & { name: string; disabled?: boolean }) {
  const box = useRef<HTMLDivElement>(null)
  const [place, setPlace] = useState<{ left: number; top: number }>()
  const close = () => setPlace(undefined)
  usePressOutside(box, place !== undefined, close)
  // The list would scroll away below it.
  useEffect(() => {
    // One abort takes both listeners off. They need `capture`, as the scrolling of an inner
    // element does not bubble up to the window.
    const watching = new AbortController()
    for (const type of ['scroll', 'resize']) {
      window.addEventListener(type, close, { capture: true, signal: watching.signal })
    }
    return () => watching.abort()
  }, [])
  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (key !== 'Escape') return
    close()
    // The first button in the box is the one that opened it. Without this the focus would vanish
    // together with the action.
    box.current!.querySelector('button')!.focus()
  }
  const open = () => {
    // The parent is measured, so this must stand directly in the row: one ending at 300 puts the
    // action at 305.
    const { right, top } = box.current!.parentElement!.getBoundingClientRect()
    setPlace({ left: right + 5, top })
  }
  const act = () => {
    close()
    onClick()
  }
  return (
    <div ref={box} className={styles.more} onKeyDown={onKeyDown} onBlur={event => isFocusLeaving(event) && close()}>
      <button
        type="button"
        aria-label={`${getString('更多')}${getString('：')}${name}`}
        title={text}
        aria-expanded={place !== undefined}
        disabled={disabled}
        onClick={place ? close : open}
      >
        <IconMore />
      </button>
      {place && (
        <button type="button" className={styles.action} style={place} autoFocus onClick={act}>
          {text}
        </button>
      )}
    </div>
  )
}
