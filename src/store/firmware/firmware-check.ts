import { setFields } from '@/common/set-fields'
import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import { isDesktopEdition } from '@/common/edition'
import type { FirmwareSupport, FirmwareUpgradeItem, UpgradeMethod } from '@/device/core/firmware'
import { messageSubject, stateChanged, type UserMessage } from '@/device/core/subjects'
import { isVersionNewer, versions } from '@/common/versions'
import { until } from '@/common/waiting'
import type { ShownText } from '@/languages/strings'
import type { AppStore } from '../app-store'
import { askForFirmware } from '../cloud/firmware-offer'
import type { FirmwareImages } from '../cloud/firmware-package'
import { isUpgradeInterrupted } from './interrupted-upgrade'

/** How the server's version text names the parts beside the main chip. It names others, too, which can't be written. */
const markers: Partial<Record<UpgradeMethod, string>> = {
  rf: 'rfv',
  oled: 'oledv',
  flash: 'flashv',
}

/** Receivers that count their versions in plain decimals have passed this one. */
const LAST_HEXADECIMAL = 200

const error = (message: ShownText): UserMessage => ({ type: 'error', message })
const upToDate: UserMessage = { type: 'info', message: '当前设备固件为最新无需升级' }
const outOfReach: UserMessage = { type: 'info', message: '此设备有新固件，但本程序无法写入' }

let requests = 0

/** Answers whether nobody has asked for firmware since: only the last request counts, for whatever device. */
export function beginRequest(): () => boolean {
  const own = ++requests
  return () => own === requests
}

const isInView = (store: AppStore, device: DJ) => store.getCurrentDevice() === device && device.isOnline

/** Before that nobody knows what it runs. Reading ends by itself, also when the device is pulled out. */
const untilRead = (store: AppStore, { deviceType }: DJ) =>
  until(() => !store.初始化设备列表.has(sessionKeyOf(deviceType)), Infinity)

/** Looks for newer firmware for the current device, and offers it to the user or tells why there is none. */
export async function checkFirmwareUpdate(store: AppStore): Promise<void> {
  const device = store.getCurrentDevice()
  const isLast = beginRequest()
  await untilRead(store, device)
  if (!isInView(store, device)) return
  const found = await findUpgrades(device)
  if (!isLast()) return
  if (Array.isArray(found)) offerUpgrade(store, device, found)
  else messageSubject.next(found)
}

async function findUpgrades({ deviceType, session }: DJ): Promise<FirmwareUpgradeItem[] | UserMessage> {
  if (deviceType.connect !== 'usb') return error('升级模式只能在有线模式下进行')
  if (!deviceType.id) return error('获取不到版本')
  const offer = await askForFirmware(deviceType.id)
  if (!offer) return upToDate
  if (typeof offer === 'string') return error(offer)
  if (isDesktopEdition && isVersionNewer(offer.lowestAppVersion, versions.APPVersion)) return error('当前固件版本过低')
  const images = await offer.download()
  if (!images?.usb) return error('固件下载失败或文件已损坏')
  const writable = writableImages(images, await session.firmwareOf(deviceType.id))
  const upgrades = newerImages(offer.versions, writable, deviceType, mayLackFirmware(deviceType))
  if (!upgrades) {
    silentDevices.set(deviceType.id, deviceType)
    return error('设备版本读取异常')
  }
  if (upgrades.length) return upgrades
  const newer = newerImages(offer.versions, images, deviceType, true)
  // The server may also have images for parts that the device lacks.
  return newer?.some(({ method }) => deviceType.version[method]) ? outOfReach : upToDate
}

const writableImages = (images: FirmwareImages, support: FirmwareSupport): FirmwareImages =>
  Object.fromEntries(Object.entries(images).filter(([method]) => method in support))

/** Devices that did not tell the versions of all their parts, by their model. */
const silentDevices = new Map<number, DeviceDescriptor>()

/** A question that went wrong once is answered after the device was plugged in anew. A part without firmware stays silent. */
const mayLackFirmware = (device: DeviceDescriptor) =>
  isUpgradeInterrupted(device.id) || (silentDevices.get(device.id) ?? device) !== device

/** The images that are newer than what the device runs; nothing when it did not tell what it runs, but should. */
export function newerImages(
  parts: string[],
  images: FirmwareImages,
  device: Pick<DeviceDescriptor, 'type' | 'version'>,
  mayBeSilent = false,
): FirmwareUpgradeItem[] | undefined {
  const methods = Object.keys(markers) as UpgradeMethod[]
  const offered = parts.flatMap((part, i) => {
    const named = i === 0 ? (['usb'] as const) : methods.filter(method => part.includes(markers[method]!))
    return named.flatMap(method => {
      const file = images[method]
      return file ? { method, file, version: versionIn(part, method, device) } : []
    })
  })
  if (!mayBeSilent && offered.some(({ method }) => !device.version[method])) return undefined
  return offered.filter(({ method, version }) => version > (device.version[method] ?? 0))
}

function versionIn(part: string, method: UpgradeMethod, { type, version }: Pick<DeviceDescriptor, 'type' | 'version'>) {
  const isCountedOn = Math.max(version.usb ?? 0, version.rf ?? 0) > LAST_HEXADECIMAL
  const isDecimal = type === 'dongle' && isCountedOn && (method === 'usb' || method === 'rf')
  return parseInt(part.replace(/\D/g, ''), isDecimal ? 10 : 16)
}

/** Asks whether to write the images, unless another device is in view by now, or another upgrade. */
export function offerUpgrade(
  store: AppStore,
  device: DJ,
  items: FirmwareUpgradeItem[],
  modelId = device.deviceType.id,
): void {
  if (!isInView(store, device) || store.deviceToUpgrade) return
  setFields(device.设备升级, { 需要升级的列表: items, modelId })
  stateChanged()
}

const inHexadecimal = (name: string, version?: number) => (version ? [name + version.toString(16)] : [])

function radioText({ type, version: { rf } }: DeviceDescriptor): string[] {
  if (type === 'keyboard') return inHexadecimal('KeyboardV', rf)
  if (type === 'mouse') return inHexadecimal('MouseV', rf)
  return type === 'dongle' && rf ? [`DongleV${rf}`] : []
}

/** A device's id and the versions that it runs, in one line. */
export function firmwareVersionText(device: DeviceDescriptor): string {
  const { usb, mled, oled, nordic } = device.version
  const parts = [
    `ID${device.id}`,
    ...inHexadecimal('V', usb),
    ...radioText(device),
    ...inHexadecimal('MLEDV', mled),
    ...inHexadecimal('OLEDV', oled),
    ...inHexadecimal('NordicV', nordic),
  ]
  return parts.join('_').toUpperCase()
}
