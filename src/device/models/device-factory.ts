/*
 * Turns a device descriptor into the object that drives the device. The descriptor leads to a
 * model, the model names its family, and the family's loader imports the class, which is then
 * constructed with both. Boot loader families reuse the class of the normal device, wrapped so
 * that a few questions get fixed answers. firmwareOf goes the same way once more to ask another
 * model's class for its images, with an object that lives just for that question.
 */
import { getSupportDevById } from '@/device/catalog/device-catalog'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { DeviceModel } from '@/device/core/device-model'
import type { DeviceProtocol } from '@/device/core/device-protocol'
import type { FirmwareSupport } from '@/device/core/firmware'

/**
 * The constructor shape that createDeviceObject relies on: descriptor first, then model.
 */
type FamilyClass = new (deviceType: DeviceDescriptor, model: DeviceModel) => DeviceProtocol

type FamilyLoader = () => Promise<FamilyClass>

const magneticKeyboard: FamilyLoader = async () =>
  (await import('@/device/families/magnetic-keyboard')).MagneticKeyboardProtocol
/**
 * Hands out the whole module, from which several rows of the table pick their class. Repeated
 * imports of the same path give the same module, so it is evaluated once.
 */
const magneticVariants = () => import('@/device/families/magnetic-keyboard-variants')
const ycKeyboard: FamilyLoader = async () => (await import('@/device/families/yc-keyboard-base')).CommonKbYcBase
const yc500Keyboards = () => import('@/device/families/yc500-keyboard')
const ch585Mouse: FamilyLoader = async () => (await import('@/device/families/ch585-mouse')).CommonMSCH585
const receivers = () => import('@/device/families/receiver')
const pan1080Mice = () => import('@/device/families/pan1080-mouse')

/** A device that waits in its boot loader has no versions and no settings; it can only be upgraded. */
const inBootLoader =
  (load: FamilyLoader): FamilyLoader =>
  async () =>
    class extends (await load()) {
      /**
       * Answered without a question to the device, as are both versions below.
       */
      override async getDeviceIsBoot() {
        return true
      }
      override async getUSBVersion() {
        return 0
      }
      override async getRFVersion() {
        return 0
      }
    }

/** Where each family's class is; it is fetched with the first device that needs it. */
const families: Record<DeviceModel['family'], FamilyLoader> = {
  MagneticKeyboardProtocol: magneticKeyboard,
  ColourCodeKeyboardProtocol: magneticKeyboard,
  // The import sits inside the arrow function, so building the table loads no family; it starts
  // when createDeviceObject calls the row.
  WangBaResetKeyboardProtocol: async () => (await magneticVariants()).WangBaResetKeyboardProtocol,
  PrecisionMagneticKeyboardProtocol: async () => (await magneticVariants()).PrecisionMagneticKeyboardProtocol,
  Kv6602KeyboardProtocol: async () => (await magneticVariants()).Kv6602KeyboardProtocol,
  Kv6609KeyboardProtocol: async () => (await magneticVariants()).Kv6609KeyboardProtocol,
  Pan1086KeyboardProtocol: async () => (await magneticVariants()).Pan1086KeyboardProtocol,
  Yc3121V300KeyboardProtocol: async () => (await magneticVariants()).Yc3121V300KeyboardProtocol,
  Yc3121V300WangBaResetKeyboardProtocol: async () => (await magneticVariants()).Yc3121V300WangBaResetKeyboardProtocol,
  Yc3123KeyboardProtocol: async () => (await magneticVariants()).Yc3123KeyboardProtocol,
  CommonKbYcBase: ycKeyboard,
  CommonKbYc500: async () => (await yc500Keyboards()).CommonKbYc500,
  Yc3121Hall8kKeyboardProtocol: async () => (await yc500Keyboards()).Yc3121Hall8kKeyboardProtocol,
  YzwHelp: inBootLoader(ycKeyboard),
  CommonMSCH585: ch585Mouse,
  CommonMsNRF54L: async () => (await import('@/device/families/nrf54l-mouse')).CommonMsNRF54L,
  CommonMsPan1080: async () => (await pan1080Mice()).CommonMsPan1080,
  CommonMs8KPan1080: async () => (await pan1080Mice()).CommonMs8KPan1080,
  WangBaResetMouseProtocol: async () => (await pan1080Mice()).WangBaResetMouseProtocol,
  CommonDongle: async () => (await receivers()).CommonDongle,
  CommonDgCh585: async () => (await receivers()).CommonDgCh585,
  commonAudio: async () => (await import('@/device/families/audio')).commonAudio,
  Donglehelp: inBootLoader(async () => (await receivers()).CommonDongle),
  DongleCh585help: inBootLoader(async () => (await receivers()).CommonDgCh585),
  MouseCh585help: inBootLoader(ch585Mouse),
  Mousehelp: inBootLoader(async () => (await pan1080Mice()).CommonMsPan1080),
  Mouse8khelp: inBootLoader(async () => (await pan1080Mice()).CommonMs8KPan1080),
  Kv5088Help: inBootLoader(magneticKeyboard),
  Kv6609Help: inBootLoader(async () => (await magneticVariants()).Kv6609KeyboardProtocol),
  KV5088_YC3121Help: inBootLoader(async () => (await magneticVariants()).Yc3121V300KeyboardProtocol),
  KV6602Help: inBootLoader(async () => (await magneticVariants()).Kv6602KeyboardProtocol),
  HelpYc3123: inBootLoader(async () => (await magneticVariants()).Yc3123KeyboardProtocol),
  Pan108KBRFHelp: inBootLoader(async () => (await magneticVariants()).Pan1086KeyboardProtocol),
}

/** Makes the object that drives a device; nothing for a model that this program does not have. */
export async function createDeviceObject(deviceType: DeviceDescriptor): Promise<DeviceProtocol | undefined> {
  // An unknown model gives undefined here, and the && below then returns it without loading a
  // family class.
  const model = await (await import('./model-files')).modelOf(deviceType)
  return model && new (await families[model.family]())(deviceType, model)
}

/**
 * Which images a device takes when it is of the given model, and where each is cut. Boot loaders are shared by models that
 * cut theirs at different places, so the model's own class says it there, unless this program has none.
 */
export async function firmwareOf(
  { deviceType, firmware = {} }: DeviceProtocol,
  modelId: number,
): Promise<FirmwareSupport> {
  // Outside the boot loader this is false, so the device's own firmware is the answer and the
  // catalog is not searched.
  const entry = deviceType.isBoot && getSupportDevById(modelId)
  // The catalog row is spread last, so its name and other fields replace those of the boot loader,
  // while fields that only the descriptor has stay. The object made from this is therefore of the
  // class of the wanted model.
  const named = entry && (await createDeviceObject({ ...deviceType, ...entry }))
  // Reached with nothing for a device outside its boot loader, a model id that the catalog lacks,
  // or a row without a model; a device without firmware of its own then yields {}.
  if (!named) return firmware
  // The object was made only to be asked, so it is ended before its firmware is handed on.
  named.destory()
  return named.firmware ?? {}
}
