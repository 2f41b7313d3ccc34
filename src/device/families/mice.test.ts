/*
 * Drives the protocol objects of several mouse families against simulated mice and compares what
 * comes back with what was written. Each test gets its device object from plugIn or objectFor,
 * passes every call to it through run, and then looks at the result, at the bytes in the mouse's
 * state or at the reports in its log. Faults set on the mouse drop reports, to show what a lost
 * write or question leads to. Fake timers are on from the making of the object until the cleanup
 * after the test, which destroys the object made last.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import type { MagneticMouseProtocol, MouseProtocol, Pan1080MouseProtocol } from '@/device/core/device-protocol'
import type { KeyConfig } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import { connect, run } from '@/device/link/connected-device.test-support'
import { createDeviceObject } from '@/device/models/device-factory'
import { loadModel } from '@/device/models/model-files'
import { SimulatedCh585Mouse } from '@/simulator/devices/ch585-mouse'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedMouse } from '@/simulator/devices/mouse'
import { simulatedMice } from '@/simulator/devices/simulated-mice'
import type { CommonMsNRF54L } from './nrf54l-mouse'

/**
 * Starts as a no-op so that the cleanup can run even when a test fails before it has made a device
 * object.
 */
let end = () => {}

/** Makes a plugged mouse's device object, as the session manager does. */
async function objectFor<Protocol>(mouse: SimulatedMouse, id: number): Promise<Protocol> {
  // The second object of a test would otherwise be made under the fake timers that the first one
  // turned on.
  vi.useRealTimers()
  const dev = (await createDeviceObject(await connect(mouse, id)))!
  // Holds one object only: a test that makes a second one has to call end itself before that, or
  // the first is never destroyed.
  end = () => dev.destory()
  vi.useFakeTimers()
  return dev as Protocol
}

/**
 * Plugs a mouse in under its own id. Tests for a model with another id call objectFor directly,
 * since the id decides which model's rules apply.
 */
async function plugIn<Name extends keyof typeof simulatedMice, Protocol>(name: Name) {
  const mouse = simulatedMice[name](noFlash) as ReturnType<(typeof simulatedMice)[Name]>
  return { mouse, dev: await objectFor<Protocol>(mouse, mouse.identity.id) }
}

afterEach(() => {
  end()
  vi.useRealTimers()
})

const light = { type: 'LightBreath', option: 2, bright: 3, speed: 1, rgb: 0xffffff, dazzle: false }
/**
 * x and y differ in each stage, and so do the colours, so swapped axes or mixed-up stages would
 * show in a comparison.
 */
const stages = [400, 800, 1600, 3200, 6400, 12800, 25600, 40000].map((x, i) => ({ x, y: x / 2, rgb: 0x010203 * i }))
const toA: KeyConfig = { type: 'combo', original: KeyCode.Back, index: 0, skey: 0, key: 4, key2: 0 }
const off: KeyConfig = { type: 'forbidden', original: KeyCode.Forward, index: 0 }
/**
 * A key equal to its original means that the button is to be itself again, so its default action
 * is written to its slot.
 */
const itself: KeyConfig = { type: 'ConfigMouse', original: KeyCode.Back, index: 0, key: KeyCode.Back }

