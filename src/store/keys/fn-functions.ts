import { keysOfMatrix } from '@/device/codec/key-action-codec'
import type { AppStore } from '../app-store'
import { codeOf, currentLayerEntry } from './key-layers'

/** By a model's own Fn layer. The keyboard view asks for every key. */
const keysWithFunction = new WeakMap<readonly number[], Set<string>>()

function findKeys(matrix: readonly number[], fnMatrix: readonly number[]): Set<string> {
  const hasFunction = (slot: number) => fnMatrix.slice(slot * 4, slot * 4 + 4).some(Boolean)
  return new Set(keysOfMatrix(matrix).flatMap(key => (hasFunction(key.slot) ? (codeOf(key) ?? []) : [])))
}

/** Whether the model gives the key a function on the Fn layer in view. Most keys do nothing there. */
export function hasFnFunction(store: AppStore, code: string): boolean {
  const { defaultMatrix, session } = store.getCurrentDevice()
  const fnMatrix = session.fnMatrixOf(currentLayerEntry(store)?.fnSys ?? 'win')
  if (!defaultMatrix || !fnMatrix) return false
  const codes = keysWithFunction.get(fnMatrix) ?? findKeys(defaultMatrix, fnMatrix)
  keysWithFunction.set(fnMatrix, codes)
  return codes.has(code)
}
