import { type PointerEvent, useEffect, useEffectEvent, useRef, useState } from 'react'
import { isDesktopEdition } from '@/common/edition'
import { fetchedDialog } from '@/kit/fetched'
import { onResize, useWidthStep } from '@/kit/use-width-step'
import { getString, withTexts } from '@/languages/strings'
import styles from './ai-float.module.css'
import { draggedTo, floatSize, hintSide, inside, movedWith, type Place } from './float-place'

const AssistantOverlay = fetchedDialog(() =>
  withTexts(import('@/pages/assistant/AssistantOverlay'), 'assistant', 'lights'),
)

const DRAG_DISTANCE = 15
const HINT_PERIOD = 600_000
const HINT_TIME = 60_000

/** The size of the frame, which a small window doesn't show as a whole. */
const frameSize = () => ({ width: Math.max(window.innerWidth, 1280), height: Math.max(window.innerHeight, 600) })

/** What the web edition has below its menu. */
const footer = isDesktopEdition ? 8 : 50

/** Between the longest menu and its footer, where no page has anything to press. */
const startPlace = (scale: number) =>
  inside({ x: 48, y: frameSize().height - footer - floatSize.height * scale }, frameSize(), scale)

/** Follows the pointer, and the window from there. A press that moves it is no click. */
function useFloatPlace(scale: number) {
  const [place, setPlace] = useState<Place>()
  const [size, setSize] = useState(frameSize)
  const drag = useRef<{ from: Place; isMoved: boolean }>(undefined)
  const followWindow = useEffectEvent(() => {
    const now = frameSize()
    if (place) setPlace(movedWith(place, size, now, scale))
    setSize(now)
  })
  useEffect(() => onResize(() => followWindow()), [])
  const handlers = {
    onPointerDown(event: PointerEvent<HTMLElement>) {
      event.stopPropagation()
      event.currentTarget.setPointerCapture(event.pointerId)
      drag.current = { from: { x: event.pageX, y: event.pageY }, isMoved: false }
    },
    onPointerMove({ pageX: x, pageY: y, buttons }: PointerEvent) {
      if (!drag.current || !buttons) return
      const { from } = drag.current
      if (Math.max(Math.abs(x - from.x), Math.abs(y - from.y)) <= DRAG_DISTANCE) return
      drag.current.isMoved = true
      setPlace(draggedTo({ x, y }, frameSize(), scale))
    },
  }
  /** Whether the click that has just come ends a drag. */
  const endDrag = () => {
    const isMoved = drag.current?.isMoved ?? false
    drag.current = undefined
    return isMoved
  }
  const shown = place ?? startPlace(scale)
  return { place: shown, alignItems: hintSide(shown, size, scale), handlers, endDrag }
}

/** Offers help for a minute, every ten minutes that the pointer neither comes nor goes. */
function useHint(isHovered: boolean): boolean {
  const [isDue, setDue] = useState(false)
  useEffect(() => {
    let end: ReturnType<typeof setTimeout>
    const offer = () => {
      setDue(true)
      end = setTimeout(setDue, HINT_TIME, false)
    }
    const timer = setInterval(offer, HINT_PERIOD)
    return () => {
      clearInterval(timer)
      clearTimeout(end)
      setDue(false)
    }
  }, [isHovered])
  return isHovered || isDue
}

/** The round button over every page that opens the assistant. */
export function AiFloat() {
  const scale = useWidthStep([[1280, 0.7]], 1)
  const { place, alignItems, handlers, endDrag } = useFloatPlace(scale)
  const [isHovered, setHovered] = useState(false)
  const [isOpen, setOpen] = useState(false)
  const hasHint = useHint(isHovered)
  const open = () => {
    if (endDrag()) return
    setOpen(true)
    setHovered(false)
  }
  return (
    <>
      <div className={styles.float} style={{ left: place.x, top: place.y, scale, alignItems }}>
        {hasHint && !isOpen && <span className={styles.hint}>{getString('要帮忙')}</span>}
        <button
          type="button"
          aria-label={getString('AI助手')}
          {...handlers}
          onPointerEnter={() => setHovered(true)}
          onPointerLeave={() => setHovered(false)}
          onClick={open}
        >
          AI
        </button>
      </div>
      {isOpen && <AssistantOverlay onClose={() => setOpen(false)} />}
    </>
  )
}
