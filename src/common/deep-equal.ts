/** Structural equality of plain data: how every sync task decides that a value has changed. */
export function deepEqual(a: unknown, b: unknown): boolean {
  if (a === b) return true
  if (typeof a === 'number' && typeof b === 'number') return Number.isNaN(a) && Number.isNaN(b)
  if (typeof a !== 'object' || typeof b !== 'object' || a === null || b === null) return false
  if (Array.isArray(a) || Array.isArray(b)) {
    return Array.isArray(a) && Array.isArray(b) && a.length === b.length && a.every((item, i) => deepEqual(item, b[i]))
  }
  if (a instanceof Set) return b instanceof Set && a.size === b.size && [...a].every(item => b.has(item))
  const keys = Object.keys(a)
  return (
    keys.length === Object.keys(b).length &&
    keys.every(key => Object.hasOwn(b, key) && deepEqual((a as any)[key], (b as any)[key]))
  )
}

/** Unlike `structuredClone` it keeps functions, and the getters of a record. */
export function deepCopy<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) return value.map(deepCopy) as T
  if (value instanceof Set) return new Set(value) as T
  const copy = Object.create(Object.getPrototypeOf(value))
  for (const [name, field] of Object.entries(value)) copy[name] = deepCopy(field)
  return copy
}
