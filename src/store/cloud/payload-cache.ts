import { openOnce } from '../local-object-db'

const PAYLOADS = 'payloads'
const USES = 'uses'

/** Of all payloads together: one animation for a screen may have 16 MB. */
const MOST_BYTES = 100 * 2 ** 20

interface Use {
  md5: string
  size: number
  /** Milliseconds since 1970. */
  at: number
}

/** Payloads of shared works that were fetched before, by their md5. */
const payloadDb = openOnce('shared-payloads', [PAYLOADS])
/** When each of them was last used. Tabs with a former version of the page go on with the payloads alone. */
const usesDb = openOnce('shared-payload-uses', [USES])

/** The cache only helps: where the browser has no database, or no room in it, everything is fetched. */
const orNothing = () => undefined

const noteUse = async (md5: string, { length: size }: Uint8Array, at = Date.now()) =>
  (await usesDb()).insert(USES, md5, { md5, size, at } satisfies Use)

async function payloadOf(md5: string): Promise<Uint8Array | undefined> {
  const data = await (await payloadDb()).getValue(PAYLOADS, md5)
  return data instanceof Uint8Array ? data : undefined
}

export async function cachedPayload(md5: string): Promise<Uint8Array | undefined> {
  const data = await payloadOf(md5).catch(orNothing)
  if (data) void noteUse(md5, data).catch(orNothing)
  return data
}

/** Lets those go that were used longest ago, until the others have no more than so many bytes. */
async function makeRoom(most: number): Promise<void> {
  const [payloads, uses] = await Promise.all([payloadDb(), usesDb()])
  // The keys first: what another tab keeps meanwhile has its use before it has its payload.
  const keys = (await payloads.getKeys(PAYLOADS)) as string[]
  const known = (await uses.getValues(USES)) as Use[]
  let total = 0
  const isTooMuch = (size: number) => (total += size) > most
  const gone = known.toSorted((a, b) => b.at - a.at).flatMap(({ md5, size }) => (isTooMuch(size) ? md5 : []))
  // Former versions noted no use, so theirs count as the oldest.
  const usedOnce = new Set(known.map(({ md5 }) => md5))
  for (const md5 of keys.filter(key => !usedOnce.has(key))) {
    const data = total > most ? undefined : await payloadOf(md5)
    if (data && !isTooMuch(data.length)) await noteUse(md5, data, 0)
    else gone.push(md5)
  }
  if (!gone.length) return
  await payloads.delete(PAYLOADS, ...gone)
  await uses.delete(USES, ...gone)
}

let lastTurn: Promise<void> = Promise.resolve()

/** Nobody waits until there is room again. In a browser that is full, whatever the user makes needs it more. */
export async function cachePayload(md5: string, data: Uint8Array): Promise<void> {
  const keep = async () => {
    await noteUse(md5, data)
    await (await payloadDb()).insert(PAYLOADS, md5, data)
    return MOST_BYTES
  }
  const most = await keep().catch(() => 0)
  lastTurn = lastTurn.then(() => makeRoom(most)).catch(orNothing)
}
