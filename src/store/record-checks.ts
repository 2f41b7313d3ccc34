/** Small tests of values that come from files, servers and the storage. */

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null

export const isText = (value: unknown): value is string => typeof value === 'string'

export const isAmount = (value: unknown): value is number => Number.isFinite(value) && Number(value) >= 0

export const isListOf = <T>(list: unknown, isValid: (value: unknown) => value is T): list is T[] =>
  Array.isArray(list) && list.every(isValid)

/** For a field that may be missing: if it is there, it must be valid. */
export const isMissingOr = (value: unknown, isValid: (value: unknown) => boolean) =>
  value === undefined || value === null || isValid(value)
