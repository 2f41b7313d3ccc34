import { sleep } from '@/common/waiting'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { fnEdits } from '@/device/core/key-config'
import { VENDOR_DEBOUNCE } from '@/device/link/vendor-reports'
import { profilesOf } from './factory-defaults'

/** In place of a profile that the keyboard has not told: the record then has none, and nothing to edit. */
const NO_PROFILE = -1

/**
 * Decides which profile a keyboard uses, and which one its record shows: they may differ until the record follows or the
 * keyboard does. Others tell it what has happened, and hold it as `Readonly`.
 */
export class ProfileInUse {
  /** What the keyboard has told or taken last. Unless that is in doubt, it is `shown` or just being read. */
  used = 0
  /** Whose keys the record holds, and its edits change: another one's only once they were read as a whole. */
  shown = 0
  /** Whether those were read; until then edits wait. */
  isRead = false
  /**
   * The keyboard may use another one than `shown`: it was switched or reset by hand, or was away, or a reply was lost, or a
   * profile was left before it was read. Before travels are written or compared, it is asked or told which one to use.
   */
  isInDoubt = false
  private readonly isWired: boolean

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
  ) {
    this.isWired = dev.deviceType.connect === 'usb'
  }

  /** The keyboard uses the profile that was chosen last, and the record shows it. */
  get isFollowed(): boolean {
    return this.dj.KB改键设置.当前按键层 === this.shown && !this.isInDoubt && this.isRead
  }

  /** Its user has chosen another one on the pages than the record shows. */
  get isLeft(): boolean {
    return this.isChosen && this.dj.KB改键设置.当前按键层 !== this.shown
  }

  /** The keyboard is still to use another one. */
  get isSwitching(): boolean {
    return this.dj.KB改键设置.当前按键层 !== this.used
  }

  /** The keyboard has not told which one it uses. */
  get isNone(): boolean {
    return this.shown === NO_PROFILE
  }

  /** Edits wait that belong to the profile which the record shows. */
  get hasEdits(): boolean {
    return this.dj.edits.all.some(({ type }) => type !== '切换设备' && !fnEdits.includes(type))
  }

  /** Whoever goes from one profile to the next doesn't wait until each was read, and edits wait for their own. */
  isWanted = (profile: number) => profile === this.wanted && !this.isInDoubt

  /** Another profile was chosen on the keyboard. */
  wasSwitchedByHand(): void {
    this.dj.chosenProfile = undefined
    this.isInDoubt = true
    this.dev.leaveProfile()
  }

  /** The keyboard was reset by hand, or a neighbour. No travel may go to another profile that was meant for this one. */
  mayBeReset(): void {
    this.isInDoubt = true
    this.dev.leaveProfile()
  }

  /** The keyboard was reset, or used by another link: the record may show other keys than it has by now. */
  mayHaveChanged(): void {
    this.isRead = false
    this.isInDoubt = true
  }

  /** The keyboard was reached in another way. Where it had gone already by a choice here, and has left again, that is undone. */
  wasUsedByAnotherLink(later: number): void {
    if (this.used === this.shown || this.used === later) return
    this.dj.chosenProfile = undefined
    this.dj.KB改键设置.当前按键层 = this.shown
  }

  /** The keyboard was out of sight, and may have been used at another computer. */
  async wasAway(): Promise<void> {
    this.isInDoubt = false
    const told = await this.ask()
    // It may have been switched meanwhile.
    this.isInDoubt ||= told !== this.shown
    if (told === this.shown) this.used = told
    else this.dev.leaveProfile()
  }

  /**
   * The keyboard has taken what was edited. From then on its own choice counts more, also one that is made elsewhere while it
   * seems to sleep.
   */
  tookEdits(): void {
    if (this.isFollowed) this.dj.chosenProfile = undefined
  }

  /**
   * A profile was read as a whole, or could not be. False when the record stays with the keys that it has: until others are
   * there, and until the keyboard has taken their edits.
   */
  wasRead(profile: number, isRead: boolean): boolean {
    const hasOthers = profile !== this.shown && this.dj.KB改键设置.所有改键信息.length > 0
    const isKept = hasOthers && (this.hasEdits || !isRead)
    // A keyboard that told nothing may use another profile.
    this.isInDoubt ||= isKept || !isRead
    if (isKept) return false
    this.isRead = isRead
    this.shown = profile
    return true
  }

  /**
   * Asks a keyboard of which nothing is certain, and answers what to read. Until it tells its profile none is selected:
   * another one would be used by mistake. Each pass asks again.
   */
  async find(): Promise<number | undefined> {
    this.isInDoubt = false
    // What can't be read now is read on one of the next passes.
    this.isRead = false
    const told = (await this.ask()) ?? (await this.ask())
    if (told === undefined) {
      this.isInDoubt = true
      if (!this.hasEdits) this.showNone()
      return undefined
    }
    this.wasTold(told)
    const { wanted } = this
    return wanted === told ? told : this.switchTo(wanted)
  }

  /** The profile that the keyboard uses from now on, by its user's choice on the pages or on the keyboard itself. */
  async next(): Promise<number | undefined> {
    // The next choice may come before the keyboard answers.
    const { 当前按键层: chosen } = this.dj.KB改键设置
    if (!this.isInDoubt && chosen === this.used) return chosen
    if (this.isInDoubt && !this.isChosen) return this.nextByHand()
    return this.switchTo(this.hasEdits ? this.shown : chosen)
  }

  /** Has the keyboard use the profile that the record shows: travels are written to the one in use, and told of it. */
  async useShown(): Promise<boolean> {
    return !this.isInDoubt || this.use(this.shown)
  }

  /**
   * Writes edits to the profile that the record shows. What its user has chosen on the keyboard is used again afterwards, as
   * is a choice on the pages. Nothing when the keyboard does not answer.
   */
  async whileShown<T>(write: () => Promise<T>): Promise<T | undefined> {
    const isByHand = this.isInDoubt && !this.isChosen
    const own = isByHand ? await this.ask() : undefined
    if ((isByHand && own === undefined) || !(await this.useShown())) return undefined
    const outcome = await write()
    if (own !== undefined && !this.isInDoubt) await this.use(own)
    this.isInDoubt ||= isByHand
    return outcome
  }

  /** Its user has chosen a profile on the pages that the keyboard is still to use. It may be the one in view. */
  private get isChosen(): boolean {
    return this.dj.chosenProfile !== undefined
  }

  private get wanted(): number {
    return this.hasEdits ? this.shown : this.dj.KB改键设置.当前按键层
  }

  /** A choice that its user has made meanwhile is followed, or comes after the edits that wait. */
  private wasTold(profile: number): void {
    if (!this.isChosen) this.dj.KB改键设置.当前按键层 = profile
    this.used = profile
  }

  private async nextByHand(): Promise<number | undefined> {
    // Whoever switches it by hand may go on to the next one at once.
    await sleep(VENDOR_DEBOUNCE)
    this.isInDoubt = false
    const told = await this.ask()
    if (told !== undefined) {
      this.wasTold(told)
      if (!this.hasEdits || told === this.shown) return told
      // The edits that wait need their own profile: to be read here, to be written in `whileShown`.
      if (!this.isRead) return this.switchTo(this.shown)
    }
    // A lost reply must not undo what its user chose on the keyboard.
    this.isInDoubt = true
    return undefined
  }

  /** One that has a single profile need not know the question. */
  private async ask(): Promise<number | undefined> {
    const told = await this.dev.getCurrentProfile()
    return profilesOf(this.dev.deviceType).length > 1 ? told : (told ?? 0)
  }

  private switchTo = async (profile: number) => ((await this.use(profile)) ? profile : undefined)

  private async use(profile: number): Promise<boolean> {
    this.isInDoubt = false
    const isSent = await this.dev.setCurrentProfile(profile)
    // By radio it may get lost, and the travels that follow would go to another profile.
    const isUsed = isSent && (this.isWired || (await this.dev.getCurrentProfile()) === profile)
    if (isUsed) this.used = profile
    // It may have been switched again meanwhile.
    this.isInDoubt ||= !isUsed
    return isUsed
  }

  private showNone(): void {
    if (!this.isChosen) this.dj.KB改键设置.当前按键层 = NO_PROFILE
    this.shown = NO_PROFILE
    this.used = NO_PROFILE
  }
}
