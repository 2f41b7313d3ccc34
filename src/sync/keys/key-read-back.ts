import { type MatrixKey, realKeysOf } from '@/device/codec/key-action-codec'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { EditHistory } from '@/device/core/edit-history'
import type { PendingEdit } from '@/device/core/edit-list'
import { fnEdits, isSameKey, type KeyIdentity } from '@/device/core/key-config'
import type { KeyConfigCache } from '@/store/keys/key-config-cache'
import { codeOf } from '@/store/keys/key-layers'
import { isAdvanced, isBoundTo, modeOfKey } from '@/store/keys/magnetic-records'
import { MOST_LOSSES } from '../edit-service'
import { subLayersOf } from './factory-defaults'
import { type Comparison, isSamePlace, KeyComparison, travelsOf } from './key-comparison'
import type { KeyConfigReader } from './key-config-reader'
import { type Doubt, isOpen, isSent, isWritten, KeyDoubts } from './key-doubts'
import { Leftovers, nameOf, type Place } from './leftovers'
import { editsFor, layerOf } from './place-edits'
import { showAroundEdits } from './unwritten-keys'

/** Slots whose values are compared at once. By radio one or two replies tell them; by cable all take no time. */
const NEIGHBOURS = { radio: 32, cable: Infinity }

/**
 * Knows which keys may not be as they are believed to be, and has them compared with the keyboard. A radio link loses writes
 * unnoticed, and what was known may have been changed at another computer.
 */
export class KeyReadBack {
  private readonly doubts = new KeyDoubts()
  /** How often each value got lost. */
  private readonly losses = new Map<string, number>()
  private readonly leftovers: Leftovers
  private isOver = false
  /** The keyboard may have got other travels since they were compared. By radio that takes seconds: only what is set is. */
  hasBeenAway = false
  /** Where all keys were set since then: by now each of them is in doubt for itself, or was compared. */
  private readonly setAnew = new Set<string>()
  private readonly comparison: KeyComparison
  private readonly keys: MatrixKey[]
  private readonly isByRadio: boolean

  constructor(
    dev: KeyboardProtocol,
    private readonly dj: DJ,
    private readonly reader: KeyConfigReader,
    private readonly tellRefusal: () => void,
  ) {
    this.keys = realKeysOf(dev.defaultMatrix)
    this.isByRadio = dev.deviceType.connect !== 'usb'
    this.comparison = new KeyComparison(dev, reader, this.keys)
    this.leftovers = new Leftovers(dev.deviceType.id, this.keys)
  }

  /** The keyboard was out of sight, and may have been used at another computer. */
  noteAbsence(): void {
    this.hasBeenAway = true
    this.setAnew.clear()
  }

  /** Whether the keyboard is still to show that it holds what was written to the layers in view. */
  get isAwaited(): boolean {
    return this.doubts.written.some(doubt => isSent(doubt) && this.isShown(doubt))
  }

  /**
   * Whether something that was set on the layers in view is still to be seen on the keyboard, sent or not. After most absences
   * it is right, and nobody is to wait for that. Whether a remapped key has got an advanced function is seen when its profile
   * is shown again.
   */
  get hasOpenEdits(): boolean {
    return this.doubts.written.some(doubt => isOpen(doubt) && this.isShown(doubt))
  }

  /** Whether the keyboard has shown that it holds a saved configuration, in view or not. */
  holds({ type, profile, fnLayer, fnSystem }: PendingEdit): boolean {
    const isMeant = (place: Place) =>
      type === 'fn配置修改'
        ? place.fnSys === fnSystem && place.profile === fnLayer
        : !place.fnSys && place.profile === profile
    return !this.doubts.written.some(doubt => isOpen(doubt) && isMeant(doubt))
  }

  /** Whether a write may have got lost, also on a profile that was left on the keyboard meanwhile. */
  get hasUnseenWrites(): boolean {
    return this.doubts.written.length > 0
  }

  /** What was not written here, and a write of all keys of the profile in view would put back. */
  get doubtfulProfile(): Doubt[] {
    return this.due.filter(doubt => !isWritten(doubt) && doubt.kind !== 'fn')
  }

