import { setFields } from '@/common/set-fields'
import type { DeviceProtocol, MagneticMouseProtocol } from '@/device/core/device-protocol'
import { vendorEventSubject } from '@/device/core/subjects'
import { sleep } from '@/common/waiting'
import type { AppStore } from '@/store/app-store'
import { FirmwareUpgradeTask } from './firmware-upgrade-task'
import type { DeviceSession } from './sync-task'

const TRIES = 3
/** For one that still refuses to say what it is: its user would have to plug it in again. */
const MOST_TRIES = 8
const PAUSE = 1000
const REST = 100

const TEST_VERSION = 665

/**
 * A report that fails in a device's first moments is no reason to send its user to the cable. False when the device
 * keeps refusing to say what it is.
 */
export async function readPatiently(session: DeviceSession, store: AppStore): Promise<boolean> {
  for (let tries = 1; ; tries++) {
    const isIdentified = await identify(session, store)
    if (isIdentified && (await readTasks(session, store))) return true
    if (tries >= (isIdentified ? TRIES : MOST_TRIES)) return isIdentified
    await sleep(PAUSE)
  }
}

/** False when the device refused one of the questions. */
async function identify(session: DeviceSession, store: AppStore): Promise<boolean> {
  const { dev, tasks } = session
  const { deviceType } = dev
  const before = dev.refusals
  deviceType.isBoot = await dev.getDeviceIsBoot()
  // A boot loader knows no settings, and takes what it does not know for firmware.
  if (deviceType.isBoot) session.tasks = tasks.filter(task => task instanceof FirmwareUpgradeTask)
  else if (dev.refusals === before) {
    dev.forceStopLoopCheckStatus()
    await readVersions(dev, store)
  }
  return dev.refusals === before
}

/** Only one device behind a receiver is asked at a time, and its user waits for the one in view. */
function mustWait({ record }: DeviceSession, store: AppStore): boolean {
  const current = store.getCurrentDevice()
  const isNear = current !== record && current.deviceType.devAddr === record.deviceType.devAddr
  return isNear && !current.isSleep && store.初始化设备列表.has(store.getCurrentDeviceIdAddr())
}

/** False when something was refused that no later pass asks for. */
async function readTasks(session: DeviceSession, store: AppStore): Promise<boolean> {
  const { dev, tasks } = session
  if (dev.deviceType.isBoot) return true
  for (const { ___vendorSubscribe } of tasks) {
    if (___vendorSubscribe) vendorEventSubject.subscribe(___vendorSubscribe)
  }
  let isRead = true
  for (const task of tasks) {
    while (mustWait(session, store)) await sleep(REST)
    const before = dev.refusals
    await task.writeToAppState?.()
    isRead &&= !task.readsOnce || dev.refusals === before
  }
  dev.forceStartLoopCheckStatus()
  return isRead
}

/** By radio an answer gets lost, and what hangs on it would be missing until the device is connected anew. */
const askTwice = async <T>(ask: () => Promise<T>) => (await ask()) ?? ask()

async function readVersions(dev: DeviceProtocol, store: AppStore): Promise<void> {
  const { isUsingFirmwareUpgradeTestDeviceId, firmwareUpgradeTestDeviceId } = store
  const { deviceType } = dev
  const isTest = isUsingFirmwareUpgradeTestDeviceId && firmwareUpgradeTestDeviceId === deviceType.id
  const isKeyboard = dev.type === 'keyboard' && deviceType.type === 'keyboard'
  if (isKeyboard) {
    deviceType.supportsLightSync = deviceType.other?.supportsLightSync !== false && (await dev.supportsLightSync())
  }
  deviceType.version.usb = isTest ? TEST_VERSION : await askTwice(() => dev.getUSBVersion())
  const abilities = await askTwice(async () => (dev as Partial<MagneticMouseProtocol>).getMouseFeatureSupport?.())
  setFields(deviceType, abilities ?? {})
  deviceType.version.rf = isTest ? TEST_VERSION : await askTwice(() => dev.getRFVersion())
  deviceType.version.mled = await dev.getMledVersion()
  const screen = await dev.getOledVersion()
  if (screen) {
    deviceType.version.oled = screen.oledVersion || undefined
    deviceType.version.flash = screen.flashVersion || undefined
  }
  if (isKeyboard && deviceType.connect === '24g') {
    deviceType.dongleVersion = { usb: await dev.getDongleUSBVersion(), rf: await dev.getDongleRFVersion() }
  }
}
