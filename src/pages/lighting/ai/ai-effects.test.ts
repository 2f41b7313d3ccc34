/*
 * Follows an effect from makeEffect through success, failure and a change of keyboard, without
 * asking the AI service. The generator is replaced by a promise that a test settles through
 * `finish`, or that the abort signal rejects. makeEffect calls the generator before its first
 * await, so `finish` is set once makeEffect has returned its promise, and a test must call them in
 * that order.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { foreign } from '@/common/foreign-text'
import { sessionKeyOf } from '@/device/core/device-descriptor'
import { DJ } from '@/device/core/device-state-model'
import { messageSubject, stateChanged } from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'
import { handleSwitchDevice } from '@/store/connection'
import { storeWithKeyboard } from '@/store/store.test-support'
import { currentEffect, failureOf, makeEffect } from './ai-effects'
import * as generation from './generate'
import type { DrawnEffect } from './sandbox/sandbox-run'

const frames = [{ allKey: [], delay: 10 }]
const drawn: DrawnEffect = { mode: 'static', canvasFrames: [], frames, logs: [] }
const messages: unknown[] = []
// This subscription lasts for all tests, so the array is emptied before each one and never
// replaced.
messageSubject.subscribe(({ message }) => messages.push(message))

let store: AppStore
let device: DJ
let finish: (answer: DrawnEffect | Promise<DrawnEffect>) => void

beforeEach(() => {
  ;({ store, device } = storeWithKeyboard())
  messages.length = 0
  store.state_aiLightEffect.description = 'like a sunset'
  vi.spyOn(generation, 'generateAiLightEffect').mockImplementation(
    (_store, _description, signal) =>
      new Promise((answer, fail) => {
        finish = answer
        // Rejects as an aborted request would; otherwise makeEffect would wait forever after a
        // switch.
        signal.addEventListener('abort', () => fail(signal.reason))
      }),
  )
})

it('lets whoever plays go on when the effect is ready, and calls those who have left', async () => {
  store.isAiEffectPanelOpen = true
  const first = makeEffect(store)
  finish(drawn)
  await first
  expect(store.state_aiLightEffect).toMatchObject({ status: 'idle', isPlaying: true })
  expect([currentEffect(store), store.state_aiLightEffect.isAnnounced]).toEqual([frames, false])

  store.isAiEffectPanelOpen = false
  const second = makeEffect(store)
  finish(drawn)
  await second
  expect(store.state_aiLightEffect).toMatchObject({ isPlaying: false, isAnnounced: true })
})

it('keeps the last effect when the next one fails, and tells why where the user is', async () => {
  const last = { frames, model: device.deviceType.id }
  store.state_aiLightEffect.result = last
  const making = makeEffect(store)
  // Resolving with a rejected promise rejects the mocked one too, so the error reaches the catch
  // in makeEffect.
  finish(Promise.reject(new generation.EffectFailure(['帧数超过限制: ', foreign('99/60')])))
  await making
  expect(store.state_aiLightEffect).toMatchObject({ result: last, failure: ['帧数超过限制: ', '99/60'] })
  expect(messages).toEqual([['帧数超过限制: ', '99/60']])
})

it('asks for a description until there is one, and goes on telling of other failures', async () => {
  const effect = store.state_aiLightEffect
  effect.description = ' '
  // A blank description returns before the generator is called, so nothing has to be finished
  // here.
  await makeEffect(store)
  expect(failureOf(effect)).toEqual(['请先描述想要的灯效'])
  effect.description = 'like a sunset'
  // The failure is still stored; failureOf merely hides it while there is a description.
  expect(failureOf(effect)).toBeUndefined()
  effect.failure = ['写入失败']
  expect(failureOf(effect)).toEqual(['写入失败'])
})

it('ends when the user turns to another keyboard, but not when this one is away for a while', async () => {
  const other = storeWithKeyboard().device
  // The spread makes a new deviceType, so the id of the first keyboard stays as it was and the two
  // differ.
  other.deviceType = { ...other.deviceType, id: device.deviceType.id + 1, devAddr: 'other' }
  const key = sessionKeyOf(other.deviceType)
  store.deviceDic[key] = other
  const first = makeEffect(store)
  // The other one comes into view by itself, and this one may come back with another address.
  device.isOnline = false
  stateChanged()
  finish(drawn)
  await first
  expect(currentEffect(store)).toBeUndefined()
  store.deviceDic.again = new DJ({ isOnline: true, name: device.name, deviceType: device.deviceType })
  store.currentDeviceIdAddr = 'again'
  expect(currentEffect(store)).toBe(frames)

  const second = makeEffect(store)
  handleSwitchDevice(store, key)
  // Nobody calls `finish` here: the switch aborts the signal, and the catch puts back the result
  // that makeEffect had cleared, without telling a failure.
  await second
  expect(store.state_aiLightEffect).toMatchObject({ status: 'idle', failure: undefined, result: { frames } })
  expect(messages).toEqual([])
})
