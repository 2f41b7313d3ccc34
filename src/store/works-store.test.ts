/*
 * Runs saving, listing, renaming and deleting of works against started local services, which are
 * stopped and started again in between. It is one test whose steps build on each other's data, so
 * their order matters.
 */
import { afterAll, expect, it } from 'vitest'
import { insertDb } from '@/services/key-value-db'
import { deleteItem, getAllItems, renameItem, saveItemToDb, type WorksItem } from './works-store'
import { startWorksStore } from './works/works.test-support'

const manager = await startWorksStore()
afterAll(() => manager.end())

const work = (id: string, ...data: number[]): WorksItem => ({
  id,
  title: id,
  describe: '',
  screen_type: 'config',
  create_at: 1,
  company: 'Lumis',
  data: new Uint8Array(data),
  width: 3096,
  height: 0,
})

it('works are there after a restart, each with its own payload, and nothing else that lies among them; one that is gone stays so', async () => {
  await insertDb('config_new', 'config', [{ name: 'A' }])
  // The second b replaces the payload of the first and keeps its place before a, as the list after
  // the restart shows.
  for (const item of [work('b', 1), work('a', 2), work('b', 3)]) expect(await saveItemToDb(item, 'config')).toBe(true)
  manager.end()
  // With the services stopped a save answers false and a list undefined, which differs from the
  // empty list of a table without works.
  expect(await saveItemToDb(work('c', 4), 'config')).toBe(false)
  expect(await getAllItems('config')).toBeUndefined()

  await manager.start()
  expect(await getAllItems('config')).toEqual([work('b', 3), work('a', 2)])
  expect(await getAllItems('macro')).toEqual([])
  expect([await deleteItem({ id: 'b' }, 'config'), await deleteItem({ id: 'b' }, 'config')]).toEqual([true, false])
  expect([await renameItem({ id: 'b' }, 'B', 'config'), await renameItem({ id: 'a' }, 'A', 'config')]).toEqual([
    false,
    true,
  ])
  expect(await getAllItems('config')).toEqual([{ ...work('a', 2), title: 'A' }])
})
