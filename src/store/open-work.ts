/**
 * The work that a drawing was opened from or last saved as; empty for one that is new. All steps of "undo" within the
 * drawing share this object, so that each of them knows what is saved or renamed later.
 */
export interface OpenWork {
  id?: string
  title?: string
  /** The next animation that is saved takes its place. */
  isReplaced?: boolean
}
