/*
 * Plays the advanced key pages against a keyboard in memory: each test selects a key or fills a
 * page's state, sends it to the device, and compares the strokes, pairs, key actions and recorded
 * edits that result. The store and device are shared variables, made anew before each test;
 * start(true) swaps in a keyboard without magnetic switches, where bindings become key actions.
 * Taking the edits also empties their record, so tests do it after their preparations.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import type { DJ } from '@/device/core/device-state-model'
import { 高级键_当前绑定项 } from './advanced-bindings'
import {
  handleClick_组合键_动态行程,
  handleClick_组合键_按住单击_单击,
  typedInto,
  同步到界面_高级键_切换开关,
  同步到界面_高级键_动态键程,
  同步到界面_高级键_按住单击,
  同步到设备_高级键_dks_组合键,
  同步到设备_高级键_按住单击,
  同步到设备_高级键_长按连点_TGL,
} from './advanced-keys'
import { createState_高级键_按住单击 } from './advanced-key-states'
import type { AppStore } from '../app-store'
import { addConfig, magneticSettingOf } from './key-layers'
import { getIsMDSKey, getIsSnapKey, 同步到界面_高级键_SnapKey, 同步到设备_高级键_SnapKey } from './key-pairs'
import { 恢复按键_键盘设置页, 禁用按键 } from './remap'
import { select, storeWithKeyboard, takeEdits } from '../store.test-support'

/**
 * Both Enter keys share the code 40 and are told apart by their index alone.
 */
const [A, W, CAPS, ENTER] = [4, 26, 57, 40]

let store: AppStore
let device: DJ

function start(noMagneticSwitch = false): void {
  ;({ store, device } = storeWithKeyboard({ noMagneticSwitch }))
}
beforeEach(() => start())

const strokeOf = (code: string) => magneticSettingOf(device, code)?.行程设置
const configs = () => device.KB改键设置.所有改键信息[0].configs
/**
 * A combination without keys has 0 for skey, which is what unused rows of a dynamic stroke hold.
 */
const combo = (original: number, skey = 0, index = 0) => ({ type: 'combo', original, skey, key: 0, key2: 0, index })

/**
 * Fills the page anew each time, because a successful binding empties it.
 */
function pair(key1: string | null, key2: string | null, kind?: 'MDS'): boolean {
  store.state_高级键_SnapKey = { 按键1: key1, 按键2: key2, 选中类型: '按键1' }
  return 同步到设备_高级键_SnapKey(store, kind)
}

it('a combination takes three keys, and gives each back', () => {
  // KeyD comes while A, B and C fill the combination and is dropped; the second KeyB then takes B
  // out, which leaves A and C.
  for (const code of ['KeyA', 'KeyB', 'KeyC', 'KeyD', 'KeyB']) handleClick_组合键_动态行程(store, code)
  expect(store.state_高级键_动态键程.array_组合键[0]).toEqual(['KeyA', 'KeyC'])
})

// Unlike clicking, typing replaces: with three places, A, B, C and then D keeps the first two and
// appends D. With one place nothing is kept, so B stands alone.
it.each([
  ['a fourth key takes the place of the third', ['KeyA', 'KeyB', 'KeyC', 'KeyD'], 3, ['KeyA', 'KeyB', 'KeyD']],
  ['Backspace takes the last key back', ['KeyA', 'KeyB', 'Backspace'], 3, ['KeyA']],
  ['a key counts once', ['KeyA', 'KeyA'], 3, ['KeyA']],
  ['what no keyboard sends is ignored', ['KeyA', '', 'Unidentified', 'Fn', 'BrowserBack'], 3, ['KeyA']],
  ['the next key takes the only place', ['KeyA', 'KeyB'], 1, ['KeyB']],
])('typing: %s', (_, codes, most, keys) =>
  expect(codes.reduce<string[]>((typed, code) => typedInto(typed, code, most), [])).toEqual(keys),
)

