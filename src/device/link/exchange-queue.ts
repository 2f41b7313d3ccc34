import { sleep } from '@/common/waiting'

/**
 * Runs the exchanges with one physical interface one after another. A device keeps a single pending reply, so
 * nothing may come between a command and the reading of its reply.
 */
export class ExchangeQueue {
  private last: Promise<unknown> = Promise.resolve()
  /** What went before the queue was made is unknown. */
  private usedAt = performance.now()

  protected get idleTime(): number {
    return performance.now() - this.usedAt
  }

  /** A device needs its pause after what came before: waits for what is left of it. */
  async rest(milliseconds: number): Promise<void> {
    const left = milliseconds - this.idleTime
    if (left > 0) await sleep(Math.ceil(left))
  }

  /** Something has come or gone. The queue sees exchanges by itself, but not what a device tells unasked. */
  readonly noteTraffic = (): void => {
    this.usedAt = performance.now()
  }

  /** A receiver can also be asked for itself, which leaves the devices behind it at rest. */
  run<T>(exchange: () => Promise<T>, disturbsDevice = true): Promise<T> {
    const result = this.last.then(exchange, exchange)
    const end = () => disturbsDevice && this.noteTraffic()
    // Whoever asked for it hears of an error.
    this.last = result.then(end, end)
    return result
  }
}

const queues = new Map<string, ExchangeQueue>()
const modelQueues = new Map<number, ExchangeQueue>()

/** Several objects may stand on one interface: the identification probe, the device, its receiver. */
export function exchangeQueueOf(devicePath: string): ExchangeQueue {
  const queue = queues.get(devicePath) ?? new ExchangeQueue()
  queues.set(devicePath, queue)
  return queue
}

/**
 * One keyboard may be reached by its cable and by radio at once, for a moment after it was plugged in, and has a single reply
 * for both. Nobody can tell it from another one of its model.
 */
export function modelQueueOf(id: number): ExchangeQueue {
  const queue = modelQueues.get(id) ?? new ExchangeQueue()
  modelQueues.set(id, queue)
  return queue
}

/** The interface is gone: what still hangs on it must not hold up the next device at its address. */
export const forgetExchangeQueue = (devicePath: string) => queues.delete(devicePath)
