import { useCallback, useRef, useSyncExternalStore } from 'react'
import { deepCopy, deepEqual } from '@/common/deep-equal'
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
 * A value read from the store, as a copy; the component redraws when the value changes, also where a record is changed
 * in place. Edits go to the record itself, not to the copy. `force` is that of `useRenderTicker`.
 */
export function useStoreValue<T>(select: (store: AppStore) => T, force = false): T {
  const seen = useRef<{ value: T }>(undefined)
  return useSyncExternalStore(force ? subscribeForced : subscribe, () => {
    const value = select(appStore)
    if (!seen.current || !deepEqual(seen.current.value, value)) seen.current = { value: deepCopy(value) }
    return seen.current.value
  })
}

/**
 * For what is large, such as frames, pictures and recorded events, and for components: the object itself, which counts
 * as changed when another takes its place. Select what the store holds, nothing made for the occasion.
 */
export const useStoreReference = <T>(select: (store: AppStore) => T): T =>
  useSyncExternalStore(subscribe, () => select(appStore))
