/*
 * Exercises remapping, disabling and restoring keys on the ordinary layer and the Fn layer. The
 * tests follow one path: select keys, set the panel's picks on the store, call the action, then
 * compare the layer's configs and the edits taken from the device. Store and device are shared
 * variables that are rebuilt before each test, so a test may change them freely.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import { usualMacros, yc500Macros } from '@/device/codec/macro-codec'
import type { DJ } from '@/device/core/device-state-model'
import { messageSubject, type UserMessage } from '@/device/core/subjects'
import { fn_清空功能列表 } from '@/spare/key-states'
import type { AppStore } from '../app-store'
import { defaultSetting, magneticSettingOf, plainTravel } from './key-layers'
import { getIs改键, getIs禁用 } from './key-status'
import {
  canRestoreFnKey,
  hasOwnFunction,
  Fn层设置_清空功能,
  hasOwnTravel,
  isResetButtonEnabled,
  恢复按键_Fn层设置页,
  恢复按键_键盘设置页,
  禁用按键,
  禁用按键列表,
  设置改键,
} from './remap'
import type { MacroEvent } from '../macros/macro-events'
import { 键 } from '../page-states'
import { select, storeWithKeyboard, takeEdits } from '../store.test-support'

/**
 * These are USB HID key codes, as configs hold them. Both Enter keys have code 40 and differ only
 * in their index.
 */
const [A, W, CAPS, ENTER] = [4, 26, 57, 40]

let store: AppStore
let device: DJ

beforeEach(() => {
  ;({ store, device } = storeWithKeyboard())
})

/**
 * Read anew at each call, because restoring assigns a filtered array to the layer, and a reference
 * kept from before would go stale.
 */
const configs = () => device.KB改键设置.所有改键信息[0].configs
const fnConfigs = () => device.KB改键设置.所有Fn改键信息[0].configs
const combo = (original: number, index = 0, skey = A, key = 0, key2 = 0) => ({
  type: 'combo' as const,
  original,
  index,
  skey,
  key,
  key2,
})
const pick = (...codes: string[]) => (store.改键_组合键列表_全局 = codes)

/**
 * Differs from the default in both switch and type, so a test can tell which of the two an action
 * reset.
 */
const dks = (code: string) => ({
  ...defaultSetting(device, code),
  轴体: '磁玉',
  行程设置: { type: 'DKS' as const, 触发点行程: 0.7, 修改按键: [] },
})

