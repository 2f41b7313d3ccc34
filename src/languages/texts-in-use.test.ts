/*
 * Checks the language tables against the source code that uses them and against each other. While
 * loading, it reads the program's sources as plain text and imports the English tables; the tests
 * share both and change neither. Patterns pick likely keys out of the sources, and following the
 * imports from an entry tells which keys must be in the tables fetched with it. English is the
 * yardstick: sources are compared with it first, then the other language folders. Because code is
 * matched as text, messages and imports have to be written in the forms that the patterns know.
 */
import { readFileSync, readdirSync } from 'node:fs'
import { join } from 'node:path'
import { describe, expect, test } from 'vitest'
import config from '../../company/company_Full/CONFIG.json' with { type: 'json' }
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import { deviceFunctionTable, mouseFunctionTable } from '@/device/codec/key-action-tables'
import { MAX_NAME_LENGTH } from '@/kit/work-names'
import { aiTools, keyOf } from '@/pages/assistant/ai-tools'
import { isChinese } from '@/packager/texts.js'
import { languageNameToCode } from './language-codes'
import type { LanguageStrings } from './strings'
import * as englishStart from './en/start'

const root = join(import.meta.dirname, '..')
/**
 * The dot in `services.messages` matches either path separator. The names are tied to the start of
 * the path, so `shell/main.tsx` stays in although `main` is left out.
 */
const files = readdirSync(root, { recursive: true, encoding: 'utf8' }).filter(
  name => /\.tsx?$/.test(name) && !/\.test\.|^(languages|main|simulator|services.messages)\b/.test(name),
)
/**
 * Paths get forward slashes here, since `fileOf` and the check for `templates/` look them up in
 * that form.
 */
const sources = new Map(files.map(name => [name.replaceAll('\\', '/'), readFileSync(join(root, name), 'utf8')]))

type Tables = Record<string, LanguageStrings>

interface FirstTable {
  default: LanguageStrings
  laterTables: Record<string, () => Promise<{ default: LanguageStrings }>>
}

/**
 * Turns a language's loaders into tables by name: `./account.ts` loses its first two and last
 * three characters and becomes `account`, the name that `withTexts` calls use.
 */
async function tablesOf({ default: start, laterTables }: FirstTable): Promise<Tables> {
  const tables: Tables = { start }
  for (const [path, load] of Object.entries(laterTables)) tables[path.slice(2, -3)] = (await load()).default
  return tables
}

/**
 * Each folder beside this test counts as a language, so a new one is tested without being listed
 * anywhere here.
 */
const folders = readdirSync(import.meta.dirname, { withFileTypes: true }).filter(entry => entry.isDirectory())
const codes = folders.map(({ name }) => name)

/**
 * Where tables share a key, the later one wins silently; the test for texts in one table is what
 * rules that out for English.
 */
const textsIn = (all: Tables): LanguageStrings => Object.assign({}, ...Object.values(all))
const tables = await tablesOf(englishStart)
const english = textsIn(tables)

