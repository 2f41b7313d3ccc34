import { after } from './waiting'

/** Milliseconds after which a page that should have gone is still there because its user stays. */
const STAY = 3000

/** Browsers ask before they close a page, and tell nobody that its user stays. This follows a `beforeunload`. */
export const onceStayed = (goOn: () => void) =>
  // Nothing runs while the browser asks, however long its user thinks.
  after(0, () => after(STAY, goOn))

/**
 * Ends something with the page. Where another address takes its place, `pagehide` is too late to reach a device; before
 * that its user may still stay, and then it goes on. Answers how to forget about it.
 */
export function endWithPage(end: () => void, goOn: () => void): () => void {
  const listening = new AbortController()
  const { signal } = listening
  const leave = () => {
    end()
    onceStayed(() => signal.aborted || goOn())
  }
  globalThis.addEventListener?.('beforeunload', leave, { signal })
  globalThis.addEventListener?.('pagehide', end, { signal })
  return () => listening.abort()
}
