import type { EventSubject } from '@/common/event-subject'
import type { ReportSpec } from '@/device/core/hid-types'
import type { ScreenMemory } from './simulated-screen'

/** One HID interface of a simulated device, as an operating system lists it. */
export interface SimulatedInterface {
  vendorId: number
  productId: number
  usage: number
  usagePage: number
  interfaceNumber: number
  productString: string
  reports: ReportSpec[]
}

export interface SimulatedInputReport {
  /** Index into the device's `interfaces`. */
  on: number
  reportId: number
  data: Uint8Array
}

/**
 * What a firmware object offers to its adapters. `on` is an index into `interfaces`; data never carries the report id.
 * A rejected promise is what a program gets when the device refuses a report; a device that is busy or stuck answers late.
 */
export interface SimulatedDevice {
  /** They may be others after each restart. */
  readonly interfaces: readonly SimulatedInterface[]
  /** By it browsers know the device again once it is back; few have one. */
  readonly serialNumber?: string
  readonly inputReports: EventSubject<SimulatedInputReport>
  /** The device leaves the bus by itself and comes back a moment later. */
  readonly restarts?: EventSubject<void>
  powerOn?(): void
  /** The link to it broke: nothing comes of long writes whose last part is missing. */
  dropParts?(): void
  /** A program begins to use it. Rejects when the system doesn't let it, or another program holds the device. */
  open?(): Promise<unknown>
  sendFeature(on: number, reportId: number, data: Uint8Array): Promise<void>
  /** `length` is what the asking program has room for. */
  getFeature(on: number, reportId: number, length?: number): Promise<Uint8Array>
  write(on: number, reportId: number, data: Uint8Array): Promise<void>
  /** The IoT manager sends colours for its keys, which disturb no other program's commands. */
  showColours?(colours: number[]): void
}

/** What a simulated device keeps without power. `load` answers nothing when the device is new. */
export interface SimulatedFlash {
  load(): string | undefined
  save(content: string): void
  /** Of its small screen. */
  screen?: ScreenMemory
}
