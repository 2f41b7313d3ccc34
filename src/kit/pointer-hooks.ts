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

/** Runs `onPress` as soon as a press elsewhere begins, before anything else takes it. */
export function usePressOutside(ref: Watched, isWatching: boolean, onPress: () => void): void {
  useEffect(() => {
    if (!isWatching) return
    const listener = ({ target }: Event) => ref.current!.contains(target as Node) || onPress()
    document.addEventListener('pointerdown', listener, { capture: true })
    return () => document.removeEventListener('pointerdown', listener, { capture: true })
  }, [isWatching])
}
