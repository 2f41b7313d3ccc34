import { configToMatrix, isRestore, type MatrixKey, matrixToConfigs } from '@/device/codec/key-action-codec'
import { macroToBytes } from '@/device/codec/macro-codec'
import { deepEqual } from '@/common/deep-equal'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import { isSameKey, type KeyConfig, type KeyIdentity, type KeyLayerEntry } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { type KeyConfigCache, storeKeyConfigs } from '@/store/keys/key-config-cache'
import { modeOfKey } from '@/store/keys/magnetic-records'
import type { KeyConfigReader } from './key-config-reader'
import type { Doubt } from './key-doubts'
import type { KeyValue, Place } from './leftovers'

export interface Comparison {
  differing: Doubt[]
  /** Whether the keyboard holds what it held before. Either that was written back, or nothing has arrived. */
  isUnchanged: (doubt: Doubt) => boolean
  /** From here on the keyboard is known to hold what it told. */
  accept: () => void
}

export const isSamePlace = (a: Place, b: Place) =>
  a.kind === b.kind && a.profile === b.profile && a.sonProfile === b.sonProfile && a.fnSys === b.fnSys

export const travelsOf = (profile: number): Place => ({ kind: 'travel', profile, sonProfile: 0 })

/** The action of a key in the form in which a keyboard tells it; without a config that is its default. */
export function toldAction(key: MatrixKey, config: KeyConfig | undefined): string {
  const bytes = config && !isRestore(config) ? [...Uint8Array.from(configToMatrix(config))] : key.action
  const [told] = matrixToConfigs(key.action, bytes)
  return (told ? configToMatrix(told) : key.action).join()
}

const macroIn = (config: KeyConfig | undefined) =>
  config?.type === 'ConfigMacro' ? macroToBytes(config.macro, config.repeatCount)?.join() : undefined

/** What was known, with what a keyboard tells of some keys. */
function withTold<T extends KeyIdentity>(known: T[], told: T[], doubts: Doubt[]): T[] {
  const isDoubted = (value: T) => doubts.some(({ key }) => isSameKey(key, value))
  return [...known.filter(value => !isDoubted(value)), ...told.filter(isDoubted)]
}

const rapidDistances = ['firePressTravel', 'fireLiftTravel']

/** Distances of a rapid trigger that is off mean nothing: no keyboard can show whether it has got them. */
export const toldOf = (mode: MagnetismMode | undefined) =>
  mode && (mode.fire ? mode : { ...mode, firePressTravel: undefined, fireLiftTravel: undefined })

/** What a keyboard tells of a key that means something. */
const fieldsIn = (told: MagnetismMode) =>
  (Object.keys(told) as (keyof MagnetismMode)[]).filter(
    field => told[field] !== undefined && (told.fire || !rapidDistances.includes(field)),
  )

/** Whether a keyboard tells what it was sent. What it was not sent contradicts nothing. */
const isToldSo = (told: MagnetismMode, sent: MagnetismMode) =>
  fieldsIn(told).every(field => sent[field] === undefined || deepEqual(told[field], sent[field]))

/** Whether something that a keyboard tells is missing in what is remembered of it: the pages would show a guess. */
const tellsMore = (told: MagnetismMode, known: MagnetismMode | undefined) =>
  fieldsIn(told).some(field => known?.[field] === undefined)

