import type { AppStore } from '../app-store'
import { cloudCompanyId, idToWidthAndHeight } from '../cloud/servers'
import type { MacroRecord } from '../macro-events'
import { changeMacros } from '../macro-list'
import { decodeBuffer } from './macro-payload'
import { pack } from './packing'
import { deleteItem, getAllItems, saveItemToDb, type WorksItem } from './works-store'

/** Keeps a macro among the works, where it outlives the browser's storage. */
export async function saveLocalStorageMacroToIotDb(
  store: AppStore,
  macro: MacroRecord,
  describe = '',
): Promise<boolean> {
  const deviceId = store.getCurrentDevice()?.deviceType.id
  if (!deviceId || !macro.id) return false
  const work = {
    id: macro.id,
    title: macro.name,
    describe,
    screen_type: 'macro',
    create_at: Date.now(),
    company: cloudCompanyId,
    data: pack(JSON.stringify(macro)),
    ...idToWidthAndHeight(deviceId),
  }
  return saveItemToDb(work, 'macro')
}

/** Takes over the macros that are among the works only, such as downloaded ones. False when that fails. */
export async function syncIotDbMacrosToLocalStorage(store: AppStore): Promise<boolean> {
  const items = await getAllItems('macro')
  if (!items) return false
  const ids = items.map(({ id }) => id)
  const works = items.flatMap(({ id, data }) => {
    const macro = data && decodeBuffer(data)
    // As it was shared it counts until its user changes it.
    return macro && (macro.id === id || !ids.includes(macro.id)) ? [macro] : []
  })
  if (!works.length) return true
  return changeMacros(store, macros => {
    const all = [...macros]
    for (const work of works) if (all.every(({ id }) => id !== work.id)) all.push(work)
    return all
  })
}

/**
 * The ids under which a macro is kept among the works: as it was shared it has another one there, beside which it is kept
 * once more when its user changes it.
 */
export const workIdsOf = (works: WorksItem[], id: string) =>
  works.filter(work => work.id === id || (work.data && decodeBuffer(work.data)?.id === id)).map(work => work.id)

/** Takes a macro from the works, if it is there. False when they can't be read, or don't let go of it. */
export async function deleteMacroWork(id: string): Promise<boolean> {
  const works = await getAllItems('macro')
  if (!works) return false
  for (const workId of workIdsOf(works, id)) if (!(await deleteItem({ id: workId }, 'macro'))) return false
  return true
}
