import { useEffect, useRef } from 'react'

/**
 * While the program's frame is covered, nothing in it has the focus. Afterwards it goes back to where it was, or to the
 * menu if that is gone, as the buttons to sign in are.
 */
export function useFocusBack(isCovered: boolean): void {
  const last = useRef<EventTarget>(null)
  useEffect(() => {
    const note = ({ target }: FocusEvent) => void (last.current = target)
    window.addEventListener('focusin', note)
    return () => window.removeEventListener('focusin', note)
  }, [])
  useEffect(() => {
    if (isCovered || document.activeElement !== document.body || !(last.current instanceof HTMLElement)) return
    const place = last.current.isConnected ? last.current : document.querySelector<HTMLElement>('nav [aria-current]')
    place?.focus({ preventScroll: true })
  }, [isCovered])
}
