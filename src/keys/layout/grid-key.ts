/** Where a key stands in the keyboard's matrix. */
export interface GridKey {
  code: string
  column: number
  row: number
}

/** What the rows of every full keyboard have in common; the keys at their ends differ. */
export const functions = 'Escape F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12'
export const digits = 'Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal'
export const upper = 'KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight'
export const home = 'KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote'
export const lower = 'KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash'

/** The usual places of the typing keys, below those of the function keys. */
export const standardRows = [
  functions,
  `Backquote ${digits} IntlYen Backspace`,
  `Tab ${upper} Backslash`,
  `CapsLock ${home} R_IntlBackslash Enter`,
  `ShiftLeft IntlBackslash ${lower} IntlRo ShiftRight`,
  'ControlLeft MetaLeft AltLeft NonConvert Space Convert KanaMode AltRight Fn AI ContextMenu MetaRight ControlRight',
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
