import { htmlCodeMapHIDCode } from '@/device/core/key-codes'
import { digits, home, lower, upper } from '@/keys/layout/grid-key'
import { placedKeys, type WrittenRow } from '@/keys/layout/written-rows'

/** A key of a usual keyboard, in units of which a key with its gap takes 45. */
export interface KeyPosition {
  code: string
  /** The number by which key assignments name the key. */
  value: number
  x: number
  y: number
  w: number
  h: number
  /** Which of several keys with this number it is; the first one when missing. */
  index?: number
}

const functions = '@90 F1 F2 F3 F4 @290 F5 F6 F7 F8 @495 F9 F10 F11 F12'
const modifiers = 'ControlLeft:52 @55 MetaLeft:52 @110 AltLeft:52'
const right = '@455 AltRight:52 @510 Fn:52 @565 ContextMenu:52 @620 ControlRight:52'

const tall = ['NumpadAdd', 'NumpadEnter']

const positions = (rows: WrittenRow[]): KeyPosition[] =>
  placedKeys(rows, 44, 1).map(({ code, x, y, width, height }) => ({
    code,
    value: htmlCodeMapHIDCode(code)!,
    x,
    y,
    w: width,
    h: tall.includes(code) ? 87 : height,
  }))

export const fullSizeKeyLayout: readonly KeyPosition[] = positions([
  [0, `Escape ${functions} @690 PrintScreen ScrollLock Pause`],
  [
    60,
    `Backquote ${digits} Backspace:87 @690 Insert Home PageUp @840 NumLock NumpadDivide NumpadMultiply NumpadSubtract`,
  ],
  [105, `Tab:62 @65 ${upper} Backslash:67 @690 Delete End PageDown @840 Numpad7 Numpad8 Numpad9 NumpadAdd`],
  [150, `CapsLock:72 @75 ${home} Enter:102 @840 Numpad4 Numpad5 Numpad6`],
  [195, `ShiftLeft:97 @100 ${lower} ShiftRight:122 @735 ArrowUp @840 Numpad1 Numpad2 Numpad3 NumpadEnter`],
  [240, `${modifiers} @165 Space:287 ${right} @690 ArrowLeft ArrowDown ArrowRight @840 Numpad0:87 @930 NumpadDecimal`],
])

export const tenkeylessKeyLayout = fullSizeKeyLayout.filter(({ code }) => !code.startsWith('Num'))

export const compactKeyLayout: readonly KeyPosition[] = positions([
  [0, `Escape ${digits} Backspace:87 @680 Delete`],
  [45, `Tab:67 ${upper} Backslash:64 @680 PageUp`],
  [90, `CapsLock:78 ${home} Enter:98 @680 PageDown`],
  [135, `ShiftLeft:104 ${lower} ShiftRight:72 ArrowUp`],
  [180, 'ControlLeft:56 MetaLeft:56 AltLeft:56 Space:276 AltRight Fn ControlRight ArrowLeft ArrowDown ArrowRight'],
])

/** The usual keyboard nearest to a key layout of the catalog, whose name begins with its number of keys. */
export function getDeviceLayout(keyLayout = ''): readonly KeyPosition[] {
  const keys = Number(/^Common(\d+)/.exec(keyLayout)?.[1])
  if (keys >= 59 && keys < 73) return compactKeyLayout
  return keys >= 73 && keys < 95 ? tenkeylessKeyLayout : fullSizeKeyLayout
}
