import { configToMatrix, type MatrixKey, realKeysOf } from '@/device/codec/key-action-codec'
import { sameBytes } from '@/device/core/bytes'
import { type MouseButtons, writeMacros } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { EditHistory } from '@/device/core/edit-history'
import type { PendingEdit } from '@/device/core/edit-list'
import { isSameKey, type KeyConfig, type KeyIdentity, type KeyLayerEntry } from '@/device/core/key-config'
import { type KeyConfigCache, keyConfigCacheOf, storeKeyConfigs } from '@/store/keys/key-config-cache'
import { type EditOutcome, MOST_LOSSES } from '../edit-service'
import { profilesOf } from '../keys/factory-defaults'
import type { MouseProfiles, MouseSettings } from './mouse-settings'
import { withMacroSlot, withMacroSlots } from '../keys/macro-slots'

/** How often a profile is asked for at leisure. One that is never told is read when it is needed. */
const MOST_ASKS = 3

const itself = ({ original, index }: KeyIdentity): KeyConfig => ({
  type: 'ConfigMouse',
  original,
  index,
  key: original,
})

const inPlaceOf = (configs: KeyConfig[], changed: KeyConfig[]) => [
  ...configs.filter(config => !changed.some(other => isSameKey(other, config))),
  ...changed,
]

interface LostButton {
  profile: number
  config: KeyConfig
}

/** What the buttons of a mouse do on each of its profiles, and the report rate that goes with each. */
export class MouseLayers {
  /** False while the mouse has not told it: the record then shows no buttons to edit. */
  isKnown = false
  private readonly buttons: MatrixKey[]
  /**
   * Profiles that may not be what is remembered: from an earlier visit, or because a radio link loses writes
   * unnoticed. With each stands what was written since it was last read.
   */
  private readonly doubted = new Map<number, KeyConfig[]>()
  /** How often each profile was asked for in vain. */
  private readonly misses = new Map<number, number>()
  private lost: LostButton[] = []
  private losses = 0

  constructor(
    private readonly dev: MouseButtons,
    private readonly dj: DJ,
    private readonly profiles: MouseProfiles,
    private readonly settings: Pick<MouseSettings, 'rateOf' | 'keepRate'>,
    private readonly tellRefusal: () => void,
  ) {
    this.buttons = realKeysOf(dev.defaultMatrix)
  }

  /** Whether the mouse is still to take a button, or to show that it has. */
  get isUnsaved(): boolean {
    return this.lost.length > 0 || [...this.doubted.values()].some(written => written.length > 0)
  }

  /** What is remembered of the mouse is shown first, and compared with it later. */
  doubtMemory(): void {
    this.misses.clear()
    for (const { profile } of this.cache.configs) this.doubt(profile, [])
  }

  /** False when the mouse does not tell the profile. The record stays as it is. */
  async load(profile: number): Promise<boolean> {
    return this.cached(profile) !== undefined || this.read(profile)
  }

  /** The mouse was used in another way since, and its buttons set there. What waits here and is older is dropped. */
  yieldTo(edited: EditHistory, known: KeyConfigCache): void {
    const isOlder = (profile: number) => (config: KeyConfig) => {
      const layer = { type: '改键' as const, profile, fnLayer: 0, fnSystem: 'win' as const }
      return edited.isLater(this.dj.edits.history, layer, String(config.original))
    }
    for (const [profile, written] of this.doubted) {
      this.doubted.set(
        profile,
        written.filter(config => !isOlder(profile)(config)),
      )
    }
    this.lost = this.lost.filter(({ profile, config }) => !isOlder(profile)(config))
    storeKeyConfigs(this.dev.deviceType, known)
    this.doubtMemory()
    this.isKnown = false
  }

  show(profile: number): void {
    const { KB改键设置: keys } = this.dj
    const layer = this.cached(profile)
    this.profiles.shown = profile
    this.isKnown = layer !== undefined
    if (layer) keys.所有改键信息 = [this.withEdits(structuredClone(layer))]
    else if (!this.editsOn(profile).length) keys.所有改键信息 = []
  }

  /** The rate that the shown profile had when it was last in use. */
  get reportRate(): number | undefined {
    return this.settings.rateOf(this.profiles.shown) ?? this.cached(this.profiles.shown)?.reportRate
  }

  keepRate(reportRate: number): void {
    this.settings.keepRate?.(this.profiles.shown, reportRate)
    const layer = this.cached(this.profiles.shown)
    if (layer && layer.reportRate !== reportRate) this.keep({ ...layer, reportRate })
  }

