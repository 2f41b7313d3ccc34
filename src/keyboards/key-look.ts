import { numToUiColor } from '@/device/codec/colours'
import { keyLegendTableForLanguage } from '@/keys/key-label-tables'
import { baseCode, isBackslash } from '@/keys/layout/grid-key'
import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import { getString, type TextKey } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import type { AssignmentStatus, KeyStatus } from '@/store/keys/key-status'

/** What a page tells of a key. What it leaves out is as on a key without anything special. */
export interface KeyLook {
  /** What lies over the key because of its assignment. Its frame still shows whether it is selected. */
  status?: AssignmentStatus
  /** For keys that are marked without being selected in the store. */
  isSelected?: boolean
  /** For pictures that marks would only blur. */
  hidesSelection?: boolean
  /** One line for each line break. */
  legend?: string
  /** Its switch. */
  badge?: { number: number; color: string; name: string }
  /** Its travels in millimetres, as texts. */
  travels?: KeyTravels
  /** Fills the face of a key in colours, 0xRRGGBB: from its top, down to this share of it. */
  color?: number
  opacity?: number
  share?: number
}

export interface KeyTravels {
  travelPress: string
  travelLift?: string
  rtPress?: string
  rtLift?: string
}

/** A key with all that its drawing shows. */
export interface DrawnKey extends Omit<KeyLook, 'status'> {
  status: KeyStatus
  /** Whether it is selected or under the pointer; a key with an assignment keeps its own status then. */
  mark: KeyStatus
  legend: string
}

const travelNames: Record<keyof KeyTravels, TextKey> = {
  travelPress: '按下行程',
  travelLift: '抬起行程',
  rtPress: '按下灵敏度',
  rtLift: '抬起灵敏度',
}

/** What is seen of a key, in words: its legend, its tip, its switch, its travels, and its colour unless it has none. */
export function spokenKey(
  { legend, badge, travels, color }: Omit<DrawnKey, 'status' | 'mark'>,
  tip?: { text: string; needsFn: boolean },
): string {
  const colon = getString('：')
  const name = `${tip?.needsFn ? 'Fn + ' : ''}${legend.replaceAll('\n', ' ')}`
  const figures = Object.entries(travels ?? {}).map(
    ([travel, length]) => `${getString(travelNames[travel as keyof KeyTravels])}${colon}${length} mm`,
  )
  const told = [tip ? `${name}${colon}${tip.text}` : name, ...(badge ? [badge.name] : []), ...figures]
  if (color) told.push(numToUiColor(color))
  return told.join(getString('，'))
}

const SMALL_KEY = 60

/** A small key that shows its switch or its travels too has room for one line. */
export function legendOf(code: string, entry: LayoutEntry, language: string, isCrowded: boolean): string {
  const hasOneLine = isCrowded && Math.max(entry.width, entry.height) < SMALL_KEY
  const table = keyLegendTableForLanguage(language, !hasOneLine)
  // Only the English tables lack the sign that this key has beside Enter.
  if (isBackslash(code)) return (language.startsWith('english') && entry.displayText?.[0]) || table.Backslash
  const legend = entry.displayText?.join(hasOneLine ? ' ' : '\n') || (table[code] ?? table[baseCode(code)] ?? code)
  const isLongNumpadName = code.startsWith('Num') && legend.length > 8 && !legend.includes('\n')
  const half = Math.ceil(legend.length / 2)
  return isLongNumpadName ? `${legend.slice(0, half)}\n${legend.slice(half)}` : legend
}

/** `mark` is that of the store, for keys of the device in view. */
export function drawnKeyOf(
  store: AppStore,
  code: string,
  entry: LayoutEntry,
  look: KeyLook,
  mark: KeyStatus,
): DrawnKey {
  if (look.hidesSelection && mark.startsWith('selected')) mark = mark === 'selected' ? 'default' : 'hovered'
  const ownMark = look.isSelected ? (mark === 'hovered' ? 'selected_hovered' : 'selected') : mark
  return {
    ...look,
    mark: ownMark,
    status: mark === 'invalid' ? mark : (look.status ?? ownMark),
    legend: look.legend ?? legendOf(code, entry, store.keyboardLanguage, Boolean(look.badge || look.travels)),
  }
}
