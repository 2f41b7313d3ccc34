/** Where a key stands in the keyboard's matrix. */
export interface GridKey {
  code: string
  column: number
  row: number
}

/** The usual places of the typing keys, below those of the function keys. */
export const standardRows = [
  'Escape F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12',
  'Backquote Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal IntlYen Backspace',
  'Tab KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight Backslash',
  'CapsLock KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote R_IntlBackslash Enter',
  'ShiftLeft IntlBackslash KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash IntlRo ShiftRight',
  'ControlLeft MetaLeft AltLeft NonConvert Space Convert KanaMode AltRight Fn ContextMenu MetaRight ControlRight',
].map(row => row.split(' '))

const typingCodes = new Set(['Escape', ...standardRows.slice(1).flat()])

/** A keyboard may have two keys of one code; the second one's name ends so. */
export const baseCode = (code: string) => code.replace(/_index1$/, '')
export const isCopy = ({ code }: GridKey) => baseCode(code) !== code

export const isFunctionKey = ({ code }: GridKey) => /^F([1-9]|1[0-2])$/.test(code)
export const isNumpadKey = ({ code }: GridKey) => code.startsWith('Num')
export const isTypingKey = ({ code }: GridKey) => typingCodes.has(baseCode(code))
/** Which of its two codes the backslash key has is up to the keyboard. */
export const isBackslash = (code: string) => ['Backslash', 'R_IntlBackslash'].includes(baseCode(code))
