import type { MacroStep } from '@/device/core/macro'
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

/** A macro with a release for each key that it would leave pressed. */
export function stepsWithReleases(steps: MacroStep[]): MacroStep[] {
  const presses = steps.filter(step => 'action' in step)
  const last = new Map(presses.map(step => [`${step.type} ${step.value}`, step]))
  const held = [...last.values()].filter(({ action }) => action === 'down')
  return [
    ...steps,
    ...held.flatMap(step => [
      { ...step, action: 'up' as const },
      { type: 'delay' as const, value: 1 },
    ]),
  ]
}
