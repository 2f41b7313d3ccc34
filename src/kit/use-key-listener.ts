import { type DependencyList, useEffectEvent, useLayoutEffect } from 'react'
import { hearKeys } from './typed-keys'

interface KeyListener {
  enabled?: boolean
  /** Keeps the page from reacting to the keys itself. */
  preventDefault?: boolean
  /** For dialogs and lists, which hear keys alone while they are open. */
  isLayer?: boolean
  /** Hears Tab even where it would move the focus. */
  takesTab?: boolean
  onKeyDown?: (event: KeyboardEvent) => void
  onKeyUp?: (event: KeyboardEvent) => void
  additionalCleanup?: () => void
  /** A change begins anew, after the cleanup. */
  deps?: DependencyList
}

/** Hears the keys that nothing nearer to the user takes, such as a text field or a dialog. */
export function useKeyListener({
  enabled = true,
  isLayer = false,
  takesTab,
  deps = [],
  ...listener
}: KeyListener): void {
  const hear = useEffectEvent((event: KeyboardEvent) => {
    if (listener.preventDefault ?? true) event.preventDefault()
    if (event.type === 'keydown') listener.onKeyDown?.(event)
    else listener.onKeyUp?.(event)
  })
  const cleanUp = useEffectEvent(() => listener.additionalCleanup?.())
  // A dialog that can be seen hears keys at once.
  useLayoutEffect(() => {
    if (!enabled) return
    const stop = hearKeys({ isLayer, takesTab, hear })
    return () => {
      stop()
      cleanUp()
    }
  }, [enabled, isLayer, takesTab, ...deps])
}
