import { expect, test } from 'vitest'
import { DJ } from '@/device/core/device-state-model'
import { AppStore } from './app-store'
import { deviceNameOf, devicesInOrder } from './device-names'

test('two mice keep their numbers, whichever is found first', () => {
  const connect = (id: number) => {
    const deviceType = { id, type: 'mouse', displayName: '', devAddr: 'usb' } as DJ['deviceType']
    return [`${id}_usb`, new DJ({ isOnline: true, name: 'Mouse', deviceType })]
  }
  const namesAfter = (...ids: number[]) => {
    const store = new AppStore()
    store.deviceDic = Object.fromEntries(ids.map(connect))
    return devicesInOrder(store).map(({ deviceType }) => [deviceType.id, deviceNameOf(store, deviceType)])
  }
  const names = [
    [9997, '鼠标 1'],
    [9998, '鼠标 2'],
  ]
  expect([namesAfter(9997, 9998), namesAfter(9998, 9997)]).toEqual([names, names])
})
