import { isStorageBlocked } from '@/common/storage'
import { tell } from '@/device/core/subjects'
import type { TextKey } from '@/languages/strings'

/** Macros take the most room by far. */
export const noRoom: TextKey = '存储空间已满，请删除不再需要的宏'

export const keepsNothing: TextKey = '浏览器不允许本页面保存数据，请在浏览器设置中允许本页面使用Cookie和网站数据'

/** Why the browser has not kept something, with what its user can do about it. */
export const whyUnkept = (): TextKey => (isStorageBlocked() ? keepsNothing : noRoom)

/** For what users set here once and for all: it would come back with the next visit. */
export function tellUnlessKept(isKept: boolean): boolean {
  if (!isKept) tell('error', whyUnkept())
  return isKept
}
