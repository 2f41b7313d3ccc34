import type { KeyCode } from './special-key-code'

type KeyMotion = 'down' | 'up'

/** One step of a macro, whatever device plays it. */
export type MacroStep =
  /** `value` is the key's HID usage. */
  | { type: 'keyboard'; action: KeyMotion; value: number }
  | { type: 'mouse_button'; action: KeyMotion; value: KeyCode }
  | { type: 'delay'; value: number }
  | { type: 'mouse_move'; dx: number; dy: number }

/** How a family of devices stores macros. */
export interface MacroForm {
  /** Bytes that it keeps of one. */
  size: number
  /** What it counts for a millisecond after a short pointer move. */
  moveUnits: number
}
