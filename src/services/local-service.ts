import { after } from '@/common/waiting'

type LocalClients = (typeof import('./local-clients'))['localClients']

/**
 * A client whose code is fetched with its first call, since those who reach their devices through the browser never need
 * it. What a call answers is both a reply and a stream, as the service has it.
 */
export function laterClient<Name extends keyof LocalClients>(name: Name): ReturnType<LocalClients[Name]> {
  let client: Promise<Record<string, (...call: unknown[]) => unknown>> | undefined
  const connect = async () => (await import('./local-clients')).localClients[name]() as never
  const callOf =
    (method: string) =>
    (...call: unknown[]) => {
      client ??= connect()
      client.catch(() => (client = undefined))
      const answer = client.then(made => made[method](...call))
      const messages = async function* () {
        yield* (await answer) as AsyncIterable<unknown>
      }
      return Object.assign(answer, { [Symbol.asyncIterator]: messages })
    }
  return new Proxy({}, { get: (_, method) => callOf(String(method)) }) as ReturnType<LocalClients[Name]>
}

/** Milliseconds that a service may take for an answer. */
const LONGEST_CALL = 10_000
/** What ends so much later than it should has slept with the computer. */
const SUSPENSION = 1000

/**
 * A service that accepts a call and then hangs must not hold up the caller for ever. After a sleep of the computer it gets as
 * much time again: a device that takes firmware waits for the rest.
 */
export function callLimit(): { signal: AbortSignal } {
  const limit = new AbortController()
  const end = Date.now() + LONGEST_CALL
  const giveUp = () => limit.abort(new DOMException('No answer', 'TimeoutError'))
  after(LONGEST_CALL, () => (Date.now() > end + SUSPENSION ? after(LONGEST_CALL, giveUp) : giveUp()))
  return limit
}

/** Hands on each message of a server stream, then reports its end. Answers how to close it, which reports no end. */
export function follow<T>(
  open: (options: { signal: AbortSignal }) => AsyncIterable<T>,
  onMessage: (message: T) => void,
  onEnd: () => void,
): () => void {
  const closing = new AbortController()
  const read = async () => {
    for await (const message of open({ signal: closing.signal })) {
      if (closing.signal.aborted) return
      deliver(onMessage, message)
    }
  }
  const end = () => {
    if (!closing.signal.aborted) onEnd()
  }
  read().then(end, end)
  return () => closing.abort()
}

/** A listener that fails must not end the stream that others share with it. */
function deliver<T>(listener: (message: T) => void, message: T): void {
  try {
    listener(message)
  } catch (error) {
    console.error(error)
  }
}
