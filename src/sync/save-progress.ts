import type { DeviceProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { stateChanged, tell } from '@/device/core/subjects'

/** A device may refuse something for a moment: its user hears of it after this time. */
const PATIENCE = 3000
/** A refused edit is tried again within this time. Without another refusal it is on its way again. */
const LONGEST_RETRY = 2500
/** Milliseconds after which the user of a device hears that it does not tell its settings, which stay closed. */
const LONGEST_SILENCE = 10_000
/** How long a device may tell no settings by radio while keys wait to be set: these go first, and little else is asked. */
const LONGEST_EDITING = 30_000

/**
 * Shows in a device's record whether it is still to take something, whether it has refused that for long, and whether it
 * has not told its settings for long.
 */
export class SaveProgress {
  private isSaving = false
  /** Somebody has heard since the last turn that it is saving, and may still show that. */
  private wasSaving = false
  private refusals = 0
  private refusedAt = -Infinity
  private refusedSince?: number
  private silentSince?: number

  constructor(
    private readonly dev: DeviceProtocol,
    private readonly record: DJ,
  ) {}

  /** For whatever tells that the device is saving: that may begin and end within one turn, as when its own light returns. */
  noteSaving(isSaving: boolean): boolean {
    this.wasSaving ||= isSaving
    return isSaving
  }

  /** Called after each turn of the device. */
  update(): void {
    const now = performance.now()
    this.followSilence(now)
    if (this.dev.refusals > this.refusals) this.refusedAt = now
    this.refusals = this.dev.refusals
    const isSaving = this.record.session.isUnsaved()
    const isRefused = isSaving && !this.record.isSleep && now - this.refusedAt < LONGEST_RETRY
    this.refusedSince = isRefused ? (this.refusedSince ?? now) : undefined
    const isRefusing = now - (this.refusedSince ?? now) >= PATIENCE
    const hasChanged = isSaving ? !this.isSaving : this.wasSaving
    this.wasSaving = isSaving
    if (!hasChanged && isRefusing === this.record.isRefusing) return
    this.isSaving = isSaving
    this.record.isRefusing = isRefusing
    stateChanged()
  }

  /** One that sleeps or restarts has a reason of its own. */
  private followSilence(now: number): void {
    const { record } = this
    const isAsked = !record.session.isTold() && !record.isSleep && !record.isBeingReset
    this.silentSince = isAsked ? (this.silentSince ?? now) : undefined
    const isEdited = record.deviceType.connect !== 'usb' && record.edits.size > 0
    const isSilent = now - (this.silentSince ?? now) >= (isEdited ? LONGEST_EDITING : LONGEST_SILENCE)
    if (isSilent === record.isSilent) return
    record.isSilent = isSilent
    if (isSilent) tell('warning', '设备没有响应，正在继续尝试。请检查连接和设备开关，或重新插拔设备')
    stateChanged()
  }
}
