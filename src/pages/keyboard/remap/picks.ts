import type { AppStore } from '@/store/app-store'
import { MOST_KEYS } from '@/store/keys/key-layers'
import { 系统按键 } from '@/store/keys/key-status'

/** Whether no key is selected that could take another function. */
export const isRemapLocked = (store: AppStore) =>
  !store.当前选中按键_单键 || (store.isFnLayer && 系统按键(store).has(store.当前选中按键_单键))

export const canPick = (picked: string[], code: string) => picked.length < MOST_KEYS || picked.includes(code)

/** A picked key is dropped; another one joins the combination while there is room. */
export function togglePick(picked: string[], code: string): string[] {
  if (picked.includes(code)) return picked.filter(other => other !== code)
  return canPick(picked, code) ? [...picked, code] : picked
}

/** A click on a key, which a combination shall have or lose. */
export function pickKey(store: AppStore, code: string): void {
  store.改键_组合键列表_全局 = togglePick(store.改键_组合键列表_全局, code)
  store.改键_显示高亮 = false
}

/** The label of a key where it has one line. */
export const onOneLine = (label: string) => label.replace('\n', ' ')
