/*
 * Checks which device is in view while simulated ones are plugged in, fall asleep, wake and leave,
 * and what the user is told about it. A test changes a simulated device or the store, lets time
 * run with `pass`, and then reads `record()`, which belongs to the device in view. The store, the
 * event target `page` and the arrays `messages` and `departures` are shared by all tests, so
 * devices are unplugged again when a test ends, and messages from earlier steps are cleared where
 * they would disturb a comparison.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it, onTestFinished } from 'vitest'
import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import { visibilitySubject } from '@/device/core/subjects'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { type SimulatedDeviceName } from '@/simulator/devices/simulated-devices'
import { handleSwitchDevice, turnToPicked } from '@/store/connection'
import { resetAllPageState, resumeWork } from '@/store/device-page-state'
import { beginPicks, selectOnly } from '@/store/keys/selection'
import { showCombination } from '@/store/mouse/mouse-picks'
import { selectButton, selectedButton, 恢复改键_鼠标 } from '@/store/mouse/mouse-remap'
import { HomePage } from '@/store/page-states'
import { unsavedWork } from '@/store/unsaved'
import { KeyCode } from '@/device/core/special-key-code'
import {
  departures,
  messages,
  newDevice,
  newKeyboard,
  newReceiver,
  pass,
  plugIn,
  ports,
  reachThrough,
  record,
  startSessions,
  store,
  unplug,
} from './sessions.test-support'
import { showWindow } from './window.test-support'

/**
 * `followUser` is given this target, so a user has done something just when a test dispatches an
 * event here.
 */
const page = new EventTarget()

beforeAll(() => {
  startSessions()
  store.inView.followUser(page)
})

/**
 * The unplugging is registered with the running test, so it happens even when an expectation
 * fails; a device left behind would be a candidate for the view in the next test. It has to be
 * called while a test runs, as `onTestFinished` needs one.
 */
async function connect<Device extends SimulatedDevice>(device: Device): Promise<Device> {
  await plugIn(device)
  onTestFinished(() => unplug(device))
  return device
}

const connectNew = <Name extends SimulatedDeviceName>(name: Name) => connect(newDevice(name))

/**
 * A press of the pointer counts as use of the device in view, which a key press does not: that may
 * come from the very keyboard that is being woken.
 */
const press = () => void page.dispatchEvent(new Event('pointerdown'))

const inView = () => record().deviceType.type

/** Turns to another device, by what it is or how it is reached. */
function choose(kind: 'keyboard' | 'mouse' | 'dongle' | 'bt' | 'usb'): void {
  // One word is compared with both fields, so 'mouse' finds by type and 'bt' by connection. The
  // first match in the list wins, and a kind that is not connected makes the test fail here, as
  // there is nothing to take `deviceType` from.
  const isMeant = ({ type, connect }: DeviceDescriptor) => type === kind || connect === kind
  const { deviceType } = store.getCurrentDeviceList().find(device => isMeant(device.deviceType))!
  handleSwitchDevice(store, sessionKeyOf(deviceType))
}

async function show(isVisible: boolean): Promise<void> {
  showWindow(isVisible)
  await pass(5)
}

/** Another tab is in view for a while. */
async function leave(meanwhile = () => {}): Promise<void> {
  // The order matters: `meanwhile` runs 5 seconds after the window was hidden and 5 seconds before
  // it is shown, so its effects fall wholly into the absence. The last wait gives the sessions
  // time to act on what they find.
  await show(false)
  meanwhile()
  await pass(5)
  await show(true)
  await pass(10)
}

