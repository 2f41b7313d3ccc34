import type { AppStore } from '@/store/app-store'
import { isLayerRead } from '@/store/key-layers'

/** What a panel says while no key is selected. Until the keyboard is read, none can be. */
export const keyRequest = (store: AppStore) => (isLayerRead(store) ? '请先到上方键盘选择按键后设置' : '正在读取设备')