describe('a key', () => {
  it('with a dynamic stroke keeps all rows, loses its remap, and shows the page what it does', () => {
    // A remap for the stroke to displace; its own edit is taken away next, so that the last check
    // sees only what the stroke caused.
    addConfig(store, { type: 'forbidden', original: ENTER, index: 1 })
    takeEdits(device)
    select(store, 'Enter_index1')
    handleClick_组合键_动态行程(store, 'KeyA')
    // More digits than a travel is stored with: it reaches the device as 0.5.
    Object.assign(store.state_高级键_动态键程, { 触发行程: 0.5049 })
    store.state_高级键_动态键程.array_动态行程[0] = [1, 0, 0, 2]
    expect(同步到设备_高级键_dks_组合键(store)).toBe(true)
    const none = { 改键: combo(ENTER, 0, 1), 动态行程: [0, 0, 0, 0] }
    expect(strokeOf('Enter_index1')).toEqual({
      type: 'DKS',
      触发点行程: 0.5,
      修改按键: [{ 改键: combo(ENTER, A, 1), 动态行程: [1, 0, 0, 2] }, none, none, none],
    })
    // Removing the remap and setting the stroke are grouped, hence one edit and not two.
    expect([configs(), takeEdits(device)]).toEqual([[], ['磁轴修改 Enter_index1']])

    // KeyA has no dynamic stroke, so the page must fall back to 0.7 instead of keeping what was
    // entered for Enter.
    select(store, 'KeyA')
    同步到界面_高级键_动态键程(store)
    expect(store.state_高级键_动态键程).toMatchObject({ 触发行程: 0.7, array_组合键: [[], [], [], []] })
    select(store, 'Enter_index1')
    同步到界面_高级键_动态键程(store)
    expect(store.state_高级键_动态键程).toMatchObject({ 触发行程: 0.5, array_组合键: [['KeyA'], [], [], []] })
  })

  it('is itself when held or tapped without a combination', () => {
    select(store, 'KeyA')
    handleClick_组合键_按住单击_单击(store, 'KeyW')
    expect(同步到设备_高级键_按住单击(store)).toBe(true)
    // Holding has no combination, so the key's own code 4 stands in key; tapping has KeyW, which
    // stands in skey as 26.
    expect(strokeOf('KeyA')).toEqual({
      type: 'MT',
      按住_改键: { ...combo(A), key: A },
      单击_改键: combo(A, W),
      按键时间: 200,
    })
    同步到界面_高级键_按住单击(store)
    expect(store.state_高级键_按住单击).toEqual({ 按住组合键: ['KeyA'], 单击组合键: ['KeyW'], 按键时间: 200 })
  })

  it('that toggles shows how', () => {
    select(store, 'KeyA')
    store.state_高级键_切换开关 = { 类型: '连点', 组合键: ['KeyW'] }
    同步到设备_高级键_长按连点_TGL(store)
    // Overwrites the page with other values, so that what is read back can only come from the
    // device.
    store.state_高级键_切换开关 = { 类型: '长按', 组合键: [] }
    同步到界面_高级键_切换开关(store)
    expect(store.state_高级键_切换开关).toEqual({ 类型: '连点', 组合键: ['KeyW'] })
    expect(strokeOf('KeyA')).toMatchObject({ 改键: combo(A, W) })
  })

  it('without a travel of its own gets no stroke, and keeps its remap', () => {
    addConfig(store, { type: 'forbidden', original: A, index: 0 })
    takeEdits(device)
    // Without a magnetic setting the stroke is refused before the remap is touched, so the remap
    // stays and no edit is recorded.
    device.磁轴.所有按键 = []
    select(store, 'KeyA')
    expect(同步到设备_高级键_长按连点_TGL(store)).toBe(false)
    expect([configs().length, takeEdits(device)]).toEqual([1, []])
  })
})

