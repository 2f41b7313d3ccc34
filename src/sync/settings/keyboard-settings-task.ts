/*
 * Brings a keyboard's lights, options, switch tests, calibration, light pictures and screen in
 * step with its record. Events from the keyboard only mark settings as possibly changed; the next
 * `writeToDevice` reads those first, then writes the user's edits and serves the jobs of the
 * pages. The light settings share one `LedPower`, since a light without power counts as off. After
 * a reset of the lights by hand, a snapshot of them decides whether this keyboard or a neighbour
 * was reset, and so whether remembered light values are dropped.
 */
import { deepEqual } from '@/common/deep-equal'
import { setFields } from '@/common/set-fields'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { withoutHostLighting } from '@/device/core/host-lighting'
import { stateChanged, type VendorEvent, type VendorEventType } from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'
import { 恢复灯效设置 } from '@/store/factory-reset'
import { RESTART_TIME } from '../device-state-task'
import { isResetByHand } from '../edit-service'
import { HostLightOfKeyboard } from './host-light'
import { Calibration, endChecks, showTestedTravel, travelTestOf } from './switch-checks'
import { hasLightJobs, serveLightJobs } from './light-jobs'
import { effectOf, LedPower, mainLightOf, sideLightOf } from './light-settings'
import { optionSettingsOf } from './option-settings'
import { PageJobs } from '../page-job'
import { ScreenJobs } from '../screen/screen-jobs'
import { type AnySetting, SettingGroup } from './setting-group'
import type { SyncTask } from '../sync-task'
import { SystemInfoPush } from '../screen/system-info-push'

/** Milliseconds that a keyboard needs after its user has reset its lights. */
const LIGHT_RESET = 800