describe('a window that is hidden and shown again has the same device in view', () => {
  it.each([false, true])('over Bluetooth; fallen asleep meanwhile: %s', async isAsleep => {
    await connect(newKeyboard())
    const wireless = await connectNew('bluetooth-keyboard')
    choose('bt')
    // With `false` nothing happens during the absence, and the case shows that hiding the window
    // changes nothing by itself.
    await leave(() => isAsleep && wireless.sleep(true, false))
    expect([record().deviceType.connect, record().isSleep]).toEqual(['bt', isAsleep])
    // It had given way, had its user seen that.
    wireless.sleep(false)
    // The keyboard has to be seen awake first, so that the next sleep is a fresh change with the
    // window shown. That one makes it give way to the keyboard on the cable.
    await pass()
    wireless.sleep(true)
    await pass()
    expect(record().deviceType.connect).toBe('usb')
  })

  it('behind a receiver, though it fell asleep, even after the last edits were written', async () => {
    const receiver = await connect(newReceiver())
    choose('keyboard')
    await leave(() => {
      // Whoever writes hears that it is awake.
      visibilitySubject.next(true)
      // 4900 ms lie just inside the 5 seconds that `leave` still waits, so the keyboard falls
      // asleep a tenth of a second before the window is shown, long after it was last heard to be
      // awake.
      setTimeout(() => (receiver.paired.keyboard.isAwake = false), 4900)
    })
    expect([inView(), record().isSleep]).toEqual(['keyboard', true])
  })

  it.each([true, false])('a receiver, though its mouse woke up; known before: %s', async isKnown => {
    const receiver = newDevice('receiver-screen')
    // Set before the receiver is plugged in: with `false` its mouse has not been met awake when
    // the window is hidden.
    receiver.paired.mouse.isAwake = isKnown
    await connect(receiver)
    // A mouse that is awake takes the place of its receiver, so the receiver has to be chosen to
    // be in view at all.
    if (isKnown) choose('dongle')
    receiver.paired.mouse.isAwake = false
    await pass(5)
    // Forgets that choice. Otherwise the receiver would stay because it was chosen, and the case
    // would say nothing about the hidden window.
    store.inView['chosen'] = undefined
    await leave(() => (receiver.paired.mouse.isAwake = true))
    expect(inView()).toBe('dongle')
    // The same sleep and waking once more, now with the window shown: this time the mouse does
    // take the place of its receiver, so it was the absence that held it back.
    receiver.paired.mouse.isAwake = false
    await pass(5)
    receiver.paired.mouse.isAwake = true
    await pass(5)
    expect(inView()).toBe('mouse')
  })
})

it('of two devices that wake up together, the one in view stays there', async () => {
  const { paired } = await connect(newReceiver())
  choose('mouse')
  for (const device of [paired.keyboard, paired.mouse]) device.isAwake = false
  await pass(10)
  // The keyboard wakes first in this order, so taking whichever is awake first would bring up the
  // keyboard.
  for (const device of [paired.keyboard, paired.mouse]) device.isAwake = true
  await pass(10)
  expect(inView()).toBe('mouse')
})

it('a device takes the place of its receiver, unless that was chosen', async () => {
  const { mouse } = (await connectNew('receiver-screen')).paired
  expect(inView()).toBe('mouse')
  choose('dongle')
  // A report from the mouse must not bring it into view either. That 89 is found in the list below
  // proves that the report did arrive.
  mouse.battery--
  await pass(5)
  // Sleeping and waking is what brings a mouse into view elsewhere; here the choice of the
  // receiver outweighs it.
  for (const isAwake of [false, true]) {
    mouse.isAwake = isAwake
    await pass(5)
  }
  expect([inView(), store.getCurrentDeviceList().map(({ battery }) => battery)]).toEqual([
    'dongle',
    expect.arrayContaining([89]),
  ])
})

it.each([
  ['hears of both', true, '{name}已休眠，现在是{next}'],
  [
    'hears in a browser how to reach it on its cable, too',
    false,
    ['{name}已休眠，现在是{next}', '\n', '已插上数据线？选择设备'],
  ],
])('who sees another device because the one in view fell asleep %s', async (_, isUseIotSDK, message) => {
  store.isUseIotSDK = isUseIotSDK
  // The flag lives in the shared store and would change the messages of later tests.
  onTestFinished(() => void (store.isUseIotSDK = false))
  const receiver = await connect(newReceiver())
  choose('mouse')
  // Connecting and choosing may have left messages, and the comparison below expects exactly one.
  messages.length = 0
  receiver.paired.mouse.isAwake = false
  await pass(10)
  expect(inView()).toBe('keyboard')
  expect(messages.map(({ message, values }) => [message, values])).toEqual([[message, { name: '鼠标', next: 'QV049' }]])
})

