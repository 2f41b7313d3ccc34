import { createClient } from '@connectrpc/connect'
import { createGrpcWebTransport } from '@connectrpc/connect-web'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { EventSubject } from '@/common/event-subject'
import { type HidDeviceFilter, LockResult } from '@/device/core/hid-types'
import { commonHidService } from '@/simulator/services/common-hid-service'
import type { SimulatedDevice, SimulatedInputReport } from '@/simulator/devices/simulated-device'
import { UsbPorts } from '@/simulator/hid/usb-ports'
import { CommonHidClient, type HidEvent } from './common-hid-client'
import { CommonHidService, DeviceEvent_EventType as EventType } from './messages/common_hid_pb'
import { testProgram } from './program.test-support'

const filter: HidDeviceFilter = {
  type: 'keyboard',
  vendorId: 0x3151,
  productId: 0x5030,
  usage: 2,
  usagePage: 0xffff,
  interfaceNumber: 2,
}

function keyboard(change: Partial<SimulatedDevice> = {}) {
  const { type: _, ...face } = filter
  const sent: number[][] = []
  const device: SimulatedDevice = {
    interfaces: [{ ...face, productString: 'Keyboard', reports: [] }],
    inputReports: new EventSubject<SimulatedInputReport>(),
    sendFeature: async (_on, reportId, data) => void sent.push([reportId, ...data]),
    getFeature: async () => Uint8Array.of(1, 2, 3),
    write: async () => {},
    ...change,
  }
  return { device, sent }
}

/** Starts a client over the stand-in service and keeps what it reports, as "CONNECT usb-1-0". */
function connect(ports: UsbPorts) {
  const service = testProgram(CommonHidService, () => commonHidService(ports))
  const seen: string[] = []
  const newClient = () => new CommonHidClient(service.client)
  const note = (events: HidEvent[]) =>
    void seen.push(...events.map(({ device, eventType }) => `${EventType[eventType]} ${device?.path}`))
  return { service, seen, newClient, note, client: newClient() }
}

const path = 'usb-1-0'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const pass = (milliseconds = 0) => vi.advanceTimersByTimeAsync(milliseconds)

async function connected(change?: Partial<SimulatedDevice>) {
  const ports = new UsbPorts()
  const { device, sent } = keyboard(change)
  ports.plugIn(device)
  const link = connect(ports)
  link.service.start()
  link.client.startDeviceMonitoring([filter], link.note)
  await pass()
  return { ...link, ports, device, sent }
}

describe('devices', () => {
  it('are reported as they come and go', async () => {
    const { ports, device, seen, client } = await connected()
    ports.unplug(device)
    ports.plugIn(device)
    await pass()
    expect(seen).toEqual([`CONNECT ${path}`, `DISCONNECT ${path}`, `CONNECT ${path}`])
    expect([...client.ALL_HID_DEVICES.keys()]).toEqual([path])
  })

  it('leave with a service that dies, and are found again whenever it returns', async () => {
    const { service, seen, client } = await connected()
    service.end()
    await pass(2900)
    expect(seen).toEqual([`CONNECT ${path}`])
    await pass(100)
    expect(seen).toEqual([`CONNECT ${path}`, `DISCONNECT ${path}`])
    await pass(60_000)
    service.start()
    await pass(3000)
    expect(seen).toEqual([`CONNECT ${path}`, `DISCONNECT ${path}`, `CONNECT ${path}`])
    expect(client.listenStatus).toBe('start')
  })

  it('that left while the service was restarted are reported gone', async () => {
    const { service, ports, device, seen } = await connected()
    service.end()
    ports.unplug(device)
    service.start()
    await pass(500)
    expect(seen).toEqual([`CONNECT ${path}`, `DISCONNECT ${path}`])
  })

  it('are found when the service starts after the application', async () => {
    const ports = new UsbPorts()
    ports.plugIn(keyboard().device)
    const { service, client, note, seen } = connect(ports)
    client.startDeviceMonitoring([filter], note)
    await pass(10_000)
    service.start()
    await pass(3000)
    expect(seen).toEqual([`CONNECT ${path}`])
  })

  it('are looked for again when the stream ends without an error', async () => {
    let streams = 0
    const service = testProgram(CommonHidService, () => ({
      async *startDeviceMonitoring() {
        streams++
        yield { response: { case: 'clientInfo' as const, value: { clientId: 1n, sessionId: 'a' } } }
      },
    }))
    service.start()
    new CommonHidClient(service.client).startDeviceMonitoring([], () => {})
    await pass(500)
    expect(streams).toBe(2)
  })
})

