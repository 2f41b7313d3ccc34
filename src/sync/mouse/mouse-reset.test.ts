/*
 * Runs the same four factory reset cases against three simulated mice. Each case connects a fresh
 * mouse, changes its settings through the store and record, then resets it from the store or on
 * the mouse itself. Snapshots of the record taken at different moments are compared to tell
 * whether the reset took effect. The connected mouse is shared through one variable, which is
 * unplugged after each case.
 */
import { afterEach, beforeAll, describe, expect, it } from 'vitest'
import { stubStorage } from '@/store/storage.test-support'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { KeyCode } from '@/device/core/special-key-code'
import { 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import { messages, newDevice, pass, plugIn, record, startSessions, store, unplug } from '../sessions.test-support'

const RESET = 34
const names = ['mouse-ch585', 'mouse-nrf54l', 'mouse-pan1080'] as const
let mouse: ReturnType<typeof newDevice<(typeof names)[number]>>

beforeAll(startSessions)
afterEach(() => unplug(mouse))

async function connect(name: (typeof names)[number]): Promise<void> {
  stubStorage()
  mouse = newDevice(name)
  await plugIn(mouse)
}

/** What its pages show of a mouse. */
function shown() {
  const { KB改键设置, 其他设置, 鼠标设置, light } = record()
  const { currentDpiIndex, dpiList, scrollUpTime, ANGLE, FPS, 枪械信息 } = 鼠标设置
  // The copy is needed because setUp later replaces dpiList[0] and sets sleepTime.time_24 in
  // place; a snapshot holding references would change along with the record.
  return structuredClone({
    profile: KB改键设置.显示按键层,
    buttons: KB改键设置.所有改键信息.find(({ profile }) => profile === KB改键设置.显示按键层)?.configs,
    general: [其他设置.reportRate, 其他设置.debounce, 其他设置.sleepTime],
    own: [currentDpiIndex, dpiList, scrollUpTime, ANGLE, FPS],
    guns: 枪械信息.map(({ values }) => values),
    light: [light.lightType, light.openLight],
  })
}

describe.each(names)('a factory reset of a %s', name => {
  const setUp = async () => {
    await connect(name)
    // Taken before any edit, so this is the state that a successful reset has to bring back.
    const before = shown()
    store.板载 = 1
    await pass(5)
    store.state_鼠标改键.当前选择的鼠标按键 = KeyCode.Back
    store.改键_组合键列表_全局 = ['KeyA']
    设置改键_鼠标(store, '组合键')
    const { 其他设置: general, 鼠标设置: own } = record()
    Object.assign(general, { reportRate: 250, debounce: 9 })
    general.sleepTime.time_24 = 60
    Object.assign(own, { scrollUpTime: 99, FPS: true, currentDpiIndex: 4 })
    if (!own.lacks.includes('ANGLE')) own.ANGLE = -7
    own.dpiList[0] = { x: 450, y: 450, rgb: 1 }
    record().light.openLight = !record().light.openLight
    await pass(5)
    return before
  }

  it('makes its pages begin anew, with what the mouse then holds', async () => {
    const before = await setUp()
    // Without this check the comparison after the reset would also pass if the edits had never
    // reached the record.
    expect(shown()).not.toEqual(before)
    恢复出厂设置(store)
    expect(store.state_鼠标改键.当前选择的鼠标按键).toBeNull()
    await pass(30)
    expect(record().恢复默认状态事件).toBe('none_调用结束')
    expect(shown()).toEqual(before)
    // Emptied once the reset has settled, so that only commands sent afterwards count below.
    mouse.log.length = 0
    await pass(3)
    expect(mouse.log.filter(([command]) => command < 128)).toEqual([])
  })

  it('is followed when it was made on the mouse', async () => {
    const before = await setUp()
    mouse.factoryReset()
    await pass(30)
    expect(shown()).toEqual(before)
    // The pages must return to the first snapshot without a reset command having been sent to the
    // mouse.
    expect(mouse.log.some(([command]) => command === RESET)).toBe(false)
  })

  it('changes nothing when the mouse refuses it, and its user is told', async () => {
    await setUp()
    const set = shown()
    // Only the reset command fails; undefined leaves the others without a fault.
    mouse.fault = ([command]) => (command === RESET ? 'refuse' : undefined)
    恢复出厂设置(store)
    await pass(10)
    expect([shown(), messages.length]).toEqual([set, 1])
  })

  it('that gets lost on its way is told', async () => {
    await setUp()
    const { buttons } = shown()
    mouse.fault = ([command]) => (command === RESET ? 'drop' : undefined)
    恢复出厂设置(store)
    await pass(10)
    // Only the buttons are compared here, whereas a refused reset must leave the whole snapshot as
    // it was.
    expect([shown().buttons, messages.length]).toEqual([buttons, 1])
  })
})
