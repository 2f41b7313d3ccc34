import { clamp } from '@/common/clamp'
import { NumberStepperInput } from '@/kit/NumberStepperInput'
import type { NumberRange } from '@/kit/whole-number'

interface MouseNumberInputProps {
  label: string
  value: number
  range: NumberRange
  step?: (value: number) => number
  onChange: (value: number) => void
}

/** Leaves alone what the mouse holds, however far out of the range, until its user changes it. */
export function MouseNumberInput({ value, range, onChange, ...props }: MouseNumberInputProps) {
  const { min, max } = range
  return (
    <NumberStepperInput
      {...props}
      value={value}
      style={{ width: 78, marginLeft: 0 }}
      range={{ min: Math.min(min, value), max: Math.max(max, value) }}
      onChange={changed => onChange(clamp(changed, min, max))}
    />
  )
}
