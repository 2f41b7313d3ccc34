import { type FocusEvent, type RefObject, useLayoutEffect, useRef } from 'react'

/** The control that has the focus: which one of which row. */
interface Place {
  control: Element
  row: number
  at: number
}

const controlsIn = (part?: Element | null) => Array.from(part?.querySelectorAll<HTMLElement>('button, input') ?? [])

/**
 * Keeps the focus in a list whose rows come and go. When a row is deleted, the same button of the next one has it, or
 * else the first button of the list.
 */
export function useKeptFocus(list: RefObject<HTMLElement | null>, rows: string) {
  const last = useRef<Place>(undefined)
  const rowsNow = () => Array.from(list.current?.querySelectorAll(rows) ?? [])
  /** A dialog about a row only borrows the focus. */
  const isBorrowed = (by: Element) => by.closest('dialog') !== list.current!.closest('dialog')
  useLayoutEffect(() => {
    const { current: place } = last
    if (!place || place.control.isConnected || document.activeElement !== document.body) return
    const control = controlsIn(rowsNow()[place.row])[place.at] ?? controlsIn(list.current)[0]
    // An empty list has it itself; one that can't be read is gone.
    ;(control ?? list.current)?.focus()
  })
  return {
    onFocus({ target }: FocusEvent<HTMLElement>) {
      if (isBorrowed(target)) return
      const row = rowsNow().findIndex(row => row.contains(target))
      last.current = { control: target, row, at: controlsIn(rowsNow()[row]).indexOf(target) }
    },
    onBlur({ relatedTarget }: FocusEvent) {
      if (relatedTarget && !isBorrowed(relatedTarget)) last.current = undefined
    },
  }
}
