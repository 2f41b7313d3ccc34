import type { DJ } from '@/device/core/device-state-model'

const statesOf = ({ 灯效编辑, 屏幕设置 }: DJ) => [灯效编辑.写入自定义层, 灯效编辑.写入动态灯效, 屏幕设置.写入事件]

/** Pictures are on their way to the device, which may take minutes. Whatever else is asked of it begins after the last one. */
export const isTakingPictures = (device: DJ): boolean => statesOf(device).includes('ing_调用中')

/** Pictures are on their way to the device, or about to be. */
export const awaitsPictures = (device: DJ): boolean => statesOf(device).some(state => state !== 'none_调用结束')
