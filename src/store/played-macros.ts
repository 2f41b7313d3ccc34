import { macroLength, macroToBytes } from '@/device/codec/macro-codec'
import type { DJ } from '@/device/core/device-state-model'
import type { MacroStep } from '@/device/core/macro'
import type { AppStore } from './app-store'
import { type MacroEvent, type MacroRecord, uiMacroEventListToMacroList } from './macro-events'
import { macrosOf } from './macro-list'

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

/** The saved macro with these events: devices know nothing else of a macro. */
export function savedMacroWith(store: AppStore, steps: readonly MacroStep[]): MacroRecord | undefined {
  const bytes = bytesOf(steps)
  return bytes ? macrosOf(store).find(({ event }) => eventBytes(event) === bytes) : undefined
}

/** Whether a key or button goes on playing events that are others by now. */
export function playsFormer({ KB改键设置: keys }: DJ, former: MacroEvent[], events: MacroEvent[]): boolean {
  const bytes = eventBytes(former)
  if (!bytes || bytes === eventBytes(events)) return false
  return [...keys.所有改键信息, ...keys.所有Fn改键信息].some(({ configs }) =>
    configs.some(config => config.type === 'ConfigMacro' && bytesOf(config.macro) === bytes),
  )
}
