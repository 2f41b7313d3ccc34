/*
 * Drives a simulated Bluetooth keyboard through the transport and makes it lose replies, delay
 * them, sleep or vanish. The tests look at the replies, at the commands that reached the keyboard,
 * and at the online and vendor events collected in two arrays. Connecting happens in real time;
 * afterwards the fake clock is moved by exact steps, which depend on the link's times: 100 ms
 * before sending, then 200 and another 100 ms of listening.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { readU32 } from '@/device/core/bytes'
import { bluetoothCodes, ID_QUERY } from '@/device/core/link-codes'
import {
  type DeviceOnlineEvent,
  deviceOnlineSubject,
  type VendorEvent,
  vendorEventSubject,
  visibilitySubject,
} from '@/device/core/subjects'
import { noFlash } from '@/simulator/devices/firmware'
import { simulatedReceivers } from '@/simulator/devices/simulated-receivers'
import { ChecksumMode } from './command-frame'
import { connect, run } from './connected-device.test-support'
import { DeviceTransport } from './device-transport'
import { reportsOf } from './hid-transports'

const ID = 20127
/**
 * Asks for the profile. The command that sets it is 128 less, 25.
 */
const PROFILE = 153

let keyboard: ReturnType<(typeof simulatedReceivers)['bluetooth-keyboard']>
let transport: DeviceTransport
let online: DeviceOnlineEvent[]
let events: VendorEvent[]
/**
 * Unsubscribing takes the very function that was subscribed, hence the constants. They push to
 * whichever array is current, so each test can start with new ones.
 */
const onOnline = (event: DeviceOnlineEvent) => online.push(event)
const onEvent = (event: VendorEvent) => events.push(event)

beforeEach(async () => {
  ;[online, events] = [[], []]
  keyboard = simulatedReceivers['bluetooth-keyboard'](noFlash)
  transport = new DeviceTransport(await connect(keyboard, ID, 'bt'))
  deviceOnlineSubject.subscribe(onOnline)
  vendorEventSubject.subscribe(onEvent)
  vi.useFakeTimers()
})

afterEach(() => {
  transport.destory()
  deviceOnlineSubject.unsubscribe(onOnline)
  vendorEventSubject.unsubscribe(onEvent)
  vi.useRealTimers()
})

const ask = () => transport.commonMsg([ID_QUERY], ChecksumMode.Bit7)
/**
 * Counts commands only: questions about sleep don't show up here.
 */
const sentToKeyboard = () => keyboard.device.log.length

