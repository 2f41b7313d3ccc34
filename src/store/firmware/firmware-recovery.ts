import { getSupportDevById } from '@/device/catalog/device-catalog'
import { bootKindOf, isBootInterface, kindOf } from '@/device/catalog/hid-filters'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import type { FirmwareSupport, FirmwareUpgradeItem } from '@/device/core/firmware'
import { loadingFailure } from '@/device/core/loading-failure'
import { tell } from '@/device/core/subjects'
import { logged } from '@/common/logged'
import type { ShownText } from '@/languages/strings'
import type { AppStore } from '../app-store'
import { askForFirmware } from '../cloud/firmware-offer'
import type { FirmwareImages } from '../cloud/firmware-package'
import { beginRequest, offerUpgrade } from './firmware-check'
import { tellsModel } from './interrupted-upgrade'

export const isDeviceId = (text: string) => /^\d+$/.test(text) && Number(text) > 0

/** A boot loader takes any firmware, that of another kind of device too. The catalog need not know every model. */
function canBe(id: number, device: DeviceDescriptor): boolean {
  if (tellsModel(device)) return id === device.id
  const named = getSupportDevById(id)?.type
  return !named || named === kindOf(device)
}

/** Nobody can tell two boot loaders of a kind apart, and the wrong device would be ruined. */
const isBesideAnother = (store: AppStore, { deviceType }: DJ) =>
  store.getCurrentDeviceList().some(({ deviceType: other }) => {
    return other !== deviceType && other.isBoot && bootKindOf(other.filter) === bootKindOf(deviceType.filter)
  })

/** Fetches the firmware of the model that the user named for a device in its boot loader, and offers to write it. */
export async function startRecovery(store: AppStore, id: string): Promise<void> {
  const device = store.getCurrentDevice()
  if (!device.deviceType.isBoot) return
  const isLast = beginRequest()
  const found = await findImage(store, device, id)
  if (!isLast()) return
  if (typeof found === 'string') tell('error', found)
  else offerUpgrade(store, device, [found], Number(id))
}

/** A text says why there is none. */
async function findImage(store: AppStore, device: DJ, id: string): Promise<FirmwareUpgradeItem | ShownText> {
  if (isBesideAnother(store, device)) return '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备'
  const isPossible = isDeviceId(id) && canBe(Number(id), device.deviceType)
  const offer = isPossible ? await askForFirmware(Number(id)) : undefined
  if (!offer) return '未找到当前可升级的固件请检查ID'
  if (typeof offer === 'string') return offer
  const images = await offer.download()
  if (!images) return '固件下载失败或文件已损坏'
  const support = await device.session.firmwareOf(Number(id)).catch(logged())
  if (!support) return loadingFailure()
  return imageFor(device.deviceType, images, support) ?? '未找到当前可升级的固件'
}

/** A device's own interface leads to the boot loader of its radio. */
function imageFor(
  { filter }: DeviceDescriptor,
  images: FirmwareImages,
  support: FirmwareSupport,
): FirmwareUpgradeItem | undefined {
  const method = isBootInterface(filter) ? 'usb' : 'rf'
  const file = images[method]
  return file && method in support ? { method, file } : undefined
}
