import type { MagneticMouseProtocol, MouseProtocol, Pan1080MouseProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { PendingEdit } from '@/device/core/edit-list'
import { withoutHostLighting } from '@/device/core/host-lighting'
import type { KeyConfig } from '@/device/core/key-config'
import { stateChanged, type VendorEvent } from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'
import { 恢复灯效设置 } from '@/store/factory-reset'
import { forgetKeyConfigsOf, keyConfigCacheOf } from '@/store/keys/key-config-cache'
import { restoreLightEffectsFromStorage } from '@/store/lights/light-values'
import { inheritRecoilDraft } from '@/store/mouse/recoil-drafts'
import { ButtonCalibration, showButtonTravel } from './button-calibration'
import { ch585Settings } from './ch585-mouse-settings'
import { RESTART_TIME } from '../device-state-task'
import { type EditOutcome, EditService, isBeingReread, isResetByHand, tellFailedReset } from '../edit-service'
import { forgetPairings, isMagnetic } from './magnetic-buttons'
import { MouseLayers } from './mouse-layers'
import { dpiFields, MouseProfiles, type MouseSettings } from './mouse-settings'
import { pan1080Settings } from './pan1080-mouse-settings'
import { RecoilTables } from './recoil-tables'
import { SettingGroup } from '../settings/setting-group'
import type { ResetReason, SyncTask } from '../sync-task'

/** Milliseconds that a mouse needs by radio after its user has changed the profile on it. */
const SWITCH_TIME = 1800

/** Keeps a mouse in step with its record: buttons, DPI stages, recoil tables and all its options. */
export class MouseSyncTask implements SyncTask {
  private readonly profiles: MouseProfiles
  private readonly settings: MouseSettings
  private readonly group: SettingGroup
  private readonly layers: MouseLayers
  private readonly edits: EditService
  private readonly recoil?: RecoilTables
  private readonly magnetic?: MagneticMouseProtocol
  private readonly calibration?: ButtonCalibration
  /** The user came back to this mouse, which may have changed meanwhile. */
  private isReselected = false
  private buttonsBeforeReset: KeyConfig[] = []
  /** The report rate while mouse and record last had the same profile. Another one was set since, here or elsewhere. */
  private settledRate?: number

  constructor(
    private readonly dev: MouseProtocol | Pan1080MouseProtocol,
    private readonly dj: DJ,
    store: AppStore,
  ) {
    // The pages can be used before the mouse has answered, and save the values of all modes.
    restoreLightEffectsFromStorage(dj.light, dj.deviceType.id)
    inheritRecoilDraft(store, dj, true)
    this.profiles = new MouseProfiles(dj)
    this.settings =
      dev.type === 'mouse' ? ch585Settings(dev, dj, this.profiles) : pan1080Settings(dev, dj, this.profiles)
    this.group = new SettingGroup([...this.settings.options, this.settings.dpi], dj, dev, this.settings.toldTogether)
    this.edits = new EditService(
      dj,
      edit => this.writeEdit(edit),
      () => !dj.session.isUnsaved(),
    )
    this.layers = new MouseLayers(dev, dj, this.profiles, this.settings, this.edits.tellRefusal)
    if (dev.deviceType.other?.hasRecoilControl) this.recoil = new RecoilTables(dev, dj)
    if (dev.type !== 'mouse' || !isMagnetic(dev)) return
    this.magnetic = dev
    this.calibration = new ButtonCalibration(dev, dj, store)
  }

  async writeToAppState(): Promise<boolean> {
    const isThere = await this.group.read(this.settings.options)
    await this.forgetBeforeReset()
    this.layers.doubtMemory()
    this.recoil?.readAll()
    // Its user may have chosen another meanwhile, which follows.
    const profile = Math.max(this.profiles.used, 0)
    if (isBeingReread(this.dj)) await this.layers.readAnew(profile)
    await this.showProfile(profile)
    // By radio a reset gets lost like anything else.
    if (this.layers.stillHolds(this.buttonsBeforeReset)) tellFailedReset(this.dj)
    this.buttonsBeforeReset = []
    return isThere
  }

  async readOn(): Promise<boolean> {
    // The report rates of the other profiles are told with the block.
    if (this.dj.isSleep || !this.settings.block.isKnown) return false
    // Its user waits until the mouse has shown that it took a button.
    if (this.layers.isUnsaved && (await this.layers.readNext())) return true
    return (await this.group.readBack()) || (await this.layers.readNext()) || ((await this.recoil?.readNext()) ?? false)
  }

  async writeToDevice(): Promise<void> {
    const { block, dpi, options } = this.settings
    // Every mouse has these two, and much else is told with the block: they are asked for until they are told.
    if (!block.isKnown) this.group.markChanged(...options)
    if (!dpi.isKnown) this.group.markChanged(dpi)
    await withoutHostLighting(this.dev.deviceType.devAddr, async () => {
      // One that sleeps tells nothing; what changed is read when it wakes.
      if (!this.dj.isSleep && (await this.group.readChanged())) stateChanged()
      if (this.layers.isKnown && this.group.isSettled && !this.dj.mayBeReset) await this.writeEdits()
      if (!this.dj.isSleep && this.reliesOnBlock) await this.group.read([block])
      await this.group.write()
      if (this.group.isFollowed(block)) await this.followProfile()
      await this.recoil?.serve()
      await this.calibration?.follow()
      if (this.magnetic) await forgetPairings(this.magnetic, this.dj)
    })
  }

  readonly ___vendorSubscribe = (event: VendorEvent): void => {
    const { type, announced, uniqueKey, value } = event
    if (uniqueKey !== this.dev.UNIQUE_KEY) return
    if (type === '鼠标行程') {
      showButtonTravel(this.dj, value)
      return this.calibration?.notePressed()
    }
    const { block, dpi, changedBy } = this.settings
    const changed = announced && changedBy[announced]
    if (announced === '切配置') this.profiles.switchByHand()
    // The mouse tells the stage of the profile that it uses by now, which need not be the one in view.
    const isElsewhere = this.profiles.isSwitchedByHand || block.isUnsaved
    if (announced === '切换DPI' && isElsewhere) {
      dpi.noteChange()
      return this.group.markChanged(dpi)
    }
    const isSlow = announced === '切配置' && this.dev.deviceType.connect !== 'usb'
    // The block has the profile, too.
    const fields = announced === '切换回报率' ? ['currentReportRate'] : undefined
    if (changed) this.group.follow(changed, isSlow ? SWITCH_TIME : undefined, fields)
    // What is written before the mouse was read would bring back what it had.
    if (isResetByHand(this.dj, event)) this.group.follow(undefined, RESTART_TIME)
  }

  UpLight = async () => this.group.lookAfterAbsence()

  yieldTo = (later: SyncTask) => {
    const { dj, dev, group, profiles, recoil, settings } = later as MouseSyncTask
    this.layers.yieldTo(dj.edits.history, keyConfigCacheOf(dev.deviceType))
    this.dj.edits.yieldTo(dj.edits)
    this.edits.forgetApplied()
    // The levels that were set there are those of another profile. A reset concerns all.
    if (profiles.shown !== this.profiles.shown && !dj.edits.history.wasReset) settings.dpi.forget()
    this.group.yieldTo(group)
    // One that was set there is meant for the profile of now, also if it is the one from before the switch.
    if (settings.block.setHere.names.includes('currentReportRate')) this.settledRate = undefined
    for (const [profile, rate] of settings.usedRates ?? []) this.settings.keepRate?.(profile, rate)
    if (recoil) this.recoil?.yieldTo(recoil)
  }

  forget(reason: ResetReason): void {
    forgetKeyConfigsOf(this.dev.deviceType)
    this.recoil?.forget()
    this.calibration?.restart()
    if (reason === 'reset') {
      this.buttonsBeforeReset = this.dj.KB改键设置.所有改键信息.flatMap(({ configs }) => configs)
      this.dj.edits.acceptReset()
    }
    this.layers.forget()
    this.edits.forgetApplied()
    this.group.forget(() => {
      恢复灯效设置(this.dj)
      this.profiles.forget()
    })
  }

  wasReset = () => this.layers.wasReset()

  doubt(): void {
    this.layers.doubtMemory()
    this.recoil?.readAll()
    this.group.lookAfterAbsence()
  }

  expectReset = (isExpected: boolean) => {
    this.group.expectReset(isExpected)
    this.recoil?.expectReset(isExpected)
  }

  isUnsaved = () => {
    const { edits, 鼠标设置: mouse } = this.dj
    const isUnpairing = Object.values(mouse.设置清除绑定信息).some(Boolean)
    const parts = [this.group, this.layers, this.recoil]
    return edits.holdsChanges || this.isSwitching || isUnpairing || parts.some(part => part?.isUnsaved)
  }

  isTold = () => this.settings.block.isKnown && this.group.areTold(this.settings.options)

  giveUp(): void {
    this.calibration?.giveUp()
    this.edits.clear()
  }

  private get isSwitching(): boolean {
    return this.dj.KB改键设置.当前按键层 !== Math.max(this.profiles.used, 0)
  }

  /** What is told with the block goes to the mouse with its profile, which may be another one after an absence. */
  private get reliesOnBlock(): boolean {
    const { block, toldTogether } = this.settings
    return block.mayHaveChanged && (this.isSwitching || toldTogether.some(({ isEdited }) => isEdited))
  }

  /** Some mice tell that they were reset: what is remembered of them is from before. */
  private async forgetBeforeReset(): Promise<void> {
    if (this.dev.type === 'mousePan1080' && (await this.dev.getWangBaReset?.()) === 1)
      forgetKeyConfigsOf(this.dev.deviceType)
  }

  private async writeEdits(): Promise<void> {
    this.edits.tellHeld()
    if (!this.dj.isSleep) await this.layers.writeLost()
    if (!this.dj.edits.size) return
    const loss = await this.edits.serve()
    // A write was cut off half way: what the mouse holds now, only the mouse knows.
    if (loss === 'refused') this.layers.doubtMemory()
    if (loss !== 'done') {
      await this.layers.readAnew(this.profiles.shown)
      this.layers.show(this.profiles.shown)
      this.edits.tellRefusal()
    }
    stateChanged()
  }

  private async writeEdit(edit: PendingEdit): Promise<EditOutcome> {
    if (edit.type !== '切换设备') return this.layers.write(edit)
    // One that sleeps is looked at when it wakes.
    if (!this.dj.isSleep) await this.group.read(this.settings.options)
    // It gets back the rate that it had here, unless its user has set one by now.
    if (!this.settings.block.isEditedIn('currentReportRate')) this.settledRate = this.dj.其他设置.reportRate
    this.isReselected = true
    return 'done'
  }

  /** Shows a profile once it was read. False when its user has edited the one in view meanwhile: that goes first. */
  private async showProfile(profile: number): Promise<boolean> {
    const { dpi, dpisOf } = this.settings
    const isOther = profile !== this.profiles.shown
    await this.layers.load(profile)
    const dpis = await dpisOf(profile)
    if (isOther && (dpi.isUnsaved || this.dj.edits.holdsChanges)) return false
    this.layers.show(profile)
    // Nobody must take the stages of another profile for those of this one.
    if (isOther && !dpis) this.dj.鼠标设置.dpiList = []
    if (isOther) dpi.forget()
    if (dpis) dpi.take(dpiFields(dpis))
    else this.group.markChanged(dpi)
    return true
  }

  /** Whoever changed the profile: what was set on the one before goes to the mouse first. */
  private async followProfile(): Promise<void> {
    const { block, dpi } = this.settings
    const { 当前按键层: chosen } = this.dj.KB改键设置
    this.keepReportRate()
    const isOther = chosen !== Math.max(this.profiles.used, 0) || chosen !== this.profiles.shown || this.isReselected
    if (this.layers.isKnown && !isOther) {
      this.profiles.follow(chosen)
      return this.endSwitch()
    }
    const isEdited = this.dj.edits.size > 0 || block.isEdited || dpi.isUnsaved
    if (this.layers.isKnown && isEdited) return
    this.dj.按键层切换事件 = 'ing_调用中'
    stateChanged()
    // Edits wait for the profile that they were made on.
    if (isEdited) return void (await this.showProfile(this.profiles.shown))
    if (!(await this.showProfile(chosen))) return
    // Someone has just chosen another, on the mouse or here.
    if (!this.group.isFollowed(block) || chosen !== this.dj.KB改键设置.当前按键层) return
    // One that was set meanwhile is meant for this profile.
    const { 其他设置: general } = this.dj
    const isRateMeant = general.reportRate !== this.settledRate
    if (isOther && !isRateMeant) general.reportRate = this.layers.reportRate ?? general.reportRate
    this.settledRate = general.reportRate
    this.isReselected = false
    this.profiles.follow(chosen)
    await this.group.write([block])
    this.endSwitch()
  }

  /** Mice have one report rate at a time. Each profile gets back the one that was set while it was in use. */
  private keepReportRate(): void {
    const isOwn = this.profiles.used === this.profiles.shown && !this.isReselected
    if (!isOwn || this.settings.block.isEdited) return
    this.settledRate = this.dj.其他设置.reportRate
    this.layers.keepRate(this.settledRate)
  }

  private endSwitch(): void {
    if (this.dj.按键层切换事件 === 'none_调用结束' || this.settings.block.isEdited) return
    this.dj.按键层切换事件 = 'none_调用结束'
    stateChanged()
  }
}