  /** Whether another computer may have set travels that nobody has compared yet. */
  get hasForeignTravels(): boolean {
    return this.hasBeenAway || this.doubtfulProfile.some(({ kind }) => kind === 'travel')
  }

  /** All keys that may play a macro. On further layers only advanced keys do anything. */
  get doubtfulMacros(): Doubt[] {
    const { isIdle } = this
    return this.doubts.all.filter(doubt => !isWritten(doubt) && doubt.kind !== 'travel' && !isIdle(doubt))
  }

  /** Whether a value was written that the radio may have lost. */
  isUnseen = (place: Place, key: KeyIdentity) =>
    this.doubts.written.some(doubt => isSamePlace(doubt, place) && isSameKey(doubt.key, key))

  /** To be told before an edit is written. */
  noteBegun(edit: PendingEdit): void {
    const { type, profile, fnLayer, fnSystem } = edit
    if (fnEdits.includes(type)) {
      const place: Place = { kind: 'fn', profile: fnLayer, sonProfile: 0, fnSys: fnSystem }
      this.leftovers.expectAt([place])
      return type === 'fn配置修改' ? this.doubtUnsent(place, this.keys) : undefined
    }
    const layers = subLayersOf(this.reader.isMagnetic)
    const actions = layers.map((sub): Place => ({ kind: 'action', profile, sonProfile: sub }))
    this.leftovers.expectAt([...actions, travelsOf(profile)])
    const keys = this.keysOf(edit)
    if (type === '改键') return this.doubtUnsent(travelsOf(profile), keys, 'remapped')
    if (this.reader.isMagnetic) this.doubtUnsent(travelsOf(profile), keys)
    if (type === '恢复按键' || type === '配置修改') this.doubtUnsent(actions[0], keys)
    // What these do belongs to how they are pressed.
    const advanced = keys.filter(key => this.dj.磁轴.isAdvanced(codeOf(key)))
    for (const place of actions) this.doubtUnsent(place, advanced)
  }

  /** Only what differs from what is remembered is sent. The rest was set as well, and counts more than what is held. */
  private doubtUnsent(place: Place, keys: MatrixKey[], reason: Doubt['reason'] = 'unsent'): void {
    if (!this.isRemembered(place)) return
    const mayDiffer = this.hasBeenAway && !this.setAnew.has(nameOf(place))
    for (const key of keys) {
      const doubt = { ...place, key, reason }
      if (mayDiffer || this.doubts.has(doubt)) this.doubts.add(doubt)
    }
    if (keys === this.keys) this.setAnew.add(nameOf(place))
  }

  private keysOf = ({ keys }: PendingEdit) =>
    keys.length ? this.keys.filter(key => keys.includes(codeOf(key)!)) : this.keys

  /** To be told when writing or comparing has come to an end. */
  noteEnded(): void {
    if (!this.hasUnseenWrites) this.leftovers.settle()
  }

  /**
   * To be told what is written before that counts as held, and which key was sent if it was one alone. By cable it has
   * arrived, with what was left of earlier writes.
   */
  noteWritten(entries: Partial<KeyConfigCache>, sent?: KeyIdentity): void {
    const places = this.comparison.placesIn(entries)
    if (!this.isByRadio) return places.forEach(place => this.doubtLeftovers(place))
    for (const change of this.comparison.changesIn(entries)) this.doubts.add({ ...change, reason: 'sent' })
    // The keyboard was remembered to hold this, and nobody has looked.
    const key = sent && this.keys.find(other => isSameKey(other, sent))
    const doubts = key ? places.map((place): Doubt => ({ ...place, key, reason: 'sent' })) : []
    for (const doubt of doubts) if (this.doubts.has(doubt)) this.doubts.add(doubt)
  }

  /** To be told what the keyboard has refused. */
  noteRefused(entries: Partial<KeyConfigCache>): void {
    const changes = this.comparison.changesIn(entries)
    this.leftovers.add(changes)
    if (!this.isOver) for (const change of changes) this.doubts.add({ ...change, reason: 'refused' })
  }

