import { keysOfMatrix, type MatrixKey } from '@/device/codec/key-action-codec'
import { mouseFunctionOf, offeredFunctionOf } from '@/device/codec/key-action-tables'
import type { KeyIdentity } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import { resolveKeyLabel } from '@/keyboards/key-label'

export interface MouseButton extends KeyIdentity {
  /** The source text of its name; empty for one that has none but its number. */
  code: string
}

/** Every mouse has places for them, though hardly a wheel can be tilted. */
const tilts: number[] = [KeyCode.WheelLeft, KeyCode.WheelRight]

/** What a button types from the start. */
function keysTyped({ original, index, action: [kind, skey, key, key2] }: MatrixKey): string {
  return kind === 0 ? resolveKeyLabel(original, { type: 'combo', original, index, skey, key, key2 }).text : ''
}

/** The buttons that a mouse has, as its default matrix lists them, named by what they do from the start. */
export const buttonsOfMatrix = (matrix: readonly number[]): MouseButton[] =>
  keysOfMatrix(matrix)
    .filter(({ original }) => original && !tilts.includes(original))
    .map(button => ({
      original: button.original,
      index: button.index,
      code: mouseFunctionOf(button.original) ?? offeredFunctionOf(button.action) ?? keysTyped(button),
    }))
