import { Ending } from '@/common/ending'
import { EventSubject } from '@/common/event-subject'
import type { ReportSpec } from '@/device/core/hid-types'
import type { SimulatedDevice, SimulatedInputReport, SimulatedInterface } from '../devices/simulated-device'

/** An interface of a plugged device, with the text key that names it while it is attached. */
export interface AttachedInterface extends SimulatedInterface {
  path: string
  /** All interfaces of a device share it. */
  port: string
  serialNumber?: string
}

interface Socket {
  device: SimulatedDevice
  interfaces: AttachedInterface[]
  forward: (report: SimulatedInputReport) => void
  /** Comes when the device is pulled out, for what is under way. */
  pull: Ending<never>
  restart: () => void
}

/** Milliseconds that a restarting device is away. */
const RESTART_TIME = 500

/** The strictest systems pass on only reports that an interface has, whole. Those of a real device are not known here. */
function checkReport({ reports }: SimulatedInterface, types: string[], reportId: number, length?: number): void {
  const fits = ({ reportCount = 64, ...report }: ReportSpec) =>
    report.reportId === reportId && types.includes(report.type) && [reportCount, undefined].includes(length)
  if (reports.length && !reports.some(fits)) throw new Error('The interface has no such report')
}

/** The USB ports of the machine that is simulated. Every way to the devices leads through them, and a pull ends what is under way. */
export class UsbPorts {
  readonly changes = new EventSubject<{ type: 'connect' | 'disconnect'; interfaces: AttachedInterface[] }>()
  readonly inputReports = new EventSubject<{ path: string; reportId: number; data: Uint8Array }>()

  private readonly sockets = new Map<SimulatedDevice, Socket>()
  /** Devices in the order of their first plugging: one that returns gets its old paths again. */
  private readonly known: SimulatedDevice[] = []
  private readonly restarting = new Map<SimulatedDevice, ReturnType<typeof setTimeout>>()

  get interfaces(): AttachedInterface[] {
    return [...this.sockets.values()].flatMap(socket => socket.interfaces)
  }

  plugIn(device: SimulatedDevice): void {
    if (this.sockets.has(device)) return
    if (!this.known.includes(device)) this.known.push(device)
    device.powerOn?.()
    const port = `usb-${this.known.indexOf(device) + 1}`
    const { serialNumber } = device
    const interfaces = device.interfaces.map((face, on) => ({ ...face, path: `${port}-${on}`, port, serialNumber }))
    const forward = ({ on, reportId, data }: SimulatedInputReport) =>
      this.inputReports.next({ path: interfaces[on].path, reportId, data })
    device.inputReports.subscribe(forward)
    const restart = () => this.restart(device)
    device.restarts?.subscribe(restart)
    const pull = new Ending<never>(() => Promise.reject(new Error('The device was unplugged')))
    this.sockets.set(device, { device, interfaces, forward, pull, restart })
    this.changes.next({ type: 'connect', interfaces })
  }

  unplug(device: SimulatedDevice): void {
    clearTimeout(this.restarting.get(device))
    const socket = this.sockets.get(device)
    if (!socket) return
    this.sockets.delete(device)
    device.inputReports.unsubscribe(socket.forward)
    device.restarts?.unsubscribe(socket.restart)
    socket.pull.come()
    // A keyboard goes on by radio, whose next write would complete what the cable has left half done.
    device.dropParts?.()
    this.changes.next({ type: 'disconnect', interfaces: socket.interfaces })
  }

  async open(path: string): Promise<void> {
    await this.exchange(path, async device => device.open?.())
  }

  sendFeature(path: string, reportId: number, data: Uint8Array): Promise<void> {
    return this.exchange(path, async (device, on) => {
      checkReport(device.interfaces[on], ['feature', 'all'], reportId, data.length)
      await device.sendFeature(on, reportId, data)
    })
  }

  getFeature(path: string, reportId: number, length?: number): Promise<Uint8Array> {
    return this.exchange(path, async (device, on) => {
      checkReport(device.interfaces[on], ['feature', 'all'], reportId, length)
      return device.getFeature(on, reportId, length)
    })
  }

  write(path: string, reportId: number, data: Uint8Array): Promise<void> {
    return this.exchange(path, async (device, on) => {
      checkReport(device.interfaces[on], ['output', 'out-input', 'all'], reportId, data.length)
      await device.write(on, reportId, data)
    })
  }

  showColours(path: string, colours: number[]): void {
    for (const { device, interfaces } of this.sockets.values()) {
      if (interfaces.some(face => face.path === path)) device.showColours?.(colours)
    }
  }

  private restart(device: SimulatedDevice): void {
    if (!this.sockets.has(device)) return
    this.unplug(device)
    this.restarting.set(
      device,
      setTimeout(() => this.plugIn(device), RESTART_TIME),
    )
  }

  private exchange<T>(path: string, run: (device: SimulatedDevice, on: number) => Promise<T>): Promise<T> {
    for (const { device, interfaces, pull } of this.sockets.values()) {
      const on = interfaces.findIndex(face => face.path === path)
      if (on >= 0) return pull.cutShort(run(device, on))
    }
    return Promise.reject(new Error('The device is not connected'))
  }
}
