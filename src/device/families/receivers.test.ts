/*
 * Checks receivers with a screen and the audio device against simulated hardware, through the same
 * factory that makes the real device objects. Each test plugs in a simulator, calls the protocol
 * through run, and then looks at the result or at the reports that the simulator logged. Failures
 * are staged by replacing the simulator's getFeature with a fixed answer. Connecting happens on
 * real timers and the tests themselves on fake ones.
 */
import { afterEach, describe, expect, it, vi } from 'vitest'
import type { AudioProtocol, DeviceProtocol, ReceiverProtocol } from '@/device/core/device-protocol'
import { connect, open, run } from '@/device/link/connected-device.test-support'
import { describeAudioDevice } from '@/device/link/audio-frame-device'
import { DongleLink, dongleLinks } from '@/device/link/dongle-link'
import { createDeviceObject } from '@/device/models/device-factory'
import { noFlash } from '@/simulator/devices/firmware'
import { simulatedReceivers } from '@/simulator/devices/simulated-receivers'

/**
 * The device plugged in last, kept here so that afterEach can close it. The tests' own dev is the
 * same object under a narrower type.
 */
let dev: DeviceProtocol

afterEach(() => {
  dev.destory()
  vi.useRealTimers()
})

/**
 * The keys must be names in simulatedReceivers, as plugIn uses them for both lookups.
 */
const ids = { 'receiver-screen': 2726, 'receiver-ch585': 3861 }

async function plugIn(name: keyof typeof ids) {
  // A test may plug in twice, and the first time leaves fake timers on.
  vi.useRealTimers()
  const receiver = simulatedReceivers[name](noFlash)
  const deviceType = await connect(receiver, ids[name])
  dongleLinks.set(deviceType.devAddr, new DongleLink(deviceType.filter, deviceType.thid))
  dev = (await createDeviceObject(deviceType))!
  vi.useFakeTimers()
  return { receiver, dev: dev as ReceiverProtocol }
}

const versionsOf = async (dev: ReceiverProtocol) => [
  await run(dev.getUSBVersion()),
  await run(dev.getRFVersion()),
  await run(dev.getOledVersion()),
]

