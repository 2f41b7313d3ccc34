import { tell } from '@/device/core/subjects'
import type { TextKey } from '@/languages/strings'

/**
 * The work that a drawing was opened from or last saved as; empty for one that is new. All steps of "undo" within the
 * drawing share this object, so that each of them knows what is saved or renamed later.
 */
export interface OpenWork {
  id?: string
  title?: string
  /** The next animation that is saved takes its place. */
  isReplaced?: boolean
  /** It comes from what its user has shared. There it stays as it was, whatever is saved here. */
  isShared?: boolean
}

export const tellSaved = ({ isShared }: OpenWork, text: TextKey) =>
  tell('success', isShared ? '保存成功。社区中仍是旧版本，重新分享后才会更新' : text)
