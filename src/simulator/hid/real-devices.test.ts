/*
 * Checks how devices listed by a HID library reach clients of the HID service: when they are
 * opened, how their reports are framed, how plugging and failures are told, and how a lock shuts
 * others out. machine() plays the library and records what it is told; connected() puts the ports,
 * the service and a client on top of it. The tests then act at both ends, changing the system
 * below and looking at what the client hears.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { type HidDeviceFilter, LockResult } from '@/device/core/hid-types'
import { CommonHidClient } from '@/services/common-hid-client'
import { CommonHidService, DeviceEvent_EventType as EventType } from '@/services/messages/common_hid_pb'
import { testProgram } from '@/services/program.test-support'
import { commonHidService } from '../services/common-hid-service'
import { type HidLibrary, type ListedCollection, type OpenedHid, plugInRealDevices } from './real-devices'
import { UsbPorts } from './usb-ports'

// Time stands still except in pass(), so the tests decide when the next look at the devices
// happens.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const keyboard = { vendorId: 0x3151, productId: 0x5030, serialNumber: '1', product: 'Keyboard' }
const commands: ListedCollection = { ...keyboard, path: '/dev/2', interface: 2, usagePage: 0xffff, usage: 2 }
const events: ListedCollection = { ...keyboard, path: '/dev/1', interface: 1, usagePage: 0xffff, usage: 1 }
/**
 * Has the path and interface of events, which makes those two collections share an interface,
 * while commands has its own alone.
 */
const volume: ListedCollection = { ...events, usagePage: 0x0c }

const filters = [commands, events].map(
  ({ vendorId, productId, usagePage, usage }) =>
    ({ type: 'keyboard', vendorId, productId, usagePage, usage, interfaceNumber: -1 }) as HidDeviceFilter,
)

/** The operating system behind the library: what it lists, and what each opened path was told. */
function machine(...attached: ListedCollection[]) {
  // Holds the paths that are open at the moment, since close takes them out again.
  const opened = new Map<string, { data(report: Uint8Array): void; error(problem: Error): void }>()
  const sent: [string, ...number[]][] = []
  // The tests change attached and isForbidden while the program runs; both are read anew at each
  // call.
  const system = { attached, opened, sent, isForbidden: false }
  const open = async (path: string): Promise<OpenedHid> => {
    if (system.isForbidden) throw new Error(`cannot open device with path ${path}`)
    // Do nothing until on() replaces them, so a test may send data to any opened path.
    const listeners = { data: (_: Uint8Array) => {}, error: (_: Error) => {} }
    opened.set(path, listeners)
    return {
      on: (event: 'data' | 'error', listener: never) => (listeners[event] = listener),
      write: async report => sent.push([`write ${path}`, ...report]),
      sendFeatureReport: async report => sent.push([`feature ${path}`, ...report]),
      // The first byte is the report's number and the rest repeat the length that was asked for,
      // so a test can read that length from the answer.
      getFeatureReport: async (reportId, length) => new Uint8Array(length).fill(reportId, 0, 1).fill(length, 1),
      close: async () => void opened.delete(path),
    }
  }
  const library: HidLibrary = { devicesAsync: async () => system.attached, HIDAsync: { open } }
  return { system, library }
}

/**
 * Lets promises settle too, so that even pass() without a time brings waiting messages through.
 */
const pass = (milliseconds = 0) => vi.advanceTimersByTimeAsync(milliseconds)

async function connected(...attached: ListedCollection[]) {
  const { system, library } = machine(...attached)
  const ports = new UsbPorts()
  const told: string[] = []
  // Problems are collected as they are told, to count them later.
  await plugInRealDevices(ports, library, problem => told.push(problem))
  const service = testProgram(CommonHidService, () => commonHidService(ports))
  service.start()
  const seen: string[] = []
  // Each call makes another client of the same service, which the test of the lock needs. All of
  // them add to the one list of events.
  const newClient = async () => {
    const client = new CommonHidClient(service.client)
    client.startDeviceMonitoring(filters, list =>
      seen.push(...list.map(({ device, eventType }) => `${EventType[eventType]} ${device?.usage}`)),
    )
    await pass()
    return client
  }
  const client = await newClient()
  // Looked up by usage and page, as the paths that clients use need not be those of the library.
  const pathOf = ({ usage, usagePage }: ListedCollection) =>
    [...client.ALL_HID_DEVICES.values()].find(device => device.usage === usage && device.usagePage === usagePage)!.path
  return { system, client, newClient, seen, told, pathOf }
}

