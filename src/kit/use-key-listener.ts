import { useEffect, type DependencyList } from 'react'

interface KeyListener {
  enabled?: boolean
  /** Keeps the page from reacting to the keys itself. */
  preventDefault?: boolean
  onKeyDown?: (event: KeyboardEvent) => void
  onKeyUp?: (event: KeyboardEvent) => void
  additionalCleanup?: () => void
  /** What the handlers read; a change replaces them. */
  deps?: DependencyList
}

/** Hears every key that is pressed while the window is in front. */
export function useKeyListener({ enabled = true, preventDefault = true, deps = [], ...handlers }: KeyListener): void {
  useEffect(() => {
    if (!enabled) return
    const listening = new AbortController()
    const hear = (type: 'keydown' | 'keyup', handler?: (event: KeyboardEvent) => void) =>
      window.addEventListener(
        type,
        event => {
          if (preventDefault) event.preventDefault()
          handler?.(event)
        },
        { signal: listening.signal },
      )
    hear('keydown', handlers.onKeyDown)
    hear('keyup', handlers.onKeyUp)
    return () => {
      listening.abort()
      handlers.additionalCleanup?.()
    }
  }, [enabled, ...deps])
}
