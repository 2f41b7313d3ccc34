import { EventSubject } from '@/common/event-subject'
import { bluetoothCodes } from '@/device/core/link-codes'
import type { SimulatedDevice, SimulatedInputReport, SimulatedInterface } from './simulated-device'

const { COMMAND, ONLINE, OFFLINE, EVENT } = bluetoothCodes

/** The keys, the volume and the commands of a Bluetooth device share one interface, so their reports are numbered. */
const REPORT_ID = 6

/** A device that is reached over Bluetooth: commands, replies, its state and its events all travel as plain reports. */
export class SimulatedBluetoothDevice<Device extends SimulatedDevice> implements SimulatedDevice {
  readonly interfaces: readonly SimulatedInterface[]
  readonly inputReports = new EventSubject<SimulatedInputReport>()
  battery = 80
  /** Milliseconds until a reply arrives, or nothing for a device that never answers. */
  replyTime: number | undefined = 20
  private isAsleep = false

  constructor(
    readonly device: Device,
    productId: number,
  ) {
    const { vendorId, productString } = device.interfaces[0]
    const place = { usage: 0x0202, usagePage: 0xff55, interfaceNumber: -1 }
    this.interfaces = [
      {
        vendorId,
        productId,
        productString,
        ...place,
        reports: [{ reportId: REPORT_ID, reportCount: 65, type: 'out-input' }],
      },
    ]
    device.inputReports.subscribe(({ data }) => this.send(EVENT, ...data))
  }

  powerOn(): void {
    this.device.dropParts?.()
  }

  /** The device falls asleep or wakes up, and mostly says so. */
  sleep(isAsleep: boolean, isTold = true): void {
    this.isAsleep = isAsleep
    if (isTold) this.tellState()
  }

  async write(_on: number, _reportId: number, [kind, ...command]: Uint8Array): Promise<void> {
    if (kind === ONLINE) return this.tellState()
    if (kind !== COMMAND || this.isAsleep) return
    const reply = await this.ask(Uint8Array.from(command))
    if (reply && this.replyTime !== undefined) setTimeout(() => this.send(COMMAND, ...reply), this.replyTime)
  }

  showColours(colours: number[]): void {
    if (!this.isAsleep) this.device.showColours?.(colours)
  }

  async sendFeature(): Promise<void> {
    throw new Error('The interface has no feature reports')
  }

  async getFeature(): Promise<Uint8Array> {
    throw new Error('The interface has no feature reports')
  }

  /** The system has taken the report by then: of what the device refuses there is simply no reply. */
  private async ask(command: Uint8Array): Promise<Uint8Array | undefined> {
    try {
      await this.device.sendFeature(0, 0, command)
      return await this.device.getFeature(0, 0)
    } catch {
      return undefined
    }
  }

  private tellState(): void {
    if (this.isAsleep) this.send(OFFLINE)
    else this.send(ONLINE, this.battery)
  }

  private send(...frame: number[]): void {
    this.inputReports.next({ on: 0, reportId: REPORT_ID, data: Uint8Array.from(frame) })
  }
}