describe.each(['mouse-pan1080', 'mouse-ch585', 'mouse-nrf54l'] as const)('the buttons of a %s', name => {
  it('take new actions on one profile, and their own again', async () => {
    const { dev } = await plugIn<typeof name, MouseProtocol>(name)
    expect(await run(dev.setKeyConfig([toA, off], 1))).toBe(true)
    // The configs come back in another order than they were given: they are rebuilt from the
    // matrix, which knows slots and not the order of a call.
    expect(await run(dev.getKeyConfig(1))).toEqual([off, toA])
    // Buttons with their default action yield no config, so an untouched profile reads as an empty
    // list.
    expect(await run(dev.getKeyConfig(0))).toEqual([])
    expect(await run(dev.setKeyConfigSimple(itself, 1))).toBe(true)
    // The simple call reads the matrix first and sends all of it back, which is why the forbidden
    // button is still there.
    expect(await run(dev.getKeyConfig(1))).toEqual([off])
  })

  it('keep what they did when a matrix arrives only in part', async () => {
    const { mouse, dev } = await plugIn<typeof name, MouseProtocol>(name)
    let writes = 0
    // Commands below 128 are the writes here. The first one passes and later ones are lost; reads
    // are not counted, as the comparison stops before the increment.
    mouse.fault = ([command]) => (command < 128 && ++writes > 1 ? 'drop' : undefined)
    await run(dev.setKeyConfig([toA], 0))
    mouse.fault = () => undefined
    // The first part did arrive, yet the old actions must still hold: a matrix counts only when it
    // is whole.
    expect(await run(dev.getKeyConfig(0))).toEqual([])
  })

  it('keep macros and recoil tables, of which a shorter one leaves nothing of the last', async () => {
    const { mouse, dev } = await plugIn<typeof name, MouseProtocol>(name)
    const macro = (events: number): KeyConfig => {
      const step = { type: 'keyboard', action: 'down', value: 4 } as const
      const steps = Array.from({ length: events }, () => step)
      return { ...toA, type: 'ConfigMacro', macro: steps, macroType: 'on_off', repeatCount: 7, macroIndex: 3 }
    }
    expect(await run(dev.setMacro(macro(40), 3))).toBe(true)
    expect(await run(dev.setMacro(macro(1), 3))).toBe(true)
    // Repeat count 7 leads, then comes the single step with its value 4. The zeros behind it show
    // that nothing of the 40 steps is left.
    expect(mouse.state.macros[3].slice(0, 8)).toEqual([7, 0, 4, 0x80, 0, 0, 0, 0])
    // The button must not play what was there before.
    expect(await run(dev.setMacro({ ...macro(0), repeatCount: 0 } as KeyConfig, 3))).toBe(true)
    expect(mouse.state.macros[3].slice(0, 4)).toEqual([0, 0, 0, 0])
    // A macro of 100 steps does not fit, and is refused as a whole instead of being cut.
    expect(await run(dev.setMacro(macro(100), 3))).toBe(false)
    const shots = Array.from({ length: 150 }, (_, i) => i + 1)
    expect(await run(dev.setGun(shots, 15))).toBe(true)
    expect(await run(dev.getGun(15))).toEqual(shots)
    expect(await run(dev.setGun([1, 2, 0], 15))).toBe(true)
    // The last value is 0 but belongs to the shot 1, 2, 0. The read rounds the two used bytes up
    // to three, so the zero is kept.
    expect(await run(dev.getGun(15))).toEqual([1, 2, 0])
    // 300 values exceed the 256 bytes of a table, so this is refused before anything is sent.
    expect(await run(dev.setGun(Array(300).fill(1), 15))).toBe(false)
  })

  // Each header is chunk number, bytes that count, and 1 for the last report. With 70 used values,
  // 14 lie in the second report; rounded up to whole shots that is 15, plus 1 because the shot
  // borders have moved on by a byte, so 16. With 55 values the rounding gives 57, which is capped
  // at the 56 that a report holds.
  it.each([
    ['nothing', [], [[0, 0, 1]]],
    [
      'a last shot across two reports',
      [...Array(70).fill(1), ...Array(30).fill(0)],
      [
        [0, 56, 0],
        [1, 16, 1],
      ],
    ],
    ['a shot that ends behind its report', Array(55).fill(1), [[0, 56, 1]]],
  ])('tell how much counts of a recoil table with %s', async (_, table, headers) => {
    const { mouse, dev } = await plugIn<typeof name, MouseProtocol>(name)
    await run(dev.setGun(table, 2))
    expect(mouse.log.map(report => [...report.subarray(2, 5)])).toEqual(headers)
  })
})

