/*
 * Draws an on-off switch and a radio button as templates with one drawing for each state.
 */
import { svgTemplate, tag } from './markup'
import { colors } from './tokens'

/**
 * The knob centres 15.5 and 35.5 leave a gap of 2 at either end of the 51 wide track.
 */
const toggle = (color: string, knobX: number) =>
  tag('rect', { width: 51, height: 31, rx: 15.5, fill: color }) +
  tag('circle', { class: 'switch-knob', cx: knobX, cy: 15.5, r: 13.5, fill: colors.white })

export const switch_ = svgTemplate(51, 31, {}, { on: toggle(colors.mint, 35.5), off: toggle(colors.line, 15.5) })

const disc = (r: number, fill: string) => tag('circle', { cx: 7.5, cy: 7.5, r, fill })

export const radioButton = svgTemplate(
  15,
  15,
  {},
  { selected: disc(7.5, colors.mint) + disc(4.5, colors.white), default: disc(7.5, colors.line) },
)
