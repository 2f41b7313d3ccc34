import { clamp } from '@/common/clamp'
import type { AppStore } from '../app-store'
import {
  getIsTravelAndDeadZoneDisabled,
  isSupportTopDeadZone,
  roundTravel,
  showSelectedTravel,
  travelRanges,
  设置RT,
  设置rt抬起,
  设置rt按下,
  设置抬起,
  设置按下,
  设置死区,
  设置顶部死区,
} from './travel'

const limit = (store: AppStore, value: number, { min, max }: { min: number; max: number }) =>
  roundTravel(store, clamp(value, min, max))

/** The travels for which the shown key's bottom dead zone leaves room. */
export function travelsAboveDeadZone(store: AppStore) {
  const { travel } = travelRanges(store)
  return { ...travel, max: Math.max(travel.min, travel.max - store.state_行程设置.死区) }
}

const limitTravel = (store: AppStore, value: number) => limit(store, value, travelsAboveDeadZone(store))
const limitSensitivity = (store: AppStore, value: number) => limit(store, value, travelRanges(store).sensitivity)

export function changePress(store: AppStore, value: number): void {
  const page = store.state_行程设置
  page.按下行程 = limitTravel(store, value)
  if (page.autoSaveMode) 设置按下(store, page.按下行程)
  // With rapid trigger the release travel has no effect and stays for the time after it.
  if (!page.RT开启 && !page.is单独设置按下抬起行程_非RT) changeRelease(store, value)
}

export function changeRelease(store: AppStore, value: number): void {
  const page = store.state_行程设置
  page.抬起键程 = limitTravel(store, value)
  if (page.autoSaveMode) 设置抬起(store, page.抬起键程)
}

/** Keys release where they actuate, or at a point of their own. */
export function setSeparateRelease(store: AppStore, on: boolean): void {
  store.state_行程设置.is单独设置按下抬起行程_非RT = on
  if (!on) changeRelease(store, store.state_行程设置.按下行程)
}

export function setIs全程连续快速触发RT(store: AppStore, on: boolean): void {
  store.state_行程设置.RT开启 = on
  if (!store.state_行程设置.autoSaveMode) return
  设置RT(store, on)
  showSelectedTravel(store)
}

export function changeRtPress(store: AppStore, value: number): void {
  const page = store.state_行程设置
  page.RT按下_当前值 = limitSensitivity(store, value)
  if (page.autoSaveMode) 设置rt按下(store, page.RT按下_当前值)
  if (!page.is单独设置按下抬起行程_RT) changeRtRelease(store, value)
}

export function changeRtRelease(store: AppStore, value: number): void {
  const page = store.state_行程设置
  page.RT抬起_当前值 = limitSensitivity(store, value)
  if (page.autoSaveMode) 设置rt抬起(store, page.RT抬起_当前值)
}

/** One sensitivity for both directions, or one for each. */
export function setIs单独设置RT按键再次按下触发和松开重置行程(store: AppStore, on: boolean): void {
  store.state_行程设置.is单独设置按下抬起行程_RT = on
  if (!on) changeRtRelease(store, store.state_行程设置.RT按下_当前值)
}

/** The page's save button, for pages that don't save each change at once. */
export function saveTravelPage(store: AppStore): void {
  const page = { ...store.state_行程设置 }
  // Advanced keys that are selected alone have none of these, and would become plain ones.
  const hasTravels = !getIsTravelAndDeadZoneDisabled(store)
  if (hasTravels) {
    设置按下(store, page.按下行程)
    设置抬起(store, page.抬起键程)
  }
  设置RT(store, page.RT开启)
  if (hasTravels) {
    设置死区(store, page.死区)
    if (isSupportTopDeadZone(store)) 设置顶部死区(store, page.topDeadZone)
  }
  if (!page.RT开启) return
  设置rt按下(store, page.RT按下_当前值)
  设置rt抬起(store, page.RT抬起_当前值)
}
