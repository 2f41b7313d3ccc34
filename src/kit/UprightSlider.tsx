import { useRef } from 'react'
import { clamp } from '@/common/clamp'
import type { Slider_上下 } from '@/templates/sliders'
import { SvgDomUtils, writeAttribute, writeStyle } from '@/templates/svg-dom'
import { sizeSvg } from '@/templates/svg-size'
import { loadFigmaTemplate } from '@/templates/template-clone'
import { sliderState } from './sliders'
import styles from './slider.module.css'
import { useElementSize } from './use-element-size'
import { useFigmaWidget } from './use-figma-widget'
import type { useSlider } from './use-slider'
import { useWidthStep } from './use-width-step'

export type UprightTemplate = typeof Slider_上下

interface UprightSliderProps {
  /** Shares of the rail, measured from its top. */
  thumb: number
  fill?: [from: number, to: number]
  deadZone?: number
  /** Lines beside the thumb; without them only rail and thumb show and take the pointer. */
  str: string
  disabled?: boolean
  control: ReturnType<typeof useSlider>
}

/** The dead zone's bar lies at the lower end of the rail, whose round end it shares. */
function deadZonePath(rail: number, share: number): string {
  const length = rail * clamp(share, 0, 1)
  const cap = Math.min(6, length)
  return length ? `M0 ${rail - length}h12v${length - cap}a6 ${cap} 0 0 1-12 0z` : ''
}

/** What all upright sliders share; they differ in where a value stands and what of the rail is filled. */
export function makeUprightSlider(template: UprightTemplate) {
  const factory = loadFigmaTemplate({ template }).template
  const { width } = template
  return function UprightSlider({ thumb, str, disabled, control, ...props }: UprightSliderProps) {
    const box = useRef<HTMLDivElement>(null)
    const scale = useWidthStep([[1280, 0.9]], 1)
    const { height } = useElementSize(box)
    useFigmaWidget({
      ref: box,
      onInit: factory,
      onRefresh(instance) {
        const rail = height / scale
        const [from, to] = props.fill ?? [0, 0]
        const lines = str.split('\n')
        sizeSvg(instance.root, width, rail, scale)
        const { id } = instance.show(() => sliderState(disabled, control.isDragging))!
        writeAttribute(id.track, 'height', rail)
        writeAttribute(id.fill, 'y', rail * from)
        writeAttribute(id.fill, 'height', rail * (to - from))
        writeAttribute(id.deadzone, 'd', deadZonePath(rail, props.deadZone ?? 0))
        SvgDomUtils.svg_setTransformY(id.thumb, rail * thumb)
        writeStyle(id.pointer, 'display', str ? '' : 'none')
        SvgDomUtils.setText_arr(id.text, lines)
        SvgDomUtils.svg_setTransformY(id.text, lines[1] ? -6 : 0)
      },
    })
    const className = str ? styles.vertical : `${styles.vertical} ${styles.bare}`
    return <div ref={box} className={className} {...control.props} />
  }
}
