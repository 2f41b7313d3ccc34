import type { SyncedSetting } from './synced-setting'

export type AnySetting = Pick<SyncedSetting<unknown>, 'read' | 'write' | 'forget' | 'isEdited' | 'isKnown'>

/** How often a setting is asked for that gets no answer. Some devices do not know it. */
const MOST_ASKS = 3

/** The settings of one device, which are read and written one after another. */
export class SettingGroup {
  /** What is still to be read, and how often it has been asked for in vain. */
  private readonly changed = new Map<AnySetting, number>()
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

  /** What the device's user may have changed on the device; the next pass reads it. */
  markChanged(...settings: AnySetting[]): void {
    for (const setting of settings) this.changed.set(setting, 0)
  }

  /** Answers whether there was something to read. */
  async readChanged(): Promise<boolean> {
    const due = [...this.changed]
    this.changed.clear()
    const unanswered: typeof due = []
    for (const [setting, asks] of due) {
      if (!(await setting.read())) unanswered.push([setting, this.isSilent ? 0 : asks + 1])
    }
    this.isSilent &&= unanswered.length === due.length
    for (const [setting, asks] of unanswered) {
      if (asks < MOST_ASKS && !this.changed.has(setting)) this.changed.set(setting, asks)
    }
    return due.length > 0
  }

  async write(): Promise<void> {
    for (const setting of this.settings) await setting.write()
  }

  forget(): void {
    for (const setting of this.settings) setting.forget()
  }
}
