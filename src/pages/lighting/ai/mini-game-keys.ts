import { type RefObject, useEffect } from 'react'

const gameKeys = ['Space', 'ArrowUp', 'ArrowDown']
const SPACE_KEY = 32

const textFields = 'input, textarea, [contenteditable]'
const controls = 'button, a, [role=switch]'

/** Keys for the game, unless they are typed into a text or, once there is something to press, press it. */
function isForGame(event: KeyboardEvent, isOver: boolean): boolean {
  const target = event.target as Element
  if (!gameKeys.includes(event.code) || event.altKey || event.ctrlKey || event.metaKey) return false
  return !target.matches(textFields) && !(isOver && target.matches(controls))
}

/** Lets the game hear its keys wherever the focus is. The effect that it bridges the wait for may be ready: `isOver`. */
export function useMiniGameKeys(frame: RefObject<HTMLIFrameElement | null>, isOver: boolean): void {
  useEffect(() => {
    const listening = new AbortController()
    const forward = (event: KeyboardEvent) => {
      if (!isForGame(event, isOver)) return
      event.preventDefault()
      const { type: eventType, location, repeat, shiftKey } = event
      const key = event.key || ' '
      const code = event.code || 'Space'
      const keyCode = event.keyCode || event.which || SPACE_KEY
      const message = { type: 'trex-runner-key-event', eventType, key, code, keyCode, location, repeat, shiftKey }
      frame.current?.contentWindow?.postMessage(message, '*')
    }
    for (const type of ['keydown', 'keyup'] as const)
      document.addEventListener(type, forward, { capture: true, signal: listening.signal })
    return () => listening.abort()
  }, [isOver])
}
