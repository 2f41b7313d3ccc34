/** Keys that were pressed while they are tested, by their codes. */
export interface KeyStrokes {
  /** In the order in which they were pressed. */
  held: string[]
  /** Held keys that are still shown. */
  shown: string[]
  history: string[]
}

const MOST_HELD = 3
const MOST_KEPT = 100

export const noStrokes: KeyStrokes = { held: [], shown: [], history: [] }

export function pressKey(strokes: KeyStrokes, code: string): KeyStrokes {
  if (strokes.held.includes(code)) return strokes
  const held = [...strokes.held, code].slice(-MOST_HELD)
  return { held, shown: held, history: [...strokes.history, code].slice(-MOST_KEPT) }
}

export function releaseKey(strokes: KeyStrokes, code: string): KeyStrokes {
  const held = strokes.held.filter(other => other !== code)
  return { ...strokes, held, shown: held }
}

export const hideKey = (strokes: KeyStrokes, code: string): KeyStrokes => ({
  ...strokes,
  shown: strokes.shown.filter(other => other !== code),
})
