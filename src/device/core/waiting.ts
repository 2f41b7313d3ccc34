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
