/*
 * Fills the `deviceDic` of a fresh store in different orders and compares the names that come out.
 * Each result goes through `devicesInOrder` and `deviceNameOf` together, so a wrong order fails as
 * surely as a wrong number.
 */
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
    // Keys such as `9998_usb` are no integer indices, so the object keeps them in the order of
    // `ids`, which plays the order of discovery.
    store.deviceDic = Object.fromEntries(ids.map(connect))
    return devicesInOrder(store).map(({ deviceType }) => [deviceType.id, deviceNameOf(store, deviceType)])
  }
  const names = [
    [9997, '鼠标 1'],
    [9998, '鼠标 2'],
  ]
  expect([namesAfter(9997, 9998), namesAfter(9998, 9997)]).toEqual([names, names])
})

test('two keyboards of one model are numbered; one that is reached by cable and by radio is not', () => {
  const connect = (connect: string, devAddr: string) => {
    const deviceType = { id: 3096, type: 'keyboard', displayName: 'QV645', connect, devAddr } as DJ['deviceType']
    return [devAddr, new DJ({ isOnline: true, name: 'Keyboard', deviceType })]
  }
  const namesOf = (...devices: ReturnType<typeof connect>[]) => {
    const store = new AppStore()
    store.deviceDic = Object.fromEntries(devices)
    return devicesInOrder(store).map(({ deviceType }) => [deviceType.devAddr, deviceNameOf(store, deviceType)])
  }
  // `byRadio` has the name of the others but another `connect`, so `areAlike` does not count it
  // with them: 1 and 2 go to the cabled ones alone.
  const [one, twin, byRadio] = [connect('usb', 'a'), connect('usb', 'b'), connect('24g', 'c')]
  const names = [
    ['a', 'QV645 1'],
    ['b', 'QV645 2'],
    ['c', 'QV645'],
  ]
  expect(namesOf(byRadio, twin, one)).toEqual(names)
  expect(namesOf(byRadio, one)).toEqual([
    ['a', 'QV645'],
    ['c', 'QV645'],
  ])
})
