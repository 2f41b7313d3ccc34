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

/** Milliseconds without a question by cable after which it has no more. */
const QUIET = 200
/** Another device of the model may be asked by cable all the time, as for colours that follow the music. */
const LONGEST_WAIT = 3000

/**
 * One keyboard may be reached by its cable and by radio at once, for a moment after it was plugged in, and has a single reply
 * for both. Nobody can tell it from another one of its model. Its user waits for the cable, which needs a tenth of the time.
 */
class ModelQueue extends ExchangeQueue {
  private waiting = 0
  private askedAt = -Infinity

  async runByCable<T>(exchange: () => Promise<T>): Promise<T> {
    this.waiting++
    return this.run(exchange).finally(() => {
      this.waiting--
      this.askedAt = performance.now()
    })
  }

  async runByRadio<T>(exchange: () => Promise<T>): Promise<T> {
    const isBusy = () => this.waiting > 0 || performance.now() - this.askedAt < QUIET
    for (let waited = 0; waited < LONGEST_WAIT && isBusy(); waited += QUIET) await sleep(QUIET)
    return this.run(exchange)
  }
}

const queues = new Map<string, ExchangeQueue>()
const modelQueues = new Map<number, ModelQueue>()

/** Several objects may stand on one interface: the identification probe, the device, its receiver. */
export function exchangeQueueOf(devicePath: string): ExchangeQueue {
  const queue = queues.get(devicePath) ?? new ExchangeQueue()
  queues.set(devicePath, queue)
  return queue
}

/** All devices of a model. */
export function modelQueueOf(id: number): ModelQueue {
  const queue = modelQueues.get(id) ?? new ModelQueue()
  modelQueues.set(id, queue)
  return queue
}

/** The interface is gone: what still hangs on it must not hold up the next device at its address. */
export const forgetExchangeQueue = (devicePath: string) => queues.delete(devicePath)
