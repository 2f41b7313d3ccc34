import type { EffectMode, KeyPosition } from './sandbox/sandbox-run'

/** A program that did not run, and what the sandbox said to it. */
export interface FailedAttempt {
  javascript: string
  clientError: string
}

interface EffectWish {
  description: string
  mode: EffectMode
  maxFrames: number
  width: number
  height: number
  keys: readonly KeyPosition[]
}

/** The middles of the keys in pixels, so that a program can light single ones. */
function placesOf({ keys, width, height }: EffectWish): string {
  const right = Math.max(...keys.map(key => key.x + key.width), 1)
  const bottom = Math.max(...keys.map(key => key.y + key.height), 1)
  return keys
    .map(
      key => `${key.key} ${Math.floor((key.centerX * width) / right)},${Math.floor((key.centerY * height) / bottom)}`,
    )
    .join('; ')
}

const framesFor = ({ mode, maxFrames }: EffectWish) =>
  mode === 'dynamic'
    ? `an animation of 2 to ${maxFrames} frames that repeats without a jump. Each frame stays for 1 to 25 hundredths of a second`
    : 'one frame, a picture that stands still'

const rules = (wish: EffectWish) => `Draw a light effect for the keys of a keyboard, as a JavaScript program.

The effect, in its user's words:
"""
${wish.description}
"""

Answer with nothing but JSON: {"javascript": "the program"}. The program makes ${framesFor(wish)}.

It draws on ${wish.width} x ${wish.height} pixels, which lie under the whole keyboard; a key takes the mean colour of the pixels under it. It runs once, at once, as the body of a function in strict mode, and has only this and the language itself:
- emitFrame(delay, frame => { ... }) adds a frame that stays for delay hundredths of a second
- frame.clear(color), frame.setPixel(x, y, color, alpha = 1), frame.getPixel(x, y)
- mixColor(a, b, t) with t from 0 to 1; width, height, rows, columns
Colours are numbers 0xRRGGBB. There are no timers, no canvas and no page. Keep it under 16000 characters and without endless loops.

Middles of the keys: ${placesOf(wish)}`

const lesson = ({ javascript, clientError }: FailedAttempt) => `This program failed with "${clientError}":
${javascript}`

/** What the AI service is asked. Programs that failed come along with their errors. */
export const effectRequest = (wish: EffectWish, attempts: readonly FailedAttempt[]): string =>
  [rules(wish), ...attempts.map(lesson), ...(attempts.length ? ['Write a program without these errors.'] : [])].join(
    '\n\n',
  )

const FENCE = /```\w*\n([^]*?)```/

/** What stands between the marks that chats put around a program, if there are any. */
const withoutFence = (text: string) => (FENCE.exec(text)?.[1] ?? text).trim()

function recordIn(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/** The program in an answer of the AI service; empty when it holds none. */
export function programInAnswer(answer: string): string {
  const { javascript } = Object(recordIn(withoutFence(answer))) as { javascript?: unknown }
  return typeof javascript === 'string' ? withoutFence(javascript) : ''
}

/** The program in a pasted text: an answer of the service, or the program itself. */
export const programInText = (text: string): string => programInAnswer(text) || withoutFence(text)
