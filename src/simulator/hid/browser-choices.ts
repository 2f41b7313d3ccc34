import type { AttachedInterface, UsbPorts } from './usb-ports'

/** One plugged device in the browser's chooser, with those of its interfaces that the page has asked for. */
export type OfferedDevice = AttachedInterface[]

const matches = (filter: HIDDeviceFilter, face: AttachedInterface) =>
  (['vendorId', 'productId', 'usagePage', 'usage'] as const).every(
    field => filter[field] === undefined || filter[field] === face[field],
  )

const keyOf = ({ port, vendorId, productId, serialNumber }: AttachedInterface) =>
  serialNumber ? [vendorId, productId, serialNumber].join() : port

/**
 * What the user of a browser lets a page use, in all its tabs. The browser forgets a device without a serial number once
 * it is unplugged.
 */
export class BrowserChoices {
  private readonly chosen = new Set<string>()

  constructor(private readonly ports: UsbPorts) {
    // What is plugged in is a new device, unless a serial number tells otherwise.
    ports.changes.subscribe(({ type, interfaces }) => {
      if (type === 'connect') for (const { port } of interfaces) this.chosen.delete(port)
    })
  }

  has(face: AttachedInterface): boolean {
    return this.chosen.has(keyOf(face))
  }

  offer(filters: HIDDeviceFilter[]): OfferedDevice[] {
    const wanted = this.ports.interfaces.filter(
      face => !filters.length || filters.some(filter => matches(filter, face)),
    )
    return [...new Set(wanted.map(({ port }) => port))].map(port => wanted.filter(face => face.port === port))
  }

  add(device: OfferedDevice): void {
    for (const face of device) this.chosen.add(keyOf(face))
  }
}

/** The choices of a user who chose all devices on earlier visits, each with a serial number. */
export class EarlierChoices extends BrowserChoices {
  override has(): boolean {
    return true
  }
}
