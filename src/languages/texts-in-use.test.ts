import { readFileSync, readdirSync } from 'node:fs'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { deviceFunctionTable, mouseFunctionTable } from '@/device/codec/key-action-tables'
import english from './strings-en'

const root = join(import.meta.dirname, '..')
const files = readdirSync(root, { recursive: true, encoding: 'utf8' }).filter(
  name => /\.tsx?$/.test(name) && !/\.test\.|^(languages|simulator|services.messages)\b/.test(name),
)

/** Where texts stand: in look-ups and messages, and in the fields that hand them on to those. */
const places =
  /\b(getString|messageSubject\.next|tell\w*)\(|\b(text|title|label|hint|message|notice|instruction)s?(: [\w<>, [\]]+ =| ?[:=]) ?/g
const closing: Record<string, string> = { '(': ')', '[': ']', '{': '}' }

/** The call's arguments, the list or record, or else the rest of the line. */
function expressionAt(source: string, start: number): string {
  const open = source[start]
  if (!(open in closing)) return source.slice(start, source.indexOf('\n', start))
  let depth = 0
  for (let i = start; i < source.length; i++) {
    if (source[i] === open) depth++
    if (source[i] === closing[open] && --depth === 0) return source.slice(start, i)
  }
  return ''
}

function textsOf(source: string): string[] {
  const expressions = [...source.matchAll(places)].map(({ 0: found, index }) =>
    expressionAt(source, index + found.length - (found.endsWith('(') ? 1 : 0)),
  )
  const literals = expressions.flatMap(expression => [...expression.matchAll(/'([^'\n]+)'|"([^"\n]+)"/g)])
  return literals.map(([, single, double]) => single ?? double).filter(text => /\p{Script=Han}/u.test(text))
}

test('every text has an English translation', () => {
  const inUse = new Set([
    ...files.flatMap(name => textsOf(readFileSync(join(root, name), 'utf8'))),
    ...Object.keys(deviceFunctionTable),
    ...Object.keys(mouseFunctionTable),
  ])
  expect(inUse).toContain('页面运行出错')
  expect(inUse).toContain('用USB线把键盘连接到这台电脑')
  expect([...inUse].filter(text => !english[text])).toEqual([])
})

test('English texts hold none of the signs that Chinese fonts draw as wide as an ideograph', () => {
  expect(Object.values(english).filter(text => /[‘’“”…—]/.test(text))).toEqual([])
})
