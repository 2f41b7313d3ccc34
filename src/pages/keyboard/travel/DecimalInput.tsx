import { type KeyboardEvent, useState } from 'react'
import { decimalOf, typedDecimal } from './decimal-text'

interface DecimalInputProps {
  value: number
  min: number
  max: number
  decimals: number
  label: string
  disabled?: boolean
  onChange: (value: number) => void
}

const leaveOnEnter = (event: KeyboardEvent<HTMLInputElement>) => event.key === 'Enter' && event.currentTarget.blur()

/** A field for a travel in millimetres. What is typed counts once the field is left. */
export function DecimalInput({ value, label, disabled, onChange, ...range }: DecimalInputProps) {
  const [typed, setTyped] = useState<string>()
  const shown = typed ?? value.toFixed(range.decimals)
  const finish = () => {
    if (typed !== undefined) onChange(decimalOf(typed, range))
    setTyped(undefined)
  }
  return (
    <input
      inputMode="decimal"
      aria-label={label}
      disabled={disabled}
      value={shown}
      onFocus={event => event.currentTarget.select()}
      onChange={event => setTyped(typedDecimal(shown, event.target.value, range))}
      onBlur={finish}
      onKeyDown={leaveOnEnter}
    />
  )
}
