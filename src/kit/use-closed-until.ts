import { useStoreValue } from './render-hooks'
import type { AppStore } from '@/store/app-store'
import { useFocusBack } from './use-focus-back'

/** The device in view has told its settings: until then the pages show what devices of its kind begin with. */
const isTold = (store: AppStore) => store.getCurrentDevice().session.isTold()

/**
 * Closes an element around controls, by what it spreads on it, for as long as they would change what nobody knows. Its
 * children are dimmed in their places, out of reach for pointer, keys and screen readers; the header says what is going
 * on. What had the focus gets it back.
 */
export function useClosedUntil(isOpen = isTold) {
  const isClosed = !useStoreValue(isOpen)
  useFocusBack(isClosed)
  // To browsers that is one and the same. Some helpers, the one that tests pages among them, heed only the second.
  return { 'data-closed': isClosed || undefined, inert: isClosed, 'aria-hidden': isClosed || undefined }
}
