/*
 * Checks which report rates and lift-off distances a device is offered, using a store that holds
 * one made-up device. Each row of the table changes a few fields of a plain USB keyboard and gives
 * the exact list expected. Order counts too: keyboards run from their fastest rate down, mice from
 * the slowest up.
 */
import { expect, it } from 'vitest'
import { DJ } from '@/device/core/device-state-model'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { AppStore } from './app-store'
import { getLiftOffDistance, reportRateOptionList } from './report-rates'

/**
 * The default id must not be 0, or deviceOf finds no device and the lists stay empty.
 */
function storeWith(device: Partial<DeviceDescriptor>): AppStore {
  const deviceType = {
    id: 1,
    type: 'keyboard',
    connect: 'usb',
    company: '',
    version: {},
    ...device,
  } as DeviceDescriptor
  const store = new AppStore()
  store.deviceDic = { device: new DJ({ isOnline: true, name: '', deviceType }) }
  return store
}

const upTo = (...fastest: number[]) => [...fastest, 1000, 500, 250, 125]

// The 2000 Hz keyboard passes the firmware test but gets nothing: its complete list ends at 1000,
// so indexOf gives -1 and slice(0, 0) is empty. Mouse 3092 stops at 2000 by radio although its own
// rate is 8000.
it.each<[string, Partial<DeviceDescriptor>, number[]]>([
  ['new firmware', { reportRate: 8000, version: { usb: 0x400 } }, upTo(8000, 4000, 2000)],
  ['the radio is older than the rest', { reportRate: 8000, version: { rf: 0x3ff, usb: 0x500 } }, []],
  [
    'the one without 250 Hz',
    { name: 'yc3121_qv217_dm_hall_8k', reportRate: 8000, version: { usb: 0x400 } },
    [8000, 4000, 2000, 1000, 500, 125],
  ],
  ['its company lists the model', { reportRate: 4000, company: 'GARVUNTDRIVER', id: 2499 }, upTo(4000, 2000)],
  ['its company lists another model', { reportRate: 4000, company: 'GARVUNTDRIVER', id: 2500 }, []],
  ['all models of its company choose', { reportRate: 4000, company: 'Polwerth' }, upTo(4000, 2000)],
  ['the exception', { reportRate: 8000, company: 'Fadrenko', id: 3677, version: { usb: 0x500 } }, []],
  ['a rate between the lists', { reportRate: 2000, version: { usb: 0x500 } }, []],
  ['a slow keyboard', { reportRate: 1000, version: { usb: 0x500 } }, []],
  ['a mouse over Bluetooth', { type: 'mouse', connect: 'bt', reportRate: 8000 }, []],
  ['a mouse by radio', { type: 'mouse', connect: '24g', id: 3092, reportRate: 8000 }, [125, 250, 500, 1000, 2000]],
  [
    'a mouse whose radio is a little faster',
    { type: 'mouse', connect: '24g', reportRate: 2000 },
    [125, 250, 500, 1000, 2000],
  ],
  ['any mouse', { type: 'mouse' }, [125, 250, 500, 1000]],
])('offers the report rates of %s', (_, device, rates) => {
  const store = storeWith(device)
  expect(reportRateOptionList(store)).toEqual(rates)
})

it('offers the lift-off distances of the sensor', () => {
  const distances = getLiftOffDistance(storeWith({ type: 'mouse', sensor: 'SG8993' }))
  // Entry 6 is 0.7 + 6 * 0.05 = 1.00, and the last is 0.7 + 19 * 0.05 = 1.65.
  expect([distances.length, distances[6], distances.at(-1)]).toEqual([20, '1.00', '1.65'])
  expect(getLiftOffDistance(storeWith({ type: 'mouse', sensor: 'unheard-of' }))).toEqual([])
  // This sensor has a list, but only a mouse may get it.
  expect(getLiftOffDistance(storeWith({ type: 'keyboard', sensor: 'PAW3395' }))).toEqual([])
})
