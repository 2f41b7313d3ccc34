import { drawnChooser } from './hid/drawn-chooser'
import { FakeBrowserHid } from './hid/fake-browser-hid'
import { bridgeThrough, bridgeTo, type HidBridge, type HidBridgeEvent } from './hid/hid-bridge'
import { type SimulatedDeviceName, simulatedDevices } from './devices/simulated-devices'
import { pressByItself } from './devices/unseen-fingers'
import { UsbPorts } from './hid/usb-ports'

declare global {
  interface Window {
    /** Handed in by a test whose devices live in its own process. */
    hidBridge?: (call: keyof HidBridge, ...data: unknown[]) => Promise<never>
    hidBridgeEvent?: (event: HidBridgeEvent) => void
    /** Where the server of this page lends it the devices that are plugged in there. */
    hidAddress?: string
    /** Instead of the usual keyboard. */
    deviceInPage?: SimulatedDeviceName
    /** What that device keeps from before. */
    deviceMemory?: string
    /** Filled for measurements: when each report reached the device. */
    benchWrites?: { t: number; bytes: number[] }[]
  }
}

const { hidBridge, hidAddress } = window
const bridge = hidBridge ? bridgeThrough(hidBridge) : hidAddress ? atServer(hidAddress) : inThisPage()
const hid: FakeBrowserHid = new FakeBrowserHid(bridge, drawnChooser)
window.hidBridgeEvent = event => hid.receive(event)
Object.defineProperty(navigator, 'hid', { value: hid })

function atServer(address: string): HidBridge {
  new EventSource(address).onmessage = ({ data }) => hid.receive(JSON.parse(data))
  return bridgeThrough(async (name, ...data) => {
    const response = await fetch(address, { method: 'POST', body: JSON.stringify({ name, data }) })
    if (!response.ok) throw new Error('The device refused')
    return response.json() as Promise<never>
  })
}

/** A device that lives as long as the page. */
function inThisPage(): HidBridge {
  const ports = new UsbPorts()
  const device = simulatedDevices[window.deviceInPage ?? 'keyboard']({ load: () => window.deviceMemory, save() {} })
  pressByItself(device)
  ports.plugIn(device)
  const bridge = bridgeTo(ports, event => hid.receive(event))
  return {
    ...bridge,
    sendFeature(path, reportId, bytes) {
      window.benchWrites?.push({ t: performance.now(), bytes })
      return bridge.sendFeature(path, reportId, bytes)
    },
  }
}
