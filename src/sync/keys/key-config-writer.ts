import { configToMatrix, type MatrixKey, matrixToConfigs, realKeysOf } from '@/device/codec/key-action-codec'
import { sameBytes } from '@/device/core/bytes'
import type { FnSystem } from '@/device/core/catalog-types'
import { deepEqual } from '@/common/deep-equal'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { PendingEdit } from '@/device/core/edit-list'
import { isSameKey, type KeyConfig, type KeyIdentity, type KeyLayerEntry } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { type KeyConfigCache, storeKeyConfigs } from '@/store/keys/key-config-cache'
import { codeOf, identityOf } from '@/store/keys/key-layers'
import { isAdvanced, isBoundTo, magnetismModesOf, modeOfKey, type SubLayerConfigs } from '@/store/keys/magnetic-records'
import { keysWithSwitch } from '@/store/keys/selection'
import type { EditOutcome } from '../edit-service'
import { subLayersOf, usedLayersOf } from './factory-defaults'
import { toldAction, toldOf } from './key-comparison'
import type { KeyConfigReader } from './key-config-reader'
import type { KeyReadBack } from './key-read-back'
import { needsSlot, withMacroSlot, withMacroSlots } from './macro-slots'

const outcomeOf = (accepted: boolean): EditOutcome => (accepted ? 'done' : 'refused')

/** Asks for what the key came with. */
const restoreOf = ({ original, index }: KeyIdentity): KeyConfig => ({
  type: 'combo',
  original,
  skey: original,
  key: original,
  key2: original,
  index,
})

/** A key's default action on a layer: its own on the ordinary one, nothing on those of advanced keys. */
const restoreEntry = (key: KeyIdentity, sub: number): KeyConfig =>
  sub === 0 ? restoreOf(key) : { type: 'forbidden', original: key.original, index: key.index }

/** The pages show an advanced key's combinations only; a function that stands in place of one is not theirs to drop. */
const isShown = (config: KeyConfig, known: KeyConfig | undefined) =>
  !known || known.type === 'combo' || known.type === 'forbidden' || configToMatrix(config).some(byte => byte !== 0)

/** Distances of a rapid trigger that is off mean nothing, and stay as they are. */
function withHeldDistances(mode: MagnetismMode, known: MagnetismMode | undefined): MagnetismMode {
  const { firePressTravel, fireLiftTravel, ...others } = mode
  if (mode.fire) return mode
  return known?.firePressTravel === undefined
    ? others
    : { ...others, firePressTravel: known.firePressTravel, fireLiftTravel: known.fireLiftTravel }
}

/** What the keyboard holds once a key's mode was sent. Which keys make a pair goes by a command of its own. */
function heldAfter({ configs: _, ...mode }: MagnetismMode, known: MagnetismMode | undefined): MagnetismMode {
  const { bindKeyOriginal, bindKeyIndex } = known ?? {}
  return { ...withHeldDistances(mode, known), ...(mode.option === 'snap' && { bindKeyOriginal, bindKeyIndex }) }
}

interface Extent {
  /** A restored key gets all its values, whatever the keyboard is known to hold. */
  inFull?: boolean
  /** What tables are to have for all keys, where that is known without a look. */
  all?: MagnetismMode[]
}

/**
 * Writes key edits to a keyboard: compares the record with what the keyboard is known to hold, sends what differs,
 * and keeps what the keyboard accepted.
 */
