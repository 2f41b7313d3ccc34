/*
 * Checks how begun firmware upgrades are remembered, told apart and forgotten, by noting them and
 * asking which models a boot loader may be. The notes live in storage, and each test starts on a
 * new stub of it. The catalog is loaded once beforehand, because a note without USB ids is matched
 * by the kind of its model.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest'
import { loadCatalog } from '@/device/catalog/device-catalog'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import {
  followInterruption,
  forgetUpgrade,
  interruptedModels,
  isUpgradeInterrupted,
  lacksFirmware,
  noteUpgrade,
} from './interrupted-upgrade'
import { stubStorage } from '../storage.test-support'

const KEYBOARD = 3096
const OTHER_KEYBOARD = 3097
const MOUSE = 9998

/**
 * Has no id, so its model cannot be read from it and has to come from the notes.
 */
const bootLoader = (productId: number) =>
  ({ filter: { vendorId: 0x3151, productId, usage: 2, usagePage: 0xffff } }) as DeviceDescriptor
const usual = bootLoader(0x4036)

let storage: ReturnType<typeof stubStorage>

beforeAll(loadCatalog)
beforeEach(() => void (storage = stubStorage()))

it('a boot loader is taken for a model only when no other one waits in the same', () => {
  noteUpgrade(KEYBOARD, ['usb'], usual)
  noteUpgrade(MOUSE, ['usb'], bootLoader(0x503b))
  expect(interruptedModels(usual)).toEqual({ likely: KEYBOARD, possible: [KEYBOARD] })
  noteUpgrade(OTHER_KEYBOARD, ['usb'], usual)
  expect(interruptedModels(usual)).toEqual({ likely: undefined, possible: [KEYBOARD, OTHER_KEYBOARD] })
  forgetUpgrade(KEYBOARD, usual)
  expect(interruptedModels(usual).likely).toBe(OTHER_KEYBOARD)
})

it('a boot loader is still known after another device of the model was upgraded', () => {
  const running = { id: KEYBOARD, filter: { vendorId: 1, productId: 2 } } as DeviceDescriptor
  noteUpgrade(KEYBOARD, ['usb'], usual)
  // Noted without USB ids, this one stands beside the first note. The next call replaces it, which
  // leaves two equal notes that count as one model.
  noteUpgrade(KEYBOARD, ['usb'], undefined, running)
  noteUpgrade(KEYBOARD, ['usb'], usual)
  expect(interruptedModels(usual).likely).toBe(KEYBOARD)
  // Moves one of the two notes to the ids of `running`, so forgetting that device takes only this
  // note away.
  noteUpgrade(KEYBOARD, ['usb'], running, usual)
  forgetUpgrade(KEYBOARD, running)
  expect(interruptedModels(usual).likely).toBe(KEYBOARD)
  forgetUpgrade(KEYBOARD, usual)
  expect(isUpgradeInterrupted(KEYBOARD)).toBe(false)
})

it('one that left and was not seen again may be in any boot loader of its kind', () => {
  noteUpgrade(KEYBOARD, ['usb'])
  expect(interruptedModels(usual)).toEqual({ likely: undefined, possible: [KEYBOARD] })
  expect(interruptedModels(bootLoader(0x503b)).possible).toEqual([])
})

it('a full storage loses no model before the page closes', () => {
  storage.full = true
  noteUpgrade(KEYBOARD, ['usb'], usual)
  expect(interruptedModels(usual).likely).toBe(KEYBOARD)
  // This also empties the list held in memory, which a new stub would not do, so the next test
  // starts without it.
  forgetUpgrade(KEYBOARD, usual)
  expect(interruptedModels(usual).possible).toEqual([])
})

it('a model is forgotten once it runs whole, but not while its twin waits in a boot loader', () => {
  const running = {
    id: KEYBOARD,
    version: { usb: 1, rf: 0 },
    filter: { vendorId: 1, productId: 2 },
  } as DeviceDescriptor
  expect(lacksFirmware(running)).toBe(false)
  // Waits under the ids of a boot loader, so reading `running` neither warns nor forgets, whatever
  // versions it tells.
  noteUpgrade(KEYBOARD, ['usb', 'rf'], usual)
  const isRememberedAfterRead = () => {
    followInterruption(running)
    return isUpgradeInterrupted(KEYBOARD)
  }
  expect(isRememberedAfterRead()).toBe(true)
  running.version.rf = 1
  expect([isRememberedAfterRead(), lacksFirmware(running)]).toEqual([true, false])
  running.version.rf = 0
  noteUpgrade(KEYBOARD, ['usb', 'rf'], running, usual)
  expect([isRememberedAfterRead(), lacksFirmware(running)]).toEqual([true, true])
  running.version.rf = 1
  expect(isRememberedAfterRead()).toBe(false)
})

// 12625 and 16438 are 0x3151 and 0x4036, the ids of `usual`. In the second text one bad entry
// discards the whole list, the sound one with it.
it.each<[string, boolean]>([
  [`{"deviceId":${KEYBOARD},"vendorId":12625,"productId":16438}`, true],
  [`[{"deviceId":${KEYBOARD}},{"deviceId":"x"}]`, false],
  ['[{"dev', false],
])('what was stored before, or badly, is read as far as it is sound: %s', (text, isKnown) => {
  storage.texts.set('interruptedUpgrade', text)
  expect(isUpgradeInterrupted(KEYBOARD)).toBe(isKnown)
  noteUpgrade(MOUSE, ['usb'])
  expect([KEYBOARD, MOUSE].map(isUpgradeInterrupted)).toEqual([isKnown, true])
})
