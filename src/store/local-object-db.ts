/** Things that the browser keeps, in named stores. */
export class LocalObjectDb {
  private constructor(
    private readonly db: IDBDatabase,
    onClose: () => void,
  ) {
    // Another tab that has a newer version of the page waits until this one lets go.
    db.onversionchange = () => {
      db.close()
      onClose()
    }
    // The user has cleared what the browser keeps.
    db.onclose = onClose
  }

  /** A new store needs a higher version. What is opened is of no use any more after `onClose`. */
  static async open(
    name: string,
    version: number,
    stores: readonly string[],
    onClose: () => void,
  ): Promise<LocalObjectDb> {
    const opening = indexedDB.open(name, version)
    opening.onupgradeneeded = () => {
      const { result: db } = opening
      for (const store of stores) if (!db.objectStoreNames.contains(store)) db.createObjectStore(store)
    }
    return new LocalObjectDb(await resultOf(opening), onClose)
  }

  getValue = (store: string, key: string): Promise<unknown> => resultOf(this.storeIn(store).get(key))

  getValues = (store: string): Promise<unknown[]> => resultOf(this.storeIn(store).getAll())

  getKeys = (store: string): Promise<unknown[]> => resultOf(this.storeIn(store).getAllKeys())

  /** Takes the place of what lies under the same key. */
  insert(store: string, key: string, value: unknown): Promise<void> {
    return this.change(store, objects => objects.put(value, key))
  }

  delete(store: string, ...keys: string[]): Promise<void> {
    return this.change(store, objects => keys.forEach(key => objects.delete(key)))
  }

  private storeIn = (name: string) => this.db.transaction(name).objectStore(name)

  /** Done when it is on the disk, which may be full. */
  private change(name: string, act: (store: IDBObjectStore) => void): Promise<void> {
    const transaction = this.db.transaction(name, 'readwrite')
    act(transaction.objectStore(name))
    return new Promise((resolve, reject) => {
      transaction.oncomplete = () => resolve()
      transaction.onabort = () => reject(transaction.error)
    })
  }
}

const resultOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

/** Opens a database when it is first wanted, and anew once it was closed or could not be opened. */
export function openOnce(name: string, stores: readonly string[]): () => Promise<LocalObjectDb> {
  let opened: Promise<LocalObjectDb> | undefined
  const forget = () => (opened = undefined)
  return () => {
    opened ??= LocalObjectDb.open(name, 1, stores, forget)
    opened.catch(forget)
    return opened
  }
}
