import type { KeyboardEvent, PointerEvent } from 'react'
import { frameLoop } from './render-hooks'
import { fractionOf, keyedValue, type Scale } from './slider-value'
import { type DragStep, useDrag } from './use-drag'

interface Slider {
  range: Scale
  value: number
  /** What it sets, where no label says so. */
  label?: string
  disabled?: boolean
  /** Which way the value grows. */
  grows?: 'right' | 'up' | 'down'
  /** Can refuse a press; a slider that is disabled refuses them all. */
  accepts?: (event: PointerEvent<HTMLElement>) => boolean
}

/**
 * What a slider is besides its drawing: dragged by the pointer, moved by the arrow keys, and named to screen readers.
 * `onSlide` gets the wanted place, from 0 at the least value to 1; a key counts as a press and its release.
 */
export function useSlider(
  { range, value, label, disabled = false, grows = 'right', accepts = () => !disabled }: Slider,
  onSlide: (share: number, step: DragStep) => void,
) {
  const shareAt = ({ x, y }: { x: number; y: number }) => ({ right: x, up: 1 - y, down: y })[grows]
  const { isDragging, handlers } = useDrag((position, step) => onSlide(shareAt(position), step), accepts)
  const onKeyDown = (event: KeyboardEvent) => {
    const wanted = disabled ? undefined : keyedValue(event.key, value, range)
    if (wanted === undefined) return
    event.preventDefault()
    onSlide(fractionOf(wanted, range), 'press')
    onSlide(fractionOf(wanted, range), 'release')
    // The next key counts from what came of this one, which its page may have limited.
    frameLoop.redrawAtOnce()
  }
  const props = {
    role: 'slider',
    tabIndex: disabled ? -1 : 0,
    'aria-label': label,
    'aria-orientation': grows === 'right' ? undefined : ('vertical' as const),
    'aria-valuemin': range.min,
    'aria-valuemax': range.max,
    'aria-valuenow': value,
    'aria-disabled': disabled || undefined,
    onKeyDown,
    ...handlers,
  }
  return { isDragging, props }
}
