/*
 * Builds the upright sliders for a travel and its dead zones. Both kinds get from `useSlider` a
 * share of the rail from 0 to 1; `valueAt` makes it a value for the owner, and `fractionOf` turns
 * values back into places to draw. The dead-zone sliders show their own dragged value until the
 * release, while the travel slider shows what its owner passes back.
 */
import { useEffect, useState } from 'react'
import { Slider_TopDeadzone, Slider_上下, Slider_死区 } from '@/templates/sliders'
import { ReleaseSlider, SvgSlider, TickSlider } from './sliders'
import { fractionOf, valueAt } from './slider-value'
import { useSlider } from './use-slider'
import { makeUprightSlider, type UprightTemplate } from './UprightSlider'

interface DeadZoneSliderProps {
  min?: number
  max?: number
  step?: number
  value: number
  str: string
  /** What it sets, for screen readers. */
  label?: string
  onChange: (value: number) => void
  /**
   * Gets no value: `onChange` has already passed on the last one. Arrow keys call it too, since
   * `useSlider` reports a key as press and release.
   */
  onMouseUp?: () => void
}

/** `growsDown`: the value counts from the top of the rail; otherwise from its bottom. */
function makeDeadZoneSlider(template: UprightTemplate, growsDown: boolean) {
  // Made outside the component, since a new component type at each render would be mounted anew in
  // mid-drag.
  const Slider = makeUprightSlider(template)
  return function DeadZoneSlider({ min = 0, max = 1, step = 0.01, value, str, ...props }: DeadZoneSliderProps) {
    const range = { min, max, step }
    const [dragged, setDragged] = useState(value)
    const grows = growsDown ? 'down' : 'up'
    const control = useSlider({ range, value, label: props.label, grows }, (share, dragStep) => {
      if (dragStep === 'release') return props.onMouseUp?.()
      const changed = valueAt(share, range)
      setDragged(changed)
      props.onChange(changed)
    })
    const shown = control.isDragging ? dragged : value
    const share = fractionOf(shown, range)
    // Places count from the top: growing upwards, 0.2 of 0 to 1 puts the thumb at 0.8.
    const look = growsDown
      ? { thumb: share, fill: [0, share] as [number, number] }
      : { thumb: 1 - share, deadZone: share }
    return <Slider str={str} control={control} {...look} />
  }
}

interface VerticalTravelSliderProps extends DeadZoneSliderProps {
  死区Value?: number
  隐藏死区?: boolean
  disabled?: boolean
}

const DownwardSlider = makeUprightSlider(Slider_上下)

/** A travel that grows downwards and stops at the dead zone. */
export function SvgVerticalTravelSlider(props: VerticalTravelSliderProps) {
  const { min = 0, max = 1, step = 0.01, value, 死区Value = 0, disabled, onChange } = props
  const range = { min, max, step }
  // With `max` 4 and a dead zone of 0.5, dragging stops at 3.5.
  const limit = max - 死区Value
  // A dead zone that grows pushes the value back before it; this also runs on mount.
  useEffect(() => {
    if (value > limit) onChange(limit)
  }, [死区Value])
  const control = useSlider({ range, value, label: props.label, disabled, grows: 'down' }, (at, dragStep) => {
    if (dragStep === 'release') props.onMouseUp?.()
    else onChange(Math.min(valueAt(at, range), limit))
  })
  const share = fractionOf(value, range)
  // Hiding affects the drawing alone; `limit` still holds.
  const deadZone = props.隐藏死区 ? 0 : fractionOf(死区Value, range)
  const look = { thumb: share, fill: [0, share] as [number, number], deadZone, disabled }
  return <DownwardSlider str={props.str} control={control} {...look} />
}

/** The sliders of the dead-zone and rapid-trigger settings. */
export const travelSliderSet = {
  DeadZone: makeDeadZoneSlider(Slider_死区, false),
  TopDeadZone: makeDeadZoneSlider(Slider_TopDeadzone, true),
  RT_Stab: TickSlider,
  RT_Press: SvgSlider,
  RT_Release: ReleaseSlider,
}
