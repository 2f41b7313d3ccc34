import { isDesktopEdition } from '@/common/edition'
import { logged } from '@/common/logged'
import { until } from '@/common/waiting'
import { stateChanged } from '@/device/core/subjects'
import { HidDeviceManager } from '@/device/link/device-manager'
import { IotManagerController } from '@/services/iot-manager-controller'
import { appStore } from '@/store/app-store'
import { handleAutoConnectDevice } from '@/store/connection'
import { promptForOldServices } from '@/store/iot-prompt'
import { expectedManagerVersion, installedManagerVersion } from './iot-version'
import { untilServicesAnswer, watchServices } from './service-watch'

export const connectDevices = () =>
  handleAutoConnectDevice(appStore, {
    devices: HidDeviceManager.getInstance(),
    services: IotManagerController.getInstance(),
    waitForServices: isDesktopEdition,
  })

/** Closes every interface and stream: a browser opens six connections to the services, for all its tabs together. */
function endConnections(): void {
  HidDeviceManager.getInstance().disconnect()
  IotManagerController.getInstance().release()
  appStore.isOpenedIot = 'failed'
}

/** Milliseconds in which a device that is there has been found. */
const PATIENCE = 10_000

/** Macros also lie among the works: from there they come back to a browser that was told to forget everything. */
async function syncMacros(): Promise<void> {
  // Works carry the device that they were made with.
  await until(() => appStore.getCurrentDevice().isOnline, PATIENCE)
  const { syncIotDbMacrosToLocalStorage } = await import('@/store/macros/macro-works')
  await syncIotDbMacrosToLocalStorage(appStore)
}

/** Looks for devices until the turn is over, by the way that the user or the edition chose. */
export async function startConnections(turn: AbortSignal): Promise<void> {
  const services = IotManagerController.getInstance()
  appStore.isUseIotSDK = await HidDeviceManager.getInstance().getIOTSwitch()
  appStore.mayUseBrowser = HidDeviceManager.getInstance().mayUseBrowser
  if (turn.aborted) return
  turn.addEventListener('abort', endConnections)
  stateChanged()
  watchServices(services, connectDevices, turn)
  await connectDevices()
  if (!appStore.isUseIotSDK) return
  while (appStore.isOpenedIot !== 'success') {
    await untilServicesAnswer(services, turn)
    if (turn.aborted) return
    await connectDevices()
  }
  syncMacros().catch(logged())
  if (isDesktopEdition) return
  promptForOldServices(appStore, (await installedManagerVersion()) ?? '', expectedManagerVersion())
  stateChanged()
}
