import { deepEqual } from '@/common/deep-equal'
import { isUntoldMacro, type KeyConfig, type KeyLayerEntry } from '@/device/core/key-config'
import { type KeyConfigHolder, keyConfigCacheOf, storeKeyConfigs } from '@/store/keys/key-config-cache'

/** Macro slots of a device, shared by all its layers. */
const MACRO_SLOTS = 50

type MacroConfig = Extract<KeyConfig, { type: 'ConfigMacro' }>

const isMacro = (config: KeyConfig | undefined): config is MacroConfig => config?.type === 'ConfigMacro'

const playsSame = (a: MacroConfig, b: MacroConfig) => deepEqual([a.macro, a.repeatCount], [b.macro, b.repeatCount])

const usedIn = (layers: Pick<KeyLayerEntry, 'configs'>[]) =>
  new Set(layers.flatMap(layer => layer.configs.filter(isMacro).flatMap(macro => macro.macroIndex ?? [])))

const firstFree = (used: Set<number>) => Array.from({ length: MACRO_SLOTS }, (_, slot) => slot).find(s => !used.has(s))

/** Slots are about to get other macros. The write may be cut off: what a key plays from there is unknown until it is done. */
function forgetReplaced(device: KeyConfigHolder, placed: KeyConfig[]): void {
  const isReplaced = (config: KeyConfig) =>
    isMacro(config) &&
    !isUntoldMacro(config) &&
    placed.some(other => isMacro(other) && other.macroIndex === config.macroIndex && !playsSame(other, config))
  const withoutContents = (layers: KeyLayerEntry[]) =>
    layers
      .filter(({ configs }) => configs.some(isReplaced))
      .map(layer => ({
        ...layer,
        configs: layer.configs.map(config => (isReplaced(config) ? { ...config, macro: [], repeatCount: 0 } : config)),
      }))
  const { configs, fnConfigs } = keyConfigCacheOf(device)
  const forgotten = { configs: withoutContents(configs), fnConfigs: withoutContents(fnConfigs) }
  if (forgotten.configs.length || forgotten.fnConfigs.length) storeKeyConfigs(device, forgotten)
}

/** Whether a key is to play something new, for which a slot must be found. */
export const needsSlot = (config: KeyConfig | undefined, known?: KeyConfig) =>
  isMacro(config) && !(isMacro(known) && playsSame(config, known))

/**
 * A macro keeps the slot that its key has, or takes the first free one; nothing when all are in use. Other programs give
 * one slot to several keys: a new macro for one of them leaves the others theirs.
 */
export function withMacroSlot(
  device: KeyConfigHolder,
  config: KeyConfig,
  known: KeyConfig | undefined,
): KeyConfig | undefined {
  if (!isMacro(config)) return config
  const { configs, fnConfigs } = keyConfigCacheOf(device)
  const others = [...configs, ...fnConfigs].map(layer => ({ configs: layer.configs.filter(other => other !== known) }))
  const used = usedIn(others)
  const own =
    isMacro(known) && (playsSame(config, known) || !used.has(known.macroIndex!)) ? known.macroIndex : undefined
  const macroIndex = own ?? firstFree(used)
  if (macroIndex === undefined) return undefined
  const placed = { ...config, macroIndex }
  forgetReplaced(device, [placed])
  return placed
}

/** Gives all macros of a layer slots that the other layers leave; nothing when there are too few. */
export function withMacroSlots(
  device: KeyConfigHolder,
  configs: KeyConfig[],
  isSameLayer: (layer: KeyLayerEntry) => boolean,
): KeyConfig[] | undefined {
  const known = keyConfigCacheOf(device)
  const others = [...known.configs, ...known.fnConfigs].filter(layer => !isSameLayer(layer))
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
  forgetReplaced(device, placed)
  return placed
}
