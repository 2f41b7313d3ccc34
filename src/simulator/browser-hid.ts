import { FakeBrowserHid } from './hid/fake-browser-hid'
import { bridgeTo, type HidBridge, type HidBridgeEvent } from './hid/hid-bridge'
import { type SimulatedDeviceName, simulatedDevices } from './devices/simulated-devices'
import { pressByItself } from './devices/unseen-fingers'
import { UsbPorts } from './hid/usb-ports'

declare global {
  interface Window {
    /** Handed in by a test whose devices live in its own process. */
    hidBridge?: (call: keyof HidBridge, ...data: unknown[]) => Promise<never>
    hidBridgeEvent?: (event: HidBridgeEvent) => void
    /** Instead of the usual keyboard. */
    deviceInPage?: SimulatedDeviceName
    /** What that device keeps from before. */
    deviceMemory?: string
    /** Filled for measurements: when each report reached the device. */
    benchWrites?: { t: number; bytes: number[] }[]
  }
}

const hid = new FakeBrowserHid(window.hidBridge ? acrossProcesses(window.hidBridge) : inThisPage())
window.hidBridgeEvent = event => hid.receive(event)
Object.defineProperty(navigator, 'hid', { value: hid })

function acrossProcesses(call: NonNullable<Window['hidBridge']>): HidBridge {
  return {
    permitted: () => call('permitted'),
    choose: filters => call('choose', filters),
    open: path => call('open', path),
    sendFeature: (...report) => call('sendFeature', ...report),
    getFeature: (...report) => call('getFeature', ...report),
    write: (...report) => call('write', ...report),
  }
}

/** A device that lives as long as the page. */
function inThisPage(): HidBridge {
  const ports = new UsbPorts()
  const device = simulatedDevices[window.deviceInPage ?? 'keyboard']({ load: () => window.deviceMemory, save() {} })
  pressByItself(device)
  ports.plugIn(device)
  const bridge = bridgeTo(ports, true, event => hid.receive(event))
  return {
    ...bridge,
    sendFeature(path, reportId, bytes) {
      window.benchWrites?.push({ t: performance.now(), bytes })
      return bridge.sendFeature(path, reportId, bytes)
    },
  }
}
