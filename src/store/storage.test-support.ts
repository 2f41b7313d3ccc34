/*
 * Replaces localStorage with a Map whose failures a test can switch on and off at any time, as the
 * flags are read on each call.
 */
import { vi } from 'vitest'

/** A browser's storage that can be full, or blocked by its user. */
export function stubStorage(): { full: boolean; blocked: boolean; texts: Map<string, string> } {
  const storage = { full: false, blocked: false, texts: new Map<string, string>() }
  const open = () => {
    if (storage.blocked) throw new DOMException('Access is denied for this document', 'SecurityError')
    return storage.texts
  }
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => open().get(key) ?? null,
    setItem(key: string, text: string) {
      // Checked first, so a storage both full and blocked reports the quota on writing.
      if (storage.full) throw new DOMException('Full', 'QuotaExceededError')
      open().set(key, text)
    },
    removeItem: (key: string) => open().delete(key),
  })
  return storage
}
