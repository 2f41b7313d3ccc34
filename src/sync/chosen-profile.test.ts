import { beforeAll, expect, it } from 'vitest'
import { removeKeyConfigCache } from '@/store/key-config-cache'
import {
  newDevice,
  newKeyboard,
  pass,
  plugIn,
  ports,
  record,
  startSessions,
  store,
  unplug,
} from './sessions.test-support'

beforeAll(startSessions)

const devices = {
  keyboard() {
    const device = newKeyboard()
    return { device, used: () => device.state.profile, use: (profile: number) => void (device.state.profile = profile) }
  },
  mouse() {
    const device = newDevice('mouse-ch585')
    const options = device.state.settings[16]
    return { device, used: () => device.state.settings[16][8], use: (profile: number) => void (options[8] = profile) }
  },
}
const kinds = ['keyboard', 'mouse'] as const

/** Somebody looks at another profile, and goes back to the first choice. */
async function lookAround(from: number, to: number): Promise<void> {
  store.板载 = from
  await pass(0.5)
  store.板载 = to
  await pass(60)
}

it.each(kinds)(
  'the profile that is chosen while a %s is read counts, though the page showed it all along',
  async kind => {
    const { device, used, use } = devices[kind]()
    removeKeyConfigCache(device.identity.id)
    use(1)
    device.delay = 20
    ports.plugIn(device)
    while (!record()?.isOnline) await pass(0.05)
    await lookAround(1, 0)
    const found = [store.板载, used()]
    await unplug(device)
    expect(found).toEqual([0, 0])
  },
)

it.each(kinds)(
  'so does the one that is chosen after its user has reset a %s, if it is the one from before',
  async kind => {
    const { device, used } = devices[kind]()
    await plugIn(device)
    store.板载 = 2
    await pass(5)
    device.factoryReset()
    // It refuses everything while it restarts.
    device.fault = () => 'refuse'
    setTimeout(() => (device.fault = () => undefined), 3000)
    await lookAround(1, 2)
    const found = [store.板载, used()]
    await unplug(device)
    expect(found).toEqual([2, 2])
  },
)
