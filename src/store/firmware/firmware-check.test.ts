/*
 * Checks which firmware a device is offered, first from version numbers alone and then with a
 * local version server. In the second part `connect` puts a device into the store,
 * `checkFirmwareUpdate` or `startRecovery` runs on it, and the result shows in its upgrade list,
 * in `store.deviceToUpgrade` and in the messages. Those tests share one store, one server and one
 * list of messages, so the list is emptied after each test, and the test that closes the server
 * has to stay the last of them.
 */
import { afterAll, afterEach, beforeAll, describe, expect, it, vi } from 'vitest'
import { loadCatalog } from '@/device/catalog/device-catalog'
import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import { DJ } from '@/device/core/device-state-model'
import { messageSubject, type UserMessage } from '@/device/core/subjects'
import { noFlash } from '@/simulator/devices/firmware'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { type LocalServer, serve } from '@/simulator/services/local-server'
import { cloudAt } from '@/simulator/stand-ins'
import { versionServer } from '@/simulator/cloud/version-server'
import { AppStore } from '../app-store'
import { checkFirmwareUpdate, firmwareVersionText, newerImages } from './firmware-check'
import { startRecovery } from './firmware-recovery'

/**
 * Only versions decide what is offered, so one byte can serve as the image of every part.
 */
const image = new Uint8Array(1)
const all = { usb: image, rf: image, oled: image, flash: image }

describe('an image is offered when it is newer', () => {
  // Keyboard versions are read as hexadecimal: `0123` is 291, newer than 290 but not than 291. A
  // part that the server names and the device did not report gives undefined, which is not the
  // same as an empty list, where nothing is newer. A `v` without digits offers nothing.
  it.each([
    ['v106_rfv103_oledv12', { usb: 0x105, rf: 0x103, oled: 0x11 }, ['usb', 'oled']],
    ['0123', { usb: 290 }, ['usb']],
    ['0123', { usb: 291 }, []],
    ['v106_oledv12', { usb: 0x105 }, undefined],
    ['v', { usb: 1 }, []],
  ])('%s for %j', (text, version, expected) => {
    const upgrades = newerImages(text.split('_'), all, { type: 'keyboard', version })
    expect(upgrades?.map(({ method }) => method)).toEqual(expected)
  })

  it('receivers count on in decimals, their screens do not', () => {
    // Read as hexadecimal, `rfv300` would be 768 and wrongly newer than 300. The screen is the
    // other way round: `oledv31` is 49 against 48, but read as a decimal 31 it would seem older.
    const version = { usb: 300, rf: 300, oled: 0x30 }
    const upgrades = newerImages(['v301', 'rfv300', 'oledv31'], all, { type: 'dongle', version })
    expect(upgrades?.map(({ method }) => method)).toEqual(['usb', 'oled'])
  })
})

