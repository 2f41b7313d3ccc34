/*
 * Places one tooltip around triggers in a fixed window, with results worked out by hand.
 */
import { expect, test } from 'vitest'
import { placeTooltip, tooltipMaxWidth } from './tooltip-place'

const window = { width: 1000, height: 600 }
const tooltip = { width: 200, height: 80 }

test('a tooltip stands beside its trigger and points at its centre', () => {
  const trigger = { left: 400, top: 300, width: 40, height: 20 }
  // The trigger's centre is at 420, so the tooltip begins at 320; the arrow, 12 long, begins 6
  // before the centre, at 94.
  expect(placeTooltip('top', trigger, tooltip, window)).toEqual({ left: 320, top: 208, arrow: 94 })
  expect(placeTooltip('bottom', trigger, tooltip, window)).toEqual({ left: 320, top: 332, arrow: 94 })
  expect(placeTooltip('left', trigger, tooltip, window)).toEqual({ left: 188, top: 270, arrow: 34 })
  expect(placeTooltip('right', trigger, tooltip, window)).toEqual({ left: 452, top: 270, arrow: 34 })
})

test('near an edge it moves into the window, and the arrow stays on it', () => {
  const trigger = { left: 985, top: 2, width: 10, height: 10 }
  // Centred, it would begin at 890, but 792 is the last place that fits. The arrow would need 192
  // and stops at 180, short of the corner.
  expect(placeTooltip('top', trigger, tooltip, window)).toEqual({ left: 792, top: 8, arrow: 180 })
})

test('its greatest width is a number, a text with one, or 400, and never most of the window', () => {
  expect(['300px', 'wide', 350].map(width => tooltipMaxWidth(width, 1000))).toEqual([300, 400, 350])
  expect(tooltipMaxWidth('wide', 300)).toBe(240)
})
