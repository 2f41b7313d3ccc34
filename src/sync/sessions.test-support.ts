import { vi } from 'vitest'
import { messageSubject, type UserMessage } from '@/device/core/subjects'
import { HidDeviceManager } from '@/device/link/device-manager'
import { CommonHidClient } from '@/services/common-hid-client'
import { CommonHidService } from '@/services/messages/common_hid_pb'
import { testProgram } from '@/services/program.test-support'
import { createDeviceObject } from '@/device/models/device-factory'
import { noFlash } from '@/simulator/devices/firmware'
import { FakeBrowserHid } from '@/simulator/hid/fake-browser-hid'
import { bridgeTo } from '@/simulator/hid/hid-bridge'
import { commonHidService } from '@/simulator/services/common-hid-service'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { type SimulatedDeviceName, simulatedDevices } from '@/simulator/devices/simulated-devices'
import { UsbPorts } from '@/simulator/hid/usb-ports'
import { AppStore } from '@/store/app-store'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { SessionManager } from './session-manager'
// Fetched here, since the first reset and the first picture would wait for them in real time.
import './keys/reset-check'
import './screen/screen-upload'

export const ports = new UsbPorts()

/** The local service, which can end and start again. */
export const service = testProgram(CommonHidService, () => commonHidService(ports))

/** Has the devices reached by the other way; those that are there appear anew. */
export async function reachThrough(way: 'browser' | 'service'): Promise<void> {
  const manager = HidDeviceManager.getInstance()
  manager.disconnect()
  if (way === 'service') service.start()
  else service.end()
  manager.setHIDConnectMethod(way === 'service' ? 'proto' : 'web')
  await manager.autoConnect()
}

/** What the pages would see. */
export const store = new AppStore()
export const record = () => store.getCurrentDevice()
export const messages: UserMessage[] = []
/** What is said of devices that were unplugged, which every test does in the end. */
export const departures: UserMessage[] = []

/** Runs the application without its pages: what is plugged in is found, read and kept in step. The clock is a fake one. */
export function startSessions(): void {
  vi.useFakeTimers()
  const hid: FakeBrowserHid = new FakeBrowserHid(bridgeTo(ports, event => hid.receive(event)))
  vi.stubGlobal('navigator', { userAgent: 'Linux', hid })
  vi.stubGlobal('document', { addEventListener() {}, querySelector: () => null })
  const client = new CommonHidClient(service.client)
  vi.spyOn(CommonHidClient, 'getInstance').mockReturnValue(client)
  HidDeviceManager.getInstance().setIOTSwitch(true)
  messageSubject.subscribe(message =>
    (String(message.message).startsWith('{name}已断开') ? departures : messages).push(message),
  )
  // Somebody is there all the time.
  store.lastMouseMove = Infinity
  const sessions = new SessionManager(store, createDeviceObject)
  sessions.start()
  sessions.followInput(page)
}

const page = new EventTarget()

/** What the pages do between two of these hurries the sessions as it does in a browser: 'click' ends, 'input' goes on. */
export const input = (type: 'click' | 'input' | 'wheel') => page.dispatchEvent(new Event(type))

/** Lets time go by; the modules of a new device are fetched in real time. */
export async function pass(seconds = 2): Promise<void> {
  await vi.dynamicImportSettled()
  await vi.advanceTimersByTimeAsync(seconds * 1000)
}

type Device = SimulatedDevice & { log?: Uint8Array[] }

export async function plugIn(device: Device): Promise<void> {
  ports.plugIn(device)
  for (let second = 0; second < 10; second++) await pass(1)
  while (store.isInitializingDevice) await pass(1)
  // What is not in view is read between the passes.
  await pass(60)
  store.keyboardState = store.createKeyboardState()
  device.log?.splice(0)
  messages.length = 0
}

/** Plugs in a new keyboard, of whose model nothing is remembered. */
export async function plugInNewKeyboard(): Promise<ReturnType<typeof newKeyboard>> {
  removeKeyConfigCache(3096)
  const keyboard = newKeyboard()
  await plugIn(keyboard)
  return keyboard
}

export async function unplug(device: Device): Promise<void> {
  ports.unplug(device)
  await pass()
}

export const newKeyboard = (name: 'keyboard' | 'keyboard-screen' = 'keyboard') => simulatedDevices[name](noFlash)
export const newReceiver = () => simulatedDevices.receiver(noFlash)
export const newDevice = <Name extends SimulatedDeviceName>(name: Name) =>
  simulatedDevices[name](noFlash) as ReturnType<(typeof simulatedDevices)[Name]>
