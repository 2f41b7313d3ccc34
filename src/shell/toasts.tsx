import { flushSync } from 'react-dom'
import { createRoot } from 'react-dom/client'
import { toast, Toaster } from 'sonner'
import type { UserMessage } from '@/device/core/subjects'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'

const host = document.body.appendChild(document.createElement('div'))
flushSync(() => createRoot(host).render(<Toaster theme="dark" position="top-center" offset={72} richColors />))

/** A repeated message renews the toast that still shows it. */
export function showToast({ type, message, options }: UserMessage): void {
  const text = [message]
    .flat()
    .map(part => getString(part))
    .join('')
  toast[type](text, { id: text, duration: options?.autoClose ?? appStore.toastOptions.duration })
}
