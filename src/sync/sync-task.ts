import type { DeviceProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { VendorEvent } from '@/device/core/subjects'
import type { SaveProgress } from './save-progress'

/**
 * Why a device is read anew: its page asks for it, the application has reset it to its factory settings, or its user
 * did so on the device. The event for the last one may also stem from its twin or from another device behind its receiver.
 */
export type RereadReason = 'request' | 'reset' | 'reported reset'

/** Carries one concern of a device between its record and the device. */
export interface SyncTask {
  /**
   * Reads the device into the record; once after it connected, and again when everything is re-read. False when it
   * answers nothing at all.
   */
  writeToAppState?(): Promise<boolean | void>
  /** What was refused while it read is not asked for on later passes. */
  readonly readsOnce?: boolean
  /** Writes what differs from what the device is known to hold; on every pass of the session loop. */
  writeToDevice(): Promise<void>
  /**
   * Reads a piece of what is long and not in view. After one that was read the next pass follows at once, so that an
   * edit waits for no more than a piece.
   */
  readOn?(): Promise<boolean>
  /** Reads what a device behind a receiver may have changed while another one was in use. */
  UpLight?(): Promise<void>
  /** A factory reset is asked for, or the device has refused it: only what is edited after it is to stay. */
  expectReset?(isExpected: boolean): void
  /** What was known of the device no longer counts: it is about to be read anew. */
  forget?(reason: RereadReason): void
  /** Hears what happens on the device, from before it is read until it is gone. */
  ___vendorSubscribe?: (event: VendorEvent) => void
  /** Whether the record holds something that the device is still to take. */
  isUnsaved?(): boolean
  /** Whether the record holds the device's own settings, once it was read for the first time. */
  isTold?(): boolean
  /** The same task of the same device, reached in another way, has written since: that counts more than what waits here. */
  yieldTo?(later: SyncTask): void
  /** The device is gone for good: what it never took is lost. */
  giveUp?(): void
}

export interface DeviceSession {
  dev: DeviceProtocol
  record: DJ
  tasks: SyncTask[]
  progress: SaveProgress
  /** It was read for the first time, however much it has refused. */
  isRead?: boolean
  /** When it came, and when it was last seen awake. */
  readonly since: number
  awakeAt?: number
  /** The device is to be read again once it is awake. */
  isOutdated?: boolean
  /** Its turn in the session loop goes on. */
  isServed?: boolean
  /** More of it is to be read at leisure. */
  isReading?: boolean
}
