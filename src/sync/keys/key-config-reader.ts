import { setFields } from '@/common/set-fields'
import type { FnSystem } from '@/device/core/catalog-types'
import { deepEqual } from '@/common/deep-equal'
import type { DJ } from '@/device/core/device-state-model'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { PendingEdit } from '@/device/core/edit-list'
import { fnEdits, isSameKey, type KeyConfig, type KeyIdentity, type KeyLayerEntry } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { stateChanged } from '@/device/core/subjects'
import { type KeyConfigCache, keyConfigCacheOf, storeKeyConfigs } from '@/store/keys/key-config-cache'
import {
  固件读取磁轴ListToDJ磁轴List,
  isAdvanced,
  modeOfKey,
  type SubLayerConfigs,
} from '@/store/keys/magnetic-records'
import { fnLayersOf, profilesOf, subLayersOf, usedLayersOf } from './factory-defaults'
import type { ProfileInUse } from './profile-in-use'

type FnLayer = ReturnType<typeof fnLayersOf>[number]

/** Brings a keyboard's layers and travels into its record: from the cache where it is known, else from the keyboard. */
export class KeyConfigReader {
  readonly isMagnetic: boolean

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
    private readonly profile: Readonly<ProfileInUse>,
  ) {
    this.isMagnetic = dev.deviceType.magnetism !== undefined
  }

  get cache(): KeyConfigCache {
    return keyConfigCacheOf(this.dev.deviceType)
  }

  cachedLayer(profile: number, sonProfile: number): KeyLayerEntry | undefined {
    return this.cache.configs.find(entry => entry.profile === profile && entry.sonProfile === sonProfile)
  }

  cachedFnLayer(profile: number, fnSys: KeyLayerEntry['fnSys']): KeyLayerEntry | undefined {
    return this.cache.fnConfigs.find(entry => entry.profile === profile && entry.fnSys === fnSys)
  }

  cachedModes(profile: number): MagnetismMode[] | undefined {
    return this.cache.磁轴.find(entry => entry.profile === profile)?.modes
  }

  cachedSubLayers(profile: number, key: KeyIdentity): SubLayerConfigs {
    return subLayersOf(this.isMagnetic).map(sub =>
      this.cachedLayer(profile, sub)?.configs.find(config => isSameKey(config, key)),
    )
  }

  /**
   * What the record shows of a profile; on its further layers only advanced keys do anything. False while the keyboard
   * does not tell it. The record stays as it is.
   */
  async readProfile(profile: number, previous = profile): Promise<boolean> {
    if (!(await this.readLayer(profile, 0)) || !(await this.readModes(profile, previous))) return false
    return !this.cachedModes(profile)?.some(isAdvanced) || this.readLayers([profile])
  }

  /** Whether the record can show a profile without asking the keyboard. */
  isRead(profile: number): boolean {
    const modes = this.cachedModes(profile)
    const isTold = modes !== undefined || !this.isMagnetic
    return isTold && usedLayersOf(modes).every(sub => this.cachedLayer(profile, sub))
  }

  /** All that an edit is compared with. */
  async readMissing({ type, profile, fnSystem, keys }: PendingEdit): Promise<boolean> {
    // An Fn layer is the same whichever profile is in use, and travels are told of that one only.
    if (fnEdits.includes(type)) return this.readFnLayers(fnSystem)
    // By radio the further layers take seven seconds, and only advanced keys have anything there.
    const areNeeded = type === '配置修改' || keys.some(code => this.dj.磁轴.isAdvanced(code))
    return (await this.readProfile(profile)) && (!areNeeded || this.readLayers([profile]))
  }

  /** Every layer that may play a macro: they share the places for them. On further layers there are none. */
  async readPlaces(): Promise<boolean> {
    for (const profile of profilesOf(this.dev.deviceType)) if (!(await this.readLayer(profile, 0))) return false
    return this.readFnLayers()
  }

  /** Reads one of the layers that are not known yet, those of a profile first. False when none is left or it fails. */
  async readNext(profile: number): Promise<boolean> {
    for (const next of [profile, ...profilesOf(this.dev.deviceType)]) {
      const missing = subLayersOf(this.isMagnetic).find(sub => !this.cachedLayer(next, sub))
      if (missing !== undefined) return this.readLayer(next, missing)
    }
    const [missing] = this.missingFnLayers()
    return missing !== undefined && this.readFnLayer(missing)
  }

  /** For a profile that could not be read: the record then has none, and nothing to edit. */
  showNoProfile(): void {
    setFields(this.dj.KB改键设置, { 所有改键信息: [], firstLook: undefined })
    setFields(this.dj.磁轴, { 所有按键: [], snapKeys: [], mdsKeys: [] })
  }

  showProfile(profile: number): void {
    const modes = this.cachedModes(profile) ?? []
    const plain = this.plainConfigs(profile, modes)
    const converted = 固件读取磁轴ListToDJ磁轴List(structuredClone(modes), key =>
      structuredClone(this.cachedSubLayers(profile, key)),
    )
    setFields(this.dj.KB改键设置, {
      所有改键信息: [{ profile, sonProfile: 0, configs: plain }],
      firstLook: undefined,
    })
    this.dj.磁轴.所有按键 = converted.dj_按键磁轴设置数组
    this.dj.磁轴.snapKeys = converted.dj_SnapKey数组
    this.dj.磁轴.mdsKeys = []
  }

  private plainConfigs(profile: number, modes: (KeyIdentity & Pick<MagnetismMode, 'option'>)[]): KeyConfig[] {
    const configs = this.cachedLayer(profile, 0)?.configs ?? []
    return structuredClone(configs.filter(config => !isAdvanced(modeOfKey(modes, config))))
  }

  showFnLayers(system: FnSystem): void {
    this.dj.KB改键设置.所有Fn改键信息 = structuredClone(this.cache.fnConfigs.filter(entry => entry.fnSys === system))
  }

  private async readLayers(profiles: number[]): Promise<boolean> {
    for (const profile of profiles) {
      for (const sub of subLayersOf(this.isMagnetic)) if (!(await this.readLayer(profile, sub))) return false
    }
    return true
  }

  private async readLayer(profile: number, sonProfile: number): Promise<boolean> {
    if (this.cachedLayer(profile, sonProfile)) return true
    const configs = await this.dev.getKeyConfig(profile, sonProfile)
    if (configs) storeKeyConfigs(this.dev.deviceType, { configs: [{ profile, sonProfile, configs }] })
    return configs !== undefined
  }

  private async readModes(profile: number, previous: number): Promise<boolean> {
    if (!this.isMagnetic) return true
    const known = this.cachedModes(profile)
    const modes = known
      ? this.withFittedSwitches(known, previous)
      : await this.dev.getMultiMagnetismInfo(undefined, options => {
          // The travels take much longer, and nobody needs them to know the keyboard.
          this.dj.KB改键设置.firstLook = this.plainConfigs(profile, options)
          stateChanged('at once')
        })
    // Travels are told of the profile in use only. When that changed on the way, nobody knows whose they are.
    if (!modes || (!known && this.profile.isInDoubt)) return false
    if (!deepEqual(modes, known)) storeKeyConfigs(this.dev.deviceType, { 磁轴: [{ profile, modes }] })
    return true
  }

  /** The switches in the keyboard are the same on every profile; all else is the profile's own. */
  private withFittedSwitches(modes: MagnetismMode[], previous: number): MagnetismMode[] {
    const fitted = this.cachedModes(previous)
    return modes.map(mode => {
      const 轴体 = modeOfKey(fitted, mode)?.轴体
      return 轴体 ? { ...mode, 轴体 } : mode
    })
  }

  /** Reads the Fn layers of one host system, or of all. */
  async readFnLayers(system?: FnSystem): Promise<boolean> {
    for (const layer of this.missingFnLayers(system)) if (!(await this.readFnLayer(layer))) return false
    return true
  }

  private missingFnLayers(system?: FnSystem): FnLayer[] {
    return fnLayersOf(this.dev.deviceType).filter(
      ({ profile, fnSys }) => (!system || fnSys === system) && !this.cachedFnLayer(profile, fnSys),
    )
  }

  private async readFnLayer({ fnSys, profile }: FnLayer): Promise<boolean> {
    const configs = await this.dev.getFnKeyConfig(profile, fnSys)
    const layer = configs && { profile, sonProfile: 0, isFn: true, fnSys, configs }
    if (layer) storeKeyConfigs(this.dev.deviceType, { fnConfigs: [layer] })
    return layer !== undefined
  }
}
