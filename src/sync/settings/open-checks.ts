import type { DJ } from '@/device/core/device-state-model'
import { getLocalStorage, removeLocalStorage, setLocalStorage } from '@/common/storage'

/**
 * What a page has begun and may not live to end, for it can be closed at any moment. The next one ends it, and nothing
 * else: who knows what a device makes of the end of a calibration that never ran.
 */
export const openChecks = (name: '模拟测试' | '行程校准', { deviceType }: DJ) => {
  const key = `${deviceType.id}_${name}`
  return {
    wasLeft: getLocalStorage(key) !== null,
    note: (isOpen: boolean) => (isOpen ? setLocalStorage(key, 'true') : removeLocalStorage(key)),
  }
}
