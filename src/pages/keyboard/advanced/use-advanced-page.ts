import { useLayoutEffect, useReducer, useRef } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { useKeyListener } from '@/kit/use-key-listener'
import { set高级键_当前页面 } from '@/store/keys/advanced-keys'
import type { 高级键页面 } from '@/store/keys/advanced-key-states'
import { type AppStore, appStore } from '@/store/app-store'
import { configOf, magneticSettingOf } from '@/store/keys/key-layers'
import { partnersOf } from '@/store/keys/key-pairs'
import { beginPicks } from '@/store/keys/selection'

/** What makes the selected key an advanced one. */
export function boundTo(store: AppStore) {
  const code = store.当前选中按键_单键 ?? ''
  const stroke = magneticSettingOf(store.getCurrentDevice(), code)?.行程设置
  const config = configOf(store, code)
  return {
    stroke: stroke?.type === '行程设置' ? undefined : stroke,
    held: config?.type === 'ConfigMT' ? config : undefined,
    pairs: [partnersOf(store, code, 'SnapKey'), partnersOf(store, code, 'MDS')],
  }
}

/** A clicked tab still has the focus and would take the arrow keys, which are for the page. */
function leaveClickedControl(): void {
  const { activeElement } = document
  if (activeElement instanceof HTMLElement && !activeElement.matches(':focus-visible')) activeElement.blur()
}

/**
 * Opens one of the advanced pages and shows what the selected key does. Another reading of the keyboard that tells the
 * same leaves alone what its user is about to change. Answers the selected key.
 */
export function useAdvancedPage(page: 高级键页面, show: (store: AppStore) => void): string | null {
  const selected = useStoreValue(store => store.当前选中按键_单键)
  const bound = useStoreValue(boundTo)
  const [, drawAgain] = useReducer((count: number) => count + 1, 0)
  useLayoutEffect(() => {
    leaveClickedControl()
    set高级键_当前页面(appStore, page)
    return () => {
      set高级键_当前页面(appStore, page)
      appStore.isHighlightKeyCells = false
      appStore.isHighlightKeyboard = false
    }
  }, [page])
  useLayoutEffect(() => {
    beginPicks(appStore, { selected, bound }, show)
    if (selected) appStore.isHighlightKeyboard = false
    drawAgain()
  }, [page, selected, bound])
  return selected
}

const modifiers = /^(Alt|Control|Meta|Shift)/

/**
 * Typed keys go to the page's current place for keys; Tab changes the place. A modifier counts once another key follows
 * or it is released: those that lead to another window or tab were not meant for the page.
 */
export function useTypedKeys(enabled: boolean, type: (code: string) => void, changePlace: () => void): void {
  const held = useRef<string[]>([])
  const takeHeld = () => held.current.splice(0)
  const onKeyDown = ({ code, key, repeat }: KeyboardEvent) => {
    if (repeat) return
    // With AltGr, Windows tells first of a left Ctrl that nobody has pressed.
    if (key === 'AltGraph') held.current = held.current.filter(other => other !== 'ControlLeft')
    appStore.isHighlightKeyCells = false
    appStore.isHighlightKeyboard = false
    if (modifiers.test(code)) return void held.current.push(code)
    const typed = [...takeHeld(), code]
    if (code === 'Tab') changePlace()
    else for (const key of typed) type(key)
  }
  // The window releases its keys itself when it loses the focus.
  const onKeyUp = ({ isTrusted }: KeyboardEvent) => {
    for (const key of takeHeld()) if (isTrusted) type(key)
  }
  useKeyListener({ enabled, onKeyDown, onKeyUp, additionalCleanup: () => void takeHeld() })
}
