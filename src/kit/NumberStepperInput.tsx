import { useEffect, useState, type CSSProperties } from 'react'
import styles from './number.module.css'
import { nameOfStep } from './step-name'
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
  const [typed, setTyped] = useState<string>()
  const text = typed ?? `${value}`
  const stepAt = (number: number) => (typeof step === 'function' ? step(number) : step)
  const shown = steppedNumber(text, 0)
  useEffect(() => {
    const nearest = steppedNumber(`${value}`, 0, range)
    if (range && nearest !== value) onChange(nearest)
  }, [value, range?.min, range?.max])
  const take = (changed?: number) => {
    setTyped(undefined)
    if (changed !== undefined) onChange(changed)
  }
  const arrow = (sign: string, name: '增加' | '减少', change: number) => (
    <button
      type="button"
      tabIndex={-1}
      aria-label={nameOfStep(label, name)}
      disabled={disabled}
      onClick={() => take(steppedNumber(text, change, range))}
    >
      {sign}
    </button>
  )
  const finish = () => typed !== undefined && take(committedNumber(text, range, stepAt(shown)))
  return (
    <div className={styles.number} style={{ marginLeft: left, ...style }}>
      <input
        inputMode="numeric"
        aria-label={label}
        value={text}
        disabled={disabled}
        onChange={event => setTyped(event.target.value)}
        onBlur={finish}
        onKeyDown={({ key }) => key === 'Enter' && finish()}
      />
      {arrow('▲', '增加', stepAt(shown))}
      {arrow('▼', '减少', -stepAt(shown))}
    </div>
  )
}
