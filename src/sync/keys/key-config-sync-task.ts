import { tellsFactoryReset } from '@/device/catalog/device-catalog'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { PendingEdit } from '@/device/core/edit-list'
import { withoutHostLighting } from '@/device/core/host-lighting'
import { stateChanged, type VendorEvent } from '@/device/core/subjects'
import { logged } from '@/common/logged'
import { forgetKeyConfigsOf, type KeyConfigCache, storeKeyConfigs } from '@/store/keys/key-config-cache'
import { isHostDriven } from '@/store/lights/light-support'
import { type EditOutcome, EditService, isBeingReread, isResetByHand, tellFailedReset } from '../edit-service'
import { rememberFactoryDefaults } from './factory-defaults'
import type { Doubt } from './key-doubts'
import { KeyConfigReader } from './key-config-reader'
import { KeyConfigWriter } from './key-config-writer'
import { KeyReadBack } from './key-read-back'
import { LayersInView } from './layers-in-view'
import { ProfileInUse } from './profile-in-use'
import type { ResetReason, SyncTask } from '../sync-task'
import { showAroundEdits, takeLaterKeys } from './unwritten-keys'

/** Keeps a keyboard's layers, Fn layers and magnetic settings in step with its record. */
export class KeyConfigSyncTask implements SyncTask {
  readonly readsOnce = true
  private readonly profile: Readonly<ProfileInUse>
  private readonly reader: KeyConfigReader
  private readonly writer: KeyConfigWriter
  private readonly readBack: KeyReadBack
  private readonly view: LayersInView
  /** What the keyboard held before a reset that may have got lost. */
  private heldBeforeReset?: KeyConfigCache
  /** Layers are still unknown that are not in view. */
  private hasMore = true
  private readonly service: EditService
  private readonly isWired: boolean

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
  ) {
    this.isWired = dev.deviceType.connect === 'usb'
    this.profile = new ProfileInUse(dev, dj)
    this.reader = new KeyConfigReader(dev, dj, this.profile)
    this.service = new EditService(
      dj,
      edit => this.writeEdit(edit),
      // Its polling rate is a setting. Whoever turns to another profile hears of this one before that is read.
      edit => (this.isWired || this.readBack.holds(edit)) && (this.view.isLeaving || !this.dj.session.isUnsaved()),
    )
    this.readBack = new KeyReadBack(dev, dj, this.reader, this.service.tellRefusal)
    this.view = new LayersInView(dev, dj, this.reader, this.profile)
    const comparePlaces = async () =>
      (await this.reader.readPlaces()) && this.compareAll(() => this.readBack.doubtfulMacros)
    this.writer = new KeyConfigWriter(dev, dj, this.reader, this.readBack, comparePlaces)
  }

  async writeToAppState(): Promise<void> {
    await this.takeOverFactoryReset()
    await this.checkReset().catch(logged())
    this.readBack.doubtMemory()
    this.hasMore = true
    await this.view.readProfile()
    // Its user need not wait for the Fn layers, nor for a comparison with what an earlier visit left.
    stateChanged('at once')
    await this.view.readFnLayer()
    // By radio that takes long. Whoever asked for it waits all the same.
    if (this.isWired || isBeingReread(this.dj)) await this.compareAll(() => this.readBack.doubtfulProfile)
    if (this.dev.deviceType.other?.screen?.date) await this.dev.setOLEDClock()
  }

  /** First what may differ from the record, then the other layers and profiles: by radio that takes half a minute. */
  async readOn(): Promise<boolean> {
    const isReady = !this.dj.mayBeReset && this.view.isKnown && !this.dj.isSleep
    const wasUnsaved = this.dj.session.isUnsaved()
    // Whatever its user sets or chooses meanwhile, here or on the keyboard, doesn't wait for the end of this.
    const isAtLeisure = () =>
      !this.dj.edits.size && !this.profile.isInDoubt && (wasUnsaved || !this.dj.session.isUnsaved())
    if (!isReady || !isAtLeisure()) return false
    if ((await this.compareNext(undefined, isAtLeisure)) || !isAtLeisure()) return true
    // What fails here is read when it is needed, and so is what would interrupt colours that the computer sends.
    if (isHostDriven(this.dj.light.lightType)) return false
    const readNext = () => this.reader.readNext(this.profile.shown)
    this.hasMore &&= (await this.dev.readWhile(isAtLeisure, readNext)) || !isAtLeisure()
    return this.hasMore
  }

  async UpLight(): Promise<void> {
    this.readBack.noteAbsence()
    if (!this.isBeingReset) await this.profile.wasAway()
  }

  writeToDevice = () => withoutHostLighting(this.dev.deviceType.devAddr, () => this.writeAll())

  private async writeAll(): Promise<void> {
    if (this.isBeingReset) return
    // Edits go to the layers that the record shows, so it stays with them until the keyboard has taken all.
    if (this.view.isKnown) {
      await this.writeEdits()
      while (!this.dj.edits.size && this.view.isLeaving && this.readBack.hasOpenEdits) {
        // Travels are told of the one in use.
        if (!(await this.profile.useShown()) || !(await this.compareNext())) return
      }
      if (this.dj.edits.size || this.isBeingReset) return
      this.service.tellHeld()
    }
    this.profile.tookEdits()
    // One that sleeps is asked when it wakes. In a hidden window all count as sleeping, and take what waits for them.
    if (this.dj.isSleep && !this.isUnsaved()) return
    await this.view.follow()
  }

  /**
   * What is written before a keyboard was read anew that its user has reset would go to the wrong profile, and before that is
   * found out would bring back former settings.
   */
  private get isBeingReset(): boolean {
    return this.dj.mayBeReset || this.dj.isBeingReset
  }

  /** Compares a piece of what is in doubt with the keyboard. False when it does not tell, or is no longer asked. */
  private async compareNext(doubts?: Doubt[], isWanted = () => true): Promise<boolean> {
    const compare = () => this.readBack.compareNext(() => !this.profile.isInDoubt, doubts)
    const isRight = await this.dev.readWhile(isWanted, compare)
    this.readBack.noteEnded()
    if (isRight === false) await this.view.showWhatIsHeld()
    return isRight !== undefined
  }

  /** For what relies on them all. */
  private async compareAll(doubts: () => Doubt[]): Promise<boolean> {
    for (let left = doubts(); left.length; left = doubts()) if (!(await this.compareNext(left))) return false
    return this.profile.isRead
  }

  /** A reset that the radio lost has left everything as it was. */
  private async checkReset(): Promise<void> {
    const { heldBeforeReset: held } = this
    this.heldBeforeReset = undefined
    if (!held) return
    const { hasMissedReset } = await import('./reset-check')
    if (!(await hasMissedReset(this.dev, held, this.reader.cache, this.profile.used))) return
    storeKeyConfigs(this.dev.deviceType, held)
    tellFailedReset(this.dj)
  }

  /** What was done on the keyboard counts from its announcement on: no travel may go to the wrong profile meanwhile. */
  readonly ___vendorSubscribe = (event: VendorEvent): void => {
    const { announced, uniqueKey } = event
    if (uniqueKey !== this.dev.UNIQUE_KEY) return
    if (announced === '切换磁轴模式') {
      this.readBack.accept()
      this.service.forgetApplied()
    }
    if (announced === '切配置') this.profile.wasSwitchedByHand()
    if (isResetByHand(this.dj, event)) this.profile.mayBeReset()
  }

  async wasReset(): Promise<boolean | undefined> {
    const { hasLostSettings } = await import('./reset-check')
    return hasLostSettings(this.dev, this.reader.cache, this.profile.used, this.readBack.isUnseen)
  }

  doubt(): void {
    this.readBack.doubtMemory()
    this.view.doubt()
  }

  forget(reason: ResetReason): void {
    // What was written before the reset is gone with it.
    this.readBack.clear()
    this.service.forgetApplied()
    if (reason === 'reset') {
      if (!this.isWired) this.heldBeforeReset = this.reader.cache
      rememberFactoryDefaults(this.dev, this.dj)
      this.dj.edits.acceptReset()
    } else forgetKeyConfigsOf(this.dev.deviceType)
    this.view.doubt()
  }

  yieldTo(later: SyncTask): void {
    const { dj, reader } = later as KeyConfigSyncTask
    this.profile.wasUsedByAnotherLink(dj.KB改键设置.当前按键层)
    this.readBack.yieldTo(dj.edits.history, reader.cache)
    this.service.forgetApplied()
    this.dj.edits.yieldTo(dj.edits)
    this.readBack.doubtMemory()
    // Whoever goes on at once edits what was set there.
    const { shown } = this.profile
    if (this.reader.isRead(shown)) showAroundEdits(this.dj, () => this.reader.showProfile(shown), true)
    showAroundEdits(this.dj, () => this.reader.showFnLayers(this.dj.KB改键设置.显示Fn系统))
    takeLaterKeys(this.dj, dj)
    this.view.doubt()
  }

  /** By radio also what the keyboard has not shown to hold yet. */
  isUnsaved = () => {
    const isAwaited = this.service.isConfirming ? this.readBack.hasOpenEdits : this.readBack.isAwaited
    return this.dj.edits.holdsChanges || this.profile.isSwitching || isAwaited
  }

  giveUp(): void {
    this.service.clear()
    this.readBack.end()
  }

  /** A keyboard that was reset by itself no longer holds what this program remembers of it. */
  private async takeOverFactoryReset(): Promise<void> {
    if (!tellsFactoryReset(this.dev.deviceType.id) || (await this.dev.getWangBaReset?.()) !== 1) return
    rememberFactoryDefaults(this.dev, this.dj)
  }

  private async writeEdits(): Promise<void> {
    if (!this.dj.edits.size) return
    const loss = await this.profile.whileShown(() => this.service.serve())
    if (!loss) return
    if (loss === 'refused') {
      // A write was cut off half way: what the keyboard holds now, only the keyboard knows.
      this.readBack.accept(({ reason }) => reason === 'refused')
      this.readBack.doubtMemory()
    }
    if (loss !== 'done') {
      await this.view.showWhatIsHeld()
      this.service.tellRefusal()
    }
    stateChanged()
  }

  private async writeEdit(edit: PendingEdit): Promise<EditOutcome> {
    // The record has followed its own keyboard all the time.
    if (edit.type === '切换设备') return 'done'
    // By cable a look takes no time.
    if (this.isWired) {
      if (this.readBack.hasBeenAway && edit.keys.length !== 1) this.readBack.doubtMemory('travel')
      if (!(await this.compareAll(() => this.readBack.doubtfulProfile))) return 'refused'
    }
    this.readBack.noteBegun(edit)
    const outcome = await this.writer.write(edit)
    this.readBack.noteEnded()
    if (!this.profile.isInDoubt) return outcome
    this.readBack.noteMisled(edit)
    return 'refused'
  }
}
