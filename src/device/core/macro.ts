import type { KeyCode } from './special-key-code'

type KeyMotion = 'down' | 'up'

/** One step of a macro, whatever device plays it. */
export type MacroStep =
  /** `value` is the key's HID usage. */
  | { type: 'keyboard'; action: KeyMotion; value: number }
  | { type: 'mouse_button'; action: KeyMotion; value: KeyCode }
  | { type: 'delay'; value: number }
  | { type: 'mouse_move'; dx: number; dy: number }
