import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { ExchangeQueue } from './exchange-queue'
import type { HidDeviceHandle } from './hid-device-handle'
import type { LateAnswers } from './late-answers'

/** How frames reach a device and its replies come back, and how one learns whether it is awake. */
export interface DeviceLink {
  /** Milliseconds before a command, and before its reply is fetched, for those who ask for no others. */
  readonly sendTime: number
  readonly readTime: number
  /** How many reports a receiver has not taken so far; the owner counts those of its own interface. */
  readonly refusals: number
  /** None by cable, where any answer may belong to another question: other programs may ask as well. */
  readonly lateAnswers?: LateAnswers
  send(frame: Uint8Array, delay: number): Promise<boolean>
  read(delay: number): Promise<Uint8Array | undefined>
  /** Sends a command and reads its reply. */
  ask(frame: Uint8Array, sendDelay: number, readDelay: number): Promise<Uint8Array | undefined>
  /** Has the device tell its state, and leaves it the time for that. */
  checkStatus(): Promise<void>
  /** For whoever has something for the device: it may then be awake to the pages also while their window is hidden. */
  isAwake(): Promise<boolean>
  startPolls(): void
  stopPolls(): void
  /** No polls until they are released, whoever starts them. */
  holdPolls(): void
  releasePolls(): void
  /** The window is hidden: to the pages the device sleeps, whatever it tells, until the window is shown. */
  hide(): void
  show(): void
  end(): void
}

/** The device object that a link serves, with the interface that the system opened for it. */
export interface LinkOwner extends HidDeviceHandle {
  readonly deviceType: DeviceDescriptor
  /** Ties the device's own events to it. */
  readonly UNIQUE_KEY: string
  readonly queue: ExchangeQueue
  /** Whoever sleeps no longer tells its battery. */
  setStatus(isOnline: boolean, battery?: number): void
}
