/*
 * Draws the frame of one keyboard's region on the preview and turns pointer input into changes of
 * that region. A press records a gesture with its starting point and region; each move has
 * regionAfter work out the next region, which goes to the painter and is read back on redraw. The
 * region itself lives in the painter, while React state holds just the gesture, the hovered zone
 * and the open menu. The frame has to stand inside an element marked data-preview, against which
 * pointer positions are measured.
 */
import { type CSSProperties, type PointerEvent, useState } from 'react'
import IconMore from '~icons/mingcute/more-1-line'
import IconRotate from '~icons/mingcute/refresh-1-line'
import { DropDown } from '@/kit/DropDown'
import { requestRedraw, useStoreValue } from '@/kit/render-hooks'
import { holdsPointer } from '@/kit/use-drag'
import { getString } from '@/languages/strings'
import type { DevicePainter } from '../device-painter'
import { type Gesture, type Point, regionAfter } from './gesture'
import { boundingBox, middleOf, previewArea, type Zone, zoneAt } from './region'
import styles from './region.module.css'

interface SyncRegionFrameProps {
  name: string
  isselected: boolean
  painter: DevicePainter
  onSelect: () => void
  /** What "more" offers. */
  menu: { id: string; label: string; isCurrent: boolean }[]
  onMenuSelect: (id: string) => void
}

/** Pixels around the region that belong to its frame. */
const BAND = 8

/** The pointer's place in the pixels of the preview, however large that is drawn. */
function pointOf({ currentTarget, clientX, clientY }: PointerEvent<HTMLElement>): Point {
  const { left, top, width } = currentTarget.closest('[data-preview]')!.getBoundingClientRect()
  // With the preview drawn 440 pixels wide the scale is 880 / 440 = 2, so a pointer 100 pixels
  // from its left edge is at x 200. The same scale serves y, which holds as long as the preview is
  // drawn in its own proportions.
  const scale = previewArea.width / width
  return { x: (clientX - left) * scale, y: (clientY - top) * scale }
}

/**
 * A gesture under way goes before the hovered zone, so the cursor doesn't flicker when a drag
 * passes over other parts of the frame.
 */
const cursorOf = (gesture: Gesture | undefined, zone: Zone | undefined) => {
  if (gesture?.kind === 'resize') return `${gesture.zone}-resize`
  if (gesture) return 'grabbing'
  return zone ? `${zone}-resize` : 'grab'
}

/** Shows which part of the preview a keyboard looks at, and lets its user move, resize and turn it. */
export function SyncRegionFrame({ name, isselected, painter, onSelect, menu, onMenuSelect }: SyncRegionFrameProps) {
  const [gesture, setGesture] = useState<Gesture>()
  const [zone, setZone] = useState<Zone>()
  const [isMenuOpen, setMenuOpen] = useState(false)
  const region = useStoreValue(() => painter.region)
  const box = boundingBox(region)
  const middle = middleOf(region)
  // The frame is the upright box around the turned region, widened by BAND on each side. An
  // unturned region at 200, 150 of 400 by 100 has its middle at 400, 200, so its frame starts at
  // 192, 142 and measures 416 by 116.
  const outer = { x: middle.x - box.width / 2 - BAND, y: middle.y - box.height / 2 - BAND }
  const size = { width: box.width + BAND * 2, height: box.height + BAND * 2 }
  const zoneUnder = ({ x, y }: Point) => zoneAt(x - outer.x, y - outer.y, size)

  const begin = (event: PointerEvent<HTMLElement>, kind?: 'turn') => {
    if (event.button !== 0) return
    // The turn button lies inside the frame, whose own press handler also calls begin; without
    // this a press on the button would bubble up and replace the turn with a move or a resize.
    event.stopPropagation()
    // The frame takes the capture even when the turn button was pressed, because the handlers for
    // moving and for lost capture sit on the frame. Losing the capture is what ends the gesture.
    event.currentTarget.closest('[data-frame]')!.setPointerCapture(event.pointerId)
    onSelect()
    const from = pointOf(event)
    const pressed = kind ? undefined : zoneUnder(from)
    // The start stays fixed for the whole gesture. Moves and resizes are computed from it, not
    // added up, so a region held back at an edge follows again as soon as the pointer returns.
    const start = { from, start: painter.region }
    setGesture(pressed ? { kind: 'resize', zone: pressed, ...start } : { kind: kind ?? 'move', ...start })
  }
  const move = (event: PointerEvent<HTMLElement>) => {
    const to = pointOf(event)
    // Without a gesture, or without the capture, a move just updates the zone for the cursor.
    if (!gesture || !holdsPointer(event)) return setZone(zoneUnder(to))
    painter.move(regionAfter(gesture, to, painter.region))
    requestRedraw()
  }
  return (
    <div
      data-frame
      className={styles.frame}
      data-selected={isselected}
      style={{
        left: outer.x,
        top: outer.y,
        ...size,
        // Above the other regions, and below the lists of the page.
        zIndex: gesture || isMenuOpen ? 2 : isselected ? 1 : undefined,
        cursor: cursorOf(gesture, zone),
      }}
      onPointerDown={begin}
      onPointerMove={move}
      onPointerLeave={() => setZone(undefined)}
      onLostPointerCapture={() => setGesture(undefined)}
    >
      {isselected && <Handles />}
      <div
        className={styles.region}
        style={{
          left: BAND + (box.width - region.sw) / 2,
          top: BAND + (box.height - region.sh) / 2,
          width: region.sw,
          height: region.sh,
          rotate: `${region.rotation}deg`,
        }}
      >
        <span className={styles.name}>{name}</span>
        {/* Its list stays upright. */}
        <div
          className={styles.more}
          style={{ rotate: `${-region.rotation}deg` }}
          onPointerDown={event => event.stopPropagation()}
        >
          <DropDown isOpen={isMenuOpen} onClose={() => setMenuOpen(false)} options={menu} onSelect={onMenuSelect}>
            <button
              type="button"
              aria-label={`${name}: ${getString('lightSync_aria_deviceMore')}`}
              aria-expanded={isMenuOpen}
              onClick={() => setMenuOpen(!isMenuOpen)}
            >
              <IconMore />
            </button>
          </DropDown>
        </div>
        <button
          type="button"
          className={styles.rotate}
          title={`${name}: ${getString('lightSync_action_rotate')}`}
          tabIndex={-1}
          onPointerDown={event => begin(event, 'turn')}
        >
          <IconRotate />
        </button>
      </div>
    </div>
  )
}

/**
 * Three by three places without the middle one: the four corners and the four middles of the
 * edges.
 */
const places: CSSProperties[] = [0, 50, 100].flatMap(left =>
  [0, 50, 100].filter(top => left !== 50 || top !== 50).map(top => ({ left: `${left}%`, top: `${top}%` })),
)

/**
 * The marks have no handlers; which edge or corner is pressed is decided by zoneAt from the
 * pointer's position.
 */
const Handles = () => (
  <div className={styles.outline}>
    {places.map((place, i) => (
      <i key={i} style={place} />
    ))}
  </div>
)
