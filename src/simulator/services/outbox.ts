import { ReadableStream, type ReadableStreamDefaultController } from 'node:stream/web'

/** Messages for an open server stream, kept until it takes them. It ends with the signal of its call. */
export function openOutbox<T>(signal: AbortSignal) {
  let controller!: ReadableStreamDefaultController<T>
  const messages = new ReadableStream<T>({ start: given => void (controller = given) })
  signal.addEventListener('abort', () => controller.close(), { once: true })
  return {
    messages,
    send(message: T) {
      if (!signal.aborted) controller.enqueue(message)
    },
  }
}
