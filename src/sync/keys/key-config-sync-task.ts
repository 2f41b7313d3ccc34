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
import { forgetKeyConfigsOf, type KeyConfigCache, storeKeyConfigs, whileUnsaved } from '@/store/key-config-cache'
import { isHostDriven } from '@/store/light-support'
import { type EditOutcome, EditService, tellFailedReset, tellRefusal } from '../edit-service'
import { profilesOf, rememberFactoryDefaults } from './factory-defaults'
import { KeyConfigReader } from './key-config-reader'
import { KeyConfigWriter } from './key-config-writer'
import { KeyReadBack } from './key-read-back'
import { asEvent } from '../page-job'
import type { RereadReason, SyncTask } from '../sync-task'
import { showAroundEdits } from './unwritten-keys'

const precisionTexts = {
  [SwitchPrecision.Precision001]: '0.01mm',
  [SwitchPrecision.Precision0005]: '0.005mm',
  [SwitchPrecision.Precision0001]: '0.001mm',
} as const

/** In place of a profile that the keyboard has not told: the record then has none, and nothing to edit. */
const NO_PROFILE = -1

const writesAllKeys = ({ type, keys }: PendingEdit) =>
  type === '配置修改' || ((type === '磁轴修改' || type === '恢复按键') && keys.length > 1)

