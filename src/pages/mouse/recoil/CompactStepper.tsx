import { type CSSProperties, useState } from 'react'
import IconMinus from '~icons/mingcute/minimize-line'
import IconPlus from '~icons/mingcute/add-line'
import { nameOfStep } from '@/kit/step-name'
import type { NumberRange } from '@/kit/whole-number'
import { typedNumber } from './typed-number'
import css from './recoil.module.css'

interface CompactStepperProps {
  value: number
  range: NumberRange
  onChange: (value: number) => void
  /** What the number is. */
  label: string
  disabled?: boolean
  style?: CSSProperties
}

/** A small field for a whole number between two buttons that change it by one. */
export function CompactStepper({ value, range, onChange, label, disabled, style }: CompactStepperProps) {
  const [typed, setTyped] = useState<string>()
  const text = typed ?? `${value}`
  const take = (change = 0) => {
    setTyped(undefined)
    onChange(typedNumber(text, range, change))
  }
  const finish = () => typed !== undefined && take()
  return (
    <span className={css.stepper} style={style}>
      <button
        type="button"
        tabIndex={-1}
        aria-label={nameOfStep(label, '减少')}
        disabled={disabled}
        onClick={() => take(-1)}
      >
        <IconMinus />
      </button>
      <input
        inputMode="numeric"
        aria-label={label}
        value={text}
        disabled={disabled}
        onChange={({ target }) => setTyped(target.value)}
        onBlur={finish}
        onKeyDown={({ key }) => key === 'Enter' && finish()}
      />
      <button
        type="button"
        tabIndex={-1}
        aria-label={nameOfStep(label, '增加')}
        disabled={disabled}
        onClick={() => take(1)}
      >
        <IconPlus />
      </button>
    </span>
  )
}
