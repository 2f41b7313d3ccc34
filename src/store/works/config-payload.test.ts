/*
 * Packs configurations and reads them back, to pin what other programs find in the bytes and what
 * this one makes of them again. One test starts from a record with former key codes, the other
 * from a current one with functions and a stroke.
 */
import { expect, it } from 'vitest'
import { KeyCode } from '@/device/core/special-key-code'
import { decodeBufferToConfig, encodeAndCompressConfig } from './config-payload'
import { pack, unpackRecord } from '../packing'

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

it('other programs find the bytes of each function and all distances, and nothing looks changed afterwards', () => {
  const key = { original: 4, index: 0 }
  // This one brings its bytes along, and they are kept; the two others get theirs from their
  // names.
  const fire = { type: 'ConfigFunction' as const, ...key, key: '火力', value: [11, 4, 50, 50] }
  const functions = [
    { type: 'ConfigFunction' as const, ...key, key: '设备功能 10.2.0.0' },
    { type: 'ConfigFunction' as const, ...key, key: '静音' },
    fire,
  ]
  const mode = { ...key, mode: 'normal' as const, option: 'normal' as const, fire: false, travel: 1, liftTravel: 1 }
  const saved = encodeAndCompressConfig({
    value: functions,
    configValuesForAllSonProfiles: [functions],
    magnetismModes: [mode],
  })
  const actions = [[10, 2, 0, 0], [3, 0, 226, 0], fire.value].map(value => ({ value }))
  expect(unpackRecord(saved)).toMatchObject({
    value: actions,
    configValuesForAllSonProfiles: [actions],
    magnetismModes: [{ firePressTravel: 0, fireLiftTravel: 0 }],
  })
  // Reading turns bytes with a known name back into the name alone. Those of the third have none,
  // so it keeps both its key and its value.
  const { value, configValuesForAllSonProfiles: layers } = decodeBufferToConfig(saved)!
  expect([value, layers]).toEqual([functions, [functions]])
})
