import { getIs高级键改键 } from './advanced-bindings'
import type { AppStore } from '../app-store'
import { hasFnFunction } from './fn-functions'
import { codeOf, configOf } from './key-layers'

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
  !store.isFnLayer && Boolean(store.getCurrentDevice().磁轴.WASDSwap) && code in swapPartners

const isRemapped = (store: AppStore, code: string) => remaps.includes(configOf(store, code)?.type ?? '')

export const getIs改键 = (store: AppStore, code: string) => getIsSwapKey(store, code) || isRemapped(store, code)

export const getIs禁用 = (store: AppStore, code: string) =>
  Boolean(store.getCurrentDevice().isOnline) && configOf(store, code)?.type === 'forbidden'

/** Whether the key was remapped or disabled. The swap of W, A, S and D is none of its own. */
export const hasOwnAction = (store: AppStore, code: string) => isRemapped(store, code) || getIs禁用(store, code)

/** Keys that cannot be remapped on the Fn layer. */
export function 系统按键(store: AppStore): Set<string> {
  const device = store.getCurrentDevice()
  const fixed = device.KB改键设置.所有Fn改键信息
    .flatMap(entry => entry.configs)
    .filter(config => config.type === 'ConfigUnknown')
    .flatMap(config => codeOf(config) ?? [])
  const { forceSystemKeyCodes = [], forceSystemKey = [] } = device.deviceType.other ?? {}
  return new Set([...fixed, 'Fn', ...forceSystemKeyCodes, ...forceSystemKey])
}

export const checkIsSystemKey = (store: AppStore, code: string) => store.isFnLayer && 系统按键(store).has(code)

export const shouldShowChangedStatus = (store: AppStore, code: string) =>
  getIs改键(store, code) || (!store.isFnLayer && getIs高级键改键(store, code))

/** On the Fn layer most keys never did anything, which needs no mark. */
export const shouldShowDisabledStatus = (store: AppStore, code: string) =>
  getIs禁用(store, code) && (!store.isFnLayer || hasFnFunction(store, code))

export const isForceSystemKey = (store: AppStore, code: string) =>
  store.getCurrentDevice().deviceType.other?.forceSystemKeyCodes?.includes(code) ?? false

/** What lies over a key because of its assignment. */
export type AssignmentStatus = 'invalid' | 'disabled' | 'changed' | 'systemKey'

export type KeyStatus = AssignmentStatus | 'selected_hovered' | 'selected' | 'hovered' | 'default'

/** How a key is marked, whatever its assignment. Keys that the keyboard lacks have no marks. */
export function markOf(store: AppStore, code: string): KeyStatus {
  const key = store.keyboardState.keys[code]
  if (!key) return 'invalid'
  if (key.isSelected) return key.isHover ? 'selected_hovered' : 'selected'
  return key.isHover ? 'hovered' : 'default'
}

/** The first that applies; nothing for a key that does what it says. */
export function assignmentStatusOf(store: AppStore, code: string): AssignmentStatus | undefined {
  if (isForceSystemKey(store, code) && !store.isFnLayer) return 'invalid'
  if (shouldShowDisabledStatus(store, code)) return 'disabled'
  if (shouldShowChangedStatus(store, code)) return 'changed'
  return checkIsSystemKey(store, code) ? 'systemKey' : undefined
}
