import { deepEqual } from '@/common/deep-equal'
import { EditHistory, type EditPlace, type KeyLayer } from './edit-history'
import type { KeyChangeAction, KeyChangeType } from './key-config'

export type PendingEdit = KeyChangeAction &
  EditPlace & {
    /** Which keys had an advanced function, or got one: who edits how they are pressed edits what they do. */
    advanced: KeyChangeAction['keys']
  }

/** A user action under way: what it has asked for last, and which keys were advanced when it began. */
interface Scope {
  last?: KeyChangeAction
  advanced: string[]
}

/**
 * The key edits that the device has not taken yet, oldest first, one entry for each user action.
 * The key task serves them in order and removes only what it served, so an edit made during a write stays.
 */
export class EditList {
  private waiting: PendingEdit[] = []
  private inService = new Set<PendingEdit>()
  private beforeReset = new Set<PendingEdit>()
  private scope?: Scope
  /** Also of what the device has taken. */
  readonly history = new EditHistory(({ type, profile }) =>
    this.placeOf(type)?.profile === profile ? this.advancedKeys() : [],
  )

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
    if (edit.type !== '切换设备') this.history.note(edit, edit.keys, edit.advanced)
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

  /** The device was edited in another way, too: keys that were edited there later no longer wait here. */
  yieldTo(later: EditList): void {
    const isLater = (layer: KeyLayer, key?: string) => later.history.isLater(this.history, layer, key)
    this.waiting = this.waiting.flatMap(edit => {
      if (!edit.keys.length) return isLater(edit) ? [] : [edit]
      const isLeft = (type: KeyChangeType) => (key: string | number) => !isLater({ ...edit, type }, String(key))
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
    this.history.noteReset()
    for (const edit of this.beforeReset) this.remove(edit)
    this.beforeReset.clear()
  }

  clear(): void {
    this.waiting = []
    this.inService.clear()
  }
}
