/*
 * Draws the two upright travel sliders, each with a minus and a plus button beside its value.
 */
import { tag } from '@/templates/markup'
import { uprightSlider } from '@/templates/slider-shapes'
import { colors } from '@/templates/tokens'

/**
 * The slider finds a pressed button by the class and compares the id with its "#" included, so
 * both must stay as they are. The transparent square takes presses around the smaller drawn shape,
 * and the even-odd rule cuts the sign out of it.
 */
const button = (id: string, x: number, y: number, sign: string) =>
  tag(
    'g',
    { id, class: 'slider-button', transform: `translate(${x}, ${y})` },
    tag('rect', { x: -10, y: -10, width: 20, height: 20, fill: 'transparent' }),
    tag('path', {
      d: `M-3-6h6a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3h-6a3 3 0 0 1-3-3v-6a3 3 0 0 1 3-3z${sign}`,
      'fill-rule': 'evenodd',
    }),
  )

const MINUS = 'M-3.5-.75v1.5h7v-1.5z'
const PLUS = 'M-.75-3.5v2.75h-2.75v1.5h2.75v2.75h1.5v-2.75h2.75v-1.5h-2.75v-2.75z'

/**
 * The side mirrors the buttons to x = 94 or -94.
 */
const buttons = (side: 1 | -1) =>
  button('#button_decrease', 94 * side, -11, MINUS) + button('#button_increase', 94 * side, 11, PLUS)

export const Slider_按下 = uprightSlider({ width: 115, railX: 97, color: colors.mint, beside: buttons })
export const Slider_抬起 = uprightSlider({ width: 115, railX: 6, color: colors.blue, beside: buttons })
