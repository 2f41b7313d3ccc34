import type { MacroEvent } from '@/store/macros/macro-events'

type Events = readonly MacroEvent[]

const LONGEST_DELAY = 0xffff

const isDelay = (event?: MacroEvent) => event?.type === 'delay'

/** Where something new goes: behind the event and its pause. */
export const placeAfter = (events: Events, at: number) => Math.min(at + (isDelay(events[at]) ? 1 : 2), events.length)

/** An event goes with what follows it, as a rule its pause; a pause with the event that it belongs to. */
export const without = (events: Events, at: number): MacroEvent[] => {
  const first = isDelay(events[at]) ? Math.max(at - 1, 0) : at
  const last = isDelay(events[at]) ? at : at + 1
  return events.filter((_, i) => i < first || i > last)
}

/** Puts events in the place of `count` others. A pause at their end takes in one that follows it. */
export function spliced(events: Events, at: number, count: number, added: MacroEvent[]): MacroEvent[] {
  const changed = events.toSpliced(at, count, ...added)
  const end = at + added.length
  return isDelay(changed[end - 1]) && isDelay(changed[end]) ? merged(changed, end - 1) : changed
}

/** Makes one pause of the one at this place and the next. */
function merged(events: MacroEvent[], at: number): MacroEvent[] {
  const [first, second] = events.slice(at, at + 2).map(event => (event.type === 'delay' ? event.delay : 0))
  return events.toSpliced(at, 2, { type: 'delay', delay: Math.min(first + second, LONGEST_DELAY) })
}

/** Gives a pause another length. Beside another one, it becomes part of that. */
export function withDelay(events: Events, at: number, delay: number): MacroEvent[] {
  const changed = events.with(at, { type: 'delay', delay })
  if (isDelay(events[at - 1])) return merged(changed, at - 1)
  return isDelay(events[at + 1]) ? merged(changed, at) : changed
}
