/*
 * A refused request passes its error on to the caller, and its last announcement is an immediate
 * one, sent when the waiting flag is already down.
 */
import { expect, it } from 'vitest'
import { stateChangedSubject } from '@/device/core/subjects'
import { AppStore } from '../app-store'
import { asking } from './waiting'

it('the end of a request shows at once, though whoever waits has only typed', async () => {
  const store = new AppStore()
  const shown: [string, boolean][] = []
  stateChangedSubject.subscribe(when => shown.push([when, store.isWaitingServerResponse]))
  await expect(asking(store, () => Promise.reject(new Error('refused')))).rejects.toThrow('refused')
  expect(shown.at(-1)).toEqual(['at once', false])
})
