import { deepEqual } from '@/device/core/deep-equal'
import type { MouseButtons } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { RecoilTable } from '@/device/core/mouse-settings'
import { stateChanged, tell } from '@/device/core/subjects'
import { RECOIL_TABLES, recoilTablesOf, removeRecoilTables, storeRecoilTables } from '@/store/recoil-table-cache'
import { asEvent } from './page-job'

/** Keeps the recoil tables of a mouse in step with its record. */
export class RecoilTables {
  /** What the mouse told or accepted. */
  private held: RecoilTable[] = []
  /** Tables that a page wants written whatever is known of the mouse. */
  private readonly requested = new Set<number>()

  constructor(
    private readonly dev: MouseButtons,
    private readonly dj: DJ,
  ) {}

  get isEdited(): boolean {
    return this.mouse.枪械信息.some(table => !this.isHeld(table))
  }

  /** A mouse that does not tell all its tables is asked once more, and then its user is told. */
  async load(): Promise<void> {
    const known = recoilTablesOf(this.dev.deviceType.id)
    if (known) this.show(known)
    else if (!(await this.read())) this.mouse.读取所有枪械信息事件 = 'start_开始调用'
  }

  forget(): void {
    removeRecoilTables(this.dev.deviceType.id)
  }

  async serve(): Promise<void> {
    await this.writeEdited()
    if (this.mouse.读取所有枪械信息事件 !== 'start_开始调用') return
    await asEvent(this.mouse, '读取所有枪械信息事件', async () => {
      if (!(await this.read())) tell('error', '枪械数据读取失败')
    })
  }

  private get mouse() {
    return this.dj.鼠标设置
  }

  private isHeld = ({ index, values }: RecoilTable) =>
    !this.requested.has(index) && deepEqual(values, this.held[index].values)

  private show(tables: RecoilTable[]): void {
    this.held = tables
    this.mouse.枪械信息 = structuredClone(tables)
  }

  private async read(): Promise<boolean> {
    const tables: RecoilTable[] = []
    for (let index = 0; index < RECOIL_TABLES; index++) {
      const values = await this.dev.getGun(index).catch(() => undefined)
      if (!values) return false
      tables.push({ index, values })
    }
    storeRecoilTables(this.dev.deviceType.id, tables)
    this.show(tables)
    return true
  }

  /** A page can save several tables before the next pass, though it names only the last. */
  private async writeEdited(): Promise<void> {
    const request = this.mouse.state_同步枪械信息到设备
    const isRequested = request.事件 === 'start_开始调用'
    if (isRequested) {
      request.事件 = 'ing_调用中'
      this.requested.add(request.gunIndex)
    }
    for (const table of this.mouse.枪械信息) if (!this.isHeld(table)) await this.write(structuredClone(table))
    if (!isRequested) return
    request.事件 = 'none_调用结束'
    stateChanged()
  }

  private async write(table: RecoilTable): Promise<void> {
    if (!(await this.dev.setGun(table.values, table.index).catch(() => false))) return
    this.requested.delete(table.index)
    this.held = this.held.with(table.index, table)
    storeRecoilTables(this.dev.deviceType.id, this.held)
  }
}
