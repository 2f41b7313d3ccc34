import { useLayoutEffect, useReducer } from 'react'
import { useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { appStore } from '@/store/app-store'
import { magneticSettingOf } from '@/store/keys/key-layers'
import { shownKey, 同步磁轴设置页面数据 } from '@/store/keys/travel'

/** The travel page's values, which follow the selected key before anything of it is drawn. */
export function useTravelPage() {
  // The record itself: edits change it in place, and only another key or another reading of the keyboard counts here.
  const setting = useStoreReference(store => magneticSettingOf(store.getCurrentDevice(), shownKey(store) ?? ''))
  const preset = useStoreValue(store => store.getCurrentDevice().磁轴.磁轴键盘模式)
  const [, drawAgain] = useReducer((count: number) => count + 1, 0)
  useLayoutEffect(() => {
    同步磁轴设置页面数据(appStore)
    if (setting) appStore.isHighlightKeyboard = false
    drawAgain()
  }, [setting, preset])
  return useStoreValue(store => store.state_行程设置)
}
