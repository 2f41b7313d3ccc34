import { deepEqual } from '@/common/deep-equal'
import { logged } from '@/common/logged'
import { MOST_LOSSES, tellRefusal } from '../edit-service'

interface Setting<T> {
  /** The setting as the record has it; nothing when the device can't be told. */
  wanted(): T | undefined
  show(value: T): void
  read(): Promise<T | undefined>
  write(value: T): Promise<boolean>
  /** Several settings that travel together: what was not edited must go back as the device has it. */
  isBlock?: boolean
  /** A block that some devices take but never tell: what the record came with will do for the rest of it. */
  hasUsualValues?: boolean
  /** The fields of a block that its user can change on the device itself, when that is not all of them. */
  changedByHand?: (keyof T)[]
}

type Fields = Record<string, unknown>

/**
 * A setting that its user changes on the pages and on the device itself. It knows what the device holds, as far as
 * that answered or accepted: only differences are written, a refused one again and again, and an edit that is not on
 * the device yet outlives a read.
 */
export class SyncedSetting<T> {
  /** Whether the device has told the setting, as it is since the last reset. */
  isKnown = false
  /** Whether it has ever told it. Some devices do not know every setting. */
  wasTold = false
  /** Someone may have changed it at another computer, without a word of the device. */
  mayHaveChanged = false
  /** Fields that were set here and taken by the device. */
  private readonly written = new Set<string>()
  /** A factory reset has set all fields. */
  private wasReset = false
  private held: T | undefined
  /** What the device may still hold instead: nobody has seen yet whether the last writes reached it. */
  private earlier: (T | undefined)[] = []
  /** Fields that were sent without an answer by now: the device may have taken them or not. */
  private unanswered: string[] = []
  private losses = 0
  /** What the record had when someone changed the setting on the device: whoever changes the record later counts more. */
  private seen?: T
  /** What the record had when a factory reset was asked for, which undoes all that. */
  private beforeReset?: T

  constructor(private readonly setting: Setting<T>) {
    this.forget()
  }

  get isEdited(): boolean {
    return this.unanswered.length > 0 || !deepEqual(this.setting.wanted(), this.held)
  }

  /** Whether the device is still to take the setting, or to show that it has. */
  get isUnsaved(): boolean {
    return this.isEdited || (this.earlier.length > 0 && this.isKnown)
  }

  /** The record stands for the device until that is read. */
  forget(): void {
    this.written.clear()
    this.wasReset = false
    this.held = this.copy()
    this.isKnown = false
    this.earlier = []
    this.unanswered = []
    this.seen = undefined
    this.mayHaveChanged = false
    this.beforeReset = undefined
  }

  /** As `forget`, around something that gives the record other values: an edit that the device has not taken stays. */
  forgetAround(restore: () => void): void {
    if (this.beforeReset !== undefined) {
      this.held = this.beforeReset
      this.unanswered = []
    }
    const { held, seen, unanswered } = this
    const edited = this.editedFields.length ? this.copy() : undefined
    restore()
    this.forget()
    this.wasReset = true
    if (edited === undefined) return
    this.held = held
    this.seen = seen
    this.unanswered = unanswered
    this.setting.show(edited)
  }

  expectReset(isExpected: boolean): void {
    this.beforeReset = isExpected ? this.copy() : undefined
    if (isExpected) this.seen = undefined
  }

  /** The record's value goes to the device next, even if that holds it. */
  insist(): void {
    this.unanswered = Object.keys(this.fieldsOf(this.setting.wanted()))
  }

  /** What the device was to get once more won't reach it. A value that it never had stays unsaved. */
  desist(): void {
    this.unanswered = []
    this.earlier = this.earlier.filter(value => !deepEqual(value, this.held))
  }

  /** Someone may have changed the setting on the device: what is chosen here later counts more. */
  noteChange(): void {
    this.seen ??= this.copy()
  }

  /** Someone has changed the setting on the device, or some fields of it, which counts more than what was sent before. */
  yield(names = this.setting.changedByHand as string[] | undefined): void {
    this.seen = this.copy()
    const held = this.fieldsOf(this.held)
    const known = Object.fromEntries((names ?? []).map(name => [name, held[name]]))
    this.earlier = names ? this.earlier.map(value => ({ ...this.fieldsOf(value), ...known }) as T) : []
  }

  /**
   * The device was out of sight. A block is read before the next edit: what was set elsewhere would go back as it was.
   * What is chosen here from now on counts more, also when the device was believed to hold it.
   */
  noteAbsence(): void {
    this.mayHaveChanged = this.isKnown
    this.noteChange()
  }

  /** What was set here, a factory reset included, as the device has it by now. */
  get setHere(): { names: string[]; held: unknown } {
    return { names: this.fieldsThat(name => this.wasReset || this.written.has(name), this.held), held: this.held }
  }