describe('a PAN1080 mouse', () => {
  it('gets its options back as they were read, with only the edited ones changed', async () => {
    const { mouse, dev } = await plugIn<'mouse-pan1080', Pan1080MouseProtocol>('mouse-pan1080')
    const options = {
      profile: 2,
      currentReportRate: 4000,
      debounce: 5,
      mp: {
        lightOff: true,
        wheelLightOff: true,
        smooth: false,
        ledSelect: true,
        powerSaveMode: false,
        buttonChange: 1,
        wheelToButton: 20,
        buttonToWheel: 10,
        xSensitivity: 90,
        ySensitivity: 110,
        liftCutOff: 2,
        angelSnap: true,
        FPS: true,
      },
      light,
      logoLight: [1, 2, 3, 4, 5, 6, 7, 8],
      sleep: { time_24: 60, time_bt: 120, deepTime_24: 1200, deepTime_bt: 1800 },
      batteryColors: [0x010203, 0xff0000],
      chargingSwitch: true,
    }
    expect(await run(dev.setMouseOption0(options))).toBe(true)
    expect(await run(dev.getMouseOption0())).toEqual(options)
    // A light mode from newer firmware survives a change of something else.
    const block = mouse.state.settings[16]
    // Eight bytes replace eight, so the rest of the block stays in place. Mode 11 is one that the
    // codec does not know, hence the undefined light below.
    block.splice(24, 8, 11, 1, 2, 3, 4, 5, 6, 7)
    const read = (await run(dev.getMouseOption0()))!
    expect(read.light).toBeUndefined()
    // The options now carry no light, and the write has to leave those eight bytes as they are
    // instead of clearing them.
    await run(dev.setMouseOption0({ ...read, debounce: 9 }))
    expect(mouse.state.settings[16].slice(24, 32)).toEqual([11, 1, 2, 3, 4, 5, 6, 7])
  })

  it('keeps the red of its first battery colour, whose place is that of kill mode on other mice', async () => {
    const { mouse, dev } = await plugIn<'mouse-pan1080', Pan1080MouseProtocol>('mouse-pan1080')
    const block = () => mouse.state.settings[16]
    // 0xf0 is neither 0 nor 1, so it would be lost if the byte were rewritten as a flag with each
    // change of another option.
    block().splice(54, 3, 0xf0, 0x80, 0x10)
    const read = (await run(dev.getMouseOption0()))!
    await run(dev.setMouseOption0({ ...read, debounce: 9 }))
    expect(block().slice(54, 57)).toEqual([0xf0, 0x80, 0x10])
    for (const FPS of [true, false]) {
      const told = (await run(dev.getMouseOption0()))!
      await run(dev.setMouseOption0({ ...told, mp: { ...told.mp, FPS } }))
      // Only an edit of FPS itself takes over the first byte, as 1 or 0; the two bytes after it
      // stay.
      expect(block().slice(54, 57)).toEqual([Number(FPS), 0x80, 0x10])
    }
  })

  it('keeps eight DPI stages for each profile', async () => {
    const { dev } = await plugIn<'mouse-pan1080', Pan1080MouseProtocol>('mouse-pan1080')
    expect(await run(dev.setMouseOption1(1, 9, [...stages, stages[0]]))).toBe(true)
    // Nine stages went in and eight come out; the current stage 9 lies outside them and is read as
    // 0.
    expect(await run(dev.getMouseOption1(1))).toEqual({ current: 0, dpis: stages })
    // Profile 0 still starts at 800, not at the 400 just written to profile 1.
    expect((await run(dev.getMouseOption1(0)))?.dpis[0].x).toBe(800)
  })

  it('tells the versions of both its chips when it is a fast one', async () => {
    const { dev } = await plugIn<'mouse-pan1080-8k', Pan1080MouseProtocol>('mouse-pan1080-8k')
    expect([await run(dev.getUSBVersion()), await run(dev.getRFVersion())]).toEqual([0x0105, 0x0203])
  })
})

