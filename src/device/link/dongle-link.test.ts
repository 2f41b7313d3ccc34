/*
 * Plays a simulated receiver, with a keyboard and a mouse paired to it, against a DongleLink and
 * the DeviceTransports that talk through it. The link takes one interface of the receiver and a
 * VendorReportListener another. Tests change the simulated hardware, let the fake clock run, and
 * judge by the receiver's log and by the events gathered in added, online and errors. Transports
 * are built from the descriptors in added, so the link has to identify a device before a test can
 * open it.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { selfIdentifyingDongles } from '@/device/catalog/receivers'
import { readU32 } from '@/device/core/bytes'
import { ID_QUERY } from '@/device/core/link-codes'
import { identifiedDevices, setDongleStatusPollSuspended } from '@/device/core/registry'
import {
  type DeviceChangeEvent,
  deviceChangeSubject,
  deviceErrorSubject,
  type DeviceOnlineEvent,
  deviceOnlineSubject,
  visibilitySubject,
} from '@/device/core/subjects'
import { ch585MouseCommands } from '@/device/families/ch585-mouse-commands'
import { readOf } from '@/device/families/reports'
import { noFlash } from '@/simulator/devices/firmware'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { simulatedMice } from '@/simulator/devices/simulated-mice'
import { UsbPorts } from '@/simulator/hid/usb-ports'
import { ChecksumMode } from './command-frame'
import { open, run } from './connected-device.test-support'
import { DeviceTransport } from './device-transport'
import { DongleLink, dongleLinks } from './dongle-link'
import { VendorReportListener } from './vendor-report-listener'

const KEYBOARD = 3096
const MOUSE = 9998
const plain = { id: 0, vid: 0x3151, pid: 0x402d, displayName: 'Receiver' }
const KEYBOARD_PROFILE = 153
const SET_PROFILE = 25

const makeReceiver = () =>
  new SimulatedReceiver(plain, {
    keyboard: paired(simulatedDevices.keyboard(noFlash)),
    mouse: paired(simulatedMice['mouse-ch585'](noFlash)),
  })

let receiver: ReturnType<typeof makeReceiver>
let link: DongleLink
let listener: VendorReportListener
let added: DeviceChangeEvent[]
let online: DeviceOnlineEvent[]
let errors: number

/**
 * Named, since afterEach must hand the very same functions to unsubscribe.
 */
const onAdd = (event: DeviceChangeEvent) => added.push(event)
const onOnline = (event: DeviceOnlineEvent) => online.push(event)
const onError = () => errors++

const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds)

beforeEach(async () => {
  // Before the link, which notes when it was used last.
  vi.useFakeTimers()
  ;[added, online, errors] = [[], [], 0]
  // The registry outlives a test. An entry left in it could make announceReceiver return early, or
  // let publishChange find a descriptor of an earlier receiver.
  identifiedDevices.clear()
  receiver = makeReceiver()
  const ports = new UsbPorts()
  const { filter, thid } = await open(receiver, ports)
  link = new DongleLink(filter, thid)
  const events = await open(receiver, ports, 1)
  listener = new VendorReportListener(events.filter, events.thid)
  // DeviceTransport.findLink looks here for the receiver; without the entry a transport destroys
  // itself in its constructor.
  dongleLinks.set(filter.devicePath!, link)
  deviceChangeSubject.subscribe(onAdd)
  deviceOnlineSubject.subscribe(onOnline)
  deviceErrorSubject.subscribe(onError)
})

afterEach(() => {
  link.destory()
  listener.destory()
  deviceChangeSubject.unsubscribe(onAdd)
  deviceOnlineSubject.unsubscribe(onOnline)
  deviceErrorSubject.unsubscribe(onError)
  vi.useRealTimers()
})

/** The commands that came to the receiver, without status queries. */
const commands = () => receiver.log.filter(([command]) => command !== 0xf7).map(([command]) => command)

/**
 * Works only for a device that has been announced already; otherwise find gives undefined and the
 * access to deviceType throws.
 */
const transportOf = (id: number) =>
  new DeviceTransport(added.find(({ deviceType }) => deviceType.id === id)!.deviceType as DeviceDescriptor)

