import { EventSubject } from '@/common/event-subject'
import type { SimulatedDevice, SimulatedInputReport, SimulatedInterface } from '../devices/simulated-device'
import type { UsbPorts } from './usb-ports'

/** A top-level collection of a HID interface, as the operating system lists it. */
export interface ListedCollection {
  path?: string
  vendorId: number
  productId: number
  serialNumber?: string
  product?: string
  /** -1 when the system does not tell. */
  interface: number
  usagePage?: number
  usage?: number
}

export interface OpenedHid {
  on(event: 'data', listener: (report: Uint8Array) => void): unknown
  on(event: 'error', listener: (error: Error) => void): unknown
  write(report: number[]): Promise<unknown>
  sendFeatureReport(report: number[]): Promise<unknown>
  getFeatureReport(reportId: number, length: number): Promise<Uint8Array>
  close(): Promise<void>
}

/** What is used of the node-hid package. */
export interface HidLibrary {
  devicesAsync(): Promise<ListedCollection[]>
  HIDAsync: { open(path: string, options: { nonExclusive: boolean }): Promise<OpenedHid> }
}

const LOOK_AGAIN_MILLISECONDS = 1000

const toInterface = (listed: ListedCollection): SimulatedInterface => ({
  vendorId: listed.vendorId,
  productId: listed.productId,
  usagePage: listed.usagePage ?? 0,
  usage: listed.usage ?? 0,
  interfaceNumber: listed.interface,
  productString: listed.product ?? '',
  reports: [],
})

/** A device that really is plugged in. It is opened when a program first wants something of it. */
class RealDevice implements SimulatedDevice {
  readonly interfaces: SimulatedInterface[]
  readonly inputReports = new EventSubject<SimulatedInputReport>()
  private opened?: Promise<OpenedHid>

  constructor(
    private readonly openHid: () => Promise<OpenedHid>,
    collections: ListedCollection[],
    private readonly hasNumberedReports: boolean,
    private readonly onLost: () => void,
  ) {
    this.interfaces = collections.map(toInterface)
  }

  async sendFeature(_on: number, reportId: number, data: Uint8Array): Promise<void> {
    await (await this.open()).sendFeatureReport([reportId, ...data])
  }

  async getFeature(_on: number, reportId: number, length = 64): Promise<Uint8Array> {
    return (await (await this.open()).getFeatureReport(reportId, length + 1)).subarray(1)
  }

  async write(_on: number, reportId: number, data: Uint8Array): Promise<void> {
    await (await this.open()).write([reportId, ...data])
  }

  close(): void {
    this.opened?.then(hid => hid.close()).catch(() => {})
    this.opened = undefined
  }

  /** One that could not be opened is tried again with the next call. */
  open(): Promise<OpenedHid> {
    this.opened ??= this.openHid().then(
      hid => {
        hid.on('data', report => this.receive(report))
        hid.on('error', this.onLost)
        return hid
      },
      error => {
        this.opened = undefined
        throw error
      },
    )
    return this.opened
  }

  /** The system does not say which collection a report belongs to. */
  private receive(report: Uint8Array): void {
    const reportId = this.hasNumberedReports ? report[0] : 0
    const data = this.hasNumberedReports ? report.subarray(1) : report
    for (const on of this.interfaces.keys()) this.inputReports.next({ on, reportId, data })
  }
}

/** Only collections that share an interface must number their reports; then each report begins with its number. */
const hasNumberedReports = (one: ListedCollection, all: ListedCollection[]) =>
  all.some(
    other =>
      (['vendorId', 'productId', 'serialNumber', 'interface'] as const).every(field => other[field] === one[field]) &&
      (other.usage !== one.usage || other.usagePage !== one.usagePage),
  )

/** By what one opens: some systems list the collections of an interface with one path, others each with its own. */
function groupByPath(listed: ListedCollection[]): Map<string, ListedCollection[]> {
  const groups = new Map<string, ListedCollection[]>()
  for (const collection of listed) {
    const { path, vendorId, productId } = collection
    if (!path) continue
    // Another device may have got the path since the last look.
    const key = [path, vendorId, productId].join(' ')
    groups.set(key, [...(groups.get(key) ?? []), collection])
  }
  return groups
}

const refusal = ({ product }: ListedCollection, { message }: Error) =>
  `${product || 'A HID device'} can't be used: ${message}. Another program may hold it, or you lack the right to use it.`

/**
 * Keeps the HID devices of this machine plugged into the ports, as they come and go. Rejects when they can't be listed;
 * `tell` hears of each that can't be opened: to the page it is one that doesn't answer.
 */
export async function plugInRealDevices(
  ports: UsbPorts,
  { devicesAsync, HIDAsync }: HidLibrary,
  tell: (problem: string) => void,
): Promise<void> {
  const plugged = new Map<string, RealDevice>()

  function remove(key: string): void {
    const device = plugged.get(key)
    if (!device) return
    plugged.delete(key)
    ports.unplug(device)
    device.close()
  }

  async function look(): Promise<void> {
    const listed = await devicesAsync()
    const groups = groupByPath(listed)
    for (const key of plugged.keys()) if (!groups.has(key)) remove(key)
    for (const [key, collections] of groups) {
      if (plugged.has(key)) continue
      let isTold = false
      const refuse = (error: Error) => {
        if (!isTold) tell(refusal(collections[0], error))
        isTold = true
        throw error
      }
      const open = () => HIDAsync.open(collections[0].path!, { nonExclusive: true }).catch(refuse)
      const device = new RealDevice(open, collections, hasNumberedReports(collections[0], listed), () => remove(key))
      plugged.set(key, device)
      ports.plugIn(device)
    }
  }

  const lookAgain = () =>
    setTimeout(
      () =>
        look()
          .catch(() => {})
          .then(lookAgain),
      LOOK_AGAIN_MILLISECONDS,
    )
  await look()
  lookAgain()
}
