import { type FocusEvent, useState } from 'react'

/** Whether the pointer, or the focus of somebody without a mouse, is on an element: then it says what it is for. */
export function useReached(onReach?: () => void) {
  const [isReached, setReached] = useState(false)
  const reach = () => {
    setReached(true)
    onReach?.()
  }
  const leave = () => setReached(false)
  const handlers = {
    onPointerEnter: reach,
    onPointerLeave: leave,
    onFocus: ({ currentTarget }: FocusEvent) => currentTarget.matches(':focus-visible') && reach(),
    onBlur: leave,
  }
  return { isReached, handlers }
}