describe('with the version server', () => {
  const withRadio = simulatedDevices['keyboard-screen'](noFlash).identity.id
  const store = new AppStore()
  const filter = { type: 'bootKeyboard', vendorId: 0x3151, productId: 0x4036, usage: 2, usagePage: 0xffff } as const
  const everyPart = { usb: 0, rf: 0, oled: 0, flash: 0 }
  const messages: UserMessage[] = []
  const collect = (message: UserMessage) => void messages.push(message)
  let server: LocalServer
  beforeAll(loadCatalog)

  // Replaces the whole dictionary, so the device of an earlier test is gone from the store.
  // `description` comes last and overrides the defaults, among them an empty `version`, which
  // means that the device told none.
  function connect(description: Partial<DeviceDescriptor>): DJ {
    const deviceType = { id: 3096, type: 'keyboard', connect: 'usb', devAddr: 'a', version: {}, ...description }
    const device = new DJ({ isOnline: true, name: '', deviceType: deviceType as DeviceDescriptor })
    // The keys of the answer name the parts that can be written. By default these are all four; a
    // test narrows them by putting its own function here.
    device.session.firmwareOf = async () => everyPart
    store.deviceDic = { device }
    return device
  }

  beforeAll(async () => {
    server = await serve(0, versionServer())
    // Port 0 lets the system pick a free port, so the address is known only after the server
    // listens.
    vi.stubGlobal('standIns', cloudAt(server.port))
    messageSubject.subscribe(collect)
  })
  // Emptied in place, because `collect` goes on pushing into this same array.
  afterEach(() => void (messages.length = 0))
  afterAll(() => server.close())

  it('an outdated device is offered its upgrade', async () => {
    const device = connect({ version: { usb: 0x400 } })
    await checkFirmwareUpdate(store)
    expect(store.deviceToUpgrade).toBe(device)
    expect(device.设备升级.需要升级的列表).toMatchObject([{ method: 'usb' }])
  })

  it('a device is offered only what it can take, and its user is told when that leaves nothing', async () => {
    const device = connect({ id: withRadio, version: { usb: 0x400, rf: 0x100, oled: 0x10, flash: 1 } })
    // `rf` is missing from the answer, so it must be missing from the offer too, although the
    // device reports a version for it.
    device.session.firmwareOf = async () => ({ usb: 0, oled: 0 })
    await checkFirmwareUpdate(store)
    expect(device.设备升级.需要升级的列表).toMatchObject([{ method: 'usb' }, { method: 'oled' }])
    device.设备升级.decline()
    device.session.firmwareOf = async () => ({})
    await checkFirmwareUpdate(store)
    expect(device.设备升级.需要升级的列表).toEqual([])
    expect(messages).toEqual([{ type: 'info', message: '此设备有新固件，但本程序无法写入' }])
  })

  it('a device is asked what it runs only once it was read', async () => {
    const device = connect({ version: {} })
    const key = sessionKeyOf(device.deviceType)
    store.初始化设备列表.add(key)
    // Not awaited yet: the check has to wait while the key is in `初始化设备列表`. The version is filled
    // in before the key is removed; a check that read it at once would find none and end in an
    // error.
    const check = checkFirmwareUpdate(store)
    device.deviceType.version.usb = 0x401
    store.初始化设备列表.delete(key)
    await check
    expect(messages).toMatchObject([{ type: 'info' }])
  })

  it('a part that stays silent after its device was plugged in anew is taken for one without firmware', async () => {
    const version = { usb: 0x401, rf: 0, oled: 0x11, flash: 2 }
    const device = connect({ id: withRadio, version })
    await checkFirmwareUpdate(store)
    // Asking again on the same connection must not count as plugging in anew, so the same error is
    // expected twice.
    await checkFirmwareUpdate(store)
    const silence = { type: 'error', message: '设备版本读取异常' }
    expect(messages).toEqual([silence, silence])
    expect(device.设备升级.需要升级的列表).toEqual([])
    // A new `DJ` with the same id and address plays the device plugged in again. `rf: 0` is the
    // silent part, and only now is it offered an image.
    const again = connect({ id: withRadio, version })
    await checkFirmwareUpdate(store)
    expect(again.设备升级.需要升级的列表).toMatchObject([{ method: 'rf' }])
  })

  it('a device in its boot loader gets the image of the model that its user names', async () => {
    // The id of this device names no model to look up, so the number typed by the user decides,
    // and it ends up in `modelId`.
    const device = connect({ id: -105, isBoot: true, filter: { ...filter, interfaceNumber: 2 } })
    await startRecovery(store, '9999')
    expect(device.设备升级).toMatchObject({ 需要升级的列表: [{ method: 'usb' }], modelId: 9999 })
  })

  it('a device that waits for its radio alone says what it is, and gets that of no other model', async () => {
    // `isBoot` is set, but the filter is that of a running keyboard and the id is a real one. So
    // 3096 is refused and only the device's own model is accepted.
    const running = { ...filter, type: 'keyboard', productId: 0x5029, interfaceNumber: 2 } as const
    const device = connect({ id: withRadio, isBoot: true, filter: running })
    await startRecovery(store, '3096')
    expect(messages).toEqual([{ type: 'error', message: '未找到当前可升级的固件请检查ID' }])
    await startRecovery(store, `${withRadio}`)
    expect(device.设备升级.需要升级的列表).toMatchObject([{ method: 'rf' }])
  })

  it.each([false, true])(
    'a late answer changes nothing once its user has asked again (and declined: %s)',
    async isOver => {
      const device = connect({ id: -105, isBoot: true, filter: { ...filter, interfaceNumber: 2 } })
      let arrive = () => {}
      // The executor runs at once, so `arrive` already resolves this promise when it is called
      // below.
      const arrival = new Promise<void>(done => (arrive = done))
      // Taken before the stub goes in; otherwise the stub would call itself.
      const { fetch } = globalThis
      vi.stubGlobal('fetch', async (address: string, options: RequestInit) => {
        if (address.endsWith('firmware-20761')) await arrival
        return fetch(address, options)
      })
      const former = startRecovery(store, '20761')
      // The second request finishes while the first is still held back. When the first answer
      // arrives, it must neither put 20761 in the place of 3096 nor bring back an offer that was
      // declined.
      await startRecovery(store, '3096')
      if (isOver) device.设备升级.decline()
      arrive()
      // Without this wait the expectation could run before the late answer had its chance to do
      // damage.
      await former
      vi.stubGlobal('fetch', fetch)
      expect([device.设备升级.modelId, store.deviceToUpgrade]).toEqual([3096, isOver ? undefined : device])
    },
  )

  it('what was declined for one device is not offered in the place of another one', async () => {
    const waiting = connect({ id: -105, isBoot: true, filter: { ...filter, interfaceNumber: 2 } })
    await startRecovery(store, '9999')
    waiting.设备升级.decline()
    const device = connect({ version: { usb: 0x400 } })
    // `connect` left only the second device there, so both are put in again.
    store.deviceDic = { device, waiting }
    await checkFirmwareUpdate(store)
    expect(store.deviceToUpgrade).toBe(device)
    // Now only the waiting device is left, and its declined offer must not come up again.
    device.isOnline = false
    expect(store.deviceToUpgrade).toBe(undefined)
  })

  it.each([
    ['keyboard', 0x4036, 9998],
    ['mouse', 0x503b, 3096],
    ['receiver', 0x503e, 9998],
  ])('a %s in its boot loader gets no firmware of another kind of device', async (_, productId, id) => {
    // The id of -1 tells nothing and `type` is the same in each row, so the kind can only be told
    // by `productId`. Each row then asks for a model of another kind: 3096 is a keyboard, for
    // instance, and is refused for a mouse.
    const face = { vendorId: 0x3151, productId, usage: 2, usagePage: 0xffff, interfaceNumber: 2 }
    connect({ id: -1, isBoot: true, filter: { type: 'keyboard', ...face } })
    await startRecovery(store, `${id}`)
    expect(messages).toEqual([{ type: 'error', message: '未找到当前可升级的固件请检查ID' }])
    expect(store.deviceToUpgrade).toBe(undefined)
  })

  // The second and the last row have no version either, yet get other messages than the third. So
  // the cable and the model have to be checked before a missing version is reported.
  it.each<[string, Partial<DeviceDescriptor>, UserMessage]>([
    ['is up to date', { version: { usb: 0x401 } }, { type: 'info', message: '当前设备固件为最新无需升级' }],
    ['is unknown there', { id: 1 }, { type: 'info', message: '当前设备固件为最新无需升级' }],
    ['did not tell its version', {}, { type: 'error', message: '设备版本读取异常' }],
    ['has no cable', { connect: 'bt' }, { type: 'error', message: '升级模式只能在有线模式下进行' }],
  ])('a device that %s is told so', async (_, description, message) => {
    connect(description)
    await checkFirmwareUpdate(store)
    expect(messages).toEqual([message])
    expect(store.deviceToUpgrade).toBe(undefined)
  })

  it('a server that is down, or none, does not make a device up to date', async () => {
    // Closes the server for good, so no test that needs it can follow. The device is outdated,
    // which makes "up to date" a wrong answer in both cases.
    server.close()
    connect({ version: { usb: 0x400 } })
    await checkFirmwareUpdate(store)
    vi.stubGlobal('standIns', undefined)
    await checkFirmwareUpdate(store)
    const texts = ['网络连接失败', '此版本未设置服务器，无法使用此功能']
    expect(messages).toEqual(texts.map(message => ({ type: 'error', message })))
  })
})

// Keyboard versions are written in hexadecimal capitals, so 0x10a becomes `10A`. The receiver's 26
// stays decimal instead of becoming `1A`, and parts without a version are left out.
it('a device tells its versions in one line', () => {
  const text = (description: Partial<DeviceDescriptor>) => firmwareVersionText(description as DeviceDescriptor)
  expect(text({ id: 2048, type: 'keyboard', version: { usb: 0x105, rf: 0x10a, oled: 0x12 } })).toBe(
    'ID2048_V105_KEYBOARDV10A_OLEDV12',
  )
  expect(text({ id: 7, type: 'dongle', version: { rf: 26 } })).toBe('ID7_DONGLEV26')
})
