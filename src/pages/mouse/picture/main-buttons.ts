import type { MouseButtonSide } from '@/device/core/mouse-settings'
import { KeyCode } from '@/device/core/special-key-code'
import type { MouseLayoutRecord } from './mouse-layouts'

/** The middle of a main button's spot, in pixels of the picture. */
export function middleOf({ mouselayout, radius }: MouseLayoutRecord, side: MouseButtonSide) {
  const code = side === 'left' ? KeyCode.Left : KeyCode.Right
  const { x, y } = mouselayout.find(({ value }) => value === code)!
  return { x: x + radius / 2, y: y + radius / 2 }
}
