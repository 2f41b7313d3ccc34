import { existsSync } from 'node:fs'
import { mkdir, readFile, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import type { Toolkit } from './toolkit'

/** The main process's own list, which isn't that of the page. */
const languages = ['cn', 'tw', 'jp', 'en', 'kr', 'ru', 'vi', 'pt', 'th', 'de', 'fr', 'sv', 'it', 'tr', 'auto'] as const
export type MainLanguage = (typeof languages)[number]

const isMainLanguage = (code: unknown): code is MainLanguage => languages.includes(code as MainLanguage)

/** Systems call some languages otherwise. */
const otherNames: Record<string, MainLanguage> = { zh: 'cn', ja: 'jp', ko: 'kr' }

export function mapLocaleToMainLanguage(locale: string): MainLanguage {
  const tag = locale.toLowerCase().replace('_', '-')
  if (tag === 'zh-tw' || tag === 'zh-hant-tw') return 'tw'
  const [name] = tag.split('-')
  // What this list calls a language is no locale where the two differ.
  const isOwnName = isMainLanguage(name) && !['cn', 'tw', 'jp', 'kr', 'auto'].includes(name)
  return otherNames[name] ?? (isOwnName ? name : 'en')
}

const cacheFile = (userFolder: string) => join(userFolder, 'main-language.json')

export async function readMainLanguageCache(userFolder: string): Promise<MainLanguage | undefined> {
  const file = cacheFile(userFolder)
  if (!existsSync(file)) return undefined
  try {
    const { languageCode } = JSON.parse(await readFile(file, 'utf8'))
    return isMainLanguage(languageCode) ? languageCode : undefined
  } catch (error) {
    console.error('Failed to read main language cache:', error)
    return undefined
  }
}

async function writeMainLanguageCache(userFolder: string, languageCode: MainLanguage): Promise<void> {
  const file = cacheFile(userFolder)
  try {
    await mkdir(dirname(file), { recursive: true })
    await writeFile(file, JSON.stringify({ languageCode, updatedAt: new Date().toISOString() }, null, 2))
  } catch (error) {
    console.error('Failed to write main language cache:', error)
  }
}

type Surroundings = Pick<Toolkit, 'userFolder' | 'locale'>

/** In which language the main process speaks to the user. */
export async function effectiveMainLanguage({ userFolder, locale }: Surroundings): Promise<MainLanguage> {
  const chosen = await readMainLanguageCache(userFolder)
  return chosen && chosen !== 'auto' ? chosen : mapLocaleToMainLanguage(locale)
}

/** A language that the main process doesn't know leaves its last one. */
export async function chooseMainLanguage(toolkit: Surroundings, code: unknown): Promise<MainLanguage> {
  if (isMainLanguage(code)) await writeMainLanguageCache(toolkit.userFolder, code)
  return effectiveMainLanguage(toolkit)
}
