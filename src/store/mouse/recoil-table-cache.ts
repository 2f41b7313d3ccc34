import type { RecoilTable } from '@/device/core/mouse-settings'
import { loadStored, removeLocalStorage, saveStored } from '@/common/storage'
import { isByte } from '../key-checks'
import { isListOf } from '../record-checks'

/** Recoil tables that a mouse has room for. */
export const RECOIL_TABLES = 16

const storageKey = (id: number) => `recoilTables_${id}`

const isComplete = (tables: unknown): tables is RecoilTable[] =>
  Array.isArray(tables) &&
  tables.length === RECOIL_TABLES &&
  tables.every((table, index) => table?.index === index && isListOf(table.values, isByte))

/** What a mouse told or accepted; nothing unless all its tables are known. */
export const recoilTablesOf = (id: number): RecoilTable[] | undefined => loadStored(storageKey(id), isComplete)

/** An old copy is worse than none: the mouse would be taken for what it was. */
export function storeRecoilTables(id: number, tables: RecoilTable[]): void {
  if (!saveStored(storageKey(id), tables)) removeRecoilTables(id)
}

export const removeRecoilTables = (id: number) => removeLocalStorage(storageKey(id))
