import { functionActionOf, gamepadActionTable } from '@/device/codec/key-action-tables'
import type { KeyConfig } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { isMacroStep } from './macro-payload'
import { unpackRecord } from './packing'
import { isAmount, isListOf, isMissingOr, isObject } from '../record-checks'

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

const isByte = (value: unknown): value is number => Number.isInteger(value) && Number(value) === (Number(value) & 255)

const isAction = (value: unknown) => isListOf(value, isByte) && value.length === 4

const isText = (value: unknown): value is string => typeof value === 'string'

const hasAll = (value: Record<string, unknown>, isValid: (field: unknown) => boolean, ...fields: string[]) =>
  fields.every(field => isValid(value[field]))

/** The fields of every kind of key action besides those that name the key. */
const actionChecks: Record<KeyConfig['type'], (config: Record<string, unknown>) => boolean> = {
  combo: config => hasAll(config, Number.isInteger, 'skey', 'key', 'key2'),
  forbidden: () => true,
  ConfigMouse: ({ key }) => isMissingOr(key, Number.isInteger),
  ConfigFunction: ({ key, value }) => isText(key) && isAction(value ?? functionActionOf(key)),
  ConfigMacro: config => isListOf(config.macro, isMacroStep) && isAmount(config.repeatCount),
  ConfigGamepad: ({ key }) => isText(key) && gamepadActionTable.has(key),
  ConfigControlRecoil: config => isByte(config.gunIndex) && isListOf(config.bulletValue, isAmount),
  ConfigSnap: config => hasAll(config, isByte, 'number', 'keyCode'),
  ConfigMDS: config => hasAll(config, isByte, 'number', 'keyCode'),
  ConfigMT: config => hasAll(config, isByte, 'keyCode', 'keyCode2') && isAmount(config.time),
  ConfigUnknown: ({ value }) => isAction(value),
}

const isKeyConfig = (value: unknown): value is KeyConfig =>
  isObject(value) &&
  hasAll(value, Number.isInteger, 'original', 'index') &&
  Object.hasOwn(actionChecks, String(value.type)) &&
  actionChecks[value.type as KeyConfig['type']](value)

const isLayer = (value: unknown): value is KeyConfig[] => isListOf(value, isKeyConfig)

const LONGEST_TRAVEL = 10
const isTravel = (value: unknown) => isMissingOr(value, travel => isAmount(travel) && travel <= LONGEST_TRAVEL)

const travels = ['travel', 'liftTravel', 'deadZoneTravel', 'topDeadZoneTravel', 'firePressTravel', 'fireLiftTravel']

const isMagnetismMode = (value: unknown): value is MagnetismMode =>
  isObject(value) &&
  isMissingOr(value.original, isAmount) &&
  isMissingOr(value.index, isAmount) &&
  hasAll(value, isTravel, 'dynamicTravel', ...travels) &&
  hasAll(value, field => isMissingOr(field, isAmount), 'mt_time', 'bindKeyOriginal', 'bindKeyIndex') &&
  isMissingOr(value.triggerModes, triggers => isListOf(triggers, isByte))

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
