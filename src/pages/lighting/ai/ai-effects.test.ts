import { beforeEach, expect, it, vi } from 'vitest'
import { messageSubject, stateChanged } from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'
import { storeWithKeyboard } from '@/store/test-store'
import { currentEffect, makeEffect } from './ai-effects'
import * as generation from './generate'
import type { DrawnEffect } from './sandbox/sandbox-run'

const frames = [{ allKey: [], delay: 10 }]
const drawn: DrawnEffect = { mode: 'static', canvasFrames: [], frames, logs: [] }
const messages: unknown[] = []
messageSubject.subscribe(({ message }) => messages.push(message))

let store: AppStore
let finish: (answer: DrawnEffect | Promise<DrawnEffect>) => void

beforeEach(() => {
  ;({ store } = storeWithKeyboard())
  messages.length = 0
  store.state_aiLightEffect.description = 'like a sunset'
  vi.spyOn(generation, 'generateAiLightEffect').mockImplementation(
    (_store, _description, signal) =>
      new Promise((answer, fail) => {
        finish = answer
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
  expect([currentEffect(store), store.isAiEffectAnnounced]).toEqual([frames, false])

  store.isAiEffectPanelOpen = false
  const second = makeEffect(store)
  finish(drawn)
  await second
  expect([store.state_aiLightEffect.isPlaying, store.isAiEffectAnnounced]).toEqual([false, true])
})

it('keeps the last effect when the next one fails, and tells why where the user is', async () => {
  const last = { frames, device: store.getCurrentDeviceIdAddr() }
  store.state_aiLightEffect.result = last
  const making = makeEffect(store)
  finish(Promise.reject(new Error('帧数超过限制: 99/60')))
  await making
  expect(store.state_aiLightEffect).toMatchObject({ result: last, failure: ['帧数超过限制: ', '99/60'] })
  expect(messages).toEqual([['帧数超过限制: ', '99/60']])
})

it('ends when the user turns to another keyboard, but not when this one sleeps for a while', async () => {
  const [device] = Object.keys(store.deviceDic)
  const making = makeEffect(store)
  store.deviceDic[device].isOnline = false
  stateChanged()
  expect(store.state_aiLightEffect.status).toBe('loading')

  store.deviceDic.other = storeWithKeyboard().device
  stateChanged()
  await making
  expect(store.state_aiLightEffect).toMatchObject({ status: 'idle', failure: undefined, result: undefined })
  expect(messages).toEqual([])
})
