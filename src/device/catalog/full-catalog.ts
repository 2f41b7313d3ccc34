/*
 * Joins the separate tables into one list, which look-ups by id search from its start. The order
 * of the tables therefore decides which entry wins: what `repeatedKeyboards` makes stands before
 * `extraKeyboardEntries`, although it is made from them too.
 */
import { bootHelpEntries } from './boot-devices'
import { dongleEntries } from './dongles'
import { extraKeyboardEntries, keyboardEntries } from './keyboards'
import { kv5088Keyboards } from './kv5088-keyboards'
import { mouseEntries } from './mice'
import { moreMice } from './more-mice'
import { otherKeyboards } from './other-keyboards'
import { repeatedKeyboards } from './repeated-keyboards'
import { plainEntries, universalEntries } from './universal-devices'

/**
 * Passed on separately because `findBootEntry` and `tellsFactoryReset` search these alone.
 */
export { bootHelpEntries, keyboardEntries }

/** Every device that this program knows. An id may stand here twice: the first one counts. */
export const fullDeviceCatalog = [
  ...keyboardEntries,
  ...mouseEntries,
  ...bootHelpEntries,
  ...kv5088Keyboards,
  ...otherKeyboards,
  ...repeatedKeyboards([...kv5088Keyboards, ...otherKeyboards, ...extraKeyboardEntries]),
  ...universalEntries,
  ...moreMice,
  ...dongleEntries,
  ...extraKeyboardEntries,
  ...plainEntries,
]
