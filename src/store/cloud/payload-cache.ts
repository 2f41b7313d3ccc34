import { openOnce } from '../local-object-db'

const PAYLOADS = 'payloads'

/** Payloads of shared works that were fetched before, by their md5. */
const database = openOnce('shared-payloads', [PAYLOADS])

/** The cache only helps: where the browser has no database, or no room in it, everything is fetched. */
const orNothing = () => undefined

export const cachedPayload = (md5: string): Promise<Uint8Array | undefined> =>
  database()
    .then(db => db.getValue(PAYLOADS, md5))
    .then(data => (data instanceof Uint8Array ? data : undefined))
    .catch(orNothing)

export const cachePayload = (md5: string, data: Uint8Array): Promise<unknown> =>
  database()
    .then(db => db.insert(PAYLOADS, md5, data))
    .catch(orNothing)
