import type { KeyConfig, KeyIdentity } from '@/device/core/key-config'
import { type MacroEvent, macroStepsToUiEvents } from '../macro-events'
import { getIotDbConfigById } from './configurations'

/** A key that gets a macro, and what that presses, in its order. */
export interface KeyMacro {
  key: KeyIdentity
  presses: Extract<MacroEvent, { type: 'keyboard' | 'mouse' }>[]
}

const isPress = (event: MacroEvent) => (event.type === 'keyboard' || event.type === 'mouse') && event.isDown

const macroOf = (config: KeyConfig): KeyMacro[] =>
  config.type === 'ConfigMacro'
    ? [{ key: config, presses: macroStepsToUiEvents(config.macro).filter(isPress) as KeyMacro['presses'] }]
    : []

/**
 * The macros in a saved configuration that somebody else made: its user has never seen what they type. One's own carries the
 * id under which it is saved.
 */
export async function foreignMacrosIn(id: string): Promise<KeyMacro[]> {
  const config = await getIotDbConfigById(id)
  if (!config || config.localId === id) return []
  // The first of the further layers is mostly the layer itself.
  const macros = [config.value ?? [], ...(config.configValuesForAllSonProfiles ?? [])].flat().flatMap(macroOf)
  return [
    ...new Map(
      macros.map(macro => [JSON.stringify([macro.key.original, macro.key.index, macro.presses]), macro]),
    ).values(),
  ]
}