/** Compares what a keyboard is believed to hold with what it tells. */
export class KeyComparison {
  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly reader: KeyConfigReader,
    private readonly keys: MatrixKey[],
  ) {}

  placesIn = ({ configs = [], fnConfigs = [], 磁轴 = [] }: Partial<KeyConfigCache>): Place[] => [
    ...[...configs, ...fnConfigs].map(this.placeOf),
    ...磁轴.map(({ profile }) => travelsOf(profile)),
  ]

  /** Where the entries are other than what the keyboard is known to hold. Of what is unknown, all that they name. */
  changesIn({ configs = [], fnConfigs = [], 磁轴 = [] }: Partial<KeyConfigCache>) {
    const actions = [...configs, ...fnConfigs].flatMap(layer => {
      const place = this.placeOf(layer)
      const known = this.layerAt(place)
      const isHeld = this.sameActions(known, layer)
      const isNew = (key: MatrixKey) => (known ? !isHeld(key) : layer.configs.some(config => isSameKey(config, key)))
      return this.keys.filter(isNew).map(key => ({ ...place, key }))
    })
    const travels = 磁轴.flatMap(({ profile, modes }) => {
      const known = this.reader.cachedModes(profile)
      const isNew = (key: MatrixKey) => !deepEqual(toldOf(modeOfKey(known, key)), toldOf(modeOfKey(modes, key)))
      return this.keys.filter(isNew).map(key => ({ ...travelsOf(profile), key }))
    })
    return [...actions, ...travels].map(value => ({ ...value, before: this.heldAt(value) }))
  }

  /** Takes over what is known of the keyboard by another link, but for what was `written` by this one. */
  adopt({ configs, fnConfigs, 磁轴 }: KeyConfigCache, written: Doubt[]): void {
    // A place that this connection never read has nothing of its own to keep.
    const joined = <T extends KeyIdentity>(place: Place, theirs: T[], own: T[] | undefined): T[] => {
      const ownIn = written.filter(doubt => isSamePlace(doubt, place))
      return own ? withTold(theirs, own, ownIn) : theirs
    }
    const merged = (layer: KeyLayerEntry) => {
      const place = this.placeOf(layer)
      return { ...layer, configs: joined(place, layer.configs, this.layerAt(place)?.configs) }
    }
    storeKeyConfigs(this.dev.deviceType, {
      configs: configs.map(merged),
      fnConfigs: fnConfigs.map(merged),
      磁轴: 磁轴.map(({ profile, modes }) => ({
        profile,
        modes: joined(travelsOf(profile), modes, this.reader.cachedModes(profile)),
      })),
    })
  }

  heldAt(value: KeyValue): Doubt['before'] {
    if (value.kind === 'travel') return modeOfKey(this.reader.cachedModes(value.profile), value.key)
    const known = this.layerAt(value)
    return known && this.actionIn(known.configs, value.key)
  }

  placeOf = ({ profile, sonProfile, fnSys }: KeyLayerEntry): Place =>
    fnSys ? { kind: 'fn', profile, sonProfile, fnSys } : { kind: 'action', profile, sonProfile }

  layerAt({ profile, sonProfile, fnSys }: Place): KeyLayerEntry | undefined {
    return fnSys ? this.reader.cachedFnLayer(profile, fnSys) : this.reader.cachedLayer(profile, sonProfile)
  }

  /** What a layer makes of a key, macros included where the keyboard tells them. */
  private actionIn(configs: KeyConfig[], key: MatrixKey): string {
    const config = configs.find(other => isSameKey(other, key))
    const macro = this.dev.getMacro ? macroIn(config) : undefined
    return [toldAction(key, config), macro].join()
  }

  private sameActions(known: Pick<KeyLayerEntry, 'configs'> | undefined, other: typeof known) {
    return (key: MatrixKey) =>
      known !== undefined && this.actionIn(known.configs, key) === this.actionIn(other?.configs ?? [], key)
  }

  /** Nothing when the keyboard does not tell. */
  compare = (place: Place, doubts: Doubt[]) =>
    place.kind === 'travel' ? this.compareTravels(place, doubts) : this.compareActions(place, doubts)

  private async compareActions(place: Place, doubts: Doubt[]): Promise<Comparison | undefined> {
    const keys = doubts.map(({ key }) => key)
    const told = place.fnSys
      ? await this.dev.getFnKeyConfig(place.profile, place.fnSys, keys)
      : await this.dev.getKeyConfig(place.profile, place.sonProfile, keys)
    if (!told) return undefined
    const known = this.layerAt(place)
    const isHeld = this.sameActions(known, { configs: told })
    const differing = doubts.filter(({ key }) => !isHeld(key))
    const accept = () => {
      if (!known) return
      const layer = { ...known, configs: withTold(known.configs, told, differing) }
      storeKeyConfigs(this.dev.deviceType, place.fnSys ? { fnConfigs: [layer] } : { configs: [layer] })
    }
    const isUnchanged = ({ key, before }: Doubt) => this.actionIn(told, key) === before
    return { differing, isUnchanged, accept }
  }

  private async compareTravels({ profile }: Place, doubts: Doubt[]): Promise<Comparison | undefined> {
    const told = await this.dev.getMultiMagnetismInfo(doubts.map(({ key }) => key))
    if (!told) return undefined
    const known = this.reader.cachedModes(profile)
    const isHeld = (key: MatrixKey, sent: MagnetismMode | undefined) => {
      const now = modeOfKey(told, key)
      return !now || (sent !== undefined && isToldSo(now, this.dev.asStored(sent)))
    }
    const isGuess = ({ key, reason }: Doubt) => {
      const now = modeOfKey(told, key)
      return reason === 'remembered' && now !== undefined && tellsMore(now, modeOfKey(known, key))
    }
    const differing = doubts.filter(doubt => !isHeld(doubt.key, modeOfKey(known, doubt.key)) || isGuess(doubt))
    const isUnchanged = ({ key, before }: Doubt) => isHeld(key, before as MagnetismMode | undefined)
    const accept = () => {
      if (!known) return
      const modes = withTold(known, told, differing)
      storeKeyConfigs(this.dev.deviceType, { 磁轴: [{ profile, modes }] })
    }
    return { differing, isUnchanged, accept }
  }
}
