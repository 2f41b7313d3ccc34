import { isKnownKeyCode } from '@/device/core/key-codes'
import { getIs高级键改键 } from './advanced-bindings'
import type { AppStore } from './app-store'
import { codeOf, configOf } from './key-layers'
import { 键 } from './page-states'

/** The keys that the WASD and arrow swap exchanges. */
export const swapPartners: Record<string, string> = {
  KeyW: 'ArrowUp',
  KeyA: 'ArrowLeft',
  KeyS: 'ArrowDown',
  KeyD: 'ArrowRight',
  ArrowUp: 'KeyW',
  ArrowLeft: 'KeyA',
  ArrowDown: 'KeyS',
  ArrowRight: 'KeyD',
}

const remaps = ['combo', 'ConfigMacro', 'ConfigFunction', 'ConfigMouse', 'ConfigSnap', 'ConfigMDS', 'ConfigMT']

export const getIsSwapKey = (store: AppStore, code: string) =>
  !store.isFnLayer && Boolean(store.getCurrentDevice()?.磁轴.WASDSwap) && code in swapPartners

export const getIs改键 = (store: AppStore, code: string) =>
  getIsSwapKey(store, code) || remaps.includes(configOf(store, code)?.type ?? '')

export const getIs禁用 = (store: AppStore, code: string) =>
  Boolean(store.getCurrentDevice()?.isOnline) && configOf(store, code)?.type === 'forbidden'

/** Keys that cannot be remapped on the Fn layer. */
export function 系统按键(store: AppStore): Set<string> {
  const device = store.getCurrentDevice()
  if (!device) return new Set()
  const fixed = device.KB改键设置.所有Fn改键信息
    .flatMap(entry => entry.configs)
    .filter(config => config.type === 'ConfigUnknown')
    .flatMap(config => codeOf(config) ?? [])
  const { forceSystemKeyCodes = [], forceSystemKey = [] } = device.deviceType.other ?? {}
  return new Set([...fixed, 'Fn', ...forceSystemKeyCodes, ...forceSystemKey])
}

export const checkIsSystemKey = (store: AppStore, code: string) => store.isFnLayer && 系统按键(store).has(code)

/** Remaps are shown on the pages that set them, not under the travels of the magnetic page. */
const showsAssignments = (store: AppStore) => store.isFnLayer || store.current键盘设置页SubpageIndex !== 键.磁轴设置

export const shouldShowChangedStatus = (store: AppStore, code: string) =>
  showsAssignments(store) && (getIs改键(store, code) || (!store.isFnLayer && getIs高级键改键(store, code)))

export const shouldShowDisabledStatus = (store: AppStore, code: string) =>
  showsAssignments(store) && getIs禁用(store, code)

export const isForceSystemKey = (store: AppStore, code: string) =>
  store.getCurrentDevice()?.deviceType.other?.forceSystemKeyCodes?.includes(code) ?? false

export type KeyStatus =
  | 'invalid'
  | 'disabled'
  | 'changed'
  | 'systemKey'
  | 'selected_hovered'
  | 'selected'
  | 'hovered'
  | 'default'

/** How a key is marked, whatever its assignment. Keys that the keyboard lacks have no marks. */
export function markOf(store: AppStore, code: string): KeyStatus {
  const key = store.keyboardState.keys[code]
  if (!key) return 'invalid'
  if (key.isSelected) return key.isHover ? 'selected_hovered' : 'selected'
  return key.isHover ? 'hovered' : 'default'
}

/** How the keyboard view draws a key; the first state that applies. */
export function keyStatusOf(store: AppStore, code: string): KeyStatus {
  const isKnown = isKnownKeyCode(code) && code in store.keyboardState.keys
  if (!isKnown || (isForceSystemKey(store, code) && !store.isFnLayer)) return 'invalid'
  if (shouldShowDisabledStatus(store, code)) return 'disabled'
  if (shouldShowChangedStatus(store, code)) return 'changed'
  if (checkIsSystemKey(store, code)) return 'systemKey'
  return markOf(store, code)
}
