/** A device needs its pause after what came before. Once nothing has come or gone for so long, it had that. */
const REST = 200

/**
 * Runs the exchanges with one physical interface one after another. A device keeps a single pending reply, so
 * nothing may come between a command and the reading of its reply.
 */
export class ExchangeQueue {
  private last: Promise<unknown> = Promise.resolve()
  /** What went before the queue was made is unknown. */
  private usedAt = performance.now()

  /** Whether the next command may leave without a pause. */
  get isRested(): boolean {
    return performance.now() - this.usedAt >= REST
  }

  /** Something has come or gone. The queue sees exchanges by itself, but not what a device tells unasked. */
  readonly noteTraffic = (): void => {
    this.usedAt = performance.now()
  }

  run<T>(exchange: () => Promise<T>): Promise<T> {
    const result = this.last.then(exchange, exchange)
    // Whoever asked for it hears of an error.
    this.last = result.then(this.noteTraffic, this.noteTraffic)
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
