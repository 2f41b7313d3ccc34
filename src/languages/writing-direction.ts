import type { LanguageStrings } from './strings'

const RIGHT_TO_LEFT = '\u2067'
const LEFT_TO_RIGHT = '\u2066'
const OWN_DIRECTION = '\u2068'
const END = '\u2069'
/** A text without letters of its own may get some in the place of its {name}. */
const letters = /\p{Script=Arabic}|\{/u
/** Figures and Latin words that belong together, such as 2.4 GHz, 1280 × 720 or C++, would change places. */
const latinWords = /\w+(?:(?:[ .×+/-]+\w+)+\+*|\++)/g
/** A right-to-left mark at the end of a text says that more follows, where no space or colon does. */
const goesOn = /[ :\u200F]$/
/** Names for new works are stored, shared and edited, where invisible marks are in the way. */
const storedNames = /^(新的|未命名)/
const lettersFromRight = /[\p{Script=Arabic}\p{Script=Hebrew}]/u

const isFromRight = (code: string) => code === 'ar' || code === 'fa'

function turnLine(line: string): string {
  if (!letters.test(line)) return line
  const turned = RIGHT_TO_LEFT + line.replace(latinWords, words => LEFT_TO_RIGHT + words + END)
  return goesOn.test(line) ? turned : turned + END
}

/**
 * Pages keep their layout in languages that are written from right to left: only each line of a text turns, with its
 * punctuation and the names in it. A text that goes on with a number, a name or another text stays open, so that these
 * come to its left; the end of the paragraph closes it.
 */
export function turnSentences(code: string, strings: LanguageStrings): LanguageStrings {
  if (!isFromRight(code)) return strings
  const turn = (text: string) => text.split('\n').map(turnLine).join('\n')
  return Object.assign(
    Object.create(null),
    Object.fromEntries(Object.entries(strings).map(([key, text]) => [key, storedNames.test(key) ? text : turn(text)])),
  )
}

/** A name among texts may be written in the other direction, and then doesn't turn what is around it. */
export function isolated(code: string, part: string): string {
  const isName = !part.startsWith(RIGHT_TO_LEFT) && (isFromRight(code) ? /\p{L}/u : lettersFromRight).test(part)
  return isName ? OWN_DIRECTION + part + END : part
}

const countOf = (signs: RegExp, text: string) => text.match(signs)?.length ?? 0

const closed = (text: string) => text + END.repeat(countOf(/[\u2066-\u2068]/g, text) - countOf(/\u2069/g, text))

/** A line from texts and names, which follow each other in the direction of the texts. */
export function joinParts(code: string, parts: readonly string[]): string {
  const line = parts.map(part => closed(isolated(code, part))).join('')
  return line.includes(RIGHT_TO_LEFT) ? RIGHT_TO_LEFT + line + END : line
}
