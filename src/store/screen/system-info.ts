import { tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { isHostDriven } from '../lights/light-support'

/** Has the screen of the keyboard in view show this computer's load, memory and network. Its user hears when it does. */
export function enableSystemInfoSync(store: AppStore): void {
  const { light, 屏幕设置: screen } = store.getCurrentDevice()
  if (isHostDriven(light.lightType)) return tell('error', '当前灯效模式不支持系统信息同步')
  if (screen.是否开启系统信息同步) return tell('info', '系统信息同步已处于开启状态')
  screen.是否开启系统信息同步 = true
}
