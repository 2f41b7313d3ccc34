import { type BrowserChoices, EarlierChoices, type OfferedDevice } from './browser-choices'
import type { AttachedInterface, UsbPorts } from './usb-ports'

/** What a browser's HID interface does for a page, in plain data that can cross from a Node process into it. */
export interface HidBridge {
  /** The interfaces that the user let the page use, as far as they are plugged in. */
  permitted(): Promise<AttachedInterface[]>
  /** What the browser's chooser lists. */
  offered(filters: HIDDeviceFilter[]): Promise<OfferedDevice[]>
  /** The user has picked one of them. */
  permit(device: OfferedDevice): Promise<void>
  open(path: string): Promise<void>
  sendFeature(path: string, reportId: number, data: number[]): Promise<void>
  getFeature(path: string, reportId: number): Promise<number[]>
  write(path: string, reportId: number, data: number[]): Promise<void>
}

export type HidBridgeEvent =
  | { type: 'connect' | 'disconnect'; face: AttachedInterface }
  | { type: 'inputreport'; path: string; reportId: number; data: number[] }

/** By default its user has chosen all devices on earlier visits. */
export function bridgeTo(
  ports: UsbPorts,
  emit: (event: HidBridgeEvent) => void,
  choices: BrowserChoices = new EarlierChoices(ports),
): HidBridge {
  ports.changes.subscribe(({ type, interfaces }) => {
    for (const face of interfaces) if (choices.has(face)) emit({ type, face })
  })
  ports.inputReports.subscribe(({ path, reportId, data }) => {
    const face = ports.interfaces.find(face => face.path === path)
    if (face && choices.has(face)) emit({ type: 'inputreport', path, reportId, data: [...data] })
  })

  return {
    permitted: async () => ports.interfaces.filter(face => choices.has(face)),
    offered: async filters => choices.offer(filters),
    permit: async device => choices.add(device),
    open: path => ports.open(path),
    sendFeature: (path, reportId, data) => ports.sendFeature(path, reportId, Uint8Array.from(data)),
    getFeature: async (path, reportId) => [...(await ports.getFeature(path, reportId))],
    write: (path, reportId, data) => ports.write(path, reportId, Uint8Array.from(data)),
  }
}

/** The bridge on the other side of a process, or of a connection. */
export const bridgeThrough = (call: (name: keyof HidBridge, ...data: unknown[]) => Promise<never>): HidBridge => ({
  permitted: () => call('permitted'),
  offered: filters => call('offered', filters),
  permit: device => call('permit', device),
  open: path => call('open', path),
  sendFeature: (...report) => call('sendFeature', ...report),
  getFeature: (...report) => call('getFeature', ...report),
  write: (...report) => call('write', ...report),
})

export const answerOf = (bridge: HidBridge, name: keyof HidBridge, data: unknown[]): Promise<unknown> =>
  (bridge[name] as (...data: unknown[]) => Promise<unknown>)(...data)
