import { expect, it } from 'vitest'
import { KeyCode } from '@/device/core/special-key-code'
import { decodeBufferToConfig } from './config-payload'
import { pack } from './packing'

it('a configuration that was saved or shared with the former codes of the wheel can still be used', () => {
  const turn = { type: 'ConfigMouse', original: KeyCode.WheelBack, index: 0, key: KeyCode.WheelForward }
  const config = { name: 'Old', value: [turn], configValuesForAllSonProfiles: [[turn]], reportRate: 1000 }
  const current = { ...turn, original: KeyCode.SCROLLDOWN, key: KeyCode.SCROLLUP }
  expect(decodeBufferToConfig(pack(JSON.stringify(config)))).toEqual({
    ...config,
    value: [current],
    configValuesForAllSonProfiles: [[current]],
  })
})
