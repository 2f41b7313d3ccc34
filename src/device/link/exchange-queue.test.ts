/*
 * Checks how long a command waits before it reaches a simulated keyboard by cable, through a
 * receiver and by Bluetooth. Each case connects first, then swaps in a fake clock and builds the
 * transport on it, so waits come out as exact milliseconds. The keyboard's own log is the measure:
 * a command counts as gone when the log grows. The registry and the last transport are shared by
 * the cases, hence the hooks around them.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { identifiedDevices } from '@/device/core/registry'
import { vendorEventSubject } from '@/device/core/subjects'
import { noFlash } from '@/simulator/devices/firmware'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { simulatedReceivers } from '@/simulator/devices/simulated-receivers'
import { ChecksumMode } from './command-frame'
import { connect, open, run } from './connected-device.test-support'
import { DeviceTransport } from './device-transport'
import { DongleLink, dongleLinks } from './dongle-link'

const PROFILE = 25
/** By Bluetooth a reply comes a while after its command, and counts. */
const REST = 400

interface Connected {
  deviceType: DeviceDescriptor
  /** What the device has heard. */
  log: Uint8Array[]
}

const connected = {
  async cable(): Promise<Connected> {
    const keyboard = simulatedDevices.keyboard(noFlash)
    return { deviceType: await connect(keyboard, 3096), log: keyboard.log }
  },
  async receiver(): Promise<Connected> {
    const keyboard = simulatedDevices.keyboard(noFlash)
    const identity = { id: 0, vid: 0x3151, pid: 0x402d, displayName: 'Receiver' }
    const { filter, thid } = await open(new SimulatedReceiver(identity, { keyboard: paired(keyboard) }))
    const link = new DongleLink(filter, thid)
    dongleLinks.set(filter.devicePath!, link)
    await link.instantlyCheckStatus()
    link.holdPolls(connected)
    // The key joins the keyboard's number to the receiver's path. The log is the keyboard's, so a
    // question that only the receiver answers does not show up in it.
    return { deviceType: identifiedDevices.get(`3096-${filter.devicePath}`)!, log: keyboard.log }
  },
  async Bluetooth(): Promise<Connected> {
    const keyboard = simulatedReceivers['bluetooth-keyboard'](noFlash)
    return { deviceType: await connect(keyboard, 20127, 'bt'), log: keyboard.device.log }
  },
}

let transport: DeviceTransport | undefined

beforeEach(() => identifiedDevices.clear())

// The transport goes first, while the clock it was made with is still in force. It may be missing
// if a case fails before making one.
afterEach(() => {
  transport?.destory()
  vi.useRealTimers()
})

/** Milliseconds until the device has heard a command. The next one may follow at once. */
async function timeToCommand(log: Uint8Array[]): Promise<number> {
  const [before, began] = [log.length, performance.now()]
  // Not awaited: the clock stands still unless the loop below moves it.
  void transport!.sendMsg([PROFILE, 0], ChecksumMode.Bit7)
  // Lets a command that needs no pause go out before the clock moves, so that it measures 0 and
  // not 1.
  await vi.advanceTimersByTimeAsync(0)
  while (log.length === before) await vi.advanceTimersByTimeAsync(1)
  return performance.now() - began
}

// By radio the receiver is asked first, and each report to it has a pause of its own.
it.each([
  ['cable', 0, 10],
  ['receiver', 40, 140],
  ['Bluetooth', 0, 100],
] as const)('by %s a command leaves %i ms after a rest, else after %i ms', async (link, rested, paused) => {
  const { deviceType, log } = await connected[link]()
  // Not earlier, as connecting is awaited with nobody to move a fake clock.
  vi.useFakeTimers()
  transport = new DeviceTransport(deviceType)
  transport.forceStopLoopCheckStatus()
  await run(transport.sendMsg([PROFILE, 0], ChecksumMode.Bit7))
  const rest = () => vi.advanceTimersByTimeAsync(REST)
  await rest()
  expect(await timeToCommand(log)).toBe(rested)
  expect(await timeToCommand(log)).toBe(paused)
  await rest()
  vendorEventSubject.next({ type: '磁轴行程', value: new Uint8Array(), uniqueKey: transport.UNIQUE_KEY })
  // A part of the pause has gone by.
  await vi.advanceTimersByTimeAsync(8)
  // The event counts as traffic although no command caused it, so the pause runs from it: by cable
  // 10 - 8 leaves 2 ms, by radio 140 - 8 leaves 132.
  expect(await timeToCommand(log)).toBe(paused - 8)
  if (link !== 'receiver') return
  // It answers this by itself.
  await rest()
  await run(transport.isAwake())
  // A question to the receiver itself leaves the keyboard at rest, so this takes 40 ms and not
  // 140.
  expect(await timeToCommand(log)).toBe(rested)
})
