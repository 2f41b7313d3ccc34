import { type PointerEvent, useLayoutEffect, useRef, useState } from 'react'
import { requestRedraw, useStoreReference } from '@/kit/render-hooks'
import { useElementSize } from '@/kit/use-element-size'
import { useKeyListener } from '@/kit/use-key-listener'
import { useWheel } from '@/kit/use-wheel'
import { getString } from '@/languages/strings'
import { type DrawingBoard, drawingBoardOf } from '@/store/screen/drawing-board'
import css from './board.module.css'
import { cellAt, drawPicture, pitchOf, Stroke } from './cells'
import { pan, wholeView, zoom } from './view'

/** As large as its place allows, whatever the screen's shape. */
function fit({ kbW, kbH }: DrawingBoard['drawBoardSize'], place: { width: number; height: number }) {
  const scale = Math.min(place.width / kbW, place.height / kbH)
  return { width: Math.floor(kbW * scale), height: Math.floor(kbH * scale) }
}

/** The stroke that is being painted, if there is one. Another finger, or a palm, has no part in it. */
function useStroke(board: DrawingBoard, canvas: { current: HTMLCanvasElement | null }) {
  const stroke = useRef<Stroke>(undefined)
  const painter = useRef<number>(undefined)
  const isPainter = ({ pointerId }: PointerEvent) => pointerId === painter.current
  const cellUnder = ({ clientX, clientY }: PointerEvent) => {
    const { left, top, width } = canvas.current!.getBoundingClientRect()
    const scale = canvas.current!.width / width
    return cellAt((clientX - left) * scale, (clientY - top) * scale, board.drawBoardSize)
  }
  const end = () => {
    if (!stroke.current) return
    stroke.current.end()
    stroke.current = undefined
    requestRedraw()
  }
  // Whoever leaves the page, or loses the device, keeps what was painted.
  useLayoutEffect(() => end, [])
  return {
    begin(event: PointerEvent) {
      if (stroke.current) return
      painter.current = event.pointerId
      const cell = cellUnder(event)
      stroke.current = new Stroke(board, canvas.current!.getContext('2d')!)
      if (!cell.isGap) stroke.current.paintTo(cell)
    },
    goOn: (event: PointerEvent) => isPainter(event) && stroke.current?.paintTo(cellUnder(event)),
    release: (event: PointerEvent) => isPainter(event) && end(),
    end,
  }
}

/** Whether the space bar is held, which lets the pointer move the board; "dragging" while it does. */
function usePanMode(onStart: () => void) {
  const [mode, setMode] = useState<'ready' | 'dragging'>()
  const follow = (next: typeof mode) => (event: KeyboardEvent) => {
    if (event.code !== 'Space') return
    // It would scroll the page, or press the button that was clicked last.
    event.preventDefault()
    if (event.repeat) return
    if (next) onStart()
    setMode(next)
  }
  useKeyListener({ preventDefault: false, onKeyDown: follow('ready'), onKeyUp: follow(undefined) })
  return [mode, setMode] as const
}

/** A file that is dropped here would open in the place of the page, and the drawing be gone. */
const stay = (event: { preventDefault(): void }) => event.preventDefault()

/** The current frame, on which the pointer paints, zooms with the wheel, and moves the picture while space is held. */
export function BoardView() {
  const board = useStoreReference(drawingBoardOf)
  const frame = useStoreReference(store => drawingBoardOf(store).currentFrame)
  const place = useRef<HTMLDivElement>(null)
  const area = useRef<HTMLDivElement>(null)
  const canvas = useRef<HTMLCanvasElement>(null)
  const size = fit(board.drawBoardSize, useElementSize(place))
  const [view, setView] = useState(wholeView)
  const stroke = useStroke(board, canvas)
  const [panMode, setPanMode] = usePanMode(stroke.end)
  const pointer = useRef({ x: 0, y: 0 })
  const pitch = pitchOf(board.drawBoardSize)

  useLayoutEffect(() => drawPicture(canvas.current!.getContext('2d')!, frame, board.drawBoardSize), [frame])

  useWheel(area, ({ deltaY, clientX, clientY }) => {
    if (panMode) return
    const { left, top } = area.current!.getBoundingClientRect()
    setView(zoom(view, deltaY < 0, { x: clientX - left, y: clientY - top }, size))
  })

  const onPointerDown = (event: PointerEvent) => {
    if (event.button !== 0) return
    if (panMode) setPanMode('dragging')
    else stroke.begin(event)
  }
  const onPointerMove = (event: PointerEvent) => {
    const { clientX: x, clientY: y } = event
    if (panMode === 'dragging') setView(pan(view, x - pointer.current.x, y - pointer.current.y, size))
    else stroke.goOn(event)
    pointer.current = { x, y }
  }
  const release = (event: PointerEvent) => {
    stroke.release(event)
    if (panMode) setPanMode('ready')
  }
  const onPointerLeave = (event: PointerEvent) => {
    // A quick mouse was last seen well before the edge.
    if (event.buttons) stroke.goOn(event)
    release(event)
  }
  return (
    <div ref={place} className={css.place}>
      <div className={css.board} style={{ ...size, borderRadius: board.drawBoardSize.isCircle ? '50%' : undefined }}>
        <div
          ref={area}
          className={css.area}
          data-pan={panMode}
          onPointerDown={onPointerDown}
          onPointerMove={onPointerMove}
          onPointerUp={release}
          onPointerLeave={onPointerLeave}
          onContextMenu={stay}
          onDragOver={stay}
          onDrop={stay}
        >
          <canvas
            ref={canvas}
            role="img"
            aria-label={getString('画板')}
            width={board.drawBoardSize.kbW * pitch}
            height={board.drawBoardSize.kbH * pitch}
            style={{ transform: `translate(${view.x}px, ${view.y}px) scale(${view.scale})` }}
          />
        </div>
        {view.scale > 1 && (
          <button type="button" className={css.reset} onClick={() => setView(wholeView)}>
            {getString('还原画板')}
          </button>
        )}
      </div>
    </div>
  )
}
