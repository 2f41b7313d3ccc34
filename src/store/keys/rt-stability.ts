import type { DJ } from '@/device/core/device-state-model'
import { loadStored, removeLocalStorage, saveStored } from '@/common/storage'
import type { AppStore } from '../app-store'

/** Keyboards know five levels, of which the page offers four. 0 is off. */
const [LEAST, MOST, MOST_SHOWN] = [25, 125, 100]

const nameOf = (id: number) => `${id}_RTStab_value`

const isLevel = (value: unknown): value is number =>
  typeof value === 'number' && value >= LEAST && value <= MOST && value % LEAST === 0

/** The level that is on, or that was last, for when it is switched on again. */
const levelOf = ({ deviceType, 磁轴 }: DJ) => 磁轴.RTStab_value || (loadStored(nameOf(deviceType.id), isLevel) ?? LEAST)

export const isRTStabOn = (store: AppStore) => store.getCurrentDevice().磁轴.RTStab_value !== 0

export const getRTStabValue = (store: AppStore) => Math.min(levelOf(store.getCurrentDevice()), MOST_SHOWN)

export function 设置RTStab(store: AppStore, value: number): void {
  store.getCurrentDevice().磁轴.RTStab_value = value
}

export function toggleRTStab(store: AppStore): void {
  const device = store.getCurrentDevice()
  const level = levelOf(device)
  saveStored(nameOf(device.deviceType.id), level)
  设置RTStab(store, isRTStabOn(store) ? 0 : level)
}

/** The last level is remembered for each model. */
export const forgetRtStability = (id: number) => removeLocalStorage(nameOf(id))
