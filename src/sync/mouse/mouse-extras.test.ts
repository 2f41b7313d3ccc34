/*
 * Runs the app's sessions against simulated mice: a test edits the record as a page would, lets
 * time go by with `pass`, which counts in seconds, and compares what the mouse holds or logged
 * with what the record shows. `mouse.fault` sees each command and can have it refused. The record,
 * the store and the messages are shared by the tests, so each mouse is unplugged at the end.
 * Whether `stubStorage` is called between two visits decides if the app may still know the mouse
 * from the first one.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import { magneticButtonCommands as buttons } from '@/device/families/ch585-mouse-commands'
import { loadModel } from '@/device/models/model-files'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash } from '@/simulator/devices/firmware'
import { SimulatedPan1080Mouse } from '@/simulator/devices/pan1080-mouse'
import { changeMode, chooseMode } from '@/store/lights/light-modes'
import { canEditTables } from '@/store/mouse/recoil-editor'
import { stubStorage } from '@/store/storage.test-support'
import { messages, newDevice, pass, plugIn, record, startSessions, store, unplug } from '../sessions.test-support'

beforeAll(startSessions)

describe('the recoil tables of a mouse', () => {
  // The command that writes a table; with 128 added it is the question for one.
  const RECOIL = 20
  let mouse: ReturnType<typeof newDevice<'mouse-ch585'>>

  beforeEach(async () => {
    stubStorage()
    mouse = newDevice('mouse-ch585')
    // Set before the mouse is plugged in, so that the first reading finds it.
    mouse.state.guns[3] = [1, 2, 3, 4, 5, 6]
    await plugIn(mouse)
  })
  afterEach(() => unplug(mouse))

  // Asks for one table to be sent. The record has room for a single request, so a second save
  // without a `pass` between them replaces the first.
  const save = (gunIndex: number, values: number[]) => {
    record().鼠标设置.枪械信息[gunIndex].values = values
    record().鼠标设置.state_同步枪械信息到设备 = { gunIndex, 事件: 'start_开始调用' }
  }
  const held = (index: number) => mouse.state.guns[index]?.slice(0, 3)

  it('are read, and each that is saved reaches it, refused or not', async () => {
    expect(
      record()
        .鼠标设置.枪械信息.slice(2, 4)
        .map(table => table.values),
    ).toEqual([[], [1, 2, 3, 4, 5, 6]])
    let refusals = 1
    // The count goes down only for a matching command, as the comparison before it fails for
    // others. With 1, the first write is refused and the next ones are taken.
    mouse.fault = ([command]) => (command === RECOIL && refusals-- > 0 ? 'refuse' : undefined)
    // No time passes between the two, so the request for table 6 replaces that for table 5, and
    // still both must arrive.
    save(5, [9, 9, 9])
    save(6, [7, 7, 7])
    await pass(5)
    expect([held(5), held(6)]).toEqual([
      [9, 9, 9],
      [7, 7, 7],
    ])
    expect(record().鼠标设置.state_同步枪械信息到设备.事件).toBe('none_调用结束')
  })

  it('are shown at once on the next visit, and can be edited once it has told how they were changed elsewhere', async () => {
    // Storage isn't stubbed anew here, so the tables of the first visit are still known when the
    // mouse is back with another one.
    await unplug(mouse)
    mouse.state.guns[3] = [7, 7, 7]
    const shown: unknown[] = []
    const look = () => [record().鼠标设置.枪械信息[3].values, canEditTables(store)]
    // Used to look, not to refuse: `void` makes it return undefined. The first entry is taken at
    // the first question for a table, before an answer can have changed what is shown.
    mouse.fault = ([command]) => void (command === RECOIL + 128 && shown.push(look()))
    await plugIn(mouse)
    expect([shown[0], look()]).toEqual([
      [[1, 2, 3, 4, 5, 6], false],
      [[7, 7, 7], true],
    ])
  })

  it('are gone after a reset, though the mouse refuses the first questions for them', async () => {
    let refusals = 3
    mouse.fault = ([command]) => (command === RECOIL + 128 && refusals-- > 0 ? 'refuse' : undefined)
    mouse.factoryReset()
    // Long enough for the questions to be repeated after three refusals.
    await pass(30)
    expect(record().鼠标设置.枪械信息[3].values).toEqual([])
  })

  it('are read again when the mouse refuses one at first', async () => {
    await unplug(mouse)
    // Forgets the first visit, so that all 16 tables have to come from the mouse.
    stubStorage()
    let refusals = 1
    mouse.fault = ([command, index]) =>
      command === RECOIL + 128 && index === 7 && refusals-- > 0 ? 'refuse' : undefined
    await plugIn(mouse)
    expect(record().鼠标设置.枪械信息).toHaveLength(16)
  })

  it('are not taken for empty when the mouse does not tell them, and its user is told', async () => {
    mouse.state.guns[3] = [8, 8, 8]
    // Table 7 is refused each time, so the reading can't be completed. Table 3 could be told, but
    // the old values must stay: a reading counts as a whole or not at all.
    mouse.fault = ([command, index]) => (command === RECOIL + 128 && index === 7 ? 'refuse' : undefined)
    record().鼠标设置.读取所有枪械信息事件 = 'start_开始调用'
    await pass(15)
    expect([record().鼠标设置.读取所有枪械信息事件, messages.length]).toEqual(['none_调用结束', 1])
    expect(record().鼠标设置.枪械信息[3].values).toEqual([1, 2, 3, 4, 5, 6])
    // With the refusal gone, the same request brings the new table.
    mouse.fault = () => undefined
    record().鼠标设置.读取所有枪械信息事件 = 'start_开始调用'
    await pass(5)
    expect(record().鼠标设置.枪械信息[3].values).toEqual([8, 8, 8])
  })
})

describe('a mouse with magnetic buttons', () => {
  let mouse: ReturnType<typeof newDevice<'mouse-nrf54l'>>

  beforeEach(async () => {
    mouse = newDevice('mouse-nrf54l')
    await plugIn(mouse)
  })
  afterEach(() => unplug(mouse))

  const axis = () => record().鼠标设置.鼠标磁轴
  // The command and first data byte of each logged report of these kinds, in the order they were
  // sent.
  const sent = (...commands: number[]) =>
    mouse.log.filter(([command]) => commands.includes(command)).map(([command, on]) => [command, on])

  it('gets the levels of each button for itself', async () => {
    axis().左键.按下行程档位 = 4
    axis().右键.马达震动强度 = 5
    axis().档位变化自动上传 = false
    await pass()
    // Behind the command stand a flag and a level for the left button, then the same for the right
    // one. The flag of the other button is 0, so its level isn't touched. The exact list also
    // shows that nothing else was sent.
    expect(mouse.log.map(report => [...report.subarray(0, 5)])).toEqual([
      [buttons.按下行程档位, 1, 4, 0, 0],
      [buttons.马达震动强度, 0, 0, 1, 5],
      [buttons.档位变化自动上传, 0, 0, 0, 0],
    ])
  })

  it('learns where its buttons rest and how far they go, for as long as its page wants', async () => {
    mouse.travel = { left: 9, right: 8 }
    axis().行程校准 = true
    // Still within the 2 seconds of rest, so the only command so far is the one that begins it.
    await pass(1.5)
    expect([store.isLoading, sent(buttons.磁轴顶部校准)]).toEqual([true, [[buttons.磁轴顶部校准, 1]]])
    await pass(4)
    // A button counts as calibrated from 9 on: the left one has just reached it, the right one
    // with 8 has not.
    expect(axis().按键行程).toEqual({ left: 9, right: 8, leftCalibrated: true, rightCalibrated: false })
    expect(store.isLoading).toBe(false)
    // Both are let go before the end. The left one must still count, since having been at the
    // bottom once is enough; the warning names only R.
    mouse.travel = { left: 3, right: 3 }
    await pass(1)
    axis().行程校准 = false
    await pass()
    expect(messages.pop()).toMatchObject({ type: 'warning', values: { buttons: 'R' } })
    // Emptied to show that the timer has stopped: 5 seconds would have room for ten more
    // questions.
    mouse.log.length = 0
    await pass(5)
    expect(mouse.log).toEqual([])

    axis().行程校准 = true
    await pass(4)
    // The second calibration starts with both buttons missing again, so both must be pressed down
    // anew for the success message.
    mouse.travel = { left: 9, right: 9 }
    await pass(1)
    axis().行程校准 = false
    await pass()
    expect(messages.pop()).toEqual({ type: 'success', message: '左右键均已校准' })
  })

  it('tells soon how a calibration went, though each report of a pressed button holds back the next question', async () => {
    axis().行程校准 = true
    await pass(4)
    // 600 reports, 0.05 seconds apart, make 30 seconds of pressing. If a question were queued
    // every half second while the earlier ones wait, the command that ends the calibration would
    // have to wait behind them. `report % 9` stays below 9, so no button is ever at the bottom.
    for (let report = 0; report < 600; report++) {
      mouse.travel = { left: report % 9, right: 0 }
      await pass(0.05)
    }
    axis().行程校准 = false
    await pass(3)
    expect([mouse.calibration, messages.length]).toEqual([undefined, 1])
  })

  it('begins anew when its user ends a calibration and wants the next at once', async () => {
    // The count tells two calibrations apart. When one is ended and the next wanted without a
    // `pass` between, the flag is true again before anyone looks, and only the count has changed.
    const begin = () => void Object.assign(axis(), { 行程校准: true, calibrations: axis().calibrations + 1 })
    begin()
    await pass(4)
    axis().行程校准 = false
    begin()
    await pass(1.5)
    // "top" means that the new one has started over with the rest position, instead of the old one
    // going on at the bottom.
    expect([mouse.calibration, store.isLoading]).toEqual(['top', true])
    await pass(4)
    axis().行程校准 = false
    // Now the mouse answers late, and the next wish comes 1.2 seconds after the end instead of at
    // once.
    mouse.delay = 400
    await pass(1.2)
    begin()
    await pass(2)
    expect([mouse.calibration, axis().行程校准]).toEqual(['top', true])
  })

  it.each([buttons.磁轴顶部校准, buttons.磁轴底部校准])(
    'ends the calibration when it refuses command %i, and says so',
    async step => {
      // A refused top command fails at the start, a refused bottom one after the 2 seconds of
      // rest. Both come before the travel is asked for, so no such question may be in the log.
      mouse.fault = ([command]) => (command === step ? 'refuse' : undefined)
      axis().行程校准 = true
      await pass(5)
      expect([axis().行程校准, store.isLoading]).toEqual([false, false])
      expect(sent(buttons.获取按键行程)).toEqual([])
      expect(messages).toEqual([{ type: 'error', message: '行程校准启动失败，请重试' }])
    },
  )

  it('begins anew when it was reset by hand, which ended its calibration', async () => {
    axis().行程校准 = true
    await pass(4)
    // Both buttons reach the bottom before the reset. The calibration that begins after it must
    // not count that, so the warning names both.
    mouse.travel = { left: 9, right: 9 }
    await pass(1)
    mouse.factoryReset()
    mouse.travel = { left: 0, right: 0 }
    await pass(10)
    expect(mouse.calibration).toBe('bottom')
    axis().行程校准 = false
    await pass()
    expect(messages.pop()).toMatchObject({ type: 'warning', values: { buttons: 'L, R' } })
  })

  it('is taken out of a calibration that failed as soon as it takes the end of it', async () => {
    axis().行程校准 = true
    await pass(1)
    // Comes 1 second into the rest, so the command that should end it after 2 seconds is refused.
    // The page is released, but the mouse stays in "top" until it takes the end.
    mouse.fault = () => 'refuse'
    await pass(5)
    expect([axis().行程校准, mouse.calibration]).toEqual([false, 'top'])
    mouse.fault = () => undefined
    await pass(3)
    expect(mouse.calibration).toBeUndefined()
  })

  it.each([
    ['top', 1],
    ['bottom', 4],
  ])('that leaves while it learns the %s of its buttons is taken out of that when it is back', async (end, seconds) => {
    stubStorage()
    axis().行程校准 = true
    await pass(seconds)
    await unplug(mouse)
    expect([axis().行程校准, store.isLoading]).toEqual([false, false])
    expect(messages.map(({ message }) => message)).toContain('设备已断开，行程校准已结束')
    // Unplugging ends the calibration for the page only; the mouse learns of it on its next visit.
    expect(mouse.calibration).toBe(end)
    await plugIn(mouse)
    expect(mouse.calibration).toBeUndefined()
  })

  it('is not calibrated if its model can do without', async () => {
    record().deviceType.other = { ...record().deviceType.other, noMouseTravelCalibration: true }
    axis().行程校准 = true
    await pass(4)
    // The wish is taken back before any command goes out.
    expect([axis().行程校准, mouse.log]).toEqual([false, []])
  })

  it('reports each change of travel while its buttons are tested, and only then', async () => {
    mouse.travel = { left: 4, right: 0 }
    // No calibration runs, so nobody asks for the travel: what is shown can only come from a
    // report that the mouse sent by itself.
    await pass(0.1)
    expect(axis().按键行程).toMatchObject({ left: 4, right: 0 })
    axis().档位变化自动上传 = false
    await pass()
    mouse.travel = { left: 7, right: 0 }
    await pass()
    // The 7 is never told, so the 4 from before stays.
    expect(axis().按键行程).toMatchObject({ left: 4, right: 0 })
  })

  it('forgets what it is paired with once for each request', async () => {
    for (let times = 0; times < 2; times++) {
      record().鼠标设置.设置清除绑定信息.ENABLE_BT = 1
      await pass(3)
    }
    // Exactly two reports for two requests: a request that stayed in the record after it was taken
    // would be sent again.
    expect(mouse.log.map(report => [...report.subarray(0, 5)])).toEqual(Array(2).fill([110, 0xaa, 0x55, 1, 0]))
  })
})

it('a mouse gets back how a light mode was set that was not in use meanwhile', async () => {
  stubStorage()
  const mouse = newDevice('mouse-pan1080')
  await plugIn(mouse)
  chooseMode(store, 'light', 'LightWave')
  changeMode(store, 'light', { color_type: '单色', color_value: 0x123456, 亮度_value: 1 })
  await pass()
  // Another mode is in use when the mouse leaves, so the values of LightWave have to come from
  // what the app remembers.
  chooseMode(store, 'light', 'LightAlwaysOn')
  await pass()
  await unplug(mouse)
  await plugIn(mouse)
  expect(record().light.lightType).toBe('LightAlwaysOn')
  chooseMode(store, 'light', 'LightWave')
  await pass()
  // Byte 24 is the mode, 26 the brightness, and 28 to 30 the colour with red first: 0x123456
  // becomes 0x12, 0x34, 0x56.
  const [type, , brightness, , ...colour] = mouse.state.settings[16].slice(24, 31)
  expect([type, brightness, colour]).toEqual([4, 1, [0x12, 0x34, 0x56]])
  await unplug(mouse)
})

it.each([
  ['mouse_kv6608_qj003_qv585_led_8k', 6],
  ['mouse_qv248_1k_8k', 5],
])('%s takes each of its lights, and tells it again', async (name, count) => {
  const mouse = (await simulateModel(name, noFlash))!
  await plugIn(mouse)
  const { types } = record().deviceType.lightLayout!
  expect(types).toHaveLength(count)
  for (const { type, maxValue = 0, maxSpeed = 0 } of types) {
    // A light without a speed gets 0, any other gets 1; the brightness is the highest that the
    // light takes.
    const values = {
      亮度_value: maxValue,
      速度_value: maxSpeed && 1,
      color_type: '单色' as const,
      color_value: 0x123456,
    }
    chooseMode(store, 'light', type)
    changeMode(store, 'light', values)
    await pass()
    await unplug(mouse)
    // Without stored values, the light shown after this can only be what the mouse tells.
    stubStorage()
    await plugIn(mouse)
    const { lightType, openLight, data } = record().light
    expect([lightType, openLight, data[type]]).toMatchObject([type, type !== 'LightOff', values])
  }
  await unplug(mouse)
})

it('a mouse is offered 8000 Hz by radio only if it is that fast', async () => {
  const isOffered = async (name: string) => {
    const mouse = (await simulateModel(name, noFlash))!
    await plugIn(mouse)
    const { lacks } = record().鼠标设置
    await unplug(mouse)
    return !lacks.includes('真8K')
  }
  expect(await isOffered('mouse_kv6601_qj081_3311_3m_1k')).toBe(false)
  expect(await isOffered('mouse_nrf54l15_qj001_qv426_3395_8k_8k_3m')).toBe(true)
})

it('a mouse that was set or reset elsewhere shows what it holds', async () => {
  const entry = fullDeviceCatalog.find(({ id }) => id === 3053)!
  const mouse = new SimulatedPan1080Mouse(entry, (await loadModel(entry.name))!)
  // A copy, because `fill` changes the table in place and the test puts it back later.
  const [buttons] = structuredClone(mouse.state.buttons)
  const connect = async () => {
    await plugIn(mouse)
    const [{ configs }] = record().KB改键设置.所有改键信息
    await unplug(mouse)
    return configs.map(({ type }) => type)
  }
  // Clears bytes 12 to 15, which are slot 3, one of the side buttons. An empty slot is shown as
  // "forbidden".
  mouse.state.buttons[0].fill(0, 12, 16)
  expect(await connect()).toEqual(['forbidden'])
  // Nothing is forgotten between the visits, so the change of the last one must give way to what
  // the mouse holds now.
  mouse.state.buttons[0] = buttons
  expect(await connect()).toEqual([])
  mouse.state.buttons[0].fill(0, 12, 16)
  mouse.isReset = true
  expect(await connect()).toEqual(['forbidden'])
})
