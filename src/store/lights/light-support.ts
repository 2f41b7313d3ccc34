import type { DJ } from '@/device/core/device-state-model'
import type { AppStore } from '../app-store'

/** What a keyboard can do with its lights, as its catalog entry tells. */
export const hasLights = (device?: DJ): boolean =>
  Boolean(device?.deviceType.lightLayout ?? device?.deviceType.sideLightLayout)

const hasMode = (device: DJ | undefined, mode: string): boolean =>
  device?.deviceType.lightLayout?.types.some(({ type }) => type === mode) ?? false

/** It keeps pictures that users paint on its keys. */
export const supportsPaintedLights = (device?: DJ) => hasMode(device, 'LightUserPicture')

/** It plays animations that users make of such pictures. */
export const supportDynamicLightEffects = (store: AppStore) => hasMode(store.getCurrentDevice(), 'LightUserColor')

/** The mode in which a light is off. */
export const DARK = 'LightOff'

/** Modes for which the local services listen to the music and watch the screen. */
export const hostLights = ['LightMusicFollow2', 'LightScreenColor']

export const followsMusic = (mode: string) => mode.includes('LightMusicFollow')
export const followsScreen = (mode: string) => mode === 'LightScreenColor'

/** With these the host drives the lights, and the keyboard has no ear for anything else. */
export const isHostDriven = (mode: string) => followsMusic(mode) || followsScreen(mode)

/** Meanwhile lights stay as they are. */
export const isPowerSaving = (store: AppStore) => store.getCurrentDevice().其他设置.省电模式是否开启

/** A picture or an animation is on its way to or from the device; another one would be dropped. */
export const isMovingPictures = (store: AppStore): boolean => {
  const { 写入动态灯效, 写入自定义层, 读取自定义层 } = store.getCurrentDevice().灯效编辑
  return [写入动态灯效, 写入自定义层, 读取自定义层].some(job => job !== 'none_调用结束')
}
