import { type FnSystem, fnSystems } from '@/device/core/catalog-types'
import type { AppStore } from '../app-store'
import { reset_键盘状态_UI层 } from './selection'

/** A keyboard can also be set to a system that it has no Fn layers for. */
export type HostSystem = FnSystem | 'android'

const layersOf = (store: AppStore): Partial<Record<HostSystem, number>> =>
  store.getCurrentDevice().deviceType.fnSysLayer ?? {}

export const currentSystem = (store: AppStore): HostSystem => store.getCurrentDevice().KB改键设置.当前Fn系统

export const totalFnLayers = (store: AppStore): number => layersOf(store)[currentSystem(store)] ?? 0

/** Until the layers of a chosen system are read, those of the last one are shown: an edit would go to them. */
export function isFnLayerReady(store: AppStore): boolean {
  const { KB改键设置: keys, areKeysOpen } = store.getCurrentDevice()
  return totalFnLayers(store) > 0 && keys.显示Fn系统 === keys.当前Fn系统 && areKeysOpen
}

/** The systems that have Fn layers on the keyboard. */
export const fnSystemsOf = (store: AppStore): FnSystem[] => fnSystems.filter(system => layersOf(store)[system])

/** Shows the Fn layers of another system, and makes the keyboard use them: both are one option to it. */
export function setFnSystem(store: AppStore, system: FnSystem): void {
  const keys = store.getCurrentDevice().KB改键设置
  reset_键盘状态_UI层(store)
  keys.当前Fn系统 = system
  if (keys.当前Fn按键层 >= totalFnLayers(store)) keys.当前Fn按键层 = 0
}
