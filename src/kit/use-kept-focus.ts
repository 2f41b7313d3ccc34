import { type FocusEvent, type RefObject, useLayoutEffect, useRef } from 'react'

/** The control that has the focus: which one of which row. */
interface Place {
  control: Element
  row: number
  at: number
}

const controlsIn = (row?: Element) => Array.from(row?.querySelectorAll<HTMLElement>('button, input') ?? [])

/**
 * Keeps the focus in a list whose rows come and go. When a row is deleted, the same button of the next one has it, or
 * else the first button of the list.
 */
export function useKeptFocus(list: RefObject<HTMLElement | null>, rows: string) {
  const last = useRef<Place>(undefined)
  const rowsNow = () => Array.from(list.current?.querySelectorAll(rows) ?? [])
  useLayoutEffect(() => {
    const { current: place } = last
    if (!place || place.control.isConnected || document.activeElement !== document.body) return
    const control = controlsIn(rowsNow()[place.row])[place.at] ?? controlsIn(list.current!)[0] ?? list.current
    control.focus()
  })
  return {
    onFocus({ target }: FocusEvent) {
      const row = rowsNow().findIndex(row => row.contains(target))
      last.current =
        row < 0 ? undefined : { control: target, row, at: controlsIn(rowsNow()[row]).indexOf(target as HTMLElement) }
    },
    /** Unless it is only lost, somebody has taken it elsewhere. */
    onBlur({ relatedTarget }: FocusEvent) {
      if (relatedTarget) last.current = undefined
    },
  }
}
