import { stateChanged } from '@/device/core/subjects'
import type { AppStore } from '../app-store'

/** Runs a request while the pages show that the server is being asked. */
export async function asking<T>(store: AppStore, request: () => Promise<T>): Promise<T> {
  store.isWaitingServerResponse = true
  stateChanged()
  try {
    return await request()
  } finally {
    store.isWaitingServerResponse = false
    stateChanged()
  }
}
