import { desktopBridge } from './desktop-bridge'

/** True when the page runs inside the desktop shell, false in a plain browser. */
export const isDesktopEdition = desktopBridge !== undefined

export const sleep = (milliseconds: number) => new Promise<void>(done => setTimeout(done, milliseconds))

/** The text of a failure value; services send some of them percent-encoded. */
export function errorText(failure: unknown): string {
  const text = failure instanceof Error ? failure.message : String(failure)
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
