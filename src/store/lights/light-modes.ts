import { setFields } from '@/common/set-fields'
import type { DJ, LightModeSettings } from '@/device/core/device-state-model'
import { platformInfo } from '@/common/platform-info'
import { tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { DARK, hostLights, isPowerSaving } from './light-support'
import {
  saveLightEffectsLocal,
  saveLightEffectsLocalDebounced,
  saveSideLightEffectsLocal,
  saveSideLightEffectsLocalDebounced,
} from './light-values'

/** The keys of a device, and the strip at its side. */
export type LightName = 'light' | 'sideLight'

/** The values of the mode that a light is in. Take them anew for each change: a reset puts others in their place. */
export function currentMode(store: AppStore, name: LightName): LightModeSettings | undefined {
  const light = store.getCurrentDevice()[name]
  return light.data[light.lightType]
}

/** Lights stay as they are while the device saves power; its user hears why. */
export function refusesLights(store: AppStore): boolean {
  const isSaving = isPowerSaving(store)
  if (isSaving) tell('error', '省电模式下无法设置灯效')
  return isSaving
}

/** The device takes over what is changed; later starts of the program find it too. */
export function changeMode(store: AppStore, name: LightName, values: Partial<LightModeSettings>): void {
  const { light, sideLight, deviceType } = store.getCurrentDevice()
  setFields(currentMode(store, name)!, values)
  if (name === 'light') saveLightEffectsLocalDebounced(light, deviceType.id)
  else saveSideLightEffectsLocalDebounced(sideLight, deviceType.id)
}

/** Its modes always begin at full speed. */
const FAST_MODEL = 3103

/** Puts a light into another mode, which brings its own values along. */
export function chooseMode(store: AppStore, name: LightName, mode: string): void {
  if (refusesLights(store)) return
  const { light, sideLight, deviceType } = store.getCurrentDevice()
  if (name === 'sideLight') {
    sideLight.lightType = mode
    return saveSideLightEffectsLocal(sideLight, deviceType.id)
  }
  light.lightType = mode
  // Only mice have a switch beside the modes.
  light.openLight = mode !== DARK
  const values = light.data[mode]
  if (deviceType.id === FAST_MODEL && values.速度_max) values.速度_value = values.速度_max
  saveLightEffectsLocal(light, deviceType.id)
}

const lastModes = ['LightUserPicture', ...hostLights]

/** The modes of a light as users find them. On macOS nobody listens to the music or watches the screen. */
export function modesOf({ light, sideLight, deviceType }: DJ, name: LightName): string[] {
  if (name === 'sideLight')
    return deviceType.sideLightLayout?.types.map(({ type }) => type) ?? Object.keys(sideLight.data)
  const modes = Object.keys(light.data).filter(mode => mode && !lastModes.includes(mode))
  const isOffered = (mode: string) =>
    mode in light.data && !(platformInfo.platform === 'mac' && hostLights.includes(mode))
  return [...modes, ...lastModes.filter(isOffered)]
}

/** Turns the light of a mouse on or off. One whose mode is dark takes the first that shines. */
export function switchLight(store: AppStore, isOn: boolean): void {
  const device = store.getCurrentDevice()
  const shining = modesOf(device, 'light').find(mode => mode !== DARK)
  if (isOn && device.light.lightType === DARK && shining) chooseMode(store, 'light', shining)
  else device.light.openLight = isOn
}
