/*
 * Drives the store's key functions against a simulated keyboard and checks what its memory ends up
 * holding when writes get lost or cut off midway. Each test connects first, which fills the shared
 * `link`; the first two then install a fault and start a hold/tap write on A. A later write to D
 * follows, so that parts left behind by the broken one would show in A's bytes. The last test has
 * no fault: it starts from rapid trigger distances already in the keyboard and compares them with
 * the page.
 */
import { beforeAll, expect, it, onTestFinished } from 'vitest'
import { MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { 同步到设备_高级键_按住单击 } from '@/store/keys/advanced-keys'
import { 恢复按键_键盘设置页, 设置改键 } from '@/store/keys/remap'
import { selectOnly } from '@/store/keys/selection'
import { 同步磁轴设置页面数据, 设置RT, 设置rt按下 } from '@/store/keys/travel'
import { type KeyboardLink, type KeyboardLinkKind, plugInBy } from '../keyboard-links.test-support'
import { messages, pass, ports, record, startSessions, store, unplug } from '../sessions.test-support'

/** Slots of the keys below: six to a column. */
const [A, W] = [9, 14]

let link: KeyboardLink

beforeAll(startSessions)

async function connect(kind: KeyboardLinkKind): Promise<void> {
  link = await plugInBy(kind)
  // Registered per test, so the keyboard is unplugged even when an expectation fails, and the next
  // test starts without it.
  onTestFinished(() => unplug(link.plugged))
}

/** After the first write so many others don't arrive. Their user does something at that moment. */
function loseWrites(count: number, then: () => void): void {
  const { keyboard, fault } = link
  let writes = 0
  keyboard.fault = ([command]) => {
    // Commands from 128 up pass uncounted. With a count of 3, write 1 passes, 2 to 4 are lost, and
    // 5 onwards pass again.
    if (command >= 128 || writes++ === 0 || writes > count + 1) return undefined
    // The timer lets this write finish failing before the user's action starts, instead of running
    // it inside the fault handler.
    if (writes === 2) setTimeout(then, 0)
    return fault
  }
}

function holdOrTap(): void {
  selectOnly(store, 'KeyA')
  store.state_高级键_按住单击 = { 按住组合键: ['ShiftLeft'], 单击组合键: ['KeyB'], 按键时间: 300 }
  同步到设备_高级键_按住单击(store)
}

function restoreTwo(): void {
  store.当前选中按键_单键 = 'KeyA'
  store.当前选中按键_多键 = ['KeyA', 'KeyS']
  恢复按键_键盘设置页(store)
}

/** What an earlier write has left comes to light with the next one. */
function remapAnother(): void {
  selectOnly(store, 'KeyD')
  store.改键_组合键列表_全局 = ['KeyC']
  设置改键(store)
}

/**
 * Four bytes per key: slot 9 is bytes 36 to 39.
 */
const actionOfA = () => link.keyboard.state.layers[0][0].slice(A * 4, A * 4 + 4)

it.each<[KeyboardLinkKind, number]>([
  ['another cable', 1],
  ['receiver', 3],
  ['bluetooth', 3],
])('by %s a key is restored though half of its hold/tap function has arrived (%i lost)', async (kind, count) => {
  await connect(kind)
  loseWrites(count, restoreTwo)
  holdOrTap()
  await pass(20)
  remapAnother()
  await pass(20)
  expect([actionOfA(), record().session.isUnsaved(), messages]).toEqual([[0, 0, 4, 0], false, []])
})

it('a function whose write the end of the local services has cut off does not come with a later one', async () => {
  await connect('cable')
  const { plugged, keyboard } = link
  // It keeps its power.
  keyboard.dropParts = () => {}
  let writes = 0
  keyboard.fault = ([command]) => {
    // Hits the second write alone, so one part has already arrived when the connection ends.
    if (command >= 128 || writes++ !== 1) return undefined
    ports.unplug(plugged)
    return 'drop'
  }
  holdOrTap()
  await pass(5)
  ports.plugIn(plugged)
  await pass(30)
  // Messages about the cut itself are expected; emptying the shared array leaves those of the
  // later write.
  messages.length = 0
  remapAnother()
  await pass(20)
  expect([actionOfA(), record().session.isUnsaved(), messages]).toEqual([[0, 0, 4, 0], false, []])
})

it('rapid trigger acts at the distance that the page shows, whatever the key had when it last used it', async () => {
  await connect('another cable')
  const tables = link.keyboard.state.magnetism[0]
  const ops = [MagnetismOp.RT触发行程, MagnetismOp.RT抬起行程]
  for (const op of ops) tables[op] = Array(128).fill(4)
  record().读取设备状态事件 = 'start_开始调用'
  await pass(20)
  selectOnly(store, 'KeyW')
  同步磁轴设置页面数据(store)
  设置RT(store, true)
  await pass()
  const shown = store.state_行程设置.RT按下_当前值
  // The tables were filled with 4, which reads as 0.5. A shown value of 0.5 would let the next
  // check pass without any write.
  expect(shown).toBeLessThan(0.5)
  // The table holds tenths less one: 0 means 0.1, 4 means 0.5.
  const held = () => ops.map(op => (tables[op][W] + 1) / 10)
  expect(held()).toEqual([shown, shown])
  设置rt按下(store, 0.1)
  await pass()
  // Changing the press distance must leave the release distance as it was.
  expect(held()).toEqual([0.1, shown])
})
