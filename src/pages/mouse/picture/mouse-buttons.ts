import { changeArrToConfig, keysOfMatrix } from '@/device/codec/key-action-codec'
import type { KeyIdentity } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import { resolveKeyLabel } from '@/keyboards/grids/key-label'

export interface MouseButton extends KeyIdentity {
  /** The source text of its name; empty for one that has none but its number. */
  code: string
}

/** Every mouse has places for them, though hardly a wheel can be tilted. */
const tilts: number[] = [KeyCode.WheelLeft, KeyCode.WheelRight]

/** The buttons that a mouse has, as its default matrix lists them, named by what they do from the start. */
export const buttonsOfMatrix = (matrix: readonly number[]): MouseButton[] =>
  keysOfMatrix(matrix)
    .filter(({ original }) => original && !tilts.includes(original))
    .map(({ original, index, action }) => {
      const label = resolveKeyLabel(original, changeArrToConfig(action, original, index))
      return { original, index, code: ['系统按键', '设备功能'].includes(label.text) ? '' : label.text }
    })
