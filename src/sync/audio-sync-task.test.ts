import { beforeAll, expect, it } from 'vitest'
import { newDevice, pass, plugIn, record, startSessions, unplug } from './sessions.test-support'

beforeAll(startSessions)

it('the volume of the audio device is read, and written until it is accepted', async () => {
  const device = newDevice('audio')
  await plugIn(device)
  expect(record().音频设置.volume).toBe(40)
  let refusals = 2
  device.fault = () => (refusals-- > 0 ? 'refuse' : undefined)
  record().音频设置.volume = 70
  await pass(5)
  expect(device.state.volume).toBe(70)
  expect(device.log).toHaveLength(3)
  await unplug(device)
})
