import { useEffect, type PointerEvent } from 'react'
import { clamp } from '@/common/clamp'
import { fractionOf } from '@/kit/slider-value'
import { makeUprightSlider, type UprightTemplate } from '@/kit/UprightSlider'
import { useSlider } from '@/kit/use-slider'
import { appStore } from '@/store/app-store'
import { travelAt } from './travel-at'
import { Slider_抬起, Slider_按下 } from './travel-templates'
import './travel-buttons.css'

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

/** Sliders for the travel at which a key actuates, and releases, with a button beside the value for each way. */
export const TravelDistanceSettings = {
  Press: makeTravelSlider(Slider_按下, false),
  Release: makeTravelSlider(Slider_抬起, true),
}
