import hiddenClockFile from './hidden-clock.js?url&no-inline'

/** What waits for the worker's answer, by the number that it was given. */
const waiting = new Map<number, () => void>()
let count = 0
let worker: Worker | undefined

function hiddenClock(): Worker {
  if (worker) return worker
  worker = new Worker(hiddenClockFile)
  worker.addEventListener('message', ({ data }: MessageEvent<number>) => waiting.get(data)?.())
  return worker
}

/**
 * Calls back after a time, also while the page is hidden: work for a device is made of many short pauses. Answers how
 * to cancel it.
 */
export function after(pause: number, callback: () => void): () => void {
  // Timers drop the fraction of a millisecond, and would be early for whoever looks at the time.
  const milliseconds = Math.ceil(pause)
  const id = ++count
  const cancel = () => {
    clearTimeout(timer)
    waiting.delete(id)
  }
  const end = () => {
    cancel()
    callback()
  }
  // Whichever clock is first: the worker may not be there yet.
  const timer = setTimeout(end, milliseconds)
  if (globalThis.document?.hidden) {
    waiting.set(id, end)
    hiddenClock().postMessage({ id, milliseconds })
  }
  return cancel
}

/** Calls back again and again, each time after so long a pause. Answers how to cancel it. */
export function every(milliseconds: number, callback: () => void): () => void {
  const tick = () => {
    cancel = after(milliseconds, tick)
    callback()
  }
  let cancel = after(milliseconds, tick)
  return () => cancel()
}

/** Whether work ends within a time. It goes on all the same. */
export const endsWithin = (work: Promise<unknown>, milliseconds: number) =>
  new Promise<boolean>(done => {
    const giveUp = after(milliseconds, () => done(false))
    void work.then(() => {
      giveUp()
      done(true)
    })
  })

export const sleep = (milliseconds: number) => new Promise<void>(done => after(milliseconds, done))

/** Between two pieces of long work, so that the page stays usable. */
export const breathe = () => sleep(0)

const LOOK_AGAIN = 100

/** Waits for something that tells nobody when it has come. False when that takes too long. */
export async function until(hasCome: () => boolean, milliseconds: number): Promise<boolean> {
  for (let waited = 0; !hasCome(); waited += LOOK_AGAIN) {
    if (waited >= milliseconds) return false
    await sleep(LOOK_AGAIN)
  }
  return true
}