  /** The device was set in another way since: what was set there counts more, field by field. */
  yieldTo({ setHere: { names, held } }: Pick<SyncedSetting<unknown>, 'setHere'>): void {
    const shown = this.copy()
    // After a reset the record may have nothing to tell of it before the device does.
    if (!names.length || shown === undefined || held === undefined) return
    const set = this.withFields(shown, held as T, names)
    this.setting.show(set)
    this.held = this.withFields(this.held ?? set, set, names)
    this.unanswered = this.unanswered.filter(name => !names.includes(name))
    this.earlier = this.earlier.map(value => this.withFields(value ?? set, set, names))
  }

  /** Whether an edit of one field of a block is still to be written. */
  isEditedIn(name: string): boolean {
    return this.unanswered.includes(name) || !this.isSame(name, this.setting.wanted(), this.held)
  }

  /** False when the device does not tell. For a moment after a change it may still tell what was before. */
  async read(isSettled = () => true): Promise<boolean> {
    const told = await this.setting.read().catch(logged())
    if (told === undefined) return false
    this.take(told, isSettled())
    return true
  }

  /** Shows what the device tells, except for edits that it has not taken and for what was lost on its way there. */
  take(told: T, isSettled = true): void {
    const edited = this.editedFields
    const wanted = this.copy()
    const before = this.held
    this.setting.show(told)
    this.held = this.copy()
    const lost = this.fieldsThat(name => !edited.includes(name) && this.isLost(name, before), wanted)
    this.isKnown = true
    this.wasTold = true
    this.mayHaveChanged = false
    this.earlier = []
    this.unanswered = []
    // What was just told is no later choice of the user.
    if (this.seen !== undefined) this.seen = isSettled ? undefined : this.withFields(this.held!, this.seen, edited)
    this.losses = lost.length ? this.losses + 1 : 0
    const isHopeless = this.losses >= MOST_LOSSES
    if (isHopeless) this.losses = 0
    const kept = isHopeless ? edited : [...edited, ...lost]
    // What was told since a reset was asked for is no edit.
    if (this.beforeReset !== undefined) this.beforeReset = this.withFields(this.held!, this.beforeReset, kept)
    if (wanted !== undefined && kept.length) this.setting.show(this.withFields(told, wanted, kept))
    if (isHopeless) tellRefusal()
  }

  /** Writes an edit. By radio nobody knows whether it has arrived before it is read. Answers whether it was sent. */
  async write(isByRadio = false): Promise<boolean> {
    const { isBlock, hasUsualValues } = this.setting
    if (!this.isEdited) return false
    const mustAsk = isBlock && (this.mayHaveChanged || !(hasUsualValues || this.isKnown))
    if (mustAsk && !((await this.read()) && this.isEdited)) return false
    const value = this.copy()
    if (value === undefined) return false
    this.unanswered = this.fieldsThat(name => this.isEditedIn(name), value)
    if (!(await this.setting.write(value).catch(logged(false)))) return false
    if (isByRadio) this.earlier.push(this.held)
    for (const name of this.unanswered) this.written.add(name)
    this.held = value
    this.unanswered = []
    return true
  }

  /** Some devices round: only one that tells what it held before has not heard of the new value. */
  private isLost(name: string, sent: T | undefined): boolean {
    const isOld = !this.isKnown || this.earlier.some(value => this.isSame(name, value, this.held))
    return this.earlier.length > 0 && isOld && !this.isSame(name, sent, this.held)
  }

  private fieldsOf = (value: T | undefined) => (this.setting.isBlock ? (value ?? {}) : { value }) as Fields

  private get editedFields(): string[] {
    const wanted = this.setting.wanted()
    const isLater = (name: string) => this.seen !== undefined && !this.isSame(name, wanted, this.seen)
    return this.fieldsThat(name => this.isEditedIn(name) || isLater(name), wanted)
  }

  private fieldsThat = (test: (name: string) => boolean, value: T | undefined) =>
    Object.keys(this.fieldsOf(value)).filter(test)

  private isSame = (name: string, a: T | undefined, b: T | undefined) =>
    deepEqual(this.fieldsOf(a)[name], this.fieldsOf(b)[name])

  private withFields(told: T, wanted: T, names: string[]): T {
    if (!this.setting.isBlock) return names.length ? wanted : told
    return { ...told, ...Object.fromEntries(names.map(name => [name, this.fieldsOf(wanted)[name]])) }
  }

  private copy = () => structuredClone(this.setting.wanted())
}

/** A setting that stands in one field of the record. */
export const fieldOf = <Part, Name extends keyof Part>(
  part: () => Part,
  name: Name,
  read: () => Promise<Part[Name] | undefined>,
  write: (value: Part[Name]) => Promise<boolean>,
  more: Pick<Setting<unknown>, 'isBlock' | 'hasUsualValues'> = {},
) =>
  new SyncedSetting<Part[Name]>({
    wanted: () => part()[name],
    show: value => void (part()[name] = value),
    read,
    write,
    ...more,
  })
