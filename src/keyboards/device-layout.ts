import { keysOfMatrix } from '@/device/codec/key-action-codec'
import type { DJ } from '@/device/core/device-state-model'
import { hidCodeMapHtmlCode } from '@/device/core/key-codes'
import { drawnLayout } from '@/keys/layout/drawn-layouts'
import type { GridKey } from '@/keys/layout/key-grid'
import { generateLayout, type KeyMappingUiInfo } from '@/keys/layout/keyboard-layout'
import { standardKeys } from '@/keys/layout/standard-keys'

const MATRIX_ROWS = 6

const isEuropean = (name = '') => /_(uk|fr|de|br|tr|jp)(_|$)/i.test(name)

const FULL_SIZE = 104

function keysOfDevice(defaultMatrix: readonly number[]): GridKey[] {
  return keysOfMatrix(defaultMatrix).flatMap(({ slot, original, index }) => {
    const code = original && hidCodeMapHtmlCode(original, index)
    return code ? { code, column: Math.floor(slot / MATRIX_ROWS), row: slot % MATRIX_ROWS } : []
  })
}

/**
 * Where the keys of a keyboard stand, from its default matrix; nothing before that is known. A keyboard whose keys
 * nobody told is drawn as the usual one of its size.
 */
export function layoutOfDevice({ defaultMatrix, deviceType }: DJ): KeyMappingUiInfo | undefined {
  if (!defaultMatrix) return undefined
  const keys = keysOfDevice(defaultMatrix)
  const drawn = drawnLayout(deviceType.keyLayout)
  if (drawn && Object.keys(drawn.layout).every(code => keys.some(key => key.code === code))) return drawn
  const european = isEuropean(deviceType.keyLayout) || isEuropean(deviceType.name)
  const size = Number(/\d+/.exec(deviceType.keyLayout ?? '')?.[0] ?? FULL_SIZE)
  return generateLayout(keys.length ? keys : standardKeys(size), { knob: deviceType.other?.knobKeyCodes, european })
}
