/*
 * Lying sliders are composed here from a rail, a fill and a thumb, while the upright ones come
 * from a shared builder that gets their measures and colours. A lying drawing starts with a fill
 * of width 0, a thumb at x 0 and no value, and its `#` ids name what is to be set later.
 */
import { svgTemplate, tag, text } from './markup'
import { disc, inStates, RAIL, rail, uprightSlider } from './slider-shapes'
import { colors } from './tokens'

const WIDTH = 360
const HEIGHT = 60
/**
 * The thumb's centre has to follow these numbers: 23 plus half the rail's 12 gives the 29 that is
 * passed to `disc`.
 */
const lying = { y: 23, height: RAIL }

const horizontalSlider = (color: string) =>
  svgTemplate(
    WIDTH,
    HEIGHT,
    { track: 'rect', fill: 'rect', thumb: 'g', thumb_text: 'text' },
    inStates(color, look =>
      [
        rail({ id: '#track', ...lying, width: WIDTH, fill: colors.track }),
        rail({ id: '#fill', ...lying, width: 0, fill: look.color }),
        tag(
          'g',
          { id: '#thumb' },
          disc(look, 29),
          text({ id: '#thumb_text', 'font-size': 16, 'text-anchor': 'middle', fill: 'currentColor' }, [''], 0, 12),
        ),
      ].join(''),
    ),
  )

export const slider = horizontalSlider(colors.mint)
export const slider2 = horizontalSlider(colors.blue)

/** The rail's gradient has a hard edge where its second colour begins. */
export const quantized_slider = svgTemplate(
  WIDTH,
  HEIGHT,
  { ticks: 'g', track: 'rect', fill: 'rect', thumb: 'g', below: 'stop', above: 'stop' },
  inStates(colors.mint, look =>
    [
      tag('linearGradient', { id: look.definition }, tag('stop', { id: '#below' }), tag('stop', { id: '#above' })),
      tag('g', { id: '#ticks' }),
      rail({ id: '#track', ...lying, width: WIDTH, fill: `url(#${look.definition})` }),
      rail({ id: '#fill', ...lying, width: 0, fill: look.color }),
      tag('g', { id: '#thumb' }, disc(look, 29)),
    ].join(''),
  ),
)

/** Names say which way the value grows and what the slider sets. */
export const Slider_上下 = uprightSlider({ width: 90, railX: 67, color: colors.mint })
/**
 * A rail at 67 lies beyond the middle of 90, so pointer and texts stand to its left; with 12, as
 * below, they stand to its right.
 */
export const Slider_TopDeadzone = uprightSlider({ width: 90, railX: 67, color: colors.deadZone, ink: 'currentColor' })
export const Slider_死区 = uprightSlider({ width: 90, railX: 12, color: colors.deadZone, ink: 'currentColor' })
