import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { getString, type TextKey } from '@/languages/strings'
import css from './travel.module.css'
import { TravelValue } from './TravelValue'

interface ChoiceProps {
  text: TextKey
  value: boolean
  disabled?: boolean
  onChange: (isOn: boolean) => void
}

export const Choice = ({ text, ...toggle }: ChoiceProps) => (
  <label className={css.choice}>
    {getString(text)}
    <ToggleSwitch {...toggle} />
  </label>
)

interface Travel {
  text: TextKey
  value: number
  onChange: (value: number) => void
}

interface TravelPairProps {
  range: { min: number; max: number; step: number }
  press: Travel
  release: Travel
  /** Without it the release follows the press. */
  separate: ChoiceProps
  disabled: boolean
  /** False while there is no key whose travels these are. */
  isKnown: boolean
}

/** What a key does on its way down, and on its way up. */
export function TravelPair({ range, press, release, separate, disabled, isKnown }: TravelPairProps) {
  const shared = { ...range, isKnown }
  return (
    <>
      <TravelValue direction="press" {...press} {...shared} disabled={disabled} />
      <TravelValue direction="release" {...release} {...shared} disabled={disabled || !separate.value} />
      <Choice {...separate} disabled={disabled || separate.disabled} />
    </>
  )
}