  /** All that is known now may have changed since it was told, or all of a kind. */
  doubtMemory(kind?: Place['kind']): void {
    this.hasBeenAway = false
    for (const place of this.comparison.placesIn(this.reader.cache)) {
      if (kind && kind !== place.kind) continue
      for (const key of this.keys) {
        this.doubts.addRemembered({ ...place, key })
      }
    }
  }

  /** Another profile was chosen on the keyboard while it was written. Travels go to whichever is in use. */
  noteMisled(edit: PendingEdit): void {
    const edited = this.keysOf(edit)
    for (const { profile } of this.reader.cache.磁轴) {
      for (const key of this.keys) {
        const isEdited = profile === edit.profile && edited.includes(key)
        this.doubts.add({ ...travelsOf(profile), key, reason: isEdited ? 'sent' : 'remembered' })
      }
    }
  }

  /** What was written is not to be written again: the keyboard has refused it for good, or has changed by itself. */
  accept(isMeant: (doubt: Doubt) => boolean = () => true): void {
    const written = this.doubts.written.filter(isMeant)
    this.leftovers.add(written)
    for (const doubt of written) doubt.reason = 'remembered'
  }

  /** The keyboard was reached in another way since: what was set there later counts, and so does what it told there. */
  yieldTo(edited: EditHistory, known: KeyConfigCache): void {
    const isLater = (doubt: Doubt) => (key: KeyIdentity) =>
      edited.isLater(this.dj.edits.history, layerOf(doubt), codeOf(key))
    // A key that got another function there has no advanced one any more, whatever the radio was to make of that.
    const isRemapped = (doubt: Doubt) =>
      doubt.kind === 'travel' &&
      isAdvanced(modeOfKey(this.reader.cachedModes(doubt.profile), doubt.key)) &&
      isLater({ ...doubt, kind: 'action' })(doubt.key)
    // Whoever has set one key of a pair may have set the other free.
    this.accept(doubt => isRemapped(doubt) || [doubt.key, ...this.partnersOf(doubt)].some(isLater(doubt)))
    this.comparison.adopt(known, this.doubts.written)
  }

  private partnersOf({ kind, profile, key }: Doubt): KeyIdentity[] {
    const modes = (kind === 'travel' && this.reader.cachedModes(profile)) || []
    const mode = modeOfKey(modes, key)
    return mode ? modes.filter(other => isBoundTo(mode, other)) : []
  }

  /** The keyboard was reset, and holds nothing of all that. */
  clear(): void {
    this.leftovers.add(this.doubts.written)
    this.doubts.clear()
    this.losses.clear()
  }

  /** The keyboard is gone. A write may still be under way, which then breaks off. */
  end(): void {
    this.clear()
    this.isOver = true
  }

  /**
   * Compares some neighbours, first of what the record shows. Nothing when none is left, when the keyboard does not tell
   * them, or while another profile was chosen on it; false when it holds something else than was remembered: the record is
   * to show that.
   */
  async compareNext(isStillMeant: () => boolean, doubts = this.next): Promise<boolean | undefined> {
    const written = doubts.filter(isWritten)
    const first = written.find(isSent) ?? written[0] ?? doubts[0]
    if (!first) return undefined
    const neighbours = NEIGHBOURS[this.isByRadio ? 'radio' : 'cable']
    const areaOf = ({ key }: Doubt) => Math.floor(key.slot / neighbours)
    const some = doubts.filter(doubt => isSamePlace(doubt, first) && areaOf(doubt) === areaOf(first))
    const comparison = await this.comparison.compare(first, some)
    if (!comparison || !isStillMeant()) return undefined
    const { differing, accept } = comparison
    for (const doubt of some) {
      this.doubts.end(doubt)
      if (!differing.includes(doubt)) this.losses.delete(nameOf(doubt))
    }
    this.followArrivals(first, some, comparison)
    if (differing.length) accept()
    const lost = differing.filter(doubt => this.isLost(doubt))
    if (lost.length) this.recover(first, lost)
    return lost.length === differing.length
  }

