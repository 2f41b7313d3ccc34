/*
 * Runs whole firmware upgrades against simulated devices, from the job that a page puts into a
 * device's record to the versions that the device reports afterwards. A test plugs a simulator in,
 * confirms images with `upgrade`, lets mocked time run with `pass`, and then compares what the
 * device logged, what the user was told and what the store shows. The helpers share `device`,
 * which `plugIn` replaces, so records and images have to be asked for after the right device is in
 * place. Ports, store and stubbed storage outlive a test: the hook takes `device` away, but a
 * second device has to be unplugged by the test that brought it.
 */
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import { u32ToBytes } from '@/device/core/bytes'
import { sessionKeyOf } from '@/device/core/device-descriptor'
import { KeyCode } from '@/device/core/special-key-code'
import type { FirmwareUpgradeItem } from '@/device/core/firmware'
import { loadModel } from '@/device/models/model-files'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash, type SimulatedFirmware } from '@/simulator/devices/firmware'
import { type FirmwarePart, firmwareImage } from '@/simulator/cloud/firmware-images'
import { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { SimulatedScreenReceiver } from '@/simulator/devices/screen-receiver'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { CommonHidClient } from '@/services/common-hid-client'
import { handleSwitchDevice } from '@/store/connection'
import { newerImages } from '@/store/firmware/firmware-check'
import { interruptedModels, isUpgradeInterrupted } from '@/store/firmware/interrupted-upgrade'
import { 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import { stubStorage } from '@/store/storage.test-support'
import { departures, messages, ports, reachThrough, service, startSessions, store } from './sessions.test-support'

// Boot loaders are looked for on known systems only.
vi.hoisted(() => vi.stubGlobal('navigator', { userAgent: 'Linux' }))

/**
 * What `record`, `image`, `upgrade` and the fault helpers refer to. A device that is attached
 * straight through `ports` does not become it.
 */
let device: SimulatedFirmware<unknown>

/** A receiver makes room for what is paired with it, but it is the receiver that is upgraded here. */
const record = () =>
  store.getCurrentDeviceList().find(({ deviceType }) => deviceType.id === device.identity.id) ??
  store.getCurrentDevice()

/**
 * Goes second by second because an upgrade fetches modules with dynamic imports, which mocked
 * timers do not bring in. Every step first waits for imports under way, so that the timers set
 * after them exist when time moves on. A fraction counts as a whole step: `pass(0.5)` lets a full
 * second go by.
 */
async function pass(seconds: number): Promise<void> {
  for (let passed = 0; passed < seconds; passed++) {
    await vi.dynamicImportSettled()
    await vi.advanceTimersByTimeAsync(1000)
  }
}

/**
 * Sets `device` and attaches it before the first wait, so a caller that does not await at once can
 * still change the simulator before any mocked time has passed.
 */
function plugIn(other: SimulatedFirmware<unknown>): Promise<void> {
  device = other
  ports.plugIn(other)
  return pass(10)
}

/**
 * Reads the loader setup of the current `device`, so it can only be called once the target is in
 * place. The item has no `version`, which makes the upgrade accept any reported version that
 * differs from the one before.
 */
const image = (part: FirmwarePart, version: number): FirmwareUpgradeItem => ({
  method: part,
  file: firmwareImage(part, version, device.loaders!.setup.support[part]!),
})

/** The user confirms the images that a page has prepared. */
function upgrade(...items: FirmwareUpgradeItem[]): void {
  // Drops what was sent while the device was identified. Tests index into the log from the start
  // of the upgrade, and `halfWay` counts its reports from here as well.
  device.log.length = 0
  messages.length = 0
  // The task looks at the event on each of its passes and begins only at this very value, so the
  // list and the event go in together.
  const job = { 需要升级的列表: items, 升级事件: 'start_开始调用', modelId: device.identity.id }
  Object.assign(record().设备升级, job)
}

beforeAll(() => {
  stubStorage()
  startSessions()
})
// Tests that need another device unplug this one first. Its model is 3096, the number that the
// recovery tests below expect.
beforeEach(() => plugIn(simulatedDevices.keyboard(noFlash)))

afterEach(async () => {
  ports.unplug(device)
  // An upgrade that is still running rests three seconds before it lets go of its device, and must
  // not reach into the next test.
  await pass(20)
})

/** Pulls the keyboard out the next time that it restarts by itself. */
function pullOutAtRestart(): void {
  // Unsubscribes before it unplugs, so it acts once: the same device can be plugged in again later
  // and restart undisturbed.
  const pullOut = () => {
    device.restarts.unsubscribe(pullOut)
    ports.unplug(device)
  }
  device.restarts.subscribe(pullOut)
}

/** Does something to the report that arrives as number 100, in the middle of the image. */
function halfWay(act: (report: Uint8Array) => void): void {
  // Returning undefined lets the report go on as usual, but `act` gets the array itself and can
  // change its bytes on the way. The fault stays in place until another one is set, and `upgrade`
  // starts the count anew.
  device.fault = report => {
    if (device.log.length === 100) act(report)
    return undefined
  }
}

describe('an upgrade', () => {
  it('goes through the boot loader, and the device comes back with its new version', async () => {
    upgrade(image('usb', 0x401))
    await pass(4)
    expect(record().设备升级.升级事件).toBe('ing_调用中')
    await pass(30)
    expect(record().deviceType.version.usb).toBe(0x401)
    expect(messages).toMatchObject([{ type: 'success', message: '固件升级完成' }])
    expect(store.deviceToUpgrade).toBe(undefined)

    // The log holds, in this order, the command that sends the keyboard into its boot loader, the
    // start of the transfer, 250 pieces of the image and the closing check.
    const [enter, start, ...rest] = device.log.map(report => [...report])
    // The first 0x5000 bytes of a main image are its head, which is not sent.
    const payload = [...image('usb', 0x401).file.subarray(0x5000)]
    const sum = payload.reduce((all, byte) => all + byte, 0)
    expect(enter.slice(0, 9)).toEqual([0x7f, 0x55, 0xaa, 0x55, 0xaa, 0, 0, 0x82, 0])
    // 250 pieces of 64 bytes make 16000 bytes, or 0x3e80. Count and length both go low byte first,
    // hence 250, 0 and 0x80, 0x3e.
    expect(start.slice(0, 7)).toEqual([0xba, 0xc0, 250, 0, 0x80, 0x3e, 0])
    expect(rest.slice(0, 250).flat()).toEqual(payload)
    // The check repeats count and length around the plain sum of the payload's bytes, which takes
    // four bytes.
    const check = [0xba, 0xc2, 250, 0, ...u32ToBytes(sum), 0x80, 0x3e, 0, 0]
    expect(rest[250].slice(0, check.length)).toEqual(check)
  })

  it.each([
    'kv6602_qv751_3m_1k_1k',
    'kv6609_qv027_v7_uk_8k_8k_3m',
    'pan1086_qv187_uk_soc',
    'yc3121_qv475_1k_dm_nolight_v400',
    'yc3121_qj004_qv528_1m_1k_kv1049es',
  ])('knows the boot loader of the chip in %s', async name => {
    ports.unplug(device)
    const entry = fullDeviceCatalog.find(device => device.name === name)!
    await plugIn(new SimulatedMagneticKeyboard(entry, (await loadModel(name))!))
    upgrade(image('usb', 0x402))
    await pass(40)
    expect(record().deviceType.version.usb).toBe(0x402)
  })

  it.each([
    ['keyboard-screen', { usb: 0x401, rf: 0x402, oled: 0x403, flash: 0x404 }],
    ['keyboard-yc500', { usb: 0x401 }],
    ['mouse-pan1080', { usb: 0x401, rf: 0x402 }],
    ['mouse-pan1080-8k', { usb: 0x401, rf: 0x402 }],
    ['mouse-ch585', { usb: 0x401 }],
    ['receiver-screen', { usb: 0x401, rf: 0x402, oled: 0x403 }],
    ['receiver-ch585', { usb: 0x401, oled: 0x403 }],
  ] as const)('reaches every part of %s', async (name, versions) => {
    ports.unplug(device)
    await plugIn(simulatedDevices[name](noFlash))
    // Keeps the order in which the parts are listed above, which is also the order in which they
    // are written: the main chip comes first.
    const parts = Object.entries(versions) as [FirmwarePart, number][]
    upgrade(...parts.map(([part, version]) => image(part, version)))
    // Four images take three rests of 3 s between them and one more at the end, on top of the
    // transfers, the restarts and the questions for new versions.
    await pass(60)
    expect(messages).toEqual([{ type: 'success', message: '固件升级完成' }])
    expect(device.versions).toMatchObject(versions)
  })

  it('goes through while another device takes pictures, which arrive too', async () => {
    // Both are taken before the mouse is plugged in, because `device` and with it `record()` mean
    // the mouse from then on. For the same reason the keyboard needs its own unplugging.
    const [keyboard, painted] = [device as SimulatedMagneticKeyboard, record()]
    onTestFinished(() => ports.unplug(keyboard))
    await plugIn(simulatedDevices['mouse-ch585'](noFlash))
    // Slows the keyboard down so that its 150 pictures outlast the upgrade of the mouse. Below,
    // the mouse has its new version while the pictures are still on their way, so neither waited
    // for the other.
    keyboard.delay = 50
    const frames = Array.from({ length: 150 }, () => ({ allKey: [{ key: 'KeyA', rgb: 255 }], delay: 100 }))
    Object.assign(painted.灯效编辑, { 灯效rgb_frames: frames, 写入动态灯效: 'start_开始调用' })
    await pass(3)
    upgrade(image('usb', 0x401))
    await pass(30)
    expect([device.versions.usb, painted.灯效编辑.写入动态灯效]).toEqual([0x401, 'ing_调用中'])
    await pass(60)
    expect(keyboard.state.animationLength).toBe(150)
    expect(messages.map(({ type }) => type)).toEqual(['success', 'success'])
  })

  // Fit by itself and first in its list, so the unfit image behind it has to hold back the whole
  // list. It can't come from `image`, since this line runs while tests are collected and `device`
  // is not set yet.
  const sound: FirmwareUpgradeItem = { method: 'usb', file: firmwareImage('usb', 0x401, 0x5000) }
  // A file of exactly 0x5000 bytes is a head with nothing behind it. Pieces of 64 bytes are
  // counted in 16 bits, at most 65535, and 0x10000 pieces are one more than that.
  it.each<[string, FirmwareUpgradeItem[]]>([
    ['shorter than its head', [sound, { method: 'usb', file: new Uint8Array(0x5000) }]],
    ['longer than a loader can count', [sound, { method: 'usb', file: new Uint8Array(0x5000 + 0x10000 * 64) }]],
    ['for a part that can not be upgraded', [{ method: 'mled', file: new Uint8Array(0x20000) }]],
  ])('sends nothing of an image that is %s', async (_, items) => {
    upgrade(...items)
    await pass(20)
    expect(device.log).toEqual([])
    expect(messages).toMatchObject([{ type: 'error', message: ['固件文件不适用于此设备，设备未作任何更改'] }])
    expect(record().isOnline).toBe(true)
  })
})

it('what a macro does is known after an upgrade where the mouse has it at the same place, and nowhere else', async () => {
  ports.unplug(device)
  const mouse = simulatedDevices['mouse-ch585'](noFlash)
  await plugIn(mouse)
  const played = { KeyA: KeyCode.Middle, KeyB: KeyCode.Back, KeyC: KeyCode.Forward }
  for (const [keyCode, button] of Object.entries(played)) {
    const event = [{ type: 'keyboard' as const, keyCode, isDown: true }]
    store.currentSelectedMacro_键盘设置_宏设置 = { id: 'a', name: '', delay: 1, loopTime: 1, type: '循环次数', event }
    store.state_鼠标改键.当前选择的鼠标按键 = button
    设置改键_鼠标(store, '宏设置')
  }
  await pass(5)
  // Gives the number of events that are known of each macro, and false for a setting that is no
  // macro. Every macro here has one event, so 1 means known and 0 means that the button plays a
  // macro nobody knows the content of.
  const known = () =>
    record().KB改键设置.所有改键信息[0].configs.map(config => config.type === 'ConfigMacro' && config.macro.length)
  expect(known()).toEqual([1, 1, 1])
  const [buttons] = mouse.state.buttons
  // A button takes four bytes: the one at place 3 starts at byte 12, the one at place 4 at byte
  // 16.
  const [forwardAt, backAt] = [3 * 4, 4 * 4]
  // Changes the mouse while the app can't see it. Forward gets four other bytes and is no macro
  // any more, Back points to another macro, and Middle stays as it was. Hence [1, 1, 1] becomes
  // [1, 0]: Middle is still known, Back is a macro without known events, and Forward is gone from
  // the list.
  mouse.restarts.subscribe(() => {
    buttons.splice(forwardAt, 4, 1, 0, 244, 0)
    buttons[backAt + 2] = 7
  })
  upgrade(image('usb', 0x401))
  await pass(40)
  expect(record().deviceType.version.usb).toBe(0x401)
  expect(known()).toEqual([1, 0])
})

// The number is the model that is held to be likely afterwards. In the first two cases the boot
// loader was seen during the upgrade and can be tied to 3096. In the third it never appeared, so
// 3096 is possible but not likely.
it.each([
  ['refuses what arrived', '设备没有接受新固件', 3096, () => halfWay(report => (report[0] ^= 1))],
  ['is unplugged half way', '固件传输中断', 3096, () => halfWay(() => ports.unplug(device))],
  ['never shows its boot loader', '设备没有进入升级模式', undefined, pullOutAtRestart],
])('a device that %s is found in its boot loader later, and recovered', async (_, reason, model, goWrong) => {
  goWrong()
  upgrade(image('usb', 0x401))
  await pass(40)
  expect(messages).toMatchObject([{ type: 'error', message: ['固件升级失败!(升级失败请插拔重试)', reason] }])
  expect(record().isOnline).toBe(false)

  ports.unplug(device)
  // The log is emptied for the recovery, so a fault left in place would strike again at its report
  // number 100.
  device.fault = () => undefined
  await pass(1)
  await plugIn(device)
  expect(record()).toMatchObject({ isOnline: true, deviceType: { isBoot: true } })
  // Kept from before the recovery, since `record()` describes the running keyboard afterwards,
  // while the question below is whether anything is still remembered for this boot loader.
  const boot = record().deviceType
  expect(interruptedModels(boot)).toEqual({ likely: model, possible: [3096] })
  upgrade(image('usb', 0x403))
  await pass(40)
  expect(interruptedModels(boot).possible).toEqual([])
  expect(record()).toMatchObject({ isOnline: true, deviceType: { id: 3096, isBoot: false, version: { usb: 0x403 } } })
})

it('one that waits in its boot loader comes into view beside a device that nobody uses', async () => {
  const keyboard = device
  onTestFinished(() => ports.unplug(keyboard))
  const mouse = simulatedDevices['mouse-ch585'](noFlash)
  // Set before the mouse is plugged in, so it appears as its boot loader from the start.
  mouse.loaders!.state.waiting = 'usb'
  await plugIn(mouse)
  // Asks the store directly, as `record()` would look for the mouse by its model first, and what
  // counts here is which device is in view.
  expect(store.getCurrentDevice().deviceType).toMatchObject({ isBoot: true })
})

it.each([
  ['pan1086_qv187_uk_soc', 0x502a],
  ['yc3121_qj003_qv098_68k_uk_1m_1k', 0x4016],
  ['yc3121_qj004_qv528_1m_1k_kv1049es', 0x4016],
])('%s is recovered as it is upgraded, whatever its boot loader (%i) is used for', async (name, bootProduct) => {
  ports.unplug(device)
  const keyboard = (await simulateModel(name, noFlash))!
  keyboard.loaders!.setup.bootProduct = bootProduct
  // Met in its boot loader first: the app has not seen this simulator running before, and so has
  // no session to take its model from.
  keyboard.loaders!.state.waiting = 'usb'
  await plugIn(keyboard)
  upgrade(image('usb', 0x403))
  await pass(40)
  expect(messages).toEqual([{ type: 'success', message: '固件升级完成' }])
  expect(record()).toMatchObject({ isOnline: true, deviceType: { isBoot: false, version: { usb: 0x403 } } })
})

it.each(['pan1086_qj002_qv208_3m_1k', 'yc3123_qj002_qv007_3m_1k', 'mouse_qv262_8k'])(
  '%s, pulled out while its radio is written, is known again, recovered and in use',
  async name => {
    ports.unplug(device)
    const other = (await simulateModel(name, noFlash))!
    other.versions.rf = 0x100
    await plugIn(other)
    halfWay(() => ports.unplug(device))
    upgrade(image('rf', 0x201))
    await pass(40)
    device.fault = () => undefined
    await plugIn(device)
    const { id } = device.identity
    expect(record().deviceType.isBoot).toBe(true)
    expect(interruptedModels(record().deviceType).likely).toBe(id)
    // In its boot loader a device takes a radio image only when it is alone in the list. With
    // several images, the first has to be that of the main chip.
    upgrade(image('rf', 0x201))
    await pass(40)
    expect(messages).toEqual([{ type: 'success', message: '固件升级完成' }])
    expect(record()).toMatchObject({ isOnline: true, deviceType: { id, isBoot: false, version: { rf: 0x201 } } })
    expect(isUpgradeInterrupted(id)).toBe(false)
  },
)

describe('unplugged at any moment of its upgrade, a keyboard can be upgraded to the end afterwards:', () => {
  const target = { usb: 0x401, rf: 0x402, oled: 0x403, flash: 0x404 }
  const parts = Object.entries(target) as [FirmwarePart, number][]
  // Builds the images at each call, because `image` needs the device that is plugged in at that
  // moment.
  const allImages = () => parts.map(([part, version]) => image(part, version))

  /** What the pages offer for the device as it returns. */
  function offered(): FirmwareUpgradeItem[] {
    const { deviceType } = record()
    const { id } = device.identity
    // A running keyboard is offered what is newer than its own versions, possibly nothing. One
    // that waits in its boot loader gets only the main image, as it comes back as another device
    // once that is written.
    if (!deviceType.isBoot) {
      const images = Object.fromEntries(allImages().map(({ method, file }) => [method, file]))
      return newerImages(['v401', 'rfv402', 'oledv403', 'flashv404'], images, deviceType, isUpgradeInterrupted(id))!
    }
    expect(interruptedModels(deviceType).possible).toEqual([id])
    return [image('usb', target.usb)]
  }

  it.each([0.5, 1.5, 4, 9, 14, 22, 26, 31])('after %d s', async seconds => {
    ports.unplug(device)
    await plugIn(simulatedDevices['keyboard-screen'](noFlash))
    upgrade(...allImages())
    // Not `pass`, which would round 0.5 s up to a whole second and 1.5 s up to two.
    await vi.advanceTimersByTimeAsync(seconds * 1000)
    ports.unplug(device)
    await pass(40)
    // Also shows that the moment lay within the upgrade. Had it been finished by then, the case
    // would prove nothing about being unplugged.
    expect(messages.filter(({ type }) => type === 'success')).toEqual([])
    // Two rounds can be needed: the first gets a keyboard out of its boot loader with the main
    // image alone, and the second offers the other parts to the running device.
    for (let tries = 0; tries < 2; tries++) {
      await plugIn(device)
      const items = offered()
      if (items.length) upgrade(...items)
      await pass(60)
      ports.unplug(device)
      await pass(2)
    }
    // Asks the simulator itself, since each round ends with the device unplugged.
    expect(device.versions).toEqual(target)
  })
})

it.each([
  ['screen', 'oled', true],
  ['radio', 'rf', false],
] as const)('a new main chip without a new %s (%s) leaves the device in use: %s', async (_, part, isInUse) => {
  ports.unplug(device)
  await plugIn(simulatedDevices['keyboard-screen'](noFlash))
  // The blank file is long enough for the upgrade to begin, so the failure comes only after the
  // main chip has its new firmware.
  upgrade(image('usb', 0x401), { method: part, file: new Uint8Array(0x10000 + 640) })
  await pass(60)
  expect(messages[0]).toMatchObject({ type: 'error' })
  // After a failed radio the device is let go without a question. After a failed screen it is
  // asked for its main version, and stays in use if it answers.
  expect(record().isOnline).toBe(isInUse)
})

it.each(['rf', 'oled'] as const)('a part (%s) that was left without firmware can be upgraded again', async part => {
  ports.unplug(device)
  await plugIn(simulatedDevices['keyboard-screen'](noFlash))
  const offered = () => {
    const { deviceType } = record()
    // One byte is enough, as this list only tells what would be offered. What is sent comes from
    // `image`.
    const images = { [part]: new Uint8Array(1) }
    return newerImages(['v400', `${part}v999`], images, deviceType, isUpgradeInterrupted(deviceType.id))
  }
  halfWay(() => ports.unplug(device))
  upgrade(image(part, 0x999))
  await pass(40)
  device.fault = () => undefined
  // Removes the error of the broken upgrade, so that the warning given when the device returns
  // stands alone.
  messages.length = 0
  await plugIn(device)
  expect(messages).toMatchObject([{ type: 'warning' }])
  expect(record().deviceType.version[part]).toBeFalsy()
  expect(offered()).toMatchObject([{ method: part }])
  upgrade(image(part, 0x999))
  await pass(60)
  expect([record().deviceType.version[part], offered()]).toEqual([0x999, []])
})

it('what another device was upgraded to does not hide that a radio was left without firmware', async () => {
  ports.unplug(device)
  await plugIn(simulatedDevices['keyboard-screen'](noFlash))
  const keyboard = device
  halfWay(() => ports.unplug(device))
  upgrade(image('rf', 0x999))
  await pass(40)
  await plugIn(simulatedDevices['mouse-ch585'](noFlash))
  upgrade(image('usb', 0x401))
  await pass(40)
  expect(messages).toMatchObject([{ type: 'success' }])
  ports.unplug(device)
  // The success of the mouse clears only what was noted for the mouse. The note for the keyboard
  // lasts while it is unplugged.
  expect([device, keyboard].map(({ identity }) => isUpgradeInterrupted(identity.id))).toEqual([false, true])
})

describe('no firmware is written while it is unclear which boot loader is the right one:', () => {
  // The two bytes that start a transfer. Other reports may well be in the logs, such as the
  // command to restart, but no image may have been begun.
  const isImage = ([first, second]: Uint8Array) => first === 0xba && second === 0xc0

  it.each([
    ['a mouse waits in its own', 'mouse-ch585', false],
    ['another keyboard waits in its own', 'keyboard-yc500', false],
    ['a mouse takes the place of the keyboard', 'mouse-ch585', true],
  ] as const)('%s', async (_, name, isPulledOut) => {
    const other = simulatedDevices[name](noFlash)
    other.loaders!.state.waiting = 'usb'
    const plugInOther = () => ports.plugIn(other)
    // The other boot loader arrives just when the keyboard should show its own. If the keyboard is
    // pulled out as well, the wrong one is the only one to be found.
    device.restarts.subscribe(plugInOther)
    if (isPulledOut) pullOutAtRestart()
    upgrade(image('usb', 0x401))
    await pass(40)
    device.restarts.unsubscribe(plugInOther)
    expect([...device.log, ...other.log].filter(isImage)).toEqual([])
    const reason = '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备'
    expect(messages).toMatchObject([{ type: 'error', message: ['固件升级失败!(升级失败请插拔重试)', reason] }])
    ports.unplug(other)
    await plugIn(device)
    expect(record()).toMatchObject({ isOnline: true, deviceType: { isBoot: true } })
    // The keyboard obeyed the command to restart but got no image, so it still waits in its boot
    // loader, and its model is remembered from the upgrade that was begun.
    expect(interruptedModels(record().deviceType).possible).toEqual([3096])
  })

  it('that of another chip is there long before the right one', async () => {
    const other = simulatedDevices['keyboard-yc500'](noFlash)
    other.loaders!.state.waiting = 'usb'
    // For six seconds the wrong boot loader is the only one on the bus, then the right one joins
    // it. The upgrade may write to neither.
    const comeLate = () => {
      device.restarts.unsubscribe(comeLate)
      ports.unplug(device)
      ports.plugIn(other)
      setTimeout(() => ports.plugIn(device), 6000)
    }
    device.restarts.subscribe(comeLate)
    upgrade(image('usb', 0x401))
    await pass(40)
    ports.unplug(other)
    expect([...device.log, ...other.log].filter(isImage)).toEqual([])
  })

  it('the device never left, and another one comes', async () => {
    const other = simulatedDevices['keyboard-boot'](noFlash)
    // The keyboard never gets the command and keeps running, while a foreign boot loader turns up
    // at that very moment. That one appears after the command is no proof that it belongs to the
    // keyboard.
    device.fault = ([command]) => {
      if (command !== 0x7f) return undefined
      ports.plugIn(other)
      return 'drop'
    }
    upgrade(image('usb', 0x401))
    await pass(40)
    ports.unplug(other)
    expect(other.log.filter(isImage)).toEqual([])
  })
})

it('a keyboard whose chip has the boot loader of another family is upgraded, too', async () => {
  const { setup } = device.loaders!
  const { bootProduct } = setup
  setup.bootProduct = 0x504d
  upgrade(image('usb', 0x401))
  await pass(60)
  setup.bootProduct = bootProduct
  expect(messages).toMatchObject([{ type: 'success' }])
})

it('another keyboard of its model that comes while it restarts gets none of its firmware', async () => {
  ports.unplug(device)
  await plugIn(simulatedDevices['keyboard-screen'](noFlash))
  const other = simulatedDevices['keyboard-screen'](noFlash)
  let restarts = 0
  const plugInOther = () => {
    // The first restart leads into the boot loader and passes undisturbed. From the second on, the
    // twin takes the place of the keyboard for five seconds, before the radio image is due.
    if (++restarts < 2) return
    ports.unplug(device)
    ports.plugIn(other)
    setTimeout(() => ports.plugIn(device), 5000)
  }
  device.restarts.subscribe(plugInOther)
  upgrade(image('usb', 0x401), image('rf', 0x402))
  await pass(60)
  device.restarts.unsubscribe(plugInOther)
  expect(messages).toMatchObject([{ type: 'success' }])
  // The twin still has the radio version that it was set up with.
  expect([device.versions.rf, other.versions.rf]).toEqual([0x402, other.loaders!.setup.versions.rf])
  ports.unplug(other)
})

it('pictures that a screen did not get whole are not called written', async () => {
  ports.unplug(device)
  await plugIn(simulatedDevices['keyboard-screen'](noFlash))
  // Loses a single report. Nothing confirms pictures while they are sent, so the loss shows only
  // when the device still tells version 1 after several questions, and the result is a warning
  // instead of an error.
  device.fault = () => (device.log.length === 100 ? 'drop' : undefined)
  upgrade(image('flash', 0x404))
  await pass(60)
  const message = ['设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新']
  expect(messages).toMatchObject([{ type: 'warning', message }])
  expect(record()).toMatchObject({ isOnline: true, deviceType: { version: { flash: 1 } } })
})

it('firmware of another version than the server says is not called upgraded', async () => {
  // With `version` given, only that number counts as success. The keyboard does change to 0x401,
  // but 0x403 was announced.
  upgrade({ ...image('usb', 0x401), version: 0x403 })
  await pass(60)
  expect(messages).toMatchObject([{ type: 'warning' }])
  expect(record()).toMatchObject({ isOnline: true, deviceType: { version: { usb: 0x401 } } })
})

it('what a device refuses as its upgrade begins reaches it all the same', async () => {
  const { debounce } = record().其他设置
  record().其他设置.debounce = debounce + 3
  let reports = 0
  upgrade(image('usb', 0x401))
  // The first three reports are refused, so the changed setting is still unsaved when the upgrade
  // is due, and the upgrade lets it go first. The restart command is refused up to report 99, so
  // the keyboard can't leave while this fault lasts.
  device.fault = ([command]) => (++reports <= 3 || (command === 0x7f && reports < 100) ? 'refuse' : undefined)
  await pass(3)
  device.fault = () => undefined
  await pass(40)
  expect(messages).toMatchObject([{ type: 'success' }])
  expect([record().其他设置.debounce, device.versions.usb]).toEqual([debounce + 3, 0x401])
})

it('a device that took its firmware but never comes back is not called upgraded', async () => {
  upgrade(image('usb', 0x401))
  await pass(3)
  // Subscribed only now, when the keyboard is already in its boot loader. The next restart is the
  // one that should bring the new firmware up.
  pullOutAtRestart()
  await pass(40)
  expect(messages).toMatchObject([{ type: 'warning', message: ['固件已写入，但设备没有重新连接，请插拔设备'] }])
  expect(Object.values(store.deviceDic).some(({ 设备升级 }) => 设备升级.isMissed)).toBe(true)
})

it('other devices that come and go during an upgrade are taken up afterwards', async () => {
  const leaving = simulatedDevices['keyboard-iso'](noFlash)
  const coming = simulatedDevices['keyboard-split'](noFlash)
  const online = () => store.getCurrentDeviceList().map(({ deviceType }) => deviceType.displayName)
  const [own] = online()
  ports.plugIn(leaving)
  await pass(10)
  upgrade(image('usb', 0x401))
  await pass(3)
  const before = online()
  ports.unplug(leaving)
  ports.plugIn(coming)
  await pass(2)
  // Two seconds after the exchange the list is unchanged: the one that left is still in it, and
  // the one that came is not. Both are dealt with once the upgrade has let go of its device.
  expect(online()).toEqual(before)
  await pass(30)
  expect(online().toSorted()).toEqual([own, coming.interfaces[0].productString].toSorted())
  expect(store.getCurrentDevice().deviceType.displayName).toBe(own)
  ports.unplug(coming)
})

it('a receiver takes its mouse along while it restarts, of which nobody needs to hear', async () => {
  ports.unplug(device)
  await plugIn(simulatedDevices['receiver-ch585'](noFlash))
  const { deviceType } = store.getCurrentDeviceList().find(({ deviceType }) => deviceType.type === 'dongle')!
  // What is paired with a receiver may be in view instead of it, so the receiver is chosen
  // explicitly.
  handleSwitchDevice(store, sessionKeyOf(deviceType))
  departures.length = 0
  upgrade(image('usb', 0x106))
  await pass(60)
  expect(messages).toEqual([{ type: 'success', message: '固件升级完成' }])
  expect(departures).toEqual([])
  expect(store.getCurrentDeviceList().map(({ deviceType }) => deviceType.type)).toEqual(['dongle', 'mouse'])
  expect(record().deviceType.type).toBe('dongle')
})

describe('a keyboard that is plugged in while another one is recovered', () => {
  const other = simulatedDevices['keyboard-iso'](noFlash)

  // Starts from a keyboard that is already in its boot loader. The other one is plugged in at
  // report 100, right before `goWrong` gets the same report.
  async function recover(goWrong: (report: Uint8Array) => void): Promise<void> {
    ports.unplug(device)
    await plugIn(simulatedDevices['keyboard-boot'](noFlash))
    halfWay(report => {
      ports.plugIn(other)
      goWrong(report)
    })
    upgrade(image('usb', 0x401))
    await pass(60)
  }

  afterEach(() => ports.unplug(other))

  it('is taken up when the recovery fails', async () => {
    await recover(report => (report[0] ^= 1))
    expect(messages).toMatchObject([{ type: 'error' }])
    // The keyboard that refused its image is still a boot loader and of no use, so it is dropped
    // and only the newcomer remains.
    expect(store.getCurrentDeviceList().map(({ deviceType }) => deviceType.id)).toEqual([other.identity.id])
  })

  it('is not taken for the recovered one', async () => {
    // Called in the middle of the image, so the next restart is the one out of the boot loader.
    // The other keyboard is present by then, and must not pass for the one that vanished.
    await recover(pullOutAtRestart)
    expect(messages).toMatchObject([{ type: 'warning' }])
  })

  it('nor when it comes after that one was pulled out', async () => {
    ports.unplug(device)
    await plugIn(simulatedDevices['keyboard-boot'](noFlash))
    // Leaving and arriving happen within one restart, so the other keyboard appears just when the
    // recovered one is expected.
    const replace = () => {
      device.restarts.unsubscribe(replace)
      ports.unplug(device)
      ports.plugIn(other)
    }
    device.restarts.subscribe(replace)
    upgrade(image('usb', 0x401))
    await pass(60)
    expect(messages).toMatchObject([{ type: 'warning' }])
  })
})

describe('through the local services', () => {
  beforeAll(() => reachThrough('service'))
  // The way to the devices is shared by the tests, so the ones after this block need the browser's
  // back.
  afterAll(() => reachThrough('browser'))

  it('no other program reaches a device while its firmware is written, and any does afterwards', async () => {
    const other = new CommonHidClient(service.client)
    const { devAddr } = record().deviceType
    other.startDeviceMonitoring([], () => {})
    await pass(1)
    // A refusal becomes false, so that the answers can be compared in the order in which they were
    // asked.
    const ask = () => other.sendFeatureReport(devAddr, 0, 64, [0x8f]).catch(() => false)
    const answers: Promise<boolean>[] = []
    // The fault can't wait for the answer, so the promise is stored and awaited only after the
    // upgrade.
    halfWay(() => answers.push(ask()))
    upgrade(image('usb', 0x401))
    await pass(40)
    answers.push(ask())
    expect(await Promise.all(answers)).toEqual([false, true])
    expect(messages).toMatchObject([{ type: 'success' }])
    other.stopDeviceMonitoring()
  })

  it('a fast mouse that comes out of its boot loader at its old address is recovered', async () => {
    ports.unplug(device)
    const mouse = simulatedDevices['mouse-pan1080-8k'](noFlash)
    mouse.loaders!.state.waiting = 'usb'
    await plugIn(mouse)
    upgrade(image('usb', 0x401))
    await pass(60)
    expect(messages).toMatchObject([{ type: 'success' }])
  })
})

describe('the radio of a receiver', () => {
  it('is recovered from its boot loader, and the receiver stays in use', async () => {
    ports.unplug(device)
    // Not awaited yet: the radio has to be set to wait in its boot loader before time moves on and
    // the receiver is identified.
    const plugged = plugIn(simulatedDevices['receiver-screen'](noFlash))
    device.loaders!.state.waiting = 'rf'
    await plugged
    expect(record().deviceType.isBoot).toBe(true)
    upgrade(image('rf', 0x402))
    await pass(40)
    expect(record()).toMatchObject({ isOnline: true, deviceType: { id: device.identity.id, isBoot: false } })
  })

  it('gets nothing but its firmware, even while a keyboard behind the receiver is read', async () => {
    ports.unplug(device)
    const { identity } = simulatedDevices['receiver-screen'](noFlash)
    const { keyboard } = simulatedDevices.receiver(noFlash).paired
    device = new SimulatedScreenReceiver(identity, { keyboard }, 'pan1080')
    ports.plugIn(device)
    // `plugIn` would let ten seconds go by. After five the keyboard behind the receiver is still
    // being read, which the next line makes sure of, so the upgrade begins in the middle of that.
    await pass(5)
    expect(store.isInitializingDevice).toBe(true)
    upgrade(image('rf', 0x402))
    await pass(60)
    expect(messages).toEqual([{ type: 'success', message: '固件升级完成' }])
    expect(store.isInitializingDevice).toBe(false)
  })
})