/** Where texts stand: in messages, and in the fields that hand them on to a look-up. The compiler checks look-ups. */
const places =
  /\b(messageSubject\.next|tell\w*)\(|\b(text|title|label|hint|message|notice|instruction)s?(: [\w<>, [\]]+ =| ?[:=]) ?/g
/** Keys that aren't Chinese look like any other name there, so they count only as the value itself. */
const plainNames =
  /\b(?:(?:text|title|label|hint|message|notice|instruction)(?:: |=)|tell\('\w+', )['"]([A-Za-z_][^'"]*)/g
const closing: Record<string, string> = { '(': ')', '[': ']', '{': '}' }

/** The call's arguments, the list or record, or else the rest of the line. */
function expressionAt(source: string, start: number): string {
  // `start` must be the bracket itself for a whole call or record; at any other character the text
  // up to the line's end is taken.
  const open = source[start]
  if (!(open in closing)) return source.slice(start, source.indexOf('\n', start))
  let depth = 0
  // Only brackets of the opening kind are counted. In `(a(b), c)` the depth goes 1, 2, 1, 0, so
  // the result ends before the last bracket and not after `b`.
  for (let i = start; i < source.length; i++) {
    if (source[i] === open) depth++
    if (source[i] === closing[open] && --depth === 0) return source.slice(start, i)
  }
  return ''
}

function textsOf(source: string): string[] {
  // A match for a call ends with its bracket, so one step back makes `expressionAt` start on it.
  // After `title: ` the value starts right behind the match.
  const expressions = [...source.matchAll(places)].map(({ 0: found, index }) =>
    expressionAt(source, index + found.length - (found.endsWith('(') ? 1 : 0)),
  )
  const literals = expressions.flatMap(expression => [...expression.matchAll(/'([^'\n]+)'|"([^"\n]+)"/g)])
  // The expressions also hold class names, ids and the like, so only literals with a Chinese
  // character are taken for keys.
  const chinese = literals.map(([, single, double]) => single ?? double).filter(text => /\p{Script=Han}/u.test(text))
  return [...chinese, ...[...source.matchAll(plainNames)].map(([, name]) => name)]
}

/**
 * Resolves an import to a key of `sources`: `@/` is the root, anything else is relative to the
 * importer's folder. Packages and files that were left out give undefined.
 */
function fileOf(path: string, importer: string): string | undefined {
  const base = path.startsWith('@/') ? path.slice(2) : join(importer, '..', path)
  return [`${base}.ts`, `${base}.tsx`].find(file => sources.has(file))
}

/**
 * Captures the imported path and the list of table names. It serves twice: to find the parts with
 * texts of their own, and to cut them out when imports are followed.
 */
const withTexts = /withTexts\(\s*import\('(.+?)'\),([^)]+)\)/g

/** What is fetched with texts of its own. */
const laterParts = [...sources].flatMap(([name, source]) =>
  [...source.matchAll(withTexts)].map(([, path, names]) => ({
    entry: fileOf(path, name)!,
    tables: [...names.matchAll(/'(.+?)'/g)].map(([, table]) => table),
  })),
)

/** The files that one of them brings along, at once or later without texts of their own. */
function loadedWith(name: string, loaded = new Set<string>()): Set<string> {
  // The set is the result and also the mark of what was visited; without this check, files that
  // import each other would recurse forever.
  if (loaded.has(name)) return loaded
  loaded.add(name)
  // Parts fetched through `withTexts` are cut out because they bring their own tables. Type
  // imports are skipped, as nothing of them is loaded when the program runs.
  const imports = sources
    .get(name)!
    .replace(withTexts, '')
    .matchAll(/^(?!import type).*\b(?:from|import\() ?'([@.].+?)'/gm)
  for (const [, path] of imports) {
    const file = fileOf(path, name)
    if (file) loadedWith(file, loaded)
  }
  return loaded
}

/** Whatever may be a key: names in quotes, and Chinese ones without. */
const wordsOf = (source: string) =>
  [...source.matchAll(/(['"])((?:(?!\1).)+)\1|[\w\p{Script=Han}]*\p{Script=Han}[\w\p{Script=Han}]*/gu)].map(
    ([word, , quoted]) => quoted ?? word,
  )

test('every text has an English translation', () => {
  const inUse = new Set([
    // The drawings' fields name elements.
    ...[...sources].flatMap(([name, source]) => (name.startsWith('templates/') ? [] : textsOf(source))),
    ...Object.keys(deviceFunctionTable),
    ...Object.keys(mouseFunctionTable),
    ...fullDeviceCatalog
      .flatMap(({ lightLayout, sideLightLayout }) => [lightLayout, sideLightLayout])
      .flatMap(layout => layout?.types ?? [])
      .map(({ type }) => type),
    ...fullDeviceCatalog.flatMap(({ other = {} }) =>
      (other.supportedSwitchTypes ?? []).map(type => other.specialSwitchDisplayName?.[type] ?? type),
    ),
    ...aiTools.flatMap(({ children }) => children).map(({ text }) => keyOf(text)),
  ])
  // These two prove that the search still finds both kinds of keys, a Chinese one and a plain
  // name. If a pattern stopped matching, the set would shrink and the last check would pass for
  // nothing.
  expect(inUse).toContain('用USB线连接设备，或打开设备并插入接收器')
  expect(inUse).toContain('IOTPrompt_Mac')
  expect([...inUse].filter(text => !english[text])).toEqual([])
})

test.each([{ entry: 'shell/main.tsx', tables: [] }, ...laterParts])('$entry loads with its texts', part => {
  // Compares every quoted word with the English keys, so words that are no keys do no harm. It
  // casts a wider net than `textsOf`, which looks only at certain fields and calls.
  const shown = new Set([...loadedWith(part.entry)].flatMap(name => wordsOf(sources.get(name)!)))
  // The catalog brings the names of light modes along, also where no page shows them.
  const isThere = (text: string) =>
    text.startsWith('Light') || ['start', ...part.tables].some(table => tables[table][text])
  expect(Object.keys(english).filter(text => shown.has(text) && !isThere(text))).toEqual([])
})

test('a text stands in one table', () => {
  const all = Object.values(tables).flatMap(table => Object.keys(table))
  expect(all.filter((text, i) => all.indexOf(text) < i)).toEqual([])
})

/**
 * Sorted, because a translation may put its places in another order. The result is a string, so
 * that `!==` compares contents; a text without places gives an empty one.
 */
const placesIn = (text: string) => `${(text.match(/\{\w+\}/g) ?? []).sort()}`

/** What makes a translation useless, whatever it says. */
function faultOf(text: string, source: string, code: string): string | undefined {
  // `source` is the English text and not the key, since some keys merely name a text and show
  // neither its places nor its lines.
  if (!text.trim()) return 'is empty'
  if (placesIn(text) !== placesIn(source)) return `must have the places ${placesIn(source)}`
  if (text.split('\n').length !== source.split('\n').length) return 'must have as many lines'
  // Something follows. Chinese and Japanese leave no blanks between sentences.
  if (source.endsWith(' ') && !text.endsWith(' ') && !['cn', 'tw', 'jp'].includes(code)) return 'must end with a blank'
}

describe.each(codes.filter(code => code !== 'en'))('the texts in the language %s', async code => {
  const own = await tablesOf(await import(`./${code}/start.ts`))
  const texts = textsIn(own)
  // A Chinese text is its own key, unless its table says otherwise. Some keys are the text in all languages.
  const isText = (key: string) => code === 'cn' && (isChinese(key) || english[key] === key)
  // With `??` an empty text in a table stays empty and is reported. A missing one becomes empty
  // too, except in Chinese where the key can serve.
  const textOf = (key: string) => texts[key] ?? (isText(key) ? key : '')

  test('stand in the tables of the English ones', () => {
    const names = (all: Tables) =>
      Object.entries(all).flatMap(([table, it]) => Object.keys(it).map(key => [table, key]))
    // Pairs of table and key are compared as strings such as `start,步骤`, because a set tells
    // arrays apart by identity.
    const known = new Set(names(tables).map(String))
    expect(names(own).filter(name => !known.has(String(name)))).toEqual([])
  })

  test('can stand for the English ones', () => {
    const faults = Object.keys(english).map(key => [key, faultOf(textOf(key), english[key], code)])
    expect(faults.filter(([, fault]) => fault)).toEqual([])
  })

  test('are short enough for the language button', () => {
    expect(textOf('自动识别').length).toBeLessThanOrEqual(10)
  })

  test('propose names that lists show whole, with a number behind them', () => {
    const names = ['新的灯效', '新的配置', '新的Fn配置', '新的图片', '新的动画'].map(textOf)
    // The number adds three characters, so a proposed name may be at most `MAX_NAME_LENGTH` minus
    // three long.
    expect(names.filter(name => `${name}(2)`.length > MAX_NAME_LENGTH)).toEqual([])
  })
})

test('the languages that the full edition offers have texts', () => {
  expect(codes).toEqual(expect.arrayContaining(config.language.map(languageNameToCode)))
})

test('what is drawn again only when its own data change follows the language too', () => {
  // Four characters on from the match is the bracket after `memo`, where `expressionAt` has to
  // start.
  const memoised = [...sources].flatMap(([name, source]) =>
    [...source.matchAll(/\bmemo\(/g)].map(({ index }) => ({ name, body: expressionAt(source, index + 4) })),
  )
  // React skips a memoised component whose props are the same, even when its parent redraws.
  // Calling `useLanguage()` subscribes it to the change itself.
  const isStuck = (body: string) => body.includes('getString(') && !body.includes('useLanguage()')
  expect(memoised.filter(({ body }) => isStuck(body)).map(({ name }) => name)).toEqual([])
})

test('English texts hold none of the signs that Chinese fonts draw as wide as an ideograph', () => {
  // Only the English values are held to this; keys, and texts in other languages, may contain
  // these signs.
  expect(Object.values(english).filter(text => /[‘’“”…—]/.test(text))).toEqual([])
})
