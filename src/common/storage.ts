/**
 * The page's persistent key-value storage. Reading and writing never fail; what is not kept answers false. A browser may
 * be told to keep nothing for the page: there everything lasts until the page closes.
 */
const untilClosed = new Map<string, string>()

/** As opposed to a storage that is full, which still gives what it has. */
export function isStorageBlocked(): boolean {
  try {
    localStorage.getItem('')
    return false
  } catch {
    return true
  }
}

export const getLocalStorage = (key: string): string | null =>
  isStorageBlocked() ? (untilClosed.get(key) ?? null) : localStorage.getItem(key)

export function setLocalStorage(key: string, text: string): boolean {
  try {
    localStorage.setItem(key, text)
    return true
  } catch {
    if (isStorageBlocked()) untilClosed.set(key, text)
    return false
  }
}

export function removeLocalStorage(key: string): void {
  if (isStorageBlocked()) untilClosed.delete(key)
  else localStorage.removeItem(key)
}

/** A stored record, or nothing when it is missing, cut or not what `isValid` expects. */
export function loadStored<T>(key: string, isValid: (value: unknown) => value is T): T | undefined {
  try {
    const value: unknown = JSON.parse(getLocalStorage(key) ?? 'null')
    return isValid(value) ? value : undefined
  } catch {
    return undefined
  }
}

export const saveStored = (key: string, value: unknown) => setLocalStorage(key, JSON.stringify(value))
