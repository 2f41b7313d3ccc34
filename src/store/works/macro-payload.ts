/*
 * Reads a macro out of the packed bytes of a work and checks its shape before it is used. Two
 * forms are accepted: the record that the editor works with, and the shared form made of device
 * steps, which is converted into such a record. Whatever matches neither gives undefined.
 */
import type { MacroType } from '@/device/core/key-config'
import type { MacroStep } from '@/device/core/macro'
import {
  isPlayMode,
  type MacroEvent,
  macroStepsToUiEvents,
  type MacroRecord,
  macroTypeToPlayMode,
  mouseButtonLabels,
} from '../macro-events'
import { unpackRecord } from './packing'
import { isMacroStep } from '../key-checks'
import { isAmount, isListOf, isObject } from '../record-checks'

/** A macro as it is shared: in steps that any device can play. */
export interface SharedMacro {
  localId: string
  name?: string
  value: { macro: MacroStep[]; macroType?: MacroType; repeatCount?: number }
}

/**
 * Zero is a valid id, an empty string is not. Numbers pass here because decoding turns them into
 * strings.
 */
const isId = (value: unknown) => ['string', 'number'].includes(typeof value) && value !== ''

function isMacroEvent(event: unknown): event is MacroEvent {
  if (!isObject(event)) return false
  if (event.type === 'delay') return isAmount(event.delay)
  // Coordinates may be negative or fractional, but must be real numbers: numeric strings, NaN and
  // infinity fail.
  if (event.type === 'position') return Number.isFinite(event.x) && Number.isFinite(event.y)
  // Own properties only, so that an inherited name such as "toString" is no button.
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

const isSharedMacro = (value: unknown): value is SharedMacro =>
  isObject(value) && isId(value.localId) && isObject(value.value) && isListOf(value.value.macro, isMacroStep)

/** The macro of a saved or shared work, whichever form it has; nothing for what is none. */
export function decodeBuffer(data: Uint8Array): MacroRecord | undefined {
  const record = unpackRecord(data)
  if (isMacroRecord(record)) return { ...record, id: `${record.id}` }
  if (!isSharedMacro(record)) return undefined
  const { localId, name = '', value } = record
  // A repeat count that is missing or 0 becomes one loop.
  return {
    id: `${localId}`,
    name,
    delay: 1,
    loopTime: value.repeatCount || 1,
    type: macroTypeToPlayMode(value.macroType),
    event: macroStepsToUiEvents(value.macro),
  }
}
