import type { AppStore } from '../app-store'
import { cloudCompanyId, idToWidthAndHeight } from '../cloud/servers'
import type { MacroRecord } from './macro-events'
import { changeMacros, savedMacro } from './macro-list'
import { type MacroChange, macroChanges } from './macro-changes'
import { decodeBuffer } from './macro-payload'
import { pack } from '../packing'
import { deleteItem, getAllItems, getItem, inTurn, listItems, saveItemToDb, type WorksItem } from '../works-store'

/** Keeps a macro among the works, where it outlives the browser's storage. */
export async function saveLocalStorageMacroToIotDb(
  store: AppStore,
  macro: MacroRecord,
  describe = '',
): Promise<boolean> {
  const deviceId = store.getCurrentDevice().deviceType.id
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

/** Whether the works have a change by now. What was saved there after it, such as by another browser, stays. */
async function passOn(store: AppStore, id: string, { time, isDeletion }: MacroChange, works: WorksItem[]) {
  if (works.some(work => work.id === id && work.create_at > time)) return true
  if (isDeletion) return deleteMacroWork(id)
  const macro = savedMacro(store, id)
  return !macro || saveLocalStorageMacroToIotDb(store, macro)
}

/** Gives the works what was changed here, now or while they were out of reach. False when some of it has to wait. */
export const passOnMacroChanges = (store: AppStore): Promise<boolean> =>
  inTurn(async () => {
    const works = await listItems('macro')
    if (!works) return false
    for (const [id, change] of Object.entries(macroChanges.all()))
      if (await passOn(store, id, change, works)) macroChanges.settle(id, change)
    return Object.keys(macroChanges.all()).length === 0
  })

/** Takes over the macros that are among the works only, such as downloaded ones. False when that fails. */
export async function syncIotDbMacrosToLocalStorage(store: AppStore): Promise<boolean> {
  await passOnMacroChanges(store)
  const items = await listItems('macro')
  if (!items) return false
  const ids = items.map(({ id }) => id)
  const unknown = await Promise.all(ids.filter(id => !savedMacro(store, id)).map(id => getItem(id, 'macro')))
  const changes = macroChanges.all()
  const works = unknown.flatMap(work => {
    const macro = work?.data && decodeBuffer(work.data)
    // As it was shared it counts until its user changes it.
    return macro && !Object.hasOwn(changes, macro.id) && (macro.id === work.id || !ids.includes(macro.id))
      ? [macro]
      : []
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