describe('a remap', () => {
  test('to what the key came with leaves it unchanged', () => {
    select(store, 'KeyA')
    pick('KeyW')
    设置改键(store)
    expect(hasOwnFunction(store, 'KeyA')).toBe(true)
    // The remap before cleared the selection, so the key has to be selected again.
    select(store, 'KeyA')
    pick('KeyA')
    设置改键(store)
    expect(hasOwnFunction(store, 'KeyA')).toBe(false)
    expect(takeEdits(device)).toEqual(['改键 KeyA'])
  })

  // Picks fill `skey`, `key` and `key2` in that order, and places without a pick stay 0.
  test.each([
    { key: 'CapsLock', picks: ['KeyA'], config: combo(CAPS) },
    { key: 'CapsLock', picks: ['KeyW', 'KeyA', 'Enter'], config: combo(CAPS, 0, W, A, ENTER) },
    { key: 'Enter_index1', picks: ['KeyA'], config: combo(ENTER, 1) },
  ])('$key to $picks', ({ key, picks, config }) => {
    select(store, key)
    pick(...picks)
    设置改键(store)
    expect(configs()).toEqual([config])
    expect(takeEdits(device)).toEqual([`改键 ${key}`])
    expect(store.当前选中按键_单键).toBeNull()
  })

  test('to a function or a mouse button', () => {
    store.改键_选中的特殊按键 = '静音'
    select(store, 'KeyA')
    设置改键(store, '功能键')
    store.改键_选中的鼠标按键 = -1000
    select(store, 'KeyW')
    设置改键(store, '鼠标按键')
    expect(configs()).toEqual([
      { type: 'ConfigFunction', original: A, index: 0, key: '静音' },
      { type: 'ConfigMouse', original: W, index: 0, key: -1000 },
    ])
  })

  // The rows stop at different guards: no selected key, an empty pick list that yields no config,
  // and the check for system keys, whose set contains 'Fn'.
  test.each<[string, () => void]>([
    ['no key selected', () => pick('KeyA')],
    ['nothing picked', () => select(store, 'KeyW')],
    ['a fixed key of the Fn layer', () => (pick('KeyA'), select(store, 'Fn'), (store.isFnLayer = true))],
  ])('does nothing with %s', (_, prepare) => {
    prepare()
    设置改键(store)
    expect([configs(), fnConfigs(), takeEdits(device)]).toEqual([[], [], []])
  })

  // Collects what is sent while `work` runs. Unsubscribing afterwards keeps the messages of later
  // calls out of this list.
  function messagesOf(work: (store: AppStore) => void) {
    const messages: UserMessage['message'][] = []
    const keep = ({ message }: UserMessage) => messages.push(message)
    messageSubject.subscribe(keep)
    work(store)
    messageSubject.unsubscribe(keep)
    return messages
  }

  test.each([
    ['of', 设置改键],
    ['that disables', 禁用按键],
  ])('%s the Fn key is refused with a message', (_, change) => {
    // Without a pick, `设置改键` would return before it reaches the refusal, and no message would
    // come.
    pick('KeyA')
    select(store, 'Fn')
    expect(messagesOf(change)).toEqual(['Fn按键无法修改'])
    expect(takeEdits(device)).toEqual([])
  })

  test('to no macro that does nothing', () => {
    // A delay alone counts as silent, although the event list isn't empty.
    const event: MacroEvent[] = [{ type: 'delay', delay: 50 }]
    store.currentSelectedMacro_键盘设置_宏设置 = { id: 'one', name: '', delay: 1, loopTime: 1, type: '循环次数', event }
    select(store, 'KeyA')
    expect([messagesOf(() => 设置改键(store, '宏设置')), configs()]).toEqual([['此宏没有内容，请先录制'], []])
  })

  test.each([
    [usualMacros, 278, true],
    [usualMacros, 280, false],
    [yc500Macros, 254, true],
    [yc500Macros, 256, false],
  ])('to a macro, on a keyboard with %o, of %i bytes: %s', (form, bytes, fits) => {
    // Each round of a key event and a delay takes two bytes, so 278 bytes need 139 rounds. The
    // rows step just across the limit of each macro form.
    const event = Array.from({ length: bytes / 2 }, (): MacroEvent[] => [
      { type: 'keyboard', keyCode: 'KeyA', isDown: false },
      { type: 'delay', delay: 9 },
    ]).flat()
    // The form has to be set before the remap, which measures the macro against it.
    device.macroForm = form
    store.currentSelectedMacro_键盘设置_宏设置 = { id: 'one', name: '', delay: 1, loopTime: 1, type: '循环次数', event }
    select(store, 'KeyA')
    expect(messagesOf(() => 设置改键(store, '宏设置'))).toEqual(fits ? [] : ['宏过长，设备无法保存'])
    expect(configs()).toHaveLength(fits ? 1 : 0)
  })

  test('makes an advanced key plain but leaves its switch and its pairs', () => {
    device.磁轴.所有按键[0] = dks('KeyA')
    device.磁轴.snapKeys = [{ key1: 'KeyA', key2: 'KeyW' }]
    pick('Enter')
    select(store, 'KeyA')
    设置改键(store)
    expect(magneticSettingOf(device, 'KeyA')).toMatchObject({ 轴体: '磁玉', 行程设置: { type: '行程设置' } })
    // `unbind` passes over snap pairs unless the device type has `isYC3123`, so only the DKS
    // function is taken off.
    expect(device.磁轴.snapKeys).toHaveLength(1)
    expect(takeEdits(device)).toEqual(['改键 KeyA'])
  })
})

test('a disabled key replaces its remap, is listed, and the key of the same code is not touched', () => {
  // Both Enter keys get a remap, so that matching by code alone would hit the wrong entry as well.
  configs().push(combo(ENTER), combo(ENTER, 1))
  select(store, 'Enter_index1')
  禁用按键(store)
  expect(configs()).toEqual([combo(ENTER), { type: 'forbidden', original: ENTER, index: 1 }])
  expect(禁用按键列表(store)).toEqual(['Enter_index1'])
  expect([getIs改键(store, 'Enter'), getIs禁用(store, 'Enter')]).toEqual([true, false])
})

