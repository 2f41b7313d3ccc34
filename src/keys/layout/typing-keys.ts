import { clamp } from '@/common/clamp'
import { type Box, box, flow } from './boxes'
import { baseCode, type GridKey } from './grid-key'

const ENTER_WIDTH = 1.25

const firstWidths: Record<string, number> = { Tab: 1.5, CapsLock: 1.75, ShiftLeft: 2.25 }
const reachesEdge = (code: string) => /^(Backspace|Backslash|Enter|ShiftRight|R_Intl)/.test(code)

function naturalRow(keys: GridKey[], y: number): Box[] {
  const beforeZ = Math.max(keys.findIndex(key => key.code === 'KeyZ') - 1, 0)
  const row = flow(keys, 0, y, ({ code }) => (firstWidths[code] ?? 1) - (code === 'ShiftLeft' ? beforeZ : 0))
  // Where the matrix lacks several keys the keyboard does, too: its halves stand apart.
  let gap = 0
  return row.map((key, i) => {
    const lacking = i ? keys[i].column - keys[i - 1].column - 1 : 0
    if (lacking > 1) gap += lacking
    return { ...key, x: key.x + gap }
  })
}

/** A row whose last key reaches to the edge. When that leaves it too little room, the first one gives some of its own. */
function straightRow(keys: GridKey[], y: number, edge: number): Box[] {
  const boxes = naturalRow(keys, y)
  const last = boxes.at(-1)
  if (!last || !reachesEdge(last.code)) return boxes
  const missing = Math.max(last.x + 1 - edge, 0)
  boxes[0].w -= missing
  for (const other of boxes.slice(1)) other.x -= missing
  last.w = edge - last.x
  return boxes
}

/** The space bars take what the other keys of their row leave. */
function bottomRow(keys: GridKey[], edge: number): Box[] {
  const isSpace = ({ code }: GridKey) => baseCode(code) === 'Space'
  const first = keys.findIndex(isSpace)
  const after = keys.slice(first).filter(key => !isSpace(key)).length
  const widthAfter = clamp((edge - 10) / after, 1, 1.5)
  const widthOf = (i: number) => (i > first ? widthAfter : i < 3 ? 1.25 : 1)
  const taken = keys.reduce((sum, key, i) => sum + (isSpace(key) ? 0 : widthOf(i)), 0)
  const space = (edge - taken) / (keys.length - first - after)
  return flow(keys, 0, 5, (key, i) => (isSpace(key) ? space : widthOf(i)))
}

/** No key lies across the gap of a keyboard in two halves. */
function endOnLeftHalf(key: Box, rows: Box[][]): Box {
  const ends = rows.flatMap(row => row.flatMap(({ x, w }, i) => (row[i + 1]?.x > x + w + 1 ? x + w : [])))
  const end = Math.max(...ends)
  return key.x < end && end < key.x + key.w ? { ...key, w: end - key.x } : key
}

/** An ISO Enter spans two rows: no key stands above it, or one stands between it and the letters. */
function hasTallEnter([, tab, caps]: GridKey[][]): boolean {
  const codes = caps.map(key => key.code)
  return (
    tab.some(key => key.code === 'Enter') ||
    (tab.at(-1)?.code === 'BracketRight' && codes.indexOf('Enter') > codes.indexOf('Quote') + 1)
  )
}

/** Keyboards for one hand end where their longest row does. */
export function typingWidth(rows: GridKey[][]): number {
  if (rows.flat().some(key => key.code === 'Enter')) return 15
  return Math.max(...rows.slice(0, 4).map(row => naturalRow(row, 0).reduce((sum, { w }) => sum + w, 0)))
}

/** The typing keys; `edges` tells how far each row may reach, since the arrows cut the last two short. */
export function typingBoxes(rows: GridKey[][], edges: number[]): Box[] {
  const tall = hasTallEnter(rows)
  const enterX = edges[2] - ENTER_WIDTH
  const straight = rows.slice(0, 4).map(row => row.filter(key => !tall || key.code !== 'Enter'))
  const boxes = straight.map((row, i) => straightRow(row, i + 1, tall && i === 2 ? enterX : edges[i]))
  return [
    ...boxes.flat(),
    ...(tall ? [box('Enter', enterX, 2, ENTER_WIDTH, 2)] : []),
    ...bottomRow(rows[4], edges[4]).map(key => endOnLeftHalf(key, boxes)),
  ]
}
