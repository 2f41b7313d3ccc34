import { getSupportDevById } from '@/device/catalog/device-catalog'
import { configToMatrix, matrixToConfigs, realKeysOf } from '@/device/codec/key-action-codec'
import { macroToBytes } from '@/device/codec/macro-codec'
import { sameBytes } from '@/device/core/bytes'
import { fnSystems } from '@/device/core/catalog-types'
import { fnMatrixOf } from '@/device/core/device-model'
import type { DJ } from '@/device/core/device-state-model'
import { isSameKey, type KeyConfig, type KeyIdentity } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import type { AppStore } from '../app-store'
import { layoutOfDevice, layoutOfKeyboard } from '../keys/device-layout'
import { hasSnapKeys } from '../keys/key-pairs'
import { codeOf, identityOf, isItself } from '../keys/key-layers'
import { 系统按键 } from '../keys/key-status'
import { isFnKey } from '../keys/remap'
import { isKnobOf } from '../keys/selection'
import { type ConfigContents, contentsFor, contentsOf, isPlainStroke, type KeyStroke, modesIn } from './config-contents'
import type { StoredFields } from './config-payload'
import { lacking, nameless, type Refusal, refusals, systemKey } from './config-refusals'

/** One layer as a model leaves the factory. */
interface FactoryLayer {
  keys: KeyIdentity[]
  /** What keys do on it, where that is not their own function. */
  configs: KeyConfig[]
}

/** What a configuration means for the device in view. */
export interface ConfigHere extends ConfigContents {
  /** The actions that somebody has set. All others are what the device came with. */
  changed: KeyConfig[]
  /** Whether a key keeps what it has. Any other one without an action is itself again. */
  stays: (key: KeyIdentity) => boolean
  /** It was saved on this model, and applies as it is. */
  isWhole: boolean
}

const layerOf = (matrix: readonly number[], fnMatrix?: readonly number[]): FactoryLayer => ({
  keys: realKeysOf(matrix),
  configs: matrixToConfigs(matrix, fnMatrix),
})

const isAmong = (keys: KeyIdentity[], key: KeyIdentity) => keys.some(other => isSameKey(other, key))

const actionFor = (configs: KeyConfig[], key: KeyIdentity) => configs.find(config => isSameKey(config, key))

function isSameAction(a: KeyConfig | undefined, b: KeyConfig | undefined): boolean {
  if (!a || !b) return a === b
  return a.type !== 'ConfigMacro' && b.type !== 'ConfigMacro' && sameBytes(configToMatrix(a), configToMatrix(b))
}

/** A device of the same model holds all that was saved. Mice only take configurations as they are. */
const isWhole = ({ deviceType }: DJ, config: StoredFields) =>
  deviceType.type === 'mouse' || config.deviceType?.name === deviceType.name

/**
 * What the keyboard of a configuration came with on the saved layer. Former versions didn't save for which system an Fn layer
 * is: most likely the one from which it differs least. Of an unknown model nothing is known.
 */
export async function factoryLayerOf(store: AppStore, config: StoredFields): Promise<FactoryLayer> {
  const { deviceType, fn, fnSys, value = [] } = config
  const isNeeded = deviceType && !isWhole(store.getCurrentDevice(), config)
  const model = isNeeded && (await store.modelNamed(deviceType.name))
  if (!model) return { keys: [], configs: [] }
  const { defaultMatrix } = model
  const { layout } = layoutOfKeyboard(defaultMatrix, getSupportDevById(deviceType.id) ?? deviceType)
  // A matrix may have more than its keyboard.
  const keys = realKeysOf(defaultMatrix).filter(key => (codeOf(key) ?? '') in layout)
  if (!fn) return { keys, configs: [] }
  const changesOf = (configs: KeyConfig[]) =>
    keys.filter(key => !isSameAction(actionFor(value, key), actionFor(configs, key))).length
  const layers = (fnSys ? [fnSys] : fnSystems).map(system => matrixToConfigs(defaultMatrix, fnMatrixOf(model, system)))
  return { keys, configs: layers.reduce((best, layer) => (changesOf(layer) < changesOf(best) ? layer : best)) }
}

