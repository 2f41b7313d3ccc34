import { usedIf } from '@/kit/used-if'
import { getString } from '@/languages/strings'
import { DecimalInput } from './DecimalInput'
import css from './TravelStepper.module.css'

interface TravelStepperProps {
  label: string
  value: number
  min: number
  max: number
  step: number
  decimals: number
  disabled?: boolean
  isKnown: boolean
  onChange: (value: number) => void
}

const signs = { minus: 'M5 9h8', plus: 'M5 9h8M9 5v8' }

interface StepButtonProps {
  sign: 'minus' | 'plus'
  disabled: boolean
  /** Whether there is a step that way. */
  isUsable: boolean
  onClick: () => void
}

function StepButton({ sign, disabled, isUsable, onClick }: StepButtonProps) {
  const label = getString(sign === 'plus' ? '增加' : '减少')
  return (
    <button type="button" className={css.step} aria-label={label} disabled={disabled} {...usedIf(isUsable, onClick)}>
      <svg width={18} height={18} viewBox="0 0 18 18">
        <path d={signs[sign]} stroke="currentColor" strokeWidth={2} strokeLinecap="round" />
      </svg>
    </button>
  )
}

/** An exact travel in millimetres: typed, or changed by single steps. */
export function TravelStepper({ step, disabled = false, ...field }: TravelStepperProps) {
  const { value, min, max, onChange } = field
  return (
    <div className={css.stepper}>
      <StepButton
        sign="minus"
        disabled={disabled}
        isUsable={value > min}
        onClick={() => onChange(Math.max(min, value - step))}
      />
      <label className={css.field}>
        <DecimalInput {...field} disabled={disabled} />
        mm
      </label>
      <StepButton
        sign="plus"
        disabled={disabled}
        isUsable={value < max}
        onClick={() => onChange(Math.min(value + step, max))}
      />
    </div>
  )
}
