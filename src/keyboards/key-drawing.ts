import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import {
  KeyBox_KeyMappings_RT,
  type KeyBoxState,
  KnobRectLeft_KeyMappings_RT,
  KnobRectMiddle_KeyMappings_RT,
  KnobRectRight_KeyMappings_RT,
} from '@/templates/key-box'
import { SvgDomUtils, writeAttribute, writeStyle } from '@/templates/svg-dom'
import { templateCloneSource } from '@/templates/template-clone'
import { SvgTemplateInstance, type TemplateEntry, type TemplateStateGroup } from '@/templates/template-instance'
import type { KeyView } from './key-view'

const { setText, svg_create_element, svg_setTransformXY } = SvgDomUtils

/**
 * Hands out a template one state at a time: a keyboard has a hundred keys, most of which only ever show one, so the
 * page holds an eighth of the elements.
 */
function statesOf<Roles extends TemplateEntry['id'][string]>(entry: TemplateEntry<KeyBoxState, Roles>) {
  const source = templateCloneSource(entry)
  let whole: SvgTemplateInstance<KeyBoxState, Roles>
  return (state: KeyBoxState, host: Element): TemplateStateGroup<Roles> => {
    whole ??= new SvgTemplateInstance(() => source.cloneNode()!, entry)
    const drawing = whole.root.cloneNode() as Element
    drawing.append(whole.status[state].root!.cloneNode(true))
    host.replaceChildren()
    const id = { [state]: entry.id[state] } as Record<KeyBoxState, Roles>
    return new SvgTemplateInstance(() => drawing, { type: 'svg', id }, host).status[state]
  }
}

const showKeyBox = statesOf(KeyBox_KeyMappings_RT)
const knobSlices = [KnobRectLeft_KeyMappings_RT, KnobRectMiddle_KeyMappings_RT, KnobRectRight_KeyMappings_RT].map(
  statesOf,
)
type KeyBox = ReturnType<typeof showKeyBox>['id']

const BODY = 40
const FRAME_MARGIN = 2.85
const LEGEND_SIZE = 12

function resize(rects: Iterable<Element>, width: number, height: number): void {
  for (const rect of rects) {
    writeAttribute(rect, 'width', width)
    writeAttribute(rect, 'height', height)
  }
}

/** The values keep their corners when the key is larger than drawn. */
function fitKeyBox(key: KeyBox, { width, height }: LayoutEntry): void {
  const [dx, dy] = [width - BODY, height - BODY]
  resize(key.g_baseRect_and_keyCodeText.querySelectorAll('rect'), width, height)
  resize([key.rect_border], width + FRAME_MARGIN, height + FRAME_MARGIN)
  svg_setTransformXY(key.text_travelPress, 0, dy)
  svg_setTransformXY(key.text_rtPress, dx, dy)
  svg_setTransformXY(key.text_travelLift, dx, dy)
  svg_setTransformXY(key.text_rtLift, dx, 0)
}

/** Width of a text in font sizes, near enough to choose one; measuring a hundred keys would cost a layout each. */
const widthOf = (line: string) => [...line].reduce((sum, sign) => sum + (sign > '\u2e80' ? 1 : 0.58), 0)

function writeLegend(text: SVGTextElement, legend: string, { width, height }: LayoutEntry): void {
  const lines = legend.split('\n')
  const size = Math.min(LEGEND_SIZE, (width - 3) / Math.max(...lines.map(widthOf), 1))
  const first = 1 + (height - 1.2 * size * lines.length) / 2 + size
  writeAttribute(text, 'font-size', size)
  text.replaceChildren(
    ...lines.map((line, i) => {
      const span = svg_create_element('tspan', { x: 1 + width / 2, y: first + i * 1.2 * size })
      span.textContent = line
      return span
    }),
  )
}

function writeValues(key: KeyBox, view: KeyView): void {
  const hasBadge = view.switchNumber !== ''
  writeStyle(key.g_switchPath_and_switchNumberText, 'display', hasBadge ? '' : 'none')
  if (hasBadge) writeAttribute(key.g_switchPath_and_switchNumberText.firstElementChild!, 'fill', view.switchColor)
  setText(key.text_switchNumber, view.switchNumber)
  const size = 32 / (view.travelDecimals + 2)
  for (const name of ['travelPress', 'travelLift', 'rtPress', 'rtLift'] as const) {
    setText(key[`text_${name}`], view[name])
    writeAttribute(key[`text_${name}`], 'font-size', size)
  }
}

/** Draws a key into its element and keeps it up to date; answers the operation that does. */
export function drawKey(host: Element, entry: LayoutEntry): (view: KeyView) => void {
  let shown: { status: KeyBoxState; legend: string; key: KeyBox } | undefined
  return view => {
    if (shown?.status !== view.status || shown.legend !== view.legend) {
      const key = showKeyBox(view.status, host).id
      fitKeyBox(key, entry)
      writeLegend(key.text_keyCode, view.legend, entry)
      shown = { status: view.status, legend: view.legend, key }
    }
    writeValues(shown.key, view)
  }
}

/** The same for a segment of a knob: 0 is turning left, 1 pressing, 2 turning right. */
export function drawKnobSegment(host: Element, entry: LayoutEntry, segment: number): (view: KeyView) => void {
  let shown: KeyBoxState | undefined
  return ({ status }) => {
    if (status === shown) return
    shown = status
    resize(knobSlices[segment](status, host).id.knobRect.querySelectorAll('rect'), entry.width, entry.height)
  }
}
