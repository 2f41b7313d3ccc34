/*
 * Follows the picks of the mouse page in both directions: from what a button does to what is shown
 * as picked, and from the picks to the config that the button gets. `connect` makes a store whose
 * mouse has one empty layer, and `select` puts a config there and selects its button. The tables
 * then show or apply picks and compare the store, the layer and the messages told.
 */
import { beforeEach, expect, it } from 'vitest'
import type { CatalogOptions } from '@/device/core/catalog-types'
import { DJ } from '@/device/core/device-state-model'
import type { KeyConfig } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import { messageSubject } from '@/device/core/subjects'
import { AppStore } from '../app-store'
import { applyPicks, functionsFor, hasPick, showCombination, showFireKey, showFunction } from './mouse-picks'
import { currentLayer, selectButton } from './mouse-remap'
import type { 鼠标功能页 } from './mouse-remap-state'
import { pickMacro } from '../macros/picked-macro'

let store: AppStore
const messages: string[] = []
// A message can be one text or a list of them; both end up as single texts.
messageSubject.subscribe(({ message }) => messages.push(...[message].flat()))

/**
 * The options and the number decide which functions the mouse offers. The layer has to be there,
 * since picks are not applied without one.
 */
function connect(other: CatalogOptions = {}, id = 1): void {
  store = new AppStore()
  const device = new DJ({ isOnline: true, name: 'Mouse', deviceType: { id, type: 'mouse', other } as DJ['deviceType'] })
  device.KB改键设置.所有改键信息 = [{ profile: 0, sonProfile: 0, configs: [] }]
  store.deviceDic.mouse = device
  messages.length = 0
}

beforeEach(() => connect())

const back = { original: KeyCode.Back, index: 0 }

function select(config: KeyConfig): void {
  currentLayer(store)!.configs = [config]
  selectButton(store, config)
}

/**
 * In the order of the expectations below: combination, function, mouse button, what is fired, then
 * interval and count.
 */
const picksOf = ({ state_鼠标改键: { 火力键: fire }, ...other }: AppStore) => [
  other.改键_组合键列表_全局,
  other.改键_选中的特殊按键,
  other.改键_选中的鼠标按键,
  fire.选中的按键 ?? fire.选中的鼠标按键,
  [fire.间隔, fire.次数],
]

// In the value of a firing button, [11, 4, 30, 5] stands for firing, the code of KeyA, 30 ms apart
// and 5 times. Code 240 belongs to no key, so it is looked up among the mouse buttons. Where the
// button doesn't fire, interval and count fall back to 50.
it.each<[KeyConfig, unknown[]]>([
  [{ type: 'combo', ...back, skey: 224, key: 87, key2: 0 }, [['ControlLeft', 'NumpadAdd'], null, null, null, [50, 50]]],
  [{ type: 'ConfigFunction', ...back, key: 'dpi+' }, [[], 'dpi+', null, null, [50, 50]]],
  // Recoil is not for this mouse, whatever it holds.
  [{ type: 'ConfigFunction', ...back, key: '枪械切换加' }, [[], null, null, null, [50, 50]]],
  [{ type: 'ConfigMouse', ...back, key: KeyCode.SCROLLUP }, [[], null, KeyCode.SCROLLUP, null, [50, 50]]],
  [{ type: 'ConfigFunction', ...back, key: '火力', value: [11, 4, 30, 5] }, [[], null, null, 'KeyA', [30, 5]]],
  [{ type: 'ConfigFunction', ...back, key: '火力', value: [11, 240, 9, 1] }, [[], null, null, KeyCode.Left, [9, 1]]],
  [{ type: 'forbidden', ...back }, [[], null, null, null, [50, 50]]],
])('the picks begin with what the selected button does: %j', (config, picks) => {
  // What was picked for another button before gives way.
  store.改键_组合键列表_全局 = ['KeyB']
  store.改键_选中的特殊按键 = 'fn'
  select(config)
  // All three run whatever the config is, because those that don't fit it have to clear their own
  // picks.
  for (const show of [showCombination, showFunction, showFireKey]) show(store)
  expect(picksOf(store)).toEqual(picks)
})

const request = '请选择需要设置的功能或按键'

// The tab decides which pick counts. The tab for functions holds two kinds, a special function or
// a mouse button, and they lead to different configs.
it.each<[鼠标功能页, (store: AppStore) => void, object[], string[]]>([
  ['组合键', it => (it.改键_组合键列表_全局 = ['KeyA']), [{ type: 'combo', skey: 4 }], []],
  // Something is picked, but on another tab.
  ['功能', it => (it.改键_组合键列表_全局 = ['KeyA']), [], [request]],
  ['功能', it => (it.改键_选中的特殊按键 = 'dpi_loop'), [{ type: 'ConfigFunction', key: 'dpi_loop' }], []],
  ['功能', it => (it.改键_选中的鼠标按键 = KeyCode.Left), [{ type: 'ConfigMouse', key: KeyCode.Left }], []],
  ['其他', it => (it.state_鼠标改键.火力键.选中的按键 = 'KeyA'), [{ key: '火力', value: [11, 4, 50, 50] }], []],
  ['其他', () => {}, [], [request]],
])('on the tab %s the button gets what is picked there, or its user is asked for it', (tab, pick, configs, told) => {
  selectButton(store, back)
  store.state_鼠标改键.当前选择鼠标功能 = tab
  pick(store)
  applyPicks(store)
  // Fields that are not listed, such as the button's code, may be there too, but the number of
  // configs has to match: an empty list means that nothing was written.
  expect({ configs: currentLayer(store)!.configs, told: messages }).toMatchObject({ configs, told })
})

it('the wheel takes no macro that plays while its button is held', () => {
  const event = [{ type: 'mouse' as const, keyCode: 'mouse_left' as const, isDown: false }]
  const macro = { id: 'one', name: 'One', delay: 0, loopTime: 1, type: '按下播放' as const, event }
  store.宏列表 = [macro]
  store.state_鼠标改键.当前选择鼠标功能 = '宏设置'
  pickMacro(store, 'one')
  // The wheel comes first and is refused, which keeps the macro picked. The same pick therefore
  // goes to the other button without being picked again.
  for (const original of [KeyCode.SCROLLUP, KeyCode.Back]) {
    selectButton(store, { original, index: 0 })
    applyPicks(store)
  }
  // The next button has picks of its own.
  expect(hasPick(store)).toBe(false)
  expect(messages).toEqual(['鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏'])
  // A single config: nothing was written for the wheel.
  expect(currentLayer(store)!.configs).toMatchObject([{ original: KeyCode.Back, macroType: 'touch_repeat' }])
})

const functionsOfSome = ['倒计时', '枪械切换加', '枪械切换减', '枪械切换(循环)', '系统睡眠']

it.each<[CatalogOptions, number, string[]]>([
  [{}, 1, []],
  [{ isCountDown: true }, 1, ['倒计时']],
  [{ hasRecoilControl: true }, 9998, ['枪械切换加', '枪械切换减', '枪械切换(循环)', '系统睡眠']],
])('of what only some mice do, one with %j, numbered %i, does %j', (other, id, names) => {
  connect(other, id)
  // Functions that other mice have too are left out, so that the table lists just the differences.
  expect(functionsFor(store).filter(name => functionsOfSome.includes(name))).toEqual(names)
})
