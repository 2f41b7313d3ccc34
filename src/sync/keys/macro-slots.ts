import { deepEqual } from '@/common/deep-equal'
import { isUntoldMacro, type KeyConfig, type KeyLayerEntry } from '@/device/core/key-config'
import type { KeyConfigCache } from '@/store/key-config-cache'

/** Macro slots of a device, shared by all its layers. */
const MACRO_SLOTS = 50

type MacroConfig = Extract<KeyConfig, { type: 'ConfigMacro' }>

const isMacro = (config: KeyConfig | undefined): config is MacroConfig => config?.type === 'ConfigMacro'

const playsSame = (a: MacroConfig, b: MacroConfig) => deepEqual([a.macro, a.repeatCount], [b.macro, b.repeatCount])

const usedIn = (layers: Pick<KeyLayerEntry, 'configs'>[]) =>
  new Set(layers.flatMap(layer => layer.configs.filter(isMacro).flatMap(macro => macro.macroIndex ?? [])))

const firstFree = (used: Set<number>) => Array.from({ length: MACRO_SLOTS }, (_, slot) => slot).find(s => !used.has(s))

/**
 * A macro keeps the slot that its key has, or takes the first free one; nothing when all are in use. Other programs give
 * one slot to several keys: a new macro for one of them leaves the others theirs.
 */
export function withMacroSlot(
  config: KeyConfig,
  known: KeyConfig | undefined,
  { configs, fnConfigs }: KeyConfigCache,
): KeyConfig | undefined {
  if (!isMacro(config)) return config
  const others = [...configs, ...fnConfigs].map(layer => ({ configs: layer.configs.filter(other => other !== known) }))
  const used = usedIn(others)
  const own =
    isMacro(known) && (playsSame(config, known) || !used.has(known.macroIndex!)) ? known.macroIndex : undefined
  const macroIndex = own ?? firstFree(used)
  return macroIndex === undefined ? undefined : { ...config, macroIndex }
}

/** Gives all macros of a layer slots that the other layers leave; nothing when there are too few. */
export function withMacroSlots(configs: KeyConfig[], others: KeyLayerEntry[]): KeyConfig[] | undefined {
  const used = usedIn([...others, { configs: configs.filter(isUntoldMacro) }])
  const placed: KeyConfig[] = []
  for (const config of configs) {
    if (!isMacro(config) || isUntoldMacro(config)) {
      placed.push(config)
      continue
    }
    const macroIndex = firstFree(used)
    if (macroIndex === undefined) return undefined
    used.add(macroIndex)
    placed.push({ ...config, macroIndex })
  }
  return placed
}
