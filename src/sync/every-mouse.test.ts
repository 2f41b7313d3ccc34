/*
 * Takes mice of each family through changing, saving, restoring and applying their buttons. After
 * each step the bytes of the first profile in the simulated mouse must equal those worked out from
 * the page, and after changing and restoring a new connection must show the same again. The
 * helpers share `mouse` and `plugged`, which the test sets before it connects.
 */
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest'
import { configToMatrix, keysOfMatrix } from '@/device/codec/key-action-codec'
import type { MouseFamily } from '@/device/core/device-model'
import { isSameKey } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import { buttonsOfMatrix } from '@/pages/mouse/picture/mouse-buttons'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedMouse } from '@/simulator/devices/mouse'
import { currentLayer, selectButton, 恢复改键_鼠标, 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import { startWorksStore } from '@/store/works/works.test-support'
import { connectAnew, failuresUntilSaved, modelsBy, saveLayer } from './models.test-support'
import { linksTo } from './random-settings.test-support'
import { record, startSessions, store, unplug } from './sessions.test-support'

const usual: Record<MouseFamily, string> = {
  CommonMSCH585: 'kv6601_qv663_1k_1k',
  CommonMsPan1080: 'mouse_pan1080_qv556_3212',
  CommonMs8KPan1080: 'mouse_pan1080_qv166_3395_8k_8k',
  CommonMsNRF54L: 'mouse_nrf54l15_qj001_qv426_3395_8k_8k_3m',
  WangBaResetMouseProtocol: 'mouse_pan1080_qv324_3395_1k_8k',
}

let mouse: SimulatedMouse
let plugged: Parameters<typeof unplug>[0]
let works: Awaited<ReturnType<typeof startWorksStore>>

beforeAll(async () => {
  works = await startWorksStore()
  startSessions()
})
afterAll(() => works.end())
afterEach(() => unplug(plugged))

const connect = () => connectAnew(mouse.identity.id, plugged, 'mouse')

/**
 * Each entry fills in the choice that its kind of change reads from the store, then applies it to
 * the selected button. With more than four buttons the list starts over.
 */
const functions = [
  () => {
    store.改键_组合键列表_全局 = ['KeyB']
    设置改键_鼠标(store, '组合键')
  },
  () => {
    store.改键_选中的特殊按键 = '静音'
    设置改键_鼠标(store, '功能键')
  },
  () => {
    store.改键_选中的鼠标按键 = KeyCode.Left
    设置改键_鼠标(store, '鼠标按键')
  },
  () => 设置改键_鼠标(store, '禁用按键'),
]

/** All but the left one, without which nobody could go on. */
function forEachButton(change: (at: number) => void): void {
  const buttons = buttonsOfMatrix(record().defaultMatrix!).filter(({ original }) => original !== KeyCode.Left)
  for (const [at, button] of buttons.entries()) {
    selectButton(store, button)
    change(at)
  }
}

/**
 * A copy, as the snapshots are compared after the mouse has taken further writes.
 */
const held = () => [...mouse.state.buttons[0]]

/** What the page shows, as the bytes that the mouse has for it. */
function shown(): number[] {
  const { configs } = currentLayer(store)!
  return keysOfMatrix(record().defaultMatrix!).flatMap(key => {
    const config = configs.find(other => isSameKey(other, key))
    // A button without a configuration on the page counts as having the action it came with.
    // `Uint8Array.from` brings the values into the range of a byte, so they compare with what the
    // mouse stores.
    return config ? [...Uint8Array.from(configToMatrix(config))] : key.action
  })
}

/** The mouse has taken everything, and holds what the page shows. */
async function expectHeld(step: string): Promise<void> {
  expect.soft(await failuresUntilSaved(), step).toEqual([])
  expect.soft(held(), step).toEqual(shown())
}

async function expectSameAnew(step: string): Promise<void> {
  // Sorted by original key and then by index, because the order in which the configurations are
  // listed may differ after a new connection. It is a function so that the second call reads the
  // layer of the new session.
  const configs = () => currentLayer(store)!.configs.toSorted((a, b) => a.original - b.original || a.index - b.index)
  const before = structuredClone(configs())
  await unplug(plugged)
  await connect()
  expect.soft(configs(), step).toEqual(before)
}

it.each(modelsBy('mouse', Object.values(usual)))(
  'buttons of %s by %s are what was set, restored or applied, and the page says so',
  async (name, link) => {
    mouse = (await simulateModel(name, noFlash)) as SimulatedMouse
    plugged = linksTo[link](mouse, 'mouse').plugged
    await connect()
    // The left button is part of this and of the later snapshots although it is never changed, so
    // a write that touches it by mistake shows up once the others are restored.
    const factory = held()
    forEachButton(at => functions[at % functions.length]())
    await expectHeld('changed')
    // Saved while the changes are in place. The returned function is called after the restoration,
    // so applying has to bring all of them back.
    const apply = await saveLayer()
    const changed = held()
    await expectSameAnew('changed')
    forEachButton(() => 恢复改键_鼠标(store))
    await expectHeld('restored')
    expect.soft(held(), 'restored').toEqual(factory)
    await expectSameAnew('restored')
    await apply()
    await expectHeld('applied')
    expect.soft(held(), 'applied').toEqual(changed)
  },
)
