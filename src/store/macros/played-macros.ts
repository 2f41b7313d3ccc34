import { macroLength, macroToBytes } from '@/device/codec/macro-codec'
import type { DJ } from '@/device/core/device-state-model'
import type { MacroStep } from '@/device/core/macro'
import { loadStored, saveStored } from '@/common/storage'
import type { AppStore } from '../app-store'
import { type MacroEvent, type MacroRecord, uiMacroEventListToMacroList } from './macro-events'
import { macrosOf } from './macro-list'
import { isListOf, isObject, isText } from '../record-checks'

const FORMER_VERSIONS = 'FORMER_MACRO_VERSIONS'

/** What a device keeps of events: the same ones can be written down in several ways. Empty for none, and for too many. */
const bytesOf = (steps: readonly MacroStep[]) => (macroLength(steps) ? (macroToBytes(steps, 0) ?? []).join() : '')

/** Pages ask in every frame. The events of a saved macro are replaced as a whole. */
const known = new WeakMap<MacroEvent[], string>()

function eventBytes(events: MacroEvent[]): string {
  const bytes = known.get(events) ?? bytesOf(uiMacroEventListToMacroList(events))
  known.set(events, bytes)
  return bytes
}

export const isSilent = (events: MacroEvent[]) => macroLength(uiMacroEventListToMacroList(events)) === 0

const playedBy = ({ KB改键设置: keys }: DJ) =>
  [...keys.所有改键信息, ...keys.所有Fn改键信息].flatMap(({ configs }) =>
    configs.flatMap(config => (config.type === 'ConfigMacro' ? bytesOf(config.macro) : [])),
  )

/** By macro: what keys played of it when it was changed. Some may still do, however often it has changed since. */
const formerVersions = {
  all: () => loadStored(FORMER_VERSIONS, isObject) ?? {},
  of(id: string, all: Record<string, unknown> = formerVersions.all()): string[] {
    const versions = all[id]
    return isListOf(versions, isText) ? versions : []
  },
  set: (id: string, versions?: string[]) => saveStored(FORMER_VERSIONS, { ...formerVersions.all(), [id]: versions }),
}

/** The saved macro with these events, or that had them until it was changed: devices know nothing else of a macro. */
export function savedMacroWith(store: AppStore, steps: readonly MacroStep[]): MacroRecord | undefined {
  const bytes = bytesOf(steps)
  if (!bytes) return undefined
  const macros = macrosOf(store)
  const current = macros.find(({ event }) => eventBytes(event) === bytes)
  if (current) return current
  // The storage is read once, however many macros there are.
  const versions = formerVersions.all()
  return macros.find(({ id }) => formerVersions.of(id, versions).includes(bytes))
}

/** For a macro that gets other events. */
export function noteVersion(device: DJ, { id, event }: MacroRecord): void {
  const bytes = eventBytes(event)
  const versions = formerVersions.of(id)
  if (bytes && !versions.includes(bytes) && playedBy(device).includes(bytes))
    formerVersions.set(id, [...versions, bytes])
}

/** Whether a key or button goes on playing what the macro was before. */
export function playsFormer(device: DJ, { id, event }: MacroRecord): boolean {
  const played = playedBy(device)
  return formerVersions.of(id).some(bytes => bytes !== eventBytes(event) && played.includes(bytes))
}

export const forgetVersions = (id: string) => formerVersions.set(id)
