import { vi } from 'vitest'

/** A browser's storage that can be full. */
export function stubStorage(): { full: boolean; texts: Map<string, string> } {
  const storage = { full: false, texts: new Map<string, string>() }
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => storage.texts.get(key) ?? null,
    setItem(key: string, text: string) {
      if (storage.full) throw new DOMException('Full', 'QuotaExceededError')
      storage.texts.set(key, text)
    },
    removeItem: (key: string) => storage.texts.delete(key),
  })
  return storage
}
