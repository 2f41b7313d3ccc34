import { EventSubject } from '@/common/event-subject'
import {
  type DbTable,
  deleteItemFromDb,
  getAllValuesFromDb,
  getBufferFromDb,
  getItemFromDb,
  insertBufferToDB,
  insertDb,
} from '@/services/key-value-db'

/** Kinds of saved and shared works. */
export type ScreenTypeKind =
  | 'PNG'
  | 'GIF'
  | 'config'
  | 'config_mouse'
  | 'macro'
  | 'keyboard_light_png'
  | 'keyboard_light_gif'
  | 'keyboard_light_svg'

/** Something that the user made and keeps. */
export interface WorksItem {
  id: string
  title: string
  describe: string
  /** A kind. Works that come from the web editions carry ":" and a company after it. */
  screen_type: string
  /** Milliseconds since 1970. */
  create_at: number
  company: string
  /** The packed payload; absent when it was lost. */
  data?: Uint8Array
  width: number
  height: number
}

/** Of each table with works, and of that with their payloads. */
const tables = {
  screen: ['screen', 'screen_image_buffer'],
  light: ['light', 'light_image_buffer'],
  config: ['config_new', 'config_buffer_new'],
  macro: ['macro', 'macro_buffer'],
} as const satisfies Record<string, [DbTable, DbTable]>

export type WorksTable = keyof typeof tables

/** Tells lists that works were saved or deleted, wherever that was asked for. */
export const worksChanged = new EventSubject<WorksTable>()

/** Other things may lie among the works. */
export const isWork = (value: unknown): value is WorksItem => {
  const { id, title, screen_type } = (value ?? {}) as WorksItem
  return [id, title, screen_type].every(text => typeof text === 'string')
}

/** The payload goes first: a work is listed once it is complete. */
export async function saveItemToDb({ data, ...work }: WorksItem, table: WorksTable): Promise<boolean> {
  const [works, payloads] = tables[table]
  if (data && !(await insertBufferToDB(payloads, work.id, data))) return false
  const isSaved = await insertDb(works, work.id, work)
  if (isSaved) worksChanged.next(table)
  return isSaved
}

/** Every work of a table, without its payload; nothing when the local services do not answer. */
export const listItems = async (table: WorksTable): Promise<WorksItem[] | undefined> =>
  (await getAllValuesFromDb(tables[table][0]))?.filter(isWork)

/** Every work of a table with its payload. */
export async function getAllItems(table: WorksTable): Promise<WorksItem[] | undefined> {
  const items = await listItems(table)
  const withPayload = async (item: WorksItem) => ({ ...item, data: await getBufferFromDb(tables[table][1], item.id) })
  return items && Promise.all(items.map(withPayload))
}

export async function getItem(id: string, table: WorksTable): Promise<WorksItem | undefined> {
  const [works, payloads] = tables[table]
  const item = await getItemFromDb(works, id)
  return isWork(item) ? { ...item, data: await getBufferFromDb(payloads, id) } : undefined
}

export async function deleteItem({ id }: Pick<WorksItem, 'id'>, table: WorksTable): Promise<boolean> {
  const [works, payloads] = tables[table]
  const isDeleted = await deleteItemFromDb(works, id)
  if (isDeleted) worksChanged.next(table)
  if (isDeleted) await deleteItemFromDb(payloads, id)
  return isDeleted
}

/** False also for a work that is gone by now: a name alone would bring back an empty one. */
export async function renameItem({ id }: Pick<WorksItem, 'id'>, title: string, table: WorksTable): Promise<boolean> {
  const [works] = tables[table]
  const item = await getItemFromDb(works, id)
  const isRenamed = isWork(item) && (await insertDb(works, id, { ...item, title }))
  if (isRenamed) worksChanged.next(table)
  return isRenamed
}

let last: Promise<unknown> = Promise.resolve()

/** For changes that begin with what is there: each finds what the one before it has saved. */
export function inTurn<T>(change: () => Promise<T>): Promise<T> {
  const result = last.then(change)
  // Whoever asked for it hears of an error.
  last = result.catch(() => {})
  return result
}
