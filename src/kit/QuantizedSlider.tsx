/*
 * Draws a slider with a mark at each step from an SVG template and reports the values chosen on
 * it. `useSlider` turns input into a position on the rail, `valueAt` turns that into a value for
 * the owner, and the owner's new `value` comes back as `share`, the fraction that places fill,
 * thumb and number. No value is kept here, so the thumb stays put unless the owner takes the
 * change over. The marks are plain SVG elements outside React, coloured again at each refresh.
 */
import { useRef } from 'react'
import { quantized_slider } from '@/templates/sliders'
import { SvgDomUtils, writeAttribute } from '@/templates/svg-dom'
import { sizeSvg } from '@/templates/svg-size'
import { loadFigmaTemplate } from '@/templates/template-clone'
import { colors } from '@/templates/tokens'
import styles from './slider.module.css'
import { fractionOf, valueAt } from './slider-value'
import { useFigmaWidget } from './use-figma-widget'
import { useSlider } from './use-slider'
import { useWidthStep } from './use-width-step'
import { sliderState } from './sliders'

interface QuantizedSliderProps {
  min?: number
  max?: number
  step?: number
  value: number
  /** What it sets, for screen readers. */
  label?: string
  /** `final` is true once, when the drag ends. */
  onChange?: (value: number, final: boolean) => void
  disabled?: boolean
  fillColor?: string
  inactiveColor?: string
  /** With `inactiveSplitAt`: the colour of the rail from that value on. */
  inactiveColorAbove?: string
  inactiveSplitAt?: number
  responsiveScale?: boolean
  showValue?: boolean
  valuePosition?: 'bottom' | 'top'
  rangeMinLabel?: string
  rangeMaxLabel?: string
}

/**
 * Everything on the rail is measured in the template's own width; `sizeSvg` does the scaling for
 * the screen.
 */
const RAIL = quantized_slider.width
const template = loadFigmaTemplate({ quantized_slider }).quantized_slider

/** One mark at every step between the ends. */
function drawTicks(group: SVGGElement, count: number): void {
  // The places of the marks depend on nothing but their count, so the same count can keep its
  // elements. Colours are set by the caller afterwards.
  if (group.childElementCount === count) return
  const tick = (_: unknown, i: number) =>
    SvgDomUtils.svg_create_element('rect', { x: ((i + 1) * RAIL) / (count + 1), y: 19, width: 6, height: 20, rx: 2 })
  group.replaceChildren(...Array.from({ length: count }, tick))
}

export function QuantizedSlider({ min = 0, max = 2, step = 0.01, value, disabled, ...props }: QuantizedSliderProps) {
  const fillColor = disabled ? colors.grey : (props.fillColor ?? colors.mint)
  const { inactiveColor = colors.track, inactiveColorAbove, inactiveSplitAt } = props
  const box = useRef<HTMLDivElement>(null)
  const range = { min, max, step }
  const share = fractionOf(value, range)
  const isSplit = inactiveColorAbove !== undefined && inactiveSplitAt !== undefined
  // Without both a colour and a value for the split, it lies at the far end of the rail.
  const split = isSplit ? fractionOf(inactiveSplitAt, range) : 1
  const narrowScale = useWidthStep([[1280, 0.7]], 1)
  const { isDragging, props: control } = useSlider({ range, value, label: props.label, disabled }, (at, dragStep) =>
    props.onChange?.(valueAt(at, range), dragStep === 'release'),
  )
  // Rounding down here and up there lets a mark right under the thumb count as filled, even when
  // the two positions differ by a fraction.
  const tickColor = (x: number) => {
    if (Math.floor(x) <= Math.ceil(RAIL * share)) return fillColor
    return isSplit && x / RAIL >= split ? inactiveColorAbove : inactiveColor
  }
  useFigmaWidget({
    ref: box,
    onInit: template,
    onRefresh(instance) {
      sizeSvg(instance.root, RAIL, quantized_slider.height, props.responsiveScale === false ? 1 : narrowScale)
      const { id } = instance.show(() => sliderState(disabled, isDragging))!
      // The ends get no mark: from 0 to 4 in steps of 1 there are 3, at a quarter, half and three
      // quarters of the rail. A range of one step gives 0.
      drawTicks(id.ticks, Math.max(0, Math.floor((max - min) / step - 1)))
      for (const tick of id.ticks.children) SvgDomUtils.setFill(tick, tickColor(Number(tick.getAttribute('x'))))
      // Both stops share one offset, so the colour changes sharply there instead of fading.
      for (const edge of [id.below, id.above]) writeAttribute(edge, 'offset', split)
      writeAttribute(id.below, 'stop-color', inactiveColor)
      writeAttribute(id.above, 'stop-color', inactiveColorAbove ?? inactiveColor)
      writeAttribute(id.fill, 'width', RAIL * share)
      SvgDomUtils.setFill(id.fill, fillColor)
      writeAttribute(id.thumb.firstElementChild!, 'stroke', fillColor)
      SvgDomUtils.svg_setTransformX(id.thumb, RAIL * share)
    },
  })
  return (
    <div className={styles.labelled}>
      {props.rangeMinLabel && <span className={styles.end}>{props.rangeMinLabel}</span>}
      <div className={styles.valued}>
        <div ref={box} className={styles.horizontal} {...control} />
        {props.showValue && (
          <span
            className={props.valuePosition === 'bottom' ? styles.below : styles.above}
            style={{ left: `${share * 100}%` }}
          >
            {value}
          </span>
        )}
      </div>
      {props.rangeMaxLabel && <span className={styles.end}>{props.rangeMaxLabel}</span>}
    </div>
  )
}
