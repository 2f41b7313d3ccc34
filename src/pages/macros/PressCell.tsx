/*
 * Draws the cell of a key or mouse button that goes down or up, and lets the user change it
 * through macroEditor. PressCell makes the spoken label and picks a face; the face fills an SVG
 * template and writes to its elements directly, outside React's own rendering. So everything that
 * can change, such as hover, direction and name, has to be written anew in onRefresh.
 */
import { memo, useRef } from 'react'
import { useHover } from '@/kit/pointer-hooks'
import { useFigmaWidget } from '@/kit/use-figma-widget'
import { getString, useLanguage } from '@/languages/strings'
import { type MacroPress, mouseButtonLabels } from '@/store/macros/macro-events'
import { cell_macro_按键, cell_macro_按键_鼠标, icon_macro_mouse } from '@/templates/macro-cells'
import { SvgDomUtils, writeStyle } from '@/templates/svg-dom'
import { loadFigmaTemplate } from '@/templates/template-clone'
import { CellFrame } from './CellFrame'
import { macroEditor } from './macro-editor'
import { titleLines } from './title-lines'

const templates = loadFigmaTemplate({ cell_macro_按键, cell_macro_按键_鼠标, icon_macro_mouse })

type Marks = Record<'dn' | 'up', SVGPathElement>

/**
 * Both marks are always in the drawing and one is hidden. An empty display takes the inline style
 * away, so that the mark shows as the template has it.
 */
function showMark({ dn, up }: Marks, isDown: boolean): void {
  writeStyle(dn, 'display', isDown ? '' : 'none')
  writeStyle(up, 'display', isDown ? 'none' : '')
}

/**
 * SVG text doesn't break by itself, so each line from titleLines becomes a tspan of its own.
 */
function writeTitle(title: SVGTextElement, name: string): void {
  const { lines, fontSize, y } = titleLines(name)
  const look = { 'text-anchor': 'middle', 'dominant-baseline': 'middle', x: '50%', y }
  for (const [attribute, value] of Object.entries(look)) title.setAttribute(attribute, value)
  const runs = lines.map((line, i) => {
    // Every run starts again at the middle, and dy moves it down from the one before: at a font
    // size of 10px, the second line stands 12px below the first.
    const run = SvgDomUtils.svg_create_element('tspan', { x: '50%', dy: i ? '1.2em' : '0', 'font-size': fontSize })
    run.textContent = line
    return run
  })
  // Replaces the earlier runs, which would otherwise pile up with each refresh.
  title.replaceChildren(...runs)
}

function KeyFace({ name, isDown }: { name: string; isDown: boolean }) {
  const box = useRef<HTMLSpanElement>(null)
  const isHovered = useHover(box)
  useFigmaWidget({
    ref: box,
    onInit: templates.cell_macro_按键,
    onRefresh(instance) {
      // The default and hover states have elements of their own, so the mark and title are written
      // to the state that is shown now.
      const { id } = instance.show(states => (isHovered ? states.hover : states.default))!
      showMark(id, isDown)
      writeTitle(id.title, name)
    },
  })
  return <span ref={box} />
}

function MouseFace({ button, isDown }: { button: keyof typeof mouseButtonLabels; isDown: boolean }) {
  const box = useRef<HTMLSpanElement>(null)
  const isHovered = useHover(box)
  useFigmaWidget({
    ref: box,
    // The mouse picture is a template inside a template. It is set up within each state of the
    // cell, and onRefresh finds it as ext.
    onInit: container =>
      templates.cell_macro_按键_鼠标(container).map(({ id }) => templates.icon_macro_mouse(id.icon_macro_mouse)),
    onRefresh(instance) {
      const { id, ext: picture } = instance.show(states => (isHovered ? states.hover : states.default))!
      showMark(id, isDown)
      // The button's label, before translation, also selects the picture, so that label and
      // picture names must agree.
      picture.show(() => mouseButtonLabels[button])
    },
  })
  return <span ref={box} />
}

interface PressCellProps {
  event: MacroPress
  /** Of a key, as it stands on one. */
  name: string
  /** Nothing releases it, so that the macro can't be saved. */
  isFaulty: boolean
}

/** A key or a mouse button that is pressed or released. */
export const PressCell = memo(function PressCell({ event, name, isFaulty }: PressCellProps) {
  // memo skips the cell while its props are the same, so it has to follow the language itself, or
  // the label would stay in the old one.
  useLanguage()
  // A name may have line breaks for the key's face. The label needs one line: "Page\nUp" becomes
  // "Page Up".
  const title = event.type === 'mouse' ? getString(mouseButtonLabels[event.keyCode]) : name.replaceAll('\n', ' ')
  return (
    <CellFrame
      event={event}
      isFaulty={isFaulty}
      label={`${title} ${getString(event.isDown ? '按下事件' : '抬起事件')}`}
      onChange={() => macroEditor.changePress(event)}
    >
      {event.type === 'mouse' ? (
        <MouseFace button={event.keyCode} isDown={event.isDown} />
      ) : (
        <KeyFace name={name} isDown={event.isDown} />
      )}
    </CellFrame>
  )
})
