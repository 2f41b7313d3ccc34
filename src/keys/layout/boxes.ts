import type { GridKey } from './grid-key'

/** A key's place in units of one key: x from the left edge, y by rows. */
export interface Box {
  code: string
  x: number
  y: number
  w: number
  h: number
}

export const box = (code: string, x: number, y: number, w = 1, h = 1): Box => ({ code, x, y, w, h })

/** Keys side by side from `x` on. */
export function flow(keys: GridKey[], x: number, y: number, widthOf = (_key: GridKey, _i: number) => 1): Box[] {
  return keys.map((key, i) => {
    const w = widthOf(key, i)
    x += w
    return box(key.code, x - w, y, w)
  })
}

export const KNOB = 'knob'
/** A round knob is a little wider than a key. */
const KNOB_WIDTH = 58 / 46
/** The keyboard's knobs, side by side; none for a keyboard without. */
export const knobsAt = (count: number, x: number, y: number): Box[] =>
  count ? [box(KNOB, x, y, count * KNOB_WIDTH)] : []

export const overlap = (a: Box, b: Box) => a.x < b.x + b.w && b.x < a.x + a.w && a.y < b.y + b.h && b.y < a.y + a.h

/** Finds a key among rows of codes, where "-" is an empty place. */
export function placeIn(rows: string[], { code }: GridKey): { column: number; row: number } | undefined {
  const row = rows.findIndex(codes => codes.split(' ').includes(code))
  return row < 0 ? undefined : { column: rows[row].split(' ').indexOf(code), row }
}
