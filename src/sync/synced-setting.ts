import { deepEqual } from '@/device/core/deep-equal'

interface Setting<T> {
  /** The setting as the record has it; nothing when the device can't be told. */
  wanted(): T | undefined
  show(value: T): void
  read(): Promise<T | undefined>
  write(value: T): Promise<boolean>
  /** Several settings that travel together: what was not edited must go back as the device has it. */
  isBlock?: boolean
}

/** A block as the device tells it, with the fields that were edited since it was known. */
function withEdits<T>(told: T, wanted: T, held: T | undefined): T {
  const isEdited = ([name, value]: [string, unknown]) => !deepEqual(value, held?.[name as keyof T])
  return { ...told, ...Object.fromEntries(Object.entries(wanted as object).filter(isEdited)) }
}

/**
 * A setting that its user changes on the pages and on the device itself. It knows what the device holds, as far as
 * that answered or accepted: only differences are written, a refused one again and again, and an edit that is not on
 * the device yet outlives a read.
 */
export class SyncedSetting<T> {
  /** Whether the device has told the setting. */
  isKnown = false
  private held: T | undefined

  constructor(private readonly setting: Setting<T>) {
    this.forget()
  }

  get isEdited(): boolean {
    return !deepEqual(this.setting.wanted(), this.held)
  }

  /** The record stands for the device until that is read. */
  forget(): void {
    this.held = this.copy()
    this.isKnown = false
  }

  /** False when the device does not tell. */
  async read(): Promise<boolean> {
    const told = await this.setting.read().catch(() => undefined)
    if (told === undefined) return false
    const edited = this.isEdited ? this.copy() : undefined
    const before = this.held
    this.setting.show(told)
    this.held = this.copy()
    this.isKnown = true
    if (edited !== undefined) this.setting.show(this.setting.isBlock ? withEdits(told, edited, before) : edited)
    return true
  }

  async write(): Promise<void> {
    if (!this.isEdited) return
    if (this.setting.isBlock && !this.isKnown && !(await this.read())) return
    const value = this.copy()
    if (value !== undefined && (await this.setting.write(value).catch(() => false))) this.held = value
  }

  private copy = () => structuredClone(this.setting.wanted())
}

/** A setting that stands in one field of the record. */
export const fieldOf = <Part, Name extends keyof Part>(
  part: () => Part,
  name: Name,
  read: () => Promise<Part[Name] | undefined>,
  write: (value: Part[Name]) => Promise<boolean>,
) =>
  new SyncedSetting<Part[Name]>({
    wanted: () => part()[name],
    show: value => void (part()[name] = value),
    read,
    write,
  })
