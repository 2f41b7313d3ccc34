import { stateChanged } from '@/device/core/subjects'
import type { AppStore } from '../app-store'

let open = 0

/** Runs a request while the pages show that the server is being asked. */
export async function asking<T>(store: AppStore, request: () => Promise<T>): Promise<T> {
  open++
  store.isWaitingServerResponse = true
  stateChanged()
  try {
    return await request()
  } finally {
    // Another may still be on its way.
    store.isWaitingServerResponse = --open > 0
    stateChanged('at once')
  }
}

const underWay = new Set<string>()

export const isUnderWay = (name: string) => underWay.has(name)

/** What is under way already is not begun again: a second click means the same. */
export async function once(name: string, act: () => Promise<void>): Promise<void> {
  if (underWay.has(name)) return
  underWay.add(name)
  stateChanged('at once')
  try {
    await act()
  } finally {
    underWay.delete(name)
    stateChanged('at once')
  }
}
