/*
 * Keeps what is being typed apart from the number that the owner holds: `useTypedText` gets the
 * shown value, a test for typed text and a commit step, and only the commit reaches `onChange`.
 */
import styles from './number.module.css'
import { useTypedText } from './use-typed-text'
import { committedNumber } from './whole-number'

interface IntegerInputProps {
  value: number
  onChange: (value: number) => void
  min?: number
  max?: number
  unit?: string
  label?: string
  width?: number
}

/** A wide field for a whole number. A typed one counts once the field is left. */
export function IntegerInput({ value, onChange, min = 0, max, unit, label, width = 368 }: IntegerInputProps) {
  const text = useTypedText({
    shown: `${value}`,
    // Digits alone or an empty text pass; `-5` and `1.5` give undefined.
    accept: typed => (/^\d*$/.test(typed) ? typed : undefined),
    onCommit(typed) {
      const number = committedNumber(typed, { min, max: max ?? Infinity })
      // Undefined means that the text gave no number; the owner then hears nothing.
      if (number !== undefined) onChange(number)
    },
  })
  return (
    <label className={styles.integer} style={{ width }}>
      <input
        inputMode="numeric"
        aria-label={label}
        placeholder={max === undefined ? `${min}+` : `${min}-${max}`}
        {...text}
      />
      {unit}
    </label>
  )
}
