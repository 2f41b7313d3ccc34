import { isBuiltInAction } from '@/device/core/key-codes'
import { boardBoxes } from './board'
import { type Box, box, KNOB } from './boxes'
import { GAP } from './frame'
import { baseCode, type GridKey, isBackslash, isFunctionKey, isTypingKey } from './grid-key'
import { gridOf } from './key-grid'
import { padBoxes } from './number-pad'

/** One key of a keyboard picture, in pixels from the picture's top left corner. */
export interface LayoutEntry {
  x: number
  y: number
  width: number
  height: number
  /** A knob is drawn in three segments, each with a key code of its own. */
  type: 'key' | 'knob'
  /** The lines of its label, for keys that do not read as the key tables say. */
  displayText?: string[]
}

export interface KeyMappingUiInfo {
  width: number
  height: number
  /** By key code, in drawing order. */
  layout: Record<string, LayoutEntry>
}

interface LayoutOptions {
  /** Three codes for each knob, empty where a segment sends nothing; without a knob, volume cells are no keys. */
  knob?: readonly string[]
  /** The European version of a keyboard whose matrix holds the keys of both versions. */
  european?: boolean
  /** Keys whose cells belong to a knob or to nothing on other keyboards. */
  further?: readonly string[]
  /** Further keys that stand in a column of their own, right of all others. */
  outer?: readonly string[]
}

const PITCH = 46
const KEY_GAP = 6
/** The function row stands a little apart. */
const FUNCTION_GAP = 9
const knobSegments = [
  { x: 0, width: 17 },
  { x: 17, width: 18 },
  { x: 35, width: 17 },
]
/** A knob that nothing happens to when it is pressed has two halves. */
const knobHalves = [{ x: 0, width: 26 }, undefined, { x: 26, width: 26 }]
const KNOB_PITCH = 58

const volumeCodes = ['AudioVolumeMute', 'AudioVolumeUp', 'AudioVolumeDown']

/**
 * Keyboards without a function row keep its keys in their matrix, above Esc, which then begins the row of digits. So
 * do some without a number pad: it lacks its first column.
 */
function isSpare(key: GridKey, keys: GridKey[]): boolean {
  const find = (name: string) => keys.find(({ code }) => code === name)
  if (key.code.startsWith('Numpad')) return !find('Numpad1')
  // Elsewhere than beside Fn its code is that of some control, which no picture shows.
  if (key.code === 'AI') return key.row !== find('Fn')?.row
  const escapeRow = find('Escape')?.row ?? 0
  const isOnTop = escapeRow < (find('KeyQ')?.row ?? 0)
  return isOnTop && key.row < escapeRow ? isFunctionKey(key) || key.code === 'Backquote' : /^F\d+_/.test(key.code)
}

/** Keyboards for one hand come from larger ones: their matrix may still hold the keys of the other hand. */
const OTHER_HAND = 10

/** Small keyboards have a knob with several functions, whose cells look like keys. */
function isOnSmallKeyboard(key: GridKey, has: (code: string) => boolean): boolean {
  if (!has('KeyQ')) return !key.code.startsWith('Key')
  return has('KeyJ') || has('Enter') || isFunctionKey(key) || (isTypingKey(key) && key.column < OTHER_HAND)
}

/** The matrix may hold more than one keyboard has. */
function ownKeys(keys: GridKey[], options: LayoutOptions): GridKey[] {
  const { knob = [], european = false, further = [], outer = [] } = options
  const has = (code: string) => keys.some(key => key.code === code)
  const isFullSize = has('NumLock') && has('ScrollLock') && has('LaunchCalculator')
  const otherVersion = european ? ['Backslash'] : ['R_IntlBackslash', 'IntlBackslash']
  const left = new Set([
    ...(isFullSize ? [] : volumeCodes),
    ...(has('Backslash') && has('R_IntlBackslash') ? otherVersion : []),
  ])
  const own = keys
    .filter(key => ![...knob, ...outer].includes(key.code) && !left.has(baseCode(key.code)))
    .filter(key => further.includes(key.code) || !(isBuiltInAction(key.code) || isSpare(key, keys)))
    .filter(key => isOnSmallKeyboard(key, has))
  return own.filter((key, i) => own.findIndex(other => other.code === key.code) === i)
}

/** Places the keys of a keyboard's matrix as they stand on keyboards of its kind. */
export function generateLayout(keys: GridKey[], options: LayoutOptions = {}): KeyMappingUiInfo {
  const { knob = [], outer = [] } = options
  const own = ownKeys(keys, options)
  const knobs = Math.ceil(knob.length / knobSegments.length)
  const boxes = own.some(key => key.code === 'KeyQ') ? boardBoxes(gridOf(own), knobs) : padBoxes(own, knobs)
  return inPixels([...boxes, ...outerBoxes(outer, boxes)], knob)
}

/** A column of up to five keys stands beside the typing keys, a sixth one beside the function row. */
function outerBoxes(codes: readonly string[], boxes: Box[]): Box[] {
  const x = Math.max(...boxes.map(({ x, w }) => x + w)) + GAP
  return codes.map((code, i) => box(code, x, i + (codes.length > 5 ? 0 : 1)))
}

function knobEntries(codes: readonly string[], left: number, top: number): [string, LayoutEntry][] {
  return codes.flatMap((code, i): [string, LayoutEntry][] => {
    const segment = i % knobSegments.length
    const place = (codes[i - segment + 1] ? knobSegments : knobHalves)[segment]
    if (!code || !place) return []
    const x = left + Math.floor(i / knobSegments.length) * KNOB_PITCH + place.x
    return [[code, { x, y: top - KEY_GAP, width: place.width, height: PITCH + KEY_GAP, type: 'knob' }]]
  })
}

/** Of keys that do not read as the key tables say: beside Enter, the backslash key carries another sign. */
function labelOf(code: string, y: number): Pick<LayoutEntry, 'displayText'> | undefined {
  if (code === 'MetaRight') return { displayText: ['Win'] }
  return isBackslash(code) && y === 3 ? { displayText: ['#~'] } : undefined
}

function inPixels(boxes: Box[], knob: readonly string[]): KeyMappingUiInfo {
  const hasFunctionRow = boxes.some(({ y }) => y === 0)
  const entries = boxes.flatMap(({ code, x, y, w, h }): [string, LayoutEntry][] => {
    const left = Math.round(x * PITCH)
    const top = Math.round(y * PITCH) + (hasFunctionRow && y > 0 ? FUNCTION_GAP : 0)
    if (code === KNOB) return knobEntries(knob, left, top)
    const width = Math.round((x + w) * PITCH) - KEY_GAP - left
    const label = labelOf(code, y)
    const entry = { x: left, y: top, width, height: h * PITCH - KEY_GAP, type: 'key', ...label } as const
    return [[code, entry]]
  })
  return fromCorner(entries)
}

function fromCorner(entries: [string, LayoutEntry][]): KeyMappingUiInfo {
  const all = entries.map(([, entry]) => entry)
  const left = Math.min(...all.map(({ x }) => x))
  const top = Math.min(...all.map(({ y }) => y))
  for (const entry of all) {
    entry.x -= left
    entry.y -= top
  }
  return {
    width: Math.max(0, ...all.map(({ x, width }) => x + width)),
    height: Math.max(0, ...all.map(({ y, height }) => y + height)),
    layout: Object.fromEntries(entries),
  }
}
