import { vi } from 'vitest'
import { visibilitySubject } from '@/device/core/subjects'

/** The fake clock goes on while the window is hidden. */
class RestingWorker extends EventTarget {
  postMessage() {}
}

/** Another tab is in view, or this one again. */
export function showWindow(isVisible: boolean): void {
  vi.stubGlobal('Worker', RestingWorker)
  Object.assign(document, { hidden: !isVisible })
  visibilitySubject.next(isVisible)
}
