import { useEffect, useState, type PointerEvent } from 'react'
import { clamp } from '@/common/clamp'
import { appStore } from '@/store/app-store'
import {
  slider,
  slider2,
  Slider_TopDeadzone,
  Slider_上下,
  Slider_抬起,
  Slider_按下,
  Slider_死区,
} from '@/templates/sliders'
import { makeValueSlider, TickSlider } from './ValueSlider'
import { fractionOf, travelAt, valueAt } from './slider-value'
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
  onMouseUp?: () => void
}

/** `growsDown`: the value counts from the top of the rail; otherwise from its bottom. */
function makeDeadZoneSlider(template: UprightTemplate, growsDown: boolean) {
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
  const limit = max - 死区Value
  useEffect(() => {
    if (value > limit) onChange(limit)
  }, [死区Value])
  const control = useSlider({ range, value, label: props.label, disabled, grows: 'down' }, (at, dragStep) => {
    if (dragStep === 'release') props.onMouseUp?.()
    else onChange(Math.min(valueAt(at, range), limit))
  })
  const share = fractionOf(value, range)
  const deadZone = props.隐藏死区 ? 0 : fractionOf(死区Value, range)
  const look = { thumb: share, fill: [0, share] as [number, number], deadZone, disabled }
  return <DownwardSlider str={props.str} control={control} {...look} />
}

interface TravelSliderProps {
  min?: number
  max?: number
  step?: number
  travelDistance: number
  deadzone?: number
  topDeadzone?: number
  隐藏死区?: boolean
  str?: string
  label?: string
  disabled?: boolean
  /** `final` is true once, when the drag ends. */
  onChange: (value: number, final: boolean) => void
  onIncreaseButtonClick?: () => void
  onDecreaseButtonClick?: () => void
}

/** Nobody has picked keys yet: the keyboard drawing asks for them. */
function askForKeys(): void {
  if (!appStore.当前选中按键_多键.length || !appStore.当前选中按键_单键) appStore.isHighlightKeyboard = true
}

const pressedButton = (event: PointerEvent) => (event.target as Element).closest('.slider-button')?.id

function makeTravelSlider(template: UprightTemplate, fillsBelow: boolean) {
  const Slider = makeUprightSlider(template)
  return function TravelSlider({
    min = 0,
    max = 3.3,
    step = 0.01,
    deadzone = 0,
    str = '',
    ...props
  }: TravelSliderProps) {
    const { travelDistance, disabled, onChange } = props
    const range = { min, max, step }
    const limit = max - deadzone
    useEffect(() => {
      if (travelDistance > limit) onChange(limit, false)
    }, [deadzone])
    const accepts = (event: PointerEvent) => {
      const button = pressedButton(event)
      if (disabled) askForKeys()
      else if (button === '#button_increase') props.onIncreaseButtonClick?.()
      else if (button === '#button_decrease') props.onDecreaseButtonClick?.()
      return !disabled && !button
    }
    const slider = { range, value: travelDistance, label: props.label, disabled, accepts, grows: 'down' as const }
    const control = useSlider(slider, (at, dragStep) => {
      appStore.state_行程设置.is滚动行程滚轮 = dragStep === 'move'
      onChange(travelAt(at, range, dragStep === 'move' ? max : limit), dragStep === 'release')
    })
    // A thumb at the very top would stand above the first mark of the scale.
    const share = Math.max(fractionOf(clamp(travelDistance, min, max), range), 0.1 / max)
    const fill: [number, number] = fillsBelow ? [share, 1] : [0, share]
    const deadZone = props.隐藏死区 ? 0 : fractionOf(deadzone, range)
    const look = { thumb: share, fill, deadZone, disabled, str }
    return <Slider control={control} {...look} />
  }
}

/** The sliders of the travel, dead-zone and rapid-trigger settings. */
export const travelSliderSet = {
  TravelDistanceSettings: {
    Press: makeTravelSlider(Slider_按下, false),
    Release: makeTravelSlider(Slider_抬起, true),
  },
  DeadZone: makeDeadZoneSlider(Slider_死区, false),
  TopDeadZone: makeDeadZoneSlider(Slider_TopDeadzone, true),
  RT_Stab: TickSlider,
  RT_Press: makeValueSlider(slider),
  RT_Release: makeValueSlider(slider2),
}

export const SvgSlider = travelSliderSet.RT_Press
