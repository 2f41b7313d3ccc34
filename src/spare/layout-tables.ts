import { drawnLayout, layoutNameOf } from '@/keys/layout/drawn-layouts'
import type { KeyMappingUiInfo } from '@/keys/layout/keyboard-layout'
import { layoutOfKeyboard } from '@/store/keys/device-layout'

/** Fetches the default matrix of a model by its catalog name. */
type MatrixLoader = (model: string) => Promise<readonly number[] | undefined>

const knobKeyCodes = ['AudioVolumeDown', 'AudioVolumeMute', 'AudioVolumeUp']

async function tableOf(name: string, loadMatrix: MatrixLoader): Promise<KeyMappingUiInfo | null> {
  const { layoutNames } = await import('./layout-names')
  if (!layoutNames.has(name)) return null
  const drawn = drawnLayout(name)
  if (drawn) return drawn
  const { fullDeviceCatalog } = await import('@/device/catalog/full-catalog')
  const model = fullDeviceCatalog.find(({ keyLayout }) => layoutNameOf(keyLayout) === name)
  if (model) return layoutOfKeyboard((await loadMatrix(model.name)) ?? [], model)
  return layoutOfKeyboard([], { name, keyLayout: name, other: name.endsWith('_knob') ? { knobKeyCodes } : {} })
}

/**
 * The layout table of a name such as "keyboard_87_qv023_keymappings_ui_info": drawn from a model that has this layout,
 * or as the usual keyboard with as many keys. Without such a table, or when it cannot be fetched, there is none.
 */
export async function loadLayoutTable(table: string, loadMatrix: MatrixLoader): Promise<KeyMappingUiInfo | null> {
  const name = /^keyboard_(.+)_keymappings_ui_info$/.exec(table)?.[1] ?? ''
  return tableOf(name, loadMatrix).catch(() => null)
}
