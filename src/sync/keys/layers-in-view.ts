import type { FnSystem } from '@/device/core/catalog-types'
import { type KeyboardProtocol, SwitchPrecision } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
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
  private isFnLayerKnown = false

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
    private readonly reader: KeyConfigReader,
    private readonly profile: Readonly<ProfileInUse>,
  ) {}

  /** What the record shows was read; until then edits wait. */
  get isKnown(): boolean {
    return this.profile.isRead && this.isFnLayerKnown
  }

  /** Its user has chosen other layers. What they did on the keyboard itself is not held up. */
  get isLeaving(): boolean {
    const isFnLayerLeft = this.dj.KB改键设置.当前Fn系统 !== this.prevFn系统
    return this.profile.isLeft || (isFnLayerLeft && !this.profile.isInDoubt)
  }

  /** The record may show other layers than the keyboard has by now. Which profile that uses is asked, too. */
  doubt(): void {
    this.isFnLayerKnown = false
    this.profile.mayHaveChanged()
  }

  async follow(): Promise<void> {
    if (!this.profile.isFollowed) await asEvent(this.dj, '按键层切换事件', () => this.followProfile())
    const { 当前Fn按键层, 当前Fn系统 } = this.dj.KB改键设置
    const isSame = 当前Fn按键层 === this.prevFn层索引 && 当前Fn系统 === this.prevFn系统
    // No command selects an Fn layer: the keyboard holds them all.
    if (!isSame || !this.isFnLayerKnown) await asEvent(this.dj, 'fn层切换事件', () => this.readFnLayer())
  }

  async readProfile(): Promise<void> {
    const profile = await this.profile.find()
    if (profile !== undefined) await this.showProfile(profile, profile)
    else if (this.profile.isNone) this.reader.showNoProfile()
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

  private async followProfile(): Promise<void> {
    const profile = await this.profile.next()
    if (profile === undefined) return
    const isWanted = () => this.profile.isWanted(profile)
    await this.dev.readWhile(isWanted, () => this.showProfile(profile))
  }

  private async showProfile(profile: number, previous = this.profile.shown): Promise<void> {
    // Travels mean nothing before the keyboard's own unit is known. It may have slept, or the answer may get lost.
    if (!this.dj.磁轴.precision) await this.readPrecision()
    const isRead = await this.reader.readProfile(profile, previous)
    if (!this.profile.wasRead(profile, isRead)) return
    if (isRead) showAroundEdits(this.dj, () => this.reader.showProfile(profile))
    else if (!this.profile.hasEdits && this.dj.KB改键设置.当前按键层 === profile) this.reader.showNoProfile()
  }

  /** Only keyboards that may be finer than usual tell it. Some are known to be coarser. */
  private async readPrecision(): Promise<void> {
    const precision = (await this.dev.getPrecisionEnum()) ?? (await this.dev.getPrecisionEnum())
    if (precision !== undefined) this.dj.磁轴.precision = precisionTexts[precision]
    else if (this.dev.get磁轴行程步进倍数() === 10) this.dj.磁轴.precision = '0.1mm'
  }
}
