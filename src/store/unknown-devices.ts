import { getLocalStorage, removeLocalStorage, setLocalStorage } from '@/common/storage'
import { DeviceErrorCode, stateChanged } from '@/device/core/subjects'
import type { AppStore } from './app-store'
import { tellUnlessKept } from './unkept'

const TURNED_OFF = 'deviceCompatPromptOff'

/** Newer devices work in a newer web edition, to which an edition may lead. */
export const leadsUnknownDevices = (store: AppStore) => Boolean(store.companyConfig.newWebEditionUrl)

export const isCompatPromptOn = () => getLocalStorage(TURNED_OFF) === null

export function turnCompatPrompt(on: boolean): void {
  if (on) removeLocalStorage(TURNED_OFF)
  else tellUnlessKept(setLocalStorage(TURNED_OFF, 'true'))
}

/** Whether a prompt takes the place of this error. */
export function promptForUnknownDevice(store: AppStore, errorCode: DeviceErrorCode): boolean {
  if (errorCode !== DeviceErrorCode.DEVICE_NOT_SUPPORTED || !leadsUnknownDevices(store)) return false
  store.showDeviceCompatPrompt = isCompatPromptOn()
  stateChanged()
  return true
}
