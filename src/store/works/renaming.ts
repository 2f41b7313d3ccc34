import type { AppStore } from '../app-store'
import { inTurn, renameItem, type WorksItem, type WorksTable } from '../works-store'

/** Gives a work another name. Where it is open it is saved under that one, too. */
export async function renameWork(
  store: AppStore,
  work: Pick<WorksItem, 'id'>,
  title: string,
  table: WorksTable,
): Promise<boolean> {
  if (!(await inTurn(() => renameItem(work, title, table)))) return false
  const { state_lightCustomizationPage: lights, drawingBoards } = store
  const drawn = Object.values(drawingBoards).flatMap(board => board.drawings)
  for (const { work: open } of [lights, ...lights.undoList, ...lights.redoList, ...drawn])
    if (open.id === work.id) open.title = title
  return true
}