describe('a receiver with a screen', () => {
  it('tells the versions of its parts, in the way of its chip', async () => {
    const screen = { oledVersion: 0x0103, flashVersion: 0x0201 }
    // The older chip's low byte is 25, whose decimal digits are read as hexadecimal, hence 0x25.
    expect(await versionsOf((await plugIn('receiver-screen')).dev)).toEqual([0x25, 0x12, screen])
    // The second plugIn overwrites the shared variable, so afterEach would no longer reach this
    // device.
    dev.destory()
    // This chip gives a plain 16-bit version, and its radio version is a fixed 0.
    expect(await versionsOf((await plugIn('receiver-ch585')).dev)).toEqual([0x0105, 0, screen])
  })

  it('gives an old version by its high byte alone', async () => {
    const { receiver, dev } = await plugIn('receiver-screen')
    // The high byte 1 is shifted to 256 and the low byte 5 is ignored.
    receiver.getFeature = async () => Uint8Array.of(240, 5, 1)
    expect(await run(dev.getUSBVersion())).toBe(256)
    receiver.getFeature = async () => Uint8Array.of(240, 0, 0)
    expect(await run(dev.getUSBVersion())).toBeUndefined()
    // The answer begins with 173 instead of the 240 that was asked, so it doesn't count as a
    // reply.
    receiver.getFeature = async () => Uint8Array.of(173, 5, 1)
    expect(await run(dev.getUSBVersion())).toBeUndefined()
  })

  it('shows an animation once all its frames are there', async () => {
    const { receiver, dev } = await plugIn('receiver-screen')
    // The right edge of 260 doesn't fit in one byte, so the corners' high bytes are tested too.
    const box = { left: 3, top: 0, right: 260, bottom: 80 }
    const frames = [0, 1].map(currentFrame => ({
      ...box,
      currentFrame,
      frameNum: 2,
      frameDelay: 400,
      data: Array.from({ length: 100 }, (_, i) => i + currentFrame),
    }))
    expect(await run(dev.getTFTLCDDataRGBImg('16', frames[0]))).toBe(true)
    const progress: number[] = []
    expect(await run(dev.setTFTLCDDataRGBImg('16', frames[0], part => progress.push(part)))).toBe(true)
    // One of two frames has arrived, so nothing may be shown yet.
    expect(receiver.screen.shown).toBeUndefined()
    await run(dev.setTFTLCDDataRGBImg('16', frames[1]))
    // The delay of 400 is cut to 255, the most its single byte can hold.
    expect(receiver.screen.shown).toEqual({
      layer: 0,
      box: [3, 0, 260, 80],
      delay: 255,
      frames: frames.map(({ data }) => data),
    })
    // 100 bytes make two parts of at most 56, so progress is 0/2, then 1/2, then the final 1.
    expect(progress).toEqual([0, 0.5, 1])
    // The first report is the announcement and is left out. Byte 6 of the others is the length of
    // the part: 56 and 44 for each of the two frames.
    expect(receiver.log.slice(1).map(report => report[6])).toEqual([56, 44, 56, 44])
  })

  it('announces pictures of any length, and gives up when they are not taken', async () => {
    const { receiver, dev } = await plugIn('receiver-screen')
    // A 0 in byte 1 means the picture is not accepted, so the announcement is repeated.
    receiver.getFeature = async () => Uint8Array.of(169, 0)
    // An announcement needs just the length, so an object without any bytes will do.
    const data = { length: 1_000_000 }
    const frame = { currentFrame: 0, frameNum: 1, frameDelay: 0, data, left: 0, top: 0, right: 1, bottom: 1 }
    expect(await run(dev.getTFTLCDDataRGBImg('24', frame as never))).toBe(false)
    // Receivers announce ten times, where the base class has eleven.
    expect(receiver.log).toHaveLength(10)
    // 1,000,000 is 0x0f4240, low byte first. Its two low bytes stand in the header at 4 and 5, and
    // the others at 16 and 17, behind the eight bytes of the corners.
    expect([4, 5, 16, 17].map(at => receiver.log[0][at])).toEqual([0x40, 0x42, 0x0f, 0])
  })

  it('takes its settings itself, whatever device is selected, and reports an erasure that failed', async () => {
    const { receiver, dev } = await plugIn('receiver-screen')
    expect(await run(dev.setScreenMenu({ menu: true, time: 5 }))).toBe(true)
    expect(receiver.told[47].slice(0, 3)).toEqual([47, 1, 5])
    expect(await run(dev.setFlashChipErase())).toBe(true)
    // The last byte is 0x54 where ERASED has 0x55, and a single wrong byte is enough to fail.
    receiver.getFeature = async () => Uint8Array.of(172, 0xaa, 0xaa, 0x55, 0x54)
    expect(await run(dev.setFlashChipErase())).toBe(false)
    // Nothing may have been passed on to the paired mouse.
    expect(receiver.paired.mouse.device.log).toEqual([])
  })
})

describe('the audio device', () => {
  // Audio devices are described by describeAudioDevice rather than connect, and need no entry in
  // dongleLinks.
  async function plugInAudio() {
    vi.useRealTimers()
    const audio = simulatedReceivers.audio(noFlash)
    const { filter, thid } = await open(audio)
    const deviceType = (await describeAudioDevice(filter, thid, () => false))!
    dev = (await createDeviceObject(deviceType))!
    vi.useFakeTimers()
    return { audio, deviceType, dev: dev as AudioProtocol }
  }

  it('is known by its own kind of question', async () => {
    const { audio, deviceType } = await plugInAudio()
    expect([deviceType.id, deviceType.type]).toEqual([-2, 'audio'])
    expect([...audio.log[0].subarray(0, 7)]).toEqual([0xa5, 0x5a, 0x11, 1, 0xff, 0x16, 0])
  })

  // Volumes are rounded to whole numbers and kept within 0 to 100, as reading them back shows.
  it.each([
    [49.6, 50],
    [150, 100],
    [-3, 0],
  ])('takes the volume %d as %i', async (volume, taken) => {
    const { dev } = await plugInAudio()
    expect(await run(dev.setVolume(volume))).toBe(true)
    expect(await run(dev.getVolume())).toBe(taken)
  })

  it('has no volume as long as its answer is no whole frame', async () => {
    const { audio, dev } = await plugInAudio()
    // A good answer is fetched before getFeature is replaced, and each case then spoils one byte
    // of it.
    const reply = await audio.getFeature(0)
    for (const [at, value] of [
      [0, 0],
      [3, 0x40],
      [3, 5],
    ]) {
      // Uint8Array.from makes a copy, so one case's wrong byte doesn't carry over into the next.
      audio.getFeature = async () => Uint8Array.from(reply).fill(value, at, at + 1)
      expect(await run(dev.getVolume())).toBeUndefined()
    }
  })
})