describe('reports', () => {
  it('go out with their id and zeros up to their length, and come back without the id', async () => {
    const { client, sent } = await connected()
    expect(await client.sendFeatureReport(path, 5, 4, [7, 8])).toBe(true)
    expect(await client.sendFeatureReport(path, 5, 4, [1, 2, 3, 4])).toBe(true)
    expect(await client.sendFeatureReport(path, 5, 4, [1, 2, 3, 4, 5])).toBe(false)
    expect(sent).toEqual([
      [5, 7, 8, 0, 0],
      [5, 1, 2, 3, 4],
    ])
    expect([...(await client.getFeatureReport(path, 5, 4))!]).toEqual([1, 2, 3])
  })

  it('that the device refuses, or that are under way when it is unplugged, fail', async () => {
    const stuck = await connected({
      sendFeature: () => new Promise(() => {}),
      write: () => Promise.reject(new Error('stalled')),
    })
    await expect(stuck.client.write(path, 0, 64, [1])).rejects.toThrow('stalled')
    const underWay = stuck.client.sendFeatureReport(path, 0, 64, [1]).catch(String)
    await pass()
    stuck.ports.unplug(stuck.device)
    expect(await underWay).toContain('unplugged')
  })

  it('need a session', async () => {
    const { client } = connect(new UsbPorts())
    expect(await client.sendFeatureReport(path, 0, 64, [1])).toBe(false)
    expect(await client.getFeatureReport(path, 0, 64)).toBeUndefined()
    expect(await client.lockDevice(path)).toBe(LockResult.FAILED)
    expect(await client.unlockDevice(path)).toBe(false)
  })

  it('of the device reach the listener of their path, also one registered before the session or while it opens', async () => {
    const ports = new UsbPorts()
    const devices = [keyboard().device, keyboard().device]
    devices.forEach(device => ports.plugIn(device))
    const { service, client, note } = connect(ports)
    const heard: string[] = []
    client.listenToReports(path, report => heard.push(`first ${report}`))
    service.start()
    client.startDeviceMonitoring([filter], note)
    await pass(20)
    client.listenToReports('usb-2-0', report => heard.push(`second ${report}`))
    await pass(400)
    for (const device of devices) device.inputReports.next({ on: 0, reportId: 0, data: Uint8Array.of(27, 1) })
    await pass()
    client.stopListenToReports(path)
    for (const device of devices) device.inputReports.next({ on: 0, reportId: 0, data: Uint8Array.of(3) })
    await pass()
    expect(heard).toEqual(['first 0,27,1', 'second 0,27,1', 'second 0,3'])
  })
})

