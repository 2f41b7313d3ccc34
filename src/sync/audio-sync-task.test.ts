/*
 * Checks that the volume is read despite a lost report, is written despite two refusals, and that
 * unplugging during a write adds no further message.
 */
import { beforeAll, expect, it } from 'vitest'
import { messages, newDevice, pass, plugIn, record, startSessions, unplug } from './sessions.test-support'

beforeAll(startSessions)

it('the volume of the audio device is read, and written until it is accepted or the device leaves', async () => {
  const device = newDevice('audio')
  let losses = 1
  // Compared before it is lowered, so exactly one report is lost.
  device.fault = () => (losses-- > 0 ? 'drop' : undefined)
  await plugIn(device)
  expect(record().音频设置.volume).toBe(40)
  let refusals = 2
  device.fault = () => (refusals-- > 0 ? 'refuse' : undefined)
  record().音频设置.volume = 70
  await pass(5)
  expect(device.state.volume).toBe(70)
  expect(device.log).toHaveLength(3)
  record().音频设置.volume = 20
  await unplug(device)
  expect(messages).toHaveLength(1)
})
