import type { DeviceProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { VendorEvent } from '@/device/core/subjects'
import type { SaveProgress } from './save-progress'

/** Who has reset a device to its factory settings: the application, or its user on the device. */
export type ResetReason = 'reset' | 'reported reset'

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
  /**
   * The device was out of sight, and may have been used at another computer. Asks for what every write relies on. Few
   * questions: by radio each takes a third of a second, and devices sleep every few minutes.
   */
  UpLight?(): Promise<void>
  /** A factory reset is asked for, or the device has refused it: only what is edited after it is to stay. */
  expectReset?(isExpected: boolean): void
  /** Whether the device no longer has what was set on it. It was reset by hand, or a neighbour was. Nothing when it does not tell. */
  wasReset?(): Promise<boolean | undefined>
  /** All that is known may be out of date: its user has reset this device, or a neighbour. It is compared at leisure. */
  doubt?(): void
  /** The device was reset: what was known of it no longer counts, and it is about to be read anew. */
  forget?(reason: ResetReason): void
  /** Hears what happens on the device, from before it is read until it is gone. */
  ___vendorSubscribe?: (event: VendorEvent) => void
  /** Whether the record holds something that the device is still to take. */
  isUnsaved?(): boolean
  /** Whether the record holds the device's own settings, once it was read for the first time. */
  isTold?(): boolean
  /**
   * The device was used in another way since, where `later` served it. What was set there later counts more than what waits
   * here, and all that is known here is in doubt.
   */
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
  /** It was asleep, or was reached in another way, and is to be looked at once it is awake. */
  hasBeenAway?: boolean
  /** Its turn in the session loop goes on. */
  isServed?: boolean
  /** More of it is to be read at leisure. */
  isReading?: boolean
}
