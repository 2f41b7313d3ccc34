import type { LanguageStrings } from './strings'

const RIGHT_TO_LEFT = '\u2067'
const END = '\u2069'
const letters = /\p{Script=Arabic}/u

/**
 * Pages keep their layout in languages that are written from right to left: only each line of a text turns, with its
 * punctuation and the names in it.
 */
export function turnSentences(code: string, strings: LanguageStrings): LanguageStrings {
  if (code !== 'ar' && code !== 'fa') return strings
  const turn = (text: string) =>
    text
      .split('\n')
      .map(line => (letters.test(line) ? RIGHT_TO_LEFT + line + END : line))
      .join('\n')
  return Object.assign(
    Object.create(null),
    Object.fromEntries(Object.entries(strings).map(([key, text]) => [key, turn(text)])),
  )
}
