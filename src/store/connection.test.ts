/*
 * Follows how devices are reached: connecting through the browser or the local services, prompting
 * for missing or old services, switching between devices, and leaving the services by a page
 * reload. Each test gets a new store and an empty call log, so the order of calls can be compared
 * as a list. The services answer only when a test says so, which lets it look at the store while a
 * start is still open. The last group also replaces the window, the clock and the storage, because
 * there a choice takes effect only through page events and time.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { DJ } from '@/device/core/device-state-model'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { messageSubject, stateChangedSubject, type UserMessage } from '@/device/core/subjects'
import { AppStore } from './app-store'
import { type Connections, handleAutoConnectDevice, handleSwitchDevice, switchToBrowser } from './connection'
import { promptForOldServices, snoozeIotPrompt } from './iot-prompt'
import { stubStorage } from './storage.test-support'

let store: AppStore
let calls: string[]

beforeEach(() => {
  store = new AppStore()
  calls = []
})

/** Connections whose local services answer only when told. */
function connections(waitForServices: boolean) {
  // Does nothing until the services are first asked; each request then puts its own resolver here.
  let answer = (_result: number) => {}
  const fakes: Connections = {
    devices: {
      setHIDConnectMethod: method => void calls.push(method),
      autoConnect: async () => void calls.push('connect'),
    },
    services: {
      initialization: () => {
        calls.push('services')
        return new Promise(done => (answer = done))
      },
    },
    waitForServices,
  }
  // Wrapped so that the current resolver is looked up at the time of the call. Handing out the
  // variable itself would fix it to the empty function from above.
  return { fakes, answer: (result: number) => answer(result) }
}

test('the browser connection leaves the local services alone', async () => {
  await handleAutoConnectDevice(store, connections(false).fakes)
  expect(calls).toEqual(['web', 'connect'])
  expect(store.isOpenedIot).toBe('failed')
})

// In the first half the services never answer, and the devices are searched all the same.
test('services that do not answer hold up the devices only where they must be there first', async () => {
  store.isUseIotSDK = true
  void handleAutoConnectDevice(store, connections(false).fakes)
  await Promise.resolve()
  expect(calls).toEqual(['proto', 'services', 'connect'])

  const desktop = new AppStore()
  desktop.isUseIotSDK = true
  calls = []
  const { fakes, answer } = connections(true)
  const connected = handleAutoConnectDevice(desktop, fakes)
  // The first attempt is still open, so this one sets the method and returns: a second 'proto' is
  // logged, but no second 'services' and no 'connect'.
  await handleAutoConnectDevice(desktop, fakes)
  expect(calls).toEqual(['proto', 'services', 'proto'])
  answer(0)
  await connected
  expect(calls).toEqual(['proto', 'services', 'proto', 'connect'])
  expect(desktop.isOpenedIot).toBe('success')
})

test('a failed start asks for the services, and the next connection tries them again', async () => {
  store.isUseIotSDK = true
  const { fakes, answer } = connections(false)
  const first = handleAutoConnectDevice(store, fakes)
  // Can be answered right away: the start runs without a pause up to its request to the services,
  // so the resolver is already in place.
  answer(1)
  await first
  expect(store).toMatchObject({ isOpenedIot: 'failed', iotPromptType: '无iot', showDownloadIotPrompt: true })
  // Its user has closed the prompt, and is not asked a second time.
  store.showDownloadIotPrompt = false
  // The missed start is remembered in the store, so a further failure leaves the closed prompt
  // alone. Only a success clears that memory.
  const again = handleAutoConnectDevice(store, fakes)
  answer(1)
  await again
  expect(store.showDownloadIotPrompt).toBe(false)
  const second = handleAutoConnectDevice(store, fakes)
  answer(0)
  await second
  expect(store).toMatchObject({ isOpenedIot: 'success', iotPromptType: undefined, showDownloadIotPrompt: false })
})

test('an old manager is reported, but not within thirty days of being told to keep quiet', () => {
  stubStorage()
  vi.useFakeTimers({ now: 0 })
  const isAsked = (installed: string) => {
    // Lowered before each question, or a prompt from the one before would count as an answer.
    store.showDownloadIotPrompt = false
    promptForOldServices(store, installed, '0.1.8')
    return store.showDownloadIotPrompt
  }
  // A leading v does not disturb the comparison, and the very version that is required is not old.
  expect([isAsked('v0.1.7'), isAsked('0.1.8')]).toEqual([true, false])
  snoozeIotPrompt(true)
  const day = 24 * 60 * 60 * 1000
  vi.setSystemTime(29 * day)
  expect(isAsked('0.1.7')).toBe(false)
  vi.setSystemTime(31 * day)
  expect(isAsked('0.1.7')).toBe(true)
  vi.useRealTimers()
})