export class KeyConfigWriter {
  private readonly keys: MatrixKey[]

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
    private readonly reader: KeyConfigReader,
    private readonly readBack: KeyReadBack,
    /** Looks which places for macros are in use. All layers share them, and other computers may have filled some. */
    private readonly comparePlaces: () => Promise<boolean>,
  ) {
    this.keys = realKeysOf(dev.defaultMatrix)
  }

  async write(edit: PendingEdit): Promise<EditOutcome> {
    if (!(await this.reader.readMissing(edit))) return 'refused'
    if (edit.type === '配置修改') return this.writeLayer(edit.profile)
    if (edit.type === 'fn配置修改') return this.writeFnLayer(edit)
    const keys = edit.keys.flatMap(code => identityOf(String(code)) ?? [])
    if (keys.length < edit.keys.length || keys.some(key => !this.isOnKeyboard(key))) return 'impossible'
    if (edit.type === 'fn键' || edit.type === '恢复fn键') return this.writeFnKeys(keys, edit)
    const modes = keys.flatMap(key => modeOfKey(this.recordModes(), key) ?? [])
    // A later edit may have parted them by now.
    const isPair = edit.type === 'snap' && modes.length === 2 && isBoundTo(modes[0], modes[1])
    return isPair ? this.writePair(modes, edit.profile) : this.writeKeys(keys, edit)
  }

  /** Only what the keyboard accepted stands in the cache. What it holds after a refusal is to be seen. */
  private keep(entries: Partial<KeyConfigCache>, isAccepted: boolean, key?: KeyIdentity): void {
    if (!isAccepted) return this.readBack.noteRefused(entries)
    this.readBack.noteWritten(entries, key)
    const { configs, fnConfigs } = entries
    storeKeyConfigs(this.dev.deviceType, {
      ...entries,
      configs: configs?.map(this.asTold),
      fnConfigs: fnConfigs?.map(this.asTold),
    })
  }

  /** A key that does what it came with has no entry in what a keyboard tells. */
  private asTold = (layer: KeyLayerEntry): KeyLayerEntry => ({
    ...layer,
    configs: layer.configs.filter(config => !this.isOwnAction(config)),
  })

  private isOwnAction = (config: KeyConfig) =>
    this.keys.some(key => isSameKey(key, config) && sameBytes(key.action, configToMatrix(config)))

  /** For a key of a layer, or for all. What they are to play may have changed by then. */
  private canPlace = async (layer: KeyLayerEntry | undefined, key?: KeyIdentity, held?: KeyConfig) =>
    !layer?.configs.some(config => (!key || isSameKey(config, key)) && needsSlot(config, held)) || this.comparePlaces()

  private isOnKeyboard = (key: KeyIdentity) => this.keys.some(other => isSameKey(other, key))

  private async writeKeys(keys: KeyIdentity[], { type, profile }: PendingEdit): Promise<EditOutcome> {
    const isRemap = type === '改键'
    const isRestore = type === '恢复按键'
    // A whole keyboard that is restored has few keys with another function, and each write takes its time.
    const always = isRemap || (isRestore && keys.length === 1)
    for (const key of keys) {
      const accepted = await this.writeActions(key, profile, always)
      if (accepted !== 'done') return accepted
    }
    if (!this.reader.isMagnetic || !keys.length) return 'done'
    const areMany = keys.length > 1 && !isRemap
    return areMany ? this.writeManyStrokes(keys, profile) : this.writeStrokes(keys, profile, { inFull: isRestore })
  }

  /** By radio tables of everything take 6 s, so only what changes is sent. */
  private writeManyStrokes(keys: KeyIdentity[], profile: number): Promise<EditOutcome> {
    if (this.dev.deviceType.connect === 'usb') return this.writeAllModes(profile)
    // A table has the other keys, too: nobody may know what another computer has set there.
    const { hasForeignTravels } = this.readBack
    if (hasForeignTravels) this.dev.forgetTravels()
    const held = hasForeignTravels ? undefined : this.reader.cachedModes(profile)
    return this.writeStrokes(keys, profile, { all: this.areAll(keys) ? this.allModes(profile) : held })
  }

  /** Whether these are all keys that anybody sees. */
  private areAll(keys: KeyIdentity[]): boolean {
    const codes = keys.map(codeOf)
    return keysWithSwitch(this.dj).every(code => codes.includes(code))
  }

  /** Writes how keys are pressed, and with which others they make pairs, if the keyboard does not know yet. */
  private async writeStrokes(keys: KeyIdentity[], profile: number, extent: Extent): Promise<EditOutcome> {
    const paired = keys.filter(key => this.newPairOf(key, profile))
    const others = keys.filter(key => !paired.includes(key))
    if (!(await this.writeModes([...this.formerPartnersOf(keys, profile), ...others], profile, extent)))
      return 'refused'
    for (const key of paired) {
      const pair = this.newPairOf(key, profile)
      if (pair && (await this.writePair(pair, profile)) !== 'done') return 'refused'
    }
    return 'done'
  }

  /** Writes what a key does on its layers; `always` also when the keyboard is known to hold it. */
  private async writeActions(key: KeyIdentity, profile: number, always: boolean): Promise<EditOutcome> {
    const [held] = this.reader.cachedSubLayers(profile, key)
    if (!(await this.canPlace(this.recordLayer(profile), key, held))) return 'refused'
    const known = this.reader.cachedSubLayers(profile, key)
    const wanted = this.wantedActions(key, profile, known)
    if (!wanted) return 'impossible'
    const own = this.keys.find(other => isSameKey(other, key))!
    // A further layer that nobody has read has nothing to do with the key.
    const layers = subLayersOf(this.reader.isMagnetic).filter(sub => !sub || this.reader.cachedLayer(profile, sub))
    // Nobody compares what a plain key has there: what is remembered may have got lost when it last was an advanced one.
    const isNew = this.dj.磁轴.isAdvanced(codeOf(key)) && !isAdvanced(modeOfKey(this.reader.cachedModes(profile), key))
    const due = layers.filter(sub => {
      const isKnown = toldAction(own, wanted[sub] ?? restoreEntry(key, sub)) === toldAction(own, known[sub])
      return !isKnown || (always && sub === 0) || (isNew && sub < wanted.length)
    })
    const send = (sub: number) =>
      this.dev.setKeyConfigSimple(wanted[sub] ?? restoreEntry(key, sub), profile, sub, sub === due.at(-1))
    let isAccepted = true
    for (const sub of due) isAccepted &&= await send(sub)
    for (const sub of due) this.keepAction(key, profile, sub, wanted[sub], isAccepted)
    return outcomeOf(isAccepted)
  }

  private wantedActions(key: KeyIdentity, profile: number, known: SubLayerConfigs): SubLayerConfigs | undefined {
    const advanced = modeOfKey(this.recordModes(), key)?.configs
    // What a plain key did is on its page, and its user has given it up.
    const wasAdvanced = isAdvanced(modeOfKey(this.reader.cachedModes(profile), key))
    const isMeant = (config: KeyConfig, sub: number) => !wasAdvanced || isShown(config, known[sub])
    if (advanced) return advanced.map((config, sub) => (isMeant(config, sub) ? config : known[sub]))
    const entry = this.recordLayer(profile)
    const at = entry?.configs.findIndex(config => isSameKey(config, key)) ?? -1
    if (!entry || at < 0) return []
    const config = withMacroSlot(this.dev.deviceType, entry.configs[at], known[0])
    if (config) entry.configs[at] = config
    return config && [config]
  }

  /** What is no longer known was forgotten during the write: one key does not make it known again. */
  private keepAction(
    key: KeyIdentity,
    profile: number,
    sonProfile: number,
    config: KeyConfig | undefined,
    isAccepted: boolean,
  ): void {
    const known = this.reader.cachedLayer(profile, sonProfile)
    if (!known && isAccepted) return
    const others = known?.configs.filter(other => !isSameKey(other, key)) ?? []
    const kept = config ?? (sonProfile ? restoreEntry(key, sonProfile) : undefined)
    const configs = kept ? [...others, kept] : others
    this.keep({ configs: [{ profile, sonProfile, configs }] }, isAccepted, key)
  }

  private newPairOf(key: KeyIdentity, profile: number): MagnetismMode[] | undefined {
    if (!this.dj.磁轴.snapKeys.length) return undefined
    const modes = this.recordModes()
    const mode = modeOfKey(modes, key)
    const partner = mode && modes.find(other => isBoundTo(mode, other))
    const known = modeOfKey(this.reader.cachedModes(profile), key)
    return partner && !(known && isBoundTo(known, partner)) ? [mode, partner] : undefined
  }

  private writeModes(keys: KeyIdentity[], profile: number, extent?: Extent): Promise<boolean> {
    const modes = this.recordModes()
    return this.sendModes(
      keys.flatMap(key => modeOfKey(modes, key) ?? []),
      profile,
      extent,
    )
  }

  private async sendModes(
    modes: MagnetismMode[],
    profile: number,
    { inFull = false, all }: Extent = {},
  ): Promise<boolean> {
    const known = this.reader.cachedModes(profile)
    const heldOf = (mode: MagnetismMode) => heldAfter(mode, modeOfKey(known, mode))
    const isHeld = (mode: MagnetismMode) => {
      const before = modeOfKey(known, mode)
      return before !== undefined && deepEqual(this.dev.asStored(heldOf(mode)), this.dev.asStored(before))
    }
    const due = modes.filter(mode => inFull || !isHeld(mode)).map(heldOf)
    if (!due.length) return true
    // Another computer may have changed the distances of a rapid trigger that was off. By radio they are read back.
    const certain = this.dev.deviceType.connect === 'usb' ? known?.flatMap(mode => toldOf(mode) ?? []) : known
    const isAccepted = await this.dev.setSomeMagnetism(due, inFull ? undefined : certain, all)
    this.keepModes(profile, due, isAccepted)
    return isAccepted
  }

  private async writeAllModes(profile: number): Promise<EditOutcome> {
    const modes = this.allModes(profile)
    const isAccepted = await this.dev.setMultiMagnetismInfo(modes)
    this.keepModes(profile, modes, isAccepted)
    return outcomeOf(isAccepted)
  }

  private async writePair(pair: MagnetismMode[], profile: number): Promise<EditOutcome> {
    const [mode, partner] = pair
    if (!(await this.writeModes(this.formerPartnersOf(pair, profile), profile))) return 'refused'
    for (const key of pair) {
      const accepted = await this.writeActions(key, profile, false)
      if (accepted !== 'done') return accepted
    }
    const isAccepted = await this.dev.setSnapKeySimple(mode, partner)
    for (const { original, index, option, fire, bindKeyOriginal, bindKeyIndex } of pair) {
      const known = modeOfKey(this.reader.cachedModes(profile), { original, index })
      const bound = { option, fire, bindKeyOriginal, bindKeyIndex }
      this.keepModes(profile, [{ mode: 'normal', ...known, original, index, ...bound }], isAccepted)
    }
    if (!isAccepted) return 'refused'
    // The pair binds its keys, no more: their travels may have changed too.
    return outcomeOf(await this.sendModes(pair, profile))
  }

  /**
   * A key that leaves a pair frees the other one. That one goes first, while it is still known. Of half a pair, as a write
   * leaves it that broke off, one key alone names the other.
   */
  private formerPartnersOf(keys: KeyIdentity[], profile: number): KeyIdentity[] {
    const others = (this.reader.cachedModes(profile) ?? []).filter(mode => !keys.some(key => isSameKey(key, mode)))
    const known = keys.flatMap(key => modeOfKey(this.reader.cachedModes(profile), key) ?? [])
    return others.filter(other => known.some(mode => isBoundTo(mode, other) || isBoundTo(other, mode)))
  }

  private recordLayer = (profile: number) => this.dj.KB改键设置.所有改键信息.find(entry => entry.profile === profile)

  private recordModes = () => magnetismModesOf(this.dj.磁轴.所有按键, this.dj.磁轴.snapKeys)

  /** Slots that the pages don't show keep what they have. */
  private allModes(profile: number): MagnetismMode[] {
    const known = this.reader.cachedModes(profile) ?? []
    const modes = this.recordModes().map(mode => withHeldDistances(mode, modeOfKey(known, mode)))
    return [...modes, ...known.filter(mode => mode.original && !modeOfKey(modes, mode))]
  }

  /** An advanced key's actions are kept with the layers, not with its mode. */
  private comparable = ({ configs: _, ...mode }: MagnetismMode): MagnetismMode => mode

  private keepModes(profile: number, written: MagnetismMode[], isAccepted: boolean): void {
    const known = this.reader.cachedModes(profile)
    if (!known && isAccepted) return
    const others = known?.filter(mode => !modeOfKey(written, mode)) ?? []
    this.keep({ 磁轴: [{ profile, modes: [...others, ...written.map(this.comparable)] }] }, isAccepted)
  }

  private async writeFnKeys(keys: KeyIdentity[], { fnLayer, fnSystem }: PendingEdit): Promise<EditOutcome> {
    for (const key of keys) {
      const actionIn = (layer?: KeyLayerEntry) => layer?.configs.find(config => isSameKey(config, key))
      const held = () => actionIn(this.reader.cachedFnLayer(fnLayer, fnSystem))
      if (!(await this.canPlace(this.fnEntry(fnLayer, fnSystem), key, held()))) return 'refused'
      const entry = this.fnEntry(fnLayer, fnSystem)
      if (!entry) return 'impossible'
      const own = actionIn(entry)
      const known = held()
      const wanted = own ? withMacroSlot(this.dev.deviceType, own, known) : restoreOf(key)
      if (!wanted) return 'impossible'
      const isAccepted = await this.dev.setFnKeyConfigSimple(wanted, fnLayer, fnSystem)
      this.keepFnAction(entry, key, own ? wanted : this.fnDefaultOf(key, fnSystem), own, isAccepted)
      if (!isAccepted) return 'refused'
    }
    return 'done'
  }

  private fnEntry = (profile: number, fnSys: KeyLayerEntry['fnSys']) =>
    this.dj.KB改键设置.所有Fn改键信息.find(entry => entry.profile === profile && entry.fnSys === fnSys)

  /** What the keyboard tells of a key whose function on an Fn layer is the model's own. */
  private fnDefaultOf = (key: KeyIdentity, system: FnSystem) =>
    matrixToConfigs(this.dev.defaultMatrix, this.dev.fnMatrixOf(system)).find(config => isSameKey(config, key))

  /** What was written stands in the cache, and in the record unless the key was edited meanwhile. */
  private keepFnAction(
    entry: KeyLayerEntry,
    key: KeyIdentity,
    written: KeyConfig | undefined,
    own: KeyConfig | undefined,
    isAccepted: boolean,
  ): void {
    // A key that does with Fn what it does without it has no entry there.
    const kept = written && !this.isOwnAction(written) ? [written] : []
    const replaced = (configs: KeyConfig[]) => [...configs.filter(config => !isSameKey(config, key)), ...kept]
    const isEdited = entry.configs.find(config => isSameKey(config, key)) !== own
    if (isAccepted && !isEdited) entry.configs = replaced(entry.configs)
    const known = this.reader.cachedFnLayer(entry.profile, entry.fnSys)
    if (!known) return
    this.keep({ fnConfigs: [{ ...known, configs: replaced(known.configs) }] }, isAccepted, key)
  }

  /** Writes a whole profile, after a saved configuration was put into the record. */
  private async writeLayer(profile: number): Promise<EditOutcome> {
    if (!(await this.canPlace(this.recordLayer(profile)))) return 'refused'
    const modes = this.allModes(profile)
    const entry = this.recordLayer(profile)
    const isSameLayer = (layer: KeyLayerEntry) => !layer.fnSys && layer.profile === profile
    const plain = entry && withMacroSlots(this.dev.deviceType, entry.configs, isSameLayer)
    if (!entry || !plain) return 'impossible'
    entry.configs = plain
    const layers = usedLayersOf(modes).map((sonProfile): KeyLayerEntry => {
      const advanced = modes.flatMap(mode => mode.configs?.[sonProfile] ?? [])
      const rest = sonProfile ? this.keys.map(key => restoreEntry(key, sonProfile)) : plain
      const configs = [...rest.filter(config => !advanced.some(other => isSameKey(other, config))), ...advanced]
      return { profile, sonProfile, configs }
    })
    for (const layer of layers) {
      const isAccepted = await this.dev.setKeyConfig(layer.configs, profile, layer.sonProfile)
      this.keep({ configs: [layer] }, isAccepted)
      if (!isAccepted) return 'refused'
    }
    return this.reader.isMagnetic ? this.writeManyStrokes(this.keys, profile) : 'done'
  }

  private async writeFnLayer({ fnLayer, fnSystem }: PendingEdit): Promise<EditOutcome> {
    if (!(await this.canPlace(this.fnEntry(fnLayer, fnSystem)))) return 'refused'
    const entry = this.fnEntry(fnLayer, fnSystem)
    const isSameLayer = (layer: KeyLayerEntry) => layer.fnSys === fnSystem && layer.profile === fnLayer
    const configs = entry && withMacroSlots(this.dev.deviceType, entry.configs, isSameLayer)
    if (!entry || !configs) return 'impossible'
    entry.configs = configs
    // Edits made meanwhile go into the record's own list.
    const written = { ...entry, configs: [...configs] }
    const isAccepted = await this.dev.setFnKeyConfig(written.configs, fnLayer, fnSystem)
    this.keep({ fnConfigs: [written] }, isAccepted)
    return outcomeOf(isAccepted)
  }
}
