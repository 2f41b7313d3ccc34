export interface KeyInput {
  type: 'keydown' | 'keyup'
  /** The key's place on the keyboard. */
  code: string
  /** What the system makes of it. */
  key: string
  /** Milliseconds since the page was opened, on some systems without those in which the computer slept. */
  time: number
  /** When it happened on the user's clock. */
  at: number
}

export interface KeyEventRow extends KeyInput {
  id: number
  /** Milliseconds since the event before it. */
  interval?: number
}

export interface KeyTest {
  /** The latest first. */
  events: KeyEventRow[]
  held: string[]
  /** Keys that have been pressed at least once. */
  tested: string[]
  pressCount: number
  /** Times of the presses that count for the rate. */
  recentPresses: number[]
}

export const newKeyTest: KeyTest = { events: [], held: [], tested: [], pressCount: 0, recentPresses: [] }

const MOST_EVENTS = 100
export const RATE_WINDOW = 1000

/** While Command is held, a Mac tells of no other key that it is released. */
const heldAfterRelease = (held: string[], { code, key }: KeyInput) =>
  key === 'Meta' ? [] : held.filter(other => other !== code)

/** What the test shows after a key was pressed or released. A held key repeats, which is no further press. */
export function withKeyEvent(test: KeyTest, input: KeyInput): KeyTest {
  const { events, held, tested, pressCount, recentPresses } = test
  const isPress = input.type === 'keydown'
  if (isPress && held.includes(input.code)) return test
  const [last] = events
  const interval = last && Math.max(0, Math.round(input.time - last.time))
  return {
    events: [{ ...input, id: (last?.id ?? 0) + 1, interval }, ...events].slice(0, MOST_EVENTS),
    held: isPress ? [...held, input.code] : heldAfterRelease(held, input),
    // Of some keys, such as PrintScreen, a system tells only the release.
    tested: tested.includes(input.code) ? tested : [...tested, input.code],
    pressCount: pressCount + Number(isPress),
    recentPresses: isPress ? [...recentPresses, input.time] : recentPresses,
  }
}

export const withRecentPresses = (test: KeyTest, now: number): KeyTest => ({
  ...test,
  recentPresses: test.recentPresses.filter(time => now - time < RATE_WINDOW),
})

/** Strokes a minute, from the presses of the last second and of all time: a first one makes no rate yet. */
export function strokesPerMinute(lastSecond: number, all: number): number {
  return lastSecond === 1 && all <= 1 ? 1 : lastSecond * 60
}
