/*
 * Draws the cell of a switch type: a square with a number on it and a name below, where hovering
 * colours the name and pressing outlines the square.
 */
import { centred, svgTemplate, tag, text } from './markup'
import { colors, radii, weights } from './tokens'

const switchType = (nameColor: string, square: Record<string, number | string>) =>
  tag('g', { id: '#fill' }, tag('rect', { width: 80, height: 80, rx: radii.cell, fill: colors.track, ...square })) +
  text(centred('#number', 32, colors.darkest, weights.semibold), [''], 40, 51) +
  text(centred('#name', 16, nameColor), [''], 40, 106)

/**
 * Half the stroke of 3 lies outside, so the outline ends at 0 and 80, like the plain square.
 */
const pressed = { x: 1.5, y: 1.5, width: 77, height: 77, stroke: colors.mintDark, 'stroke-width': 3 }

export const cell_磁轴轴体 = svgTemplate(
  81,
  110,
  { fill: 'g', number: 'text', name: 'text' },
  { default: switchType(colors.dark, {}), press: switchType(colors.dark, pressed), hover: switchType(colors.mint, {}) },
)
