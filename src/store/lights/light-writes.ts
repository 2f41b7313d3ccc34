import { setFields } from '@/common/set-fields'
import type { DJ, LightFrame } from '@/device/core/device-state-model'
import { stateChanged, tell } from '@/device/core/subjects'
import { until } from '@/common/waiting'
import type { TextKey } from '@/languages/strings'
import type { AppStore } from '../app-store'
import { currentFrame, keepFrames, MAX_FRAMES, openFrames, tellFrameLimit } from './light-editor'
import { isPowerSaving } from './light-support'

const PICTURE = 'LightUserPicture'
const ANIMATION = 'LightUserColor'

/** How many pictures the keyboard keeps for its user. */
export const getMaxCustomizationLayer = (device?: DJ): number =>
  Math.min(device?.light.data[PICTURE]?.option_arr.length ?? 0, device?.灯效编辑.自定义层_max ?? 0)

/** The chosen layer as devices count, from 0. Another keyboard may have fewer. */
const layerIndex = (store: AppStore, device: DJ) =>
  Math.min(store.state_lightCustomizationPage.selectedCustomizationLayer, getMaxCustomizationLayer(device)) - 1

const modes = { static: PICTURE, dynamic: ANIMATION }

/** Why the keyboard in view can't show a picture or an animation, if it can't. */
export function obstacleTo(store: AppStore, kind: keyof typeof modes): TextKey | undefined {
  if (isPowerSaving(store)) return '省电模式下无法设置灯效'
  const device = store.getCurrentDevice()
  return device.isOnline && device.light.data[modes[kind]] ? undefined : '写入失败'
}

/** Milliseconds for which a change waits for the keyboard to be read. */
export const LONGEST_READ = 60_000

/** A keyboard gets its light as a whole. Before it has told that, nobody knows how bright it is. */
async function changeLight(device: DJ, change: () => void): Promise<void> {
  if (device.session.isTold() || (await until(device.session.isTold, LONGEST_READ))) change()
}

/** Lets the keyboard show what is about to be read or written; nothing for one that can't, of which its user hears. */
function deviceShowing(store: AppStore, kind: keyof typeof modes): DJ | undefined {
  const obstacle = obstacleTo(store, kind)
  if (obstacle) {
    tell('error', obstacle)
    return undefined
  }
  const device = store.getCurrentDevice()
  void changeLight(device, () => (device.light.lightType = modes[kind]))
  return device
}

function deviceShowingLayer(store: AppStore): DJ | undefined {
  const device = deviceShowing(store, 'static')
  if (!device) return undefined
  const layer = layerIndex(store, device)
  void changeLight(device, () => (device.light.data[PICTURE].option_value = layer))
  return device
}

/** Asks the keyboard for the chosen layer. The editor shows it as soon as it is there: see `takeReadLayer`. */
export function readSeletedCustomizationLayer(store: AppStore): void {
  const device = deviceShowingLayer(store)
  if (!device) return
  setFields(device.灯效编辑, { 读取自定义层_index: layerIndex(store, device), 读取自定义层: 'start_开始调用' })
  store.awaitsReadLayer = true
  stateChanged()
}

/** Shows a layer that has been read as the first frame, if the editor still waits for it. */
export function takeReadLayer(store: AppStore, frame: LightFrame): void {
  store.getCurrentDevice().灯效编辑.读取到的图层 = undefined
  if (!store.awaitsReadLayer) return
  store.awaitsReadLayer = false
  openFrames(store, [frame, ...store.state_lightCustomizationPage.totalFrames.slice(1)])
  keepFrames(store, [frame])
}

/** Puts the picture that the keys show on the chosen layer. */
export function writeSelectedCustomizationLayer(store: AppStore): void {
  const device = deviceShowingLayer(store)
  if (!device) return
  const painted = [currentFrame(store)!]
  const allKey = Object.entries(store.keyboardState.keys).map(([key, { keyColor: rgb }]) => ({ key, rgb }))
  setFields(device.灯效编辑, {
    写入自定义层_index: layerIndex(store, device),
    灯效rgb_frames: [{ allKey, delay: 0 }],
    写入自定义层: 'start_开始调用',
    onWritten: () => keepFrames(store, painted),
  })
  stateChanged()
}

/** Lets the keyboard play all frames. */
export function writeDynamicLightEffects(store: AppStore): void {
  const { totalFrames } = store.state_lightCustomizationPage
  if (totalFrames.length > MAX_FRAMES) return tellFrameLimit()
  const device = deviceShowing(store, 'dynamic')
  if (!device) return
  setFields(device.灯效编辑, {
    灯效rgb_frames: [...totalFrames],
    写入动态灯效: 'start_开始调用',
    onWritten: () => keepFrames(store, totalFrames),
  })
  stateChanged()
}

/** How far pictures are on their way to the keyboard, from 0 to 1; nothing while none are. */
export function progressOfLights(store: AppStore): number | undefined {
  const { 写入自定义层, 写入动态灯效, state } = store.getCurrentDevice().灯效编辑
  const jobs = [写入自定义层, 写入动态灯效]
  if (jobs.every(job => job === 'none_调用结束')) return undefined
  // One that has not begun still has the progress of the one before it.
  return jobs.includes('ing_调用中') ? state.progress : 0
}
