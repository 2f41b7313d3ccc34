import { loadStored, removeLocalStorage, saveStored } from '@/common/storage'
import type { MatrixKey } from '@/device/codec/key-action-codec'
import type { FnSystem } from '@/device/core/catalog-types'
import { isListOf, isObject } from '@/store/record-checks'

/** Where a key has a value: what it does on a layer or an Fn layer, or how it is pressed. */
export interface Place {
  kind: 'action' | 'travel' | 'fn'
  profile: number
  sonProfile: number
  fnSys?: FnSystem
}

export interface KeyValue extends Place {
  key: MatrixKey
}

export const nameOf = ({ kind, profile, sonProfile, fnSys, key }: Place & Partial<KeyValue>) =>
  [kind, profile, sonProfile, fnSys, key?.slot].join()

const isPlace = (place: unknown): place is Place =>
  isObject(place) && [place.profile, place.sonProfile].every(Number.isInteger)

const arePlaces = (places: unknown): places is Place[] => isListOf(places, isPlace)

/**
 * Values that a write has left half done: it broke off, or a part of it got lost. Keyboards hold the parts back until the
 * last one comes, and the next write of its kind brings that. So what they tell before it says nothing about these.
 *
 * The storage names their places by model, since a keyboard may return at another address, or to a page that was opened
 * anew. There nobody knows the keys any more: it may be any of them.
 */
export class Leftovers {
  private readonly values = new Map<string, KeyValue>()
  private readonly storageKey: string

  constructor(model: number, keys: MatrixKey[]) {
    this.storageKey = `unfinishedKeys_${model}`
    this.add(this.stored.flatMap(place => keys.map(key => ({ ...place, key }))))
  }

  /** Something is about to be written there. The page may be closed before it is done. */
  expectAt(places: Place[]): void {
    const all = [...this.stored, ...places].map((place): [string, Place] => [nameOf(place), place])
    saveStored(this.storageKey, [...new Map(all).values()])
  }

  add(values: KeyValue[]): void {
    for (const value of values) this.values.set(nameOf(value), value)
  }

  /** A whole write of the kind has arrived: from here on the keyboard tells what has become of them. */
  takeAll(kind: Place['kind']): KeyValue[] {
    const taken = [...this.values.values()].filter(value => value.kind === kind)
    for (const value of taken) this.values.delete(nameOf(value))
    return taken
  }

  /** All that was written is done. */
  settle(): void {
    if (!this.values.size) removeLocalStorage(this.storageKey)
  }

  private get stored(): Place[] {
    return loadStored(this.storageKey, arePlaces) ?? []
  }
}
