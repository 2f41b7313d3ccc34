import type { AttachedInterface, UsbPorts } from './usb-ports'

/** What a browser's HID interface does for a page, in plain data that can cross from a Node process into it. */
export interface HidBridge {
  /** The interfaces that the user let the page use, as far as they are plugged in. */
  permitted(): Promise<AttachedInterface[]>
  /** The browser's chooser: the user takes every interface that it offers. */
  choose(filters: HIDDeviceFilter[]): Promise<AttachedInterface[]>
  open(path: string): Promise<void>
  sendFeature(path: string, reportId: number, data: number[]): Promise<void>
  getFeature(path: string, reportId: number): Promise<number[]>
  write(path: string, reportId: number, data: number[]): Promise<void>
}

export type HidBridgeEvent =
  | { type: 'connect' | 'disconnect'; face: AttachedInterface }
  | { type: 'inputreport'; path: string; reportId: number; data: number[] }

/**
 * `permitted` stands for a user who chose the devices on an earlier visit. Others have no serial number: a browser
 * forgets that they were chosen when they are unplugged.
 */
export function bridgeTo(ports: UsbPorts, permitted: boolean, emit: (event: HidBridgeEvent) => void): HidBridge {
  const chosen = new Set<string>()
  const mayUse = ({ path }: { path: string }) => permitted || chosen.has(path)

  ports.changes.subscribe(({ type, interfaces }) => {
    for (const face of interfaces.filter(mayUse)) emit({ type, face })
    if (type === 'disconnect') for (const { path } of interfaces) chosen.delete(path)
  })
  ports.inputReports.subscribe(({ path, reportId, data }) => {
    if (mayUse({ path })) emit({ type: 'inputreport', path, reportId, data: [...data] })
  })

  return {
    permitted: async () => ports.interfaces.filter(mayUse),
    async choose(filters) {
      const offered = ports.interfaces.filter(face => !filters.length || filters.some(filter => matches(filter, face)))
      for (const { path } of offered) chosen.add(path)
      return offered
    },
    open: path => ports.open(path),
    sendFeature: (path, reportId, data) => ports.sendFeature(path, reportId, Uint8Array.from(data)),
    getFeature: async (path, reportId) => [...(await ports.getFeature(path, reportId))],
    write: (path, reportId, data) => ports.write(path, reportId, Uint8Array.from(data)),
  }
}

const matches = (filter: HIDDeviceFilter, face: AttachedInterface) =>
  (['vendorId', 'productId', 'usagePage', 'usage'] as const).every(
    field => filter[field] === undefined || filter[field] === face[field],
  )
