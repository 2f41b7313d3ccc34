import { readU16, signedByte, u16ToBytes } from '@/device/core/bytes'
import type { MacroForm, MacroStep } from '@/device/core/macro'
import { KeyCode } from '@/device/core/special-key-code'
import { specialKeyActionTable } from './key-action-tables'

export const usualMacros: MacroForm = { size: 280, moveUnits: 1 }
export const yc500Macros: MacroForm = { size: 256, moveUnits: 2 }

const DOWN = 0x80
const SHORT_DELAY = 127
const LONGEST_DELAY = 0xffff
const MOVE = 249

const buttons = [KeyCode.Left, KeyCode.Right, KeyCode.Middle, KeyCode.Back, KeyCode.Forward]
const buttonByte = (button: KeyCode) => specialKeyActionTable.get(button)?.[2] ?? 0
const buttonOfByte = new Map(buttons.map(button => [buttonByte(button), button]))

type Motion = Exclude<MacroStep, { type: 'delay' }>

interface Event {
  step: Motion
  delay: number
}

/** Devices take what is above for the mouse. */
const LAST_KEY = 239

/** 0 for what is no key and no button. Its byte could stand for another event, even a longer one that swallows the next. */
const codeOf = (step: Motion) => {
  if (step.type === 'mouse_move') return MOVE
  if (step.type === 'mouse_button') return buttons.includes(step.value) ? buttonByte(step.value) : 0
  return step.value > 0 && step.value <= LAST_KEY ? step.value : 0
}

/**
 * Devices know a delay only as part of the event before it, in whole milliseconds. An event of no key would read as the
 * macro's end.
 */
function eventsOf(steps: readonly MacroStep[]): Event[] {
  const events: Event[] = []
  for (const step of steps) {
    const last = events.at(-1)
    if (step.type !== 'delay') events.push(...(codeOf(step) ? [{ step, delay: 0 }] : []))
    else if (last) last.delay = Math.min(Math.round(last.delay + step.value), LONGEST_DELAY)
  }
  return events
}

/** A delay of 0 takes the long form too: its place in the short form says that the long one follows. */
const isShort = (delay: number) => delay > 0 && delay <= SHORT_DELAY

function eventBytes({ step, delay }: Event, moveUnits: number): number[] {
  const long = isShort(delay) ? [] : u16ToBytes(delay)
  if (step.type === 'mouse_move') {
    return [MOVE, isShort(delay) ? delay * moveUnits : 0, step.dx & 255, step.dy & 255, ...long]
  }
  return [codeOf(step), (step.action === 'down' ? DOWN : 0) | (isShort(delay) ? delay : 0), ...long]
}

/** Bytes that the events of a macro take on a device. */
export const macroLength = (steps: readonly MacroStep[]) =>
  eventsOf(steps).reduce((length, event) => length + eventBytes(event, usualMacros.moveUnits).length, 0)

/** A macro as devices store it: how often it is played, then its events. Nothing when it is too long for a device. */
export function macroToBytes(
  steps: readonly MacroStep[],
  repeatCount: number,
  { size, moveUnits }: MacroForm = usualMacros,
): number[] | undefined {
  const bytes = [...u16ToBytes(repeatCount), ...eventsOf(steps).flatMap(event => eventBytes(event, moveUnits))]
  return bytes.length <= size ? bytes : undefined
}

function stepOf(code: number, motion: number, dx: number, dy: number): MacroStep[] {
  const action = motion & DOWN ? 'down' : 'up'
  const button = buttonOfByte.get(code)
  if (code === MOVE) return [{ type: 'mouse_move', dx: signedByte(dx), dy: signedByte(dy) }]
  if (button !== undefined) return [{ type: 'mouse_button', action, value: button }]
  return code >= 4 && code <= LAST_KEY ? [{ type: 'keyboard', action, value: code }] : []
}

export function macroFromBytes(
  bytes: ArrayLike<number>,
  { moveUnits }: MacroForm = usualMacros,
): { steps: MacroStep[]; repeatCount: number } {
  const steps: MacroStep[] = []
  let at = 2
  while (at < bytes.length) {
    const [code, motion, third, fourth] = [0, 1, 2, 3].map(i => bytes[at + i] ?? 0)
    if (!(code || motion || third || fourth)) break
    const isMove = code === MOVE
    const short = isMove ? Math.floor(motion / moveUnits) : motion & SHORT_DELAY
    const end = at + (isMove ? 4 : 2)
    const delay = short || readU16(bytes, end) || 0
    steps.push(...stepOf(code, motion, third, fourth))
    if (delay) steps.push({ type: 'delay', value: delay })
    at = short ? end : end + 2
  }
  return { steps, repeatCount: readU16(bytes, 0) }
}
