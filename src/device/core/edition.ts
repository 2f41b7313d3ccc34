import { desktopBridge } from './desktop-bridge'

/** True when the page runs inside the desktop shell, false in a plain browser. */
export const isDesktopEdition = desktopBridge !== undefined

export const sleep = (milliseconds: number) => new Promise<void>(done => setTimeout(done, milliseconds))

const LOOK_AGAIN = 100

/** Waits for something that tells nobody when it has come. False when that takes too long. */
export async function until(hasCome: () => boolean, milliseconds: number): Promise<boolean> {
  for (let waited = 0; !hasCome(); waited += LOOK_AGAIN) {
    if (waited >= milliseconds) return false
    await sleep(LOOK_AGAIN)
  }
  return true
}

/** The text of a failure value; services send some of them percent-encoded. */
export function errorText(failure: unknown): string {
  const text = failure instanceof Error ? failure.message : String(failure)
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
