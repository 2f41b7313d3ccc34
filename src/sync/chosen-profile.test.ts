/*
 * Switches the onboard profile at awkward moments: while a device is being read, after a factory
 * reset, while it falls asleep, or from the keyboard itself. The last choice has to win, so the
 * tests compare the profile that the store shows with the one that the simulator uses. Edits made
 * around a switch must land in the profile in view and leave the other one as it was. Slowed
 * answers and short pauses place each choice inside a reading.
 */
import { beforeAll, expect, it } from 'vitest'
import { magneticKeyboardCommands as commands, MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { readOf } from '@/device/families/reports'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { 禁用按键 } from '@/store/keys/remap'
import { selectAll } from '@/store/keys/selection'
import { 设置按下 } from '@/store/keys/travel'
import { differencesFrom } from './held-keys.test-support'
import { type KeyboardLink, plugInBy } from './keyboard-links.test-support'
import {
  input,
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
    // The array as it is at creation. used looks it up anew, so it also sees a value in an array
    // that has taken its place.
    const options = device.state.settings[16]
    return { device, used: () => device.state.settings[16][8], use: (profile: number) => void (options[8] = profile) }
  },
}
const kinds = ['keyboard', 'mouse'] as const

/** Somebody looks at another profile, and goes back to the first choice. */
async function lookAround(from: number, to: number): Promise<void> {
  store.板载 = from
  // Half a second is short against the reading or the restart under way, so the second choice
  // arrives before the first is settled.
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
    // Both choices, 0.5 s apart, fall within these 3 s of refusals, so they can only take effect
    // afterwards.
    setTimeout(() => (device.fault = () => undefined), 3000)
    await lookAround(1, 2)
    const found = [store.板载, used()]
    await unplug(device)
    expect(found).toEqual([2, 2])
  },
)

/**
 * Two ways to the same switch: the page sets the store and clicks, while the keyboard changes its
 * own profile and leaves the app to find out.
 */
const ways = {
  page(_: KeyboardLink, profile: number): void {
    store.板载 = profile
    input('click')
  },
  keyboard: ({ keyboard }: KeyboardLink, profile: number) => keyboard.switchProfile(profile),
}

/** Lets a profile be chosen that nobody has read, up to the question for its travels. */
async function beginToRead(link: KeyboardLink, way: keyof typeof ways): Promise<void> {
  const { keyboard } = link
  keyboard.delay = 20
  // Emptied, so that the loop below can't stop at a question from an earlier reading.
  keyboard.log.length = 0
  ways[way](link, 1)
  while (keyboard.log.at(-1)?.[0] !== readOf(commands.SET_MULTI_MAGNETISM)) await pass(0.01)
}

it.each([
  ['page', 'cable', 0.1],
  ['page', 'receiver', 0.25],
  ['keyboard', 'cable', 0.1],
  ['keyboard', 'receiver', 0.25],
] as const)(
  'edits go to the profile in view when another one is left on the %s before it was read (by %s, after %d s)',
  async (way, kind, wait) => {
    const link = await plugInBy(kind)
    const { state } = link.keyboard
    const travelsOn = (profile: number) => state.magnetism[profile][MagnetismOp.触发行程]
    // A copy, because the comparison at the end would prove nothing if the simulator changed the
    // same array in place.
    const others = [...travelsOn(1)]
    await beginToRead(link, way)
    ways[way](link, 0)
    await pass(wait)
    store.当前选中按键_单键 = 'KeyW'
    禁用按键(store)
    await pass(0.1)
    selectAll(store)
    设置按下(store, 1.2)
    await pass(40)
    // The travel of 1.2 is held as 120. It must be in profile 0, while profile 1 still equals the
    // copy.
    const found = [store.板载, state.profile, travelsOn(0).includes(120), travelsOn(1), differencesFrom(link.keyboard)]
    await unplug(link.plugged)
    expect(found).toEqual([0, 0, true, others, []])
  },
)

it('a keyboard that falls asleep while its profile is read is left alone until it wakes', async () => {
  const link = await plugInBy('receiver')
  await beginToRead(link, 'page')
  link.sleep!(true)
  while (!record().isSleep) await pass(0.1)
  await pass(2)
  const seen = new Set<string>()
  // Samples every tenth of a second for 10 s, so that even a brief attempt to switch layers during
  // the sleep is caught.
  for (let tenths = 0; tenths < 100; tenths++) {
    seen.add(record().按键层切换事件)
    await pass(0.1)
  }
  const { 显示按键层 } = record().KB改键设置
  link.sleep!(false)
  await pass(20)
  const found = [[...seen], 显示按键层, record().KB改键设置.显示按键层, differencesFrom(link.keyboard)]
  await unplug(link.plugged)
  // The page keeps showing layer 0 during the sleep, and the choice of 1 is carried out after
  // waking.
  expect(found).toEqual([['none_调用结束'], 0, 1, []])
})

it.each(['cable', 'receiver'] as const)(
  'whoever switches the keyboard and at once clicks the profile that the page still shows stays there (by %s)',
  async kind => {
    const link = await plugInBy(kind)
    ways.keyboard(link, 1)
    await pass(0.4)
    // The store may still hold 0, in which case this assigns no new value. It has to count as a
    // choice all the same and bring the keyboard back from 1.
    ways.page(link, 0)
    await pass(20)
    const found = [store.板载, record().KB改键设置.显示按键层, link.keyboard.state.profile]
    await unplug(link.plugged)
    expect(found).toEqual([0, 0, 0])
  },
)