describe('a service that dies during a stream', () => {
  it('opens the stream of reports again when that ends alone, for as long as somebody listens', async () => {
    const streams: AbortController[] = []
    let paths: string[] = []
    const service = testProgram(CommonHidService, () => ({
      async *startDeviceMonitoring(_, { signal }) {
        yield { response: { case: 'clientInfo' as const, value: { clientId: 1n, sessionId: 'a' } } }
        await new Promise(done => signal.addEventListener('abort', done))
      },
      async *listenManyReports(request, { signal }) {
        const stream = new AbortController()
        streams.push(stream)
        ;({ paths } = request)
        yield { path, data: Uint8Array.of(0, streams.length) }
        await new Promise(done => AbortSignal.any([signal, stream.signal]).addEventListener('abort', done))
      },
    }))
    service.start()
    const client = new CommonHidClient(service.client)
    const heard: number[] = []
    client.listenToReports(path, report => heard.push(report[1]))
    client.startDeviceMonitoring([], () => {})
    await pass(1000)
    streams[0].abort()
    await pass(100)
    // One that comes meanwhile waits no longer than at other times.
    client.listenToReports('usb-2-0', () => {})
    await pass(100)
    expect([heard, paths]).toEqual([
      [1, 2],
      [path, 'usb-2-0'],
    ])
    streams[1].abort()
    await pass(500)
    expect(heard).toEqual([1, 2, 3])
    // Nobody listens any more.
    streams[2].abort()
    client.stopListenToReports(path)
    client.stopListenToReports('usb-2-0')
    await pass(10_000)
    expect(streams).toHaveLength(3)
  })

  it.each([
    [0, 'false'],
    [60_000, 'true'],
  ])('answers a call within 10 s, or once the computer has slept for %i ms', async (slept, isSent) => {
    const { client } = await connected({ sendFeature: () => new Promise(done => setTimeout(done, 15_000)) })
    const sent = client.sendFeatureReport(path, 0, 64, [1]).then(String, () => 'false')
    vi.setSystemTime(Date.now() + slept)
    await pass(15_000)
    expect(await sent).toBe(isSent)
  })

  it('ends what waits on it, and hands reports to the same listener once it returns', async () => {
    const { service, client, device } = await connected({ sendFeature: () => new Promise(() => {}) })
    const heard: number[] = []
    client.listenToReports(path, report => heard.push(report[1]))
    await pass(400)
    const underWay = client.sendFeatureReport(path, 0, 64, [1]).catch(String)
    await pass()
    service.end()
    expect(await underWay).toContain('aborted')
    device.inputReports.next({ on: 0, reportId: 0, data: Uint8Array.of(1) })
    service.start()
    await pass(1000)
    device.inputReports.next({ on: 0, reportId: 0, data: Uint8Array.of(2) })
    await pass()
    expect(heard).toEqual([2])
  })
})

it('is called by the names that the installed service has', async () => {
  const called: string[] = []
  const refuse = async (address: unknown) => {
    called.push(new URL(String(address)).pathname)
    throw new Error('Connection refused')
  }
  const transport = createGrpcWebTransport({ baseUrl: 'http://127.0.0.1', fetch: refuse })
  await new CommonHidClient(createClient(CommonHidService, transport)).getVersion()
  expect(called).toEqual(['/hid.CommonHidService/GetVersion'])
})

describe('an interface that one client locks', () => {
  it('is gone for the other until it is unlocked or the holder leaves', async () => {
    const { client, newClient, seen } = await connected()
    const other = newClient()
    other.startDeviceMonitoring([filter], () => {})
    await pass()
    expect(await other.lockDevice(path)).toBe(LockResult.SUCCESS)
    expect(await client.lockDevice(path)).toBe(LockResult.LOCKED_BY_OTHER_CLIENT)
    await expect(client.sendFeatureReport(path, 0, 64, [1])).rejects.toThrow('locked')
    expect(client.ALL_HID_DEVICES.size).toBe(0)
    expect(other.ALL_HID_DEVICES.size).toBe(1)
    expect(await other.unlockDevice(path)).toBe(true)
    expect(await other.lockDevice(path)).toBe(LockResult.SUCCESS)
    other.stopDeviceMonitoring()
    await pass()
    expect(client.ALL_HID_DEVICES.size).toBe(1)
    expect(seen).toEqual(['CONNECT', 'LOCKED', 'UNLOCKED', 'LOCKED', 'UNLOCKED'].map(event => `${event} ${path}`))
  })
})
