/*
 * Shows a number field between a minus and a plus button. The buttons and the arrow keys of the
 * field use the same step and report through the same onChange; the value itself is kept by the
 * parent, so nothing moves until a new one is passed in.
 */
import { nameOfStep } from '@/kit/step-name'
import { usedIf } from '@/kit/used-if'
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

/**
 * Both signs share the horizontal stroke from x = 5 to 13, and the plus adds the vertical one
 * across its middle.
 */
const signs = { minus: 'M5 9h8', plus: 'M5 9h8M9 5v8' }

interface StepButtonProps {
  /** What it changes. */
  label: string
  sign: 'minus' | 'plus'
  /**
   * Kept apart from isUsable: disabled locks the whole stepper, while at an end of the range only
   * one of the two buttons loses its use.
   */
  disabled: boolean
  /** Whether there is a step that way. */
  isUsable: boolean
  onClick: () => void
}

/** Only for the pointer: in the field the arrow keys do the same. */
function StepButton({ label, sign, disabled, isUsable, onClick }: StepButtonProps) {
  return (
    <button
      type="button"
      tabIndex={-1}
      className={css.step}
      aria-label={nameOfStep(label, sign === 'plus' ? '增加' : '减少')}
      disabled={disabled}
      {...usedIf(isUsable, onClick)}
    >
      <svg width={18} height={18} viewBox="0 0 18 18">
        <path d={signs[sign]} stroke="currentColor" strokeWidth={2} strokeLinecap="round" />
      </svg>
    </button>
  )
}

/** An exact travel in millimetres: typed, or changed by single steps. */
export function TravelStepper({ step, disabled = false, ...field }: TravelStepperProps) {
  // A step that would pass an end stops on it: with a min of 0.1 and a step of 0.1, minus takes
  // 0.15 to 0.1.
  const { label, value, min, max, onChange } = field
  return (
    <div className={css.stepper}>
      <StepButton
        label={label}
        sign="minus"
        disabled={disabled}
        isUsable={value > min}
        onClick={() => onChange(Math.max(min, value - step))}
      />
      <label className={css.field}>
        <DecimalInput {...field} step={step} disabled={disabled} />
        mm
      </label>
      <StepButton
        label={label}
        sign="plus"
        disabled={disabled}
        isUsable={value < max}
        onClick={() => onChange(Math.min(value + step, max))}
      />
    </div>
  )
}
