/*
 * Draws the cells for pauses and for pointer moves, whose numbers can be edited in place. Each
 * cell keeps for itself whether a field is open and which one; a committed number goes to
 * macroEditor, and the new value comes back as a new event prop. The faces only write the numbers
 * into SVG templates.
 */
import { memo, useRef, useState } from 'react'
import { useFigmaWidget } from '@/kit/use-figma-widget'
import { getString, useLanguage } from '@/languages/strings'
import type { MacroEvent } from '@/store/macros/macro-events'
import { cell_macro_延迟, cell_macro_坐标 } from '@/templates/macro-cells'
import { SvgDomUtils } from '@/templates/svg-dom'
import { loadFigmaTemplate } from '@/templates/template-clone'
import { CellField } from './CellField'
import { CellFrame } from './CellFrame'
import { macroEditor } from './macro-editor'
import { delayRules, moveRules } from './typed-values'

const templates = loadFigmaTemplate({ cell_macro_延迟, cell_macro_坐标 })

/**
 * Narrows the union of events to one type, so that each cell can read its own values without
 * asking.
 */
type EventOf<Type> = Extract<MacroEvent, { type: Type }>

function DelayFace({ value }: { value: number }) {
  const box = useRef<HTMLSpanElement>(null)
  useFigmaWidget({
    ref: box,
    onInit: templates.cell_macro_延迟,
    // Turns the number into text, since it becomes the content of an SVG element.
    onRefresh: ({ status }) => SvgDomUtils.setText(status.default.id.title, `${value}`),
  })
  return <span ref={box} />
}

export const DelayCell = memo(function DelayCell({ event }: { event: EventOf<'delay'> }) {
  useLanguage()
  const [isEdited, setEdited] = useState(false)
  // Closes the field in any case, but leaves the macro alone if the number is the same, so that
  // merely looking at it changes nothing.
  const finish = (value: number) => {
    setEdited(false)
    if (value !== event.delay) macroEditor.changeDelay(event, value)
  }
  return (
    <CellFrame
      event={event}
      label={`${event.delay} ms`}
      onChange={() => setEdited(true)}
      onText={id => {
        if (id === '#title') setEdited(true)
        // Tells the frame whether the text that was hit is one that can be edited here.
        return id === '#title'
      }}
      field={
        isEdited && <CellField label={getString('延迟')} value={event.delay} rules={delayRules} onCommit={finish} />
      }
    >
      <DelayFace value={event.delay} />
    </CellFrame>
  )
})

function MoveFace({ x, y }: { x: number; y: number }) {
  const box = useRef<HTMLSpanElement>(null)
  useFigmaWidget({
    ref: box,
    onInit: templates.cell_macro_坐标,
    onRefresh({ status }) {
      const { text_x, text_y } = status.default.id
      SvgDomUtils.setText(text_x, `X: ${x}`)
      SvgDomUtils.setText(text_y, `Y: ${y}`)
    },
  })
  return <span ref={box} />
}

type Axis = 'x' | 'y'

/**
 * The ids of the two texts in the template, with the "#" that onText gets them with.
 */
const axisOfText: Record<string, Axis> = { '#text_x': 'x', '#text_y': 'y' }

export const MoveCell = memo(function MoveCell({ event }: { event: EventOf<'position'> }) {
  const { x, y } = event
  const [chosen, setAxis] = useState<Axis>()
  // An axis that the user chose comes first. Without one, a move that has just been added opens at
  // x by itself, so that its numbers can be typed right away.
  const axis = chosen ?? (event === macroEditor.addedMove ? 'x' : undefined)
  const finish = (value: number) => {
    // Has to be cleared along with the chosen axis: otherwise the line above would fall back to
    // 'x' and the field would open again.
    macroEditor.addedMove = undefined
    setAxis(undefined)
    // axis is still the one of this render, although setAxis was called. The other number is
    // passed on unchanged: with X 3, Y 4 and 9 typed for y, the call is changeMove(event, 3, 9).
    if (value !== event[axis!]) macroEditor.changeMove(event, axis === 'x' ? value : x, axis === 'y' ? value : y)
  }
  return (
    <CellFrame
      event={event}
      label={`X ${x}, Y ${y}`}
      onChange={() => setAxis('x')}
      onText={id => {
        // Any text other than the two gives undefined, so no axis is chosen.
        setAxis(axisOfText[id])
        return id in axisOfText
      }}
      field={
        axis && (
          <CellField
            key={axis}
            label={axis}
            axis={axis === 'x' ? 'X' : 'Y'}
            value={event[axis]}
            rules={moveRules}
            onCommit={finish}
            onNext={axis === 'x' ? () => setAxis('y') : undefined}
          />
        )
      }
    >
      <MoveFace x={x} y={y} />
    </CellFrame>
  )
})
