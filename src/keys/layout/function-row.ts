import { clamp } from '@/common/clamp'
import { isBuiltInAction } from '@/device/core/key-codes'
import { type Box, box, flow, knobsAt } from './boxes'
import { blockRows, type Frame } from './frame'
import type { GridKey } from './grid-key'
import type { KeyGrid } from './key-grid'

/** Groups of keys over the given width, with equal gaps but for a wider one after Esc. */
function spread(groups: Box[][], width: number): Box[] {
  const filled = groups.filter(group => group.length)
  const used = filled.flat().reduce((sum, { w }) => sum + w, 0)
  const afterEscape = filled[0][0].code === 'Escape' ? 2 : 1
  const gap = Math.max(width - used, 0) / (filled.length - 2 + afterEscape)
  let x = 0
  return filled.flatMap((group, i) => {
    if (i) x += i === 1 ? afterEscape * gap : gap
    return group.map(key => ({ ...key, x: (x += key.w) - key.w }))
  })
}

/** Where one of the three keys above the edit keys is missing, a key with an action of the keyboard's own has its place. */
function topOfBlock(keys: GridKey[], { side }: Frame): Box[] {
  const codes = blockRows[0].split(' ')
  const has = (code: string) => keys.some(key => key.code === code)
  const own = keys.filter(({ code }) => isBuiltInAction(code))
  return codes.flatMap((code, i) => {
    const taken = has(code) ? code : own.shift()?.code
    return taken ? box(taken, side + i, 0) : []
  })
}

export function functionRow({ functions, numpad }: KeyGrid, rest: GridKey[], frame: Frame, knobs: number): Box[] {
  const escape = functions.filter(key => key.code === 'Escape')
  const numbered = functions.filter(key => key.code !== 'Escape')
  const groups = [escape, ...[0, 4, 8].map(i => numbered.slice(i, i + 4))].map(keys => flow(keys, 0, 0))
  const top = frame.columns === 3 ? topOfBlock(rest, frame) : []
  const others = rest.filter(key => !top.some(placed => placed.code === key.code))
  const knob = knobsAt(knobs, 0, 0)
  const overNumpad = (keys: GridKey[]) => [
    ...flow(keys, frame.numpad, 0),
    ...knob.map(last => ({ ...last, x: frame.numpad + Math.max(keys.length, 4 - last.w) })),
  ]
  if (top.length && (numpad.length || others.length + knob.length === 0))
    return [...spread(groups, frame.edge), ...top, ...overNumpad(others)]
  if (!numpad.length) return spread([...groups, flow(rest, 0, 0), knob], frame.right)
  // As many as the number pad is wide stand over it, but one key always ends the row of function keys.
  const room = Math.floor(frame.right - groups.flat().length)
  const here = clamp(rest.length - 4 + knobs, 1, room)
  return [...spread([...groups, flow(rest.slice(0, here), 0, 0)], frame.right), ...overNumpad(rest.slice(here))]
}
