import { isDisguisedMacro } from '@/device/codec/key-action-codec'
import { macroToBytes } from '@/device/codec/macro-codec'
import { functionActionOf, functionNameOf } from '@/device/codec/key-action-tables'
import { isBuiltInAction } from '@/device/core/key-codes'
import { type FnSystem, fnSystems } from '@/device/core/catalog-types'
import type { KeyConfig } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { pack, unpackRecord } from '../packing'
import { withCurrentCodes, withoutMissingKeys, withoutMissingPartners } from '../former-versions'
import { isKeyConfig, isMagnetismMode, travelFields } from '../key-checks'
import { codeOf } from '../keys/key-layers'
import { isAmount, isListOf, isMissingOr, isObject, isText } from '../record-checks'
import { stepsWithReleases } from '../macros/unreleased-presses'

/** One layer of a keyboard or a mouse, as it is saved and shared. */
export interface StoredConfig {
  localId: string
  name: string
  /** What the layer's keys do. */
  value: KeyConfig[]
  /** What keys do on each sub-layer, where advanced ones have their further actions; of an Fn layer, for each system. */
  configValuesForAllSonProfiles: KeyConfig[][]
  reportRate: number
  magnetismModes?: MagnetismMode[]
  /** It is an Fn layer. */
  fn: boolean
  /** The system that the Fn layer is for. */
  fnSys?: FnSystem
  /** The device that it was taken from. */
  deviceType?: { company: string; id: number; displayName: string; name: string }
  /** Who made it, as others may see it. */
  user?: { id: number; name: string }
  isShared: boolean
}

/** Letters of an action as JSON text. All layers of a device share the little that the browser keeps for the page. */
const LONGEST_ACTION = 400
/** The longest macro that a device plays has 13,000. */
export const LONGEST_MACRO = 32_000

const longActions: KeyConfig['type'][] = ['ConfigMacro', 'ConfigControlRecoil']

const isPossibleMacro = (config: KeyConfig) =>
  config.type === 'ConfigMacro'
    ? macroToBytes(stepsWithReleases(config.macro), config.repeatCount) !== undefined
    : !isDisguisedMacro(config)

const isPossibleAction = (config: unknown): config is KeyConfig =>
  isKeyConfig(config) &&
  JSON.stringify(config).length <= (longActions.includes(config.type) ? LONGEST_MACRO : LONGEST_ACTION) &&
  isPossibleMacro(config)

/** Devices have 128 places for keys. Some programs have left a key in a layer twice. */
const MOST_ACTIONS = 256

const isLayer = (value: unknown): value is KeyConfig[] =>
  isListOf(value, isPossibleAction) && value.length <= MOST_ACTIONS

/** Millimetres that no key goes down. */
const LONGEST_TRAVEL = 4

/**
 * Keyboards also tell travels of cells that may belong to no key, such as those of a knob: what a configuration says of
 * them is no reason to refuse it.
 */
const isPlainBuiltIn = (mode: MagnetismMode) => mode.option === 'normal' && isBuiltInAction(codeOf(mode) ?? '')

/** A key without a place to actuate would be dead. Slots without a key, and keys that only keyboards know, say nothing. */
function isPossibleMode(mode: unknown): mode is MagnetismMode {
  if (!isMagnetismMode(mode)) return false
  if (!mode.original || !codeOf(mode) || isPlainBuiltIn(mode)) return true
  if (travelFields.some(field => (mode[field] ?? 0) > LONGEST_TRAVEL)) return false
  if (mode.option === 'dks') return isAmount(mode.dynamicTravel)
  return mode.option !== 'normal' || (isAmount(mode.travel) && isAmount(mode.liftTravel))
}

/** Far more than any program has left for a layer. Their pairs are looked for among each other, so that many hang the page. */
const MOST_MODES = 1024

const arePossibleModes = (modes: unknown) => isListOf(modes, isPossibleMode) && modes.length <= MOST_MODES

export type StoredFields = Partial<StoredConfig>

const isStoredConfig = (value: object): value is StoredFields => {
  const { name, value: configs, configValuesForAllSonProfiles, magnetismModes, reportRate } = value as StoredFields
  // Any of these may be missing, but a record without all three is something else.
  const isConfig = Boolean(configs ?? configValuesForAllSonProfiles ?? magnetismModes)
  return (
    isConfig &&
    isMissingOr(name, isText) &&
    isMissingOr(configs, isLayer) &&
    isMissingOr(configValuesForAllSonProfiles, layers => isListOf(layers, isLayer)) &&
    isMissingOr(magnetismModes, arePossibleModes) &&
    isMissingOr(reportRate, isAmount)
  )
}

const isDeviceType = (value: unknown): value is StoredConfig['deviceType'] => isObject(value) && isText(value.name)

const isFnSystem = (value: unknown): value is FnSystem => fnSystems.some(system => system === value)

/** Programs know the maker's functions by different names, or by none. All know their bytes. */
const withBytes = (config: KeyConfig): KeyConfig =>
  config.type === 'ConfigFunction' ? { ...config, value: config.value ?? functionActionOf(config.key) } : config

/** An action as devices tell it, so that nothing looks changed. */
function withOwnName(config: KeyConfig): KeyConfig {
  if (config.type !== 'ConfigFunction' || !config.value) return config
  const { value, ...rest } = config
  const key = functionNameOf(value)
  return key ? { ...rest, key } : config
}

/** Other programs write what stands there once rapid trigger is on again. */
const withDistances = (mode: MagnetismMode): MagnetismMode => ({
  ...mode,
  firePressTravel: mode.firePressTravel ?? 0,
  fireLiftTravel: mode.fireLiftTravel ?? 0,
})

/** A configuration as it is saved and shared: any program of the maker reads it. */
export const encodeAndCompressConfig = (config: StoredFields) =>
  pack(
    JSON.stringify({
      ...config,
      value: config.value?.map(withBytes),
      configValuesForAllSonProfiles: config.configValuesForAllSonProfiles?.map(layer => layer.map(withBytes)),
      magnetismModes: config.magnetismModes?.map(withDistances),
    }),
  )

/** The configuration in a saved or shared work. Nothing when any part of it can't be what a device holds. */
export function decodeBufferToConfig(data: Uint8Array): StoredFields | undefined {
  const record = unpackRecord(data)
  if (!record || !isStoredConfig(record)) return undefined
  const { value, configValuesForAllSonProfiles: layers, magnetismModes: modes, fnSys } = record
  // Where these say something else, nothing is known of them.
  const deviceType = isDeviceType(record.deviceType) ? record.deviceType : undefined
  const asNow = (layer: KeyConfig[]) =>
    withoutMissingKeys(deviceType?.name, layer).map(config => withOwnName(withCurrentCodes(config)))
  return {
    ...record,
    deviceType,
    fnSys: isFnSystem(fnSys) ? fnSys : undefined,
    value: value ? asNow(value) : undefined,
    configValuesForAllSonProfiles: layers?.map(asNow),
    magnetismModes: modes ? withoutMissingPartners(deviceType?.name, modes) : undefined,
  }
}
