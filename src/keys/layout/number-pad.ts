import { type Box, box, knobsAt, placeIn } from './boxes'
import type { GridKey } from './grid-key'

const numpadRows = [
  'NumLock NumpadDivide NumpadMultiply NumpadSubtract',
  'Numpad7 Numpad8 Numpad9 NumpadAdd',
  'Numpad4 Numpad5 Numpad6',
  'Numpad1 Numpad2 Numpad3 NumpadEnter',
  'Numpad0 - NumpadDecimal',
]

/** The number pad with its left edge at `x`. The right arrow may take the place below its first column. */
export function numpadBoxes(keys: GridKey[], x: number, besideArrow = false): Box[] {
  return keys.flatMap(key => {
    const place = placeIn(numpadRows, key)
    if (!place) return []
    const height = ['NumpadAdd', 'NumpadEnter'].includes(key.code) ? 2 : 1
    const isZero = key.code === 'Numpad0'
    const shift = isZero && besideArrow ? 1 : 0
    return box(key.code, x + place.column + shift, place.row + 1, isZero ? 2 - shift : 1, height)
  })
}

/** A number pad, with its further keys in rows above it. */
export function padBoxes(keys: GridKey[], knobs: number): Box[] {
  const numpad = numpadBoxes(keys, 0)
  const isPlaced = ({ code }: GridKey) => numpad.some(placed => placed.code === code)
  const lastColumn = Math.max(...keys.filter(isPlaced).map(key => key.column))
  const others = keys.filter(key => !isPlaced(key) && key.column <= lastColumn)
  const rows = Math.ceil(others.length / 4)
  const above = others.map(({ code }, i) => box(code, i % 4, Math.floor(i / 4) + 1 - rows))
  const knobColumn = others.length % 4 ? 3 : 4
  return [...above, ...numpad, ...knobsAt(knobs, knobColumn, 1 - rows)]
}