describe('a pair', () => {
  it('dissolves what its keys were in before', () => {
    select(store, 'CapsLock')
    同步到设备_高级键_长按连点_TGL(store)
    pair('KeyA', 'KeyW')
    takeEdits(device)
    // CapsLock leaves its toggle and KeyA its pair with KeyW, yet all of it counts as a single
    // edit.
    expect(pair('CapsLock', 'KeyA')).toBe(true)
    expect(takeEdits(device)).toEqual(['snap CapsLock KeyA'])
    expect(device.磁轴.snapKeys).toEqual([{ key1: 'CapsLock', key2: 'KeyA' }])
    expect(strokeOf('CapsLock')?.type).toBe('行程设置')
    select(store, 'KeyW')
    同步到设备_高级键_按住单击(store)
    expect(高级键_当前绑定项(store).map(({ type, originalKeys }) => [type, ...originalKeys])).toEqual([
      ['SnapKey', 'CapsLock', 'KeyA'],
      ['MT', 'KeyW'],
    ])
  })

  it('needs two keys', () => expect([pair('KeyA', null), device.磁轴.snapKeys]).toEqual([false, []]))

  it('is two key actions with one number on keyboards without magnetic switches', () => {
    start(true)
    pair('KeyA', 'KeyW')
    pair('Enter', 'Enter_index1')
    // KeyA leaves its first pair, so KeyW loses its action too and appears in the third edit. The
    // Enter pair keeps number 1, while the MDS pair starts at 0 because each type counts for
    // itself.
    pair('CapsLock', 'KeyA', 'MDS')
    const config = (type: string, number: number, original: number, index = 0) => ({
      type,
      original,
      index,
      number,
      keyCode: original,
    })
    expect(configs()).toEqual([
      config('ConfigMDS', 0, A),
      config('ConfigSnap', 1, ENTER),
      config('ConfigSnap', 1, ENTER, 1),
      config('ConfigMDS', 0, CAPS),
    ])
    expect(takeEdits(device)).toEqual(['改键 KeyA KeyW', '改键 Enter Enter_index1', '改键 CapsLock KeyA KeyW'])
    // The device's pair lists are kept up here too, beside the key actions.
    expect([getIsMDSKey(store, 'CapsLock'), getIsSnapKey(store, 'KeyW')]).toEqual([true, false])
  })

  // A lone half would be a number without a partner, so KeyW's action goes whenever KeyA changes,
  // within the same edit.
  it.each([
    ['restored', 恢复按键_键盘设置页, '恢复按键 KeyA KeyW', []],
    ['disabled', 禁用按键, '改键 KeyA KeyW', ['forbidden']],
    ['held or tapped', 同步到设备_高级键_按住单击, '改键 KeyA KeyW', ['ConfigMT']],
  ])('goes as a whole there when one of its keys is %s', (_, change, edit, left) => {
    start(true)
    pair('KeyW', 'KeyA')
    takeEdits(device)
    select(store, 'KeyA')
    change(store)
    expect([takeEdits(device), configs().map(({ type }) => type)]).toEqual([[edit], left])
  })

  it('gets the keys that are selected one after the other, and is shown by each of its keys', () => {
    const choose = (code: string) => {
      store.当前选中按键_单键 = code
      同步到界面_高级键_SnapKey(store)
      const { 按键1, 按键2 } = store.state_高级键_SnapKey
      return [按键1, 按键2]
    }
    // The places take turns: the third key replaces the first one and leaves KeyW where it is.
    expect(['KeyA', 'KeyW', 'CapsLock'].map(choose)).toEqual([
      ['KeyA', null],
      ['KeyA', 'KeyW'],
      ['CapsLock', 'KeyW'],
    ])
    同步到设备_高级键_SnapKey(store)
    // KeyW is bound by now and brings up its whole pair. The unbound KeyA then begins a new pair
    // instead of replacing half of the one shown.
    expect(['KeyA', 'KeyW', 'KeyA'].map(choose)).toEqual([
      ['KeyA', null],
      ['CapsLock', 'KeyW'],
      ['KeyA', null],
    ])
  })

  it('and held keys are key actions there as well', () => {
    start(true)
    select(store, 'KeyA')
    同步到设备_高级键_按住单击(store)
    // With both combinations empty, each code falls back to the key's own 4.
    expect(configs()).toEqual([{ type: 'ConfigMT', original: A, index: 0, keyCode: A, keyCode2: A, time: 200 }])
    expect(takeEdits(device)).toEqual(['改键 KeyA'])
    store.state_高级键_按住单击 = { 按住组合键: [], 单击组合键: ['KeyW'], 按键时间: 400 }
    同步到设备_高级键_按住单击(store)
    // Clears the page first, so the 400 and both keys must come from the stored action, where
    // keyCode is the tap and keyCode2 the hold.
    store.state_高级键_按住单击 = createState_高级键_按住单击()
    同步到界面_高级键_按住单击(store)
    expect(store.state_高级键_按住单击).toEqual({ 按住组合键: ['KeyA'], 单击组合键: ['KeyW'], 按键时间: 400 })
  })
})
