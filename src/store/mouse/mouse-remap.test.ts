/*
 * Remaps buttons of a mouse with one empty layer and compares the configs that are left in it. The
 * first table covers the kinds of pick that only mice have; the last test goes through the rule
 * that some button has to go on clicking. `remap` selects a button before it applies a kind, since
 * a remap that succeeds clears the selection.
 */
import { beforeEach, expect, it } from 'vitest'
import { DJ } from '@/device/core/device-state-model'
import type { KeyConfig } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import { messageSubject, type UserMessage } from '@/device/core/subjects'
import { AppStore } from '../app-store'
import { 恢复改键_鼠标, 设置改键_鼠标, type 鼠标改键类型 } from './mouse-remap'

let store: AppStore
const messages: UserMessage[] = []
messageSubject.subscribe(message => messages.push(message))

beforeEach(() => {
  store = new AppStore()
  store.deviceDic.mouse = new DJ({ isOnline: true, name: 'Mouse' })
  store.getCurrentDevice().KB改键设置.所有改键信息 = [{ profile: 0, sonProfile: 0, configs: [] }]
  messages.length = 0
})

const configs = () => store.getCurrentDevice().KB改键设置.所有改键信息[0].configs

function remap(button: KeyCode, kind: 鼠标改键类型): void {
  store.state_鼠标改键.当前选择的鼠标按键 = button
  设置改键_鼠标(store, kind)
}

const click = (button: KeyCode): KeyConfig => ({ type: 'ConfigMouse', original: button, index: 0, key: KeyCode.Left })

// Each row sets picks in the store first. The second one leaves interval and count alone, so they
// stay at 50 and 50.
it.each<[string, 鼠标改键类型, (store: AppStore) => void, object]>([
  [
    'a key that fires',
    '火力键',
    ({ state_鼠标改键: { 火力键 } }) => Object.assign(火力键, { 选中的按键: 'KeyA', 间隔: 30, 次数: 5 }),
    { key: '火力', value: [11, 4, 30, 5] },
  ],
  [
    'a button that fires',
    '火力键',
    ({ state_鼠标改键: { 火力键 } }) => (火力键.选中的鼠标按键 = KeyCode.Right),
    { key: '火力', value: [11, 241, 50, 50] },
  ],
  [
    'a recoil table',
    '压枪键',
    ({ state_鼠标改键: { 压枪键 } }) => Object.assign(压枪键, { 类型: '持续', 压枪键索引: 2 }),
    { type: 'ConfigControlRecoil', gunIndex: 2, method: 'switch_keep' },
  ],
  ['nothing', '禁用按键', () => {}, { type: 'forbidden' }],
])('a mouse button can be %s', (_, kind, pick, expected) => {
  pick(store)
  remap(KeyCode.Back, kind)
  expect(configs()).toEqual([expect.objectContaining({ original: KeyCode.Back, index: 0, ...expected })])
  expect(store.getCurrentDevice().按键修改动作).toMatchObject({ type: '改键', keys: [KeyCode.Back] })
})

it('one button always clicks', () => {
  // Nothing else clicks yet, so this is refused with a message and the layer stays empty.
  remap(KeyCode.Left, '禁用按键')
  expect([configs(), messages.length]).toEqual([[], 1])
  const off: KeyConfig = { type: 'forbidden', original: KeyCode.Left, index: 0 }
  // Now the right button is the only one that clicks, as the left one is off.
  configs().push(click(KeyCode.Right), off)
  remap(KeyCode.Right, '禁用按键')
  store.state_鼠标改键.当前选择的鼠标按键 = KeyCode.Right
  恢复改键_鼠标(store)
  // Both disabling and restoring the right button were refused, which adds two messages to the
  // first.
  expect([configs(), messages.length]).toEqual([[click(KeyCode.Right), off], 3])
  configs().push(click(KeyCode.Back))
  // With a second button that clicks, the right one may be restored. It is still selected, because
  // a refusal leaves the selection alone.
  恢复改键_鼠标(store)
  expect(configs()).toEqual([off, click(KeyCode.Back)])
})
