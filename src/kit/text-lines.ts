import { appStore } from '@/store/app-store'

type TextScript = 'Japanese' | 'Korean' | 'Chinese' | 'Other'

/** The script of a text, judged by its first character. */
export function detectTextScript(text: string): TextScript {
  if (/^[\p{Script=Hiragana}\p{Script=Katakana}]/u.test(text)) return 'Japanese'
  if (/^\p{Script=Hangul}/u.test(text)) return 'Korean'
  return /^\p{Script=Han}/u.test(text) ? 'Chinese' : 'Other'
}

/** The most characters that a line takes, by script. */
type LineLimits = Record<TextScript, number>

/** Breaks a label at its first blank where that lies within the line, else after as many characters as fit. */
export function breakLines(text: string, limits: LineLimits): string[] {
  const lines: string[] = []
  let rest = text
  while (rest) {
    const limit = limits[detectTextScript(rest)]
    const blank = rest.indexOf(' ')
    const end = rest.length <= limit ? rest.length : blank >= 0 && blank <= limit ? blank : limit
    lines.push(rest.slice(0, end))
    rest = rest.slice(end === blank ? end + 1 : end)
  }
  return lines
}

/** These languages are set in larger letters than the others. */
export const hasLargeLetters = () => ['cn', 'tw', 'jp', 'kr'].includes(appStore.languageCode)
