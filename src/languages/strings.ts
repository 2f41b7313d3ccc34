import { useSyncExternalStore } from 'react'
import { EventSubject } from '@/common/event-subject'
import type { ForeignText } from '@/common/foreign-text'
import type { EnglishTables, TableName } from './tables'
import { isolated, joinParts, turnSentences } from './writing-direction'

/** Texts of one language by their Chinese source text. */
export type LanguageStrings = Readonly<Record<string, string>>

/** Every text that there is in English. */
export type TextKey = { [Name in TableName]: keyof EnglishTables[Name] }[TableName]

type LaterTable = Exclude<TableName, 'start'>

type TableLoader = () => Promise<{ default: LanguageStrings }>

/** A language's first table names the files of its others. */
interface Language {
  default: LanguageStrings
  laterTables: Readonly<Record<string, TableLoader>>
}

interface LanguageInUse {
  code: string
  strings: LanguageStrings
}

const languages = import.meta.glob<Language>('./*/start.ts')
const tablesInUse = new Set<LaterTable>()
/** Tells which language the texts are in, as soon as they are; what is drawn anew follows later listeners. */
export const languageChanged = new EventSubject<string>()
/** Tells that a chosen language can't be shown, since its texts can't be fetched. */
export const languageMissed = new EventSubject<string>()
let isChineseLoaded = false
let wantedCode = 'cn'
let inUse: LanguageInUse = { code: 'cn', strings: {} }
let isStarted = false

const stringsOf = async (load?: TableLoader) => (await load?.())?.default
const stringsIfThere = (load?: TableLoader) => stringsOf(load).catch(() => undefined)

/** The texts of the first table and of others. */
async function fetchTexts(
  code: string,
  tables: Iterable<LaterTable> = tablesInUse,
  get = stringsOf,
): Promise<LanguageStrings> {
  const { default: first, laterTables } = await languages[`./${code}/start.ts`]()
  const later = await Promise.all([...tables].map(name => get(laterTables[`./${name}.ts`])))
  isChineseLoaded ||= code === 'cn'
  // Texts from outside are looked up too, and must find nothing that every object has.
  return turnSentences(code, Object.assign(Object.create(null), first, ...later))
}

/** Never fails: Chinese, or the source texts, stand in for a table that cannot be loaded, and the next call tries again. */
export async function loadLanguageTable(code: string): Promise<LanguageStrings> {
  try {
    return await fetchTexts(code, tablesInUse, stringsIfThere)
  } catch {
    return isChineseLoaded && code !== 'cn' ? loadLanguageTable('cn') : {}
  }
}

/** Once texts are shown, others don't take their place because some can't be fetched. */
async function textsToShow(code: string): Promise<LanguageInUse> {
  try {
    return { code, strings: await fetchTexts(code) }
  } catch (error) {
    if (isStarted) throw error
    return { code: 'cn', strings: await loadLanguageTable('cn') }
  }
}

/** What is asked for while tables load is loaded as well, so that the last choice wins and nobody goes on too early. */
async function showWanted(): Promise<void> {
  const [code, tableCount] = [wantedCode, tablesInUse.size]
  const texts = await textsToShow(code)
  if (code !== wantedCode || tableCount !== tablesInUse.size) return showWanted()
  inUse = texts
  isStarted = true
  languageChanged.next(texts.code)
}

/**
 * Shows the application in another language once its texts are there. Answers whether it does: else the texts can't be
 * fetched, or yet another language was chosen meanwhile.
 */
export async function showLanguage(code: string): Promise<boolean> {
  wantedCode = code
  try {
    await showWanted()
  } catch {
    if (wantedCode === code) wantedCode = inUse.code
    languageMissed.next(code)
  }
  return inUse.code === code
}

/** Texts that can't be fetched must not keep those of other pages from showing. */
async function addTables(tables: LaterTable[]): Promise<void> {
  await fetchTexts(wantedCode, tables)
  tables.forEach(table => tablesInUse.add(table))
  return showWanted()
}

/** A page that loads later, together with its texts: it never shows without them, and fails with them. */
export async function withTexts<Page>(page: Promise<Page>, ...tables: LaterTable[]): Promise<Page> {
  const [loaded] = await Promise.all([page, addTables(tables)])
  return loaded
}

/** What users read: a text, or else something from outside. The signs join parts of one message. */
export type ShownText = TextKey | ForeignText | '' | ' ' | '\n' | ': '

/** The text in the current language; a text that its table lacks shows the fallback, else the Chinese source. */
export const getString = (key: ShownText, fallback?: string): string => inUse.strings[key] || fallback || key

/** What stands in the places of a text, "{name}", by their names. */
export type TextValues = Readonly<Record<string, string | number>>

/** A text with names or figures in its places. */
export const fillIn = (text: string, values: TextValues): string =>
  text.replace(/\{(\w+)\}/g, (place, name) =>
    Object.hasOwn(values, name) ? isolated(inUse.code, `${values[name]}`) : place,
  )

/** One line from texts, names and figures. Where languages put them in another order, use a text with places. */
export const joined = (...parts: (string | number)[]): string => joinParts(inUse.code, parts.map(String))

/** The language of the texts that are shown; the store hears of another one only later. */
export const shownLanguage = (): string => inUse.code

/** Whether a text that a server sent is one that the current language has its own words for. */
export const hasText = (key: string): key is TextKey => Object.hasOwn(inUse.strings, key)

function subscribe(listener: () => void): () => void {
  languageChanged.subscribe(listener)
  return () => languageChanged.unsubscribe(listener)
}

/**
 * The language in use. The application's root redraws everything when it changes, so only memoised components need
 * this hook; all others call `getString` directly.
 */
export const useLanguage = (): LanguageInUse => useSyncExternalStore(subscribe, () => inUse)
