import { deviceErrorSubject, messageSubject, type UserMessage } from '@/device/core/subjects'

/** Shows what any part of the application has to say. Few starts say anything, so the toasts load when needed. */
export function startMessages(): void {
  const show = async (message: UserMessage) => (await import('./toasts')).showToast(message)
  messageSubject.subscribe(show)
  deviceErrorSubject.subscribe(({ errorMessage }) => show({ type: 'error', message: errorMessage }))
}
