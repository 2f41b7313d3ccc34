import type { DJ } from '@/device/core/device-state-model'
import { until } from '@/common/waiting'
import type { AppStore } from './app-store'

/** No device may hold up whoever waits for its edits any longer. */
const LONGEST_WAIT = 5000

const isSaving = (device: DJ) => device.isOnline && device.session.isUnsaved()

/** A field takes what was typed once it loses the focus. Whoever closes the page by a key, or by its tab, leaves it there. */
export function finishTyping(): void {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
}

/** Whether something that the user has set is still on its way to a device. */
export const isUnsaved = (store: AppStore) => Object.values(store.deviceDic).some(isSaving)

/** Editors whose work ends with the page tell here whether some of it is neither saved nor written. */
export const unsavedWork = new Set<(store: AppStore) => boolean>()

/** So does a light effect that is being made or saved. */
const isAtEffect = ({ state_aiLightEffect: { status, isSaving } }: AppStore) => status === 'loading' || isSaving

export const holdsUnsavedWork = (store: AppStore) => isAtEffect(store) || [...unsavedWork].some(isHeld => isHeld(store))

/** Pages on which a function is picked for something tell here whether one is that was not applied. */
export const openPicks = new Set<(store: AppStore) => boolean>()

/** For a moment a page still says that an upgrade went well: by then the device runs the new firmware. */
const takesFirmware = ({ 设备升级: { 升级事件, 升级查找设备中, state } }: DJ) =>
  升级事件 === 'start_开始调用' || ((升级事件 === 'ing_调用中' || 升级查找设备中) && state.progress < 1)

/** Whether a device is in the middle of a firmware upgrade, or about to begin. */
export const isUpgrading = (store: AppStore) => Object.values(store.deviceDic).some(takesFirmware)

const isTakingFiles = ({ isOnline, 设备升级, 屏幕设置, 灯效编辑 }: DJ) =>
  isOnline &&
  [设备升级.升级事件, 屏幕设置.写入事件, 屏幕设置.清除屏幕事件, 灯效编辑.写入动态灯效, 灯效编辑.写入自定义层].some(
    state => state !== 'none_调用结束',
  )

/**
 * Whether firmware or pictures are written, or are about to be: cut off, they leave a device of no use. A screen that is
 * being emptied loses what another page writes.
 */
export const isWriting = (store: AppStore) => Object.values(store.deviceDic).some(isTakingFiles)

/** For whatever ends or hands over the page: waits until the devices have taken everything. False after 5 s. */
export function untilSaved(store: AppStore, milliseconds = LONGEST_WAIT): Promise<boolean> {
  for (const device of Object.values(store.deviceDic))
    if (isSaving(device)) void device.session.saveWithin(milliseconds)
  return until(() => !isUnsaved(store), milliseconds)
}
