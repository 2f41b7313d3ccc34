import { loadStored, saveStored } from '@/common/storage'
import { isAmount, isObject } from '../record-checks'

export interface MacroChange {
  time: number
  isDeletion: boolean
}

const KEY = 'MACRO_CHANGES'

const isChange = (value: unknown) => isObject(value) && isAmount(value.time)
const areChanges = (value: unknown): value is Record<string, MacroChange> =>
  isObject(value) && Object.values(value).every(isChange)

/**
 * What was changed or deleted here while the works still have it otherwise, by the ids of the macros. Without it a deleted
 * macro would look like one that isn't here yet, such as that of another browser.
 */
export const macroChanges = {
  all: () => loadStored(KEY, areChanges) ?? {},
  /** False when the browser's storage takes no more. */
  note: (id: string, isDeletion = false) =>
    saveStored(KEY, { ...macroChanges.all(), [id]: { time: Date.now(), isDeletion } }),
  /** For a change that the works have by now, unless another one came after it. */
  settle(id: string, { time }: MacroChange): void {
    const changes = macroChanges.all()
    if (changes[id]?.time === time) saveStored(KEY, { ...changes, [id]: undefined })
  },
}
