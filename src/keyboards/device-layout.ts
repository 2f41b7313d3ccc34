import { keysOfMatrix } from '@/device/codec/key-action-codec'
import type { DJ } from '@/device/core/device-state-model'
import { hidCodeMapHtmlCode } from '@/device/core/key-codes'
import { generateLayout, type KeyMappingUiInfo } from '@/keys/layout/keyboard-layout'

const MATRIX_ROWS = 6

const isEuropean = (name = '') => /_(uk|fr|de|br|tr|jp)(_|$)/i.test(name)

/** Where the keys of a keyboard stand, from its default matrix; nothing before that is known. */
export function layoutOfDevice({ defaultMatrix, deviceType }: DJ): KeyMappingUiInfo | undefined {
  const keys = keysOfMatrix(defaultMatrix ?? []).flatMap(({ slot, original, index }) => {
    const code = original && hidCodeMapHtmlCode(original, index)
    return code ? { code, column: Math.floor(slot / MATRIX_ROWS), row: slot % MATRIX_ROWS } : []
  })
  if (!keys.length) return undefined
  const european = isEuropean(deviceType.keyLayout) || isEuropean(deviceType.name)
  return generateLayout(keys, { knob: deviceType.other?.knobKeyCodes, european })
}
