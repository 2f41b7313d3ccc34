import type { AppStore } from '../app-store'
import { swapPartners } from './key-status'

/** Whether W, A, S and D can change places with the arrow keys: the keyboard must have all eight. */
export const isSupportQuickKeybindings = (store: AppStore) =>
  Object.keys(swapPartners).every(code => store.keyCodes.includes(code))

export const getWASDSwap = (store: AppStore) => store.getCurrentDevice().磁轴.WASDSwap

export function setWASDSwap(store: AppStore, isSwapped: boolean): void {
  const device = store.getCurrentDevice()
  if (device.isOnline) device.磁轴.WASDSwap = isSwapped
}
