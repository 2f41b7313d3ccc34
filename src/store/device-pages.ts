import type { AppStore } from './app-store'
import { resetAllPageState } from './connection'
import { HomePage, 键 } from './page-states'
import { reset_键盘状态_UI层 } from './selection'

/**
 * The pages of another device start from the beginning, with nothing selected or picked and its own key legends, which
 * may lack a picked key. Called while the frame renders, so that no page draws with the state of the device before.
 */
export function startDevicePages(store: AppStore, deviceKey: string): void {
  if (store.pagesOfDevice === deviceKey) return
  store.pagesOfDevice = deviceKey
  store.keyboardLanguage = store.getCurrentDevice()?.deviceType.other?.keyboardLanguageType ?? 'english'
  store.currentHomePageIndex = HomePage.键盘设置页
  store.current键盘设置页SubpageIndex = 键.自定义按键
  reset_键盘状态_UI层(store)
  store.改键_组合键列表_全局 = []
  resetAllPageState(store)
}
