import type { FnSystem } from './catalog-types'
import { fnEdits, type KeyChangeAction, type KeyChangeType, strokeEdits } from './key-config'

/** Where an edit belongs: an edit made before a switch of the profile still goes to the profile it was made on. */
export interface EditPlace {
  profile: number
  fnLayer: number
  fnSystem: FnSystem
}

/** What kind of edit it is decides whether it is the profile or the Fn layer of its place. */
export interface KeyLayer extends EditPlace {
  type: KeyChangeType
}

/** What an edit changes of its keys. How a key is pressed says nothing of what it does, unless it is an advanced one. */
const partsOf = ({ type, profile, fnLayer, fnSystem }: KeyLayer, isAdvanced = false): string[] => {
  if (fnEdits.includes(type)) return [`${fnSystem} ${fnLayer}`]
  const [action, travel] = [`${profile} action`, `${profile} travel`]
  if (isAdvanced) return [action, travel]
  return type === '改键' ? [action] : strokeEdits.includes(type) ? [travel] : [action, travel]
}

/** Of a key; without one, of all of them. */
const nameOf = (part: string, key: string | number = '') => `${part} ${key}`

/** Counts the edits of all devices, which tells which of two came later. */
let editCount = 0

/** For whoever asks later whether something was edited since. */
export const editsSoFar = () => editCount

/** All that was ever edited on a device: reached in another way, it has another history, and what is later there counts. */
export class EditHistory {
  /** The number of the last edit of each key and part, as a factory reset has one that edits everything. */
  private readonly edited = new Map<string, number>()
  private resetAt = 0

  constructor(
    /** The keys of a layer that are known to have an advanced function. */
    private readonly advancedIn: (layer: KeyLayer) => string[],
  ) {}

  note(layer: KeyLayer, keys: KeyChangeAction['keys'], advanced: KeyChangeAction['keys']): void {
    for (const key of keys.length ? keys : [''])
      for (const part of partsOf(layer, advanced.includes(key))) this.edited.set(nameOf(part, key), ++editCount)
  }

  noteReset(): void {
    this.resetAt = ++editCount
  }

  /** Whatever was edited before, here or by another link to the device, is gone with that. */
  get wasReset(): boolean {
    return this.resetAt > 0
  }

  wasEdited = (layer: KeyLayer, key?: string) => partsOf(layer).some(part => this.edited.has(nameOf(part, key)))

  isEditedSince = (count: number) => [...this.edited.values()].some(number => number > count)

  /** Whether a key was edited here after it was in another history: that of the same device, reached in another way. */
  isLater(other: EditHistory, layer: KeyLayer, key?: string): boolean {
    const isLaterIn = (part: string) => this.lastEdit(part, key) > other.lastEdit(part, key)
    const parts = partsOf(layer, key !== undefined && other.advancedIn(layer).includes(key))
    // Half an advanced function is none.
    return key === undefined ? parts.every(isLaterIn) : parts.some(isLaterIn)
  }

  /** The keys of a layer that were edited here after another history had an edit of the whole layer. */
  keysLaterThan(other: EditHistory, layer: KeyLayer): string[] {
    const later = partsOf(layer).flatMap(part =>
      [...this.edited].flatMap(([name, number]) =>
        name.startsWith(nameOf(part)) && number > other.lastEdit(part) ? name.slice(nameOf(part).length) : [],
      ),
    )
    return [...new Set(later)].filter(Boolean)
  }

  private lastEdit = (part: string, key?: string) =>
    Math.max(this.resetAt, this.edited.get(nameOf(part)) ?? 0, this.edited.get(nameOf(part, key)) ?? 0)
}
