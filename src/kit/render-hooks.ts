import { useCallback, useRef, useSyncExternalStore } from 'react'
import { deepEqual } from '@/device/core/deep-equal'
import { appStore, type AppStore } from '@/store/app-store'
import { isDeviceBusy } from '@/store/busy'
import { browserClock, FrameLoop } from './frame-loop'

const IDLE_SECONDS = 3

/** Device work runs on this thread too: the pages draw rarely while it does, and while nobody is there. */
export const frameLoop = new FrameLoop(
  browserClock,
  () => isDeviceBusy(appStore) || appStore.mouseIdleDuration > IDLE_SECONDS,
)

/** For handlers of pointer moves, which do not redraw by themselves. */
export const requestRedraw = () => frameLoop.redrawNow()

const never = () => () => {}

/**
 * Redraws the calling component whenever the frame loop ticks. `force` keeps it at full rate while the device is
 * busy; without `enabled` it does not redraw at all.
 */
export function useRenderTicker(force = false, enabled = true): void {
  const subscribe = useCallback((listener: () => void) => frameLoop.subscribe(listener, force), [force])
  useSyncExternalStore(enabled ? subscribe : never, () => (!enabled ? 0 : force ? frameLoop.frames : frameLoop.ticks))
}

const subscribe = (listener: () => void) => frameLoop.subscribe(listener)
const subscribeForced = (listener: () => void) => frameLoop.subscribe(listener, true)

/**
 * A value read from the store; the component redraws only when it changes. Select primitives or fresh plain data:
 * a record that the store changes in place looks the same before and after. `force` is that of `useRenderTicker`.
 */
export function useStoreValue<T>(select: (store: AppStore) => T, force = false): T {
  const last = useRef<{ value: T }>(undefined)
  return useSyncExternalStore(force ? subscribeForced : subscribe, () => {
    const value = select(appStore)
    if (!last.current || !deepEqual(last.current.value, value)) last.current = { value }
    return last.current.value
  })
}
