import { getSupportDevById } from '@/device/catalog/device-catalog'
import type { CatalogDeviceType } from '@/device/core/catalog-types'
import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import { getString, joined, type TextKey } from '@/languages/strings'
import type { AppStore } from './app-store'

const kinds: Record<CatalogDeviceType, TextKey> = {
  keyboard: '键盘',
  mouse: '鼠标',
  dongle: '接收器',
  audio: '音频设备',
}

/** What the catalog calls devices of which it knows only the kind. Works are saved under these names. */
const plainNames = ['', '万能驱', 'commonDongle', 'DgCh585', 'MsPan10808k']

/** A model by its id, whether one is there or not. */
export function modelNameOf(id: number): string {
  const model = getSupportDevById(id)
  const name = model && (plainNames.includes(model.displayName) ? getString(kinds[model.type]) : model.displayName)
  return name ? joined(name, ' ', `(ID ${id})`) : `ID ${id}`
}

function kindOf({ isBoot, displayName, type }: DeviceDescriptor): TextKey | undefined {
  if (isBoot) return '待恢复的设备'
  return plainNames.includes(displayName) ? kinds[type] : undefined
}

/** What its user calls a device while there is no other like it. */
const plainNameOf = (device: DeviceDescriptor): string => {
  const kind = kindOf(device)
  return kind ? getString(kind) : device.displayName
}

/** One that has a name and is reached by cable and by radio is the same device, which its icons tell apart. */
const areAlike = (one: DeviceDescriptor, other: DeviceDescriptor) =>
  plainNameOf(one) === plainNameOf(other) && (kindOf(one) !== undefined || one.connect === other.connect)

const placeOf = ({ deviceType }: DJ) => Object.keys(kinds).indexOf(deviceType.type)

/**
 * The connected devices by kind, model and address. Which one is found first differs from start to start, and whoever has
 * two mice would find their numbers exchanged.
 */
export const devicesInOrder = (store: AppStore): DJ[] =>
  store
    .getCurrentDeviceList()
    .toSorted(
      (a, b) =>
        placeOf(a) - placeOf(b) ||
        a.deviceType.id - b.deviceType.id ||
        sessionKeyOf(a.deviceType).localeCompare(sessionKeyOf(b.deviceType)),
    )

/** What a device's user calls it: its product's name or else its kind, numbered where there are several. */
export function deviceNameOf(store: AppStore, device: DeviceDescriptor): string {
  const name = plainNameOf(device)
  const alike = devicesInOrder(store).filter(({ deviceType }) => areAlike(deviceType, device))
  const place = alike.findIndex(({ deviceType }) => sessionKeyOf(deviceType) === sessionKeyOf(device))
  return alike.length > 1 && place >= 0 ? joined(name, ' ', place + 1) : name
}
