/*
 * Checks that a keyboard or mouse and this page agree again after a time in which the page could
 * not see the device: it slept, was used at another computer, or hung on its cable as well as on
 * the radio. The connect function plugs in a simulated device and returns the helpers for this.
 * Tests change device.state directly for what happens elsewhere, use the store for what is set
 * here, and let time go by with pass. At the end they compare the tables of the device with what
 * the store shows. The store is shared by all tests, so unplugAll has to run after each.
 */
import { afterAll, afterEach, beforeAll, describe, expect, it, vi } from 'vitest'
import { sessionKeyOf } from '@/device/core/device-descriptor'
import { dpiTableFromReport } from '@/device/codec/dpi-table'
import { readU16, u16ToBytes } from '@/device/core/bytes'
import { KeyCode } from '@/device/core/special-key-code'
import { magneticKeyboardCommands as commands, MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { handleSwitchDevice } from '@/store/connection'
import { createState_高级键_动态键程 } from '@/store/keys/advanced-key-states'
import { 同步到设备_高级键_dks_组合键, 同步到设备_高级键_长按连点_TGL } from '@/store/keys/advanced-keys'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { 同步到设备_高级键_SnapKey } from '@/store/keys/key-pairs'
import type { MacroRecord } from '@/store/macros/macro-events'
import { saveMacro } from '@/store/macros/macros'
import { selectButton, 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import { saveTable } from '@/store/mouse/recoil-editor'
import { 读取设备配置 } from '@/store/read-settings'
import { 恢复按键_键盘设置页, 设置改键 } from '@/store/keys/remap'
import { selectAll } from '@/store/keys/selection'
import { stubStorage } from '@/store/storage.test-support'
import { 同步磁轴设置页面数据, 设置RT, 设置rt按下, 设置按下 } from '@/store/keys/travel'
import { handleSaveConfig, savedConfigsFor } from '@/store/works/configurations'
import { writeConfig } from '@/store/works/config-writer'
import { startWorksStore } from '@/store/works/works.test-support'
import { linksTo } from './random-settings.test-support'
import { messages, newDevice, pass, plugIn, ports, record, startSessions, store, unplug } from './sessions.test-support'

/** A key or button and its place on the device, and what gives it the function that the pages have picked. */
const keyboardParts = () => {
  // A new device is made at each call, so no test finds the tables that another has changed.
  const device = newDevice('bluetooth-keyboard').device
  const select = (key: string) => {
    store.当前选中按键_单键 = key
    store.当前选中按键_多键 = [key]
  }
  return {
    device,
    type: 'keyboard' as const,
    // One flat table holds four bytes for each key. W has place 14, so its function is in bytes 56
    // to 59.
    actionOn: (profile: number) => device.state.layers[profile][0],
    slot: 14,
    assign(kind: '组合键' | '宏设置') {
      select('KeyW')
      设置改键(store, kind)
    },
  }
}

/**
 * Returns a function, like keyboardParts, so that the device is made only when a test connects it.
 */
const mouseParts = (name: 'mouse-ch585' | 'mouse-pan1080') => () => {
  const device = newDevice(name)
  return {
    device,
    type: 'mouse' as const,
    actionOn: (profile: number) => device.state.buttons[profile],
    slot: 4,
    // The Back button has place 4 in the table, which makes it bytes 16 to 19.
    assign(kind: '组合键' | '宏设置') {
      selectButton(store, { original: KeyCode.Back, index: 0 })
      设置改键_鼠标(store, kind)
    },
  }
}

const kinds = {
  keyboard: keyboardParts,
  'mouse-ch585': mouseParts('mouse-ch585'),
  'mouse-pan1080': mouseParts('mouse-pan1080'),
}
type Kind = keyof typeof kinds
type Mouse = Exclude<Kind, 'keyboard'>
type LinkKind = 'receiver' | 'bluetooth'

const keyboards: ['keyboard', LinkKind][] = [
  ['keyboard', 'receiver'],
  ['keyboard', 'bluetooth'],
]
const mice: [Mouse, LinkKind][] = [
  ['mouse-ch585', 'receiver'],
  ['mouse-pan1080', 'receiver'],
]
const all: [Kind, LinkKind][] = [...keyboards, ...mice]

/** What these keys type. */
const [KEY_A, KEY_B, KEY_C] = [4, 5, 6]

/**
 * Press and release of one key. The id is the same whatever the key, so a macro of B counts as a
 * later version of the macro of A.
 */
const macro = (keyCode: string): MacroRecord => {
  const event = [true, false].map(isDown => ({ type: 'keyboard' as const, keyCode, isDown }))
  return { id: 'macro', name: 'Macro', delay: 1, loopTime: 1, type: '循环次数', event }
}

let works: Awaited<ReturnType<typeof startWorksStore>>
/**
 * Does nothing until connect has replaced it, as afterEach also runs when a test fails before
 * that.
 */
let unplugAll = async () => {}

beforeAll(async () => {
  works = await startWorksStore()
  startSessions()
})
afterEach(() => unplugAll())
afterAll(() => works.end())

async function show(way: 'cable' | 'radio'): Promise<void> {
  // A device on its cable and on the radio is in the list twice. The entry by cable is the one
  // that says usb; any other way to connect counts as radio.
  const isMeant = (connect: string) => (connect === 'usb') === (way === 'cable')
  const { deviceType } = store.getCurrentDeviceList().find(device => isMeant(device.deviceType.connect))!
  handleSwitchDevice(store, sessionKeyOf(deviceType))
  await pass(1)
}

/** A device that is reached by radio and in view, and can hang on its cable as well. */
async function connect<Name extends Kind>(kind: Name, link: LinkKind) {
  const { device, type, slot, actionOn, assign } = kinds[kind]()
  // What is plugged in for the radio is not the device itself, so that device can be plugged in
  // later as its cable.
  const { plugged, sleep } = linksTo[link](device, type)
  // Storage and the cached key functions are cleared before plugging in, or the page would start
  // out with what an earlier test has left.
  stubStorage()
  removeKeyConfigCache(device.identity.id)
  await plugIn(plugged)
  await show('radio')
  if (type === 'keyboard') 同步磁轴设置页面数据(store)
  // Unplugs both ways, as a test may end with the cable still in.
  unplugAll = async () => {
    await unplug(device)
    await unplug(plugged)
  }
  // For W at place 14 this cuts out bytes 56 to 59, for the Back button at place 4 bytes 16 to 19.
  const heldOn = (profile: number) => actionOn(profile).slice(slot * 4, slot * 4 + 4)
  return {
    device: device as ReturnType<(typeof kinds)[Name]>['device'],
    plugged,
    sleep: (isAsleep: boolean) => sleep!(isAsleep),
    heldOn,
    remap(to: string) {
      store.改键_组合键列表_全局 = [to]
      assign('组合键')
    },
    playMacro(letter: string) {
      store.currentSelectedMacro_键盘设置_宏设置 = macro(letter)
      assign('宏设置')
    },
    /** What the macro types that is on the key. */
    typedOn: (profile: number) => {
      // The first byte tells the kind of function, where 9 is a macro, and the third its place
      // among the macros. A key that holds 9, 0, 0, 0 plays macro 0, and the third byte of that is
      // what its first event types.
      const [kind, , place] = heldOn(profile)
      return kind === 9 ? device.state.macros[place]?.[2] : undefined
    },
    /** Puts a macro on the key as another computer does: in the first place. */
    playElsewhere(profile: number, usage: number) {
      // The macro is 280 bytes long, and the function on the key points to place 0. It goes
      // straight into the device, so the page has no part in it and can only find out by reading.
      device.state.macros[0] = [1, 0, usage, 1, ...Array(276).fill(0)]
      actionOn(profile).splice(slot * 4, 4, 9, 0, 0, 0)
    },
    /** It sleeps, or is out of reach, while something happens to it. */
    async whileAway(work: () => void) {
      // The work is done after 15 seconds of silence, and the device stays away for five more. The
      // last five give the page time to notice that it is back.
      sleep!(true)
      await pass(15)
      work()
      await pass(5)
      sleep!(false)
      await pass(5)
    },
    /** So it is awake again before anybody asks. */
    async whileComputerSleeps(work: () => void) {
      work()
      // The clock leaps by an hour without running the timers in between. The device was never
      // seen asleep, so the leap is the only sign that something may have happened.
      vi.setSystemTime(Date.now() + 3_600_000)
      await pass(5)
    },
    async plugInCable() {
      // The radio falls silent before the cable goes in, so from here on the device is reached by
      // cable alone.
      sleep!(true)
      await plugIn(device)
      await show('cable')
    },
    async pullCable() {
      // After the radio has woken, a minute goes by before it is shown, enough for writes that
      // were waiting and for a new reading.
      await unplug(device)
      sleep!(false)
      await pass(60)
      await show('radio')
    },
  }
}

type Connected = Awaited<ReturnType<typeof connect>>
type Keyboard = ReturnType<typeof keyboardParts>['device']

/** What puts in doubt what is known of a device, though nobody has changed it. */
const doubts = {
  'its charging cable was plugged in and pulled': async ({ plugInCable, pullCable }: Connected) => {
    await plugInCable()
    await pullCable()
  },
  'it was read again': async () => {
    读取设备配置(store)
    await pass(60)
  },
  'it has slept': ({ whileAway }: Connected) => whileAway(() => {}),
}

const doubtful = Object.keys(doubts) as (keyof typeof doubts)[]

/**
 * The device counts in hundredths of a millimetre, so 1.2 arrives as 120.
 */
function setTravel(millimetres: number, key = 'KeyW'): void {
  store.当前选中按键_单键 = key
  store.当前选中按键_多键 = [key]
  设置按下(store, millimetres)
}

/** Has the key switch B on and off. */
function makeToggle(): void {
  store.当前选中按键_单键 = 'KeyW'
  store.state_高级键_切换开关 = { 类型: '长按', 组合键: ['KeyB'] }
  同步到设备_高级键_长按连点_TGL(store)
}

function restore(key: string): void {
  store.当前选中按键_单键 = key
  store.当前选中按键_多键 = []
  恢复按键_键盘设置页(store)
}

function pairAW(): void {
  store.state_高级键_SnapKey = { 按键1: 'KeyA', 按键2: 'KeyW', 选中类型: '按键1' }
  同步到设备_高级键_SnapKey(store)
}

/** How A and W are pressed: not 0 while they are a pair. */
const pairModes = ({ state }: Keyboard) => [9, 14].map(slot => state.magnetism[0][MagnetismOp.按键模式][slot])

/** What the key types, and whether an advanced function does that. */
const functionOn = ({ state }: Keyboard) => [
  state.layers[0][0][14 * 4 + 1],
  state.magnetism[0][MagnetismOp.按键模式][14],
]

/**
 * A travel takes two bytes, low one first. The low byte is enough for the 50 to 200 that are
 * compared with it; 280 would not fit.
 */
const travelOn = ({ state }: Keyboard, profile: number) => state.magnetism[profile][MagnetismOp.触发行程][14 * 2]

/** When something is set here that goes to the device together with what was set there. */
const moments = ['meanwhile', 'afterwards'] as const

describe.each(keyboards)('a %s by %s that was used at another computer', (_, link) => {
  it.each(['whileAway', 'whileComputerSleeps'] as const)(
    'shows the profile that was chosen there (%s)',
    async absence => {
      const { device, [absence]: doMeanwhile } = await connect('keyboard', link)
      await doMeanwhile(() => (device.state.profile = 1))
      // By radio it takes a while to read the travels of another profile.
      await pass(20)
      const shown = store.板载
      setTravel(1.2)
      await pass(20)
      // Both the page and the write have to follow to profile 1: it gets 120, and profile 0 keeps
      // the 200 that it had from the start.
      expect([shown, travelOn(device, 0), travelOn(device, 1)]).toEqual([1, 200, 120])
    },
  )

  it('shows the profile that it had before another one was chosen on it, and is back on', async () => {
    const { device, whileAway } = await connect('keyboard', link)
    // This choice is made on the device while the page can hear it. The one below is made while it
    // is away, so nothing announces it.
    device.switchProfile(1)
    await pass(1)
    // This holds up the page, which is about to follow.
    setTravel(1.2)
    await pass(1)
    await whileAway(() => (device.state.profile = 0))
    await pass(60)
    expect(store.板载).toBe(device.state.profile)
  })

  it('keeps a travel that was set there, though a write to its profile was cut off before', async () => {
    const { device, whileAway } = await connect('keyboard', link)
    const [W, Q] = [14, 8]
    const travels = () => device.state.magnetism[1][MagnetismOp.触发行程]
    store.板载 = 1
    await pass(60)
    store.当前选中按键_多键 = ['KeyA', 'KeyW']
    设置按下(store, 1.2)
    // Short enough to cut off the write: the device goes to another profile while the travels of A
    // and W are still on their way.
    await pass(0.3)
    device.switchProfile(0)
    await pass(60)
    // Q is set elsewhere on the same profile. The unfinished write must later add W at 120 without
    // sending the whole table as the page knew it, or Q would lose its 50.
    await whileAway(() => void (travels()[Q * 2] = 50))
    store.板载 = 1
    await pass(60)
    expect([W, Q].map(slot => travels()[slot * 2])).toEqual([120, 50])
  })

  it('gets what was set here meanwhile on the profile that was in view', async () => {
    const { device, whileAway } = await connect('keyboard', link)
    await whileAway(() => {
      // The device has moved on to profile 1, but the user was still looking at profile 0. The
      // travel belongs there, and the page follows to profile 1 only afterwards.
      device.state.profile = 1
      setTravel(1.2)
    })
    await pass(20)
    expect([travelOn(device, 0), travelOn(device, 1), store.板载]).toEqual([120, 200, device.state.profile])
  })

  it('gets a travel on its own profile that was set while it was read, though it was away within that', async () => {
    const { device, sleep } = await connect('keyboard', link)
    读取设备配置(store)
    await pass(1)
    setTravel(1.2)
    // The device goes away with the reading and the edit both unfinished, and comes back on
    // another profile. The edit must still reach profile 0.
    sleep(true)
    device.state.profile = 1
    await pass(3)
    sleep(false)
    await pass(90)
    expect([travelOn(device, 0), travelOn(device, 1), store.板载]).toEqual([120, 200, 1])
  })

  it('takes the profile that is chosen later, when it has slept within an edit for another one', async () => {
    const { device, sleep } = await connect('keyboard', link)
    sleep(true)
    await pass(15)
    device.state.profile = 1
    setTravel(1.2)
    sleep(false)
    // Steps of ten milliseconds stop close to the moment at which the write to profile 0 has
    // landed. The next edit has to fall into the time before the device is led back to profile 1.
    while (travelOn(device, 0) !== 120) await pass(0.01)
    setTravel(1.5)
    while (device.state.profile !== 1) await pass(0.01)
    await pass(0.3)
    sleep(true)
    await pass(15)
    // Somebody chooses profile 0 elsewhere while the device was being brought back to 1. What was
    // begun before may not stand in the way of the next choice here.
    device.state.profile = 0
    sleep(false)
    await pass(60)
    // Taken before the new choice, as that is something to save in itself.
    const isSaving = record().session.isUnsaved()
    store.板载 = 1
    await pass(60)
    expect([isSaving, device.state.profile]).toEqual([false, 1])
  })

  it.each(moments)('keeps the options that were set there when another one is set here %s', async moment => {
    const { device, whileAway } = await connect('keyboard', link)
    // Stability and swap share one report, so writing one of them sends the other along. If the
    // page sent what it knew before, the swap made elsewhere would be undone.
    const options = (device.state.settings[commands.SET_KBOPTION] = [commands.SET_KBOPTION + 128, ...Array(8).fill(0)])
    const [STABILITY, SWAP] = [4, 5]
    const set = () => void (record().磁轴.RTStab_value = 25)
    await whileAway(() => {
      options[SWAP] = 1
      if (moment === 'meanwhile') set()
    })
    const isShown = record().磁轴.WASDSwap
    if (moment === 'afterwards') set()
    await pass(10)
    // Looked up again instead of using options, as a write may have put a new array in its place.
    const held = device.state.settings[commands.SET_KBOPTION]
    expect([isShown, held[SWAP], held[STABILITY]]).toEqual([true, 1, 1])
  })

  it('keeps the time to sleep by Bluetooth that was set there when the one by receiver is set here', async () => {
    const { device, whileAway } = await connect('keyboard', link)
    const times = () => device.state.settings[commands.SET_SLEEPTIME]
    const [BLUETOOTH, RECEIVER] = [8, 10]
    // Both times are numbers of two bytes in one report. The one at 8 is set elsewhere, the one at
    // 10 here, and both must be held at the end.
    await whileAway(() => times().splice(BLUETOOTH, 2, ...u16ToBytes(600)))
    record().其他设置.sleepTime.time_24 = 300
    await pass(10)
    expect([readU16(times(), BLUETOOTH), readU16(times(), RECEIVER)]).toEqual([600, 300])
  })
})

it.each(keyboards)('a %s by %s that wakes takes a setting before it is asked for any', async (_, link) => {
  const { device, sleep } = await connect('keyboard', link)
  const { SET_DEBOUNCE, SET_LEDPARAM, SET_KBOPTION, SET_REPORT_RATE } = commands
  const settings: number[] = [SET_DEBOUNCE, SET_LEDPARAM, SET_KBOPTION, SET_REPORT_RATE]
  sleep(true)
  await pass(15)
  // Cleared while the device is silent, so the log begins with what it is sent on waking.
  device.log.length = 0
  record().其他设置.debounce = 7
  sleep(false)
  await pass(60)
  const [first, second, ...others] = device.log
    .map(([command]) => command)
    .filter(command => settings.includes(command & 127))
  // Its user waits until it has shown that it took that.
  expect([first, second, others.length]).toEqual([SET_DEBOUNCE, SET_DEBOUNCE + 128, 3])
})

it('a keyboard shows the settings that it got at another computer, and keeps its travels when others are set', async () => {
  const { device, whileAway } = await connect('keyboard', 'receiver')
  const { settings, magnetism } = device.state
  await whileAway(() => {
    settings[commands.SET_DEBOUNCE][1] = 7
    // The device keeps a code for the rate: 4 stands for the 500 that the page shows.
    settings[commands.SET_REPORT_RATE][2] = 4
    magnetism[0][MagnetismOp.触发行程][14 * 2] = 50
  })
  await pass(60)
  const { debounce, reportRate } = record().其他设置
  store.当前选中按键_单键 = 'KeyS'
  store.当前选中按键_多键 = ['KeyA', 'KeyS']
  设置按下(store, 1.2)
  await pass(60)
  // A and S are set here and get 120. W was set elsewhere between them and must keep its 50, so
  // the table may not be written as a whole from what the page knew.
  const travels = [9, 14, 15].map(slot => magnetism[0][MagnetismOp.触发行程][slot * 2])
  expect([debounce, reportRate, travels]).toEqual([7, 500, [120, 50, 120]])
})

it('a key that gets another function by cable has no advanced one any more, though the radio was just taking that away', async () => {
  const { device, remap, plugInCable, pullCable } = await connect('keyboard', 'receiver')
  makeToggle()
  await pass(20)
  remap('KeyA')
  // Half a second is meant to fall into the change from toggle to plain key, so the radio still
  // has work left when the cable goes in.
  await pass(0.5)
  await plugInCable()
  remap('KeyC')
  await pass(10)
  await pullCable()
  expect(functionOn(device as Keyboard)).toEqual([KEY_C, 0])
})

it('a saved configuration that waits for a sleeping keyboard leaves a key alone that was set since by cable', async () => {
  const { sleep, remap, heldOn, plugInCable, pullCable } = await connect('keyboard', 'receiver')
  // The two run side by side because saving may wait for the device, whose answers need time to go
  // by.
  await Promise.all([handleSaveConfig(store, 'Mine', false), pass(30)])
  const [{ id }] = (await savedConfigsFor(record()))!
  sleep(true)
  await pass(15)
  // The configuration is left waiting for the radio. By the time it can be written, W has got a
  // newer function by cable, which has to win.
  await Promise.all([writeConfig(store, id), pass(5)])
  await plugInCable()
  remap('KeyC')
  await pass(10)
  await pullCable()
  expect(heldOn(0)[1]).toBe(KEY_C)
})

it('an advanced function that waits for the radio gives way to a remap by cable, and the other way round', async () => {
  const { device, sleep, remap, plugInCable, pullCable } = await connect('keyboard', 'receiver')
  const remapToC = () => remap('KeyC')
  const found: number[][] = []
  // Both orders run on the same keyboard, one after the other. Whatever was set by cable is the
  // later of the two and must be all that is left: first a plain C, then the toggle that types B.
  for (const [byRadio, byCable] of [
    [makeToggle, remapToC],
    [remapToC, makeToggle],
  ]) {
    sleep(true)
    await pass(15)
    byRadio()
    await plugInCable()
    byCable()
    await pass(10)
    await pullCable()
    found.push(functionOn(device as Keyboard))
  }
  expect(found).toEqual([
    [KEY_C, 0],
    [KEY_B, 4],
  ])
})

it.each([
  ['then given a travel', [pairAW, () => setTravel(1.2)]],
  ['restored before', [() => restore('KeyW'), pairAW]],
])(
  'a pair that waits for the radio is none once a key of it was set by cable, though the other was %s by radio',
  async (_, steps) => {
    const { device, sleep, plugInCable, pullCable } = await connect('keyboard', 'receiver')
    sleep(true)
    await pass(15)
    for (const setByRadio of steps) setByRadio()
    await plugInCable()
    setTravel(1.5, 'KeyA')
    await pass(10)
    await pullCable()
    expect([record().磁轴.snapKeys, pairModes(device as Keyboard)]).toEqual([[], [0, 0]])
  },
)

it('a pair that was parted by cable stays so, though the radio had just made it', async () => {
  const { device, plugInCable, pullCable } = await connect('keyboard', 'receiver')
  pairAW()
  // Waits until both keys are marked as a pair on the device, so that the cable goes in right
  // after the radio has made it.
  while (!pairModes(device as Keyboard).every(Boolean)) await pass(0.1)
  await plugInCable()
  restore('KeyA')
  await pass(10)
  await pullCable()
  expect([record().磁轴.snapKeys, pairModes(device as Keyboard)]).toEqual([[], [0, 0]])
})

it.each(['pair', 'function', 'toggle and then a pair'] as const)(
  'a %s that waits for the radio leaves a key what it was given by cable',
  async first => {
    const { device, sleep, remap, plugInCable, pullCable } = await connect('keyboard', 'receiver')
    const steps = [pairAW, () => remap('KeyC')]
    // For the function the order is turned round: C waits for the radio and the pair comes by
    // cable.
    const [byRadio, byCable] = first === 'function' ? steps.toReversed() : steps
    sleep(true)
    await pass(15)
    if (first === 'toggle and then a pair') makeToggle()
    byRadio()
    await plugInCable()
    byCable()
    await pass(10)
    await pullCable()
    // Pairing and what the key types are kept in different tables, so neither undoes the other and
    // all three cases end alike. Only the toggle has to go, as it would claim both.
    expect(functionOn(device as Keyboard)).toEqual([KEY_C, 7])
  },
)

describe('a toggle that has just got a travel with another key by radio', () => {
  it.each([
    ['paired', pairAW],
    ['given a travel alone', () => setTravel(1.5)],
  ])('is none once it was %s by cable', async (_, setByCable) => {
    const { device, plugInCable, pullCable, whileAway } = await connect('keyboard', 'receiver')
    makeToggle()
    await pass(20)
    await whileAway(() => {})
    // Chosen by hand, as setTravel picks a single key and the toggle is to get its travel together
    // with S.
    store.当前选中按键_单键 = null
    store.当前选中按键_多键 = ['KeyW', 'KeyS']
    设置按下(store, 1.2)
    await pass(0.3)
    await plugInCable()
    setByCable()
    await pass(10)
    // Noted before the cable is pulled. The radio, whose own write was cut off, may not change it
    // afterwards.
    const byCable = functionOn(device as Keyboard)
    await pullCable()
    expect([byCable[0], functionOn(device as Keyboard)]).toEqual([0, byCable])
  })
})

it.each(['lost', 'not sent yet'] as const)(
  'nothing is left of a toggle that the radio has %s once its key got a travel by cable',
  async fate => {
    const { device, sleep, remap, plugInCable, pullCable } = await connect('keyboard', 'receiver')
    remap('KeyC')
    await pass(20)
    // Drops the writes and lets the requests to read through, so the page can still learn that
    // nothing has arrived.
    if (fate === 'lost') device.fault = ([command]) => (command < 128 ? 'drop' : undefined)
    else {
      sleep(true)
      await pass(15)
      remap('KeyA')
    }
    makeToggle()
    await pass(0.3)
    device.fault = () => undefined
    await plugInCable()
    setTravel(1.5)
    await pass(10)
    await pullCable()
    // The device still types the C it had before the toggle. In the second case the A that was
    // waiting goes as well, since the toggle had already replaced it.
    expect([functionOn(device as Keyboard), travelOn(device as Keyboard, 0)]).toEqual([[KEY_C, 0], 150])
  },
)

it('a key that becomes an advanced one again has all that it had as one, though the radio has lost that before', async () => {
  const { device, plugged, remap } = await connect('keyboard', 'receiver')
  const setStroke = () => {
    store.当前选中按键_单键 = 'KeyW'
    store.state_高级键_动态键程 = createState_高级键_动态键程()
    // Two of the four stages have a key. Each stage is kept in a layer of its own, so B belongs in
    // the first and C in the second.
    store.state_高级键_动态键程.array_组合键 = [['KeyB'], ['KeyC'], [], []]
    同步到设备_高级键_dks_组合键(store)
  }
  remap('KeyA')
  await pass(20)
  device.fault = ([command]) => (command < 128 ? 'drop' : undefined)
  // This first stroke never arrives. When the same one is set later, both stages must be sent,
  // even if the page believes it has sent them before.
  setStroke()
  await pass(0.5)
  await unplug(plugged)
  device.fault = () => undefined
  await plugIn(plugged)
  await show('radio')
  store.当前选中按键_单键 = 'KeyS'
  store.改键_组合键列表_全局 = ['KeyA']
  设置改键(store)
  await pass(5)
  setStroke()
  // The edit gets a moment to count as unsaved; without it the loop could end before the writing
  // has begun.
  await pass(0.1)
  while (record().session.isUnsaved()) await pass(0.05)
  const rows = [0, 1].map(row => device.state.layers[0][row][14 * 4 + 1])
  expect(rows).toEqual([KEY_B, KEY_C])
})

it('a function is written again that the radio has lost, also where the page showed it already', async () => {
  const { device, plugged, remap, heldOn } = await connect('keyboard', 'receiver')
  remap('KeyB')
  await pass(20)
  await unplug(plugged)
  // C is put on W while nothing is plugged in, so the device and what the page remembers of it no
  // longer agree.
  device.state.layers[0][0].splice(14 * 4, 4, 0, KEY_C, 0, 0)
  // Does not wait as plugIn does. The loop below stops as soon as the keys are known, so the remap
  // comes early.
  ports.plugIn(plugged)
  while (!record().isOnline || !record().KB改键设置.所有改键信息.length) await pass(0.1)
  let isLost = false
  device.fault = ([command]) => {
    // Drops the first write and nothing after it. The page shows B already, yet it has to notice
    // that the device does not have it and write again.
    if (isLost || command >= 128) return undefined
    isLost = true
    return 'drop'
  }
  remap('KeyB')
  await pass(60)
  expect([isLost, heldOn(0)[1]]).toEqual([true, KEY_B])
})

it('a keyboard whose cable fails to connect shows by radio what another computer has set with Fn', async () => {
  const { device, plugged, sleep } = await connect('keyboard', 'receiver')
  await unplug(plugged)
  device.state.fnLayers[0][0].splice(14 * 4, 4, 0, KEY_C, 0, 0)
  ports.plugIn(plugged)
  while (!record().isOnline || !record().KB改键设置.所有Fn改键信息.length) await pass(0.1)
  sleep(true)
  // Refusing this one request is enough to make the connection by cable fail, which tells one
  // error.
  device.fault = ([command]) => (command === commands.GET_RF_VERSION ? 'refuse' : undefined)
  ports.plugIn(device)
  await pass(20)
  await show('radio')
  store.isFnLayer = true
  store.当前选中按键_单键 = 'KeyA'
  store.改键_组合键列表_全局 = ['KeyB']
  设置改键(store)
  store.isFnLayer = false
  await unplug(device)
  sleep(false)
  await pass(12)
  // 26 is the usage number of W on a USB keyboard. Only A was set here, so W must show the C that
  // it got elsewhere.
  const shown = record().KB改键设置.所有Fn改键信息[0].configs.find(({ original }) => original === 26)
  expect([messages.map(({ type }) => type), shown]).toMatchObject([['error'], { skey: KEY_C }])
})

it('a key that was restored before anybody knew of the half pair that a cut write had left is in none', async () => {
  const { device, plugged } = await connect('keyboard', 'receiver')
  const tables = device.state.magnetism[0]
  const [A, W] = [9, 14]
  await unplug(plugged)
  // Half a pair: A is marked and points to W, while W itself is not marked. Restoring W must
  // release A too, though A was not chosen.
  tables[MagnetismOp.按键模式][A] = 7
  tables[MagnetismOp.Snap对号] = Array(128).fill(0).with(A, W)
  ports.plugIn(plugged)
  while (!record().isOnline || !record().磁轴.所有按键.length) await pass(0.1)
  restore('KeyW')
  await pass(60)
  expect([record().磁轴.snapKeys, tables[MagnetismOp.按键模式][A]]).toEqual([[], 0])
})

it('a key that is given a function by radio keeps the travel that it got at another computer', async () => {
  const { device, whileAway, remap } = await connect('keyboard', 'receiver')
  // The page does not know of the 0.5 mm yet. Giving the key a function may not send the travel
  // that it shows.
  await whileAway(() => void (device.state.magnetism[0][MagnetismOp.触发行程][14 * 2] = 50))
  remap('KeyC')
  await pass(60)
  expect([functionOn(device as Keyboard), travelOn(device as Keyboard, 0)]).toEqual([[KEY_C, 0], 50])
})

it('a key does what it is given that got an advanced function at another computer meanwhile', async () => {
  const { device, whileAway, remap } = await connect('keyboard', 'receiver')
  const { magnetism, layers } = device.state
  await whileAway(() => {
    // The key has become a toggle elsewhere. Writing C alone would leave the mode at 4, so the
    // mode has to be cleared as well.
    magnetism[0][MagnetismOp.按键模式][14] = 4
    magnetism[0][MagnetismOp.触发行程][14 * 2] = 50
    layers[0][0].splice(14 * 4, 4, 0, KEY_B, 0, 0)
  })
  remap('KeyC')
  // Whoever leaves the profile at once is not held up by a look at it.
  await pass(0.3)
  // The user leaves before the page has looked at the key again. The look has to be made up for on
  // the return to profile 0.
  store.板载 = 1
  await pass(20)
  store.板载 = 0
  await pass(60)
  expect(functionOn(device as Keyboard)).toEqual([KEY_C, 0])
})

it('a keyboard whose cable is pulled during light sync goes back to its own light', async () => {
  const { device, plugInCable, pullCable } = await connect('keyboard', 'receiver')
  await plugInCable()
  const picture = Array.from({ length: 378 }, (_, i) => i % 256)
  await Promise.all([record().hostLight!.sendSyncColor(picture), pass(2)])
  expect(device.state.hostColours).toEqual(picture)
  await pullCable()
  // The colours sent for light sync are held by the device only while it is connected by cable;
  // afterwards there must be none.
  expect(device.state.hostColours).toBeUndefined()
})

/** Letters, of which W and A are set elsewhere, and how many of them are set here afterwards. */
const letters = [...'AWSDQERTYUIOPFGHJKLZXCVBNM'].map(letter => `Key${letter}`)
/**
 * Only the last two come to many keys at once: 25 letters without W, or the whole keyboard with
 * it.
 */
const some: Record<string, () => void> = {
  'two keys': () => void (store.当前选中按键_多键 = ['KeyA', 'KeyS']),
  '26 keys but one': () => void (store.当前选中按键_多键 = letters.filter(code => code !== 'KeyW')),
  'all keys': () => selectAll(store),
}

describe.each(keyboards)('a %s by %s that got other travels at another computer', (_, link) => {
  const [A, W, S] = [9, 14, 15]
  const { 触发行程: PRESS, 抬起行程: LIFT } = MagnetismOp
  const visitAnother = async (profile = 0) => {
    const { device, whileAway, heldOn } = await connect('keyboard', link)
    store.板载 = profile
    await pass(60)
    const tables = device.state.magnetism[profile]
    await whileAway(() => {
      // A and W get 50 for pressing and for lifting. Both bytes of each number are replaced, and
      // the high one is 0.
      for (const slot of [A, W]) for (const op of [PRESS, LIFT]) tables[op].splice(slot * 2, 2, 50, 0)
      device.state.layers[profile][0].splice(W * 4, 4, 0, KEY_C, 0, 0)
    })
    // Read as numbers of two bytes, as the lifting travel of 280 does not fit into one.
    const travels = (slot: number) => [PRESS, LIFT].map(op => readU16(tables[op], slot * 2))
    return { travels, action: () => heldOn(profile)[1] }
  }

  it.each(Object.keys(some))('keeps them where nothing else is set, and has on %s what the page shows', async keys => {
    const { travels } = await visitAnother()
    store.当前选中按键_单键 = null
    some[keys]()
    // First as the page shows already.
    for (const millimetres of [2, 1.5]) {
      设置按下(store, millimetres)
      await pass(60)
      const set = [millimetres * 100, 280]
      // The chosen keys also get the 280 for lifting that the page shows. W keeps its 50 for both
      // unless it was chosen too.
      expect([A, S, W].map(travels)).toEqual([set, set, keys === 'all keys' ? set : [50, 50]])
    }
  })

  it.each([0, 1])('has its own again when all its keys are restored (%i)', async profile => {
    const { travels, action } = await visitAnother(profile)
    selectAll(store)
    恢复按键_键盘设置页(store)
    await pass(60)
    // The page showed these values all along, so restoring must write them even where it sees
    // nothing to change. The C on W goes as well.
    expect([A, W].map(travels)).toEqual([
      [200, 280],
      [200, 280],
    ])
    expect(action()).toBe(0)
  })
})

it('a saved configuration writes one layer if no key is advanced, and leaves nothing to look at later where rapid trigger is off', async () => {
  const { device } = await connect('keyboard', 'receiver')
  await Promise.all([handleSaveConfig(store, 'Mine', false), pass(2)])
  const [{ id }] = (await savedConfigsFor(record()))!
  some['two keys']()
  // Turned on and off again, so the keys have been through rapid trigger but do not use it when
  // the configuration is written.
  for (const isOn of [true, false]) {
    设置RT(store, isOn)
    await pass(20)
  }
  device.log.length = 0
  await Promise.all([writeConfig(store, id), pass(60)])
  // The seventh byte of such a report is the layer. Without advanced keys, layer 0 is the only one
  // that may be written.
  const layers = device.log.filter(([command]) => command === commands.SET_KEYMATRIX).map(report => report[6])
  expect([...new Set(layers)]).toEqual([0])
  // Nothing may be left waiting, in the session or in storage, or the next visit would start by
  // looking at these keys again.
  expect([record().session.isUnsaved(), localStorage.getItem(`unfinishedKeys_${device.identity.id}`)]).toEqual([
    false,
    null,
  ])
})

it.each(keyboards)('a %s by %s gets only the travels that are set, at first and in a later visit', async (_, link) => {
  const { device, plugged } = await connect('keyboard', link)
  const travelWrites: number[] = [commands.SET_KEY_MAGNETISM, commands.SET_MULTI_MAGNETISM]
  // Counts the reports that carry travels, for single keys and for whole tables. The log is
  // cleared first, so reading after plugging in does not matter.
  const writesOf = async (choose: () => void, millimetres: number) => {
    device.log.length = 0
    store.当前选中按键_单键 = null
    choose()
    设置按下(store, millimetres)
    await pass(20)
    return device.log.filter(([command]) => travelWrites.includes(command)).length
  }
  const twoKeys = await writesOf(some['two keys'], 1)
  await unplug(plugged)
  await plugIn(plugged)
  // A table of one value takes five reports, and all tables together more than forty.
  expect([twoKeys, await writesOf(some['all keys'], 1.5)]).toEqual([2, 5])
})

it('keys that are restored by radio get no distances of a rapid trigger that is off', async () => {
  const { device } = await connect('keyboard', 'receiver')
  store.当前选中按键_单键 = null
  some['two keys']()
  // The distance is set while rapid trigger is off, so restoring has no use for it.
  设置rt按下(store, 0.9)
  await pass(20)
  device.log.length = 0
  恢复按键_键盘设置页(store)
  await pass(20)
  const writes = device.log.filter(([command]) => command === commands.SET_KEY_MAGNETISM)
  // One report for each of the two keys, and both carry the mode. A report with a distance would
  // show up here as another number.
  expect(writes.map(([, op]) => op)).toEqual([MagnetismOp.按键模式, MagnetismOp.按键模式])
})

/**
 * Eight cases: four devices, each with the cable pulled after 20 seconds and after 2.
 */
const resets = all.flatMap(([kind, link]) => [20, 2].map(seconds => [kind, link, seconds] as const))

it.each(resets)(
  'what waits for a sleeping %s by %s is undone by a reset by cable, pulled after %i s',
  async (...reset) => {
    const [kind, link, seconds] = reset
    const { sleep, remap, heldOn, plugInCable, pullCable } = await connect(kind, link)
    const general = () => record().其他设置
    sleep(true)
    await pass(15)
    // Function and debounce are both set while the device sleeps, so they are still waiting when
    // the reset comes by cable.
    remap('KeyA')
    general().debounce = 7
    await pass()
    await plugInCable()
    恢复出厂设置(store)
    await pass(seconds)
    // Noted right after the reset. If the radio sent what it had kept, the key would differ from
    // this after the cable is pulled.
    const afterReset = heldOn(0)
    await pullCable()
    // This is for the debounce, which must not be 7 again; the key is compared on its own below.
    expect([heldOn(0), general().debounce]).not.toContain(7)
    expect(heldOn(0)).toEqual(afterReset)
  },
)

describe.each(mice)('a %s by %s that was used at another computer', (kind, link) => {
  /** Where both lines of mice have the profile in their options; the rest has places of their own. */
  const [OPTIONS, PROFILE] = [16, 8]
  // The two lines of mice keep these options at different places in the same report, so the places
  // depend on the kind.
  const [DEBOUNCE, SCROLL, RATE] = kind === 'mouse-ch585' ? [9, 10, 15] : [10, 15, 9]
  const RATE_500 = 4

  it.each(moments)(
    'keeps the DPI level that was set there when its colour or another one is set here %s',
    async moment => {
      const { device, whileAway } = await connect(kind, link)
      const set = () => {
        // Of one level only the colour is changed, of the next only the number. The number of the
        // first is set elsewhere to 1050 and may not be overwritten together with its colour.
        const [, first, second] = record().鼠标设置.dpiList
        first.rgb = 0x123456
        second.x = 2100
      }
      await whileAway(() => {
        device.state.stages[0].splice(10, 2, ...u16ToBytes(1050))
        if (moment === 'meanwhile') set()
      })
      const shown = record().鼠标设置.dpiList[1].x
      if (moment === 'afterwards') set()
      await pass(10)
      const [, first, second] = dpiTableFromReport(device.state.stages[0]).dpis
      expect([shown, first.x, first.rgb, second.x]).toEqual([1050, 1050, 0x123456, 2100])
    },
  )

  it.each(moments)('keeps the profile and the option that were set there when another is set here %s', async moment => {
    const { device, whileAway } = await connect(kind, link)
    const set = () => void (record().鼠标设置.scrollUpTime = 30)
    await whileAway(() => {
      // Profile, debounce and scroll time travel in one report. Setting the last must send the
      // other two as they are on the device now, not as they were before it went away.
      Object.assign(device.state.settings[OPTIONS], { [PROFILE]: 1, [DEBOUNCE]: 8 })
      if (moment === 'meanwhile') set()
    })
    const shown = [store.板载, record().其他设置.debounce]
    if (moment === 'afterwards') set()
    await pass(10)
    const held = device.state.settings[OPTIONS]
    expect([shown, held[PROFILE], held[DEBOUNCE], held[SCROLL]]).toEqual([[1, 8], 1, 8, 30])
  })

  it('keeps the report rate that was set there, though another profile was chosen on it just before', async () => {
    const { device, sleep, whileAway } = await connect(kind, link)
    device.switchProfile(1)
    // Silent at once, before the page can read the profile that was just chosen. It has to do that
    // later and find the 500 there.
    sleep(true)
    await whileAway(() => void (device.state.settings[OPTIONS][RATE] = RATE_500))
    await pass(10)
    const held = device.state.settings[OPTIONS]
    expect([record().其他设置.reportRate, held[PROFILE], held[RATE]]).toEqual([500, 1, RATE_500])
  })
})

it.each(mice)('a %s by %s that was reset and then charged stays on the profile chosen by cable', async (...mouse) => {
  const { device, remap, sleep } = await connect(...mouse)
  remap('KeyA')
  恢复出厂设置(store)
  // The reset has only just begun when the radio falls silent. What it still had to do may not
  // take the mouse off the profile that is chosen by cable.
  await pass(0.25)
  sleep(true)
  ports.plugIn(device)
  await pass(2)
  await show('cable')
  store.板载 = 2
  await pass(8)
  await unplug(device)
  sleep(false)
  await pass(60)
  expect([store.板载, device.state.settings[16][8]]).toEqual([2, 2])
})

it.each(keyboards)(
  'a %s by %s stays on the profile chosen by cable, though the radio had just sent it to another one',
  async (_, link) => {
    const { device, plugInCable, pullCable } = await connect('keyboard', link)
    store.板载 = 1
    while (device.state.profile !== 1) await pass(0.01)
    // The device has arrived on profile 1, and the radio gets a moment but not enough to finish
    // with it. That leftover may not win over the cable.
    await pass(0.3)
    await plugInCable()
    store.板载 = 0
    await pass(5)
    await pullCable()
    expect([store.板载, device.state.profile]).toEqual([0, 0])
  },
)

it('a profile of a mouse keeps the report rate that it got by cable, though its button had chosen another by radio', async () => {
  const { device, plugInCable, pullCable } = await connect('mouse-ch585', 'receiver')
  const RATE_AT = 15
  device.state.settings[16][RATE_AT] = 4
  // The report that the button sends. The value in chosen then proves that the page has followed
  // it and read 500 from the code 4.
  device.report(0x02, 0, 0)
  await pass(5)
  const chosen = record().其他设置.reportRate
  await plugInCable()
  record().其他设置.reportRate = 1000
  await pass(5)
  store.板载 = 2
  await pass(5)
  await pullCable()
  store.板载 = 0
  await pass(10)
  // By cable the profile got 1000, which the device keeps as code 3. The 500 that was read by
  // radio before may not come back with the profile.
  expect([chosen, record().其他设置.reportRate, device.state.settings[16][RATE_AT]]).toEqual([500, 1000, 3])
})

it.each(mice)(
  'a %s by %s that was reset and then charged shows a profile before it is read again',
  async (...mouse) => {
    const { device, remap, sleep } = await connect(...mouse)
    remap('KeyA')
    恢复出厂设置(store)
    await pass(0.8)
    sleep(true)
    ports.plugIn(device)
    await pass(5)
    await show('cable')
    record().其他设置.debounce = 5
    await pass(2)
    // Not pullCable, which lets a minute go by: here the profile must be shown before anything is
    // read again.
    await unplug(device)
    await show('radio')
    expect(store.板载).toBe(0)
  },
)

it.each(mice)(
  'a %s by %s that did not tell a profile at first is asked for it once it is read again',
  async (...mouse) => {
    const { device, heldOn } = await connect(...mouse)
    device.state.buttons[1].splice(4 * 4, 4, 0, KEY_C, 0, 0)
    // Only requests to read the second profile are refused. The first reading is left with a gap
    // that the second one has to fill.
    device.fault = ([command, profile]) => (command >= 128 && profile === 1 ? 'refuse' : undefined)
    读取设备配置(store)
    await pass(30)
    device.fault = () => undefined
    读取设备配置(store)
    await pass(30)
    store.板载 = 1
    await pass(10)
    const { 所有改键信息: layers } = record().KB改键设置
    // The function C on the Back button was on the device from the start, and now the page must
    // list that button as changed.
    expect([heldOn(1)[1], layers[0].configs.map(({ original }) => original)]).toEqual([KEY_C, [KeyCode.Back]])
  },
)

it.each(all)('a %s by %s uses the profile that was chosen last, while it slept or by cable', async (...kind) => {
  const { device, sleep, plugInCable, pullCable } = await connect(...kind)
  // Keyboards keep the profile in a field of their own, mice in byte 8 of their options.
  const used = () => ('profile' in device.state ? device.state.profile : device.state.settings[16][8])
  const goAndReturnByCable = async () => {
    await plugInCable()
    for (const profile of [1, 0]) {
      store.板载 = profile
      await pass(5)
    }
  }
  sleep(true)
  await pass(15)
  // Chosen while the device sleeps, so this waits for the radio. The choices by cable come later,
  // and the last of them, 0, has to stand.
  store.板载 = 2
  await goAndReturnByCable()
  await pullCable()
  expect([store.板载, used()]).toEqual([0, 0])

  await goAndReturnByCable()
  await show('radio')
  // The other way round: the radio is in view while the cable is still in, and this choice is the
  // newest, so 2 has to stand.
  store.板载 = 2
  await pullCable()
  expect([store.板载, used()]).toEqual([2, 2])
})

it('a PAN1080 mouse keeps what was set at another computer when its light is chosen, though it first tells nothing', async () => {
  const { device, whileAway } = await connect('mouse-pan1080', 'receiver')
  const [OPTIONS, DEBOUNCE, LIGHT] = [16, 10, 24]
  await whileAway(() => {
    device.state.settings[OPTIONS][DEBOUNCE] = 8
    record().light.lightType = 'LightWave'
    let refusals = 1
    // The first request for the options is refused and the next ones are answered. The light
    // shares a report with the debounce, so it may not be written until a request has succeeded.
    device.fault = ([command]) => (command === OPTIONS + 128 && refusals-- > 0 ? 'refuse' : undefined)
  })
  await pass(10)
  const held = device.state.settings[OPTIONS]
  expect([held[DEBOUNCE], held[LIGHT]]).toEqual([8, 4])
})

it('a mouse shows the recoil table that it got by cable while the radio was reading them for the first time', async () => {
  const { device, plugged, sleep, pullCable } = await connect('mouse-ch585', 'receiver')
  await unplug(plugged)
  // Storage is emptied once more, so the tables have to be read from the mouse as if for the first
  // time.
  stubStorage()
  ports.plugIn(plugged)
  // Long enough for the reading to begin and too short for it to end. The table saved by cable is
  // then newer than what the radio was about to read.
  await pass(8)
  sleep(true)
  ports.plugIn(device)
  await pass(5)
  await show('cable')
  Object.assign(store.state_鼠标改键.压枪键, { 压枪键索引: 0, 当前Ui子弹列表: [5, 6, 7] })
  saveTable(store)
  await pass(1)
  await pullCable()
  expect(record().鼠标设置.枪械信息[0].values.slice(0, 3)).toEqual([5, 6, 7])
})

it.each(mice)(
  'a %s by %s keeps the DPI levels of a profile when those of another are set by cable',
  async (...mouse) => {
    const { device, sleep, plugInCable, pullCable } = await connect(...mouse)
    const levels = () => [0, 1].map(profile => dpiTableFromReport(device.state.stages[profile]).dpis[2].x)
    const [before] = levels()
    sleep(true)
    await pass(15)
    // The radio answers but refuses everything, so the level that is set now stays unwritten when
    // the cable goes in.
    device.fault = () => 'refuse'
    sleep(false)
    await pass(4)
    record().鼠标设置.dpiList[0].x = 1050
    device.fault = () => undefined
    await plugInCable()
    store.板载 = 1
    await pass(10)
    record().鼠标设置.dpiList[2].x = 2100
    await pass(5)
    await pullCable()
    // The levels of a profile are one table. Level 2 of the first profile must be as before, and
    // the 2100 belongs to the second alone.
    expect(levels()).toEqual([before, 2100])
  },
)

describe.each(all)('a macro on a %s by %s', (kind, link) => {
  it.each(doubtful)(
    'is still known after %s: it can be saved, and its editor says that it is still played',
    async doubt => {
      const device = await connect(kind, link)
      store.宏列表 = [macro('KeyA')]
      device.playMacro('KeyA')
      await pass(30)
      await doubts[doubt](device)
      // Emptied in place, as an imported name cannot be given a new array.
      messages.length = 0
      await Promise.all([handleSaveConfig(store, 'Mine', false), pass(30)])
      store.currentSelectMacro = macro('KeyB')
      await saveMacro(store)
      const texts = messages.map(({ message }) => message)
      // The new version has the same id as the macro on the key, so the editor can tell that the
      // device still plays the old one. That takes knowing, after the doubt, which macro the key
      // has.
      expect(texts).toEqual(['保存配置成功', '保存成功。设备仍播放旧内容，请重新把宏设置到按键上'])
    },
  )

  it.each([0, 2])('leaves another as it is that the second profile got at another computer (%i)', async profile => {
    const { plugged, playElsewhere, playMacro, typedOn } = await connect(kind, link)
    await unplug(plugged)
    // Done while nothing is plugged in. The macro takes the first place, so a new one from here
    // has to go to another, or profile 1 would type A as well.
    playElsewhere(1, KEY_C)
    await plugIn(plugged)
    store.板载 = profile
    await pass(20)
    playMacro('KeyA')
    await pass(30)
    expect([typedOn(1), typedOn(profile)]).toEqual([KEY_C, KEY_A])
  })

  it('leaves another as it is that the second profile has just got by cable', async () => {
    const { device, plugInCable, playMacro, typedOn, sleep } = await connect(kind, link)
    await plugInCable()
    store.板载 = 1
    await pass(10)
    playMacro('KeyC')
    await pass(10)
    store.板载 = 0
    await pass(10)
    // Not pullCable: the radio has to stay silent, so that the macro is given to the key before
    // the device can be read again.
    await unplug(device)
    await show('radio')
    playMacro('KeyA')
    sleep(false)
    await pass(60)
    expect([typedOn(1), typedOn(0)]).toEqual([KEY_C, KEY_A])
  })
})

it.each(doubtful)('each profile of a PAN1080 mouse keeps its polling rate after %s', async doubt => {
  const device = await connect('mouse-pan1080', 'receiver')
  // Chooses a profile and returns the rate that the page shows once it has been read.
  const use = async (profile: number) => {
    store.板载 = profile
    await pass(20)
    return record().其他设置.reportRate
  }
  await use(1)
  record().其他设置.reportRate = 500
  await pass(20)
  await use(0)
  await doubts[doubt](device)
  // The 500 was given to the second profile only, so the first must still show 1000.
  expect([await use(1), await use(0)]).toEqual([500, 1000])
})

describe.each(all)('what was just set on a %s by %s gives way to what is set then by cable', (kind, link) => {
  const functions = {
    set: ({ remap }: Connected, isLater: boolean) => remap(isLater ? 'KeyC' : 'KeyA'),
    held: ({ heldOn }: Connected) => heldOn(0)[1],
    values: [KEY_A, KEY_C],
  }
  const travels = {
    set: (_: Connected, isLater: boolean) => setTravel(isLater ? 1.5 : 1.2),
    held: ({ device }: Connected) => travelOn(device as Keyboard, 0),
    values: [120, 150],
  }
  // A mouse has no travels, so only its function is tried.
  const edits = kind === 'keyboard' ? { functions, travels } : { functions }

  it.each(Object.entries(edits))('%s', async (_name, { set, held, values: [first, later] }) => {
    const device = await connect(kind, link)
    set(device, false)
    // Stops as soon as the first value is on the device, when the radio may still be busy with it.
    // Writing it once more after the cable is pulled would undo the later value.
    while (held(device) !== first) await pass(0.01)
    await device.plugInCable()
    set(device, true)
    await pass(10)
    await device.pullCable()
    expect(held(device)).toBe(later)
  })
})
