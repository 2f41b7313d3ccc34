import { useEffect, useRef } from 'react'

/** What had the focus last below all dialogs. */
let last: HTMLElement | undefined

function noteFocus({ target }: Event): void {
  if (target instanceof HTMLElement && !target.closest('dialog, [role=dialog]')) last = target
}

/** Who presses on free ground has left it; a press on another control gives that the focus afterwards. */
const forget = () => void (last = undefined)

/** For as long as the program runs. */
export function watchFocus(): () => void {
  window.addEventListener('focusin', noteFocus)
  window.addEventListener('pointerdown', forget, { capture: true })
  return () => {
    window.removeEventListener('focusin', noteFocus)
    window.removeEventListener('pointerdown', forget, { capture: true })
  }
}

/** A dialog that closes leaves it nowhere if the page was covered when it opened, as nothing had it then. */
export function giveFocusBack(dialog?: Element): void {
  const { activeElement, body } = document
  const isLost = activeElement === body || dialog?.contains(activeElement)
  if (isLost && last?.isConnected) last.focus({ preventScroll: true })
}

/**
 * While a part of the page is covered, nothing in it has the focus. Afterwards it goes back to where it was, or to the
 * menu if that is gone: as the buttons to sign in are, and those that lead to another page. Where the menu has gone too,
 * with the last device, a heading says what there is instead.
 */
export function useFocusBack(isCovered: boolean, page?: unknown): void {
  const isOwed = useRef(false)
  const lastPage = useRef(page)
  useEffect(() => {
    isOwed.current ||= isCovered || page !== lastPage.current
    lastPage.current = page
    if (isCovered || !isOwed.current) return
    if (last && !last.isConnected)
      last = document.querySelector<HTMLElement>('nav [aria-current], main h1[tabindex]') ?? last
    giveFocusBack()
    isOwed.current = last?.isConnected === false
  })
}
