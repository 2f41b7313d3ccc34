import { useLayoutEffect, useRef } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import type { AppStore } from '@/store/app-store'
import { appStore } from '@/store/app-store'
import { isOn, levelsOf, nearestOn } from '@/store/dpi-levels'

const stateOf = (store: AppStore) => {
  const { 鼠标设置: mouse, KB改键设置: keys, 恢复默认状态事件: reset } = store.getCurrentDevice()!
  return { index: mouse.currentDpiIndex, profile: keys.显示按键层, isReset: reset !== 'none_调用结束' }
}

/**
 * The mouse's own button also stops at levels that are off; then the next one that is on is used. With another profile,
 * and after a factory reset, the mouse's own choice stands.
 */
export function useUsableLevel(): void {
  const now = useStoreValue(stateOf)
  const levels = useStoreValue(store => levelsOf(store.getCurrentDevice()!))
  const isReading = useStoreValue(store => store.isReadingCurrentDevice)
  const seen = useRef(now)
  useLayoutEffect(() => {
    if (isReading || !levels.some(isOn)) return
    const { index: before, profile, isReset } = seen.current
    const isGiven = profile !== now.profile || isReset || now.isReset
    seen.current = now
    let index = isGiven || before === now.index ? now.index : nearestOn(levels, now.index, before)
    if (!levels[index]) index = nearestOn(levels, index > levels.length ? index : 0, 0)
    if (index !== now.index) appStore.getCurrentDevice()!.鼠标设置.currentDpiIndex = index
  }, [now, levels.length, isReading])
}
