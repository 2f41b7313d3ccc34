/*
 * Checks which highest report rate a mouse's descriptor gets by cable and by radio, with the same
 * receiver row each time.
 */
import { expect, it } from 'vitest'
import type { ConnectionKind } from '@/device/core/device-descriptor'
import type { HidDeviceFilter } from '@/device/core/hid-types'
import { createDeviceDescriptor } from './descriptors'

const receiver = { vendorId: 0x3151, productId: 0x402d, type: 'dongle' } as HidDeviceFilter

it.each<[string, number, ConnectionKind, number | undefined]>([
  ['by cable', 21094, 'usb', 1000],
  ['by radio, where it is faster', 21094, '24g', 8000],
  ['by radio, where it is a little faster', 21025, '24g', 2000],
  ['by radio, of whose speed its name says nothing', 21135, '24g', 8000],
])('knows the highest report rate of a mouse %s', async (_, id, connect, rate) => {
  // The empty object can stand for the opened interface because building a descriptor only stores
  // it.
  expect((await createDeviceDescriptor(id, connect, receiver, {} as never))?.reportRate).toBe(rate)
})