  /** What a profile holds now, whatever is remembered of it. */
  async readAnew(profile: number): Promise<void> {
    if (!this.isCertain(profile)) await this.read(profile)
  }

  /** Reads one of the profiles that are unknown or in doubt. False when none is left or it fails. */
  async readNext(): Promise<boolean> {
    const isHopeful = (profile: number) =>
      (this.misses.get(profile) ?? 0) < MOST_ASKS || this.doubted.get(profile)?.length
    const next = profilesOf(this.dev.deviceType).find(profile => !this.isCertain(profile) && isHopeful(profile))
    return next !== undefined && this.read(next)
  }

  async write({ type, profile, keys }: PendingEdit): Promise<EditOutcome> {
    const layer = this.dj.KB改键设置.所有改键信息.find(entry => entry.profile === profile)
    if (!layer) return 'impossible'
    if (type === '配置修改') return this.writeLayer(layer)
    // An edit names buttons by their codes, which some mice have more than once.
    const buttons = this.buttons.filter(({ original }) => keys.some(key => Number(key) === original))
    for (const button of buttons) {
      const config = layer.configs.find(other => isSameKey(other, button)) ?? itself(button)
      const held = this.cached(profile)?.configs.find(other => isSameKey(other, button))
      if (buttons.length > 1 && this.cached(profile) && this.isSameAction(config, held)) continue
      const outcome = await this.writeButton(config, profile)
      if (outcome !== 'done') return outcome
    }
    return 'done'
  }

  /** Writes again what got lost, unless its user has set something else meanwhile. */
  async writeLost(): Promise<void> {
    for (const button of this.lost) {
      const { profile, config } = button
      const isReplaced = this.editsOn(profile).some(edit => this.concerns(edit, config))
      if (!isReplaced && (await this.writeButton(config, profile)) === 'refused') {
        return this.tryAgain(this.lost)
      }
      this.lost = this.lost.filter(other => other !== button)
    }
  }

  /** The mouse was reset: what was written before does not count any more. */
  forget(): void {
    this.doubted.clear()
    this.lost = []
  }

  /**
   * Whether the mouse has lost the functions of the profile that has most. One that is left may be its own, which the file of its
   * model lacks; what was just written may be lost without a reset.
   */
  async wasReset(): Promise<boolean | undefined> {
    const setOn = ({ profile, configs }: KeyLayerEntry) =>
      configs.filter(config => !this.doubted.get(profile)?.some(written => isSameKey(written, config)))
    const [most] = this.cache.configs.toSorted((one, other) => setOn(other).length - setOn(one).length)
    if (!most || !setOn(most).length) return false
    const told = await this.dev.getKeyConfig(most.profile)
    const isLost = (config: KeyConfig) => !told?.some(other => this.isSameAction(config, other))
    return told && setOn(most).filter(isLost).length * 2 >= setOn(most).length
  }

  /** Whether one of these buttons still does what it did. */
  stillHolds(configs: KeyConfig[]): boolean {
    const held = this.cached(this.profiles.shown)?.configs ?? []
    return configs.some(before => held.some(config => isSameKey(config, before) && this.isSameAction(config, before)))
  }

  private get cache() {
    return keyConfigCacheOf(this.dev.deviceType)
  }

  private cached = (profile: number) => this.cache.configs.find(layer => layer.profile === profile)

  private keep = (layer: KeyLayerEntry) => storeKeyConfigs(this.dev.deviceType, { configs: [layer] })

  private isCertain = (profile: number) => this.cached(profile) !== undefined && !this.doubted.has(profile)

  private doubt(profile: number, written: KeyConfig[]): void {
    this.doubted.set(profile, inPlaceOf(this.doubted.get(profile) ?? [], written))
  }

  private async read(profile: number): Promise<boolean> {
    const told = await this.dev.getKeyConfig(profile)
    this.misses.set(profile, told ? 0 : (this.misses.get(profile) ?? 0) + 1)
    if (!told) return false
    const written = this.doubted.get(profile) ?? []
    const before = this.cached(profile)
    // A mouse tells which macro a button plays, but not what is in it.
    const known = [...written, ...(before?.configs ?? [])]
    const configs = told.map(config => known.find(other => this.isSameAction(other, config)) ?? config)
    const reportRate = before?.reportRate ?? this.dj.其他设置.reportRate
    this.keep({ profile, sonProfile: 0, configs, reportRate })
    this.doubted.delete(profile)
    const toldOf = (button: KeyIdentity) => configs.find(config => isSameKey(config, button))
    const lost = written.filter(config => !this.isSameAction(config, toldOf(config)))
    if (lost.length) this.tryAgain([...this.lost, ...lost.map(config => ({ profile, config }))])
    else if (written.length) this.losses = 0
    if (this.isKnown && profile === this.profiles.shown) this.show(profile)
    return true
  }

