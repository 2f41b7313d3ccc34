import { tellsFactoryReset } from '@/device/catalog/device-catalog'
import { type KeyboardProtocol, SwitchPrecision } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { PendingEdit } from '@/device/core/edit-list'
import { messageSubject, stateChanged, type VendorEvent, vendorEventSubject } from '@/device/core/subjects'
import { removeKeyConfigCache } from '@/store/key-config-cache'
import { rememberFactoryDefaults } from './factory-defaults'
import { KeyConfigReader } from './key-config-reader'
import { type EditOutcome, KeyConfigWriter } from './key-config-writer'
import type { RereadReason, SyncTask } from './sync-task'

const precisionTexts = {
  [SwitchPrecision.Precision001]: '0.01mm',
  [SwitchPrecision.Precision0005]: '0.005mm',
  [SwitchPrecision.Precision0001]: '0.001mm',
} as const

const tellRefusal = () => messageSubject.next({ type: 'error', message: '键盘未接受此修改，已恢复原设置' })

/** Edits for whose end the user waits. */
const wholeLayers: PendingEdit['type'][] = ['配置修改', 'fn配置修改']

const tellSuccess = () => messageSubject.next({ type: 'success', message: '写入成功' })

/** Passes after which an edit that the keyboard keeps refusing is given up. */
const MOST_TRIES = 10

