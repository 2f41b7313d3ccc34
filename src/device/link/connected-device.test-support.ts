import { vi } from 'vitest'
import { isSameInterface, mainFilterList } from '@/device/catalog/hid-filters'
import type { ConnectionKind, DeviceDescriptor } from '@/device/core/device-descriptor'
import type { HidDeviceFilter, PlatformDeviceRef } from '@/device/core/hid-types'
import { FakeBrowserHid } from '@/simulator/hid/fake-browser-hid'
import { bridgeTo } from '@/simulator/hid/hid-bridge'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { UsbPorts } from '@/simulator/hid/usb-ports'
import { createDeviceDescriptor } from './descriptors'
import { forgetExchangeQueue } from './exchange-queue'

interface FoundInterface {
  filter: HidDeviceFilter
  thid: PlatformDeviceRef
}

/** Plugs a simulated device in and opens one of its interfaces, as the device manager does. */
export async function open(device: SimulatedDevice, ports = new UsbPorts(), on = 0): Promise<FoundInterface> {
  ports.plugIn(device)
  const hid: FakeBrowserHid = new FakeBrowserHid(bridgeTo(ports, event => hid.receive(event)))
  const opened = (await hid.getDevices())[on]
  await opened.open()
  const { vendorId, productId } = device.interfaces[on]
  const row = mainFilterList.find(filter => isSameInterface(filter, device.interfaces[on]))
  const devicePath = `${vendorId}-${productId}-${on}`
  forgetExchangeQueue(devicePath)
  return { filter: { ...row!, devicePath }, thid: { type: 'web', device: opened as unknown as HIDDevice } }
}

/** Describes a device that was plugged in as the device manager would after its identification. */
export async function connect(
  device: SimulatedDevice,
  id: number,
  connection: ConnectionKind = 'usb',
): Promise<DeviceDescriptor> {
  const { filter, thid } = await open(device)
  return (await createDeviceDescriptor(id, connection, filter, thid))!
}

/** Runs an operation while the fake clock flies. */
export async function run<T>(operation: Promise<T>): Promise<T> {
  let isDone = false
  void operation.finally(() => (isDone = true)).catch(() => {})
  while (!isDone) await vi.advanceTimersByTimeAsync(50)
  return operation
}
