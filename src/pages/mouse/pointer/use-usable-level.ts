import { useLayoutEffect, useRef } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { type AppStore, appStore } from '@/store/app-store'
import { canSetLevels, isOn, levelsOf, nearestOn } from '@/store/mouse/dpi-levels'

const stateOf = (store: AppStore) => {
  const { 鼠标设置: mouse, KB改键设置: keys, 恢复默认状态事件: reset } = store.getCurrentDevice()
  return { index: mouse.currentDpiIndex, profile: keys.显示按键层, isReset: reset !== 'none_调用结束' }
}

/**
 * The mouse's own button also stops at levels that are off; then the next one that is on is used. With another profile,
 * and after a factory reset, the mouse's own choice stands.
 */
export function useUsableLevel(): void {
  const now = useStoreValue(stateOf)
  const levels = useStoreValue(store => levelsOf(store.getCurrentDevice()))
  const isSettable = useStoreValue(canSetLevels)
  /** Nothing while the mouse tells its levels for the first time. */
  const seen = useRef<typeof now>(undefined)
  useLayoutEffect(() => {
    const before = seen.current
    const isKnown = isSettable && levels.some(isOn)
    seen.current = isKnown ? now : undefined
    if (!isKnown) return
    const isMoved = before?.profile === now.profile && before.index !== now.index && !before.isReset && !now.isReset
    let index = isMoved ? nearestOn(levels, now.index, before.index) : now.index
    if (!levels[index]) index = nearestOn(levels, index > levels.length ? index : 0, 0)
    if (index !== now.index) appStore.getCurrentDevice().鼠标设置.currentDpiIndex = index
  }, [now, levels.length, isSettable])
}
