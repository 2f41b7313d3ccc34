import { useLayoutEffect, useReducer } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { appStore, type AppStore } from '@/store/app-store'
import { magneticSettingOf } from '@/store/key-layers'
import { defaultStepForCurrentDevice, shownKey, 同步磁轴设置页面数据 } from '@/store/travel'

/**
 * Where the page's values come from. Edits change a key's record in place, which this does not notice; it does
 * notice another key, and another record after the keyboard was read again.
 */
const sourceOf = (store: AppStore) => ({
  setting: magneticSettingOf(store.getCurrentDevice(), shownKey(store) ?? ''),
  step: defaultStepForCurrentDevice(store),
})

/** The travel page's values, which follow the selected key before anything of it is drawn. */
export function useTravelPage() {
  const source = useStoreValue(sourceOf)
  const [, drawAgain] = useReducer((count: number) => count + 1, 0)
  useLayoutEffect(() => {
    同步磁轴设置页面数据(appStore)
    if (source.setting) appStore.isHighlightKeyboard = false
    drawAgain()
  }, [source])
  return useStoreValue(store => ({ ...store.state_行程设置 }))
}
