import { setFields } from '@/common/set-fields'
import type { DJ } from '@/device/core/device-state-model'
import { EventSubject } from '@/common/event-subject'
import { USES_SERVICES } from '@/common/local-ports'
import { onceStayed } from '@/common/page-end'
import { getLocalStorage, removeLocalStorage, setLocalStorage } from '@/common/storage'
import { stateChanged } from '@/device/core/subjects'
import type { AppStore } from './app-store'
import { isIotPromptSnoozed } from './iot-prompt'
import { hostLights } from './lights/light-support'
import { tellUnlessKept } from './unkept'
import { untilSaved } from './unsaved'

export interface Connections {
  devices: {
    setHIDConnectMethod(method: 'web' | 'proto'): void
    autoConnect(): Promise<void>
  }
  /** The manager of the local services; 0 says that it runs. */
  services: { initialization(): Promise<number> }
  /** The desktop edition brings the services up itself: its devices cannot be found before. */
  waitForServices: boolean
}

/** Finds the devices: at start, and again when the local services have come back. */
export async function handleAutoConnectDevice(store: AppStore, connections: Connections): Promise<void> {
  const { devices, services, waitForServices } = connections
  store.isAutoConnecting = true
  devices.setHIDConnectMethod(store.isUseIotSDK ? 'proto' : 'web')
  if (!store.isUseIotSDK) return devices.autoConnect()
  if (store.isOpenedIot === 'ing') return
  const started = store.isOpenedIot === 'failed' ? startServices(store, services) : undefined
  if (waitForServices) await started
  await Promise.all([started, devices.autoConnect()])
}

async function startServices(store: AppStore, services: Connections['services']): Promise<void> {
  store.isOpenedIot = 'ing'
  const result = await services.initialization()
  store.isOpenedIot = result === 0 ? 'success' : 'failed'
  if (result === 0)
    setFields(store, { iotPromptType: undefined, showDownloadIotPrompt: false, showInstallIotGuide: false })
  // Later attempts are no news; a guide that is open meanwhile leads to the download itself.
  else if (!store.hasMissedServices) {
    store.iotPromptType = '无iot'
    store.showDownloadIotPrompt = !isIotPromptSnoozed() && !store.showInstallIotGuide
  }
  store.hasMissedServices = result !== 0
  stateChanged()
}

/** Tells that the user has turned to another device. Devices also take each other's place by themselves. */
export const deviceChosen = new EventSubject<DJ>()

/** Makes another connected device the current one; its key task then reloads what it knows of it. */
export function handleSwitchDevice(store: AppStore, key: string): void {
  store.isAutoConnecting = false
  const device = store.inView.choose(key)
  if (!device) return
  // One that has not told its settings is read anyway, and gets back none that are only assumed.
  if (device.deviceType.type !== 'dongle' && device.session.isTold())
    device.按键修改动作 = { type: '切换设备', keys: [] }
  deviceChosen.next(device)
}

/** Turns to what the user has picked in the browser's chooser: at once, or as soon as it has told what it is. */
export function turnToPicked(store: AppStore, interfaces: readonly unknown[]): void {
  const known = store.inView.pick(interfaces)
  if (known) handleSwitchDevice(store, known)
}

/** Without the services a keyboard would stand still in a light that needs them. Answers how to go back to that light. */
export function leaveHostLight({ light, deviceType }: DJ): () => void {
  const { lightType } = light
  const [first] = deviceType.lightLayout?.types ?? []
  if (!first || !hostLights.includes(lightType)) return () => {}
  light.lightType = first.type
  return () => {
    if (light.lightType === first.type) light.lightType = lightType
  }
}

/**
 * Reloads the page with another setting, which counts only once the page goes: a browser asks whether to lose unsaved
 * work, and tells nobody that its user stays. A second question shows that the first one was answered so.
 */
function reloadWith(change: () => void, onStay: () => void): void {
  const attempt = new AbortController()
  const { signal } = attempt
  window.addEventListener('pagehide', change, { signal })
  const isAsked = () => {
    window.addEventListener('beforeunload', () => attempt.abort(), { signal })
    onceStayed(onStay)
  }
  window.addEventListener('beforeunload', isAsked, { signal, once: true })
  location.reload()
}

/** Whether the browser will know the choice after a reload. Until then the page that is open keeps to the former one. */
function canBeKept(choice: string): boolean {
  const former = getLocalStorage(USES_SERVICES)
  const isKept = setLocalStorage(USES_SERVICES, choice)
  if (former === null) removeLocalStorage(USES_SERVICES)
  else setLocalStorage(USES_SERVICES, former)
  return isKept
}

/**
 * Reaches the devices by the other way from now on. That is settled once, at start; what was edited is written before.
 * A device in its boot loader must stay where it is.
 */
async function switchServices(store: AppStore, isOn: boolean): Promise<void> {
  const device = store.getCurrentDevice()
  if (device.deviceType.isBoot) return
  // The page would come back as it was, and offer the same again.
  if (!tellUnlessKept(canBeKept(String(isOn)))) return
  const lightUp = !isOn ? leaveHostLight(device) : () => {}
  store.isLoading = true
  stateChanged()
  await untilSaved(store)
  store.isLoading = false
  // Who is asked may stay, and goes on here.
  stateChanged()
  const onStay = () => {
    lightUp()
    stateChanged()
  }
  reloadWith(() => setLocalStorage(USES_SERVICES, String(isOn)), onStay)
}

export const switchToLocalServices = (store: AppStore) => switchServices(store, true)
export const switchToBrowser = (store: AppStore) => switchServices(store, false)
