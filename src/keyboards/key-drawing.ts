import { numToRgb, numToUiColor } from '@/device/codec/colours'
import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import type { KeyStatus } from '@/store/keys/key-status'
import {
  KeyBox_KeyMappings_RT,
  KeyBox_Plain,
  KnobHalfLeft,
  KnobHalfRight,
  KnobRectLeft_KeyMappings_RT,
  KnobRectMiddle_KeyMappings_RT,
  KnobRectRight_KeyMappings_RT,
} from '@/templates/key-box'
import { SvgDomUtils, writeAttribute, writeStyle } from '@/templates/svg-dom'
import { templateCloneSource } from '@/templates/template-clone'
import { SvgTemplateInstance, type TemplateEntry } from '@/templates/template-instance'
import { colors, frameOpacity } from '@/templates/tokens'
import type { DrawnKey } from './key-look'

const { setText, svg_create_element, svg_setTransformXY } = SvgDomUtils

const looks = ['fill', 'fill-opacity', 'stroke', 'stroke-opacity']

interface LookChange {
  element: number
  name: string
  value: string
}

/**
 * Puts a template into the page with one drawing for all its states. They have the same elements in the same places,
 * so a change of state only writes the colours that differ: nothing is laid out, and the page holds an eighth of the
 * elements.
 */
function recolouredTemplate<Roles extends TemplateEntry['id'][string]>(entry: TemplateEntry<KeyStatus, Roles>) {
  const template = new SvgTemplateInstance(() => templateCloneSource(entry).cloneNode()!, entry)
  const shapesOf = (root: Element) => [...root.querySelectorAll('rect, path, text')]
  const known = new Map<string, LookChange[]>()

  const findChanges = (from: KeyStatus, to: KeyStatus) => {
    const before = shapesOf(template.status[from].root!)
    return shapesOf(template.status[to].root!).flatMap((shape, element) =>
      looks.flatMap(name => {
        const value = shape.getAttribute(name) ?? ''
        return value === (before[element].getAttribute(name) ?? '') ? [] : { element, name, value }
      }),
    )
  }
  const changes = (from: KeyStatus, to: KeyStatus) => {
    const name = `${from} ${to}`
    if (!known.has(name)) known.set(name, findChanges(from, to))
    return known.get(name)!
  }

  return (host: Element) => {
    const copy = template.root.cloneNode() as Element
    copy.append(template.status.default.root!.cloneNode(true))
    const id = { default: entry.id.default }
    const { status } = new SvgTemplateInstance<'default', Roles>(() => copy, { type: 'svg', id }, host)
    const shapes = shapesOf(copy)
    let shown: KeyStatus = 'default'
    return {
      id: status.default.id,
      show(state: KeyStatus): void {
        for (const { element, name, value } of changes(shown, state)) shapes[element].setAttribute(name, value)
        shown = state
      },
    }
  }
}

const createKeyBox = recolouredTemplate(KeyBox_KeyMappings_RT)
const createPlainKey = recolouredTemplate(KeyBox_Plain)
const createKnobSlice = [KnobRectLeft_KeyMappings_RT, KnobRectMiddle_KeyMappings_RT, KnobRectRight_KeyMappings_RT].map(
  recolouredTemplate,
)
const createKnobHalf = [KnobHalfLeft, KnobHalfRight].map(recolouredTemplate)
type KeyBox = ReturnType<typeof createKeyBox>['id']

const BODY = 40
const FRAME_MARGIN = 2.85
const LEGEND_SIZE = 12
const WIDEST_KNOB_SLICE = 18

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

function widthOfSign(sign: string): number {
  if (sign > '\u2e80') return 1
  if ('mwMW'.includes(sign)) return 0.95
  return 'fijlrtI- '.includes(sign) ? 0.36 : 0.58
}

/** Width of a text in font sizes, near enough to choose one; measuring a hundred keys would cost a layout each. */
export const widthOf = (line: string) => [...line].reduce((sum, sign) => sum + widthOfSign(sign), 0)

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

const FONT_OF_TWO_DECIMALS = 8
/** Below a legend there is no room for more. */
const LARGEST_VALUE = 9

