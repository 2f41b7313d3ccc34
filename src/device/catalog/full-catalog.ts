import { bootHelpEntries } from './boot-devices'
import { dongleEntries } from './dongles'
import { extraKeyboardEntries, keyboardEntries } from './keyboards'
import { mouseEntries } from './mice'
import { moreKeyboards } from './more-keyboards'
import { plainEntries, universalEntries } from './universal-devices'

export { bootHelpEntries, keyboardEntries }

/** Every device that this program knows. An id may stand here twice: the first one counts. */
export const fullDeviceCatalog = [
  ...keyboardEntries,
  ...mouseEntries,
  ...bootHelpEntries,
  ...moreKeyboards,
  ...universalEntries,
  ...dongleEntries,
  ...extraKeyboardEntries,
  ...plainEntries,
]
