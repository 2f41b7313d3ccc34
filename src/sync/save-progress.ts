import type { DeviceProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { stateChanged } from '@/device/core/subjects'

/** A device may refuse something for a moment: its user hears of it after this time. */
const PATIENCE = 3000
/** A refused edit is tried again within this time. Without another refusal it is on its way again. */
const LONGEST_RETRY = 2500

/** Shows in a device's record whether it is still to take something, and whether it has refused that for long. */
export class SaveProgress {
  private isSaving = false
  private refusals = 0
  private refusedAt = -Infinity
  private refusedSince?: number

  constructor(
    private readonly dev: DeviceProtocol,
    private readonly record: DJ,
  ) {}

  /** Called after each turn of the device. */
  update(): void {
    const now = performance.now()
    if (this.dev.refusals > this.refusals) this.refusedAt = now
    this.refusals = this.dev.refusals
    const isSaving = this.record.isUnsaved()
    const isRefused = isSaving && !this.record.isSleep && now - this.refusedAt < LONGEST_RETRY
    this.refusedSince = isRefused ? (this.refusedSince ?? now) : undefined
    const isRefusing = now - (this.refusedSince ?? now) >= PATIENCE
    if (isSaving === this.isSaving && isRefusing === this.record.isRefusing) return
    this.isSaving = isSaving
    this.record.isRefusing = isRefusing
    stateChanged()
  }
}
