/*
 * Carries a keyboard's lights, options, travel test, calibration, screen jobs and system info
 * between the device and its record. writeToAppState reads the settings and starts listening to
 * the keyboard's events; these mostly just mark settings in `changed`. Each writeToDevice pass
 * first reads what is marked, then writes the settings and serves the other jobs. forget drops
 * what is known of the settings, and giveUp ends the running jobs when the keyboard is gone.
 */
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { withoutHostLighting } from '@/device/core/host-lighting'
import {
  messageSubject,
  stateChanged,
  type VendorEvent,
  vendorEventSubject,
  type VendorEventType,
} from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'
import { 恢复灯效设置 } from '@/store/factory-reset'
import { Calibration, showTestedTravel, travelTestOf } from './switch-checks'
import { serveLightJobs } from './light-jobs'
import { LedPower, mainLightOf, sideLightOf } from './light-settings'
import { optionSettingsOf } from './option-settings'
import { ScreenJobs } from './screen-jobs'
import type { RereadReason, SyncTask } from './sync-task'
import type { SyncedSetting } from './synced-setting'
import { SystemInfoPush } from './system-info-push'

/** Milliseconds that a keyboard needs after its user has reset its lights. */
const LIGHT_RESET = 500

/**
 * Leaves out the members that depend on the type of the value, so that settings of different types
 * fit into one list.
 */
type AnySetting = Pick<SyncedSetting<unknown>, 'read' | 'write' | 'forget' | 'isEdited'>

/** Keeps everything that a keyboard lets its user set, besides keys and travels, in step with its record. */
export class KeyboardSettingsSyncTask implements SyncTask {
  private readonly ledPower: LedPower
  private readonly light: AnySetting
  private readonly sideLight: AnySetting
  private readonly options: ReturnType<typeof optionSettingsOf>
  private readonly travelTest: AnySetting
  private readonly calibration: Calibration
  private readonly screen: ScreenJobs
  private readonly systemInfo: SystemInfoPush
  /** What the keyboard's user may have changed on the keyboard; the next pass reads it. */
  private readonly changed = new Set<AnySetting>()

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
    store: AppStore,
  ) {
    // Comes first because the main light is built on it; later the same object tells which setting
    // a power event concerns.
    this.ledPower = new LedPower(dev)
    this.light = mainLightOf(dev, dj, this.ledPower)
    this.sideLight = sideLightOf(dev, dj)
    this.options = optionSettingsOf(dev, dj)
    this.travelTest = travelTestOf(dev, dj)
    this.calibration = new Calibration(dev, dj)
    this.screen = new ScreenJobs(dev, dj.屏幕设置)
    this.systemInfo = new SystemInfoPush(dev, dj, store)
    Object.assign(dj.sku, { skuCount: dev.skuCount, skuToText: dev.skuToText })
  }

  /**
   * The order here is the order of reading and writing. The travel test is not among them: it is
   * only written, never read or forgotten with the rest.
   */
  private get settings(): AnySetting[] {
    return [this.light, this.sideLight, ...Object.values(this.options)]
  }

  async writeToAppState(): Promise<void> {
    for (const setting of this.settings) {
      // A lost reply is no reason to show wrong settings for good.
      if (!(await setting.read())) this.changed.add(setting)
    }
    // Removing the handler first keeps a repeated call from leaving it subscribed twice.
    vendorEventSubject.unsubscribe(this.___vendorSubscribe)
    vendorEventSubject.subscribe(this.___vendorSubscribe)
  }

  async UpLight(): Promise<void> {
    for (const setting of [this.light, this.sideLight, this.options.block, this.options.lowPower]) await setting.read()
  }

  async writeToDevice(): Promise<void> {
    await withoutHostLighting(this.dev.deviceType.devAddr, async () => {
      // Reading comes before writing, so that a change made on the keyboard itself is taken in
      // before the settings are written.
      await this.readChanged()
      for (const setting of this.settings) await setting.write()
      await this.travelTest.write()
      await serveLightJobs(this.dev, this.dj)
      await this.calibration.follow()
      await this.screen.serve()
    })
    // Runs after the block above has ended, and so not at all in a pass where that block throws.
    await this.systemInfo.follow()
  }

  forget(reason: RereadReason): void {
    // On request the edits that the keyboard has not taken yet stay.
    if (reason === 'request') return
    恢复灯效设置(this.dj)
    for (const setting of this.settings) setting.forget()
  }

  giveUp(): void {
    this.calibration.dispose()
    this.screen.endClearing('清除屏幕失败')
    void this.systemInfo.stop()
    // When key edits are lost too, the key task says the same.
    if (this.dj.edits.size || !this.settings.some(setting => setting.isEdited)) return
    messageSubject.next({ type: 'warning', message: '键盘已断开，最后的修改未写入键盘' })
  }

  /**
   * An arrow function in a field keeps `this` when the subject calls it, and stays one and the
   * same value for unsubscribing. All keyboards share the subject, hence the check of the key.
   */
  readonly ___vendorSubscribe = ({ type, uniqueKey, value }: VendorEvent): void => {
    if (uniqueKey !== this.dev.UNIQUE_KEY) return
    if (type === '磁轴行程') return showTestedTravel(this.dev, this.dj, value)
    if (type === '清屏完成') return this.screen.endClearing()
    if (type === '重置灯效') return void this.followLightReset()
    for (const setting of this.settingsBehind(type)) this.changed.add(setting)
  }

  private settingsBehind(type: VendorEventType): AnySetting[] {
    const { reportRate, block, preset, lowPower } = this.options
    const settings: Partial<Record<VendorEventType, AnySetting>> = {
      切换回报率: reportRate,
      切灯效: this.light,
      切侧灯效: this.sideLight,
      切fn配置: block,
      切MAC: block,
      切WIN: block,
      省电模式: this.ledPower.isFollowed ? this.light : lowPower,
      常规模式: this.ledPower.isFollowed ? this.light : lowPower,
      切换磁轴模式: preset,
    }
    // A type without an entry gives an empty list, so such an event marks nothing.
    return [settings[type] ?? []].flat()
  }

  private async followLightReset(): Promise<void> {
    // The wait comes before the settings are marked, so no pass reads the lights on account of
    // this event until the keyboard has had its 500 ms.
    await this.dev.vendorSleep(LIGHT_RESET)
    恢复灯效设置(this.dj)
    for (const setting of [this.light, this.sideLight]) {
      setting.forget()
      this.changed.add(setting)
    }
  }

  private async readChanged(): Promise<void> {
    if (await this.ledPower.hasChanged()) this.changed.add(this.light)
    if (!this.changed.size) return
    for (const setting of this.changed) {
      // Removed before the read, not after: an event that arrives while the read is awaited adds
      // the setting again, and the loop over the set then comes to it once more. Removing it
      // afterwards would lose that event.
      this.changed.delete(setting)
      await setting.read()
    }
    stateChanged()
  }
}
