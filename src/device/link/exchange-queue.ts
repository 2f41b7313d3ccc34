import { endsWithin, sleep } from '@/common/waiting'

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
/** A cable waits no longer for an answer by radio: that one may hang until its system gives it up. */
const LONGEST_ANSWER = 1000
/** For so long after a question by cable a device may give its answer by radio, too. */
const LONGEST_ECHO = 500

/**
 * One keyboard may be reached by its cable and by radio at once, for a moment after it was plugged in, and has a single reply
 * for both. Nobody can tell it from another one of its model. Its user waits for the cable, which needs a tenth of the time.
 */
class LinksOfModel {
  private cables = 0
  private askedAt = -Infinity
  private byRadio: Promise<unknown> = Promise.resolve()

  noteCable(): void {
    this.askedAt = performance.now()
  }

  /** Whether what comes by radio may be an answer for the cable. */
  get mixesAnswers(): boolean {
    return this.cables > 0 || performance.now() - this.askedAt < LONGEST_ECHO
  }

  async askByCable<T>(exchange: () => Promise<T>): Promise<T> {
    this.cables++
    // One that hangs is waited for once.
    if (!(await endsWithin(this.byRadio, LONGEST_ANSWER))) this.byRadio = Promise.resolve()
    return exchange().finally(() => {
      this.cables--
      this.noteCable()
    })
  }

  async askByRadio<T>(exchange: () => Promise<T>): Promise<T> {
    const isBusy = () => this.cables > 0 || performance.now() - this.askedAt < QUIET
    for (let waited = 0; waited < LONGEST_WAIT && isBusy(); waited += QUIET) await sleep(QUIET)
    const answer = exchange()
    this.byRadio = answer.catch(() => {})
    return answer
  }
}

const queues = new Map<string, ExchangeQueue>()
const models = new Map<number, LinksOfModel>()

/** Several objects may stand on one interface: the identification probe, the device, its receiver. */
export function exchangeQueueOf(devicePath: string): ExchangeQueue {
  const queue = queues.get(devicePath) ?? new ExchangeQueue()
  queues.set(devicePath, queue)
  return queue
}

export function linksOfModel(id: number): LinksOfModel {
  const links = models.get(id) ?? new LinksOfModel()
  models.set(id, links)
  return links
}

/** A device that has not said yet what it is may be of any model. */
export function noteUnknownCable(): void {
  for (const links of models.values()) links.noteCable()
}

/** The interface is gone: what still hangs on it must not hold up the next device at its address. */
export const forgetExchangeQueue = (devicePath: string) => queues.delete(devicePath)
