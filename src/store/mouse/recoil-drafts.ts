import { sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import type { AppStore } from '../app-store'

/**
 * Gives a mouse the recoil table that was not saved when another one of its model left. One that has just come is likely to
 * be the same, which a browser gives a new address each time. So is one that was there all along, if it is reached in
 * another way: the cable was pulled out, or put in.
 */
export function inheritRecoilDraft({ deviceDic, recoilDrafts }: AppStore, heir: DJ, isNew: boolean): void {
  const { id, connect } = heir.deviceType
  const key = sessionKeyOf(heir.deviceType)
  const isLeft = (other: string): boolean => {
    const owner = deviceDic[other]
    const isSameMouse = owner && owner.deviceType.connect !== connect && (!owner.isOnline || owner.isSleep)
    return other.startsWith(`${id}_`) && (isSameMouse || (isNew && !owner?.isOnline))
  }
  const left = recoilDrafts.has(key) ? undefined : [...recoilDrafts.keys()].findLast(isLeft)
  if (!left) return
  recoilDrafts.set(key, recoilDrafts.get(left)!)
  recoilDrafts.delete(left)
}
