import { useEffect, useState } from 'react'
import { buttonKeys, newMouseTest, newWheelTurn, withAllReleased, withPress, withRelease, withTurn } from './mouse-test'

/** Milliseconds that the direction of the wheel's last turn lights up. */
const LIT_TIME = 200

/** The browser's numbers of the buttons that lead back and forward in its history. */
const historyButtons = [3, 4]

/** Which buttons the user presses, and how often. */
export function useMouseTest() {
  const [test, setTest] = useState(newMouseTest)
  useEffect(() => {
    const follow = (event: MouseEvent) => {
      if (historyButtons.includes(event.button)) {
        event.preventDefault()
        event.stopPropagation()
      }
      const { type, timeStamp } = event
      const key = buttonKeys[event.button]
      if (!key || type === 'auxclick') return
      setTest(test => (type === 'mousedown' ? withPress(test, key, timeStamp) : withRelease(test, key)))
    }
    const releaseAll = () => setTest(withAllReleased)
    const noMenu = (event: Event) => event.preventDefault()
    const types = ['mousedown', 'mouseup', 'auxclick'] as const
    for (const type of types) window.addEventListener(type, follow, true)
    window.addEventListener('contextmenu', noMenu)
    window.addEventListener('blur', releaseAll)
    return () => {
      for (const type of types) window.removeEventListener(type, follow, true)
      window.removeEventListener('contextmenu', noMenu)
      window.removeEventListener('blur', releaseAll)
    }
  }, [])
  return test
}

/** Milliseconds for which a place is shown: more of them could not be read, and keep the page busy. */
const PLACE_TIME = 33

/** The pointer's place in the window. */
export function usePointerPosition() {
  const [position, setPosition] = useState({ x: 0, y: 0 })
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let latest = position
    const show = () => {
      timer = undefined
      setPosition(latest)
    }
    const onMove = ({ clientX: x, clientY: y }: MouseEvent) => {
      latest = { x, y }
      timer ??= setTimeout(show, PLACE_TIME)
    }
    window.addEventListener('mousemove', onMove, { passive: true })
    return () => {
      window.removeEventListener('mousemove', onMove)
      clearTimeout(timer)
    }
  }, [])
  return position
}

/** What the user does with the wheel. The page itself doesn't scroll. */
export function useWheelTurn() {
  const [turn, setTurn] = useState(newWheelTurn)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const onWheel = (event: WheelEvent) => {
      // The browser's own zoom.
      if (event.ctrlKey) return
      event.preventDefault()
      setTurn(turn => withTurn(turn, event.deltaY))
      if (!event.deltaY) return
      clearTimeout(timer)
      timer = setTimeout(() => setTurn(({ place }) => ({ place })), LIT_TIME)
    }
    // Otherwise browsers take it for one that lets the page scroll.
    window.addEventListener('wheel', onWheel, { passive: false })
    return () => {
      window.removeEventListener('wheel', onWheel)
      clearTimeout(timer)
    }
  }, [])
  return turn
}