describe('a CH585 mouse', () => {
  const rates = [8000, 4000, 2000, 1000, 500, 250, 125, 125]

  it('keeps its parameters, and those that have commands of their own beside them', async () => {
    const { dev } = await plugIn<'mouse-ch585', MouseProtocol>('mouse-ch585')
    // Set before the parameters on purpose: the call after it has no argument for this flag and
    // must not reset it.
    expect(await run(dev.setSNEDORFPS20000(true))).toBe(true)
    expect(await run(dev.setAllParams0(3, 5, 10, 60, 600, 2000, 1, true, false, true, rates, 2))).toBe(true)
    expect(await run(dev.getAllParams0())).toEqual({
      profile: 3,
      debounce: 5,
      scrollUpTime: 10,
      sleepTime_24: 60,
      sleepTime_bt: 600,
      currentReportRate: 2000,
      silentHeight: 1,
      lineRepair: true,
      waveRepair: false,
      motionSync: true,
      listReportRate: rates,
      FPS20000: true,
      按键低延时: 2,
    })
  })

  it('keeps its light and its DPI stages', async () => {
    const { dev } = await plugIn<'mouse-ch585', MouseProtocol>('mouse-ch585')
    await run(dev.setMouseLightParam(false, light))
    // The light's settings are stored even while it is switched off.
    expect(await run(dev.getMouseLightParam())).toEqual({ ...light, open: false })
    await run(dev.setDPI(8, 2, stages))
    expect(await run(dev.getDPI(0))).toEqual({ current: 2, dpis: stages })
  })
})

describe('a mouse with magnetic buttons', () => {
  let mouse: Awaited<ReturnType<typeof plugIn<'mouse-nrf54l', CommonMsNRF54L>>>['mouse']
  let dev: CommonMsNRF54L & MagneticMouseProtocol

  beforeEach(async () => {
    ;({ mouse, dev } = await plugIn<'mouse-nrf54l', CommonMsNRF54L>('mouse-nrf54l'))
  })

  it('tells its abilities and its version when it is asked once', async () => {
    const support = { supportMouseMagAxis: true, supportHapticMotor: true }
    expect(await run(dev.getMouseFeatureSupport())).toEqual(support)
    expect(await run(dev.getUSBVersion())).toBe(0x0105)
    // The version comes out of the reply to the first question, so the second sends nothing.
    expect(mouse.log).toHaveLength(1)
  })

  it('has levels for each button, which its parameters tell too', async () => {
    mouse.state.settings[16].fill(0)
    await run(dev.set马达震动强度('alt', 3))
    await run(dev.set释放行程档位('left', 2))
    await run(dev.set按下行程档位('right', 4))
    // The level 3 appears twice in one report: 'alt' sets both buttons at once.
    expect([...mouse.log[0].subarray(0, 5)]).toEqual([72, 1, 3, 1, 3])
    expect(await run(dev.get释放行程档位())).toEqual({ left: 2, right: 0 })
    // The left button was never set and its stored level is 0. This getter tells it as 1, whereas
    // the parameters below give the 0 and the release getter leaves a 0 as it is.
    expect(await run(dev.get按下行程档位())).toEqual({ left: 1, right: 4 })
    expect(await run(dev.getAllParams0())).toMatchObject({
      左键马达震动强度: 3,
      右键马达震动强度: 3,
      左键释放行程: 2,
      右键释放行程: 0,
      左键按下行程: 0,
      右键按下行程: 4,
    })
  })

  it('reports how far its buttons are pressed', async () => {
    const reports: number[][] = []
    mouse.travel = { left: 12, right: 3 }
    // Subscribed before the request, since the travel is already expected to be there when the
    // request has finished.
    mouse.inputReports.subscribe(({ data }) => reports.push([...data.subarray(0, 3)]))
    expect(await run(dev.set获取按键行程())).toBe(true)
    expect(reports).toEqual([[0x40, 12, 3]])
  })
})

