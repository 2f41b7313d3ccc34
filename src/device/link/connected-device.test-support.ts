import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { FakeBrowserHid } from '@/simulator/fake-browser-hid'
import { bridgeTo } from '@/simulator/hid-bridge'
import type { SimulatedDevice } from '@/simulator/simulated-device'
import { UsbPorts } from '@/simulator/usb-ports'
import { createDeviceDescriptor } from './descriptors'

/** Plugs a simulated device in and describes it as the device manager would after its identification. */
export async function connect(device: SimulatedDevice, id: number, ports = new UsbPorts()): Promise<DeviceDescriptor> {
  ports.plugIn(device)
  const hid: FakeBrowserHid = new FakeBrowserHid(bridgeTo(ports, true, event => hid.receive(event)))
  const [command] = await hid.getDevices()
  await command.open()
  const { vendorId, productId, usage, usagePage, interfaceNumber } = device.interfaces[0]
  const address = { vendorId, productId, usage, usagePage, interfaceNumber, devicePath: `${id}-${productId}` }
  const thid = { type: 'web', device: command as unknown as HIDDevice } as const
  return (await createDeviceDescriptor(id, 'usb', { type: 'keyboard', ...address }, thid))!
}