describe('a receiver', () => {
  it('tells once of each device behind it, with its battery', async () => {
    receiver.paired.mouse.battery = 35
    // The second call gets the promise of the poll under way, and the later third one finds both
    // ids in pairedIds. That leaves one id query for each device.
    await run(Promise.all([link.instantlyCheckStatus(), link.instantlyCheckStatus()]))
    await run(link.instantlyCheckStatus())
    expect(added.map(({ deviceType, battery }) => [deviceType.id, deviceType.connect, battery])).toEqual([
      [KEYBOARD, '24g', 90],
      [MOUSE, '24g', 35],
    ])
    expect(commands().filter(command => command === ID_QUERY)).toHaveLength(2)
  })

  it('finds a device that wakes later, and reports sleep and waking once each', async () => {
    receiver.paired.keyboard.isAwake = false
    await run(link.instantlyCheckStatus())
    // Starts the polls, one every 2000 ms. The check before it was a single one and set no timer.
    await run(link.dongleWhoAmI())
    expect(added).toHaveLength(1)
    receiver.paired.keyboard.isAwake = true
    await pass(4000)
    expect(added).toHaveLength(2)
    receiver.paired.keyboard.isAwake = false
    await pass(6000)
    receiver.paired.keyboard.isAwake = true
    await pass(6000)
    // The first waking is missing here: publishChange had no descriptor for the keyboard yet, so
    // that one was told as an addition. Later polls that see no change publish nothing.
    expect(online.map(({ type, deviceType }) => [type, deviceType.id])).toEqual([
      ['sleep', KEYBOARD],
      ['wake', KEYBOARD],
    ])
  })

  it('finds a device that wakes later even when it says nothing of itself', async () => {
    receiver.paired.keyboard.isAwake = false
    receiver.fault = ([command]) => (command === 0xf1 ? 'refuse' : undefined)
    // Makes the receiver pass for a model that is a device of its own, so that dongleWhoAmI goes
    // on to ask its id instead of returning once the polls are started.
    link.deviceInfo.productId = selfIdentifyingDongles[0].productId
    // Not awaited, since the receiver may be asked for long in vain. The polls, started before
    // that question, have to find the keyboard.
    void link.dongleWhoAmI()
    await pass(5000)
    receiver.paired.keyboard.isAwake = true
    await pass(4000)
    expect(added.map(({ deviceType }) => deviceType.id)).toContain(KEYBOARD)
  })

  const makeMouseUnknown = () => {
    receiver.paired.mouse.device.fault = ([command]) => (command === ID_QUERY ? 'drop' : undefined)
    // Four bytes of 255 read as id 0xffffffff, for which no descriptor is found. The link still
    // notes it in pairedIds, so the mouse is not asked again at each poll.
    receiver.paired.mouse.device.getFeature = async () => Uint8Array.of(ID_QUERY, 255, 255, 255, 255)
  }

  // Either row brings exactly one error: in the first from the mouse once it wakes, in the second
  // from the receiver's own id while the mouse sleeps on.
  it.each([
    ['a mouse that nobody knows', true, 0x402d],
    ['being unknown itself', false, selfIdentifyingDongles[0].productId],
  ])('finds a keyboard that wakes after %s', async (_, hasMouse, productId) => {
    const { keyboard, mouse } = receiver.paired
    // Both sleep at first, so that the keyboard turns up only after the unknown one was reported.
    keyboard.isAwake = mouse.isAwake = false
    makeMouseUnknown()
    link.deviceInfo.productId = productId
    await run(link.dongleWhoAmI())
    mouse.isAwake = hasMouse
    await pass(5000)
    keyboard.isAwake = true
    await pass(4000)
    expect([errors, added.at(-1)?.deviceType.id]).toEqual([1, KEYBOARD])
  })

  it('tells once that nobody knows it, though it is asked again while a device waits for its firmware', async () => {
    link.deviceInfo.productId = selfIdentifyingDongles[0].productId
    // Polls that find a device in this state call dongleWhoAmI again, which repeats the question
    // to the receiver.
    vi.spyOn(receiver.loaders!, 'radioStatus', 'get').mockReturnValue([1, 1])
    await run(link.dongleWhoAmI())
    await pass(10_000)
    // More than one command besides the status queries shows that it was asked again; unknownId
    // keeps the same id from being reported twice.
    expect([errors, commands().length > 1]).toEqual([1, true])
  })

  it('finds a device that wakes while another one is read, and asks one in vain only once meanwhile', async () => {
    const { mouse } = receiver.paired
    mouse.isAwake = false
    mouse.device.fault = ([command]) => (command === ID_QUERY ? 'refuse' : undefined)
    await run(link.instantlyCheckStatus())
    const keyboard = transportOf(KEYBOARD)
    const read = async (times: number) => {
      for (; times; times--) await run(keyboard.commonMsg([KEYBOARD_PROFILE], ChecksumMode.Bit7))
    }
    const questions = () => mouse.device.log.filter(([command]) => command === ID_QUERY).length
    mouse.isAwake = true
    // Each read puts off the next poll, so the mouse is noticed through greet, in the status
    // queries of the keyboard's exchanges. The set greeted allows it one identification while it
    // stays awake, and askId tries three times: hence the 3 below.
    await read(40)
    const inVain = questions()
    mouse.device.fault = () => undefined
    mouse.isAwake = false
    // One read is enough to see the mouse asleep, which takes it out of greeted. Without that its
    // next waking would be left to the polls, which the reads put off.
    await read(1)
    mouse.isAwake = true
    await read(3)
    keyboard.destory()
    expect([inVain, added.at(-1)?.deviceType.id]).toEqual([3, MOUSE])
  })

  it('keeps serving a keyboard beside a device that nobody knows', async () => {
    makeMouseUnknown()
    await run(link.instantlyCheckStatus())
    expect(errors).toBe(1)
    const keyboard = transportOf(KEYBOARD)
    // The unknown mouse neither ended the link nor kept the keyboard from being identified and
    // answered.
    expect((await run(keyboard.commonMsg([KEYBOARD_PROFILE], ChecksumMode.Bit7)))?.[0]).toBe(KEYBOARD_PROFILE)
    keyboard.destory()
  })
})

