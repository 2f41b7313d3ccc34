import { useEffect, useRef } from 'react'
import { after } from '@/common/waiting'

const HOLD_TIME = 1000

/**
 * Escape that is held for a second: the way out for those without a mouse, where every key means something else. Answers
 * what wants to be told of typed keys.
 */
export function useHeldEscape(leave: () => void): (event: KeyboardEvent) => void {
  const release = useRef(() => {})
  useEffect(() => () => release.current(), [])
  return ({ type, code }) => {
    if (code !== 'Escape') return
    release.current()
    if (type === 'keydown') release.current = after(HOLD_TIME, leave)
  }
}
