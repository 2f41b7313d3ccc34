import type { AppStore } from '@/store/app-store'
import { reset高级键页面 } from '@/store/keys/advanced-key-states'
import { currentLayerEntry } from '@/store/keys/key-layers'
import { codesOf } from '@/store/keys/remap'
import { 更新键盘_选中状态 } from '@/store/keys/selection'

/** All pages of advanced keys start afresh, and the keyboard shows the selected key alone. */
export function 高级键_刷新键盘状态(store: AppStore): void {
  reset高级键页面(store)
  更新键盘_选中状态(store, store.当前选中按键_单键 ?? '')
}

/** The keys whose function on the Fn layer can be cleared. */
export function fn_清空功能列表(store: AppStore): string[] {
  if (!store.isFnLayer || !store.getCurrentDevice().isOnline) return []
  const configs = currentLayerEntry(store)?.configs ?? []
  return codesOf(
    configs.filter(
      config =>
        config.type === 'forbidden' ||
        (config.type === 'combo' && ![config.skey, config.key, config.key2].includes(config.original)),
    ),
  )
}
