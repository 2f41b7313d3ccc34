/*
 * Decides whether an entry of unknown shape can be used as a macro; the record check hands its
 * events to the event check, so a single bad event rejects the macro.
 */
import { isPlayMode, type MacroEvent, type MacroRecord, mouseButtonLabels } from './macro-events'
import { isAmount, isListOf, isObject } from '../record-checks'

/**
 * Numbers pass as well, 0 included; only the empty text is refused.
 */
export const isId = (value: unknown) => ['string', 'number'].includes(typeof value) && value !== ''

function isMacroEvent(event: unknown): event is MacroEvent {
  if (!isObject(event)) return false
  if (event.type === 'delay') return isAmount(event.delay)
  if (event.type === 'position') return Number.isFinite(event.x) && Number.isFinite(event.y)
  // Only the label table's own keys count, so an inherited name such as 'toString' is no button.
  if (event.type === 'mouse') return Object.hasOwn(mouseButtonLabels, `${event.keyCode}`)
  return event.type === 'keyboard' && typeof event.keyCode === 'string'
}

export const isMacroRecord = (value: unknown): value is MacroRecord =>
  isObject(value) &&
  isId(value.id) &&
  typeof value.name === 'string' &&
  isAmount(value.loopTime) &&
  isPlayMode(value.type) &&
  isListOf(value.event, isMacroEvent)
