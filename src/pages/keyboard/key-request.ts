import type { TextKey } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { isLayerRead } from '@/store/keys/key-layers'

/** Why keys can't be set yet. One that sleeps is read when it wakes. */
export const reasonToWait = (store: AppStore): TextKey =>
  store.getCurrentDevice().isSleep ? '唤醒设备后即可更改设置' : '正在读取设备'

/** What a panel says of the keys in view. Until these are read, there is nothing to say of them. */
export const onceRead = (store: AppStore, text: TextKey | ''): TextKey | '' =>
  isLayerRead(store) ? text : reasonToWait(store)

/** What a panel says while no key is selected. */
export const keyRequest = (store: AppStore) => onceRead(store, '请先到上方键盘选择按键后设置')
