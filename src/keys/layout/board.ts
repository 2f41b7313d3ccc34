/*
 * Turns the sorted keys of a lettered keyboard into boxes measured in units of one key. The frame
 * is worked out first, because the parts beside the typing keys take their x from it. What those
 * parts leave over is found by comparing codes with the boxes placed so far, and goes last, with
 * the knobs, to the function row or into free places.
 */
import { type Box, box, flow, knobsAt, overlap, placeIn } from './boxes'
import { blockRows, type Frame, frameOf, GAP } from './frame'
import { functionRow } from './function-row'
import { type GridKey, isCopy } from './grid-key'
import type { KeyGrid } from './key-grid'
import { numpadBoxes } from './number-pad'
import { typingBoxes } from './typing-keys'

/**
 * With `up` = 14, left, down and right get x = 13, 14 and 15. A missing arrow leaves its place
 * empty.
 */
const arrowBoxes = ({ arrows }: KeyGrid, { up }: Frame): Box[] =>
  arrows.flatMap((key, i) => (key ? box(key.code, i ? up + i - 2 : up, i ? 5 : 4) : []))

/** The keys in the columns beside the typing keys. */
function columnBoxes(keys: GridKey[], beside: GridKey[][], { columns, side, up }: Frame): Box[] {
  if (columns === 3)
    return keys.flatMap(key => {
      // The second copy of a key may stand beside the up arrow.
      if (isCopy(key) && key.row === 4) return box(key.code, up + 1, 4)
      // Row 0 of the block is skipped like keys outside it; they stay in `rest` for functionRow or
      // freePlaces.
      const place = placeIn(blockRows, key)
      return place?.row ? box(key.code, side + place.column, place.row) : []
    })
  const [lowest] = beside[3]
  const columnKeys = beside.slice(0, 3).flatMap((keys, i) => flow(keys.slice(0, columns), side, i + 1))
  return lowest ? [...columnKeys, box(lowest.code, up + 1, 4)] : columnKeys
}

/** Without a function row the other keys fill the free places of the column, then a column of their own. */
function freePlaces(rest: GridKey[], taken: Box[], { side, up, right }: Frame, knobs: number): Box[] {
  const column = [1, 2, 3, 4].map(y => box('', y === 4 ? up + 1 : side, y))
  const free = column.filter(place => place.x < right && !taken.some(other => overlap(place, other)))
  const further = rest.map((_, i) => box('', right + GAP, i + 1))
  const places = [...free, ...further]
  const boxes = rest.map((key, i) => ({ ...places[i], code: key.code }))
  // `rest` uses up the free places first; a knob gets what remains in rows 1 to 3, so with 2 and 3
  // free it stands at y = 2.5.
  const [first, second] = free.slice(rest.length).filter(({ y }) => y < 4)
  if (!first) return [...boxes, ...knobsAt(knobs, right + (rest.length > free.length ? 1 + GAP : 0), 1)]
  // Over two free places it stands in the middle.
  return [...boxes, ...knobsAt(knobs, side, second?.y === first.y + 1 ? first.y + 0.5 : first.y)]
}

/** Every key of a keyboard with letters. */
export function boardBoxes(grid: KeyGrid, knobs: number): Box[] {
  // Infinity for a row without number pad keys, so that all of its side keys count as beside.
  const numpadStart = (row: number) => Math.min(...grid.numpad.filter(key => key.row === row).map(key => key.column))
  const beside = [1, 2, 3, 4].map(row => grid.side.filter(key => key.row === row && key.column < numpadStart(row)))
  const frame = frameOf(grid, beside)
  const { edge, up } = frame
  // The last two typing rows end where the arrows begin: if `up` is `edge` - 1, at `edge` - 1 and
  // `edge` - 2.
  const shiftEdge = grid.arrows[0] ? Math.min(up, edge) : edge
  const bottomEdge = grid.arrows[1] ? Math.min(up - 1, edge) : edge
  const boxes = [
    ...typingBoxes(grid.typing, [edge, edge, edge, shiftEdge, bottomEdge]),
    ...grid.lead.map(key => box(key.code, -1 - GAP, key.row)),
    ...arrowBoxes(grid, frame),
    ...columnBoxes(grid.side, beside, frame),
    ...numpadBoxes(grid.numpad, frame.numpad, frame.numpad === edge),
  ]
  const rest = grid.side.filter(key => !boxes.some(({ code }) => code === key.code))
  const others =
    grid.functions.length > 1 ? functionRow(grid, rest, frame, knobs) : freePlaces(rest, boxes, frame, knobs)
  return [...boxes, ...others]
}
