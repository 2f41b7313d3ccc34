import type { DeviceProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { VendorEvent } from '@/device/core/subjects'

/** Carries one concern of a device between its record and the device. */
export interface SyncTask {
  /** Reads the device into the record; once after it connected, and again when everything is re-read. */
  writeToAppState(): Promise<void>
  /** Writes what differs from what the device is known to hold; on every pass of the session loop. */
  writeToDevice(): Promise<void>
  /** Reads what a device behind a receiver may have changed while another one was in use. */
  UpLight?(): Promise<void>
  /** What was known of the device no longer counts, because it is read anew or was reset to its factory settings. */
  forget?(wasReset: boolean): void
  /** The task's handler of device events, kept so that it can be unsubscribed. */
  ___vendorSubscribe?: (event: VendorEvent) => void
  /** The device is gone for good; edits that it never took are given up. */
  giveUp?(): void
}

export interface DeviceSession {
  dev: DeviceProtocol
  record: DJ
  tasks: SyncTask[]
}
