import { tellsFactoryReset } from '@/device/catalog/device-catalog'
import type { FnSystem } from '@/device/core/catalog-types'
import { type KeyboardProtocol, SwitchPrecision } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { fnEdits, type PendingEdit } from '@/device/core/edit-list'
import { withoutHostLighting } from '@/device/core/host-lighting'
import { stateChanged, type VendorEvent } from '@/device/core/subjects'
import { logged } from '@/common/logged'
import { sleep } from '@/common/waiting'
import { VENDOR_DEBOUNCE } from '@/device/link/vendor-reports'
import { forgetKeyConfigsOf, type KeyConfigCache, storeKeyConfigs } from '@/store/key-config-cache'
import { isHostDriven } from '@/store/light-support'
import { type EditOutcome, EditService, isBeingReread, tellFailedReset, tellRefusal } from '../edit-service'
import { rememberFactoryDefaults } from './factory-defaults'
import type { Doubt } from './key-comparison'
import { KeyConfigReader } from './key-config-reader'
import { KeyConfigWriter } from './key-config-writer'
import { KeyReadBack } from './key-read-back'
import { ProfileInUse } from './profile-in-use'
import { asEvent } from '../page-job'
import type { ResetReason, SyncTask } from '../sync-task'
import { showAroundEdits, takeLaterKeys } from './unwritten-keys'

const precisionTexts = {
  [SwitchPrecision.Precision001]: '0.01mm',
  [SwitchPrecision.Precision0005]: '0.005mm',
  [SwitchPrecision.Precision0001]: '0.001mm',
} as const

