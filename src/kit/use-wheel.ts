import { type RefObject, useEffectEvent, useLayoutEffect } from 'react'

/** Hears the mouse wheel over an element. The page doesn't scroll then, which React's own listener can't prevent. */
export function useWheel(ref: RefObject<HTMLElement | null>, onTurn: (event: WheelEvent) => void, isHeard = true) {
  const turn = useEffectEvent((event: WheelEvent) => {
    event.preventDefault()
    onTurn(event)
  })
  useLayoutEffect(() => {
    if (!isHeard) return
    const element = ref.current!
    element.addEventListener('wheel', turn, { passive: false })
    return () => element.removeEventListener('wheel', turn)
  }, [])
}
