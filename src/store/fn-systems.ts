import type { FnSystem } from '@/device/core/catalog-types'
import type { AppStore } from './app-store'

/** A keyboard can also be set to a system that it has no Fn layers for. */
export type HostSystem = FnSystem | 'android'

const layersOf = (store: AppStore): Partial<Record<HostSystem, number>> =>
  store.getCurrentDevice()?.deviceType.fnSysLayer ?? {}

export const currentSystem = (store: AppStore): HostSystem => store.getCurrentDevice()?.KB改键设置.当前Fn系统 ?? 'win'

export const totalFnLayers = (store: AppStore): number => layersOf(store)[currentSystem(store)] ?? 0

/** The systems that have Fn layers on the keyboard. */
export const fnSystemsOf = (store: AppStore): FnSystem[] =>
  (['win', 'mac', 'ios'] as const).filter(system => layersOf(store)[system])

/** Shows the Fn layers of another system, and makes the keyboard use them: both are one option to it. */
export function setFnSystem(store: AppStore, system: FnSystem): void {
  const keys = store.getCurrentDevice()?.KB改键设置
  if (!keys) return
  keys.当前Fn系统 = system
  if (keys.当前Fn按键层 >= totalFnLayers(store)) keys.当前Fn按键层 = 0
}
