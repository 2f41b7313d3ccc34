import { useEffect, useRef } from 'react'

/** While the program's frame is inert, nothing in it has the focus. Afterwards it goes back to where it was. */
export function useFocusBack(isInert: boolean): void {
  const last = useRef<EventTarget>(null)
  useEffect(() => {
    const note = ({ target }: FocusEvent) => void (last.current = target)
    window.addEventListener('focusin', note)
    return () => window.removeEventListener('focusin', note)
  }, [])
  useEffect(() => {
    const isLost = !isInert && document.activeElement === document.body
    if (isLost && last.current instanceof HTMLElement) last.current.focus({ preventScroll: true })
  }, [isInert])
}