function writeValues(key: KeyBox, { badge, travels }: DrawnKey): void {
  writeStyle(key.g_switchPath_and_switchNumberText, 'display', badge ? '' : 'none')
  if (badge) writeAttribute(key.g_switchPath_and_switchNumberText.firstElementChild!, 'fill', badge.color)
  setText(key.text_switchNumber, `${badge?.number ?? ''}`)
  const size = Math.min(LARGEST_VALUE, (4 * FONT_OF_TWO_DECIMALS) / (travels?.travelPress.length ?? 4))
  for (const name of ['travelPress', 'travelLift', 'rtPress', 'rtLift'] as const) {
    const value = travels?.[name] ?? ''
    // Empty texts are laid out as well: of all keys they took as long as everything else.
    writeStyle(key[`text_${name}`], 'display', value ? '' : 'none')
    setText(key[`text_${name}`], value)
    writeAttribute(key[`text_${name}`], 'font-size', size)
  }
}

/** Draws a segment of a knob: 0 is turning left, 1 pressing, 2 turning right. */
function drawKnobSegment(host: Element, { width }: LayoutEntry, segment: number): (key: DrawnKey) => void {
  const isHalf = width > WIDEST_KNOB_SLICE
  const { show } = (isHalf ? createKnobHalf[segment / 2] : createKnobSlice[segment])(host)
  return ({ status }) => show(status)
}

/** Draws a key into its element and answers the operation that keeps it up to date. */
function drawKey(host: Element, entry: LayoutEntry, segment: number): (key: DrawnKey) => void {
  if (entry.type === 'knob') return drawKnobSegment(host, entry, segment)
  const { id, show } = createKeyBox(host)
  fitKeyBox(id, entry)
  let legend: string | undefined
  return key => {
    show(key.status)
    writeAttribute(id.rect_border, 'stroke-opacity', frameOpacity(key.mark))
    if (key.legend !== legend) writeLegend(id.text_keyCode, (legend = key.legend), entry)
    writeValues(id, key)
  }
}

/** Black and white letters are equally easy to read on it. */
const MIDDLE_GREY = 0.18

/** How light the colour looks on a dark key, from 0 to 1. */
function luminanceOf(color: number, opacity: number): number {
  const { r, g, b } = numToRgb(color)
  const [red, green, blue] = [r, g, b].map(value => ((value * opacity) / 255) ** 2.2)
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

/** Draws a key whose face a colour fills, and answers the operation that keeps it up to date. */
function drawColouredKey(host: Element, entry: LayoutEntry): (key: DrawnKey) => void {
  const { id, show } = createPlainKey(host)
  resize(id.g_baseRect.querySelectorAll('rect'), entry.width, entry.height)
  let legend: string | undefined
  return ({ color, opacity = 1, share = 1, ...key }) => {
    const contrast = luminanceOf(color ?? 0, opacity) > MIDDLE_GREY ? 'black' : colors.white
    show(key.status)
    if (key.legend !== legend) writeLegend(id.text_keyCode, (legend = key.legend), entry)
    writeAttribute(id.text_keyCode, 'fill', contrast)
    writeAttribute(id.rect_border, 'stroke', contrast)
    writeAttribute(id.rect_fill, 'fill', color === undefined ? 'none' : numToUiColor(color))
    writeAttribute(id.rect_fill, 'fill-opacity', opacity)
    writeAttribute(id.rect_fill, 'height', entry.height * share)
  }
}

/** A key in the page, and the operation that keeps it up to date. */
export interface KeyDrawing {
  kind: string
  root: Element
  show: (key: DrawnKey) => void
}

/** Drawings that have left the page. The next one mostly shows the same keyboard, which is quicker than a new one. */
const spareDrawings = new Map<string, KeyDrawing[]>()

export function placeKey(host: Element, isColoured: boolean, entry: LayoutEntry, segment: number): KeyDrawing {
  const kind = [isColoured, entry.type, segment, entry.width, entry.height].join(' ')
  const spare = spareDrawings.get(kind)?.shift()
  if (spare) {
    host.append(spare.root)
    return spare
  }
  const show = isColoured ? drawColouredKey(host, entry) : drawKey(host, entry, segment)
  return { kind, root: host.firstElementChild!, show }
}

export function keepDrawing(drawing: KeyDrawing): void {
  const spare = spareDrawings.get(drawing.kind)
  if (spare) spare.push(drawing)
  else spareDrawings.set(drawing.kind, [drawing])
}
