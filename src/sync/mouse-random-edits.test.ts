import { afterEach, beforeAll, expect, it } from 'vitest'
import { KeyCode } from '@/device/core/special-key-code'
import { removeKeyConfigCache } from '@/store/key-config-cache'
import { 恢复改键_鼠标, 设置改键_鼠标 } from '@/store/mouse-remap'
import { stubStorage } from '@/store/storage.test-support'
import { randomFrom } from './random-edits.test-support'
import { newDevice, pass, plugIn, record, startSessions, store, unplug } from './sessions.test-support'

/** Where both lines of mice keep the profile in use, and where a profile has its DPI stage in use. */
const [OPTIONS, PROFILE, STAGE] = [16, 8, 2]

let mouse: ReturnType<typeof newDevice<'mouse-nrf54l' | 'mouse-pan1080'>>

beforeAll(startSessions)
afterEach(() => unplug(mouse))

/** What the pages show of the mouse. The place of a macro stands in its button's entry only once it was read. */
function shown() {
  const { KB改键设置: keys, 其他设置: general, 鼠标设置: own } = record()
  const actions = keys.所有改键信息.flatMap(({ configs }) =>
    configs.map(({ type, original, ...rest }) => [original, type, 'skey' in rest && rest.skey].join()),
  )
  return structuredClone({
    profile: [keys.当前按键层, keys.显示按键层, actions.toSorted()],
    dpi: [own.currentDpiIndex, own.dpiList],
    recoil: own.枪械信息.map(({ values }) => values),
    rate: general.reportRate,
    debounce: general.debounce,
    FPS: own.FPS,
  })
}

const runs = (['mouse-nrf54l', 'mouse-pan1080'] as const).flatMap(name =>
  [1, 2, 3, 4, 528, 529].map(seed => [name, seed]),
)

it.each(runs as ['mouse-nrf54l', number][])(
  'a %s agrees with its record after random edits (%i)',
  async (name, seed) => {
    const { below, pick, next } = randomFrom(seed)
    mouse = newDevice(name)
    const connect = () => {
      stubStorage()
      removeKeyConfigCache(mouse.identity.id)
      return plugIn(mouse)
    }
    await connect()
    /** The latest choices that nobody else can change. */
    let chosen: Partial<ReturnType<typeof shown>> = {}

    const remap = () => {
      store.state_鼠标改键.当前选择的鼠标按键 = pick([KeyCode.Back, KeyCode.Forward])
      store.改键_组合键列表_全局 = [pick(['KeyA', 'KeyB'])]
      if (below(3)) 设置改键_鼠标(store, '组合键')
      else 恢复改键_鼠标(store)
    }
    const edits = [
      remap,
      () => (record().其他设置.reportRate = pick([250, 500, 1000])),
      () => (chosen.debounce = record().其他设置.debounce = 1 + below(9)),
      () => (chosen.FPS = record().鼠标设置.FPS = below(2) === 1),
      () => (record().鼠标设置.currentDpiIndex = below(4)),
      () =>
        record()
          .鼠标设置.dpiList.slice(1, 2)
          .forEach(stage => (stage.x = 100 + 50 * below(90))),
      () => (store.板载 = below(3)),
    ]
    const report = (change: () => void, event: number) => {
      mouse.fault = () => undefined
      change()
      mouse.report(event, 0, 0)
    }
    const incidents = [
      () => (mouse.fault = () => (next() < 0.1 ? 'refuse' : undefined)),
      () => (mouse.fault = () => 'refuse'),
      () => (mouse.fault = () => undefined),
      () => (mouse.delay = pick([0, 20, 100])),
      () => (record().读取设备状态事件 = 'start_开始调用'),
      () => report(() => (mouse.state.settings[OPTIONS][PROFILE] = below(3)), 0x01),
      () => report(() => (mouse.state.stages[mouse.state.settings[OPTIONS][PROFILE]][STAGE] = below(4)), 0x0c),
      async () => {
        await unplug(mouse)
        mouse.fault = () => undefined
        chosen = {}
        await plugIn(mouse)
      },
    ]
    for (let step = 0; step < 40; step++) {
      await pick(below(4) ? edits : incidents)()
      await pass(pick([0, 0.2, 0.5, 1, 3]))
    }
    mouse.fault = () => undefined
    mouse.delay = 0
    await pass(30)
    const settled = shown()
    expect(settled).toMatchObject(chosen)
    await unplug(mouse)
    await connect()
    expect(shown()).toEqual(settled)
  },
)
