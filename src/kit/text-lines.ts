import { shownLanguage } from '@/languages/strings'

type TextScript = 'Japanese' | 'Korean' | 'Chinese' | 'Other'

/** The script of a text, judged by its first character. */
export function detectTextScript(text: string): TextScript {
  if (/^[\p{Script=Hiragana}\p{Script=Katakana}]/u.test(text)) return 'Japanese'
  if (/^\p{Script=Hangul}/u.test(text)) return 'Korean'
  return /^\p{Script=Han}/u.test(text) ? 'Chinese' : 'Other'
}

/** The most characters that a line takes, by script. */
type LineLimits = Record<Exclude<TextScript, 'Other'>, number>

/**
 * Breaks a label at its first blank where that lies within the line, else after as many characters as fit. Scripts whose
 * words must stay whole are left to the browser, which breaks them between words and at soft hyphens.
 */
export function breakLines(text: string, limits: LineLimits): string[] {
  const lines: string[] = []
  let rest = text
  while (rest) {
    const script = detectTextScript(rest)
    if (script === 'Other') return [...lines, rest]
    const limit = limits[script]
    const blank = rest.indexOf(' ')
    const end = rest.length <= limit ? rest.length : blank >= 0 && blank <= limit ? blank : limit
    lines.push(rest.slice(0, end))
    rest = rest.slice(end === blank ? end + 1 : end)
  }
  return lines
}

/** These languages are set in larger letters than the others. */
export const hasLargeLetters = () => ['cn', 'tw', 'jp', 'kr'].includes(shownLanguage())
