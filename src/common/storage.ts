/** The page's persistent key-value storage. Reading and writing never fail; a full storage answers false. */

export function getLocalStorage(key: string): string | null {
  try {
    return localStorage.getItem(key)
  } catch {
    return null
  }
}

export function setLocalStorage(key: string, text: string): boolean {
  try {
    localStorage.setItem(key, text)
    return true
  } catch {
    return false
  }
}

export function removeLocalStorage(key: string): void {
  try {
    localStorage.removeItem(key)
  } catch {
    // Without storage there is nothing to remove.
  }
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