describe('the HID devices of this machine', () => {
  it('are opened when something is wanted of them, and exchange whole reports', async () => {
    const { system, client, pathOf } = await connected(commands, events, volume)
    // Being listed and watched must not open anything.
    expect(system.opened.size).toBe(0)
    await client.sendFeatureReport(pathOf(commands), 0, 4, [7, 8])
    await client.write(pathOf(commands), 0, 2, [9])
    // Four bytes were wanted and the library was asked for five, one more for the number; the
    // number itself is taken off again.
    expect([...(await client.getFeatureReport(pathOf(commands), 0, 4))!]).toEqual([5, 5, 5, 5])
    // Each report begins with its number, 0, and is filled up with zeros to the stated length: 7,
    // 8 of 4 becomes 0, 7, 8, 0, 0.
    expect(system.sent).toEqual([
      ['feature /dev/2', 0, 7, 8, 0, 0],
      ['write /dev/2', 0, 9, 0],
    ])
    expect([...system.opened.keys()]).toEqual(['/dev/2'])
  })

  it('send reports that begin with a number only where collections share an interface', async () => {
    const { system, client, pathOf } = await connected(commands, events, volume)
    const heard: number[][] = []
    for (const face of [commands, events]) client.listenToReports(pathOf(face), report => heard.push([...report]))
    // Gives the listening time to open both paths, without which the next lines would find no
    // listeners.
    await pass(400)
    system.opened.get('/dev/2')!.data(Uint8Array.of(27, 1))
    system.opened.get('/dev/1')!.data(Uint8Array.of(5, 4, 0, 0))
    await pass()
    // The report from the interface with a single collection gets a 0 in front. The other already
    // starts with its number, 5, and stays as it is.
    expect(heard).toEqual([
      [0, 27, 1],
      [5, 4, 0, 0],
    ])
  })

  it('come and go', async () => {
    const { system, client, pathOf, seen } = await connected(commands)
    system.attached = [commands, events]
    await pass(1000)
    system.attached = [events]
    await pass(1000)
    expect(seen).toEqual(['CONNECT 2', 'CONNECT 1', 'DISCONNECT 2'])
    client.listenToReports(pathOf(events), () => {})
    await pass(400)
    // Pulled out and plugged in again between two looks.
    system.opened.get('/dev/1')!.error(new Error('could not read'))
    await pass(1000)
    expect(seen.slice(3)).toEqual(['DISCONNECT 1', 'CONNECT 1'])
  })

  it('that can not be opened refuse with the reason, which is told once, until they can', async () => {
    const { system, client, told, pathOf } = await connected(commands)
    system.isForbidden = true
    for (let times = 0; times < 2; times++)
      await expect(client.sendFeatureReport(pathOf(commands), 0, 4, [7])).rejects.toThrow('cannot open device')
    // Two attempts failed, yet there is one message: telling the same reason again would only
    // repeat it.
    expect(told).toEqual([expect.stringContaining("Keyboard can't be used: cannot open device with path /dev/2")])
    system.isForbidden = false
    // The refusal is not remembered: the path is tried anew with each wish.
    expect(await client.sendFeatureReport(pathOf(commands), 0, 4, [7])).toBe(true)
  })

  it('serve one client alone while it holds them', async () => {
    const { system, client, newClient, pathOf } = await connected(commands)
    const path = pathOf(commands)
    const heard: number[] = []
    // The second byte is the first of the data, because a 0 is put before it on this interface.
    client.listenToReports(path, report => heard.push(report[1]))
    await pass(400)
    const other = await newClient()
    expect(await other.lockDevice(path)).toBe(LockResult.SUCCESS)
    // Arrives while the other client holds the lock, so the first one must not hear it.
    system.opened.get('/dev/2')!.data(Uint8Array.of(1))
    await pass()
    await expect(client.write(path, 0, 2, [9])).rejects.toThrow('Device is already locked by another client')
    await other.unlockDevice(path)
    system.opened.get('/dev/2')!.data(Uint8Array.of(2))
    await pass()
    // The listener survived the lock: it missed 1 and hears 2 without having to ask again.
    expect(heard).toEqual([2])
  })
})