/** Keeps a keyboard's layers, Fn layers and magnetic settings in step with its record. */
export class KeyConfigSyncTask implements SyncTask {
  readonly readsOnce = true
  private readonly reader: KeyConfigReader
  private readonly writer: KeyConfigWriter
  private readonly readBack: KeyReadBack
  private prev按键层索引 = 0
  private prevFn层索引 = 0
  private prevFn系统: FnSystem = 'win'
  /** What the record shows was read; until then edits wait. */
  private isProfileKnown = false
  private isFnLayerKnown = false
  /** Only the keyboard knows which one it uses: it was switched or reset by hand, or a reply was lost. */
  private isProfileInDoubt = false
  /** Its user has reset it on the keyboard. What is written before it was read anew would go to the wrong profile. */
  private isRestarting = false
  /** As far as anybody knows; the record may already name the next one. */
  private usedProfile = 0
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
    this.reader = new KeyConfigReader(dev, dj)
    this.readBack = new KeyReadBack(dev, dj, this.reader)
    this.writer = new KeyConfigWriter(dev, dj, this.reader, this.readBack)
    this.service = new EditService(dj, edit => this.writeEdit(edit))
  }

  async writeToAppState(): Promise<void> {
    // Travels mean nothing before the keyboard's own unit is known.
    await this.readPrecision()
    await this.takeOverFactoryReset()
    await this.checkReset().catch(logged())
    this.readBack.doubtMemory()
    await this.readProfile()
    // Its user need not wait for the Fn layers, nor for a comparison with what an earlier visit left.
    stateChanged('at once')
    await this.readFnLayer()
    // By radio that takes long.
    if (this.isWired) await this.compareMemory()
    if (this.dev.deviceType.other?.screen?.date) await this.dev.setOLEDClock()
  }

  /** First what may differ from the record, then the other layers and profiles: by radio that takes half a minute. */
  async readOn(): Promise<boolean> {
    const isReady =
      !this.isRestarting && this.isProfileKnown && this.isFnLayerKnown && !this.isProfileInDoubt && !this.dj.isSleep
    if (!isReady || this.dj.edits.size) return false
    if (this.readBack.isDue() && (await this.compareNext())) return true
    // What fails here is read when it is needed, and so is what would interrupt colours that the computer sends.
    if (isHostDriven(this.dj.light.lightType)) return false
    this.hasMore &&= await this.reader.readNext(this.prev按键层索引)
    return this.hasMore
  }

  writeToDevice = () => withoutHostLighting(this.dev.deviceType.devAddr, () => this.writeAll())

  private async writeAll(): Promise<void> {
    if (this.isBeingReset) return
    // Edits go to the layers that the record shows, so it stays with them until the keyboard has taken all.
    if (this.isProfileKnown && this.isFnLayerKnown) {
      await this.writeEdits()
      while (!this.dj.edits.size && this.isLeaving && this.readBack.isDue(true)) if (!(await this.compareNext())) return
      if (this.dj.edits.size || this.isBeingReset) return
    }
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
    return !this.isProfileInDoubt && (当前按键层 !== this.prev按键层索引 || 当前Fn系统 !== this.prevFn系统)
  }

  /** Compares a piece of what is in doubt with the keyboard. False when it does not tell. */
  private async compareNext(): Promise<boolean> {
    const isRight = await this.readBack.compareNext(() => !this.isProfileInDoubt)
    this.readBack.noteEnded()
    if (isRight === false) await this.startOver()
    return isRight !== undefined
  }

  /** Whether the profile in view is known to be the keyboard's, and not only that of an earlier visit. */
  private async compareMemory(): Promise<boolean> {
    while (this.readBack.hasDoubtfulProfile) if (!(await this.compareNext())) return false
    return this.isProfileKnown
  }

  /** It was set on another computer since, or is another one of its model: nothing that is remembered counts. */
  private async startOver(): Promise<void> {
    this.forgetMemory()
    await this.showProfile(this.prev按键层索引)
    await this.readFnLayer()
  }

  /** One that got lost has left everything as it was. */
  private async checkReset(): Promise<void> {
    const { heldBeforeReset: held } = this
    this.heldBeforeReset = undefined
    if (!held) return
    const { hasMissedReset } = await import('./missed-reset')
    if (!(await hasMissedReset(this.dev, held, this.reader.cache, this.usedProfile))) return
    this.forgetMemory()
    tellFailedReset(this.dj)
  }

  private forgetMemory(): void {
    this.forgetWhatWasTold()
    this.doubtLayers()
  }

  /** But for what was written, which may have got lost on its way. */
  private forgetWhatWasTold(): void {
    const { deviceType } = this.dev
    this.readBack.writeAgain()
    const unseen = this.readBack.clearShown()
    forgetKeyConfigsOf(deviceType)
    storeKeyConfigs(deviceType, unseen)
    this.readBack.doubtMemory()
    // Nobody would compare them any more with what an earlier visit left.
    this.isFnLayerKnown = false
  }

  private doubtLayers(): void {
    this.hasMore = true
    this.isProfileKnown = false
    this.isFnLayerKnown = false
  }

  /** What was done on the keyboard counts from its announcement on: no travel may go to the wrong profile meanwhile. */
  readonly ___vendorSubscribe = ({ announced, uniqueKey }: VendorEvent): void => {
    if (uniqueKey !== this.dev.UNIQUE_KEY) return
    const isReset = announced === '重置' && this.dj.恢复默认状态事件 !== 'ing_调用中'
    if (isReset || announced === '切换磁轴模式') this.readBack.clear()
    this.isRestarting ||= isReset
    if (!isReset && announced !== '切配置') return
    this.dj.chosenProfile = undefined
    this.isProfileInDoubt = true
    this.dev.leaveProfile()
  }

  forget(reason: RereadReason): void {
    this.isRestarting = false
    if (reason === 'reset') {
      // What was written before the reset is gone with it.
      this.readBack.clear()
      if (!this.isWired) this.heldBeforeReset = this.reader.cache
      rememberFactoryDefaults(this.dev, this.dj)
      this.dj.edits.acceptReset()
      this.doubtLayers()
    } else this.forgetMemory()
    // A reset keyboard uses its first profile again; should the reading fail, it is asked later.
    this.isProfileInDoubt = true
  }

  /** By radio also what the keyboard has not shown to hold yet. */
  isUnsaved = () => {
    const isSwitching = this.dj.KB改键设置.当前按键层 !== this.usedProfile
    return this.dj.edits.holdsChanges || isSwitching || this.readBack.isDue(true)
  }

  giveUp(): void {
    // A write may have been cut off half way, or lost: what the keyboard holds now, only the keyboard knows.
    if (this.isUnsaved() || this.readBack.hasUnseenWrites) forgetKeyConfigsOf(this.dev.deviceType)
    this.dj.edits.clear()
    this.readBack.end()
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

  private async use(profile: number): Promise<boolean> {
    this.isProfileInDoubt = false
    const isSent = await this.dev.setCurrentProfile(profile)
    // By radio it may get lost, and the travels that follow would go to another profile.
    const isUsed = isSent && (this.isWired || (await this.dev.getCurrentProfile()) === profile)
    if (isUsed) this.usedProfile = profile
    // It may have been switched again meanwhile.
    this.isProfileInDoubt ||= !isUsed
    return isUsed
  }

  private async readProfile(): Promise<void> {
    const { KB改键设置: keys } = this.dj
    this.isProfileInDoubt = false
    // What can't be read now is read on one of the next passes.
    this.isProfileKnown = false
    const told = (await this.askProfile()) ?? (await this.askProfile())
    if (told === undefined) return this.awaitProfile()
    // A choice that its user has made meanwhile is followed, or comes after the edits that wait.
    if (!this.isProfileChosen) keys.当前按键层 = told
    this.usedProfile = told
    const profile = this.holdsProfile ? this.prev按键层索引 : keys.当前按键层
    if (profile === told || (await this.use(profile))) await this.showProfile(profile, profile)
  }

  /** One that has a single profile need not know the question. */
  private async askProfile(): Promise<number | undefined> {
    const told = await this.dev.getCurrentProfile()
    return profilesOf(this.dev.deviceType).length > 1 ? told : (told ?? 0)
  }

  /** Each pass asks again. Until the keyboard tells its profile none is selected: another one would be used by mistake. */
  private awaitProfile(): void {
    const { KB改键设置: keys } = this.dj
    this.isProfileInDoubt = true
    if (this.holdsProfile) return
    if (!this.isProfileChosen) keys.当前按键层 = NO_PROFILE
    this.prev按键层索引 = NO_PROFILE
    this.usedProfile = NO_PROFILE
    this.reader.showNoProfile()
  }

  /** Travels are told of the profile in use only. When that changed on the way, nobody knows whose they are. */
  private async isRead(profile: number, previous: number): Promise<boolean> {
    const wasKnown = this.reader.cachedModes(profile) !== undefined
    const isRead = await this.reader.readProfile(profile, previous)
    if (wasKnown || !this.isProfileInDoubt) return isRead
    this.forgetWhatWasTold()
    return false
  }

  private async showProfile(profile: number, previous = this.prev按键层索引): Promise<void> {
    const isRead = await this.isRead(profile, previous)
    const isWaiting = this.holdsProfile
    // What waits for the profile that the record still shows comes first.
    if (isWaiting && profile !== this.prev按键层索引) return void (await this.use(this.prev按键层索引))
    if (isRead) showAroundEdits(this.dj, () => this.reader.showProfile(profile))
    else if (!isWaiting) this.reader.showNoProfile()
    this.isProfileKnown = isRead
    this.prev按键层索引 = profile
    if (isRead) this.readBack.doubtProfile(profile)
    // A keyboard that told nothing may use another profile.
    this.isProfileInDoubt ||= !isRead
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
    this.readBack.doubtFnLayers()
  }

  private async writeEdits(): Promise<void> {
    if (!this.dj.edits.size) return
    const wasInDoubt = this.isProfileInDoubt
    const ownProfile = wasInDoubt ? await this.askProfile() : undefined
    // Travels go to the profile in use, so it must be the one that was edited. Its user's own choice is used again later.
    if (wasInDoubt && (ownProfile === undefined || !(await this.use(this.prev按键层索引)))) return
    const loss = await this.service.serve()
    // What was read on the way may be another profile's.
    if (this.isProfileInDoubt) this.forgetWhatWasTold()
    else if (ownProfile !== undefined) await this.use(ownProfile)
    this.isProfileInDoubt ||= wasInDoubt
    if (loss === 'refused') this.doubt()
    else if (loss === 'impossible') await this.showWhatIsHeld()
    stateChanged()
  }

  /** A write was cut off half way: what the keyboard holds now, only the keyboard knows. */
  private doubt(): void {
    this.readBack.acceptRefusals()
    this.forgetMemory()
    tellRefusal()
  }

  private async writeEdit(edit: PendingEdit): Promise<EditOutcome> {
    // The record has followed its own keyboard all the time.
    if (edit.type === '切换设备') return 'done'
    // It would write what an earlier visit left to the other keys.
    if (writesAllKeys(edit) && !(await this.compareMemory())) return 'refused'
    this.readBack.noteBegun(edit)
    const outcome = await whileUnsaved(this.dev.deviceType, () => this.writer.write(edit))
    this.readBack.noteEnded()
    // After a switch on the keyboard some of it may be missing.
    return this.isProfileInDoubt ? 'refused' : outcome
  }

  private async showWhatIsHeld(): Promise<void> {
    await this.showProfile(this.prev按键层索引)
    await this.readFnLayer()
    tellRefusal()
  }

  /** Its user has chosen a profile on the pages that the keyboard is still to use. It may be the one in view. */
  private get isProfileChosen(): boolean {
    return this.dj.chosenProfile !== undefined || this.dj.KB改键设置.当前按键层 !== this.prev按键层索引
  }

  private async followProfile(): Promise<void> {
    const isShown = this.dj.KB改键设置.当前按键层 === this.prev按键层索引
    if (isShown && !this.isProfileInDoubt && this.isProfileKnown) return void (this.dj.chosenProfile = undefined)
    await asEvent(this.dj, '按键层切换事件', async () => {
      const profile = await this.profileFrom(this.isProfileChosen)
      if (profile !== undefined) await this.showProfile(profile)
    })
  }

  /** The profile that the keyboard uses from now on, by its user's choice on the page or on the keyboard itself. */
  private async profileFrom(isChosen: boolean): Promise<number | undefined> {
    const { KB改键设置: keys } = this.dj
    // The next choice may come before the keyboard answers.
    const wanted = keys.当前按键层
    const isAsked = this.isProfileInDoubt && !isChosen
    // Whoever switches it by hand may go on to the next one at once.
    if (isAsked) await sleep(VENDOR_DEBOUNCE)
    this.isProfileInDoubt = false
    const told = isAsked ? await this.askProfile() : undefined
    if (told !== undefined) {
      if (keys.当前按键层 === wanted) keys.当前按键层 = told
      this.usedProfile = told
    }
    const next = this.holdsProfile ? this.prev按键层索引 : (told ?? wanted)
    if (next === told) return told
    // A lost reply must not undo what its user chose on the keyboard.
    const isUntold = isAsked && (told === undefined || this.isProfileKnown)
    const isSettled = !isUntold && (await this.use(next))
    this.isProfileInDoubt ||= !isSettled
    return isSettled ? next : undefined
  }

  /** No command selects an Fn layer: the keyboard holds them all. */
  private async followFnLayer(): Promise<void> {
    const { 当前Fn按键层, 当前Fn系统 } = this.dj.KB改键设置
    const isSame = 当前Fn按键层 === this.prevFn层索引 && 当前Fn系统 === this.prevFn系统
    if (!isSame || !this.isFnLayerKnown) await asEvent(this.dj, 'fn层切换事件', () => this.readFnLayer())
  }
}
