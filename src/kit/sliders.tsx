/*
 * Draws two kinds of slider into SVG templates: one of the template's own width with a text at the
 * thumb, and one that fills its place and has labelled ticks. In both, the slider hook reports a
 * share of the rail, which becomes a value for the caller. The drawing goes the other way, from
 * the value prop to a length, so the thumb moves only once the caller hands the new value back.
 */
import { useRef } from 'react'
import { slider, slider2 } from '@/templates/sliders'
import { SvgDomUtils, writeAttribute } from '@/templates/svg-dom'
import { sizeSvg } from '@/templates/svg-size'
import { loadFigmaTemplate } from '@/templates/template-clone'
import { fractionOf, type Scale, valueAt } from './slider-value'
import styles from './slider.module.css'
import { useElementSize } from './use-element-size'
import { useFigmaWidget } from './use-figma-widget'
import { useSlider } from './use-slider'
import { useWidthStep } from './use-width-step'

interface ValueSliderProps {
  min?: number
  max?: number
  step?: Scale['step']
  isLogarithmic?: boolean
  value: number
  /** Stands above the thumb while it is dragged, or always. */
  str?: string
  showTextAlways?: boolean
  /** What it sets, for screen readers. */
  label?: string
  disabled?: boolean
  /** `final` is true once, when the drag ends. */
  onChange?: (value: number, final: boolean) => void
}

/**
 * Disabled wins over a drag that is still going on.
 */
export const sliderState = (disabled: boolean | undefined, isDragging: boolean) =>
  disabled ? 'disable' : isDragging ? 'drag' : 'default'

function makeValueSlider(template: typeof slider) {
  // Loaded once for each template, outside the component, so that all its sliders share the
  // factory.
  const factory = loadFigmaTemplate({ template }).template
  return function ValueSlider({
    min = 0,
    max = 2,
    step = 0.01,
    isLogarithmic,
    value,
    str = '',
    label,
    disabled,
    ...props
  }: ValueSliderProps) {
    const box = useRef<HTMLDivElement>(null)
    const range = { min, max, step, isLogarithmic }
    const scale = useWidthStep([[1280, 0.7]], 1)
    // The share becomes a value on a step before the caller sees it; the release reports once
    // more, with `final` set.
    const control = useSlider({ range, value, label, disabled }, (share, dragStep) =>
      props.onChange?.(valueAt(share, range), dragStep === 'release'),
    )
    useFigmaWidget({
      ref: box,
      onInit: factory,
      onRefresh(instance) {
        sizeSvg(instance.root, template.width, template.height, scale)
        // The state is chosen first, because the parts written below are those of the state shown.
        const { id } = instance.show(() => sliderState(disabled, control.isDragging))!
        // A value outside the range fills none or all of the rail, as the fraction stays within 0
        // and 1.
        const filled = template.width * fractionOf(value, range)
        writeAttribute(id.fill, 'width', filled)
        SvgDomUtils.svg_setTransformX(id.thumb, filled)
        SvgDomUtils.setText(id.thumb_text, control.isDragging || props.showTextAlways ? str : '')
      },
    })
    return <div ref={box} className={styles.horizontal} {...control.props} />
  }
}

export const SvgSlider = makeValueSlider(slider)
export const ReleaseSlider = makeValueSlider(slider2)

interface TickSliderProps {
  min?: number
  max?: number
  step?: number
  value: number
  label?: string
  disabled?: boolean
  onChange?: (value: number) => void
}

const tickFactory = loadFigmaTemplate({ slider }).slider

/** As wide as its place, with a label in percent under every step. */
export function TickSlider({ min = 0, max = 1, step = 0.01, value, label, disabled, onChange }: TickSliderProps) {
  const box = useRef<HTMLDivElement>(null)
  const range = { min, max, step }
  const { width } = useElementSize(box)
  // The release is left out here, so `onChange` hears only of the steps before it.
  const control = useSlider(
    { range, value, label, disabled },
    (share, dragStep) => dragStep !== 'release' && onChange?.(valueAt(share, range)),
  )
  useFigmaWidget({
    ref: box,
    onInit: tickFactory,
    onRefresh(instance) {
      // Drawn at the measured width, so track, fill and thumb must all be set again when that
      // changes.
      sizeSvg(instance.root, width, slider.height)
      const { id } = instance.show(() => sliderState(disabled, control.isDragging))!
      const filled = width * fractionOf(value, range)
      writeAttribute(id.track, 'width', width)
      writeAttribute(id.fill, 'width', filled)
      SvgDomUtils.svg_setTransformX(id.thumb, filled)
    },
  })
  // One more than the steps that fit, for the tick at `min`: 25 to 100 by 25 gives four. A step
  // that does not divide the range leaves `max` without a label.
  const ticks = Array.from({ length: Math.floor((max - min) / step) + 1 }, (_, i) => min + i * step)
  return (
    <div className={styles.ticked}>
      <div ref={box} className={styles.stretched} {...control.props} />
      {ticks.map(tick => (
        <span key={tick} className={styles.tick} style={{ left: `${fractionOf(tick, range) * 100}%` }}>
          {tick}%
        </span>
      ))}
    </div>
  )
}
