/*
 * Lists the lighting pages that the current device gets, in the order in which they are added.
 */
import type { AppStore } from '@/store/app-store'
import { supportsPaintedLights } from '@/store/lights/light-support'
import { 灯 } from '@/store/page-states'

/** Works lie with the local services. */
export function subpagesOf(store: AppStore): 灯[] {
  const device = store.getCurrentDevice()
  const { lightLayout, sideLightLayout } = device.deviceType
  // A keyboard with only a side strip gets that page alone, even with the services on.
  if (sideLightLayout && !lightLayout) return [灯.灯带]
  const lights = lightLayout ? [灯.灯光] : []
  if (supportsPaintedLights(device)) lights.push(灯.灯光编辑)
  if (sideLightLayout) lights.push(灯.灯带)
  if (store.isUseIotSDK) lights.push(灯.我的作品)
  return lights
}
