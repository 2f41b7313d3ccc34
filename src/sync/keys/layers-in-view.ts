import type { FnSystem } from '@/device/core/catalog-types'
import { type KeyboardProtocol, SwitchPrecision } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { fnEdits } from '@/device/core/edit-list'
import { sleep } from '@/common/waiting'
import { VENDOR_DEBOUNCE } from '@/device/link/vendor-reports'
import { asEvent } from '../page-job'
import type { KeyConfigReader } from './key-config-reader'
import type { ProfileInUse } from './profile-in-use'
import { showAroundEdits } from './unwritten-keys'

const precisionTexts = {
  [SwitchPrecision.Precision001]: '0.01mm',
  [SwitchPrecision.Precision0005]: '0.005mm',
  [SwitchPrecision.Precision0001]: '0.001mm',
} as const

/** Has the record show the profile and the Fn layer that are in use, or were chosen: each once it was read as a whole. */
export class LayersInView {
  private prevFn层索引 = 0
  private prevFn系统: FnSystem = 'win'
  /** What the record shows was read; until then edits wait. */
  isProfileKnown = false
  private isFnLayerKnown = false

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
    private readonly reader: KeyConfigReader,
    private readonly profile: ProfileInUse,
  ) {}

  get isKnown(): boolean {
    return this.isProfileKnown && this.isFnLayerKnown
  }

  /** From then on the keyboard's own choice counts more, also one that is made elsewhere while it seems to sleep. */
  letGoOfChoice(): void {
    if (this.isProfileFollowed) this.dj.chosenProfile = undefined
  }

  async follow(): Promise<void> {
    await this.followProfile()
    await this.followFnLayer()
  }

  /** Edits wait that belong to the profile which the record shows. */
  private get holdsProfile(): boolean {
    return this.dj.edits.all.some(({ type }) => type !== '切换设备' && !fnEdits.includes(type))
  }

  /** Its user has chosen other layers. What they did on the keyboard itself is not held up. */
  get isLeaving(): boolean {
    const { 当前按键层, 当前Fn系统 } = this.dj.KB改键设置
    const isProfileLeft = this.profile.isChosen && 当前按键层 !== this.profile.shown
    return isProfileLeft || (!this.profile.isInDoubt && 当前Fn系统 !== this.prevFn系统)
  }

  /** The record may show other layers than the keyboard has by now. Which profile that uses is asked, too. */
  doubt(): void {
    this.isProfileKnown = false
    this.isFnLayerKnown = false
    this.profile.isInDoubt = true
  }

  async readProfile(): Promise<void> {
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

  async readFnLayer(): Promise<void> {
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

  async showWhatIsHeld(): Promise<void> {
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

  /** Only keyboards that may be finer than usual tell it. Some are known to be coarser. */
  private async readPrecision(): Promise<void> {
    const precision = (await this.dev.getPrecisionEnum()) ?? (await this.dev.getPrecisionEnum())
    if (precision !== undefined) this.dj.磁轴.precision = precisionTexts[precision]
    else if (this.dev.get磁轴行程步进倍数() === 10) this.dj.磁轴.precision = '0.1mm'
  }
}
