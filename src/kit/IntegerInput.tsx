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

/** A wide field for a whole number. What is typed counts once the field is left; what is no number counts as the least. */
export function IntegerInput({ value, onChange, min = 0, max, unit, label, width = 368 }: IntegerInputProps) {
  const [typed, setTyped] = useState<string>()
  const finish = () => {
    if (typed === undefined) return
    setTyped(undefined)
    onChange(committedNumber(typed || `${min}`, { min, max: max ?? Infinity }))
  }
  return (
    <label className={styles.integer} style={{ width }}>
      <input
        inputMode="numeric"
        aria-label={label}
        placeholder={max === undefined ? `${min}+` : `${min}-${max}`}
        value={typed ?? value}
        onChange={({ target }) => /^\d*$/.test(target.value) && setTyped(target.value)}
        onBlur={finish}
        onKeyDown={({ key }) => key === 'Enter' && finish()}
      />
      {unit}
    </label>
  )
}
