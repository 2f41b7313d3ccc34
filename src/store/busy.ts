import type { AppStore } from './app-store'

/** Whether work for the current device runs or waits, during which the pages redraw only once a second. */
export function isDeviceBusy(store: AppStore): boolean {
  if (store.isInitializingDevice) return true
  const device = store.getCurrentDevice()
  const events = [
    device.屏幕设置.写入事件,
    device.读取设备状态事件,
    device.恢复默认状态事件,
    device.按键层切换事件,
    device.fn层切换事件,
    device.灯效编辑.写入动态灯效,
    device.灯效编辑.写入自定义层,
    device.灯效编辑.读取自定义层,
  ]
  return events.includes('ing_调用中') || device.按键修改动作 !== undefined || device.磁轴.磁轴按键校准页面是否开启
}
