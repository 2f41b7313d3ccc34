/*
 * Edits a whole number by typing or by steps of one. Typed text, steps from the field and clicks
 * on the two buttons all pass through one function, which has the number worked out within the
 * range and hands it to the owner. The value itself stays with the owner.
 */
import type { CSSProperties } from 'react'
import IconMinus from '~icons/mingcute/minimize-line'
import IconPlus from '~icons/mingcute/add-line'
import { nameOfStep } from '@/kit/step-name'
import { useTypedText } from '@/kit/use-typed-text'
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
  // A click passes no text, so the step starts from the current value: at 5, minus hands over '5'
  // and -1. A typed commit is a step of 0 from the text.
  const onStep = (change: number, typed = `${value}`) => onChange(typedNumber(typed, range, change))
  const text = useTypedText({ shown: `${value}`, onCommit: typed => onStep(0, typed), onStep })
  // Both buttons are left out of the tab order, so a long table of these fields takes one tab stop
  // per number.
  return (
    <span className={css.stepper} style={style}>
      <button
        type="button"
        tabIndex={-1}
        aria-label={nameOfStep(label, '减少')}
        disabled={disabled}
        onClick={() => onStep(-1)}
      >
        <IconMinus />
      </button>
      <input inputMode="numeric" aria-label={label} disabled={disabled} {...text} />
      <button
        type="button"
        tabIndex={-1}
        aria-label={nameOfStep(label, '增加')}
        disabled={disabled}
        onClick={() => onStep(1)}
      >
        <IconPlus />
      </button>
    </span>
  )
}
