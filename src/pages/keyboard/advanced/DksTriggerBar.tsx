import { type CSSProperties, type KeyboardEvent, type MouseEvent, useRef, useState } from 'react'
import { clamp } from '@/common/clamp'
import { useDrag } from '@/kit/use-drag'
import { getString, joined } from '@/languages/strings'
import { lengthOf, pulled, type StrokePoints, toggled } from './dks-points'
import css from './dks.module.css'

const SEGMENTS = 3
/** Segments that a hand may slip while it only presses. */
const SLIP = 0.05

const names = ['按下到触发点', '按到底', '离开底部', '抬起到触发点'] as const
const states = ['无动作', '触发', '按住至下一点', '按住并经过下一点'] as const

const pointAt = (target: EventTarget) => Number((target as Element).closest<HTMLElement>('[data-point]')?.dataset.point)

interface DksTriggerBarProps {
  /** The combination that it is for. */
  label: string
  points: StrokePoints
  disabled: boolean
  onChange: (points: StrokePoints) => void
}

/** When in the stroke a combination is pressed. A press sets a point, a pull at its bar holds the keys for longer. */
export function DksTriggerBar({ label, points, disabled, onChange }: DksTriggerBarProps) {
  const grip = useRef({ point: 0, from: NaN, isPulled: false })
  const [pull, setPull] = useState<{ point: number; length: number }>()
  const { isDragging, handlers } = useDrag(
    ({ x }, step) => {
      const { current: held } = grip
      const { point } = held
      if (step === 'press') held.from = x
      const slipped = (x - held.from) * SEGMENTS
      held.isPulled ||= points[point] > 0 && point < SEGMENTS && Math.abs(slipped) > SLIP
      const length = clamp(lengthOf(points, point) + slipped, 0, SEGMENTS - point)
      setPull(held.isPulled && step !== 'release' ? { point, length } : undefined)
      if (step !== 'release') return
      onChange(held.isPulled ? pulled(points, point, length - SLIP) : toggled(points, point))
    },
    ({ target }) => {
      grip.current = { point: pointAt(target), from: NaN, isPulled: false }
      return !disabled && grip.current.point >= 0
    },
  )
  const onKeyDown = (event: KeyboardEvent, point: number) => {
    const change = event.shiftKey && { ArrowRight: 1, ArrowLeft: -1 }[event.key]
    if (!change) return
    event.preventDefault()
    // Alone, the arrow keys lead to the other points.
    event.stopPropagation()
    if (points[point]) onChange(pulled(points, point, Math.max(lengthOf(points, point) + change, 0)))
  }
  const shownLength = (point: number) => (isDragging && pull?.point === point ? pull.length : lengthOf(points, point))
  return (
    // Without the focus, so that a typed key still goes to the combination.
    <div className={css.bar} {...handlers} onMouseDown={event => event.preventDefault()}>
      <i />
      {points.map((value, point) => (
        <button
          key={point}
          type="button"
          data-point={point}
          aria-label={joined(
            label,
            getString('，'),
            getString(names[point]),
            getString('：'),
            getString(states[value]),
          )}
          aria-pressed={value > 0}
          aria-keyshortcuts={value > 0 ? 'Shift+ArrowRight Shift+ArrowLeft' : undefined}
          disabled={disabled}
          style={{ '--point': point, '--length': shownLength(point) } as CSSProperties}
          onKeyDown={event => onKeyDown(event, point)}
          // The pointer's clicks end a drag.
          onClick={({ detail }: MouseEvent) => detail === 0 && onChange(toggled(points, point))}
        />
      ))}
    </div>
  )
}
