import type { KeyConfig } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { unpackRecord } from './packing'
import { isKeyConfig, isMagnetismMode } from '../key-checks'
import { isAmount, isListOf, isMissingOr, isText } from '../record-checks'

/** One layer of a keyboard or a mouse, as it is saved and shared. */
export interface StoredConfig {
  localId: string
  name: string
  /** What the layer's keys do. */
  value: KeyConfig[]
  /** The same of each sub-layer, where advanced keys have their further actions; of an Fn layer, for each system. */
  configValuesForAllSonProfiles: KeyConfig[][]
  reportRate: number
  magnetismModes?: MagnetismMode[]
  /** It is an Fn layer. */
  fn: boolean
  deviceType: { company: string; id: number; displayName: string; name: string }
  /** Who made it, as others may see it. */
  user?: { id: number; name: string }
  isShared: boolean
}

const isLayer = (value: unknown): value is KeyConfig[] => isListOf(value, isKeyConfig)

type StoredFields = Partial<StoredConfig>

const isStoredConfig = (value: object): value is StoredFields => {
  const { name, value: configs, configValuesForAllSonProfiles, magnetismModes, reportRate } = value as StoredFields
  // Any of these may be missing, but a record without all three is something else.
  const isConfig = Boolean(configs ?? configValuesForAllSonProfiles ?? magnetismModes)
  return (
    isConfig &&
    isMissingOr(name, isText) &&
    isMissingOr(configs, isLayer) &&
    isMissingOr(configValuesForAllSonProfiles, layers => isListOf(layers, isLayer)) &&
    isMissingOr(magnetismModes, modes => isListOf(modes, isMagnetismMode)) &&
    isMissingOr(reportRate, isAmount)
  )
}

/** The configuration in a saved or shared work. Nothing when any part of it can't be what a device understands. */
export function decodeBufferToConfig(data: Uint8Array): StoredFields | undefined {
  const record = unpackRecord(data)
  return record && isStoredConfig(record) ? record : undefined
}
