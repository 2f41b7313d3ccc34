import type { AppStore } from './app-store'

/** Asks for the settings of the current device to be read into its record again. */
export function 读取设备配置(store: AppStore): void {
  const device = store.getCurrentDevice()
  if (device.isOnline && device.读取设备状态事件 === 'none_调用结束') device.读取设备状态事件 = 'start_开始调用'
}

export const isReadingSettings = (store: AppStore) => store.getCurrentDevice().读取设备状态事件 !== 'none_调用结束'