describe('a keyboard over Bluetooth', () => {
  it('gets whole commands, and its replies come back', async () => {
    expect(readU32((await run(ask()))!, 1)).toBe(ID)
    // With the marking byte before it, a frame of 64 bytes fills the report of 65 exactly. Without
    // a checksum it must arrive unchanged.
    const whole = new Uint8Array(64).fill(1)
    expect(await run(transport.sendMsg(whole, ChecksumMode.None))).toBe(true)
    expect(keyboard.device.log.at(-1)).toEqual(whole)
  })

  it('is told commands through the report that the local service lists for them, not that of the lamps', () => {
    const filter = { ...transport.deviceInfo, reports: [{ reportId: 0, reportCount: 65, type: 'out-input' as const }] }
    const lengths = [0, 1, 65]
    const reportInfos = lengths.map((outputReportLength, reportId) => ({ reportId, outputReportLength }))
    const device = { ...filter, path: '', lockedByClientId: 0n, reportInfos }
    // The id 0 of the filter gives way to the listed report whose length is 65.
    expect(reportsOf(filter, { type: 'proto', device })).toEqual([{ reportId: 2, reportCount: 65, type: 'out-input' }])
  })

  it('is asked again when a reply is lost, and given up after the fourth time', async () => {
    keyboard.replyTime = undefined
    const asked = ask()
    // The first question left at 100 ms and is given up at 400, so from here on only the second
    // one can be answered.
    await vi.advanceTimersByTimeAsync(350)
    keyboard.replyTime = 20
    expect(readU32((await run(asked))!, 1)).toBe(ID)
    expect(sentToKeyboard()).toBe(2)
    keyboard.replyTime = undefined
    expect(await run(ask())).toBeUndefined()
    // The two from before and four unanswered tries.
    expect(sentToKeyboard()).toBe(6)
  })

  it('is asked again when the answer to an earlier question comes beside its own', async () => {
    const asked = ask()
    // After the question was sent, since sending discards what had come before. The two replies
    // then differ, and neither is taken.
    await vi.advanceTimersByTimeAsync(150)
    keyboard.inputReports.next({ on: 0, reportId: 6, data: Uint8Array.of(bluetoothCodes.COMMAND, PROFILE, 1) })
    expect(readU32((await run(asked))!, 1)).toBe(ID)
    expect(sentToKeyboard()).toBe(2)
  })

  // Counted from the question, the first try listens for 300 ms. At 250 the reply still meets it;
  // at 350 and 550 it meets the second, equal question. For 550 that reply is read at 600, and the
  // link then rests 300 ms, so the second answer, due at 850, is over before the next command.
  it.each([250, 350, 550])('never gets a reply %i ms late taken for that to the next question', async time => {
    keyboard.replyTime = time
    for (const command of [ID_QUERY, PROFILE, ID_QUERY]) {
      expect((await run(transport.commonMsg([command], ChecksumMode.Bit7)))?.[0]).toBe(command)
    }
  })

  it('is sent nothing while it sleeps, and is asked whether it woke', async () => {
    keyboard.sleep(true)
    const setProfile = () => transport.sendMsg([PROFILE - 128, 1], ChecksumMode.Bit7)
    expect(await run(setProfile())).toBe(false)
    expect(sentToKeyboard()).toBe(0)
    // Swallows the news of the waking, so the link still takes the keyboard for asleep and must
    // ask before it sends.
    vi.spyOn(keyboard.inputReports, 'next').mockImplementationOnce(() => {})
    keyboard.sleep(false)
    expect(await run(setProfile())).toBe(true)
    expect(keyboard.device.state.profile).toBe(1)
  })

  it('tells its battery, its sleep and its waking, each once', async () => {
    expect(await run(transport.instantlyCheckStatus())).toBe(true)
    keyboard.sleep(true)
    // Long enough for several polls, which must not repeat the sleep event.
    await vi.advanceTimersByTimeAsync(20_000)
    keyboard.battery = 79
    keyboard.sleep(false)
    expect(online.map(({ type, battery }) => [type, battery])).toEqual([
      ['wake', 80],
      ['sleep', 80],
      ['wake', 79],
    ])
  })

  it('sleeps while the window is hidden', async () => {
    await run(transport.instantlyCheckStatus())
    visibilitySubject.next(false)
    expect(transport.isOnline).toBe(false)
    // While hidden, the link notes these reports but leaves the online state alone.
    keyboard.sleep(true)
    keyboard.sleep(false)
    expect(transport.isOnline).toBe(false)
    visibilitySubject.next(true)
    await vi.advanceTimersByTimeAsync(100)
    expect(transport.isOnline).toBe(true)
  })

  it('reports what its user does on it, with the event where a cable has it too', async () => {
    keyboard.device.switchProfile(2)
    await vi.advanceTimersByTimeAsync(300)
    expect(events.map(({ type, value }) => [type, ...value.subarray(1, 3)])).toEqual([
      ['开始', 1, 2],
      ['切配置', 1, 2],
    ])
  })

  it('answers nothing any more once it is gone, even while a reply is awaited', async () => {
    keyboard.replyTime = undefined
    const waiting = ask()
    await vi.advanceTimersByTimeAsync(250)
    transport.destory()
    // Awaited without moving the clock, so the end itself must settle the question.
    expect(await waiting).toBeUndefined()
  })
})
