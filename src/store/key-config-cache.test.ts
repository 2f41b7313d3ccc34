/*
 * Checks that a layer stored under an id disappears from the storage once a later save finds it
 * full, rather than staying there in its earlier state.
 */
import { expect, it } from 'vitest'
import { storeKeyConfigs } from './key-config-cache'
import { stubStorage } from './storage.test-support'

it('a full storage keeps no outdated copy, which a later visit would believe', () => {
  const storage = stubStorage()
  const layer = { profile: 0, sonProfile: 0, configs: [] }
  storeKeyConfigs(1, { configs: [layer] })
  expect(storage.texts.size).toBe(1)
  storage.full = true
  storeKeyConfigs(1, { configs: [{ ...layer, configs: [{ type: 'forbidden', original: 4, index: 0 }] }] })
  expect(storage.texts.size).toBe(0)
})
