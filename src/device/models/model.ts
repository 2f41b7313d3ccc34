import { sameBytes } from '@/device/core/bytes'
import type { DeviceModel, KeyboardFamily, ModelTraits, MouseFamily } from '@/device/core/device-model'
import type { KeyAction } from '@/device/core/key-config'
import { actionOf } from './key-actions'

/** Changes to a layer, as "KEY:ACTION" words. */
interface LayerChanges {
  /** The Fn layer for Windows; the other systems' layers tell how they differ from it. */
  fn?: string
  mac?: string
  ios?: string
  macro?: string
}

/** A keyboard told in full: its six rows of keys from left to right, "_" where the grid has no key. */
export interface KeyboardModel extends LayerChanges {
  family: KeyboardFamily
  own?: ModelTraits
  rows: string
}

/** A keyboard that has another one's layers, with these changes. */
export interface KeyboardVariant extends LayerChanges {
  family: KeyboardFamily
  own?: ModelTraits
  like: KeyboardModel
  keys?: string
}

export interface MouseModel {
  family: MouseFamily
  own?: ModelTraits
  /** The buttons in the order of their slots. */
  buttons: string
}

export type ModelFile = KeyboardModel | KeyboardVariant | MouseModel

type Layer = readonly KeyAction[]

const KEY_SLOTS = 128
const ROWS = 6
const emptyLayer: Layer = Array.from({ length: KEY_SLOTS }, () => actionOf('_'))

const wordsOf = (text = '') => text.split(/\s+/).filter(Boolean)

function grid(rows: string): Layer {
  const layer = [...emptyLayer]
  for (const [row, line] of rows.trim().split('\n').entries())
    for (const [column, word] of wordsOf(line).entries()) layer[column * ROWS + row] = actionOf(word)
  return layer
}

/** The slot of a key by name (Esc), of a second key of that name (Enter#2), or of a place in the grid (c13r0). */
function slotOf(name: string, keys: Layer): number {
  const place = /^c(\d+)r(\d)$/.exec(name)
  if (place) return Number(place[1]) * ROWS + Number(place[2])
  const [word, copy = '1'] = name.split('#')
  const action = actionOf(word)
  const slots = [...keys.keys()].filter(slot => sameBytes(keys[slot], action))
  const slot = slots[Number(copy) - 1]
  if (slot === undefined) throw new Error(`The keyboard has no key "${name}"`)
  return slot
}

function layer(changes: string | undefined, keys: Layer, under = emptyLayer): Layer {
  const result = [...under]
  for (const change of wordsOf(changes)) {
    const [name, action] = change.split(':')
    result[slotOf(name, keys)] = actionOf(action)
  }
  return result
}

function expandKeyboard(model: KeyboardModel | KeyboardVariant): Omit<DeviceModel, 'family'> {
  const like = 'like' in model ? model.like : model
  const likeKeys = grid(like.rows)
  const keys = 'like' in model ? layer(model.keys, likeKeys, likeKeys) : likeKeys
  const changed = (name: keyof LayerChanges, under?: Layer) => {
    if (model[name] === undefined && like[name] === undefined) return undefined
    const inherited = layer(like[name], likeKeys, under)
    return like === model ? inherited : layer(model[name], keys, inherited)
  }
  const fn = changed('fn')
  return {
    defaultMatrix: keys.flat(),
    defaultFnMatrix: fn?.flat(),
    defaultFnMacMatrix: changed('mac', fn)?.flat(),
    defaultFnIosMatrix: changed('ios', fn)?.flat(),
    defaultMacroMatrix: changed('macro')?.flat(),
  }
}

/** Turns a model file into what a device object takes: its layers as the device stores them, and its own values. */
export function expandModel(file: ModelFile): DeviceModel<ModelFile['family']> {
  const layers = 'buttons' in file ? { defaultMatrix: wordsOf(file.buttons).flatMap(actionOf) } : expandKeyboard(file)
  return { family: file.family, ...layers, ...file.own }
}
