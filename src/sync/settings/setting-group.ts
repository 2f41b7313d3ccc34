import type { DeviceProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { stateChanged } from '@/device/core/subjects'
import { VENDOR_DEBOUNCE } from '@/device/link/vendor-reports'
import { isResetWanted } from '../edit-service'
import type { SyncedSetting } from './synced-setting'

export type AnySetting = Pick<
  SyncedSetting<unknown>,
  | 'read'
  | 'write'
  | 'forget'
  | 'forgetAround'
  | 'yield'
  | 'noteAbsence'
  | 'expectReset'
  | 'yieldTo'
  | 'isEdited'
  | 'isEditedIn'
  | 'isUnsaved'
  | 'isKnown'
  | 'mayHaveChanged'
  | 'wasTold'
  | 'setHere'
>

/**
 * How often, and for how many milliseconds, a setting is asked for that was never told. Passes follow each other quickly
 * while somebody clicks, and a device that was just plugged in may refuse everything for a moment.
 */
const MOST_ASKS = 3
const LONGEST_WAIT = 10_000

/** How a setting is being asked for. */
interface Question {
  /** How often, in vain. */
  asks: number
  /** When it was asked for the first time. */
  since: number
  /** The device refused the last one, or it was put off. One that does not know a setting just says nothing to it. */
  isOpen: boolean
}

/** The settings of one device, which are read and written one after another. */
export class SettingGroup {
  /** What is still to be read. */
  private readonly changed = new Map<AnySetting, Question>()
  /** What the device's user has changed on it, and when it tells that: for a moment it may still tell what was before. */
  private readonly reported: AnySetting[] = []
  private readyAt = 0
  /** Settings that its user has changed on the device, and that it has not told since. */
  private readonly untold = new Set<AnySetting>()
  /** The device answers nothing at all, so silence says nothing about a single setting. */
  private isSilent = false
  /** What the device may not hold: a radio link loses writes unnoticed. */
  private readonly doubted = new Set<AnySetting>()

  constructor(
    private readonly settings: readonly AnySetting[],
    private readonly dj: DJ,
    private readonly dev: Pick<DeviceProtocol, 'refusals'>,
    /** Settings that the device tells in one answer, which the first of them asks for. */
    private readonly toldTogether: readonly AnySetting[] = [],
  ) {}

  /** Whether the device is still to take a setting, or to show that it has. */
  get isUnsaved(): boolean {
    return this.settings.some(setting => setting.isUnsaved)
  }

  /** False while the device may still tell one of them. What was given up holds up nobody. */
  areTold(settings = this.settings): boolean {
    return !settings.some(setting => this.isAwaited(setting))
  }

  /**
   * A lost reply is no reason to show wrong settings for good: the next passes ask again. False when the device answers
   * nothing at all.
   */
  async read(settings = this.settings): Promise<boolean> {
    if (performance.now() >= this.readyAt) this.acceptChanges()
    this.markChanged(...settings)
    this.isSilent = settings.length > 1
    await this.readChanged()
    return !this.isSilent
  }

  /** The device's user has just changed something on it. Nothing may be written before it was read: that would undo it. */
  follow(settings: readonly AnySetting[] = this.settings, readyIn = VENDOR_DEBOUNCE, fields?: string[]): void {
    for (const setting of settings) setting.yield(fields)
    this.reported.push(...settings)
    this.readyAt = Math.max(this.readyAt, performance.now() + readyIn)
  }

  /** The group of the same device, reached in another way, was used since. */
  yieldTo(later: SettingGroup): void {
    for (const [index, setting] of this.settings.entries()) setting.yieldTo(later.settings[index])
    this.lookAfterAbsence()
  }

  /** The device may have been used at another computer. That is read at leisure, so that edits need not wait for it. */
  lookAfterAbsence(): void {
    const told = this.settings.filter(({ wasTold }) => wasTold)
    for (const setting of told) setting.noteAbsence()
    this.doubt(...told)
  }

  expectReset(isExpected: boolean): void {
    for (const setting of this.settings) setting.expectReset(isExpected)
  }

  /** What is written before a reset would be gone with it. */
  get isSettled(): boolean {
    return !this.reported.length && !isResetWanted(this.dj)
  }

  /** Whether nobody has changed the setting on the device without its being read. One that it never told may be lost. */
  isFollowed = (setting: AnySetting) => this.isSettled && !(setting.isKnown && this.untold.has(setting))

  /** What may have changed on the device; the next pass reads it. */
  markChanged(...settings: AnySetting[]): void {
    for (const setting of settings.flatMap(each => this.toldWith(each))) {
      this.changed.set(setting, { asks: 0, since: 0, isOpen: false })
    }
  }

  /** What the device may not hold, though nobody has changed it there; it is read at leisure. */
  doubt(...settings: AnySetting[]): void {
    for (const setting of settings) this.doubted.add(setting)
  }

  /** Answers whether there was something to read. */
  async readChanged(): Promise<boolean> {
    if (performance.now() >= this.readyAt) this.acceptChanges()
    const due = [...this.changed]
    const unanswered: typeof due = []
    let asked = 0
    for (const [index, entry] of due.entries()) {
      // By radio the first answers take seconds. A key that is set meanwhile waits for one of them.
      if (index && this.isByRadio && !entry[0].wasTold && this.dj.edits.size) {
        entry[1].isOpen ||= !entry[1].asks
        continue
      }
      const { refusals } = this.dev
      asked++
      const isTold = await this.ask(entry[0])
      // It may have changed once more meanwhile.
      if (this.changed.get(entry[0]) !== entry[1]) continue
      if (isTold) this.changed.delete(entry[0])
      else unanswered.push(entry)
      entry[1].isOpen = this.dev.refusals > refusals
    }
    // What was put off has not been answered either, which says nothing.
    this.isSilent &&= unanswered.length === asked
    if (!this.isSilent) await this.countAsks(unanswered)
    return due.length > 0
  }

  private async countAsks(unanswered: [AnySetting, Question][]): Promise<void> {
    for (const [, question] of unanswered) if (!question.asks++) question.since = performance.now()
    const hopeless = unanswered.filter(([setting, question]) => !setting.wasTold && this.isHopeless(question))
    if (!hopeless.length) return
    // By radio it may have got out of reach since it answered something. What is told together is asked for until it comes.
    const mayBeAway = this.isByRadio && !this.toldTogether.length
    const known = mayBeAway && this.settings.find(({ wasTold }) => wasTold)
    const isThere = !known || (await this.ask(known))
    for (const [setting, question] of hopeless) {
      if (!isThere) question.asks = 0
      else if (this.changed.get(setting) === question) this.changed.delete(setting)
    }
  }

  private isHopeless = ({ asks, since }: Question) => asks >= MOST_ASKS && performance.now() - since >= LONGEST_WAIT

  private isAwaited(setting: AnySetting): boolean {
    const question = this.changed.get(setting)
    if (setting.isKnown || !question) return false
    return this.isSilent || ((setting.wasTold || question.isOpen) && !this.isHopeless(question))
  }

  async write(settings = this.settings): Promise<void> {
    for (const setting of settings) {
      if (this.isFollowed(setting) && (await setting.write(this.isByRadio)) && this.isByRadio) this.doubt(setting)
    }
  }

  /**
   * Looks whether the device holds one of the settings in doubt, first of all what was just written: its user waits for
   * that. False when none is left or it does not answer.
   */
  async readBack(): Promise<boolean> {
    const [next] = [...this.doubted].toSorted((one, other) => Number(other.isUnsaved) - Number(one.isUnsaved))
    if (!next || !this.isSettled) return false
    this.doubted.delete(next)
    let isTold = false
    for (const setting of this.toldWith(next)) {
      const isAnswered = await this.ask(setting)
      if (setting === next) isTold = isAnswered
    }
    // Some settings are never told. The others wait behind what the device may tell sooner.
    if (!isTold && next.isKnown) this.doubted.add(next)
    if (isTold) stateChanged()
    return isTold
  }

  /** The device was reset, and so are some values of the record: only edits that the device has not taken stay. */
  forget(restore: () => void = () => {}, settings = this.settings): void {
    const [first, ...others] = settings
    if (first) first.forgetAround(() => this.forget(restore, others))
    else restore()
  }

  private get isByRadio(): boolean {
    return this.dj.deviceType.connect !== 'usb'
  }

  private toldWith = (setting: AnySetting) => (this.toldTogether.includes(setting) ? this.toldTogether : [setting])

  private acceptChanges(): void {
    for (const setting of this.reported) this.untold.add(setting)
    this.markChanged(...this.reported.splice(0))
  }

  private async ask(setting: AnySetting): Promise<boolean> {
    const isTold = await setting.read(() => !this.reported.includes(setting))
    if (!isTold) return false
    this.doubted.delete(setting)
    this.untold.delete(setting)
    return true
  }
}
