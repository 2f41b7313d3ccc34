/*
 * Checks the side light codec against real models, loaded by name, and against empty traits, which
 * fall back to the family's own modes. Modes are numbered by their place in a model's list, so the
 * expected numbers depend on those lists.
 */
import { expect, it } from 'vitest'
import type { ModelTraits } from '@/device/core/device-model'
import { loadModel } from '@/device/models/model-files'
import { decodeSideLight, encodeSideLight } from './side-light-codec'

const family: ModelTraits = {}
const light = { type: 'LightBreath', option: 2, bright: 3, speed: 1, rgb: 0x123456, dazzle: false }

const modelOf = async (name: string): Promise<ModelTraits> => (await loadModel(name))!

/** What a model makes of a mode with one colour, 0x123456, in its reply. */
const read = (model: ModelTraits, mode: number, option = 0x28) =>
  decodeSideLight(Uint8Array.of(mode, 1, 3, option, 0x12, 0x34, 0x56), model)

it('reads the modes of a model that stand for one steady colour each', async () => {
  const model = await modelOf('kv5088_qj021_qv385_1m_8k')
  const steady = { ...light, type: 'LightAlwaysOn' }
  // Mode 9 takes the fourth steady colour, since these modes start at 6, and the colour in the
  // reply is ignored.
  expect(read(model, 9, 0x27)).toEqual({ ...steady, rgb: 0x00ff00 })
  expect(read(model, 13)).toEqual({ ...steady, rgb: 0xffffff })
  // Mode 14 lies past the listed colours, so the colour that was sent counts.
  expect(read(model, 14)).toEqual(steady)
  expect(read(model, 2)).toEqual(light)
  // The family has modes 0 to 6; 7 is unknown.
  expect([6, 7].map(mode => read(family, mode)?.type)).toEqual(['LightMusicFollow2', undefined])
})

it('turns the light off for an effect that the model lacks', async () => {
  const model = await modelOf('kv6609_qj071_8008_3m_8k_8k')
  const modeOf = (type: string, traits: ModelTraits) => encodeSideLight({ ...light, type }, traits)[0]
  // Missing effects are sent as LightOff, which is mode 0.
  expect(['LightWave', 'LightSnake', 'LightMusicFollow2'].map(type => modeOf(type, model))).toEqual([4, 0, 0])
  expect(['LightWave', 'LightSnake', 'LightMusicFollow2'].map(type => modeOf(type, family))).toEqual([4, 5, 6])
  expect(read(model, 5)).toBeUndefined()
})

it('knows one model without single colours', async () => {
  const model = await modelOf('yc3121_qv001_soc')
  // Dazzle is sent although the setting has it off; only music following is exempt.
  expect(encodeSideLight(light, model)).toEqual([2, 1, 3, 0x27, 0x12, 0x34, 0x56])
  expect(encodeSideLight({ ...light, type: 'LightMusicFollow2' }, model)[3]).toBe(0x24)
  expect(read(model, 2)?.dazzle).toBe(true)
  expect(read(model, 6, 0x24)?.dazzle).toBe(false)
})