/** Keeps a keyboard's layers, Fn layers and magnetic settings in step with its record. */
export class KeyConfigSyncTask implements SyncTask {
  readonly readsOnce = true
  private readonly profile: ProfileInUse
  private readonly reader: KeyConfigReader
  private readonly writer: KeyConfigWriter
  private readonly readBack: KeyReadBack
  private prevFn层索引 = 0
  private prevFn系统: FnSystem = 'win'
  /** What the record shows was read; until then edits wait. */
  private isProfileKnown = false
  private isFnLayerKnown = false
  /** Its user has reset it on the keyboard. What is written before it was read anew would go to the wrong profile. */
  private isRestarting = false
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
    this.readBack = new KeyReadBack(dev, dj, this.reader)
    const comparePlaces = async () =>
      (await this.reader.readPlaces()) && this.compareAll(() => this.readBack.doubtfulMacros)
    this.writer = new KeyConfigWriter(dev, dj, this.reader, this.readBack, comparePlaces)
    this.service = new EditService(dj, edit => this.writeEdit(edit))
  }

  async writeToAppState(): Promise<void> {
    await this.takeOverFactoryReset()
    await this.checkReset().catch(logged())
    this.readBack.doubtMemory()
    this.hasMore = true
    await this.readProfile()
    // Its user need not wait for the Fn layers, nor for a comparison with what an earlier visit left.
    stateChanged('at once')
    await this.readFnLayer()
    // By radio that takes long. Whoever asked for it waits all the same.
    if (this.isWired || isBeingReread(this.dj)) await this.compareAll(() => this.readBack.doubtfulProfile)
    if (this.dev.deviceType.other?.screen?.date) await this.dev.setOLEDClock()
  }

  /** First what may differ from the record, then the other layers and profiles: by radio that takes half a minute. */
  async readOn(): Promise<boolean> {
    const isReady = !this.isRestarting && this.isProfileKnown && this.isFnLayerKnown && !this.dj.isSleep
    const wasUnsaved = this.dj.isUnsaved()
    // Whatever its user sets or chooses meanwhile, here or on the keyboard, doesn't wait for the end of this.
    const isAtLeisure = () => !this.dj.edits.size && !this.profile.isInDoubt && (wasUnsaved || !this.dj.isUnsaved())
    if (!isReady || !isAtLeisure()) return false
    if ((await this.compareNext(undefined, isAtLeisure)) || !isAtLeisure()) return true
    // What fails here is read when it is needed, and so is what would interrupt colours that the computer sends.
    if (isHostDriven(this.dj.light.lightType)) return false
    const readNext = () => this.reader.readNext(this.profile.shown)
    this.hasMore &&= (await this.dev.readWhile(isAtLeisure, readNext)) || !isAtLeisure()
    return this.hasMore
  }

  async UpLight(): Promise<void> {
    this.readBack.hasBeenAway = true
    if (!this.isBeingReset) await this.profile.checkAfterAbsence()
  }

  writeToDevice = () => withoutHostLighting(this.dev.deviceType.devAddr, () => this.writeAll())

  private async writeAll(): Promise<void> {
    if (this.isBeingReset) return
    // Edits go to the layers that the record shows, so it stays with them until the keyboard has taken all.
    if (this.isProfileKnown && this.isFnLayerKnown) {
      await this.writeEdits()
      while (!this.dj.edits.size && this.isLeaving && this.readBack.hasOpenEdits) {
        // Travels are told of the one in use.
        if (this.profile.isInDoubt && !(await this.profile.use(this.profile.shown))) return
        if (!(await this.compareNext())) return
      }
      if (this.dj.edits.size || this.isBeingReset) return
    }
    // From here on the keyboard's own choice counts more, also one that is made elsewhere while it seems to sleep.
    if (this.isProfileFollowed) this.dj.chosenProfile = undefined
    // One that sleeps is asked when it wakes. In a hidden window all count as sleeping, and take what waits for them.
    if (this.dj.isSleep && !this.isUnsaved()) return
    await this.followProfile()
    await this.followFnLayer()
  }

  private get isBeingReset(): boolean {
    return this.isRestarting || this.dj.恢复默认状态事件 !== 'none_调用结束'
  }

  /** Edits wait that belong to the profile which the record shows. */
  private get holdsProfile(): boolean {
    return this.dj.edits.all.some(({ type }) => type !== '切换设备' && !fnEdits.includes(type))
  }

  /** Its user has chosen other layers. What they did on the keyboard itself is not held up. */
  private get isLeaving(): boolean {
    const { 当前按键层, 当前Fn系统 } = this.dj.KB改键设置
    const isProfileLeft = this.profile.isChosen && 当前按键层 !== this.profile.shown
    return isProfileLeft || (!this.profile.isInDoubt && 当前Fn系统 !== this.prevFn系统)
  }

  /** Compares a piece of what is in doubt with the keyboard. False when it does not tell, or is no longer asked. */
  private async compareNext(doubts?: Doubt[], isWanted = () => true): Promise<boolean> {
    const compare = () => this.readBack.compareNext(() => !this.profile.isInDoubt, doubts)
    const isRight = await this.dev.readWhile(isWanted, compare)
    this.readBack.noteEnded()
    if (isRight === false) await this.showWhatIsHeld()
    return isRight !== undefined
  }

  /** For what relies on them all. */
  private async compareAll(doubts: () => Doubt[]): Promise<boolean> {
    for (let left = doubts(); left.length; left = doubts()) if (!(await this.compareNext(left))) return false
    return this.isProfileKnown
  }

  /** A reset that the radio lost has left everything as it was. */
  private async checkReset(): Promise<void> {
    const { heldBeforeReset: held } = this
    this.heldBeforeReset = undefined
    if (!held) return
    const { hasMissedReset } = await import('./missed-reset')
    if (!(await hasMissedReset(this.dev, held, this.reader.cache, this.profile.used))) return
    storeKeyConfigs(this.dev.deviceType, held)
    tellFailedReset(this.dj)
  }

  /** What was done on the keyboard counts from its announcement on: no travel may go to the wrong profile meanwhile. */
  readonly ___vendorSubscribe = ({ announced, uniqueKey }: VendorEvent): void => {
    if (uniqueKey !== this.dev.UNIQUE_KEY) return
    const isReset = announced === '重置' && this.dj.恢复默认状态事件 !== 'ing_调用中'
    if (isReset || announced === '切换磁轴模式') this.readBack.accept()
    this.isRestarting ||= isReset
    if (isReset || announced === '切配置') this.profile.switchByHand()
  }

  forget(reason: ResetReason): void {
    this.isRestarting = false
    // What was written before the reset is gone with it.
    this.readBack.clear()
    if (reason === 'reset') {
      if (!this.isWired) this.heldBeforeReset = this.reader.cache
      rememberFactoryDefaults(this.dev, this.dj)
      this.dj.edits.acceptReset()
    } else forgetKeyConfigsOf(this.dev.deviceType)
    this.doubtView()
  }

  yieldTo(later: SyncTask): void {
    const { dj, reader } = later as KeyConfigSyncTask
    this.readBack.yieldTo(dj.edits, reader.cache)
    this.dj.edits.yieldTo(dj.edits)
    this.readBack.doubtMemory()
    // Whoever goes on at once edits what was set there.
    const { shown } = this.profile
    if (this.reader.isRead(shown)) showAroundEdits(this.dj, () => this.reader.showProfile(shown), true)
    showAroundEdits(this.dj, () => this.reader.showFnLayers(this.dj.KB改键设置.显示Fn系统))
    takeLaterKeys(this.dj, dj)
    this.doubtView()
  }

  /** The record may show other layers than the keyboard has by now. Which profile that uses is asked, too. */
  private doubtView(): void {
    this.isProfileKnown = false
    this.isFnLayerKnown = false
    this.profile.isInDoubt = true
  }

  /** By radio also what the keyboard has not shown to hold yet. */
  isUnsaved = () => {
    const isSwitching = this.dj.KB改键设置.当前按键层 !== this.profile.used
    return this.dj.edits.holdsChanges || isSwitching || this.readBack.isAwaited
  }

  giveUp(): void {
    this.dj.edits.clear()
    this.readBack.end()
  }

  /** Only keyboards that may be finer than usual tell it. Some are known to be coarser. */
  private async readPrecision(): Promise<void> {
    const precision = (await this.dev.getPrecisionEnum()) ?? (await this.dev.getPrecisionEnum())
    if (precision !== undefined) this.dj.磁轴.precision = precisionTexts[precision]
    else if (this.dev.get磁轴行程步进倍数() === 10) this.dj.磁轴.precision = '0.1mm'
  }

  /** A keyboard that was reset by itself no longer holds what this program remembers of it. */
  private async takeOverFactoryReset(): Promise<void> {
    if (!tellsFactoryReset(this.dev.deviceType.id) || (await this.dev.getWangBaReset?.()) !== 1) return
    rememberFactoryDefaults(this.dev, this.dj)
  }

  private async readProfile(): Promise<void> {
    const { KB改键设置: keys } = this.dj
    this.profile.isInDoubt = false
    // What can't be read now is read on one of the next passes.
    this.isProfileKnown = false
    const told = (await this.profile.ask()) ?? (await this.profile.ask())
    if (told === undefined) return this.awaitProfile()
    // A choice that its user has made meanwhile is followed, or comes after the edits that wait.
    if (!this.profile.isChosen) keys.当前按键层 = told
    this.profile.used = told
    const profile = this.holdsProfile ? this.profile.shown : keys.当前按键层
    if (profile === told || (await this.profile.use(profile))) await this.showProfile(profile, profile)
  }

  /** Each pass asks again. Until the keyboard tells its profile none is selected: another one would be used by mistake. */
  private awaitProfile(): void {
    this.profile.isInDoubt = true
    if (this.holdsProfile) return
    this.profile.showNone()
    this.reader.showNoProfile()
  }

  private async showProfile(profile: number, previous = this.profile.shown): Promise<void> {
    // Travels mean nothing before the keyboard's own unit is known. It may have slept, or the answer may get lost.
    if (!this.dj.磁轴.precision) await this.readPrecision()
    const isRead = await this.reader.readProfile(profile, previous)
    const { 当前按键层, 所有改键信息 } = this.dj.KB改键设置
    const isWaiting = this.holdsProfile
    // The record stays with its keys until others are there, and until the keyboard has taken their edits.
    const isKept = profile !== this.profile.shown && 所有改键信息.length > 0 && (isWaiting || !isRead)
    if (isKept) return void (this.profile.isInDoubt = true)
    if (isRead) showAroundEdits(this.dj, () => this.reader.showProfile(profile))
    else if (!isWaiting && 当前按键层 === profile) this.reader.showNoProfile()
    this.isProfileKnown = isRead
    this.profile.shown = profile
    // A keyboard that told nothing may use another profile.
    this.profile.isInDoubt ||= !isRead
  }

  private async readFnLayer(): Promise<void> {
    const { KB改键设置: keys, edits } = this.dj
    const system = edits.holdsChanges ? keys.显示Fn系统 : keys.当前Fn系统
    const isRead = await this.reader.readFnLayers(system)
    const isWaiting = edits.holdsChanges
    // Edits that wait belong to the layers that the record still shows.
    if (isWaiting && system !== keys.显示Fn系统) return
    this.isFnLayerKnown = isRead
    this.prevFn层索引 = keys.当前Fn按键层
    this.prevFn系统 = system
    if (this.isFnLayerKnown) showAroundEdits(this.dj, () => this.reader.showFnLayers(this.prevFn系统))
    else if (!isWaiting) keys.所有Fn改键信息 = []
  }

  private async writeEdits(): Promise<void> {
    if (!this.dj.edits.size) return
    // Travels go to the profile in use, so it must be the one that was edited. What its user has chosen on the keyboard is
    // used again afterwards, as is a choice on the pages.
    const isByHand = this.profile.isInDoubt && !this.profile.isChosen
    const ownProfile = isByHand ? await this.profile.ask() : undefined
    if (isByHand && ownProfile === undefined) return
    if (this.profile.isInDoubt && !(await this.profile.use(this.profile.shown))) return
    const loss = await this.service.serve()
    if (ownProfile !== undefined && !this.profile.isInDoubt) await this.profile.use(ownProfile)
    this.profile.isInDoubt ||= isByHand
    if (loss === 'refused') {
      // A write was cut off half way: what the keyboard holds now, only the keyboard knows.
      this.readBack.accept(({ reason }) => reason === 'refused')
      this.readBack.doubtMemory()
    }
    if (loss !== 'done') {
      await this.showWhatIsHeld()
      tellRefusal()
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

  private async showWhatIsHeld(): Promise<void> {
    await this.showProfile(this.profile.shown)
    await this.readFnLayer()
  }

  /** The keyboard uses the profile that was chosen last, and the record shows it. */
  private get isProfileFollowed(): boolean {
    const isShown = this.dj.KB改键设置.当前按键层 === this.profile.shown
    return isShown && !this.profile.isInDoubt && this.isProfileKnown
  }

  private async followProfile(): Promise<void> {
    if (this.isProfileFollowed) return
    await asEvent(this.dj, '按键层切换事件', async () => {
      const profile = await this.profileFrom(this.profile.isChosen)
      if (profile === undefined) return
      // Whoever goes from one profile to the next doesn't wait until each was read, and edits wait for their own.
      const isMeant = () => profile === (this.holdsProfile ? this.profile.shown : this.dj.KB改键设置.当前按键层)
      const isWanted = () => isMeant() && !this.profile.isInDoubt
      await this.dev.readWhile(isWanted, () => this.showProfile(profile))
    })
  }

  /** The profile that the keyboard uses from now on, by its user's choice on the page or on the keyboard itself. */
  private async profileFrom(isChosen: boolean): Promise<number | undefined> {
    const { KB改键设置: keys } = this.dj
    // The next choice may come before the keyboard answers.
    const wanted = keys.当前按键层
    if (!this.profile.isInDoubt && wanted === this.profile.used) return wanted
    const isAsked = this.profile.isInDoubt && !isChosen
    // Whoever switches it by hand may go on to the next one at once.
    if (isAsked) await sleep(VENDOR_DEBOUNCE)
    this.profile.isInDoubt = false
    const told = isAsked ? await this.profile.ask() : undefined
    if (told !== undefined) {
      if (!this.profile.isChosen) keys.当前按键层 = told
      this.profile.used = told
    }
    const next = this.holdsProfile ? this.profile.shown : (told ?? wanted)
    if (next === told) return told
    // A lost reply must not undo what its user chose on the keyboard.
    const isUntold = isAsked && (told === undefined || this.isProfileKnown)
    const isSettled = !isUntold && (await this.profile.use(next))
    this.profile.isInDoubt ||= !isSettled
    return isSettled ? next : undefined
  }

  /** No command selects an Fn layer: the keyboard holds them all. */
  private async followFnLayer(): Promise<void> {
    const { 当前Fn按键层, 当前Fn系统 } = this.dj.KB改键设置
    const isSame = 当前Fn按键层 === this.prevFn层索引 && 当前Fn系统 === this.prevFn系统
    if (!isSame || !this.isFnLayerKnown) await asEvent(this.dj, 'fn层切换事件', () => this.readFnLayer())
  }
}
