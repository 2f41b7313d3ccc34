import { deepEqual } from '@/common/deep-equal'
import type { FnSystem } from './catalog-types'
import type { KeyChangeAction, KeyChangeType } from './key-config'

/** Where an edit belongs: an edit made before a switch of the profile still goes to the profile it was made on. */
interface EditPlace {
  profile: number
  fnLayer: number
  fnSystem: FnSystem
}

/** Edits of an Fn layer, which all profiles share. */
export const fnEdits: KeyChangeType[] = ['fn键', '恢复fn键', 'fn配置修改']

/** Edits of how keys are pressed, alone or with another one. */
export const strokeEdits: KeyChangeType[] = ['磁轴修改', 'snap']

export type PendingEdit = KeyChangeAction &
  EditPlace & {
    /** Those of its keys that had an advanced function, or got one: who edits how they are pressed edits what they do. */
    advanced: KeyChangeAction['keys']
  }

type KeyLayer = Pick<PendingEdit, 'type' | keyof EditPlace>

/** What an edit changes of its keys. How a key is pressed says nothing of what it does, unless it is an advanced one. */
const partsOf = ({ type, profile, fnLayer, fnSystem }: KeyLayer, isAdvanced = false): string[] => {
  if (fnEdits.includes(type)) return [`${fnSystem} ${fnLayer}`]
  const [action, travel] = [`${profile} action`, `${profile} travel`]
  if (isAdvanced) return [action, travel]
  return type === '改键' ? [action] : strokeEdits.includes(type) ? [travel] : [action, travel]
}

/** Of a key; without one, of all of them. */
const nameOf = (part: string, key: string | number = '') => `${part} ${key}`

/** A user action under way: what it has asked for last, and which keys were advanced when it began. */
interface Scope {
  last?: KeyChangeAction
  advanced: string[]
}

/** Counts the edits of all devices, which tells which of two came later. */
let editCount = 0

/** For whoever asks later whether something was edited since. */
export const editsSoFar = () => editCount

/**
 * The key edits that the device has not taken yet, oldest first, one entry for each user action.
 * The key task serves them in order and removes only what it served, so an edit made during a write stays.
 */
export class EditList {
  private waiting: PendingEdit[] = []
  private inService = new Set<PendingEdit>()
  private beforeReset = new Set<PendingEdit>()
  private scope?: Scope
  /** All that was ever edited, with the number of the last edit, as a factory reset has one that edits everything. */
  private readonly edited = new Map<string, number>()
  private resetAt = 0

  /** Told of every edit that waits; the session manager writes it soon. */
  onAdd: () => void = () => {}

  constructor(
    /** Nothing while the layer that an edit would change is still to be read. */
    private readonly placeOf: (type: KeyChangeType) => EditPlace | undefined,
    /** The keys that have an advanced function, which is what they do and how they are pressed in one. */
    private readonly advancedKeys: () => string[] = () => [],
  ) {}

  get last(): KeyChangeAction | undefined {
    return this.waiting.at(-1)
  }

  /** All that waits, oldest first. */
  get all(): readonly PendingEdit[] {
    return this.waiting
  }

  has(type: KeyChangeType): boolean {
    return this.waiting.some(edit => edit.type === type)
  }

  get size(): number {
    return this.waiting.length
  }

  /** Whether something would be lost with the edits. That another device was selected is among them too. */
  get holdsChanges(): boolean {
    return this.waiting.some(edit => edit.type !== '切换设备')
  }

  /** Asks for a write. Within `asOne` only the last of several requests counts. */
  add(action: KeyChangeAction): void {
    if (this.scope) this.scope.last = action
    else this.addAfter(action, [])
  }

  private addAfter(action: KeyChangeAction, formerlyAdvanced: string[]): void {
    const place = this.placeOf(action.type)
    if (!place) return
    // A remap says nothing of how a key is pressed but that it has no advanced function any more.
    const advanced = [...(action.type === '改键' ? [] : formerlyAdvanced), ...this.advancedKeys()]
    const edit: PendingEdit = { ...action, ...place, advanced: action.keys.filter(key => advanced.includes(`${key}`)) }
    // Whoever turns to a device has edited nothing on it yet.
    if (edit.type !== '切换设备')
      for (const key of edit.keys.length ? edit.keys : [''])
        for (const part of partsOf(edit, edit.advanced.includes(key))) this.edited.set(nameOf(part, key), ++editCount)
    this.resume(edit)
  }

  /** Lets an edit wait, perhaps again. A drag repeats one many times; the task writes the record's latest values anyway. */
  resume(edit: PendingEdit): void {
    const last = this.waiting.at(-1)
    const isOpen = last && !this.inService.has(last) && !this.beforeReset.has(last)
    if (isOpen && deepEqual(last, edit)) return
    this.waiting.push(edit)
    this.onAdd()
  }

