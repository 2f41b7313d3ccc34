import type { DJ } from '@/device/core/device-state-model'

/** Pictures are on their way to the device, which may take minutes. Whatever else is asked of it begins after the last one. */
export const isTakingPictures = ({ 灯效编辑, 屏幕设置 }: DJ): boolean =>
  [灯效编辑.写入自定义层, 灯效编辑.写入动态灯效, 屏幕设置.写入事件].includes('ing_调用中')