/** A click on a button shows what that does, as `ComboPanel` has it; then its user may pick another key. */
function pickFor(original: KeyCode, ...picked: string[]): void {
  // Selecting the button comes first, then its present combination is shown as the picks to start
  // from.
  selectButton(store, { original, index: 0 })
  beginPicks(store, original, showCombination)
  // Without picks the user has merely looked at the button, which does not hold a sleeping device
  // in view. With one, as with 'KeyA', there is work that would be lost.
  if (picked.length) store.改键_组合键列表_全局 = picked
}

describe('a device that falls asleep in view stays there while its user', () => {
  const work = { isBegun: false }
  // Registered once and not taken out again, so `isBegun` must be false whenever a test ends;
  // otherwise a sleeping device would be held in view in the tests that follow.
  unsavedWork.add(() => work.isBegun)

  // For each kind of unfinished work, the device it needs in view and the step that begins it.
  // They cover separate sources: the selection, the picks, work registered in `unsavedWork`, and
  // an edit on the record that a sleeping device can't take yet.
  const begun: Record<string, ['keyboard' | 'mouse', () => void]> = {
    'picks what a key is to do': ['keyboard', () => selectOnly(store, 'KeyW')],
    'has selected several keys': ['keyboard', () => void (store.当前选中按键_多键 = ['KeyW', 'KeyA'])],
    'picks what a button is to do': ['mouse', () => pickFor(KeyCode.Back, 'KeyA')],
    'has not saved something': ['keyboard', () => void (work.isBegun = true)],
    'waits for an edit': ['mouse', () => void (record().其他设置.debounce = 7)],
  }

  it.each(Object.keys(begun))('%s, and afterwards', async what => {
    const [kind, begin] = begun[what]
    const { paired } = await connect(newReceiver())
    choose(kind)
    // A page other than the first one, so that a change of device that reset the page would show.
    store.currentHomePageIndex = HomePage.更多页
    paired[kind].isAwake = false
    // Begun in the same breath as the falling asleep, before any time passes, so the work is there
    // when the sessions get to hear of it.
    begin()
    await pass(10)
    // Read while the work is still open: true means that the sleeping device itself is in view,
    // not an awake one that took over.
    const isAsleep = record().isSleep
    // Ends the work of whichever case ran: the flag here, selections and picks with the page
    // state. The device then wakes and must be in view on the same page.
    Object.assign(work, { isBegun: false })
    resetAllPageState(store)
    await pass(10)
    paired[kind].isAwake = true
    await pass(10)
    expect([isAsleep, inView(), store.currentHomePageIndex]).toEqual([true, kind, HomePage.更多页])
  })
})

it('a mouse gives way though its user has looked at a button, or restored one, and is found again as it was left', async () => {
  const { paired } = await connect(newReceiver())
  choose('mouse')
  const back = { original: KeyCode.Back, index: 0 }
  const layer = record().KB改键设置.所有改键信息[0]
  // Gives the button a combination, so that looking at it has something to show and the restoring
  // in the second round something to remove.
  layer.configs = [{ type: 'combo', ...back, skey: 4, key: 0, key2: 0 }]
  record().按键修改动作 = { type: '改键', keys: [back.original] }
  await pass()
  store.currentHomePageIndex = HomePage.更多页
  // The second round goes on from where the first ended, with the mouse in view again and the
  // button selected.
  for (const look of [() => pickFor(back.original), () => 恢复改键_鼠标(store)]) {
    look()
    press()
    await pass()
    paired.mouse.isAwake = false
    await pass(10)
    expect(inView()).toBe('keyboard')
    paired.mouse.isAwake = true
    await pass(10)
    expect([inView(), store.currentHomePageIndex]).toEqual(['mouse', HomePage.更多页])
    // The selection is not back by itself when the mouse is; resuming restores it, and the button
    // must be the one that was left.
    resumeWork(store)
    expect(selectedButton(store)).toEqual(back)
  }
})

// After `keydown` the mouse returns, as a key press doesn't count as use of the keyboard that took
// over. After `pointerdown` its user is at work there, and the keyboard stays.
it.each([
  ['keydown', 'mouse'],
  ['pointerdown', 'keyboard'],
])(
  'a device that fell asleep in view comes back when it wakes, unless another one was used: %s',
  async (press, next) => {
    const { mouse } = (await connect(newReceiver())).paired
    choose('mouse')
    mouse.isAwake = false
    await pass(10)
    page.dispatchEvent(new Event(press))
    mouse.isAwake = true
    await pass(10)
    expect(inView()).toBe(next)
  },
)

