/*
 * Exercises a DeviceTransport against a simulated keyboard, along with the framing of commands and
 * the naming of vendor reports. Each test gets a new keyboard and transport; once they are
 * connected the clock is fake, so anything that waits goes on only when the test advances it.
 * Replies show which command they answer by their first byte, and hand use is played by publishing
 * on the shared vendorEventSubject.
 */
import { setFlagsFromString } from 'node:v8'
import { runInNewContext } from 'node:vm'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { type VendorEvent, vendorEventSubject } from '@/device/core/subjects'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { ChecksumMode, encodeCommand } from './command-frame'
import { connect } from './connected-device.test-support'
import { DeviceTransport } from './device-transport'
import { classifyVendorReport, VendorEventAnnouncer } from './vendor-reports'

let keyboard: SimulatedMagneticKeyboard
let transport: DeviceTransport

beforeEach(async () => {
  keyboard = simulatedDevices.keyboard(noFlash)
  // Connected on the real clock: under the fake one, any timer awaited in here would never fire.
  transport = new DeviceTransport(await connect(keyboard, 3096))
  vi.useFakeTimers()
})

afterEach(() => {
  // Takes the transport off the shared subjects, where it would go on hearing the events of later
  // tests.
  transport.destory()
  vi.useRealTimers()
})

/** Tests replace it by that of a fake clock. */
const { setImmediate: soon } = globalThis
/**
 * A WeakRef keeps its target alive until the current job ends, so a collection proves something
 * only in a later task.
 */
const nextTask = () => new Promise(done => soon(done))

const PROFILE = 153
const OPTIONS = 154

describe('commands', () => {
  // The checksum is 255 less the low byte of the sum before it: 0x8f leaves 0x70 at index 7, and 7
  // + 1 + 2 = 10 leaves 0xf5 at index 8.
  it.each([
    [[0x8f], ChecksumMode.Bit7, [0x8f, 0, 0, 0, 0, 0, 0, 0x70, 0]],
    [[7, 1, 2], ChecksumMode.Bit8, [7, 1, 2, 0, 0, 0, 0, 0, 0xf5]],
    [[1, 2, 3], ChecksumMode.None, [1, 2, 3, 0, 0, 0, 0, 0, 0]],
  ])('%j is framed by mode %i', (command, mode, frame) => expect([...encodeCommand(command, mode)]).toEqual(frame))

  it('each get their own reply, however many are asked at once', async () => {
    const replies = Promise.all([PROFILE, OPTIONS, PROFILE].map(read => transport.commonMsg([read], ChecksumMode.Bit7)))
    await vi.advanceTimersByTimeAsync(100)
    expect((await replies).map(reply => reply?.[0])).toEqual([PROFILE, OPTIONS, PROFILE])
  })

  it('wait while the device is used by hand', async () => {
    const event = { value: new Uint8Array(), uniqueKey: transport.UNIQUE_KEY }
    vendorEventSubject.next({ ...event, type: '切灯效', needSleepTime: 2000 })
    // Bears another key, so onVendorEvent returns before it touches the gate.
    vendorEventSubject.next({ ...event, type: '磁轴行程', uniqueKey: 'another' })
    const sent = transport.sendMsg([PROFILE], ChecksumMode.Bit7)
    await vi.advanceTimersByTimeAsync(1900)
    expect(keyboard.log).toHaveLength(0)
    vendorEventSubject.next({ ...event, type: '停止' })
    await vi.advanceTimersByTimeAsync(150)
    expect(await sent).toBe(true)
  })

  it('end at once when the transport is destroyed, and later ones too', async () => {
    keyboard.delay = 60_000
    const waiting = [transport.commonMsg([PROFILE], ChecksumMode.Bit7), transport.sendMsg([25, 1], ChecksumMode.Bit7)]
    await vi.advanceTimersByTimeAsync(50)
    transport.destory()
    // Only the end can settle these after 50 ms. Both exchanges yield undefined, which sendMsg
    // turns into false.
    expect(await Promise.all(waiting)).toEqual([undefined, false])
    expect(await transport.sendMsg([25, 1], ChecksumMode.Bit7)).toBe(false)
    // Cutting a wait short doesn't cancel the timer under it, so one may be left.
    expect(vi.getTimerCount()).toBeLessThanOrEqual(1)
  })

  it('leave nothing behind once they are answered: lights that follow the music send 20,000 an hour', async () => {
    setFlagsFromString('--expose-gc')
    const answers: WeakRef<Uint8Array>[] = []
    for (let asked = 0; asked < 20; asked++) {
      const reply = transport.commonMsg([PROFILE], ChecksumMode.Bit7)
      await vi.advanceTimersByTimeAsync(40)
      answers.push(new WeakRef((await reply)!))
    }
    // The last one may still be at hand.
    await nextTask()
    // The flag adds gc only to contexts created after it was set, hence the new one.
    runInNewContext('gc')()
    expect(answers.filter(answer => answer.deref()).length).toBeLessThanOrEqual(1)
  })
})

describe('events of the device', () => {
  it.each([
    [[0x03, 0x02, 0x00], '切MAC'],
    [[0x03, 0x00, 0x02], '切WIN'],
    [[0x03, 0x01, 0x09], '省电模式'],
    [[0x03, 0x00, 0x09], '常规模式'],
    [[0x03, 0x05, 0x08], '切fn配置'],
    [[0x0c, 0x05, 0x00], '切换DPI'],
    [[0x0c, 0x05, 0x01], undefined],
    [[0x0f, 0x01, 0x00], '开始'],
    [[0x0d], undefined],
  ])('%j is %s', (data, name) => expect(classifyVendorReport(Uint8Array.from(data))).toBe(name))

  it('are announced at once, and only the last of a burst follows by name', async () => {
    const events: string[] = []
    const announcer = new VendorEventAnnouncer('key', ({ type }: VendorEvent) => events.push(type))
    const announce = (...data: number[]) => announcer.announce(Uint8Array.from(data), Uint8Array.from(data))
    announce(0x04)
    await vi.advanceTimersByTimeAsync(100)
    announce(0x08)
    announce(0x0f, 0, 0)
    await vi.advanceTimersByTimeAsync(299)
    // At 399 ms the name due for the first report, at 300 ms, has not come: the second report put
    // it off to 400 ms.
    expect(events).toEqual(['开始', '开始', '停止'])
    await vi.advanceTimersByTimeAsync(1)
    expect(events.at(-1)).toBe('切侧灯效')
  })
})
