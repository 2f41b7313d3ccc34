import { deviceErrorSubject, messageSubject, type UserMessage } from '@/device/core/subjects'
import { appStore } from '@/store/app-store'
import { promptForUnknownDevice } from '@/store/unknown-devices'

const fetchToasts = () => import('./toasts')

/**
 * Shows what any part of the application has to say. Few starts say anything, so the toasts come with the first sign of
 * somebody who may do something: should that fail because the connection is gone, they can still tell.
 */
export function startMessages(store = appStore): void {
  const show = async (message: UserMessage) => (await fetchToasts()).showToast(message)
  for (const sign of ['pointermove', 'keydown']) {
    window.addEventListener(sign, () => void fetchToasts().catch(() => {}), { once: true })
  }
  messageSubject.subscribe(show)
  deviceErrorSubject.subscribe(({ errorCode, errorMessage }) => {
    if (!promptForUnknownDevice(store, errorCode)) void show({ type: 'error', message: errorMessage })
  })
}