  /** Whether what the keyboard tells, which counts as held by now, is to be replaced. */
  private isLost(doubt: Doubt): boolean {
    const modes = (doubt.kind === 'travel' && this.reader.cachedModes(doubt.profile)) || []
    const mode = modeOfKey(modes, doubt.key)
    if (isWritten(doubt) && (doubt.reason !== 'remapped' || isAdvanced(mode))) return true
    // Nobody has set this key, but half a pair would undo what was set on the other one.
    const partner = mode && modes.find(other => isBoundTo(mode, other) && !isBoundTo(other, mode))
    return partner !== undefined && this.dj.edits.history.wasEdited(layerOf(doubt), codeOf(partner))
  }

  /** A value that has not changed may be undone, or still on its way: the next write that arrives brings it to light. */
  private followArrivals(place: Place, doubts: Doubt[], { differing, isUnchanged }: Comparison): void {
    const written = doubts.filter(isSent)
    const hasArrived = (doubt: Doubt) => !differing.includes(doubt) && !isUnchanged(doubt)
    const isSettled = (doubt: Doubt) => hasArrived(doubt) || (doubt.reason === 'late' && !differing.includes(doubt))
    this.leftovers.add(written.filter(doubt => !isSettled(doubt)))
    if (written.some(hasArrived)) this.doubtLeftovers(place)
  }

  /** A write of the kind has arrived as a whole: from now on the keyboard tells what it has made of those before. */
  private doubtLeftovers({ kind, profile }: Place): void {
    for (const value of this.leftovers.takeAll(kind)) {
      // Travels go to the profile in use, whichever they were meant for.
      const places = kind === 'travel' ? [value, { ...value, profile }] : [value]
      for (const place of places.filter(this.isRemembered)) {
        this.doubts.add({ ...place, before: this.comparison.heldAt(place), reason: 'late' })
      }
    }
  }

  /** What is read later can't be wrong. */
  private isRemembered = (place: Place) =>
    (place.kind === 'travel' ? this.reader.cachedModes(place.profile) : this.comparison.layerAt(place)) !== undefined

  private get next(): Doubt[] {
    const { due } = this
    return due.length ? due : this.doubtfulMacros
  }

  private get due(): Doubt[] {
    return this.doubts.all.filter(this.isShown)
  }

  private get isShown(): (doubt: Doubt) => boolean {
    const { 显示按键层, 显示Fn系统, 所有改键信息 } = this.dj.KB改键设置
    const { isIdle } = this
    return doubt => {
      if (doubt.kind === 'fn') return doubt.fnSys === 显示Fn系统
      return doubt.profile === 显示按键层 && 所有改键信息.length > 0 && (isWritten(doubt) || !isIdle(doubt))
    }
  }

  /** On the further layers of a profile only advanced keys do anything. */
  private get isIdle(): (doubt: Doubt) => boolean {
    const { 磁轴 } = this.reader.cache
    const advanced = new Map(磁轴.map(({ profile, modes }) => [profile, modes.filter(isAdvanced)]))
    return ({ sonProfile, profile, key }) => sonProfile > 0 && !modeOfKey(advanced.get(profile), key)
  }

  /** Writes again what got lost. What was lost too often is given up: the record then shows what the keyboard holds. */
  private recover(place: Place, lost: Doubt[]): void {
    const isRefused = (doubt: Doubt) => (this.losses.get(nameOf(doubt)) ?? 0) >= MOST_LOSSES
    for (const doubt of lost) this.losses.set(nameOf(doubt), (this.losses.get(nameOf(doubt)) ?? 0) + 1)
    const refused = lost.filter(isRefused)
    const due = lost.filter(doubt => !refused.includes(doubt)).map(({ key }) => key)
    for (const edit of editsFor(this.dj, place, due)) this.dj.edits.resume(edit)
    if (!refused.length) return
    for (const doubt of refused) this.losses.delete(nameOf(doubt))
    showAroundEdits(this.dj, () => {
      if (place.fnSys) this.reader.showFnLayers(place.fnSys)
      else this.reader.showProfile(place.profile)
    })
    this.tellRefusal()
  }
}
