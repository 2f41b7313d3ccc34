import type { SyncedSetting } from './synced-setting'

export type AnySetting = Pick<SyncedSetting<unknown>, 'read' | 'write' | 'forget' | 'isEdited'>

/** The settings of one device, which are read and written one after another. */
export class SettingGroup {
  /** What the device's user may have changed on the device; the next pass reads it. */
  private readonly changed = new Set<AnySetting>()

  constructor(private readonly settings: readonly AnySetting[]) {}

  get isEdited(): boolean {
    return this.settings.some(setting => setting.isEdited)
  }

  /** A lost reply is no reason to show wrong settings for good: the next pass asks once more. */
  async read(settings = this.settings): Promise<void> {
    for (const setting of settings) if (!(await setting.read())) this.changed.add(setting)
  }

  markChanged(...settings: AnySetting[]): void {
    for (const setting of settings) this.changed.add(setting)
  }

  /** Answers whether there was something to read. */
  async readChanged(): Promise<boolean> {
    const due = [...this.changed]
    for (const setting of due) {
      this.changed.delete(setting)
      await setting.read()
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
