/*
 * Checks on two simulated devices that a setting changed to 9 and put back while its write is
 * under way ends at its first value, in the record and on the device.
 */
import { beforeAll, expect, it } from 'vitest'
import { newDevice, pass, plugIn, record, startSessions, unplug } from './sessions.test-support'

beforeAll(startSessions)

/**
 * The command byte that marks the write, then the index of the value in the settings kept under
 * that command.
 */
const places = { keyboard: [27, 1], 'mouse-ch585': [16, 9] } as const

it.each(['keyboard', 'mouse-ch585'] as const)(
  'a setting that is set back while a %s takes it, and its answer gets lost, is written again',
  async name => {
    const device = newDevice(name)
    await plugIn(device)
    const [command, place] = places[name]
    const send = device.sendFeature.bind(device)
    let answersToLose = 1
    device.sendFeature = async (on, reportId, data) => {
      await send(on, reportId, data)
      // By now the device has handled the report, so it holds 9 while the application sees a
      // failure.
      if (data[0] === command && answersToLose-- > 0) throw new Error('The connection ended')
    }
    const { 其他设置: general } = record()
    const before = general.debounce
    general.debounce = 9
    while (answersToLose > 0) await pass(0.01)
    general.debounce = before
    await pass(30)
    await unplug(device)
    expect([general.debounce, device.state.settings[command][place]]).toEqual([before, before])
  },
)