  private tryAgain(lost: LostButton[]): void {
    this.lost = lost
    if (++this.losses < MOST_LOSSES) return
    this.lost = []
    this.losses = 0
    if (this.isKnown) this.show(this.profiles.shown)
    this.tellRefusal()
  }

  /** Compares what the mouse stores of two actions of one button; without a config that is its own. */
  private isSameAction(a: KeyConfig, b: KeyConfig | undefined): boolean {
    const button = this.buttons.find(other => isSameKey(other, a))
    const actionOf = (config: KeyConfig) =>
      config.type === 'ConfigMouse' && config.key === config.original && button ? button.action : configToMatrix(config)
    // A macro gets its place when it is written.
    if ([a, b].some(config => config?.type === 'ConfigMacro' && config.macroIndex === undefined)) return false
    return (!b || isSameKey(a, b)) && sameBytes(actionOf(a), actionOf(b ?? itself(a)))
  }

  private editsOn = (profile: number) =>
    this.dj.edits.all.filter(edit => edit.profile === profile && edit.type !== '切换设备')

  private concerns = ({ type, keys }: PendingEdit, { original }: KeyIdentity) =>
    type === '配置修改' || keys.some(key => Number(key) === original)

  /** What the mouse has not taken yet stands in the record all the same. */
  private withEdits(layer: KeyLayerEntry): KeyLayerEntry {
    const { profile } = layer
    const edits = this.editsOn(profile)
    const lost = this.lost.filter(button => button.profile === profile).map(({ config }) => config)
    const shown = this.dj.KB改键设置.所有改键信息.find(entry => entry.profile === profile)?.configs ?? []
    const edited = this.buttons
      .filter(button => edits.some(edit => this.concerns(edit, button)))
      .map(button => shown.find(config => isSameKey(config, button)) ?? itself(button))
    const configs = inPlaceOf(inPlaceOf(layer.configs, lost), edited)
    const isRemapped = (config: KeyConfig) => !this.isSameAction(config, undefined)
    return { ...layer, configs: configs.filter(isRemapped) }
  }

  private async writeButton(wanted: KeyConfig, profile: number): Promise<EditOutcome> {
    const known = await this.knownBefore(wanted, profile)
    if (!known) return 'refused'
    const before = known.configs.find(config => isSameKey(config, wanted))
    const config = withMacroSlot(this.dev.deviceType, wanted, before)
    if (!config) return 'impossible'
    const isWritten = (await writeMacros(this.dev, [config])) && (await this.dev.setKeyConfigSimple(config, profile))
    if (!isWritten) return 'refused'
    const configs = inPlaceOf(known.configs, [config])
    this.keep({ ...known, configs: configs.filter(other => !this.isSameAction(other, undefined)) })
    this.doubtWritten(profile, [config])
    return 'done'
  }

  private doubtWritten(profile: number, configs: KeyConfig[]): void {
    // What got lost before is out of date.
    this.lost = this.lost.filter(
      button => button.profile !== profile || !configs.some(config => isSameKey(config, button.config)),
    )
    if (this.dev.deviceType.connect !== 'usb') this.doubt(profile, configs)
  }

  /** The profile as the mouse has it. All profiles share the places for macros, so those must be known too. */
  private async knownBefore({ type }: KeyConfig, profile: number): Promise<KeyLayerEntry | undefined> {
    const isRead = type === 'ConfigMacro' ? await this.readAll() : await this.load(profile)
    return isRead ? this.cached(profile) : undefined
  }

  private async readAll(): Promise<boolean> {
    for (const profile of profilesOf(this.dev.deviceType)) {
      if (!this.isCertain(profile) && !(await this.read(profile))) return false
    }
    return true
  }

  /** Writes a whole profile, after a saved configuration was put into the record. */
  private async writeLayer(layer: KeyLayerEntry): Promise<EditOutcome> {
    if (!(await this.readAll())) return 'refused'
    const configs = withMacroSlots(this.dev.deviceType, layer.configs, ({ profile }) => profile === layer.profile)
    if (!configs) return 'impossible'
    const isWritten = (await writeMacros(this.dev, configs)) && (await this.dev.setKeyConfig(configs, layer.profile))
    if (!isWritten) return 'refused'
    this.keep({ ...layer, configs })
    this.doubtWritten(layer.profile, inPlaceOf(this.buttons.map(itself), configs))
    return 'done'
  }
}
