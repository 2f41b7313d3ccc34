import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { profilesOf } from './factory-defaults'

/** In place of a profile that the keyboard has not told: the record then has none, and nothing to edit. */
const NO_PROFILE = -1

/** A keyboard may use another profile than its record shows, until the record follows or the keyboard does. */
export class ProfileInUse {
  /** What the keyboard has told or taken last. Unless that is in doubt, it is `shown` or just being read. */
  used = 0
  /** Whose keys the record holds, and its edits change: another one's only once they were read as a whole. */
  shown = 0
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

  /** Its user has chosen a profile on the pages that the keyboard is still to use. It may be the one in view. */
  get isChosen(): boolean {
    return this.dj.chosenProfile !== undefined
  }

  /** Another profile was chosen on the keyboard. No travel may go there that was meant for this one. */
  switchByHand(): void {
    this.dj.chosenProfile = undefined
    this.isInDoubt = true
    this.dev.leaveProfile()
  }

  /** It was reached in another way since. Where it had gone already by a choice here, and has left again, that is undone. */
  yieldTo(later: number): void {
    if (this.used === this.shown || this.used === later) return
    this.dj.chosenProfile = undefined
    this.dj.KB改键设置.当前按键层 = this.shown
  }

  /** The keyboard was out of sight, and may have been used at another computer. */
  async checkAfterAbsence(): Promise<void> {
    this.isInDoubt = false
    const told = await this.ask()
    // It may have been switched meanwhile.
    this.isInDoubt ||= told !== this.shown
    if (told === this.shown) this.used = told
    else this.dev.leaveProfile()
  }

  /** One that has a single profile need not know the question. */
  async ask(): Promise<number | undefined> {
    const told = await this.dev.getCurrentProfile()
    return profilesOf(this.dev.deviceType).length > 1 ? told : (told ?? 0)
  }

  async use(profile: number): Promise<boolean> {
    this.isInDoubt = false
    const isSent = await this.dev.setCurrentProfile(profile)
    // By radio it may get lost, and the travels that follow would go to another profile.
    const isUsed = isSent && (this.isWired || (await this.dev.getCurrentProfile()) === profile)
    if (isUsed) this.used = profile
    // It may have been switched again meanwhile.
    this.isInDoubt ||= !isUsed
    return isUsed
  }

  showNone(): void {
    if (!this.isChosen) this.dj.KB改键设置.当前按键层 = NO_PROFILE
    this.shown = NO_PROFILE
    this.used = NO_PROFILE
  }
}
