/*
 * Runs `leave` on a store with one keyboard, while fake timers stand in for the waiting and a
 * bridge notes the channel of each call. The order of the names in `asked` therefore tells what
 * the program was told to do, and when.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { DJ } from '@/device/core/device-state-model'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { DesktopBridge } from '@/common/desktop-bridge'
import { AppStore } from './app-store'
import { leave } from './leaving'

let asked: string[]
const bridge = { invoke: async (channel: string) => void asked.push(channel) } as unknown as DesktopBridge

beforeEach(() => {
  asked = []
  vi.useFakeTimers()
  // `leave` reads `document.hidden`; a visible page skips the signal that would wake sleeping
  // devices.
  vi.stubGlobal('document', { hidden: false })
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

function storeWithKeyboard() {
  const store = new AppStore()
  const deviceType = { id: 1, devAddr: 'usb', type: 'keyboard' } as DeviceDescriptor
  const keyboard = new DJ({ isOnline: true, name: '', deviceType })
  store.deviceDic = { '1_usb': keyboard }
  return { store, keyboard }
}

test('the program ends once the keyboard has taken its edits, or after five seconds', async () => {
  const { store, keyboard } = storeWithKeyboard()
  let isUnsaved = true
  keyboard.session.isUnsaved = () => isUnsaved
  // Not awaited, as the promise settles only when the timers below are moved on.
  void leave(bridge, store)
  await vi.advanceTimersByTimeAsync(2000)
  expect(asked).toEqual([])
  isUnsaved = false
  await vi.advanceTimersByTimeAsync(200)
  expect(asked).toEqual(['exit-application'])

  isUnsaved = true
  void leave(bridge, store, 'relaunch-application')
  // The edits stay unsaved this time, so the wait has to run out by itself.
  await vi.advanceTimersByTimeAsync(5200)
  expect(asked).toEqual(['exit-application', 'relaunch-application'])
})

test('a firmware upgrade keeps the program open until the device has it', async () => {
  const { store, keyboard } = storeWithKeyboard()
  keyboard.设备升级.升级事件 = 'ing_调用中'
  await leave(bridge, store)
  await vi.advanceTimersByTimeAsync(10_000)
  expect(asked).toEqual(['stay-open'])
  // Full progress ends the upgrade, although its event still reads as running.
  keyboard.设备升级.state.progress = 1
  await leave(bridge, store)
  expect(asked).toEqual(['stay-open', 'exit-application'])
})
