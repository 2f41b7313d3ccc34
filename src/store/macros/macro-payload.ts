import type { MacroType } from '@/device/core/key-config'
import type { MacroStep } from '@/device/core/macro'
import { isId, isMacroRecord } from './macro-checks'
import { macroStepsToUiEvents, type MacroRecord, macroTypeToPlayMode } from './macro-events'
import { unpackRecord } from '../packing'
import { isMacroStep } from '../key-checks'
import { isAmount, isListOf, isMissingOr, isObject, isText } from '../record-checks'

/** A macro as it is shared: in steps that any device can play. */
export interface SharedMacro {
  localId: string
  name?: string
  value: { macro: MacroStep[]; macroType?: MacroType; repeatCount?: number }
}

const isSharedMacro = (value: unknown): value is SharedMacro =>
  isObject(value) &&
  isId(value.localId) &&
  isMissingOr(value.name, isText) &&
  isObject(value.value) &&
  isMissingOr(value.value.repeatCount, isAmount) &&
  isListOf(value.value.macro, isMacroStep)

/** The macro of a saved or shared work, whichever form it has; nothing for what is none. */
export function decodeBuffer(data: Uint8Array): MacroRecord | undefined {
  const record = unpackRecord(data)
  if (isMacroRecord(record)) return { ...record, id: `${record.id}` }
  if (!isSharedMacro(record)) return undefined
  const { localId, name = '', value } = record
  return {
    id: `${localId}`,
    name,
    delay: 1,
    loopTime: value.repeatCount || 1,
    type: macroTypeToPlayMode(value.macroType),
    event: macroStepsToUiEvents(value.macro),
  }
}
