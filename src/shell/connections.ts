import { isDesktopEdition } from '@/common/edition'
import { logged } from '@/common/logged'
import { stateChanged } from '@/device/core/subjects'
import { HidDeviceManager } from '@/device/link/device-manager'
import { IotManagerController } from '@/services/iot-manager-controller'
import { appStore } from '@/store/app-store'
import { handleAutoConnectDevice } from '@/store/connection'
import { promptForOldServices } from '@/store/iot-prompt'
import { hasStoredMacros } from '@/store/macro-list'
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

/** A browser that was told to forget everything gets its user's macros back: they also lie among the works. */
async function restoreMacros(): Promise<void> {
  if (hasStoredMacros()) return
  const { syncIotDbMacrosToLocalStorage } = await import('@/store/works/macro-works')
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
  restoreMacros().catch(logged())
  if (isDesktopEdition) return
  promptForOldServices(appStore, (await installedManagerVersion()) ?? '', expectedManagerVersion())
  stateChanged()
}