describe('restoring', () => {
  test('gives every selected key its default action and travels, in one edit', () => {
    // Two of these four keys are selected below; the other two show that unselected entries
    // survive, even one that shares its code with a selected key.
    configs().push(combo(A), combo(W), combo(ENTER), combo(ENTER, 1))
    // The restore writes into this same object, so the reference still shows the result
    // afterwards.
    const setting = magneticSettingOf(device, 'KeyA')!
    Object.assign(setting, { RT: true, rt按下: 1, 行程设置: { ...setting.行程设置, 行程按下: 0.4, 死区: 0.9 } })
    select(store, 'Enter_index1', 'KeyA')
    恢复按键_键盘设置页(store)
    expect(configs()).toEqual([combo(W), combo(ENTER)])
    expect(setting).toMatchObject({ RT: false, rt按下: 0.3, 行程设置: { 行程按下: 2, 行程抬起: 2.8, 死区: 0.3 } })
    // KeyA comes first because it was selected last, and `keysToRestore` puts the single selected
    // key ahead of the others.
    expect(takeEdits(device)).toEqual(['恢复按键 KeyA Enter_index1'])
  })

  test('costs a travel or rapid trigger only where it isn’t the usual one', () => {
    const setting = magneticSettingOf(device, 'KeyA')!
    expect(hasOwnTravel(store, 'KeyA')).toBe(false)
    setting.行程设置 = plainTravel({ 行程按下: 0.4 })
    expect(hasOwnTravel(store, 'KeyA')).toBe(true)
    // The travels go back to the usual ones here, so that rapid trigger alone must account for the
    // result.
    Object.assign(setting, { 行程设置: plainTravel(), RT: true })
    expect(hasOwnTravel(store, 'KeyA')).toBe(true)
    // Without a record there is neither a travel nor rapid trigger to compare, which counts as
    // nothing of its own.
    device.磁轴.所有按键 = []
    expect(hasOwnTravel(store, 'KeyA')).toBe(false)
  })

  test('takes the advanced functions of all selected keys, and leaves the others theirs', () => {
    device.磁轴.所有按键.splice(0, 3, dks('KeyA'), dks('KeyW'), dks('CapsLock'))
    select(store, 'KeyA', 'KeyW')
    恢复按键_键盘设置页(store)
    const typeOf = (code: string) => magneticSettingOf(device, code)?.行程设置.type
    expect(['KeyA', 'KeyW', 'CapsLock'].map(typeOf)).toEqual(['行程设置', '行程设置', 'DKS'])
  })

  // On the page for custom keys the button needs a function of the key's own; on the magnetic page
  // a selected key is enough.
  test.each([
    { page: 键.自定义按键, key: 'KeyA', enabled: true },
    { page: 键.自定义按键, key: 'KeyW', enabled: false },
    { page: 键.磁轴设置, key: 'KeyW', enabled: true },
    { page: 键.磁轴设置, key: undefined, enabled: false },
  ])('is offered: $enabled on page $page for $key', ({ page, key, enabled }) => {
    // The swap of W, A, S and D is none of a key's own.
    device.磁轴.WASDSwap = true
    configs().push(combo(A))
    store.current键盘设置页SubpageIndex = page
    if (key) select(store, key)
    expect(isResetButtonEnabled(store)).toBe(enabled)
  })
})

describe('the Fn layer', () => {
  beforeEach(() => {
    store.isFnLayer = true
    fnConfigs().push(combo(ENTER, 0, ENTER, ENTER, ENTER), combo(ENTER, 1))
    // The second Enter key is selected on purpose: an action that ignored the index would change
    // the first one's entry.
    select(store, 'Enter_index1')
  })

  test('lists the keys that carry another function', () => {
    expect(fn_清空功能列表(store)).toEqual(['Enter_index1'])
  })

  test('clears the selected one of two keys with one code', () => {
    Fn层设置_清空功能(store)
    expect(fnConfigs()[1]).toEqual({ type: 'forbidden', original: ENTER, index: 1 })
    // The count shows that the disabled entry replaced the old one instead of joining it.
    expect(fnConfigs()).toHaveLength(2)
    expect(takeEdits(device)).toEqual(['fn键 Enter_index1'])
  })

  test('has something to restore only where a key does not do what its model gives it there', () => {
    const F1 = 58
    // The model's Fn matrix is made to give one slot F1 and all others 0, which stands for doing
    // nothing. KeyA's 'forbidden' and KeyW's F1 therefore match the model, while the remap of
    // CapsLock doesn't.
    device.session.fnMatrixOf = () => Array(device.defaultMatrix!.length).fill(0).with(6, F1)
    fnConfigs().push({ type: 'forbidden', original: A, index: 0 }, combo(W, 0, 0, F1), combo(CAPS))
    // Selects the key first, since `canRestoreFnKey` takes no code and asks about the selection.
    const canRestore = (code: string) => (select(store, code), canRestoreFnKey(store))
    expect(['KeyA', 'KeyW', 'CapsLock'].map(canRestore)).toEqual([false, false, true])
    // Without an entry it does there what it does without Fn.
    fnConfigs().length = 0
    // The model gives KeyW F1 here, so a missing entry is itself a difference that can be
    // restored.
    expect(canRestore('KeyW')).toBe(true)
  })

  test('restores the selected one of two keys with one code', () => {
    恢复按键_Fn层设置页(store)
    // Restoring removes the entry, whereas clearing leaves a 'forbidden' one in its place.
    expect(fnConfigs()).toEqual([combo(ENTER, 0, ENTER, ENTER, ENTER)])
    expect(takeEdits(device)).toEqual(['恢复fn键 Enter_index1'])
  })
})