/** Keeps a keyboard's layers, Fn layers and magnetic settings in step with its record. */
export class KeyConfigSyncTask implements SyncTask {
  private readonly reader: KeyConfigReader
  private readonly writer: KeyConfigWriter
  private prev按键层索引 = 0
  private prevFn层索引 = 0
  private prevFn系统 = 'win'
  /** What the record shows was read; until then edits wait. */
  private isProfileKnown = false
  private isFnLayerKnown = false
  private hasSwitchedItself = false
  private readonly refusals = new Map<PendingEdit, number>()

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
  ) {
    this.reader = new KeyConfigReader(dev, dj)
    this.writer = new KeyConfigWriter(dev, dj, this.reader)
  }

  async writeToAppState(): Promise<void> {
    // Travels mean nothing before the keyboard's own unit is known.
    await this.readPrecision()
    await this.takeOverFactoryReset()
    await this.readProfile()
    await this.readFnLayer()
    if (this.dev.deviceType.other?.screen?.date) await this.dev.setOLEDClock()
    vendorEventSubject.unsubscribe(this.___vendorSubscribe)
    vendorEventSubject.subscribe(this.___vendorSubscribe)
  }

  /** The other profiles: by radio that takes half a minute. */
  async readRest(): Promise<void> {
    this.isProfileKnown &&= await this.reader.readOtherProfiles()
  }

  async writeToDevice(): Promise<void> {
    // Edits go to the profile that the record shows, so they come before any switch to another.
    if (this.isProfileKnown && this.isFnLayerKnown) await this.writeEdits()
    await this.followProfile()
    await this.followFnLayer()
  }

  readonly ___vendorSubscribe = ({ type }: VendorEvent): void => {
    if (type === '切配置') this.hasSwitchedItself = true
  }

  forget(reason: RereadReason): void {
    if (reason === 'reset') rememberFactoryDefaults(this.dev, this.dj)
    else {
      removeKeyConfigCache(this.dev.deviceType.id)
      if (this.dj.edits.size) tellRefusal()
    }
    this.dj.edits.clear()
    this.refusals.clear()
    this.isProfileKnown = false
    this.isFnLayerKnown = false
  }

  giveUp(): void {
    if (!this.dj.edits.size) return
    this.dj.edits.clear()
    // A write may have been cut off half way: what the keyboard holds now, only the keyboard knows.
    removeKeyConfigCache(this.dev.deviceType.id)
    messageSubject.next({ type: 'warning', message: '键盘已断开，最后的修改未写入键盘' })
  }

  private async readPrecision(): Promise<void> {
    const precision = await this.dev.getPrecisionEnum()
    if (precision !== undefined) this.dj.磁轴.precision = precisionTexts[precision]
  }

  /** A keyboard that was reset by itself no longer holds what this program remembers of it. */
  private async takeOverFactoryReset(): Promise<void> {
    if (!tellsFactoryReset(this.dev.deviceType.id) || (await this.dev.getWangBaReset?.()) !== 1) return
    rememberFactoryDefaults(this.dev, this.dj)
  }

  private async readProfile(): Promise<void> {
    const profile = (await this.dev.getCurrentProfile()) ?? 0
    this.dj.KB改键设置.当前按键层 = profile
    this.isProfileKnown = await this.reader.loadProfile(profile)
    this.prev按键层索引 = profile
  }

  private async readFnLayer(): Promise<void> {
    const { 当前Fn按键层, 当前Fn系统 } = this.dj.KB改键设置
    this.isFnLayerKnown = await this.reader.loadFnLayer()
    this.prevFn层索引 = 当前Fn按键层
    this.prevFn系统 = 当前Fn系统
  }

  private async writeEdits(): Promise<void> {
    const edits = this.dj.edits.takeAll()
    if (!edits.length) return
    const ownProfile = this.hasSwitchedItself ? await this.dev.getCurrentProfile() : undefined
    if (ownProfile !== undefined) await this.dev.setCurrentProfile(this.dj.KB改键设置.显示按键层)
    let isDropped = false
    for (const edit of edits) {
      // A refused report is a refusal like any other; it must not hold up the edits behind it.
      const outcome = await this.writeEdit(edit).catch((): EditOutcome => 'refused')
      const isHopeless = outcome === 'impossible' || (outcome === 'refused' && this.countRefusal(edit) >= MOST_TRIES)
      if (outcome === 'refused' && !isHopeless) this.dj.edits.putBack(edit)
      else this.finish(edit)
      if (outcome === 'done' && wholeLayers.includes(edit.type)) tellSuccess()
      isDropped ||= isHopeless
    }
    if (ownProfile !== undefined) await this.dev.setCurrentProfile(ownProfile)
    if (isDropped) await this.showWhatIsHeld()
    stateChanged()
  }

  private async writeEdit(edit: PendingEdit): Promise<EditOutcome> {
    if (edit.type !== '切换设备') return this.writer.write(edit)
    this.reader.showProfile(edit.profile)
    return 'done'
  }

  private countRefusal(edit: PendingEdit): number {
    const refusals = (this.refusals.get(edit) ?? 0) + 1
    this.refusals.set(edit, refusals)
    return refusals
  }

  private finish(edit: PendingEdit): void {
    this.refusals.delete(edit)
    this.dj.edits.remove(edit)
  }

  /** An edit was given up: the record goes back to what the keyboard holds. */
  private async showWhatIsHeld(): Promise<void> {
    this.reader.showProfile(this.dj.KB改键设置.显示按键层)
    await this.reader.loadFnLayer()
    tellRefusal()
  }

  private async followProfile(): Promise<void> {
    const isChosen = this.dj.KB改键设置.当前按键层 !== this.prev按键层索引
    if (!isChosen && !this.hasSwitchedItself && this.isProfileKnown) return
    await this.asEvent('按键层切换事件', async () => {
      const isOwnSwitch = this.hasSwitchedItself && !isChosen
      this.hasSwitchedItself = false
      if (isOwnSwitch) return this.readProfile()
      const profile = this.dj.KB改键设置.当前按键层
      if (isChosen && !(await this.dev.setCurrentProfile(profile))) return
      this.isProfileKnown = await this.reader.loadProfile(profile, this.prev按键层索引)
      this.prev按键层索引 = profile
    })
  }

  /** No command selects an Fn layer: the keyboard holds them all. */
  private async followFnLayer(): Promise<void> {
    const { 当前Fn按键层, 当前Fn系统 } = this.dj.KB改键设置
    const isSame = 当前Fn按键层 === this.prevFn层索引 && 当前Fn系统 === this.prevFn系统
    if (!isSame || !this.isFnLayerKnown) await this.asEvent('fn层切换事件', () => this.readFnLayer())
  }

  private async asEvent(event: '按键层切换事件' | 'fn层切换事件', work: () => Promise<void>): Promise<void> {
    this.dj[event] = 'ing_调用中'
    stateChanged()
    try {
      await work()
    } finally {
      this.dj[event] = 'none_调用结束'
      stateChanged()
    }
  }
}
