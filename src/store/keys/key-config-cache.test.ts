/*
 * Checks what the key cache writes to a stubbed storage and what it takes back from there. Each
 * test has a device id of its own, because the cache keeps devices in a module-wide map and loads
 * a stored entry only when a device is first asked for. Texts therefore have to be set before
 * that.
 */
import { expect, it } from 'vitest'
import { KeyCode } from '@/device/core/special-key-code'
import { keyConfigCacheOf, storeKeyConfigs } from './key-config-cache'
import { stubStorage } from '../storage.test-support'

const deviceOf = (id: number) => ({ id, devAddr: 'here' })

it('a full storage keeps no outdated copy, which a later visit would believe', () => {
  const storage = stubStorage()
  const layer = { profile: 0, sonProfile: 0, configs: [] }
  storeKeyConfigs(deviceOf(1), { configs: [layer] })
  expect(storage.texts.size).toBe(1)
  // From here the write fails, and save removes the entry rather than leave the first copy.
  storage.full = true
  storeKeyConfigs(deviceOf(1), { configs: [{ ...layer, configs: [{ type: 'forbidden', original: 4, index: 0 }] }] })
  expect(storage.texts.size).toBe(0)
})

it('what is damaged in the storage is left out, and the rest believed', () => {
  const { texts } = stubStorage()
  const layer = {
    profile: 0,
    sonProfile: 0,
    configs: [{ type: 'combo', original: 4, index: 0, skey: 0, key: 5, key2: 0 }],
  }
  const mode = { original: 4, index: 0, mode: 'normal', option: 'normal', fire: false }
  const travels = { travel: 1, liftTravel: 1, deadZoneTravel: 0.3 }
  // One unsound travel drops its whole profile, so only profile 0 is left.
  const 磁轴 = [
    { profile: 0, modes: [{ ...mode, ...travels }] },
    { profile: 1, modes: [{ ...mode, ...travels, travel: '1' }] },
    { profile: 2, modes: [{ ...mode, ...travels, travel: null }] },
  ]
  // Without a macroIndex it has no place on a device, which costs its whole layer.
  const macro = { type: 'ConfigMacro', original: 4, index: 0, macro: [], macroType: 'on_off', repeatCount: 0 }
  const configs = [layer, { ...layer, sonProfile: 1, configs: [macro] }, { ...layer, profile: 'one' }, null]
  texts.set('keyConfig_2', JSON.stringify({ configs, 磁轴, fnConfigs: 'none' }))
  // A list that is none becomes empty; toEqual ignores formerMacros, which is undefined here.
  expect(keyConfigCacheOf(deviceOf(2))).toEqual({ configs: [layer], 磁轴: [磁轴[0]], fnConfigs: [] })
})

it('what a wheel does is still known where it was stored by its former codes', () => {
  const { texts } = stubStorage()
  const config = { type: 'ConfigMouse', original: KeyCode.WheelForward, index: 0, key: KeyCode.WheelBack }
  const layer = { profile: 0, sonProfile: 0, configs: [config] }
  texts.set('keyConfig_3', JSON.stringify({ configs: [layer] }))
  expect(keyConfigCacheOf(deviceOf(3)).configs[0].configs).toEqual([
    { ...config, original: KeyCode.SCROLLUP, key: KeyCode.SCROLLDOWN },
  ])
})
