import { type CompositionEvent, type ReactNode, useRef } from 'react'

interface LimitedFieldProps {
  label: ReactNode
  value: string
  /** What the field takes of a new text. `before` is the one that it replaces. */
  fit: (text: string, before: string) => string
  onChange: (value: string) => void
  isMultiline?: boolean
  placeholder?: string
  /** The id of what is said to be wrong with the text. */
  mistakeId?: string
}

/** A text field with a limit. What an input method composes is measured when it is done. */
export function LimitedField({ label, value, fit, onChange, isMultiline, placeholder, mistakeId }: LimitedFieldProps) {
  const before = useRef(value)
  const Field = isMultiline ? 'textarea' : 'input'
  return (
    <label>
      {label}
      <Field
        value={value}
        rows={isMultiline ? 4 : undefined}
        placeholder={placeholder}
        aria-invalid={mistakeId !== undefined}
        aria-describedby={mistakeId}
        onCompositionStart={() => void (before.current = value)}
        onCompositionEnd={({ currentTarget }: CompositionEvent<HTMLInputElement & HTMLTextAreaElement>) =>
          onChange(fit(currentTarget.value, before.current))
        }
        onChange={({ target, nativeEvent }) =>
          onChange((nativeEvent as InputEvent).isComposing ? target.value : fit(target.value, value))
        }
      />
    </label>
  )
}