const backslashes = ['Backslash', 'R_IntlBackslash'].flatMap(code => identityOf(code) ?? [])

/**
 * The key at Enter has one of two codes. What is said of it is meant for the key that is there on this keyboard, whose
 * matrix may have a place for the other code too.
 */
function withOwnBackslash(device: DJ, config: StoredFields, made: FactoryLayer): [StoredFields, FactoryLayer] {
  const { layout = {} } = layoutOfDevice(device) ?? {}
  const there = backslashes.find(key => isAmong(made.keys, key))
  const here = backslashes.find(key => (codeOf(key) ?? '') in layout)
  if (!there || !here || there === here) return [config, made]
  const codeHere = (original?: number) => (original === there.original ? here.original : original)
  const renamed = <Key extends KeyIdentity>(keys: Key[] = []) =>
    keys
      .filter(({ original }) => original !== here.original)
      .map(key => ({ ...key, original: codeHere(key.original)! }))
  const { value = [], configValuesForAllSonProfiles: layers, magnetismModes: modes } = config
  const ownConfig = {
    ...config,
    value: renamed(value.filter(action => !isItself(action))),
    configValuesForAllSonProfiles: layers?.map(renamed),
    magnetismModes: renamed(modes).map(mode => ({ ...mode, bindKeyOriginal: codeHere(mode.bindKeyOriginal) })),
  }
  return [ownConfig, { keys: renamed(made.keys), configs: renamed(made.configs) }]
}

/** First bytes of the actions that any keyboard knows: those of keys, of the mouse and of players, and a few more. */
const usualKinds = [0, 1, 3, 11, 21]
/** Pairs, and keys that are held or tapped. With magnetic switches these are no actions. */
const kindsWithoutMagnets = [22, 23, 24]

/** Whether the keyboard can do that at all. Its own functions are those that it came with somewhere. */
function knows(device: DJ, config: KeyConfig): boolean {
  const { deviceType, defaultMatrix = [], session, macroForm } = device
  if (config.type === 'ConfigMacro') return macroToBytes(config.macro, config.repeatCount, macroForm) !== undefined
  const action = configToMatrix(config)
  const kinds = deviceType.other?.noMagneticSwitch ? [...usualKinds, ...kindsWithoutMagnets] : usualKinds
  const matrices = [defaultMatrix, ...fnSystems.map(system => session.fnMatrixOf(system) ?? [])]
  const holds = (matrix: readonly number[]) =>
    matrix.some((_, at) => at % 4 === 0 && sameBytes(matrix.slice(at, at + 4), action))
  return kinds.includes(action[0]) || matrices.some(holds)
}

/** Advanced keys, and those of pairs. */
export const boundKeysOf = ({ strokes, pairs }: ConfigContents): string[] => [
  ...strokes.filter(stroke => !isPlainStroke(stroke)).map(({ 按键 }) => 按键),
  ...pairs.flatMap(({ key1, key2 }) => [key1, key2]),
]

/** The keys that no user can change. */
function fixedKeysOf(store: AppStore, fn: boolean, { keys, configs }: FactoryLayer): KeyIdentity[] {
  const system = 系统按键(store)
  return keys.filter(key => {
    const code = codeOf(key) ?? ''
    return fn ? system.has(code) || actionFor(configs, key)?.type === 'ConfigUnknown' : isFnKey(code)
  })
}

/**
 * The configuration of another model. A key that both have gets what was set for it, and where nothing was, what this keyboard
 * came with. A key that the other model lacks stays as it is, unless something was set for it.
 */
function translated(device: DJ, config: StoredFields, made: FactoryLayer, own: FactoryLayer, fixed: KeyIdentity[]) {
  const contents = contentsFor(device, contentsOf(config))
  const saved = contents.value.filter(action => !isItself(action))
  const bound = boundKeysOf(contents)
  const isSet = (key: KeyIdentity) => {
    const action = actionFor(saved, key)
    // On Fn layers these are the keys that no user can change there.
    if (config.fn && action?.type === 'ConfigUnknown') return false
    return bound.includes(codeOf(key) ?? '') || !isSameAction(action, actionFor(made.configs, key))
  }
  const stays = (key: KeyIdentity) => isAmong(fixed, key) || !(isSet(key) || isAmong(made.keys, key))
  const changed = saved.filter(isSet)
  const ownOnes = own.configs.filter(action => !isSet(action) && !stays(action))
  // Keyboards also tell travels of places in their matrix that are no keys.
  const isOfKey = (stroke: KeyStroke) =>
    !made.keys.length || !isPlainStroke(stroke) || isAmong(made.keys, identityOf(stroke.按键)!)
  const strokes = contents.strokes.filter(isOfKey)
  return { ...contents, strokes, value: [...changed, ...ownOnes], changed, stays, isWhole: false }
}

