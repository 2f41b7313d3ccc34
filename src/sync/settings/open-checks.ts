import type { DJ } from '@/device/core/device-state-model'
import { endWithPage } from '@/common/page-end'
import { getLocalStorage, removeLocalStorage, setLocalStorage } from '@/common/storage'

/** Devices that are in such a check now, by the name under which that is noted for their model. */
const running = new Map<string, Set<DJ>>()

/**
 * What a page has begun and may not live to end, for it can be closed at any moment. `endAtOnce` is its last attempt, of
 * which it never hears, and `goOn` is for a user who stays. The next page ends it for sure, and nothing else: who knows what
 * a device makes of the end of a calibration that never ran. Two of one model can be there at once.
 */
export const openChecks = (name: '模拟测试' | '行程校准', device: DJ, endAtOnce: () => void, goOn: () => void) => {
  const key = `${device.deviceType.id}_${name}`
  const devices = running.get(key) ?? new Set()
  running.set(key, devices)
  let forgetPage = () => {}
  const isRunning = () => [...devices].some(({ isOnline }) => isOnline)
  return {
    wasLeft: !isRunning() && getLocalStorage(key) !== null,
    note(isOpen: boolean) {
      if (isOpen) devices.add(device)
      else devices.delete(device)
      forgetPage()
      if (isOpen) forgetPage = endWithPage(endAtOnce, goOn)
      if (isRunning()) setLocalStorage(key, 'true')
      else removeLocalStorage(key)
    },
  }
}
