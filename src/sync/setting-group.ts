import { VENDOR_DEBOUNCE } from '@/device/link/vendor-reports'
import type { SyncedSetting } from './synced-setting'

export type AnySetting = Pick<SyncedSetting<unknown>, 'read' | 'write' | 'forget' | 'isEdited' | 'isKnown'>

/** How often a setting is asked for that was never told. Some devices do not know it. */
const MOST_ASKS = 3

/** The settings of one device, which are read and written one after another. */
export class SettingGroup {
  /** What is still to be read, and how often it has been asked for in vain. */
  private readonly changed = new Map<AnySetting, number>()
  /** What the device's user has changed on it, and when it tells that: for a moment it may still tell what was before. */
  private readonly reported: AnySetting[] = []
  private readyAt = 0
  /** The device answers nothing at all, so silence says nothing about a single setting. */
  private isSilent = false

  constructor(private readonly settings: readonly AnySetting[]) {}

  get isEdited(): boolean {
    return this.settings.some(setting => setting.isEdited)
  }

  /** A lost reply is no reason to show wrong settings for good: the next passes ask again. */
  async read(settings = this.settings): Promise<void> {
    this.markChanged(...settings)
    this.isSilent = settings.length > 1
    await this.readChanged()
  }

  /** The device's user has just changed something on it. Nothing may be written before it was read: that would undo it. */
  follow(settings: AnySetting[], readyIn = VENDOR_DEBOUNCE): void {
    this.reported.push(...settings)
    this.readyAt = Math.max(this.readyAt, performance.now() + readyIn)
  }

  get isSettled(): boolean {
    return !this.reported.length
  }

  /** What may have changed on the device; the next pass reads it. */
  markChanged(...settings: AnySetting[]): void {
    for (const setting of settings) this.changed.set(setting, 0)
  }

  /** Answers whether there was something to read. */
  async readChanged(): Promise<boolean> {
    if (performance.now() >= this.readyAt) this.markChanged(...this.reported.splice(0))
    const due = [...this.changed]
    this.changed.clear()
    const unanswered: typeof due = []
    for (const [setting, asks] of due) {
      if (!(await setting.read())) unanswered.push([setting, this.isSilent ? 0 : asks + 1])
    }
    this.isSilent &&= unanswered.length === due.length
    for (const [setting, asks] of unanswered) {
      if ((setting.isKnown || asks < MOST_ASKS) && !this.changed.has(setting)) this.changed.set(setting, asks)
    }
    return due.length > 0
  }

  async write(): Promise<void> {
    for (const setting of this.settings) if (this.isSettled) await setting.write()
  }

  forget(): void {
    for (const setting of this.settings) setting.forget()
  }
}
