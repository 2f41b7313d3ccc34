/*
 * Runs the device manager against simulated USB ports behind a fake browser HID, under fake
 * timers, so that long waits cost no real time. A test plugs a device in, lets seconds pass and
 * mostly looks at the names in the registry of identified devices. Manager, ports and registry are
 * shared by the tests, so the device has to be unplugged after each one: the disconnect event
 * makes the manager forget it.
 */
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest'
import { identifiedDevices, setDongleStatusPollSuspended } from '@/device/core/registry'
import { messageSubject } from '@/device/core/subjects'
import { FakeBrowserHid } from '@/simulator/hid/fake-browser-hid'
import { noFlash } from '@/simulator/devices/firmware'
import { bridgeTo } from '@/simulator/hid/hid-bridge'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { UsbPorts } from '@/simulator/hid/usb-ports'
import { isDeviceSilent } from './ask-patiently'
import { HidDeviceManager } from './device-manager'

const ports = new UsbPorts()
const hid: FakeBrowserHid = new FakeBrowserHid(bridgeTo(ports, event => hid.receive(event)))
let manager: HidDeviceManager
let plugged: SimulatedDevice

beforeAll(() => {
  vi.useFakeTimers()
  vi.stubGlobal('navigator', { userAgent: 'Linux', hid })
  vi.stubGlobal('document', { addEventListener() {} })
  // The constructor adds its listeners to `document` and `navigator.hid`, so both stubs must be in
  // place before this call.
  manager = HidDeviceManager.getInstance()
})

afterEach(() => ports.unplug(plugged))

afterAll(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

/**
 * Dynamic imports do not settle by the fake clock. Half the time passes before they are awaited
 * and half after, for timers set by the code behind them: `pass(2)` is 1000 ms twice.
 */
async function pass(seconds: number): Promise<void> {
  await vi.advanceTimersByTimeAsync(seconds * 500)
  await vi.dynamicImportSettled()
  await vi.advanceTimersByTimeAsync(seconds * 500)
}

const plugIn = (device: SimulatedDevice) => ports.plugIn((plugged = device))
const found = () => [...identifiedDevices.values()].map(({ displayName }) => displayName)

it('finds a Bluetooth device in two seconds, though nobody hears its first answer', async () => {
  const keyboard = simulatedDevices['bluetooth-keyboard'](noFlash)
  // The first write resolves without reaching the keyboard, so no answer comes and the manager has
  // to ask again.
  const write = vi.spyOn(keyboard, 'write').mockResolvedValueOnce()
  plugIn(keyboard)
  await pass(2)
  expect(write).toHaveBeenCalled()
  expect(found()).toEqual(['QV049'])
})

describe('a keyboard in the browser', () => {
  let keyboard: ReturnType<typeof simulatedDevices.keyboard>
  const open = vi.fn<() => Promise<void>>(async () => {})

  beforeEach(() => {
    keyboard = Object.assign(simulatedDevices.keyboard(noFlash), { open })
    open.mockReset()
  })

  it('is found though the system lets it be opened only a moment after its arrival', async () => {
    open.mockRejectedValueOnce(new Error('not yet')).mockRejectedValueOnce(new Error('not yet'))
    plugIn(keyboard)
    await pass(2)
    expect(found()).toEqual(['QV645'])
  })

  it('that another program holds is reported to who chooses it, and found when it is free', async () => {
    open.mockRejectedValue(new Error('in use'))
    plugIn(keyboard)
    await pass(2)
    expect(await manager.requireDevices()).toBe(false)
    open.mockReset()
    expect(await manager.requireDevices()).toBe(true)
    await pass(1)
    expect(found()).toEqual(['QV645'])
  })

  // The table is built before `beforeEach` assigns `keyboard`, so each row holds functions that
  // look it up later.
  it.each([
    ['takes no report', () => void (keyboard.fault = () => 'refuse'), () => void (keyboard.fault = () => undefined)],
    ['keeps its first report waiting', () => void (keyboard.delay = 100_000), () => void (keyboard.delay = 0)],
    ['is held by another program', () => void open.mockRejectedValue(new Error('in use')), () => void open.mockReset()],
  ])('that %s for long is found by itself once that is over, and its user hears what to do', async (_, begin, end) => {
    const messages: unknown[] = []
    const hear = (message: unknown) => messages.push(message)
    messageSubject.subscribe(hear)
    begin()
    plugIn(keyboard)
    await pass(20)
    expect([found(), messages.length]).toEqual([[], 1])
    // The fault ends while polls are suspended, and 60 seconds must not find the device; after the
    // release, 31 have to be enough.
    setDongleStatusPollSuspended(true)
    end()
    await pass(60)
    expect(found()).toEqual([])
    setDongleStatusPollSuspended(false)
    await pass(31)
    expect(found()).toEqual(['QV645'])
    messageSubject.unsubscribe(hear)
  })

  it('that is unplugged at once is not said to be silent', async () => {
    const hear = vi.fn<() => void>()
    messageSubject.subscribe(hear)
    plugIn(keyboard)
    await pass(0.5)
    ports.unplug(keyboard)
    await pass(20)
    messageSubject.unsubscribe(hear)
    expect([hear.mock.calls, isDeviceSilent()]).toEqual([[], false])
  })

  it('gets another try when it is chosen again: after silence, and after the browser closed it', async () => {
    keyboard.fault = () => 'refuse'
    plugIn(keyboard)
    await pass(5)
    expect(found()).toEqual([])
    keyboard.fault = () => undefined
    // Choosing an interface that is open but unidentified drops its old entry; otherwise it would
    // be skipped as already known.
    await manager.requireDevices()
    await pass(1)
    expect(found()).toEqual(['QV645'])
    const devices = await hid.getDevices()
    // The registry still holds the keyboard here, so only the closed state makes the next choice
    // open it anew.
    for (const device of devices) await device.close()
    await manager.requireDevices()
    await pass(1)
    expect(devices.map(({ opened }) => opened)).toEqual([true, true])
    expect(found()).toEqual(['QV645'])
  })

  it('is left to the local services when they are in use', async () => {
    manager.setHIDConnectMethod('proto')
    plugIn(keyboard)
    await pass(2)
    // Set back before the expectation, so that a failure here does not leave the shared manager on
    // the services.
    manager.setHIDConnectMethod('web')
    expect(open).not.toHaveBeenCalled()
  })
})
