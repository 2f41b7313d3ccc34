import { loadStored, saveStored } from '@/common/storage'
import type { DJ } from '@/device/core/device-state-model'

const STORED = 'deviceInView'

const isId = (value: unknown): value is number => Number.isInteger(value)

let last: number | undefined

/** A model: in a browser a device has another address at each visit. */
export function rememberInView({ deviceType: { id } }: DJ): void {
  if (id !== last) saveStored(STORED, id)
  last = id
}

/** Whether the device, or one like it, was in view before all devices went, also in an earlier visit. */
export const wasInView = ({ deviceType: { id } }: DJ) => id === (last ?? loadStored(STORED, isId))