it('a keyboard comes back into view though a key was pressed to wake it, not for the mouse that had taken its place', async () => {
  const keyboard = newKeyboard()
  await plugIn(keyboard)
  // Marks the keyboard as the device in use before it leaves, which gives it the claim to come
  // back.
  press()
  await unplug(keyboard)
  await connectNew('mouse-ch585')
  const before = inView()
  // This is the key that wakes the keyboard. Taken for use of the mouse, it would keep the mouse
  // in view.
  page.dispatchEvent(new Event('keydown'))
  await connect(keyboard)
  expect([before, inView()]).toEqual(['mouse', 'keyboard'])
})

it('who plugs in the cable of the mouse in view, or pulls it, stays with it on the same page, and hears nothing', async () => {
  const { paired } = await connect(newReceiver())
  choose('mouse')
  store.currentHomePageIndex = HomePage.更多页
  // Only another device has to wait for whoever is in the middle of something.
  selectButton(store, { original: KeyCode.Back, index: 0 })
  departures.length = 0
  const seen = () => [inView(), record().deviceType.connect, store.currentHomePageIndex]
  paired.mouse.isAwake = false
  // The same simulated mouse, now on its own cable beside the receiver, so it must be recognised
  // as the one that was in view by radio.
  await plugIn(paired.mouse.device)
  await pass(10)
  // Has to be taken before the cable is pulled, since `seen` reads the present state: first 'usb',
  // afterwards '24g'.
  const plugged = seen()
  await unplug(paired.mouse.device)
  paired.mouse.isAwake = true
  await pass(10)
  expect([plugged, seen()]).toEqual([
    ['mouse', 'usb', HomePage.更多页],
    ['mouse', '24g', HomePage.更多页],
  ])
  expect([...messages, ...departures]).toEqual([])
})

it('the cable of a sleeping mouse brings it into view awake, also where its user has chosen the sleeping one', async () => {
  const { paired } = await connect(newReceiver())
  choose('mouse')
  paired.mouse.isAwake = false
  await pass(10)
  // The view had gone to the keyboard, so the sleeping mouse is chosen on purpose. Its cable must
  // win even over that choice, as it leads to the same mouse, awake.
  choose('mouse')
  await pass(5)
  expect([inView(), record().isSleep, record().session.isTold()]).toEqual(['mouse', true, true])
  await plugIn(paired.mouse.device)
  expect([inView(), record().deviceType.connect]).toEqual(['mouse', 'usb'])
  await unplug(paired.mouse.device)
})

it.each([
  ['comes into view', 'mouse', () => {}],
  ['leaves its user with the device that is in use by then', 'keyboard', () => press()],
  ['gives way to one that was chosen since', 'keyboard', () => choose('keyboard')],
])('what was picked in the browser and can be opened only later %s', async (_, expected, meanwhile) => {
  await connect(newKeyboard())
  press()
  const system = { isHeld: true }
  const receiver = Object.assign(newReceiver(), {
    // Rejects as long as another program holds the receiver and succeeds afterwards, so the
    // sessions have to try again by themselves.
    open: async () => system.isHeld && Promise.reject(new Error('in use')),
  })
  // With its keyboard asleep, the mouse is what the picked receiver brings into view, which
  // differs from the cabled keyboard that is there already.
  receiver.paired.keyboard.isAwake = false
  ports.plugIn(receiver)
  onTestFinished(() => unplug(receiver))
  const interfaces = await navigator.hid.getDevices()
  // The keyboard plugged in before is open by now, so the filter leaves just the interfaces of the
  // receiver, as if these had been picked.
  turnToPicked(
    store,
    interfaces.filter(({ opened }) => !opened),
  )
  await pass(4)
  // Runs while the receiver still can't be opened: what the user does in this gap decides whether
  // the pick still counts.
  meanwhile()
  system.isHeld = false
  await pass(60)
  // Without this the two cases that expect 'keyboard' would also pass if the receiver had never
  // been opened.
  expect(store.getCurrentDeviceList().length).toBeGreaterThan(1)
  expect(inView()).toBe(expected)
})

