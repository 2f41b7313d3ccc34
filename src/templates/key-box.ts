import { svgTemplate, tag, text } from './markup'
import { colors, weights } from './tokens'

export type KeyBoxState =
  | 'default'
  | 'invalid'
  | 'systemKey'
  | 'hovered'
  | 'selected_hovered'
  | 'disabled'
  | 'selected'
  | 'changed'

const forEachState = (draw: (state: KeyBoxState) => string): Record<KeyBoxState, string> => ({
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
const tints: Partial<Record<KeyBoxState, string>> = {
  changed: colors.mint,
  disabled: colors.yellow,
  systemKey: colors.red,
}

const frameOpacity = (state: KeyBoxState) =>
  state === 'selected' ? 1 : state === 'hovered' || state === 'selected_hovered' ? 0.5 : 0

const faceColor = (state: KeyBoxState) =>
  state === 'invalid' ? colors.grey : tints[state] ? colors.deadZone : colors.dark

const face = { x: 1, y: 1, width: 40, height: 40, rx: 5 }
const frameBox = { x: -0.85, y: -0.85, width: 43.7, height: 43.7, rx: 6.85 }
const frame = { ...frameBox, fill: 'none', stroke: colors.red, 'stroke-width': 1.7 }

const value = (id: string, x: number, y: number, fill: string) =>
  text({ id, 'font-size': 8, 'font-weight': weights.medium, fill }, ['2.80'], x, y)

function keyBox(state: KeyBoxState): string {
  const legendColor = state === 'disabled' ? colors.dark : colors.white
  return [
    tag(
      'g',
      { id: '#g_baseRect_and_keyCodeText' },
      tag('rect', { ...face, fill: faceColor(state), stroke: colors.line, 'stroke-width': 2 }),
      tints[state] ? tag('rect', { ...face, fill: tints[state], 'fill-opacity': 0.6 }) : '',
      text({ id: '#text_keyCode', 'font-size': 12, 'text-anchor': 'middle', fill: legendColor }, ['Esc'], 21, 25),
    ),
    tag('rect', {
      id: '#rect_border',
      ...frame,
      'stroke-opacity': frameOpacity(state),
    }),
    tag(
      'g',
      { id: '#g_switchPath_and_switchNumberText' },
      tag('path', { d: 'M0 6a6 6 0 0 1 6-6h9v9a6 6 0 0 1-6 6H0z', fill: colors.line }),
      text({ id: '#text_switchNumber', 'font-size': 12, 'text-anchor': 'middle', fill: colors.dark }, ['0'], 7.5, 12),
    ),
    value('#text_travelPress', 3, 39.5, colors.red),
    value('#text_rtPress', 22, 39.5, colors.yellow),
    value('#text_travelLift', 22, 39.5, colors.blue),
    value('#text_rtLift', 22, 10.5, colors.yellow),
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

const KNOB_HEIGHT = 52

function knobSlice(width: number, outline: string, state: KeyBoxState): string {
  const mark = tints[state] ?? colors.red
  const isMarked = state !== 'default' && state !== 'invalid'
  const inner = { x: 0.5, y: 0.5, width: width - 1, height: KNOB_HEIGHT - 1, rx: 1.5 }
  return (
    tag('path', { d: outline, fill: faceColor(state) }) +
    tag(
      'g',
      { id: '#knobRect' },
      tag('rect', { width, height: KNOB_HEIGHT, rx: 2, fill: colors.white, 'fill-opacity': isMarked ? 0.5 : 0 }),
      tag('rect', {
        ...inner,
        fill: 'none',
        stroke: mark,
        'stroke-opacity': tints[state] ? 0.6 : frameOpacity(state),
      }),
    )
  )
}

const knobTemplate = (width: number, outline: string) =>
  svgTemplate(
    width,
    KNOB_HEIGHT,
    { knobRect: 'g' },
    forEachState(state => knobSlice(width, outline, state)),
  )

/** The three slices of a round knob: turned left, pressed, turned right. */
export const KnobRectLeft_KeyMappings_RT = knobTemplate(17, 'M17 1.6a26 26 0 0 0 0 48.8z')
export const KnobRectMiddle_KeyMappings_RT = knobTemplate(18, 'M0 1.6a26 26 0 0 1 18 0v48.8a26 26 0 0 1-18 0z')
export const KnobRectRight_KeyMappings_RT = knobTemplate(17, 'M0 1.6a26 26 0 0 1 0 48.8z')
