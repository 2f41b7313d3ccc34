import { useEffect, useState, type RefObject } from 'react'

type Watched = RefObject<HTMLElement | SVGElement | null>

/** Whether the pointer is over the element. Where only a look depends on it, use `:hover`. */
export function useHover(ref: Watched): boolean {
  const [isHovered, setHovered] = useState(false)
  useEffect(() => {
    const element = ref.current
    const watching = new AbortController()
    const { signal } = watching
    element?.addEventListener('pointerenter', () => setHovered(true), { signal })
    element?.addEventListener('pointerleave', () => setHovered(false), { signal })
    return () => watching.abort()
  }, [])
  return isHovered
}

/** Whether the primary button is held down on the element. */
export function usePressedState(ref: Watched): boolean {
  const [isPressed, setPressed] = useState(false)
  useEffect(() => {
    const element = ref.current
    const watching = new AbortController()
    const { signal } = watching
    const set = (pressed: boolean) => (event: Event) => (event as MouseEvent).button === 0 && setPressed(pressed)
    element?.addEventListener('mousedown', set(true), { signal })
    element?.addEventListener('mouseleave', () => setPressed(false), { signal })
    document.addEventListener('mouseup', set(false), { signal })
    return () => watching.abort()
  }, [])
  return isPressed
}
