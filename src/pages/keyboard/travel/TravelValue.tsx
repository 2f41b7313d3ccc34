/*
 * Shows one labelled travel as a stepper and a slider that share value, range, step and onChange,
 * so a change made in either shows in both once the parent passes the new value down.
 */
import { useStoreValue } from '@/kit/render-hooks'
import { ReleaseSlider, SvgSlider } from '@/kit/sliders'
import { getString, type TextKey } from '@/languages/strings'
import { travelPrecision } from '@/store/keys/travel'
import css from './travel.module.css'
import { TravelStepper } from './TravelStepper'

interface TravelValueProps {
  text: TextKey
  direction: 'press' | 'release'
  value: number
  min: number
  max: number
  step: number
  disabled?: boolean
  isKnown: boolean
  onChange: (value: number) => void
}

/** One travel in millimetres: dragged roughly, or set exactly. */
export function TravelValue({ text, direction, isKnown, ...value }: TravelValueProps) {
  const decimals = useStoreValue(travelPrecision)
  const Slider = direction === 'press' ? SvgSlider : ReleaseSlider
  const label = getString(text)
  // A slider cannot show a dash as the field does, so while the value is unknown it rests at the
  // minimum.
  return (
    <div role="group" aria-label={label} className={css.value} data-disabled={value.disabled}>
      <div>
        <span>{label}</span>
        <TravelStepper {...value} isKnown={isKnown} label={label} decimals={decimals} />
      </div>
      <Slider {...value} value={isKnown ? value.value : value.min} label={label} />
    </div>
  )
}
