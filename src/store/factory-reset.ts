import { type DJ, 灯光设置, 灯带设置 } from '@/device/core/device-state-model'
import type { AppStore } from './app-store'
import { resetAllPageState } from './device-page-state'
import { removeLightEffectsLocal, removeSideLightEffectsLocal } from './lights/light-values'

/** Asks for the factory settings of the current device. Its record follows once the device has them, then `whenDone`. */
export function 恢复出厂设置(store: AppStore, whenDone?: () => void): void {
  const device = store.getCurrentDevice()
  if (!device.isOnline) return
  if (!device.isBeingReset) {
    device.恢复默认状态事件 = 'start_开始调用'
    device.whenReset = whenDone
    device.edits.expectReset()
    device.session.expectReset(true)
  }
  store.recoilDrafts.delete(store.getCurrentDeviceIdAddr())
  resetAllPageState(store)
}

/** The lights as the model comes, with nothing remembered of their modes. */
export function 恢复灯效设置(device: DJ): void {
  const { id, lightLayout, sideLightLayout, other } = device.deviceType
  removeLightEffectsLocal(id)
  removeSideLightEffectsLocal(id)
  device.light = new 灯光设置(lightLayout, other)
  device.sideLight = new 灯带设置(sideLightLayout, other)
}
