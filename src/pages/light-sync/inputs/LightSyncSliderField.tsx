/*
 * Keeps a slider and a text field on the same bounded value. The slider reports its number
 * directly; typed text and steps are first brought to a step within the range.
 */
import type { CSSProperties } from 'react'
import { fractionOf, valueAt } from '@/kit/slider-value'
import { useTypedText } from '@/kit/use-typed-text'
import styles from './inputs.module.css'
import { StepButtons } from './StepButtons'
import { decimalsOf, isNumberBegun, steppedNumberIn } from './typed-number'

interface LightSyncSliderFieldProps {
  label: string
  value: number
  onChange: (value: number) => void
  disabled?: boolean
  suffix?: string
  min?: number
  max?: number
  step?: number
}

/** A bounded number, to be drawn or typed. */
export function LightSyncSliderField({ label, value, onChange, disabled, ...props }: LightSyncSliderFieldProps) {
  const { suffix = '', min = 0, max = 100, step = 1 } = props
  const range = { min, max, step }
  // Going to a fraction and back does both bounding and snapping: from 5 in a range of 0 to 5, a
  // step up asks for 5.05 and gets 5 again.
  const onStep = (direction: number, typed = '') => {
    const from = steppedNumberIn(typed, range) ?? value
    onChange(valueAt(fractionOf(from + direction * step, range), range))
  }
  // Shows as many decimals as the step has, so that the width stays even: with a step of 0.05, 0.3
  // reads 0.30.
  const text = useTypedText({
    shown: value.toFixed(decimalsOf(step)),
    accept: typed => (isNumberBegun(typed) ? typed : undefined),
    onCommit(typed) {
      const number = steppedNumberIn(typed, range)
      if (number !== undefined && number !== value) onChange(number)
    },
    onStep,
  })
  return (
    <div className={styles.sliderField} role="group" aria-label={label}>
      <span>{label}</span>
      <input
        type="range"
        aria-label={label}
        {...{ min, max, step, value, disabled }}
        style={{ '--filled': `${fractionOf(value, range) * 100}%` } as CSSProperties}
        onChange={event => onChange(Number(event.target.value))}
      />
      <span className={styles.number}>
        <input inputMode="decimal" aria-label={label} disabled={disabled} {...text} />
        {suffix}
        <StepButtons disabled={disabled} onStep={onStep} />
      </span>
    </div>
  )
}