describe('who unplugs the device in view hears', () => {
  // Reading empties the array, so each check sees just what was told since the one before.
  const told = () => departures.splice(0).map(({ message, values }) => [message, values])

  beforeEach(() => void departures.splice(0))

  it('which one is in view now, or that none is', async () => {
    const [keyboard, mouse] = [newKeyboard(), newDevice('mouse-ch585')]
    for (const device of [keyboard, mouse]) await plugIn(device)
    choose('keyboard')
    // The mouse is not in view here, so its leaving is not worth a message.
    await unplug(mouse)
    expect(told()).toEqual([])
    await plugIn(mouse)
    choose('mouse')
    await unplug(mouse)
    expect(told()).toEqual([['{name}已断开，现在是{next}', { name: '鼠标', next: 'QV645' }]])
    await unplug(keyboard)
    expect(told()).toEqual([['{name}已断开', { name: 'QV645' }]])
  })

  it('of one that is awake, though another one came first', async () => {
    const receiver = await connect(newReceiver())
    // Asleep, the keyboard of the receiver must be passed over for the mouse, although it came
    // first.
    receiver.paired.keyboard.isAwake = false
    const plugged = newDevice('mouse-nrf54l')
    await plugIn(plugged)
    choose('usb')
    await unplug(plugged)
    expect([inView(), told()]).toEqual(['mouse', [['{name}已断开，现在是{next}', { name: 'QV517', next: '鼠标' }]]])
  })

  it('nothing of a loose plug, but of a device like it that stands beside', async () => {
    const [keyboard, twin] = [newKeyboard(), newKeyboard()]
    await plugIn(keyboard)
    // Out for just a tenth of a second, which is taken for a loose plug and not for a departure.
    ports.unplug(keyboard)
    await pass(0.1)
    await plugIn(keyboard)
    expect(told()).toEqual([])
    await plugIn(twin)
    await unplug(keyboard)
    // While both are there, they are told apart by a number; the one that remains goes by its
    // plain name.
    expect(told()).toEqual([['{name}已断开，现在是{next}', { name: 'QV645 1', next: 'QV645' }]])
    await unplug(twin)
  })

  it('once of a receiver with its devices', async () => {
    const receiver = newReceiver()
    await plugIn(receiver)
    choose('mouse')
    await unplug(receiver)
    expect(told()).toHaveLength(1)
  })

  it('nothing more where lost edits are told of, or when another tab takes the devices', async () => {
    const keyboard = newKeyboard()
    await plugIn(keyboard)
    // With every command refused, the edit below can't be written and is lost when the keyboard
    // leaves. That loss is told in `messages`, and a second word about the departure would be too
    // much.
    keyboard.fault = () => 'refuse'
    record().其他设置.debounce++
    await unplug(keyboard)
    expect([messages.length, told()]).toEqual([1, []])
    keyboard.fault = () => undefined
    await plugIn(keyboard)
    await reachThrough('browser')
    await pass(20)
    expect(told()).toEqual([])
    await unplug(keyboard)
  })
})

describe('devices that all left', () => {
  // Created once for the group, so it is the same two devices that come back after each departure.
  const [keyboard, mouse] = [newKeyboard(), newDevice('mouse-ch585')]
  const orders = [
    [keyboard, mouse],
    [mouse, keyboard],
  ]

  beforeEach(async () => {
    for (const device of [keyboard, mouse]) await plugIn(device)
    choose('mouse')
  })
  afterEach(async () => {
    for (const device of [keyboard, mouse]) await unplug(device)
  })

  // Vitest spreads each pair into `devices`, the order of arrival. Inside, both orders of
  // departure are tried, which makes four combinations in all.
  it.each(orders)('have the same one in view when they are back, in whichever order they come', async (...devices) => {
    for (const order of orders) {
      for (const device of order) await unplug(device)
      for (const device of devices) {
        ports.plugIn(device)
        // Long enough for the first one to be shown alone. When the keyboard comes first, the
        // mouse must still take the view from it.
        await pass(20)
      }
      expect(inView()).toBe('mouse')
    }
  })

  it('have the one in view that was left over, once its user has done something there', async () => {
    await unplug(mouse)
    // Without this press the mouse would keep its claim, as in the test before; with it, the
    // keyboard is the one last used.
    press()
    await unplug(keyboard)
    for (const device of [mouse, keyboard]) await plugIn(device)
    expect(inView()).toBe('keyboard')
  })
})
