import { type KeyboardEvent, useLayoutEffect, useRef, useState } from 'react'
import { useWheel } from '@/kit/use-wheel'
import css from './cells.module.css'
import type { ValueRules } from './typed-values'

interface CellFieldProps {
  label: string
  value: number
  rules: ValueRules
  /** Of a pointer move: X stands above Y. */
  axis?: 'X' | 'Y'
  /** The field is left; with the old value if that was with Escape. */
  onCommit: (value: number) => void
  /** Where Tab leads; else out of the cell. */
  onNext?: () => void
}

const steps: Record<string, number> = { ArrowUp: 1, ArrowDown: -1 }

/** Edits a number of an event where it stands. */
export function CellField({ label, value, rules, axis, onCommit, onNext }: CellFieldProps) {
  const field = useRef<HTMLInputElement>(null)
  const [text, setText] = useState(`${value}`)
  const isGivenUp = useRef(false)
  const { step } = rules
  useLayoutEffect(() => field.current!.select(), [])
  const turn = ({ deltaY }: WheelEvent) => {
    field.current!.focus()
    setText(text => step!(text, deltaY < 0 ? 1 : -1))
  }
  useWheel(field, turn, step !== undefined)
  const onKeyDown = (event: KeyboardEvent<HTMLInputElement>) => {
    if (event.key === 'Enter' || event.key === 'Escape') {
      isGivenUp.current = event.key === 'Escape'
      // Else it would press the cell that gets the focus.
      event.preventDefault()
      event.currentTarget.closest('div')!.querySelector('button')!.focus()
    } else if (event.key === 'Tab' && !event.shiftKey && onNext) {
      event.preventDefault()
      onCommit(rules.valueOf(text))
      onNext()
    } else if (step && event.key in steps) {
      event.preventDefault()
      setText(step(text, steps[event.key]))
    }
  }
  return (
    <label className={css.field} data-axis={axis}>
      {axis}
      <input
        ref={field}
        autoFocus
        inputMode="numeric"
        aria-label={label}
        value={text}
        onChange={({ target }) => setText(rules.fit(target.value))}
        onKeyDown={onKeyDown}
        onBlur={() => onCommit(isGivenUp.current ? value : rules.valueOf(text))}
      />
    </label>
  )
}
