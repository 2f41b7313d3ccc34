/*
 * Draws keys and slices of knobs as SVG strings, one for each key status, and bundles them into
 * templates. All drawings are made once, when the module loads: forEachState calls a draw function
 * for every status, and the draw functions share the face colours and tints. The parts listed with
 * a template must match the drawing, where the same name stands as an id with a # before it, on an
 * element of the tag given.
 */
import type { KeyStatus } from '@/store/keys/key-status'
import { svgTemplate, tag, text } from './markup'
import { colors, frameOpacity, weights } from './tokens'

/**
 * Written out status by status, so that a status added to KeyStatus does not compile until it is
 * drawn here.
 */
const forEachState = (draw: (state: KeyStatus) => string): Record<KeyStatus, string> => ({
  default: draw('default'),
  invalid: draw('invalid'),
  systemKey: draw('systemKey'),
  hovered: draw('hovered'),
  selected_hovered: draw('selected_hovered'),
  disabled: draw('disabled'),
  selected: draw('selected'),
  changed: draw('changed'),
})

/** What a key's assignment lays over its face. */
const tints: Partial<Record<KeyStatus, string>> = {
  changed: colors.mint,
  disabled: colors.yellow,
  systemKey: colors.red,
}

/**
 * Invalid goes before any tint. A tinted key gets the deadZone colour as its ground, since the
 * tint over it lets 40 percent through; all other states are dark.
 */
const faceColor = (state: KeyStatus) =>
  state === 'invalid' ? colors.grey : tints[state] ? colors.deadZone : colors.dark

const face = { x: 1, y: 1, width: 40, height: 40, rx: 5 }
const outline = { stroke: colors.grey, 'stroke-width': 1 }
/**
 * With a stroke of 1.7 around this box, the frame's inner edge falls on 0 and 42. It thus lies
 * wholly outside the key and covers none of its face.
 */
const frameBox = { x: -0.85, y: -0.85, width: 43.7, height: 43.7, rx: 6.85 }
const frame = { ...frameBox, fill: 'none', stroke: colors.red, 'stroke-width': 1.7 }

const value = (id: string, x: number, y: number, fill: string) =>
  text({ id, 'font-size': 8, 'font-weight': weights.medium, fill }, ['2.80'], x, y)

/**
 * The values for rtPress and travelLift stand at the same point, so only one of them can be shown
 * at a time.
 */
function keyBox(state: KeyStatus): string {
  // White is hard to read on mint and on yellow.
  const ink = state === 'changed' || state === 'disabled' ? colors.darkest : colors.white
  // The order is the order of painting: the tint lies over the face, and the legend over both.
  return [
    tag(
      'g',
      { id: '#g_baseRect_and_keyCodeText' },
      tag('rect', { ...face, fill: faceColor(state), ...outline }),
      tag('rect', { ...face, fill: tints[state] ?? 'none', 'fill-opacity': 0.6 }),
      text({ id: '#text_keyCode', 'font-size': 12, 'text-anchor': 'middle', fill: ink }, ['Esc'], 21, 25),
    ),
    tag('rect', {
      id: '#rect_border',
      ...frame,
      'stroke-opacity': frameOpacity(state),
    }),
    tag(
      'g',
      { id: '#g_switchPath_and_switchNumberText' },
      tag('path', { d: 'M1 6a5 5 0 0 1 5-5h9v9a5 5 0 0 1-5 5H1z', fill: colors.line }),
      text({ id: '#text_switchNumber', 'font-size': 11, 'text-anchor': 'middle', fill: colors.dark }, ['0'], 8, 12),
    ),
    value('#text_travelPress', 4.5, 37.5, colors.mint),
    value('#text_rtPress', 22.5, 37.5, colors.yellow),
    value('#text_travelLift', 22.5, 37.5, colors.blue),
    value('#text_rtLift', 22.5, 11, colors.yellow),
  ].join('')
}

/** A key of the keyboard view with its legend, its switch and its travels. */
export const KeyBox_KeyMappings_RT = svgTemplate(
  42,
  42,
  {
    g_baseRect_and_keyCodeText: 'g',
    text_keyCode: 'text',
    rect_border: 'rect',
    g_switchPath_and_switchNumberText: 'g',
    text_switchNumber: 'text',
    text_travelPress: 'text',
    text_rtPress: 'text',
    text_travelLift: 'text',
    text_rtLift: 'text',
  },
  forEachState(keyBox),
)

