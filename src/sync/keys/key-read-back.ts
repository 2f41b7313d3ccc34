import { type MatrixKey, realKeysOf } from '@/device/codec/key-action-codec'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { fnEdits, type PendingEdit } from '@/device/core/edit-list'
import type { KeyLayerEntry } from '@/device/core/key-config'
import { type KeyConfigCache, setUnconfirmed } from '@/store/key-config-cache'
import { codeOf } from '@/store/key-layers'
import { isAdvanced, modeOfKey } from '@/store/magnetic-records'
import { MOST_LOSSES, tellRefusal } from '../edit-service'
import { subLayersOf } from './factory-defaults'
import { type Comparison, type Doubt, isSamePlace, KeyComparison, travelsOf } from './key-comparison'
import type { KeyConfigReader } from './key-config-reader'
import { Leftovers, nameOf, type Place } from './leftovers'
import { showAroundEdits } from './unwritten-keys'

/** Slots whose values are compared at once. By radio one or two replies tell them; by cable all take no time. */
const NEIGHBOURS = { radio: 32, cable: Infinity }

/**
 * Compares what a keyboard is believed to hold with what it tells. A radio link loses writes unnoticed, and what an
 * earlier visit left may have been changed on another computer.
 */
export class KeyReadBack {
  private doubts: Doubt[] = []
  private memory = new Set<string>()
  /** How often each value got lost. */
  private readonly losses = new Map<string, number>()
  private readonly leftovers: Leftovers
  private isOver = false
  private readonly comparison: KeyComparison
  private readonly keys: MatrixKey[]
  private readonly isByRadio: boolean

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
    private readonly reader: KeyConfigReader,
  ) {
    this.keys = realKeysOf(dev.defaultMatrix)
    this.isByRadio = dev.deviceType.connect !== 'usb'
    this.comparison = new KeyComparison(dev, reader, this.keys)
    this.leftovers = new Leftovers(dev.deviceType.id, this.keys)
  }

  /** Whether something is still to be compared that the record shows: all of it, or only of what was written. */
  isDue(isWritten?: boolean): boolean {
    return this.due.some(doubt => !isWritten || doubt.isWritten)
  }

  /** Whether a write may have got lost, also on a profile that was left on the keyboard meanwhile. */
  get hasUnseenWrites(): boolean {
    return this.doubts.some(({ isWritten }) => isWritten)
  }

  /** Whether the profile in view is still to be compared with what an earlier visit left. */
  get hasDoubtfulProfile(): boolean {
    return this.due.some(doubt => !doubt.isWritten && doubt.kind !== 'fn')
  }

  /** To be told before an edit is written. */
  noteBegun({ type, profile, fnLayer, fnSystem }: PendingEdit): void {
    if (fnEdits.includes(type)) {
      return this.leftovers.expectAt([{ kind: 'fn', profile: fnLayer, sonProfile: 0, fnSys: fnSystem }])
    }
    const layers = subLayersOf(this.reader.isMagnetic)
    this.leftovers.expectAt([
      ...layers.map((sub): Place => ({ kind: 'action', profile, sonProfile: sub })),
      travelsOf(profile),
    ])
  }

  /** To be told when writing or comparing has come to an end. */
  noteEnded(): void {
    if (!this.hasUnseenWrites) this.leftovers.settle()
  }

  /** To be told what is written before that counts as held. By cable it has arrived, with what was left of earlier writes. */
  noteWritten(entries: Partial<KeyConfigCache>): void {
    if (this.isByRadio)
      for (const change of this.comparison.changesIn(entries)) this.doubt({ ...change, isWritten: true })
    else for (const place of this.comparison.placesIn(entries)) this.doubtLeftovers(place)
  }

  /** The same for what the keyboard has refused. */
  noteRefused(entries: Partial<KeyConfigCache>): void {
    const changes = this.comparison.changesIn(entries)
    this.leftovers.add(changes)
    if (!this.isOver) for (const change of changes) this.doubt({ ...change, isWritten: true, isRefused: true })
  }

  /** What is refused for good is not to be written again. */
  acceptRefusals(): void {
    this.setDoubts(this.doubts.filter(({ isRefused }) => !isRefused))
  }

  /** All that is known now was told by nobody since the keyboard is connected, or since it was reset. */
  doubtMemory(): void {
    const { configs, fnConfigs, 磁轴 } = this.reader.cache
    const travels = 磁轴.map(({ profile }) => travelsOf(profile))
    this.memory = new Set([...[...configs, ...fnConfigs].map(this.comparison.placeOf), ...travels].map(nameOf))
  }

  /** The record shows a profile, which is compared once. */
  doubtProfile(profile: number): void {
    const modes = this.reader.cachedModes(profile)
    for (const sonProfile of subLayersOf(this.reader.isMagnetic)) {
      const shown = sonProfile ? this.keys.filter(key => isAdvanced(modeOfKey(modes, key))) : this.keys
      this.doubtPlace({ kind: 'action', profile, sonProfile }, shown)
    }
    this.doubtPlace(travelsOf(profile), this.keys)
  }

  doubtFnLayers(): void {
    for (const layer of this.dj.KB改键设置.所有Fn改键信息) this.doubtPlace(this.comparison.placeOf(layer), this.keys)
  }

  /** The keyboard changed by itself, or is read anew: what it tells is right. */
  clear(): void {
    this.leftovers.add(this.doubts.filter(({ isWritten }) => isWritten))
    this.setDoubts([])
    this.memory.clear()
    this.losses.clear()
  }

  /** The keyboard is gone. A write may still be under way, which then breaks off. */
  end(): void {
    this.clear()
    this.isOver = true
  }

  /**
   * The keyboard is read anew. Only what was written to layers out of view, and nobody has seen there yet, is still to be
   * compared. Answers what must stay remembered for that.
   */
  clearShown(): Partial<KeyConfigCache> {
    const { due } = this
    const unseen = this.doubts.filter(doubt => doubt.isWritten && !due.includes(doubt))
    const { configs, fnConfigs, 磁轴 } = this.reader.cache
    const isKept = ({ profile }: { profile: number }) =>
      unseen.some(doubt => doubt.kind !== 'fn' && doubt.profile === profile)
    const isKeptFn = (layer: KeyLayerEntry) => unseen.some(doubt => isSamePlace(doubt, this.comparison.placeOf(layer)))
    this.clear()
    this.setDoubts(unseen)
    return { configs: configs.filter(isKept), 磁轴: 磁轴.filter(isKept), fnConfigs: fnConfigs.filter(isKeptFn) }
  }

  /** What is in doubt is about to be forgotten. Written once more where it differs, it can't get lost with that. */
  writeAgain(): void {
    const written = this.due.filter(doubt => doubt.isWritten)
    for (const doubt of written) {
      const sameEdit = written.filter(other => isSamePlace(other, doubt))
      if (sameEdit[0] !== doubt) continue
      for (const edit of this.editsFor(doubt, sameEdit)) this.dj.edits.resume(edit)
    }
  }

  /**
   * Compares some neighbours. Nothing when the keyboard does not tell them, or while another profile was chosen on it;
   * false when an earlier visit left something else than the keyboard holds.
   */
  async compareNext(isStillMeant: () => boolean): Promise<boolean | undefined> {
    const first = this.due.find(doubt => doubt.isWritten) ?? this.due[0]
    if (!first) return undefined
    const neighbours = NEIGHBOURS[this.isByRadio ? 'radio' : 'cable']
    const areaOf = ({ key }: Doubt) => Math.floor(key.slot / neighbours)
    const some = this.due.filter(doubt => isSamePlace(doubt, first) && areaOf(doubt) === areaOf(first))
    const comparison = await this.comparison.compare(first, some)
    if (!comparison || !isStillMeant()) return undefined
    const { differing, accept } = comparison
    const isOutdated = differing.some(doubt => !doubt.isWritten)
    // Among what is forgotten then may be writes that got lost.
    this.setDoubts(this.doubts.filter(doubt => !some.includes(doubt) || (isOutdated && differing.includes(doubt))))
    for (const doubt of some) if (!differing.includes(doubt)) this.losses.delete(nameOf(doubt))
    this.followArrivals(first, some, comparison)
    if (isOutdated) return false
    if (differing.length) this.recover(first, differing, accept)
    return true
  }

  private doubtPlace(place: Place, keys: MatrixKey[]): void {
    if (this.memory.delete(nameOf(place))) for (const key of keys) this.doubt({ ...place, key, isWritten: false })
  }

  /** A value that has not changed may be undone, or still on its way: the next write that arrives brings it to light. */
  private followArrivals(place: Place, doubts: Doubt[], { differing, isUnchanged }: Comparison): void {
    const written = doubts.filter(({ isWritten }) => isWritten)
    const hasArrived = (doubt: Doubt) => !differing.includes(doubt) && !isUnchanged(doubt)
    const isSettled = (doubt: Doubt) => hasArrived(doubt) || (doubt.isLate && !differing.includes(doubt))
    this.leftovers.add(written.filter(doubt => !isSettled(doubt)))
    if (written.some(hasArrived)) this.doubtLeftovers(place)
  }

  /** A write of the kind has arrived as a whole: from now on the keyboard tells what it has made of those before. */
  private doubtLeftovers({ kind, profile }: Place): void {
    for (const value of this.leftovers.takeAll(kind)) {
      // Travels go to the profile in use, whichever they were meant for.
      const places = kind === 'travel' ? [value, { ...value, profile }] : [value]
      for (const place of places.filter(this.isRemembered)) {
        this.doubt({ ...place, before: this.comparison.heldAt(place), isWritten: true, isLate: true })
      }
    }
  }

  /** What is read later can't be wrong. */
  private isRemembered = (place: Place) =>
    (place.kind === 'travel' ? this.reader.cachedModes(place.profile) : this.comparison.layerAt(place)) !== undefined

  private get due(): Doubt[] {
    const { 显示按键层, 显示Fn系统, 所有改键信息 } = this.dj.KB改键设置
    return this.doubts.filter(({ kind, profile, fnSys }) =>
      kind === 'fn' ? fnSys === 显示Fn系统 : profile === 显示按键层 && 所有改键信息.length > 0,
    )
  }

  private doubt(doubt: Doubt): void {
    const known = this.doubts.find(other => isSamePlace(other, doubt) && other.key.slot === doubt.key.slot)
    if (known) {
      const { isWritten, isRefused, isLate, before } = doubt
      known.before ??= before
      known.isRefused = isRefused
      known.isLate &&= isLate
      known.isWritten ||= isWritten
    } else this.doubts.push(doubt)
    this.setDoubts(this.doubts)
  }

  /** What a page that is closed now would find in the storage, nobody has seen on the keyboard. */
  private setDoubts(doubts: Doubt[]): void {
    this.doubts = doubts
    setUnconfirmed(this.dev.deviceType, this.hasUnseenWrites)
  }

  /** Writes again what got lost. What was lost too often is given up: the record then shows what the keyboard holds. */
  private recover(place: Place, lost: Doubt[], accept: () => void): void {
    const isRefused = (doubt: Doubt) => (this.losses.get(nameOf(doubt)) ?? 0) >= MOST_LOSSES
    for (const doubt of lost) this.losses.set(nameOf(doubt), (this.losses.get(nameOf(doubt)) ?? 0) + 1)
    const refused = lost.filter(isRefused)
    const edits = this.editsFor(
      place,
      lost.filter(doubt => !refused.includes(doubt)),
    )
    accept()
    for (const edit of edits) this.dj.edits.resume(edit)
    if (!refused.length) return
    for (const doubt of refused) this.losses.delete(nameOf(doubt))
    showAroundEdits(this.dj, () => {
      if (place.fnSys) this.reader.showFnLayers(place.fnSys)
      else this.reader.showProfile(place.profile)
    })
    tellRefusal()
  }

  /** What makes the writer compare the keys with the record, and write what differs. */
  private editsFor({ kind, profile, fnSys }: Place, doubts: Doubt[]): PendingEdit[] {
    const { 显示按键层, 当前Fn按键层, 显示Fn系统 } = this.dj.KB改键设置
    const place = { profile: 显示按键层, fnLayer: 当前Fn按键层, fnSystem: 显示Fn系统 }
    const codes = doubts.flatMap(({ key }) => codeOf(key) ?? [])
    if (!codes.length) return []
    if (kind === 'fn') return [{ type: 'fn键', keys: codes, ...place, fnLayer: profile, fnSystem: fnSys! }]
    if (kind === 'action') return [{ type: '改键', keys: codes, ...place }]
    // Two keys are bound to each other by a command of their own.
    const pairs = this.dj.磁轴.snapKeys.map(({ key1, key2 }) => [key1, key2])
    const lostPairs = pairs.filter(pair => pair.some(code => codes.includes(code)))
    const others = codes.filter(code => !lostPairs.flat().includes(code))
    return [
      ...lostPairs.map((keys): PendingEdit => ({ type: 'snap', keys, ...place })),
      ...(others.length ? [{ type: '磁轴修改' as const, keys: others, ...place }] : []),
    ]
  }
}
