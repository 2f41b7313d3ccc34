import { foreign } from '@/common/foreign-text'
import type { DJ } from '@/device/core/device-state-model'
import type { PendingEdit } from '@/device/core/edit-list'
import { deepEqual } from '@/common/deep-equal'
import { logged } from '@/common/logged'
import { tell, type VendorEvent } from '@/device/core/subjects'

/** "impossible": no device of this model could ever take the edit. */
export type EditOutcome = 'done' | 'refused' | 'impossible'

/** How often a value is written that gets lost on its way. */
export const MOST_LOSSES = 3
/** Passes after which an edit that the device keeps refusing is given up. */
const MOST_TRIES = 10
/** Between two tries in milliseconds: each click begins a pass, and must not use one up. */
const RETRY = 900

const isConfiguration = ({ type }: PendingEdit) => type === '配置修改' || type === 'fn配置修改'

/** Says which layer has got a saved configuration: its user waits for that, and may look at another one. */
function tellHeld({ type, profile, fnLayer }: PendingEdit): void {
  const [name, index] = type === '配置修改' ? (['板载', profile] as const) : (['fn板载', fnLayer] as const)
  tell('success', ['写入成功', '：', name, ' ', foreign(`${index + 1}`)])
}

/** A factory reset is asked for: nothing is to be written before it. */
export const isResetWanted = ({ 恢复默认状态事件 }: DJ) => 恢复默认状态事件 === 'start_开始调用'

/** Whether its user has just reset a device on itself: this one, or a neighbour whose events look the same. */
export const isResetByHand = (dj: DJ, { announced }: VendorEvent) =>
  announced === '重置' && dj.恢复默认状态事件 !== 'ing_调用中'

/** Its user has asked to see what it holds, and waits for that. */
export const isBeingReread = ({ 读取设备状态事件 }: DJ) => 读取设备状态事件 === 'ing_调用中'

export const tellRefusal = () => tell('error', '设备未接受此修改，已恢复原设置')

/** Nobody is to hear of its success as well. */
export function tellFailedReset(dj: DJ): void {
  dj.whenReset = undefined
  tell('error', '设备未恢复出厂设置，请重试')
}

/** Brings the key edits of a record to its device in their order. A refused one is tried again on the next pass. */
export class EditService {
  private readonly refusals = new Map<PendingEdit, number>()
  private loss: EditOutcome = 'done'
  private retryAt = 0
  /** Saved configurations that were written. Their user is still to hear that the device holds them. */
  private applied: PendingEdit[] = []

  constructor(
    private readonly dj: DJ,
    private readonly write: (edit: PendingEdit) => Promise<EditOutcome>,
    /** Whether the device holds a saved configuration as a whole, its polling rate included. */
    private readonly isHeld: (edit: PendingEdit) => boolean,
  ) {}

  private get edits() {
    return this.dj.edits
  }

  /**
   * Answers why edits were given up, once none waits any more: the record then shows what the device does not hold,
   * and what still waits would stand there only.
   */
  async serve(): Promise<EditOutcome> {
    const isRetrying = performance.now() >= this.retryAt
    for (const edit of this.edits.takeAll()) {
      // What is written now would be gone with a reset that its user wants by now.
      if (isResetWanted(this.dj) || (this.refusals.has(edit) && !isRetrying)) {
        this.edits.putBack(edit)
        continue
      }
      // An error in one edit must not hold up those behind it.
      const outcome = await this.write(edit).catch(logged<EditOutcome>('refused'))
      const isHopeless = outcome === 'impossible' || (outcome === 'refused' && this.countRefusal(edit) >= MOST_TRIES)
      if (outcome === 'refused' && !isHopeless) this.edits.putBack(edit)
      else this.finish(edit)
      if (outcome === 'done' && isConfiguration(edit)) {
        this.applied = [...this.applied.filter(other => !deepEqual(other, edit)), edit]
        this.tellHeld()
      }
      if (isHopeless && this.loss !== 'refused') this.loss = outcome
    }
    if (this.edits.size) return 'done'
    const { loss } = this
    this.loss = 'done'
    return loss
  }

  clear(): void {
    this.edits.clear()
    this.refusals.clear()
    this.loss = 'done'
    this.forgetApplied()
  }

  get isConfirming(): boolean {
    return this.applied.length > 0
  }

  /** To be called again when the device has taken, or shown, more. */
  tellHeld(): void {
    // What got lost waits to be written again.
    const held = this.applied.filter(edit => !this.edits.holdsChanges && this.isHeld(edit))
    this.applied = this.applied.filter(edit => !held.includes(edit))
    held.forEach(tellHeld)
  }

  /** The device was reset or changed by hand, or is gone. */
  forgetApplied(): void {
    this.applied = []
  }

  /** Nobody is to hear of a success as well. */
  tellRefusal = (): void => {
    this.forgetApplied()
    tellRefusal()
  }

  /** A device that sleeps refuses nothing: what is for it waits until it wakes. */
  private countRefusal(edit: PendingEdit): number {
    const refusals = (this.refusals.get(edit) ?? 0) + Number(!this.dj.isSleep)
    this.refusals.set(edit, refusals)
    this.retryAt = performance.now() + RETRY
    return refusals
  }

  private finish(edit: PendingEdit): void {
    this.refusals.delete(edit)
    this.edits.remove(edit)
  }
}
