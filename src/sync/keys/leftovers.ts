import type { MatrixKey } from '@/device/codec/key-action-codec'
import type { FnSystem } from '@/device/core/catalog-types'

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

/** Those of each model, since a keyboard keeps them when the connection ends, and returns at another address. */
const ofModels = new Map<number, Map<string, KeyValue>>()

/**
 * Values that a write has left half done: it broke off, or a part of it got lost. Keyboards hold the parts back until the
 * last one comes, and the next write of its kind brings that. So what they tell before it says nothing about these.
 */
export class Leftovers {
  private readonly own: Map<string, KeyValue>
  private readonly ofModel: Map<string, KeyValue>

  constructor(model: number) {
    this.ofModel = ofModels.get(model) ?? new Map()
    ofModels.set(model, this.ofModel)
    this.own = new Map(this.ofModel)
  }

  add(values: KeyValue[]): void {
    for (const value of values) {
      for (const all of [this.own, this.ofModel]) all.set(nameOf(value), value)
    }
  }

  /** A whole write of the kind has arrived: from here on the keyboard tells what has become of them. */
  takeAll(kind: Place['kind']): KeyValue[] {
    const taken = [...this.own.values()].filter(value => value.kind === kind)
    for (const value of taken) for (const all of [this.own, this.ofModel]) all.delete(nameOf(value))
    return taken
  }
}