/** Keeps everything that a keyboard lets its user set, besides keys and travels, in step with its record. */
export class KeyboardSettingsSyncTask implements SyncTask {
  private readonly ledPower: LedPower
  private readonly light: ReturnType<typeof mainLightOf>
  private readonly hostLight: HostLightOfKeyboard
  private readonly sideLight: AnySetting
  private readonly lights: AnySetting[]
  /** What they were like, as far as that is sure, when lights were reset by hand: these, or those of a neighbour. */
  private lightsBefore?: unknown[]
  private readonly options: ReturnType<typeof optionSettingsOf>
  private readonly settings: SettingGroup
  private readonly travelTest: ReturnType<typeof travelTestOf>
  private readonly calibration: Calibration
  private readonly jobs: PageJobs
  private readonly screen: ScreenJobs
  private readonly systemInfo: SystemInfoPush

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
    store: AppStore,
  ) {
    // The order matters: the main light reads its power through `ledPower`, the host light builds
    // on the main light, and the group takes the finished settings.
    this.ledPower = new LedPower(dev)
    this.light = mainLightOf(dev, dj, this.ledPower)
    // The effect is looked up at each call, so the host light sees the user's latest choice, or
    // nothing if the record has no values for that mode.
    this.hostLight = new HostLightOfKeyboard(dev, this.light, () => effectOf(dj.light))
    dj.hostLight = this.hostLight
    this.sideLight = sideLightOf(dev, dj)
    this.lights = [this.light, this.sideLight]
    this.options = optionSettingsOf(dev, dj)
    this.settings = new SettingGroup([this.light, this.sideLight, ...Object.values(this.options)], dj, dev)
    this.travelTest = travelTestOf(dev, dj)
    this.calibration = new Calibration(dev, dj, store)
    this.jobs = new PageJobs(dj, store)
    this.screen = new ScreenJobs(dev, dj.屏幕设置, this.jobs)
    this.systemInfo = new SystemInfoPush(dev, dj, store)
    setFields(dj.sku, { skuCount: dev.skuCount, skuToText: dev.skuToText })
  }

  writeToAppState = () => this.settings.read()

  UpLight = async () => this.settings.lookAfterAbsence()

  /**
   * Answers false for a sleeping keyboard without asking it anything.
   */
  readOn = async () => !this.dj.isSleep && this.settings.readBack()

  async writeToDevice(): Promise<void> {
    await withoutHostLighting(this.dev.deviceType.devAddr, async () => {
      // Reading comes first so that a change made on the keyboard is known before the record is
      // written over it.
      await this.readChanged()
      // `prepare` and `settle` enclose the write of the settings, so nothing that writes the light
      // should be moved between or around them carelessly.
      this.hostLight.prepare()
      await this.settings.write()
      this.hostLight.settle()
      await this.travelTest.write()
      await serveLightJobs(this.dev, this.dj, this.jobs)
      await this.calibration.follow()
      await this.screen.serve()
    })
    // Runs after the block above has ended, so host lighting is not held back for it.
    await this.systemInfo.follow()
  }

  doubt = () => this.settings.lookAfterAbsence()

  expectReset = (isExpected: boolean) => this.settings.expectReset(isExpected)

  yieldTo(later: SyncTask): void {
    // The cast is not checked at run time: the caller has to pass a task of this same class.
    this.settings.yieldTo((later as KeyboardSettingsSyncTask).settings)
    this.hostLight.takeOver()
  }

  forget(): void {
    this.lightsBefore = undefined
    this.settings.forget(() => 恢复灯效设置(this.dj))
    // A travel test that the user still has open is asked for again, as the keyboard is treated as
    // one that has forgotten it.
    if (this.dj.磁轴.模拟测试_是否开始) this.travelTest.insist()
    this.calibration.restart()
  }

  /**
   * Light jobs count only if they write a layer or an animation; a pending read of a layer would
   * lose nothing.
   */
  isUnsaved = () =>
    this.settings.isUnsaved ||
    this.hostLight.isAwaited ||
    this.travelTest.isEdited ||
    hasLightJobs(this.dj) ||
    this.screen.isUnsaved

  isTold = () => this.settings.areTold()

  giveUp(): void {
    endChecks(this.dj)
    this.calibration.dispose()
    this.screen.endClearing(false)
    this.systemInfo.stop()
  }

  readonly ___vendorSubscribe = (event: VendorEvent): void => {
    const { type, announced, uniqueKey, value } = event
    // Events of other keyboards arrive here too and are dropped before they touch this record.
    if (uniqueKey !== this.dev.UNIQUE_KEY) return
    // Travel reports end here, as they carry measurements and change no setting.
    if (type === '磁轴行程') return showTestedTravel(this.dev, this.dj, value)
    if (!announced) return
    if (announced === '清屏完成') this.screen.endClearing()
    if (announced === '重置灯效') void this.followLightReset()
    // What is written before the keyboard was read would bring back what it had.
    if (isResetByHand(this.dj, event)) {
      // Noted before `follow`, so that the snapshot shows the lights from before the reset.
      this.noteLights()
      this.settings.follow(undefined, RESTART_TIME)
    }
    const changed = this.changedBy[announced]
    if (changed) this.settings.follow([changed])
  }

  /** The setting that its user may have changed when the keyboard reports such an event. */
  private get changedBy(): Partial<Record<VendorEventType, AnySetting>> {
    const { reportRate, block, preset, lowPower } = this.options
    // Where the power of the lights is followed, a switch of the power mode means that the light
    // must be read again; elsewhere it concerns just the low power option.
    const power = this.ledPower.isFollowed ? this.light : lowPower
    return {
      切换回报率: reportRate,
      切灯效: this.light,
      切侧灯效: this.sideLight,
      切fn配置: block,
      切MAC: block,
      切WIN: block,
      省电模式: power,
      常规模式: power,
      切换磁轴模式: preset,
    }
  }

  private async followLightReset(): Promise<void> {
    this.noteLights()
    this.settings.follow(this.lights, LIGHT_RESET)
    await this.dev.vendorSleep(LIGHT_RESET)
    // If events are not shared, the reset was surely meant for this keyboard. Otherwise the
    // snapshot stays, and `compareLights` decides once the lights have been read.
    if (!this.dj.session.sharesEvents()) this.forgetLights()
  }

  private get heldLights(): unknown[] {
    return this.lights.map(({ setHere }) => setHere.held)
  }

  private noteLights(): void {
    // An unsent edit or an unread change would make a later difference prove nothing, so no
    // snapshot is kept then.
    const areSure = !this.lights.some(({ isUnsaved, mayHaveChanged }) => isUnsaved || mayHaveChanged)
    this.lightsBefore = areSure ? this.heldLights : undefined
  }

  /** If they are as before, a neighbour's were reset: what is remembered of other modes here stays. */
  private compareLights(): void {
    // The snapshot waits over several passes until both lights have been read. `isFollowed` is
    // passed on without its object, so it must not depend on how it is called.
    if (!this.lightsBefore || !this.lights.every(this.settings.isFollowed)) return
    const areReset = !deepEqual(this.lightsBefore, this.heldLights)
    this.lightsBefore = undefined
    if (areReset) this.forgetLights()
  }

  private forgetLights(): void {
    this.lightsBefore = undefined
    this.settings.forget(() => 恢复灯效设置(this.dj), this.lights)
    // The restored values are not the keyboard's, so both lights are marked to be read in the next
    // pass.
    this.settings.markChanged(...this.lights)
  }

  /** A keyboard that sleeps tells nothing; what changed is read when it wakes. */
  private async readChanged(): Promise<void> {
    if (this.dj.isSleep) return
    // Power can change without an event, so it is asked for in every pass on keyboards where it is
    // followed.
    if (await this.ledPower.hasChanged()) this.settings.markChanged(this.light)
    if (await this.settings.readChanged()) stateChanged()
    // Has to come after the read, or the snapshot would be compared with old values.
    this.compareLights()
  }
}
