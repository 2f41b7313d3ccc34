import type { AppStore } from '../app-store'
import { inTurn, renameItem, type WorksItem, type WorksTable } from '../works-store'

/** Gives a work another name. What was opened from it is saved under that one, too. */
export async function renameWork(
  store: AppStore,
  work: Pick<WorksItem, 'id' | 'title'>,
  title: string,
  table: WorksTable,
): Promise<boolean> {
  if (!(await inTurn(() => renameItem(work, title, table)))) return false
  const opened = { screen: Object.values(store.drawingBoards), light: [store.state_lightCustomizationPage] }
  for (const editor of table === 'screen' || table === 'light' ? opened[table] : [])
    if (editor.title === work.title) editor.title = title
  return true
}
