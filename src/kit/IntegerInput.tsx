import { useState } from 'react'
import styles from './number.module.css'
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
  const [typed, setTyped] = useState<string>()
  const finish = () => {
    const number = committedNumber(typed ?? '', { min, max: max ?? Infinity })
    if (number !== undefined) onChange(number)
    setTyped(undefined)
  }
  const take = (text: string) => /^\d*$/.test(text) && setTyped(text)
  return (
    <label className={styles.integer} style={{ width }}>
      <input
        inputMode="numeric"
        aria-label={label}
        placeholder={max === undefined ? `${min}+` : `${min}-${max}`}
        value={typed ?? value}
        onChange={({ target }) => take(target.value.normalize('NFKC'))}
        onBlur={finish}
        onKeyDown={({ key }) => key === 'Enter' && finish()}
      />
      {unit}
    </label>
  )
}