it('a mouse that misses a question does not pass for one whose settings are all 0', async () => {
  const ch585 = await plugIn<'mouse-ch585', MouseProtocol>('mouse-ch585')
  const miss = () => 'drop' as const
  // A successful write first, so that its bare reply is what the mouse still shows when the next
  // question is lost. Read as settings, that reply would look like a block of zeros.
  await run(ch585.dev.setCountDown(5))
  ch585.mouse.fault = miss
  expect([await run(ch585.dev.getAllParams0()), await run(ch585.dev.getDPI(0))]).toEqual([undefined, undefined])
  // The next plugIn overwrites end, so the first mouse has to be closed here.
  end()
  const pan1080 = await plugIn<'mouse-pan1080', Pan1080MouseProtocol>('mouse-pan1080')
  await run(pan1080.dev.setCountDown(5))
  pan1080.mouse.fault = miss
  const asked = [await run(pan1080.dev.getMouseOption0()), await run(pan1080.dev.getMouseOption1(0))]
  expect(asked).toEqual([undefined, undefined])
})

describe('models with ways of their own', () => {
  it.each([
    ['mouse-pan1080', 21141, 10],
    ['mouse-ch585', 21020, 9],
  ] as const)('a %s of id %i counts debounce in half milliseconds', async (name, id, at) => {
    const mouse = simulatedMice[name](noFlash)
    const write = async (debounce: number) => {
      if (name === 'mouse-ch585') {
        const dev = await objectFor<MouseProtocol>(mouse, id)
        await run(dev.setAllParams0(0, debounce, 0, 0, 0, 1000, 0, false, false, false, []))
        return (await run(dev.getAllParams0()))?.debounce
      }
      const dev = await objectFor<Pan1080MouseProtocol>(mouse, id)
      // This family takes its options as one object, so the present ones are read and sent back
      // with the new debounce.
      await run(dev.setMouseOption0({ ...(await run(dev.getMouseOption0()))!, debounce }))
      return (await run(dev.getMouseOption0()))?.debounce
    }
    expect(await write(3)).toBe(3)
    // With two steps to the millisecond, 3 is stored as 6 and read back as 6 / 2 = 3. The byte's
    // place differs between the families.
    expect(mouse.state.settings[16][at]).toBe(6)
  })

  it('one can give its pairing button another action, and back', async () => {
    const mouse = simulatedMice['mouse-ch585'](noFlash)
    const dev = await objectFor<MouseProtocol>(mouse, 21002)
    const pair = { original: KeyCode.PAIR, index: 0 }
    // Four bytes to a button, so slot 6 covers bytes 24 to 27.
    const slot = () => mouse.state.buttons[0].slice(6 * 4, 7 * 4)
    await run(dev.setKeyConfig([{ type: 'forbidden', ...pair }], 0))
    expect(slot()).toEqual([0, 0, 0, 0])
    await run(dev.setKeyConfigSimple({ type: 'ConfigMouse', ...pair, key: KeyCode.PAIR }, 0))
    // The default action is copied from the model's matrix, not encoded from the config, because
    // pairing is not an ordinary mouse action.
    expect(slot()).toEqual([20, 200, 4, 0])
  })

  it('one has twice as many buttons, some of them with the same key', async () => {
    const entry = fullDeviceCatalog.find(({ id }) => id === 21044)!
    const mouse = new SimulatedCh585Mouse(entry, (await loadModel(entry.name))!, noFlash)
    const dev = await objectFor<MouseProtocol>(mouse, entry.id)
    // Index 1 picks the second of the buttons that share this key; with index 0 the action would
    // belong to the first.
    const second: KeyConfig = { type: 'combo', original: KeyCode.Digit1, index: 1, skey: 0, key: 4, key2: 0 }
    expect(await run(dev.setKeyConfig([second], 0))).toBe(true)
    expect(mouse.log).toHaveLength(3)
    // Slot 16 starts at byte 64, behind the 56 bytes of the first report, so this also shows that
    // later reports land in their place.
    expect(mouse.state.buttons[0].slice(16 * 4, 17 * 4)).toEqual([0, 0, 4, 0])
    expect(await run(dev.getKeyConfig(0))).toEqual([second])
  })
})
