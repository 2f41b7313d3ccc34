/*
 * Edits a whole number by typing or stepping. Both ways end in commit, which rounds, bounds and
 * reports the number if it differs from the value.
 */
import { useTypedText } from '@/kit/use-typed-text'
import styles from './inputs.module.css'
import { StepButtons } from './StepButtons'
import { isNumberBegun, wholeNumberIn } from './typed-number'

interface LightSyncNumberFieldProps {
  label: string
  value: number
  onChange: (value: number) => void
  unit: string
  isHighlighted?: boolean
  min?: number
  max?: number
}

/** A whole number with its unit. */
export function LightSyncNumberField({
  label,
  value,
  onChange,
  unit,
  isHighlighted,
  min,
  max,
}: LightSyncNumberFieldProps) {
  // Text without a digit, such as a lone minus, changes nothing.
  const commit = (text: string) => {
    const number = wholeNumberIn(text, min, max)
    if (number !== undefined && number !== value) onChange(number)
  }
  // Steps start from typed text if it holds a number, else from the value, as with the buttons.
  // With max 10, a typed 12 counts as 10, and a step up stays there.
  const onStep = (direction: number, typed = '') => commit(`${(wholeNumberIn(typed, min, max) ?? value) + direction}`)
  const text = useTypedText({
    shown: `${value}`,
    accept: typed => (isNumberBegun(typed) ? typed : undefined),
    onCommit: commit,
    onStep,
  })
  return (
    <label className={styles.numberField}>
      <span>{label}</span>
      <span className={styles.number} data-highlighted={isHighlighted}>
        <input inputMode="numeric" aria-label={label} {...text} />
        {unit}
        <StepButtons onStep={onStep} />
      </span>
    </label>
  )
}
