import { macroFromBytes, macroToBytes } from '@/device/codec/macro-codec'
import type { KeyConfig, KeyIdentity } from '@/device/core/key-config'
import type { MacroStep } from '@/device/core/macro'
import { lastOfEach } from './config-writer'
import { getIotDbConfigById } from './configurations'

type Press = Extract<MacroStep, { type: 'keyboard' | 'mouse_button' }>

/** A key that gets a macro, and what that presses, in its order. */
export interface KeyMacro {
  key: KeyIdentity
  presses: Press[]
}

const isPress = (step: MacroStep): step is Press => 'action' in step && step.action === 'down'

/** Told by the bytes that a device gets, so that nothing else can be shown than is played. */
const macroOf = (config: KeyConfig): KeyMacro[] =>
  config.type === 'ConfigMacro'
    ? [{ key: config, presses: macroFromBytes(macroToBytes(config.macro, 1) ?? []).steps.filter(isPress) }]
    : []

/**
 * The macros in a saved configuration that somebody else made: its user has never seen what they type. One's own carries the
 * id under which it is saved.
 */
export async function foreignMacrosIn(id: string): Promise<KeyMacro[]> {
  const config = await getIotDbConfigById(id)
  return !config || config.localId === id ? [] : lastOfEach(config.value ?? []).flatMap(macroOf)
}
