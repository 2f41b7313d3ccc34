import type { MagnetismMode } from '@/device/core/magnetic-types'
import { type KeyValue, nameOf } from './leftovers'

/** Why a value may not be as it is believed to be, and which one counts when the keyboard holds another. */
type DoubtReason =
  /** It was told, or set, in an earlier visit or before an absence: the keyboard is right. */
  | 'remembered'
  /** Its key was given a function. Of how it is pressed that says only that no advanced function hides it. */
  | 'remapped'
  /** It was set here, but not sent, since the keyboard was believed to hold it. */
  | 'unsent'
  /** It was sent by radio. */
  | 'sent'
  /** A later write may have completed an earlier one that broke off: it is looked at once more. */
  | 'late'
  /** The keyboard has refused it, and may hold it all the same, or a part of it. */
  | 'refused'

export interface Doubt extends KeyValue {
  reason: DoubtReason
  /** What the keyboard held before it was written: an action in the form in which it is told, or how the key was pressed. */
  before?: string | MagnetismMode
}

/** It was set here; otherwise the keyboard is right. */
export const isWritten = ({ reason }: Doubt) => reason !== 'remembered'

/** Its user waits until the keyboard has shown what has become of it. */
export const isSent = ({ reason }: Doubt) => ['sent', 'late', 'refused'].includes(reason)

/** Its key was set here, and not only given another function. */
export const isOpen = ({ reason }: Doubt) => reason !== 'remapped'

/** Why a value is in doubt that was so before. */
function joined(known: DoubtReason, later: DoubtReason): DoubtReason {
  if (known === later || later === 'refused') return later
  if (known === 'remembered') return later === 'late' ? known : later
  return [known, later].every(reason => reason === 'unsent' || reason === 'remapped') ? 'unsent' : 'sent'
}

/**
 * The one place that says what a keyboard is not known for sure to hold, and why. A value that does not stand here is known: the
 * keyboard has told it, or has taken it by cable.
 */
export class KeyDoubts {
  /** By place and key: some 1,800 when all that is remembered of a keyboard is in doubt. */
  private readonly doubts = new Map<string, Doubt>()

  get all(): Doubt[] {
    return [...this.doubts.values()]
  }

  get written(): Doubt[] {
    return this.all.filter(isWritten)
  }

  has = (value: KeyValue) => this.doubts.has(nameOf(value))

  add(doubt: Doubt): void {
    const known = this.doubts.get(nameOf(doubt))
    if (!known) return void this.doubts.set(nameOf(doubt), doubt)
    known.reason = joined(known.reason, doubt.reason)
    // Of what is only remembered the keyboard knows better, whatever has become of it.
    if (isWritten(known)) known.before ??= doubt.before
  }

  /** It may have changed since it was told. What is in doubt already stays so for the reason that it has. */
  addRemembered(value: KeyValue): void {
    if (!this.has(value)) this.doubts.set(nameOf(value), { ...value, reason: 'remembered' })
  }

  /** The keyboard has told it. */
  end = (value: KeyValue) => this.doubts.delete(nameOf(value))

  clear = () => this.doubts.clear()
}
