import { keysOfMatrix } from '@/device/codec/key-action-codec'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { DJ } from '@/device/core/device-state-model'
import { hidCodeMapHtmlCode } from '@/device/core/key-codes'
import { drawnLayout, layoutNameOf } from '@/keys/layout/drawn-layouts'
import type { GridKey } from '@/keys/layout/grid-key'
import { generateLayout, type KeyMappingUiInfo } from '@/keys/layout/keyboard-layout'
import { standardKeys } from '@/keys/layout/standard-keys'

const MATRIX_ROWS = 6

const isEuropean = (name = '') => /_(uk|fr|de|br|tr|jp)(_|$)/i.test(name)

const FULL_SIZE = 104

function keysOf(defaultMatrix: readonly number[]): GridKey[] {
  return keysOfMatrix(defaultMatrix).flatMap(({ slot, original, index }) => {
    const code = hidCodeMapHtmlCode(original, index)
    return code ? { code, column: Math.floor(slot / MATRIX_ROWS), row: slot % MATRIX_ROWS } : []
  })
}

/** What a knob sends when it is turned or pressed is up to the keyboard, not to the drawing. */
function withKnobOf({ layout, ...size }: KeyMappingUiInfo, knobCodes: readonly string[]): KeyMappingUiInfo {
  const segments = Object.keys(layout).filter(code => layout[code].type === 'knob')
  const codeOf = (code: string) => knobCodes[segments.indexOf(code)] ?? code
  return { ...size, layout: Object.fromEntries(Object.entries(layout).map(([code, entry]) => [codeOf(code), entry])) }
}

/** What the catalog tells of a keyboard's looks. */
type KeyboardLooks = Pick<DeviceCatalogEntry, 'name' | 'keyLayout' | 'other'>

/** Where the keys of a keyboard stand. One whose keys nobody told is drawn as the usual one of its size. */
export function layoutOfKeyboard(matrix: readonly number[], { name, keyLayout, other }: KeyboardLooks) {
  const keys = keysOf(matrix)
  const knob = other?.knobKeyCodes
  const drawn = drawnLayout(layoutNameOf(keyLayout))
  const table = drawn && withKnobOf(drawn, knob ?? [])
  if (table && Object.keys(table.layout).every(code => keys.some(key => key.code === code))) return table
  const size = Number(/\d+/.exec(keyLayout ?? '')?.[0] ?? FULL_SIZE)
  const european = other?.isIso || isEuropean(keyLayout) || isEuropean(name)
  const { furtherKeyCodes: further, outerKeyCodes: outer } = other ?? {}
  return generateLayout(keys.length ? keys : standardKeys(size), { knob, european, further, outer })
}

/** The picture of a connected keyboard; nothing before its keys are known. */
export const layoutOfDevice = ({ defaultMatrix, deviceType }: DJ): KeyMappingUiInfo | undefined =>
  defaultMatrix && layoutOfKeyboard(defaultMatrix, deviceType)
