/*
 * Checks that two simulated devices in one program do not disturb each other, and that edits
 * survive or vanish rightly when one of them is reset by hand. Each test connects a pair, takes
 * its first side as the one under test, sets it up through the shared store, does something to
 * either device and lets time pass before comparing the program's record with the device's memory.
 * The store acts on the device in view, so a side has to be shown before it is edited. Times given
 * to pass are in seconds.
 */
import { beforeAll, describe, expect, it, onTestFinished } from 'vitest'
import { sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import { KeyCode } from '@/device/core/special-key-code'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import type { SimulatedMouse } from '@/simulator/devices/mouse'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { plainReceiver } from '@/simulator/devices/simulated-receivers'
import { handleSwitchDevice } from '@/store/connection'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { isProfileReady } from '@/store/keys/key-layers'
import { 设置改键 } from '@/store/keys/remap'
import { 设置RT, 设置按下 } from '@/store/keys/travel'
import { changeMode, chooseMode, modesOf } from '@/store/lights/light-modes'
import { selectButton, 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import { stubStorage } from '@/store/storage.test-support'
import { randomFrom } from './random-edits.test-support'
import {
  messages,
  newDevice,
  newKeyboard,
  newReceiver,
  pass,
  plugIn,
  record,
  startSessions,
  store,
  unplug,
} from './sessions.test-support'

type Device = SimulatedMagneticKeyboard | SimulatedMouse

/**
 * A device together with the program's record of it. Sides behind a receiver can sleep and wake;
 * the twin keyboards have neither function, so tests call them with ?. and such a case then runs
 * with the device awake.
 */
interface Side {
  device: Device
  dj: DJ
  sleep?: () => void
  wake?: () => void
}

// The event target is a bare one to which nothing here sends events, so no real user activity
// plays a part.
beforeAll(() => {
  startSessions()
  store.inView.followUser(new EventTarget())
})

/**
 * Finds the first of its type, which is enough while a pair has one keyboard and one mouse. The
 * twins are told apart by their order in the list instead.
 */
const ofType = (type: string) => store.getCurrentDeviceList().find(({ deviceType }) => deviceType.type === type)!

/**
 * Empties what earlier tests may have stored, then plugs in one device after the other, so that
 * their order in the list is settled. It registers its cleanup with onTestFinished and so must be
 * called from within a running test.
 */
async function connect(...plugs: SimulatedDevice[]): Promise<void> {
  stubStorage()
  for (const id of [3096, 20127]) removeKeyConfigCache(id)
  for (const plug of plugs) {
    await plugIn(plug)
    onTestFinished(() => unplug(plug))
  }
}

function sidesOf({ keyboard, mouse }: ReturnType<typeof newReceiver>['paired']): Side[] {
  // Puts the keyboard first and the mouse second, whichever was connected first; a pair that tests
  // the mouse reverses the result.
  return [keyboard, mouse].map(pair => ({
    device: pair.device,
    dj: ofType(pair === mouse ? 'mouse' : 'keyboard'),
    sleep: () => void (pair.isAwake = false),
    wake: () => void (pair.isAwake = true),
  }))
}

/** The first is to stay as it is, whatever happens to the other one. */
const pairs = {
  async 'keyboard beside the mouse behind its receiver'() {
    const receiver = newReceiver()
    await connect(receiver)
    return sidesOf(receiver.paired)
  },
  // The same receiver as above with the roles swapped, so that the mouse is the one that must not
  // change.
  async 'mouse beside the keyboard behind its receiver'() {
    const receiver = newReceiver()
    await connect(receiver)
    return sidesOf(receiver.paired).toReversed()
  },
  async 'keyboard beside a mouse with a receiver of the same kind'() {
    // Takes just the paired keyboard from this receiver, which is itself not plugged in. Keyboard
    // and mouse then each get a receiver of their own, both made from plainReceiver.
    const { keyboard } = newReceiver().paired
    const both = { keyboard, mouse: paired(newDevice('mouse-ch585')) }
    const receivers = Object.entries(both).map(([kind, pair]) => new SimulatedReceiver(plainReceiver, { [kind]: pair }))
    await connect(...receivers)
    return sidesOf(both)
  },
  async 'keyboard beside its twin'(): Promise<Side[]> {
    const [one, other] = [newKeyboard(), newKeyboard()]
    await connect(one, other)
    // Relies on the list having the order in which the two were plugged in, since nothing else
    // here tells them apart.
    const [first, second] = store.getCurrentDeviceList()
    return [
      { device: one, dj: first },
      { device: other, dj: second },
    ]
  },
}
/**
 * The names serve as test titles and are also filtered by their first word, so a new pair whose
 * first side is a keyboard has to start with "keyboard".
 */
type Pair = keyof typeof pairs
const kinds = Object.keys(pairs) as Pair[]
const keyboards = kinds.filter(kind => kind.startsWith('keyboard'))

const show = ({ dj }: Side) => handleSwitchDevice(store, sessionKeyOf(dj.deviceType))

/** Has a button or key do something else, or picks what it is to do. */
function select({ dj }: Side): void {
  if (dj.deviceType.type === 'mouse') selectButton(store, { original: KeyCode.Back, index: 0 })
  else store.当前选中按键_单键 = 'KeyW'
}

/**
 * Applies what the store has picked to the selected key or button of the device in view. The type
 * of the side decides which of the two ways is taken, so that side must be the one shown.
 */
function remap({ dj }: Side): void {
  if (dj.deviceType.type === 'mouse') 设置改键_鼠标(store, '组合键')
  else 设置改键(store)
}

function giveMacro({ dj }: Side): void {
  const event = [{ type: 'keyboard' as const, keyCode: 'KeyB', isDown: true }]
  store.currentSelectedMacro_键盘设置_宏设置 = { id: 'a', name: 'Mine', delay: 1, loopTime: 1, type: '循环次数', event }
  if (dj.deviceType.type === 'mouse') 设置改键_鼠标(store, '宏设置')
  else 设置改键(store, '宏设置')
}

/**
 * Leaves the side in view on profile 1, with a macro given before that switch and up to two light
 * modes in red. Tests rely on this: a later switch to profile 2 is a real change, and the macro is
 * found again on profile 0.
 */
async function setUp(side: Side): Promise<void> {
  show(side)
  await pass(5)
  select(side)
  giveMacro(side)
  // Modes without a colour are left out, as the setting below would have nothing to change there.
  const modes = modesOf(side.dj, 'light').filter(mode => side.dj.light.data[mode].has_color)
  for (const mode of modes.slice(0, 2)) {
    chooseMode(store, 'light', mode)
    changeMode(store, 'light', { color_type: '单色', color_value: 0xff0000 })
    await pass(10)
  }
  store.板载 = 1
  await pass(60)
}

/**
 * Selects and picks KeyC but applies nothing: this is the half-done work that must outlast what
 * happens to the neighbour. A following remap applies it.
 */
function begin(side: Side): void {
  select(side)
  store.改键_组合键列表_全局 = ['KeyC']
}

/**
 * Clones, because both the record and the simulated memory go on changing; without a copy, before
 * and after would be the same objects and compare equal.
 */
const stateOf = ({ dj, device }: Side) =>
  structuredClone({
    memory: device.state,
    profile: [dj.KB改键设置.当前按键层, dj.KB改键设置.显示按键层],
    keys: dj.KB改键设置.所有改键信息.map(({ configs }) => configs),
    travels: dj.磁轴.所有按键,
    light: dj.light,
    settings: dj.其他设置,
    mouse: dj.鼠标设置,
  })

/** The colours of other light modes are known to the program alone, and stay. */
function inUseOf(side: Side) {
  // Leaves out the memory and keeps the colour of the current light mode alone. The travels become
  // a map by key, so their order in the list does not count in a comparison.
  const { memory: _, light, travels, ...rest } = stateOf(side)
  const mode = light.data[light.lightType]
  return { ...rest, travels: new Map(travels.map(key => [key.按键, key])), colour: mode?.color_value }
}

/**
 * The type of the device in view comes first, so a view that jumps to a neighbour of another type
 * shows up as well as a lost selection.
 */
const inHand = () => [
  record().deviceType.type,
  store.当前选中按键_单键,
  store.state_鼠标改键.当前选择的鼠标按键,
  store.改键_组合键列表_全局,
]

/**
 * Things that happen to the other device itself, without the page. Each is followed by a minute in
 * which its effects could reach the wrong record.
 */
const deeds: Record<string, (other: Side) => void> = {
  'is reset by hand': ({ device }) => device.factoryReset(),
  'is switched to another profile': ({ device }) => device.switchProfile(2),
  'has its lights reset': ({ device }) => device.report(0x0d, 0, 1),
  'has its buttons pressed'({ device }) {
    for (const event of [0x02, 0x04, 0x0c, 0x1d]) device.report(event, 0, 0)
  },
  'falls asleep': ({ sleep }) => sleep?.(),
}

describe.each(kinds)('a %s stays as it is, with what its user has begun, when the other one', kind => {
  it.each(Object.keys(deeds))('%s', async deed => {
    const [own, other] = await pairs[kind]()
    await setUp(own)
    begin(own)
    const before = [stateOf(own), inHand()]
    deeds[deed](other)
    await pass(60)
    expect([stateOf(own), inHand()]).toEqual(before)
  })

  it('is reset on its page', async () => {
    const [own, other] = await pairs[kind]()
    await setUp(own)
    // Taken before the other one is shown. What is in hand is noted later, after the return,
    // because changing the view and beginning anew both affect it.
    const before = stateOf(own)
    show(other)
    恢复出厂设置(store)
    await pass(0.5)
    show(own)
    begin(own)
    const begun = inHand()
    await pass(60)
    expect([stateOf(own), inHand()]).toEqual([before, begun])
  })
})

/**
 * Nothing waits to be written and the device has told its state. The second part matters, since a
 * record that is still unread could have nothing unsaved either.
 */
const settled = (own: Side) => !own.dj.session.isUnsaved() && own.dj.session.isTold()

describe.each(kinds)('a %s', kind => {
  // The edits come at different moments after the neighbour's reset. After 7 s they must have left
  // the list of changes; the profile and the settled state are checked a minute later.
  it.each([0.1, 1, 2.4])('has within 7 s what was set %d s after the other one was reset by hand', async wait => {
    const [own, other] = await pairs[kind]()
    await setUp(own)
    other.device.factoryReset()
    await pass(wait)
    begin(own)
    remap(own)
    store.板载 = 2
    await pass(7)
    expect(own.dj.edits.holdsChanges).toBe(false)
    await pass(60)
    expect([own.dj.KB改键设置.显示按键层, settled(own)]).toEqual([2, true])
  })

  it.each(['awake', 'asleep', 'by a bad link'])(
    'gets, %s, what was set just before the other one was reset by hand',
    async state => {
      const [own, other] = await pairs[kind]()
      await setUp(own)
      if (state === 'asleep') own.sleep?.()
      // Counts commands below 128 and lets the first two fail, while the third gets through.
      // Behind a receiver they are dropped; a keyboard plugged in directly refuses them.
      let writes = 0
      if (state === 'by a bad link')
        own.device.fault = ([command]) => (command < 128 && ++writes < 3 ? (own.sleep ? 'drop' : 'refuse') : undefined)
      await pass(5)
      show(own)
      begin(own)
      remap(own)
      own.dj.其他设置.debounce = 7
      // Copied before the neighbour's reset, so it holds what the user set and not what the record
      // becomes afterwards.
      const wanted = structuredClone([own.dj.其他设置, own.dj.KB改键设置.所有改键信息[0].configs])
      store.板载 = 2
      await pass(0.3)
      other.device.factoryReset()
      await pass(60)
      // Wakes it after a minute, so that in the sleeping case the edits had to be kept all that
      // time. For a device that is awake this changes nothing.
      own.wake?.()
      await pass(60)
      // Asks for the device to be read again, so that an edit which had stayed in the record alone
      // would come to light.
      own.dj.读取设备状态事件 = 'start_开始调用'
      await pass(60)
      expect(own.dj.KB改键设置.显示按键层).toBe(2)
      show(own)
      // The remap and the debounce time were set on profile 1, so that profile is shown again
      // before they are compared.
      store.板载 = 1
      await pass(60)
      expect([own.dj.其他设置, own.dj.KB改键设置.所有改键信息[0].configs]).toEqual(wanted)
      expect(settled(own)).toBe(true)
    },
  )

  // The later choice wins: the page asks for profile 2, and the device then goes to 0 by itself,
  // at once or a second later.
  it.each([0, 1])('stays on the profile that was chosen on itself %d s after one on the page', async wait => {
    const [own] = await pairs[kind]()
    await setUp(own)
    store.板载 = 2
    await pass(wait)
    own.device.switchProfile(0)
    await pass(60)
    expect(own.dj.KB改键设置.显示按键层).toBe(0)
  })

  it('that was reset by hand shows its factory settings', async () => {
    const [own] = await pairs[kind]()
    show(own)
    await pass(60)
    // The reference, taken before the set-up changes anything.
    const fresh = inUseOf(own)
    await setUp(own)
    if (own.dj.deviceType.type === 'keyboard') 设置按下(store, 1.2)
    own.dj.其他设置.reportRate = 250
    await pass(60)
    own.device.factoryReset()
    // Copied right after the reset. If the program wrote old settings back, the memory would
    // differ from this at the end.
    const factory = structuredClone(own.device.state)
    // It may need longer than usual.
    own.device.fault = () => 'refuse'
    await pass(3)
    own.device.fault = () => undefined
    await pass(60)
    expect([inUseOf(own), own.device.state, settled(own)]).toEqual([fresh, factory, true])
  })
})

it.each(kinds)('a %s shows nothing that was set any more, seconds after it was reset by hand', async kind => {
  const [own] = await pairs[kind]()
  await setUp(own)
  const given = () => own.dj.KB改键设置.所有改键信息.flatMap(({ configs }) => configs)
  // Goes back to the profile on which the set-up gave its macro. That one entry is the 1 expected
  // below, and it shows that there was something to lose.
  store.板载 = 0
  await pass(30)
  const before = given().length
  own.device.factoryReset()
  await pass(own.dj.deviceType.type === 'mouse' ? 7 : 15)
  expect([before, given()]).toEqual([1, []])
})

/** What makes it harder to see that a keyboard was reset. The last has functions that the file of its model lacks. */
const troubles: Record<string, (keyboard: Device) => void> = {
  'restarts in time': () => {},
  'restarts slowly'(keyboard) {
    // Refuses each command for 6 s after the reset, then answers again.
    keyboard.fault = () => 'refuse'
    setTimeout(() => (keyboard.fault = () => undefined), 6000)
  },
  'loses an answer'(keyboard) {
    let answers = 0
    // Counts commands from 128 up, as the other side of the && is not evaluated for lower ones.
    // Just the first of them is refused.
    keyboard.fault = ([command]) => (command >= 128 && ++answers === 1 ? 'refuse' : undefined)
  },
  'has functions of its own': ({ state }) =>
    void ('layers' in state && state.layers.forEach(([layer]) => layer.splice(0, 8, 3, 0, 226, 0, 3, 0, 233, 0))),
}

/**
 * Without SEEDS the range 1-2 gives the seeds 1 and 2; '5-5' repeats seed 5 alone. Both ends are
 * needed.
 */
const [first, last] = (process.env.SEEDS ?? '1-2').split('-').map(Number)
const seeds = Array.from({ length: last - first + 1 }, (_, i) => first + i)

describe.each(keyboards)('a %s that was reset by hand and', kind => {
  // Four troubles with two seeds make eight runs for each pair. The seed is part of the title, so
  // a failing run can be repeated with the same random choices.
  const runs = Object.keys(troubles).flatMap(trouble => seeds.map((seed): [string, number] => [trouble, seed]))
  it.each(runs)('%s keeps a travel that is set later, and gets nothing else back (%i)', async (trouble, seed) => {
    const random = randomFrom(seed)
    const [own, other] = await pairs[kind]()
    const keys = ['KeyW', 'KeyA', 'KeyS', 'KeyD']
    const setTravels = (travel: number) => {
      store.当前选中按键_多键 = keys
      设置按下(store, travel)
    }
    show(own)
    // These functions are put in before the reset, and read, and then again after it, so the
    // keyboard has them on both sides of the reset.
    if (trouble === 'has functions of its own') {
      troubles[trouble](own.device)
      own.dj.读取设备状态事件 = 'start_开始调用'
      await pass(30)
    }
    setTravels(0.8)
    设置RT(store, true)
    await pass(60 + random.next())
    own.device.factoryReset()
    troubles[trouble](own.device)
    await pass(random.pick([0, 1, 3, 15]) * random.next())
    // Its user may look at the neighbour meanwhile.
    if (random.below(2)) show(other)
    await pass(random.next())
    show(own)
    // The new travel may be set as soon as the page would allow it. Waiting in steps of 0.1 s hits
    // that moment closely, where a fixed wait could miss trouble right after the reset.
    while (!isProfileReady(store) || !own.dj.磁轴.所有按键.length) await pass(0.1)
    setTravels(1.5)
    await pass(60)
    const travels = own.dj.磁轴.所有按键.filter(({ 按键 }) => keys.includes(按键))
    // Rapid trigger was on before the reset and must stay off, while the 1.5 set afterwards must
    // hold. The earlier 0.8 may not return.
    expect(travels.map(({ RT, 行程设置 }) => [RT, 行程设置])).toMatchObject(keys.map(() => [false, { 行程按下: 1.5 }]))
    expect(messages.filter(({ type }) => type === 'error')).toEqual([])
  })

  it('whose lights alone were reset forgets the colours of its other modes', async () => {
    const [own] = await pairs[kind]()
    const { state } = own.device
    // Copies of the lights as they were before the set-up, from the record and from the memory.
    const [light, settings] = structuredClone([own.dj.light, state.settings])
    await setUp(own)
    // Makes sure that the set-up changed the lights, or the last comparison would prove nothing.
    expect(own.dj.light).not.toEqual(light)
    // Puts back the light setting alone and reports the event, which leaves the other settings in
    // memory as they were set.
    state.settings[commands.SET_LEDPARAM] = settings[commands.SET_LEDPARAM]
    own.device.report(0x0d, 0, 1)
    await pass(30)
    expect(own.dj.light).toEqual(light)
  })
})

describe.each(kinds)('a %s gets what is set after the other one was reset by hand', kind => {
  it.each(['sleeps', 'answers nothing'])('although it %s, and is not closed for that', async trouble => {
    const [own, other] = await pairs[kind]()
    await setUp(own)
    if (trouble === 'sleeps') own.sleep?.()
    else own.device.fault = () => 'refuse'
    await pass(5)
    show(own)
    // Empties the shared array in place, so that messages from the set-up do not count below.
    messages.length = 0
    other.device.factoryReset()
    await pass(30)
    // The neighbour's reset must not make the page wait for a device that is out of reach: its
    // profile stays open to edits.
    expect(isProfileReady(store)).toBe(true)
    begin(own)
    remap(own)
    // Both troubles are ended whichever was chosen; ending one that was not there has no effect.
    // The remap above was therefore made while the device could not take it.
    own.wake?.()
    own.device.fault = () => undefined
    const wanted = structuredClone(own.dj.KB改键设置.所有改键信息[0].configs)
    await pass(60)
    expect([settled(own), own.dj.KB改键设置.所有改键信息[0].configs, messages]).toEqual([true, wanted, []])
  })
})
