import { type KeyboardEvent, useRef } from 'react'
import { usePressOutside } from '@/kit/pointer-hooks'
import { frameLoop } from '@/kit/render-hooks'
import { useOnProfile } from '../use-on-profile'
import { decimalOf, typedDecimal } from './decimal-text'

interface DecimalInputProps {
  value: number
  min: number
  max: number
  decimals: number
  /** What an arrow key adds or takes away. */
  step: number
  label: string
  disabled?: boolean
  /** False while there is nothing that has the value. */
  isKnown: boolean
  onChange: (value: number) => void
}

/**
 * A field for a travel in millimetres. A typed number counts once the field is left; Escape takes it back, and the arrow
 * keys step on from it.
 */
export function DecimalInput({ value, label, disabled, isKnown, step, onChange, ...range }: DecimalInputProps) {
  const field = useRef<HTMLInputElement>(null)
  const [typed, setTyped] = useOnProfile<string | undefined>(undefined)
  const shown = typed ?? (isKnown ? value.toFixed(range.decimals) : '–')
  const finish = () => {
    const number = decimalOf(typed ?? '', range)
    if (number !== undefined) onChange(number)
    setTyped(undefined)
  }
  const onKeyDown = (event: KeyboardEvent) => {
    const { key } = event
    if (key === 'Enter') finish()
    if (key === 'Escape') setTyped(undefined)
    const change = { ArrowUp: step, ArrowDown: -step }[key]
    if (!change) return
    // The cursor would jump to an end of the text.
    event.preventDefault()
    setTyped(undefined)
    onChange(decimalOf(`${(decimalOf(typed ?? '', range) ?? value) + change}`, range)!)
    // The next key steps on from what came of this one.
    frameLoop.redrawAtOnce()
  }
  // A press on a key selects it before the field is left, and what was typed is for the keys selected until then.
  usePressOutside(field, typed !== undefined, () => field.current!.blur())
  return (
    <input
      ref={field}
      inputMode="decimal"
      aria-label={label}
      disabled={disabled}
      value={shown}
      onFocus={event => event.currentTarget.select()}
      onChange={event => setTyped(typedDecimal(shown, event.target.value, range))}
      onBlur={finish}
      onKeyDown={onKeyDown}
    />
  )
}
