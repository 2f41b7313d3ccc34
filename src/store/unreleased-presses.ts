import type { MacroEvent, MacroPress } from './macro-events'

/** The presses that no release belongs to. A release belongs to the press of its key that it follows most closely. */
export function unreleasedPresses(events: readonly MacroEvent[]): MacroPress[] {
  const held: MacroPress[] = []
  for (const event of events) {
    if (event.type !== 'keyboard' && event.type !== 'mouse') continue
    const at = event.isDown
      ? -1
      : held.findLastIndex(({ type, keyCode }) => `${type}${keyCode}` === `${event.type}${event.keyCode}`)
    if (event.isDown) held.push(event)
    else if (at >= 0) held.splice(at, 1)
  }
  return held
}