function plainKey(state: KeyStatus): string {
  const isHovered = state === 'hovered' || state === 'selected_hovered'
  // Hovering changes the face and selection the outline, so selected_hovered shows both at once.
  const outlineOpacity = state === 'selected' || state === 'selected_hovered' ? 1 : 0
  return [
    tag(
      'g',
      { id: '#g_baseRect' },
      tag('rect', { ...face, fill: isHovered ? colors.deadZone : faceColor(state) }),
      tag('rect', { ...face, id: '#rect_fill', fill: 'none' }),
      tag('rect', { ...face, id: '#rect_border', fill: 'none', 'stroke-width': 2, 'stroke-opacity': outlineOpacity }),
    ),
    text({ id: '#text_keyCode', 'font-size': 12, 'text-anchor': 'middle', fill: colors.white }, ['Esc'], 21, 25),
  ].join('')
}

/** A key without assignment, whose face a colour fills: that of its light, or of what it was asked to do. */
export const KeyBox_Plain = svgTemplate(
  42,
  42,
  { g_baseRect: 'g', rect_fill: 'rect', rect_border: 'rect', text_keyCode: 'text' },
  forEachState(plainKey),
)

/**
 * The rim leaves out the straight cuts, so no outline is drawn where two slices meet.
 */
interface KnobSlice {
  width: number
  /** The whole slice. */
  shape: string
  /** The part of it that is the knob's rim. */
  rim: string
}

function knobSlice({ shape, rim }: KnobSlice, state: KeyStatus): string {
  // For a changed key this gives a mint stroke at 0.6 and a white fill at 0.25. Where the opacity
  // is 0, the fill takes that 0 too, so the mark vanishes as a whole.
  const opacity = tints[state] ? 0.6 : frameOpacity(state)
  const mark = { stroke: tints[state] ?? colors.red, 'stroke-width': 1.7, 'stroke-opacity': opacity }
  return [
    tag('path', { d: shape, fill: faceColor(state) }),
    tag('path', { d: rim, fill: 'none', ...outline }),
    tag(
      'g',
      { id: '#knobRect' },
      tag('path', { d: shape, fill: colors.white, 'fill-opacity': opacity && 0.25, ...mark }),
    ),
  ].join('')
}

const knobTemplate = (slice: KnobSlice) =>
  svgTemplate(
    slice.width,
    52,
    { knobRect: 'g' },
    forEachState(state => knobSlice(slice, state)),
  )

/** The three slices of a round knob: turned left, pressed, turned right. */
export const KnobRectLeft_KeyMappings_RT = knobTemplate({
  width: 17,
  shape: 'M17 1.6a26 26 0 0 0 0 48.8z',
  rim: 'M17 1.6a26 26 0 0 0 0 48.8',
})
/**
 * The widths 17, 18 and 17 add up to the height of 52, so the slices side by side form a circle of
 * radius 26. The rim is two arcs, above and below, with a move between them.
 */
export const KnobRectMiddle_KeyMappings_RT = knobTemplate({
  width: 18,
  shape: 'M0 1.6a26 26 0 0 1 18 0v48.8a26 26 0 0 1-18 0z',
  rim: 'M0 1.6a26 26 0 0 1 18 0m0 48.8a26 26 0 0 1-18 0',
})
export const KnobRectRight_KeyMappings_RT = knobTemplate({
  width: 17,
  shape: 'M0 1.6a26 26 0 0 1 0 48.8z',
  rim: 'M0 1.6a26 26 0 0 1 0 48.8',
})

/** The halves of a knob that only turns. */
export const KnobHalfLeft = knobTemplate({ width: 26, shape: 'M26 0a26 26 0 0 0 0 52z', rim: 'M26 0a26 26 0 0 0 0 52' })
/**
 * Two halves of 26 make the same circle of 52.
 */
export const KnobHalfRight = knobTemplate({ width: 26, shape: 'M0 0a26 26 0 0 1 0 52z', rim: 'M0 0a26 26 0 0 1 0 52' })
