import { foreign } from '@/common/foreign-text'
import type { ShownText } from '@/languages/strings'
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

/** What is wrong with the text of a program, if anything is. */
export function faultIn(program: string): ShownText | undefined {
  if (!program.trim()) return 'LLM 没有返回可执行代码'
  if (program.length > LONGEST_PROGRAM) return 'LLM 返回的代码过长，已拒绝执行'
  const pattern = forbidden.find(pattern => pattern.test(program))
  return pattern && foreign(`检测到不允许的语法或全局能力: ${pattern}`)
}
