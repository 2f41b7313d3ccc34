import type { DesktopBridge } from '@/common/desktop-bridge'
import { stateChanged, tell, visibilitySubject } from '@/device/core/subjects'
import type { AppStore } from './app-store'
import { finishTyping, holdsUnsavedWork, isUnsaved, isUpgrading, untilSaved } from './unsaved'

function untilTaken(store: AppStore, milliseconds?: number): Promise<boolean> {
  // Out of sight wireless devices count as asleep, and would take nothing.
  if (document.hidden && isUnsaved(store)) visibilitySubject.next(true)
  return untilSaved(store, milliseconds)
}

/** Ends the application once its devices have taken what the user has set. It stays while one takes firmware. */
export async function leave(
  bridge: DesktopBridge,
  store: AppStore,
  how: 'exit-application' | 'relaunch-application' = 'exit-application',
  milliseconds?: number,
): Promise<void> {
  if (isUpgrading(store)) {
    tell('error', '正在写入固件，请等待完成后再退出')
    return bridge.invoke('stay-open')
  }
  // The keys would keep the last colours that the computer has sent.
  for (const { hostLight } of Object.values(store.deviceDic)) if (hostLight?.isDriven) hostLight.end(true)
  await untilTaken(store, milliseconds)
  await bridge.invoke(how)
}

/**
 * For whoever closes the program. What is neither saved nor written would end with it, also what a device that sleeps or
 * refuses has not taken in time: that is asked about first.
 */
export async function wantToLeave(bridge: DesktopBridge, store: AppStore): Promise<void> {
  finishTyping()
  if (isUpgrading(store) || (!holdsUnsavedWork(store) && (await untilTaken(store)))) return leave(bridge, store)
  store.isAskedToLeave = true
  stateChanged('at once')
  // Brings back a hidden window, and takes its time from nobody who thinks.
  return bridge.invoke('stay-open')
}

/** A light that follows the computer needs about as long to return. */
const LAST_CHANCE = 1000

/** For whoever was asked. Where only edits are left, their devices have had their time. */
export const leaveAnyway = (bridge: DesktopBridge, store: AppStore) =>
  leave(bridge, store, 'exit-application', holdsUnsavedWork(store) ? undefined : LAST_CHANCE)