describe('devices behind a receiver', () => {
  let keyboard: DeviceTransport
  let mouse: DeviceTransport

  beforeEach(async () => {
    await run(link.instantlyCheckStatus())
    keyboard = transportOf(KEYBOARD)
    mouse = transportOf(MOUSE)
    // Emptied in place, so that the tests count only what comes after the identification.
    receiver.log.length = 0
  })

  afterEach(() => {
    keyboard.destory()
    mouse.destory()
  })

  it('each get their own commands and replies, however many are sent at once', async () => {
    const ask = (device: DeviceTransport) => device.commonMsg([ID_QUERY], ChecksumMode.Bit7)
    // All four share the receiver's queue, since both transports have its address. An exchange
    // includes the choice of the device, so no other can change the selection before the reply is
    // read.
    const replies = await run(Promise.all([ask(keyboard), ask(mouse), ask(mouse), ask(keyboard)]))
    expect(replies.map(reply => readU32(reply!, 1))).toEqual([KEYBOARD, MOUSE, MOUSE, KEYBOARD])
    const selections = () => commands().filter(command => command === 0xf6).length
    const before = selections()
    await run(ask(mouse))
    await run(ask(mouse))
    // A device that is selected already is not selected again.
    expect(selections()).toBeLessThanOrEqual(before + 1)
  })

  it('get nothing while the choice between them fails', async () => {
    receiver.fault = ([command]) => (command === 0xf6 ? 'refuse' : undefined)
    // The mouse was identified last and is still selected, so a command sent on after the refusal
    // would reach it. The second attempt must fail as well: select forgets its choice before it
    // tries, and doesn't take the refused one for made.
    expect(await run(keyboard.sendMsg([SET_PROFILE, 1], ChecksumMode.Bit7))).toBe(false)
    expect(await run(keyboard.sendMsg([SET_PROFILE, 1], ChecksumMode.Bit7))).toBe(false)
    expect(receiver.paired.mouse.device.log.some(([command]) => command === SET_PROFILE)).toBe(false)
  })

  it.each([
    ['a question that came too late', readOf(ch585MouseCommands.Set_设置SENSORDPI参数), 400],
    ['a write', ch585MouseCommands.Set_设置倒计时, 0],
  ])('do not seem to answer in their sleep with their reply to %s', async (_, command, delay) => {
    const { device } = receiver.paired.mouse
    device.delay = delay
    const frame = [command, 1]
    // Either way a reply is left that nobody fetched: the question's comes after its reader gave
    // up, and a write reads none.
    await run<unknown>(delay ? mouse.commonMsg(frame, ChecksumMode.Bit7) : mouse.sendMsg(frame, ChecksumMode.Bit7))
    // Time for the late reply to reach the receiver.
    await pass(1000)
    const question = readOf(ch585MouseCommands.Set_设置所有按键)
    // The mouse falls asleep just as the question arrives; void makes the fault return undefined,
    // so the command itself is not refused. Had dropOldReply not fetched the old reply before, it
    // would now pass for the answer.
    receiver.fault = ([asked]) => void (asked === question && (receiver.paired.mouse.isAwake = false))
    expect(await run(mouse.commonMsg([question], ChecksumMode.Bit7))).toBeUndefined()
    expect(receiver.paired.mouse.isAwake).toBe(false)
  })

  it('say nothing when their reply can not be fetched', async () => {
    // The reply is there, but exchange returns undefined when its command is not accepted, and so
    // does commonMsg.
    receiver.fault = ([command]) => (command === 0xfc ? 'refuse' : undefined)
    expect(await run(mouse.commonMsg([ID_QUERY], ChecksumMode.Bit7))).toBeUndefined()
  })

  it('are given up after a while when the receiver is never ready, or the device asleep', async () => {
    // waitFor asks for the status five times, 100 ms apart, and then gives up, so the promise
    // settles with false instead of hanging.
    receiver.isReady = false
    expect(await run(keyboard.sendMsg([SET_PROFILE, 1], ChecksumMode.Bit7))).toBe(false)
    receiver.isReady = true
    // The receiver itself is ready again, but isCanSend also requires the device to be online.
    receiver.paired.keyboard.isAwake = false
    expect(await run(keyboard.sendMsg([SET_PROFILE, 1], ChecksumMode.Bit7))).toBe(false)
    expect(await run(keyboard.commonMsg([KEYBOARD_PROFILE], ChecksumMode.Bit7))).toBeUndefined()
  })

  it('are left in peace while they are used by hand', async () => {
    const before = commands().length
    // Goes through the listener to onVendorEvent and closes the gate of the keyboard's transport.
    // No report of the end follows, so the command is sent once the gate's time is up.
    receiver.paired.keyboard.device.report(0x0f, 1, 0)
    const sent = keyboard.sendMsg([SET_PROFILE, 1], ChecksumMode.Bit7)
    await pass(100)
    expect(commands()).toHaveLength(before)
    expect(await run(sent)).toBe(true)
  })

  it('answer at once when the receiver went before they were opened', async () => {
    dongleLinks.clear()
    const late = transportOf(KEYBOARD)
    // Awaited without moving the clock, which shows that neither call waits for a timer.
    expect([await late.sendMsg([SET_PROFILE, 1], ChecksumMode.Bit7), await late.isAwake()]).toEqual([false, false])
    expect(receiver.log).toEqual([])
  })

  it('do not miss one another: the end of one leaves the polling to the other', async () => {
    // Holds the polls of the whole receiver, the mouse's too, until the keyboard's transport lets
    // go of them.
    keyboard.forceStopLoopCheckStatus()
    await pass(5000)
    expect(receiver.log).toEqual([])
    keyboard.destory()
    // Long enough for one poll at 2000 ms and too short for a second.
    await pass(2500)
    expect(receiver.log).toHaveLength(1)
  })

  it('are left alone while firmware is written, whatever happens to the window', async () => {
    // While this is set, the link starts no timer and answers checks from its last statuses, so
    // neither event of the window reaches the receiver.
    setDongleStatusPollSuspended(true)
    visibilitySubject.next(false)
    visibilitySubject.next(true)
    await pass(10_000)
    // Reset before the expectation: the flag is shared, and a failure would otherwise leave it set
    // for the next tests.
    setDongleStatusPollSuspended(false)
    expect(receiver.log).toEqual([])
  })

  it('sleep while the window is hidden, and wake with it', async () => {
    online.length = 0
    visibilitySubject.next(false)
    // Told at once, without any reply from the receiver.
    expect(online.map(({ type }) => type)).toEqual(['sleep', 'sleep'])
    visibilitySubject.next(true)
    // Shorter than the 2000 ms between polls: showing the window asks for the status right away.
    await pass(500)
    expect(online.map(({ type }) => type)).toEqual(['sleep', 'sleep', 'wake', 'wake'])
  })

  // Functions, because the table is built before beforeEach has assigned link and keyboard.
  it.each([
    ['a poll', () => link.instantlyCheckStatus()],
    ['a question', () => keyboard.commonMsg([KEYBOARD_PROFILE], ChecksumMode.Bit7)],
  ])('are not woken by the late reply to %s, once the window is hidden', async (_, ask) => {
    online.length = 0
    for (let hides = 0; hides < 2; hides++) {
      visibilitySubject.next(true)
      void ask()
      // An exchange waits 10 ms before it sends anything, so its reply can come only after the
      // window is hidden.
      await pass(5)
      visibilitySubject.next(false)
    }
    await pass(10_000)
    expect(online.map(({ type }) => type)).toEqual(['sleep', 'sleep', 'sleep', 'sleep'])
    // isAwake takes only the keyboard out of hidden. Its status is published again, while the
    // mouse, just as awake, still sleeps to the pages.
    expect(await run(keyboard.isAwake())).toBe(true)
    expect(online.slice(4).map(({ type, deviceType }) => [type, deviceType.id])).toEqual([['wake', KEYBOARD]])
  })
})
