import type { MouseButtons } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { RecoilTable } from '@/device/core/mouse-settings'
import { stateChanged, tell } from '@/device/core/subjects'
import { RECOIL_TABLES, recoilTablesOf, removeRecoilTables, storeRecoilTables } from '@/store/mouse/recoil-table-cache'
import { SettingGroup } from '../settings/setting-group'
import { SyncedSetting } from '../settings/synced-setting'

/** How often, and for how many milliseconds, a table is asked for before its user hears that the mouse does not tell it. */
const MOST_ASKS = 3
const LONGEST_WAIT = 10_000

/** Keeps the recoil tables of a mouse in step with its record. */
export class RecoilTables {
  private readonly tables: SyncedSetting<number[]>[]
  private readonly group: SettingGroup
  /** What the mouse told or accepted. */
  private held: number[][] = []
  /** Told so far, while all are read; nothing in place of one that was written since. */
  private told?: (number[] | undefined)[]
  private misses = 0
  private missedSince = 0

  constructor(
    private readonly dev: MouseButtons,
    private readonly dj: DJ,
  ) {
    this.tables = Array.from({ length: RECOIL_TABLES }, (_, index) => this.tableAt(index))
    this.group = new SettingGroup(this.tables, dj, dev)
    // They may have been changed elsewhere since the last visit, or be those of another mouse: there to be seen, no more.
    this.assume(recoilTablesOf(dev.deviceType.id))
  }

  get isUnsaved(): boolean {
    return this.group.isUnsaved
  }

  yieldTo(later: RecoilTables): void {
    this.group.yieldTo(later.group)
    // What was told before may be out of date.
    if (this.told) this.readAll()
  }

  expectReset = (isExpected: boolean) => this.group.expectReset(isExpected)

  /** After a reset, what was written before does not count any more. */
  forget(): void {
    this.held = []
    removeRecoilTables(this.dev.deviceType.id)
    this.group.forget()
  }

  /** Reads one of the tables that are unknown or in doubt. False when none is left or the mouse does not tell it. */
  async readNext(): Promise<boolean> {
    if (!this.told) return this.mouse.枪械信息.length > 0 && this.group.readBack()
    const values = await this.dev.getGun(this.told.length)
    if (values) {
      this.misses = 0
      this.told.push(values)
      if (this.told.length === RECOIL_TABLES) this.show(this.told)
    } else if (this.isHopeless()) {
      tell('error', '枪械数据读取失败')
      // What the mouse has not told since it came, or since it was reset, is not its own.
      if (!this.tables.every(({ isKnown }) => isKnown)) this.assume()
      this.endReading()
    }
    return values !== undefined
  }

  private isHopeless(): boolean {
    if (!this.misses++) this.missedSince = performance.now()
    return this.misses >= MOST_ASKS && performance.now() - this.missedSince >= LONGEST_WAIT
  }

  /** A page can save several tables before the next pass, though it names only the last. */
  async serve(): Promise<void> {
    const request = this.mouse.state_同步枪械信息到设备
    const isRequested = request.事件 === 'start_开始调用'
    if (isRequested) {
      request.事件 = 'ing_调用中'
      this.tables[request.gunIndex]?.insist()
    }
    await this.group.write()
    if (isRequested) request.事件 = 'none_调用结束'
    if (this.mouse.读取所有枪械信息事件 === 'start_开始调用') this.readAll()
    else if (!isRequested) return
    stateChanged()
  }

  private assume(tables: RecoilTable[] = []): void {
    this.mouse.枪械信息 = tables
    for (const table of this.tables) table.forget()
  }

  private get mouse() {
    return this.dj.鼠标设置
  }

  private tableAt = (index: number) =>
    new SyncedSetting<number[]>({
      wanted: () => this.mouse.枪械信息[index]?.values,
      show: values => void (this.mouse.枪械信息[index].values = values),
      read: async () => {
        const values = await this.dev.getGun(index)
        if (values) this.keep(index, values)
        return values
      },
      write: async values => {
        const isAccepted = await this.dev.setGun(values, index)
        if (isAccepted) this.keep(index, values)
        if (isAccepted && this.told && index < this.told.length) this.told[index] = undefined
        return isAccepted
      },
    })

  private keep(index: number, values: number[]): void {
    this.held[index] = [...values]
    const tables = Array.from(this.held, (each, place) => ({ index: place, values: each }))
    storeRecoilTables(this.dev.deviceType.id, tables)
  }

  /** The event closes the pages' editor. */
  readAll(): void {
    this.mouse.读取所有枪械信息事件 = 'ing_调用中'
    this.told = []
    this.misses = 0
  }

  private show(told: (number[] | undefined)[]): void {
    if (!this.mouse.枪械信息.length)
      this.mouse.枪械信息 = told.map((values = [], index) => ({ index, values: [...values] }))
    for (const [index, values] of told.entries()) {
      if (!values) continue
      this.tables[index].take([...values])
      this.keep(index, values)
    }
    this.endReading()
  }

  private endReading(): void {
    this.told = undefined
    this.mouse.读取所有枪械信息事件 = 'none_调用结束'
    stateChanged()
  }
}