/** A configuration of a device of the same model means all that it holds: whatever was set here since is gone. */
function asSaved(config: StoredFields, own: FactoryLayer): ConfigHere {
  const contents = contentsOf(config)
  const changed = contents.value.filter(action => !isSameAction(action, actionFor(own.configs, action)))
  return { ...contents, changed, stays: () => false, isWhole: true }
}

/** The keys that a stroke names: its own, and the other one of a pair. */
const keysIn = (mode: MagnetismMode): KeyIdentity[] =>
  mode.option === 'snap' ? [mode, { original: mode.bindKeyOriginal ?? 0, index: mode.bindKeyIndex ?? 0 }] : [mode]

/** Whatever the model: a key that isn't there, or a pair that its user could never part. Travels alone may miss their key. */
function misfitIn(device: DJ, config: StoredFields, here: ConfigHere, { keys }: FactoryLayer): Refusal | undefined {
  const isNameless = (mode: MagnetismMode) => mode.option !== 'normal' && keysIn(mode).some(key => !codeOf(key))
  const mode = modesIn(config).find(isNameless)
  if (mode) return nameless(mode)
  const bound = boundKeysOf(here).flatMap(code => identityOf(code) ?? [])
  // Without magnetic switches, what is left of them can't be had.
  const [unbound] = device.deviceType.other?.noMagneticSwitch ? bound : []
  const strange = [...here.value, ...bound].find(key => !isAmong(keys, key)) ?? unbound
  if (strange) return lacking(device, strange)
  const [hidden] = hasSnapKeys(device) ? [] : here.pairs
  return hidden && lacking(device, identityOf(hidden.key1)!)
}

/** First byte of the actions for recoil: its tables, and changes between them. */
const RECOIL = 22

const needsRecoil = (action: KeyConfig) => action.type !== 'ConfigMacro' && configToMatrix(action)[0] === RECOIL

/** Something that was set can't be had on this device. */
function inabilityOf(device: DJ, fn: boolean, here: ConfigHere, fixed: KeyIdentity[]): Refusal | undefined {
  const { type, other } = device.deviceType
  const strange = type === 'mouse' && !other?.hasRecoilControl && here.value.find(needsRecoil)
  if (strange) return lacking(device, strange)
  if (here.isWhole) return undefined
  const bound = boundKeysOf(here).flatMap(code => identityOf(code) ?? [])
  const set = [...here.changed, ...bound]
  const system = set.find(key => isAmong(fixed, key))
  if (system) return fn ? systemKey(system) : refusals.fnKey
  // Knobs have no switch, and nobody can set what they do with Fn.
  const onKnob = (fn ? set : bound).find(key => isKnobOf(device, codeOf(key) ?? ''))
  const unable = onKnob ?? here.changed.find(action => !knows(device, action))
  return unable && lacking(device, unable)
}

/** What a configuration changes on the device in view, or why it can't be had there. `made` is what its own keyboard came with. */
export function configHere(store: AppStore, config: StoredFields, made: FactoryLayer): ConfigHere | Refusal {
  const device = store.getCurrentDevice()
  const { defaultMatrix = [], session, KB改键设置: keys } = device
  const { fn = false } = config
  const own = layerOf(defaultMatrix, fn ? session.fnMatrixOf(keys.当前Fn系统) : undefined)
  const fixed = fixedKeysOf(store, fn, own)
  const here = isWhole(device, config)
    ? asSaved(config, own)
    : translated(device, ...withOwnBackslash(device, config, made), own, fixed)
  return misfitIn(device, config, here, own) ?? inabilityOf(device, fn, here, fixed) ?? here
}
