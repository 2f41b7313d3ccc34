/**
 * Runs the exchanges with one physical interface one after another. A device keeps a single pending reply, so
 * nothing may come between a command and the reading of its reply.
 */
export class ExchangeQueue {
  private last: Promise<unknown> = Promise.resolve()

  run<T>(exchange: () => Promise<T>): Promise<T> {
    const result = this.last.then(exchange, exchange)
    // Whoever asked for it hears of an error.
    this.last = result.catch(() => {})
    return result
  }
}

const queues = new Map<string, ExchangeQueue>()

/** Several objects may stand on one interface: the identification probe, the device, its receiver. */
export function exchangeQueueOf(devicePath: string): ExchangeQueue {
  const queue = queues.get(devicePath) ?? new ExchangeQueue()
  queues.set(devicePath, queue)
  return queue
}

/** The interface is gone: what still hangs on it must not hold up the next device at its address. */
export const forgetExchangeQueue = (devicePath: string) => queues.delete(devicePath)