  /** Runs the steps of one user action; whatever they ask for becomes one entry. */
  asOne<T>(steps: () => T): T {
    if (this.scope) return steps()
    const scope: Scope = (this.scope = { advanced: this.advancedKeys() })
    try {
      return steps()
    } finally {
      this.scope = undefined
      if (scope.last) this.addAfter(scope.last, scope.advanced)
    }
  }

  /** All edits, which now count as being written: an equal edit made meanwhile is an entry of its own. */
  takeAll(): PendingEdit[] {
    this.inService = new Set(this.waiting)
    return [...this.waiting]
  }

  /** The edit reached the device, or never can. */
  remove(edit: PendingEdit): void {
    this.inService.delete(edit)
    this.waiting = this.waiting.filter(other => other !== edit)
  }

  /** The device refused the edit: it stays in its place and is tried again. */
  putBack(edit: PendingEdit): void {
    this.inService.delete(edit)
  }

  /** Whatever was edited before, here or by another link to the device, is gone with that. */
  get wasReset(): boolean {
    return this.resetAt > 0
  }

  wasEdited = (layer: KeyLayer, key?: string) => partsOf(layer).some(part => this.edited.has(nameOf(part, key)))

  isEditedSince = (count: number) => [...this.edited.values()].some(number => number > count)

  /** Whether a key was edited here after it was in another list: that of the same device, reached in another way. */
  isLater(other: EditList, layer: KeyLayer, key?: string): boolean {
    const isLaterIn = (part: string) => this.lastEdit(part, key) > other.lastEdit(part, key)
    const parts = other.partsOfKey(layer, key)
    // Half an advanced function is none.
    return key === undefined ? parts.every(isLaterIn) : parts.some(isLaterIn)
  }

  /** The keys of a layer that were edited here after another list had an edit of the whole layer. */
  keysLaterThan(other: EditList, layer: KeyLayer): string[] {
    const later = partsOf(layer).flatMap(part =>
      [...this.edited].flatMap(([name, number]) =>
        name.startsWith(nameOf(part)) && number > other.lastEdit(part) ? name.slice(nameOf(part).length) : [],
      ),
    )
    return [...new Set(later)].filter(Boolean)
  }

  private partsOfKey(layer: KeyLayer, key = ''): string[] {
    const isInView = this.placeOf(layer.type)?.profile === layer.profile
    return partsOf(layer, isInView && this.advancedKeys().includes(key))
  }

  private lastEdit = (part: string, key?: string) =>
    Math.max(this.resetAt, this.edited.get(nameOf(part)) ?? 0, this.edited.get(nameOf(part, key)) ?? 0)

  /** The device was edited in another way, too: keys that were edited there later no longer wait here. */
  yieldTo(later: EditList): void {
    this.waiting = this.waiting.flatMap(edit => {
      if (!edit.keys.length) return later.isLater(this, edit) ? [] : [edit]
      const isLeft = (type: KeyChangeType) => (key: string | number) =>
        !later.isLater(this, { ...edit, type }, String(key))
      const advanced = edit.advanced.filter(isLeft('改键'))
      // Half a pair is none.
      if (edit.type === 'snap') return edit.keys.every(isLeft('snap')) ? [{ ...edit, advanced }] : []
      const [hasAction, hasTravel] = [isLeft('改键'), isLeft('磁轴修改')]
      // Of a restored key only one half may be older.
      const halves: [KeyChangeType, (key: string | number) => boolean][] = [
        ['恢复按键', key => hasAction(key) && hasTravel(key)],
        ['改键', key => hasAction(key) && !hasTravel(key)],
        ['磁轴修改', key => !hasAction(key) && hasTravel(key)],
      ]
      return (edit.type === '恢复按键' ? halves : [[edit.type, isLeft(edit.type)] as const])
        .map(([type, isMeant]) => ({ ...edit, advanced, type, keys: edit.keys.filter(isMeant) }))
        .filter(({ keys }) => keys.length)
    })
  }

  /** A factory reset is asked for: what waits now is undone by it, unless the device refuses. */
  expectReset(): void {
    this.beforeReset = new Set(this.waiting)
  }

  /** The device was reset. Whatever was edited since that was asked for still waits. */
  acceptReset(): void {
    this.resetAt = ++editCount
    for (const edit of this.beforeReset) this.remove(edit)
    this.beforeReset.clear()
  }

  clear(): void {
    this.waiting = []
    this.inService.clear()
  }
}
