import { createGrpcWebTransport } from '@connectrpc/connect-web'

/** The way to a native program that serves on this machine. */
export const localTransport = (port: number) => createGrpcWebTransport({ baseUrl: `http://127.0.0.1:${port}` })

/** A service that accepts a call and then hangs must not hold up the caller for ever. */
export const callLimit = () => ({ signal: AbortSignal.timeout(10_000) })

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
