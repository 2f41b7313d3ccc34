import { sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import type { AppStore } from './app-store'
import { handleSwitchDevice } from './connection'

const isPicked = ({ pickedDevice }: AppStore, { deviceType }: DJ) =>
  pickedDevice?.interfaces.includes(deviceType.thid.device) ?? false

/** The one in view may stay; else one that is awake comes first, and a receiver last. */
const rankOf = (store: AppStore, device: DJ) =>
  device === store.getCurrentDevice() ? 0 : device.deviceType.type === 'dongle' ? 3 : device.isSleep ? 2 : 1

/** Turns to what the user has picked in the browser's chooser: at once, or as soon as it has told what it is. */
export function turnToPicked(store: AppStore, interfaces: readonly unknown[]): void {
  if (!interfaces.length) return
  store.pickedDevice = { interfaces, since: performance.now() }
  const [known] = store
    .getCurrentDeviceList()
    .filter(device => isPicked(store, device))
    .sort((a, b) => rankOf(store, a) - rankOf(store, b))
  if (known) handleSwitchDevice(store, sessionKeyOf(known.deviceType))
}

/** Whether the device that has come is the one that its user has picked, which is then no longer waited for. */
export function wasPicked(store: AppStore, device: DJ): boolean {
  const was = isPicked(store, device)
  if (was) store.pickedDevice = undefined
  return was
}

/**
 * Whether a device that seems to sleep may be on its cable, and in use. A browser hands the cable over only once it was
 * chosen.
 */
export const mayBeOnCable = (store: AppStore, { deviceType: { id, connect }, isSleep }: DJ) =>
  !store.isUseIotSDK &&
  isSleep &&
  connect !== 'usb' &&
  !store.getCurrentDeviceList().some(({ deviceType }) => deviceType.id === id && deviceType.connect === 'usb')
