import { deviceErrorSubject, messageSubject, type UserMessage } from '@/device/core/subjects'
import { appStore } from '@/store/app-store'
import { promptForUnknownDevice } from '@/store/unknown-devices'

/** Shows what any part of the application has to say. Few starts say anything, so the toasts load when needed. */
export function startMessages(store = appStore): void {
  const show = async (message: UserMessage) => (await import('./toasts')).showToast(message)
  messageSubject.subscribe(show)
  deviceErrorSubject.subscribe(({ errorCode, errorMessage }) => {
    if (!promptForUnknownDevice(store, errorCode)) void show({ type: 'error', message: errorMessage })
  })
}
