/** Payloads of shared works that were fetched before, by their md5. They lie in the browser's own database. */
const DATABASE = 'shared-payloads'
const TABLE = 'payloads'

const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((done, fail) => {
    request.onsuccess = () => done(request.result)
    request.onerror = () => fail(request.error!)
  })

let database: Promise<IDBDatabase> | undefined

function open(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1)
  request.onupgradeneeded = () => void request.result.createObjectStore(TABLE)
  return answerOf(request)
}

/** Fails where the browser has no database, or no room in it. */
async function ask<T>(mode: IDBTransactionMode, query: (table: IDBObjectStore) => IDBRequest<T>): Promise<T> {
  database ??= open()
  const table = (await database).transaction(TABLE, mode).objectStore(TABLE)
  return answerOf(query(table))
}

/** The cache only helps: without it, everything is fetched. */
const orNothing = () => undefined

export const cachedPayload = (md5: string): Promise<Uint8Array<ArrayBuffer> | undefined> =>
  ask('readonly', table => table.get(md5)).catch(orNothing)

export const cachePayload = (md5: string, data: Uint8Array): Promise<unknown> =>
  ask('readwrite', table => table.put(data, md5)).catch(orNothing)
