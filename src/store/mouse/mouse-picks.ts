import { type DeviceFunctionName, deviceFunctionTable, specialKeyActionTable } from '@/device/codec/key-action-tables'
import { hidCodeMapHtmlCode } from '@/device/core/key-codes'
import { isSameKey, type KeyConfig } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import { tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { codesInCombo } from '../keys/key-layers'
import { hasOwnPicks, pickFunction } from '../keys/selection'
import { currentLayer, FIRE, selectedButton, 设置改键_鼠标 } from './mouse-remap'
import { createState_鼠标改键, type 鼠标功能页 } from './mouse-remap-state'
import { followSavedMacro, pickedMacro, pickMacro } from '../macros/picked-macro'
import { holdsUnsavedTable } from './recoil-editor'
import { universalMice } from '../report-rates'
import { openPicks } from '../unsaved'

const deviceFunctions = Object.keys(deviceFunctionTable) as DeviceFunctionName[]
const usualFunctions = [
  // Mice are not offered this one.
  ...deviceFunctions.filter(name => name !== '播放暂停'),
  ...(['放大', '缩小', 'dpi+', 'dpi-', 'dpi_loop', 'Profile加', 'Profile减', 'profile_loop'] as const),
]
const gunFunctions = ['枪械切换加', '枪械切换减', '枪械切换(循环)'] as const

/** The functions that the mouse in view has, in the order in which they are offered. */
export function functionsFor(store: AppStore) {
  const { id = 0, other } = store.getCurrentDevice().deviceType
  return [
    ...usualFunctions,
    ...(other?.isCountDown ? (['倒计时'] as const) : []),
    ...(other?.hasRecoilControl ? gunFunctions : []),
    ...(universalMice.includes(id) ? (['系统睡眠'] as const) : []),
  ]
}

/** What the selected button of the mouse does instead of its own function. */
export function configOfButton(store: AppStore): KeyConfig | undefined {
  const button = selectedButton(store)
  return button && currentLayer(store)?.configs.find(config => isSameKey(config, button))
}

/** The picks of each kind of function begin with what the selected button does. */
export function showCombination(store: AppStore): void {
  const config = configOfButton(store)
  store.改键_组合键列表_全局 = config?.type === 'combo' ? codesInCombo(config) : []
}

export function showFunction(store: AppStore): void {
  const config = configOfButton(store)
  const name = config?.type === 'ConfigFunction' && functionsFor(store).find(offered => offered === config.key)
  pickFunction(store, name || null, config?.type === 'ConfigMouse' ? config.key : null)
}

export function showFireKey(store: AppStore): void {
  const config = configOfButton(store)
  const fire = createState_鼠标改键().火力键
  store.state_鼠标改键.火力键 = fire
  if (config?.type !== 'ConfigFunction' || config.value?.[0] !== FIRE) return
  const [, code, interval, count] = config.value
  fire.间隔 = interval
  fire.次数 = count
  fire.选中的按键 = hidCodeMapHtmlCode(code) ?? null
  if (fire.选中的按键) return
  const button = [...specialKeyActionTable].findLast(([, action]) => action[0] === 1 && action[2] === code)
  fire.选中的鼠标按键 = button?.[0] ?? null
}

/** The wheel can't be held. */
export function mayHold(store: AppStore): boolean {
  const button = selectedButton(store)?.original
  if (button !== KeyCode.SCROLLUP && button !== KeyCode.SCROLLDOWN) return true
  tell('error', '鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏')
  return false
}

function applyMacro(store: AppStore): void {
  if (!followSavedMacro(store)) return
  if (pickedMacro(store)?.type !== '按下播放' || mayHold(store)) 设置改键_鼠标(store, '宏设置')
  // One that the button refuses stays picked, to be played in another way.
  if (!selectedButton(store)) pickMacro(store)
}

/** Whether something is picked on the tab in view. */
export function hasPick(store: AppStore): boolean {
  const { 当前选择鼠标功能: tab, 火力键: fire, 压枪键: recoil } = store.state_鼠标改键
  const picks: Record<鼠标功能页, boolean> = {
    组合键: store.改键_组合键列表_全局.length > 0,
    宏设置: pickedMacro(store) !== undefined,
    压枪: recoil.压枪键索引 >= 0,
    功能: Boolean(store.改键_选中的特殊按键 ?? store.改键_选中的鼠标按键),
    其他: (fire.选中的按键 ?? fire.选中的鼠标按键) !== null,
  }
  return picks[tab]
}

/** Whoever has only looked at what a button does has picked nothing. */
openPicks.add(store => selectedButton(store) !== undefined && hasPick(store) && hasOwnPicks(store))

/** Gives the selected button what is picked on the tab in view. False when its recoil table is to be saved before. */
export function applyPicks(store: AppStore): boolean {
  const { 当前选择鼠标功能: tab } = store.state_鼠标改键
  if (!selectedButton(store)) return true
  if (!hasPick(store)) tell('error', tab === '压枪' ? '请先选择有效的枪支' : '请选择需要设置的功能或按键')
  else if (tab === '压枪') {
    if (holdsUnsavedTable(store)) return false
    设置改键_鼠标(store, '压枪键')
  } else if (tab === '宏设置') applyMacro(store)
  else if (tab === '功能') 设置改键_鼠标(store, store.改键_选中的特殊按键 ? '功能键' : '鼠标按键')
  else 设置改键_鼠标(store, tab === '其他' ? '火力键' : '组合键')
  return true
}
