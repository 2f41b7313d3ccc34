/*
 * Decides whether the advanced pages may write what they show to the keyboard, and tells the user
 * why not. One path serves a single selected key with a writer given by its page, the other a pair
 * of keys from the shared pair state. Both turn away Fn keys first, then keys that are already
 * bound, and clear the highlights only after a successful write.
 */
import { tell } from '@/device/core/subjects'
import type { TextKey } from '@/languages/strings'
import { createState_高级键_SnapKey } from '@/store/keys/advanced-key-states'
import type { AppStore } from '@/store/app-store'
import { getIsMDSKey, getIsSnapKey, type PairKind, 同步到设备_高级键_SnapKey } from '@/store/keys/key-pairs'
import { isFnKey } from '@/store/keys/remap'
import { reset_键盘状态_UI层 } from '@/store/keys/selection'

const pairs = {
  SnapKey: { has: getIsSnapKey, refusal: '当前按键已绑定SnapKey' },
  MDS: { has: getIsMDSKey, refusal: '当前按键已绑定MDS' },
} as const

/**
 * Drops both picked keys and the selection as well, so the user starts over with other keys.
 */
function refuseFnKey(store: AppStore): void {
  tell('error', 'Fn按键无法修改')
  store.state_高级键_SnapKey = createState_高级键_SnapKey()
  reset_键盘状态_UI层(store)
}

/** Gives the selected key what the page shows, unless it must stay what it is. Answers whether it got it. */
export function confirmKey(store: AppStore, write: (store: AppStore) => boolean): boolean {
  // With nothing selected it answers false without a message.
  const code = store.当前选中按键_单键
  if (!code) return false
  if (isFnKey(code)) {
    refuseFnKey(store)
    return false
  }
  // A member of either kind of pair is refused, and the writer isn't even called then.
  const pair = Object.values(pairs).find(({ has }) => has(store, code))
  const isDone = !pair && write(store)
  if (isDone) store.isHighlightKeyCells = false
  else tell('error', pair?.refusal ?? '写入失败')
  return isDone
}

/** Why the two keys of the page can't become a pair. */
function pairRefusal(store: AppStore, kind: PairKind): TextKey | undefined {
  const { 按键1: first, 按键2: second } = store.state_高级键_SnapKey
  if (!first) return '请选择按键1'
  if (!second) return '请选择按键2'
  if (first === second) return '请选择不同的按键'
  // The other kind is checked before the own one: for MDS with KeyA in a SnapKey pair, the message
  // names SnapKey rather than asking to restore a key.
  const other = pairs[kind === 'MDS' ? 'SnapKey' : 'MDS']
  if (other.has(store, first) || other.has(store, second)) return other.refusal
  if (pairs[kind].has(store, first)) return '请先恢复按键1'
  return pairs[kind].has(store, second) ? '请先恢复按键2' : undefined
}

export function confirmPair(store: AppStore, kind: PairKind): void {
  const { 按键1, 按键2 } = store.state_高级键_SnapKey
  // Comes before the check for missing keys, so an Fn key is reported even while the other place
  // is empty.
  if ([store.当前选中按键_单键, 按键1, 按键2].some(isFnKey)) return refuseFnKey(store)
  const refusal = pairRefusal(store, kind)
  if (refusal) return tell('error', refusal)
  // Returning here keeps the picked keys and the highlight, so the user can confirm again.
  if (!同步到设备_高级键_SnapKey(store, kind)) return tell('error', '写入失败')
  store.isHighlightKeyboard = false
  reset_键盘状态_UI层(store)
}
