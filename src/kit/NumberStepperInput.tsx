/*
 * The owner holds the number; this field proposes new ones through `onChange`, from three sources:
 * committed text, a step by an arrow button or from `useTypedText`, and a value that its range
 * doesn't allow.
 */
import { useEffect, type CSSProperties } from 'react'
import styles from './number.module.css'
import { nameOfStep } from './step-name'
import { useTypedText } from './use-typed-text'
import { committedNumber, steppedNumber, type NumberRange } from './whole-number'

interface NumberStepperInputProps {
  value: number
  /** What the number is. */
  label: string
  onChange: (value: number) => void
  range?: NumberRange
  /** Where larger numbers have larger steps, that of each number. */
  step?: number | ((value: number) => number)
  disabled?: boolean
  /** Left margin. */
  left?: number
  style?: CSSProperties
}

/** A field for whole numbers; a typed one counts once the field is left. */
export function NumberStepperInput({
  value,
  label,
  onChange,
  range,
  step = 1,
  disabled,
  left,
  style,
}: NumberStepperInputProps) {
  const stepAt = (number: number) => (typeof step === 'function' ? step(number) : step)
  // Depends on the two limits, not on the range object, so an equal range made anew at each render
  // doesn't run it again.
  useEffect(() => {
    const nearest = steppedNumber(`${value}`, 0, range)
    if (range && nearest !== value) onChange(nearest)
  }, [value, range?.min, range?.max])
  // The step may depend on the number, so the text is first read with a change of 0 to find which
  // step applies there.
  const numberIn = (text = '') => committedNumber(text, range, stepAt(steppedNumber(text, 0)))
  const onStep = (direction: number, typed?: string) => {
    const from = numberIn(typed) ?? value
    // The step is that of the starting number in both directions: if it is 5 at 20, up asks for +5
    // and down for -5.
    onChange(steppedNumber(`${from}`, direction * stepAt(from), range))
  }
  const onCommit = (typed: string) => {
    const number = numberIn(typed)
    if (number !== undefined) onChange(number)
  }
  const text = useTypedText({ shown: `${value}`, onCommit, onStep })
  const arrow = (sign: string, name: '增加' | '减少', direction: number) => (
    <button
      type="button"
      tabIndex={-1}
      aria-label={nameOfStep(label, name)}
      disabled={disabled}
      onClick={() => onStep(direction)}
    >
      {sign}
    </button>
  )
  return (
    <div className={styles.number} style={{ marginLeft: left, ...style }}>
      <input inputMode="numeric" aria-label={label} disabled={disabled} {...text} />
      {arrow('▲', '增加', 1)}
      {arrow('▼', '减少', -1)}
    </div>
  )
}