test('switching makes the other device current and lets its keys be read again', () => {
  const add = (id: number, type: DeviceDescriptor['type']) =>
    (store.deviceDic[`${id}_usb`] = new DJ({
      isOnline: true,
      name: '',
      deviceType: { id, devAddr: 'usb', type } as DeviceDescriptor,
    }))
  const [first, second, receiver] = [add(1, 'keyboard'), add(2, 'keyboard'), add(3, 'dongle')]
  // The first online device is in view by default, so choosing it changes nothing and starts no
  // key task.
  handleSwitchDevice(store, '1_usb')
  expect(first.按键修改动作).toBeUndefined()
  store.state_行程设置.按下行程 = 1
  handleSwitchDevice(store, '2_usb')
  expect(store.getCurrentDevice()).toBe(second)
  expect(second.按键修改动作).toMatchObject({ type: '切换设备', keys: [] })
  // The 1 was set while the first device was in view. It does not carry over, as the pages begin
  // anew for the second.
  expect(store.state_行程设置.按下行程).toBe(2)
  handleSwitchDevice(store, '3_usb')
  expect(store.getCurrentDevice()).toBe(receiver)
  expect(receiver.按键修改动作).toBeUndefined()
  handleSwitchDevice(store, 'unknown')
  expect(store.getCurrentDevice()).toBe(receiver)
})

describe('leaving the local services', () => {
  let device: DJ
  let page: EventTarget
  let reload: () => void
  let storage: ReturnType<typeof stubStorage>
  beforeEach(() => {
    vi.useFakeTimers()
    storage = stubStorage()
    page = new EventTarget()
    vi.stubGlobal('window', page)
    // Like a browser, a reload first asks the page. Nothing unloads by itself here: a test sends
    // 'pagehide' to leave, or lets time pass to stay.
    reload = vi.fn<() => void>(() => page.dispatchEvent(new Event('beforeunload')))
    vi.stubGlobal('location', { reload })
    // The first type is the one that a keyboard is put into when it has to leave a light that
    // needs the services.
    const types = [{ type: 'LightWave' }, { type: 'LightMusicFollow2' }]
    const deviceType = { id: 1, lightLayout: { isRgb: true, types } } as DeviceDescriptor
    device = new DJ({ isOnline: true, name: '', deviceType })
    store.deviceDic = { '1_usb': device }
  })
  afterEach(() => vi.useRealTimers())

  test('waits until a keyboard is out of the light that needs them', async () => {
    device.light.lightType = 'LightMusicFollow2'
    // What the keyboard itself still holds. Leaving sets the light to LightWave, so the two differ
    // and count as unsaved until this follows.
    let held = device.light.lightType
    device.session.isUnsaved = () => held !== device.light.lightType
    const leaving = switchToBrowser(store)
    await vi.advanceTimersByTimeAsync(3000)
    expect(reload).not.toHaveBeenCalled()
    held = 'LightWave'
    await vi.advanceTimersByTimeAsync(200)
    await leaving
    expect(reload).toHaveBeenCalledOnce()
    // Trying whether the choice can be stored leaves no trace; it is written for good only when
    // the page goes.
    expect(storage.texts.get('IOTSwitch')).toBeUndefined()
    page.dispatchEvent(new Event('pagehide'))
    expect(storage.texts.get('IOTSwitch')).toBe('false')
  })

  test('has not happened for those who stay with their unsaved work, and close the page later', async () => {
    device.light.lightType = 'LightMusicFollow2'
    const locks: boolean[] = []
    const follow = () => void locks.push(store.isLoading)
    stateChangedSubject.subscribe(follow)
    await switchToBrowser(store)
    stateChangedSubject.unsubscribe(follow)
    // The lock is on while saving and off again before the reload, since whoever stays must be
    // able to go on. The light comes back only later.
    expect([locks, device.light.lightType]).toEqual([[true, false], 'LightWave'])
    await vi.advanceTimersByTimeAsync(3001)
    expect(device.light.lightType).toBe('LightMusicFollow2')
    // A second question proves that the first was answered by staying. It cancels that attempt, so
    // the 'pagehide' after it stores nothing.
    page.dispatchEvent(new Event('beforeunload'))
    page.dispatchEvent(new Event('pagehide'))
    expect(storage.texts.get('IOTSwitch')).toBeUndefined()
    await switchToBrowser(store)
    page.dispatchEvent(new Event('pagehide'))
    expect(storage.texts.get('IOTSwitch')).toBe('false')
  })

  // Both failures are met before the light or the lock is touched, and each has its own message.
  test('does not happen where the browser would forget it', async () => {
    const messages: unknown[] = []
    const listen = ({ message }: UserMessage) => void messages.push(message)
    messageSubject.subscribe(listen)
    storage.blocked = true
    await switchToBrowser(store)
    storage.blocked = false
    storage.full = true
    await switchToBrowser(store)
    messageSubject.unsubscribe(listen)
    expect(reload).not.toHaveBeenCalled()
    expect(messages).toEqual([expect.stringContaining('Cookie'), expect.stringContaining('存储空间已满')])
  })

  // The work stays unsaved throughout, yet the reload comes within 5200 milliseconds. The boot
  // loader then stops the second attempt at its start, so the count remains at one.
  test('does not wait for ever, nor happen while a device is in its boot loader', async () => {
    device.session.isUnsaved = () => true
    const leaving = switchToBrowser(store)
    await vi.advanceTimersByTimeAsync(5200)
    await leaving
    expect(reload).toHaveBeenCalledOnce()
    device.deviceType.isBoot = true
    await switchToBrowser(store)
    expect(reload).toHaveBeenCalledOnce()
  })
})
