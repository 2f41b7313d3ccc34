import type { KeyAction } from '@/device/core/key-config'

/** Short key names in the order of their HID usages, each row from a first usage on. */
const keyRows: [number, string][] = [
  [4, 'A B C D E F G H I J K L M N O P Q R S T U V W X Y Z 1 2 3 4 5 6 7 8 9 0'],
  [40, 'Enter Esc Back Tab Space Minus Equal LBr RBr Bksl Hash Semi Quote Grave Comma Dot Slash Caps'],
  [58, 'F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause Ins Home PgUp Del End PgDn Right Left Down Up'],
  [83, 'NumLk NDiv NMul NSub NAdd NEnt N1 N2 N3 N4 N5 N6 N7 N8 N9 N0 NDot IsoBksl Menu Power NEqual'],
  [104, 'F13 F14 F15 F16 F17 F18 F19 F20 F21 F22 F23 F24'],
  [135, 'Ro Kana Yen Conv NConv'],
  [144, 'Lang1 Lang2'],
  [224, 'LCtl LSh LAlt LWin RCtl RSh RAlt RWin'],
]

const usages = new Map(
  keyRows.flatMap(([first, names]) => names.split(' ').map((name, i) => [name, first + i] as const)),
)

const others: Record<string, KeyAction> = {
  _: [0, 0, 0, 0],
  Fn: [10, 1, 0, 0],
  MLeft: [1, 0, 240, 0],
  MRight: [1, 0, 241, 0],
  MMiddle: [1, 0, 242, 0],
  MBack: [1, 0, 243, 0],
  MForward: [1, 0, 244, 0],
  WheelLeft: [1, 0, 245, 1],
  WheelRight: [1, 0, 245, 255],
  WheelUp: [1, 0, 249, 1],
  WheelDown: [1, 0, 249, 255],
  Dpi: [20, 0, 0, 0],
  DpiUp: [20, 0, 1, 0],
  DpiDown: [20, 0, 2, 0],
  Pair: [20, 200, 4, 0],
}

function usageOf(name: string): number {
  const usage = name === '_' ? 0 : usages.get(name)
  if (usage === undefined) throw new Error(`No key is called "${name}"`)
  return usage
}

/** Two keys fill the last two bytes, three the last three; "_" leaves one empty. */
function combination(names: string[]): KeyAction {
  const keys = names.map(usageOf)
  return keys.length === 2 ? [0, 0, ...keys] : [0, ...keys]
}

/**
 * The action that a word of a model file stands for: a key (Esc), keys together (LWin+D), a media key by its usage
 * (@E9), or the bytes themselves without trailing zeros (13,2,1).
 */
export function actionOf(word: string): KeyAction {
  if (Object.hasOwn(others, word)) return others[word]
  if (word.startsWith('@')) {
    const usage = parseInt(word.slice(1), 16)
    return [3, 0, usage & 255, usage >> 8]
  }
  if (word.includes(',')) return [...word.split(',').map(Number), 0, 0, 0].slice(0, 4)
  if (word.includes('+')) return combination(word.split('+'))
  return [0, 0, usageOf(word), 0]
}
