import { type MouseButtons, writeMacros } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { PendingEdit } from '@/device/core/edit-list'
import { isSameKey, type KeyConfig, type KeyIdentity, type KeyLayerEntry } from '@/device/core/key-config'
import { claimKeyConfigs, keyConfigCacheOf, storeKeyConfigs } from '@/store/key-config-cache'
import type { EditOutcome } from './edit-service'
import { profilesOf } from './factory-defaults'
import type { MouseProfiles } from './mouse-settings'
import { withMacroSlot, withMacroSlots } from './macro-slots'

const itself = (button: KeyIdentity): KeyConfig => ({ type: 'ConfigMouse', ...button, key: button.original })

/** What the buttons of a mouse do on each of its profiles, and the report rate that goes with each. */
export class MouseLayers {
  /** False while the mouse has not told it: the record then shows no buttons to edit. */
  isKnown = false

  constructor(
    private readonly dev: MouseButtons,
    private readonly dj: DJ,
    private readonly profiles: MouseProfiles,
    private readonly rateOf: (profile: number) => number,
  ) {}

  async load(profile: number): Promise<void> {
    claimKeyConfigs(this.dev.deviceType)
    this.profiles.shown = profile
    this.isKnown = false
    this.isKnown = await this.read(profile)
    this.show()
  }

  show(): void {
    const layer = this.cached(this.profiles.shown)
    this.dj.KB改键设置.所有改键信息 = layer ? [structuredClone(layer)] : []
  }

  /** The rate that the shown profile had when it was last in use. */
  get reportRate(): number | undefined {
    return this.cached(this.profiles.shown)?.reportRate
  }

  keepRate(reportRate: number): void {
    const layer = this.cached(this.profiles.shown)
    if (layer && layer.reportRate !== reportRate) this.keep({ ...layer, reportRate })
  }

  /** Reads one of the profiles that are not known yet. False when none is left or it fails. */
  async readNext(): Promise<boolean> {
    const missing = profilesOf(this.dev.deviceType).find(profile => !this.cached(profile))
    return missing !== undefined && this.read(missing)
  }

  async readAll(): Promise<boolean> {
    for (const profile of profilesOf(this.dev.deviceType)) if (!(await this.read(profile))) return false
    return true
  }

  async write({ type, profile, keys }: PendingEdit): Promise<EditOutcome> {
    claimKeyConfigs(this.dev.deviceType)
    const layer = this.dj.KB改键设置.所有改键信息.find(entry => entry.profile === profile)
    if (!layer) return 'impossible'
    if (type === '配置修改') return this.writeLayer(layer)
    for (const button of keys) {
      const outcome = await this.writeButton(layer, { original: Number(button), index: 0 })
      if (outcome !== 'done') return outcome
    }
    return 'done'
  }

  private get cache() {
    return keyConfigCacheOf(this.dev.deviceType.id)
  }

  private cached = (profile: number) => this.cache.configs.find(layer => layer.profile === profile)

  private keep = (layer: KeyLayerEntry) => storeKeyConfigs(this.dev.deviceType.id, { configs: [layer] })

  private async read(profile: number): Promise<boolean> {
    if (this.cached(profile)) return true
    const configs = await this.dev.getKeyConfig(profile).catch(() => undefined)
    if (configs) this.keep({ profile, sonProfile: 0, configs, reportRate: this.rateOf(profile) })
    return configs !== undefined
  }

  private async writeButton(layer: KeyLayerEntry, button: KeyIdentity): Promise<EditOutcome> {
    const at = layer.configs.findIndex(config => isSameKey(config, button))
    const wanted = layer.configs[at] ?? itself(button)
    const known = await this.knownBefore(wanted, layer.profile)
    if (!known) return 'refused'
    const before = known.configs.find(config => isSameKey(config, button))
    const config = withMacroSlot(wanted, before, this.cache)
    if (!config) return 'impossible'
    const isWritten =
      (await writeMacros(this.dev, [config])) && (await this.dev.setKeyConfigSimple(config, layer.profile))
    if (!isWritten) return 'refused'
    const others = known.configs.filter(other => !isSameKey(other, button))
    this.keep({ ...known, configs: at < 0 ? others : [...others, config] })
    return 'done'
  }

  /** The profile as the mouse has it. All profiles share the places for macros, so those must be known too. */
  private async knownBefore({ type }: KeyConfig, profile: number): Promise<KeyLayerEntry | undefined> {
    const isRead = type === 'ConfigMacro' ? await this.readAll() : await this.read(profile)
    return isRead ? this.cached(profile) : undefined
  }

  /** Writes a whole profile, after a saved configuration was put into the record. */
  private async writeLayer(layer: KeyLayerEntry): Promise<EditOutcome> {
    if (!(await this.readAll())) return 'refused'
    const others = this.cache.configs.filter(other => other.profile !== layer.profile)
    const configs = withMacroSlots(layer.configs, others)
    if (!configs) return 'impossible'
    const isWritten = (await writeMacros(this.dev, configs)) && (await this.dev.setKeyConfig(configs, layer.profile))
    if (!isWritten) return 'refused'
    this.keep({ ...layer, configs })
    return 'done'
  }
}
