import { failed } from './sandbox-run'

const LONGEST_PROGRAM = 16_000

/**
 * What no drawing program needs. The engine that runs it has none of this; the checks let the user, and the AI service,
 * read what is wrong.
 */
const forbidden = [
  /\bimportScripts\b/i,
  /\bfetch\b/i,
  /\bXMLHttpRequest\b/i,
  /\bWebSocket\b/i,
  /\bWorker\b/i,
  /\bSharedWorker\b/i,
  /\bnavigator\b/i,
  /\blocation\b/i,
  /\bindexedDB\b/i,
  /\bcaches\b/i,
  /\bpostMessage\b/i,
  /\bclose\b/i,
  /\bself\b/i,
  /\bglobalThis\b/i,
  /\bwindow\b/i,
  /\bdocument\b/i,
  /\beval\b/i,
  /\bFunction\b/,
  /\bconstructor\b/i,
  /\bprototype\b/i,
  /\b__proto__\b/i,
  /\bfor\s*\(\s*;\s*;\s*\)/i,
]

/** Users can't read the pattern that finds a word. */
const wordIn = ({ source }: RegExp) => source.replace(/\\[bs]\*?|\\/g, '')

/** What is wrong with the text of a program, if anything is. */
export function faultIn(program: string) {
  if (!program.trim()) return failed('LLM 没有返回可执行代码')
  if (program.length > LONGEST_PROGRAM) return failed('LLM 返回的代码过长，已拒绝执行')
  const pattern = forbidden.find(pattern => pattern.test(program))
  return pattern && failed('检测到不允许的语法或全局能力: ', [], String(pattern), wordIn(pattern))
}
