/*
 * Checks an edition's folder and a build's server settings before anything is made from them. The
 * checks of an edition go from coarse to fine: the folder, its files, the pictures, each field of
 * CONFIG.json, then how its languages fit together. The first fault found prints one sentence and
 * ends the process, so code after a check may rely on what it tested. Gaps that a build can live
 * with are returned as sentences instead, for the caller to print.
 */
import { createPublicKey } from 'node:crypto'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import type { ProgramNames } from '../common/program-name.ts'
import { isProtected } from '../common/secure-fetch.ts'
import { serverSettings } from '../common/server-settings.ts'
import { companiesApart } from '../device/catalog/companies-apart.ts'
import { languageDisplayName, namesOfLanguage } from '../languages/language-codes.ts'

interface EditionConfig extends ProgramNames {
  company: string
  language: string[]
  currentLanguage?: string
  newSingleDriver?: boolean
  iotDownloadUrl?: string
}

/** Whoever fills in an edition has no use for a stack. */
function stop(sentence: string): never {
  console.error(sentence)
  process.exit(1)
}

/** What a field has to be, in words and as a test. */
type Kind = [words: string, fits: (value: any) => boolean]

/**
 * These tests take any value, since what JSON.parse returns has no checked type.
 */
const isText = (value: unknown) => typeof value === 'string'
/**
 * The order matters: isProtected only gets a text that parses as a URL.
 */
const isAddress = (value: unknown) => isText(value) && URL.canParse(value as string) && isProtected(value as string)

function isPublicKey(value: unknown): boolean {
  try {
    // Node takes a private one, too, and the page would publish it.
    return !String(value).includes('PRIVATE') && Boolean(createPublicKey(String(value)))
  } catch {
    // createPublicKey throws on a text that holds no key, which here simply means that the field
    // doesn't fit.
    return false
  }
}

const text: Kind = ['a text', isText]
const flag: Kind = ['true or false', value => typeof value === 'boolean']
const address: Kind = ['an address that begins with "https://"', isAddress]
const link: Kind = [
  'an object, { "name": "…", "url": "https://…" }',
  value => isText(value?.name) && isAddress(value?.url),
]

/**
 * Every field that CONFIG.json may have, by its path; a dot leads into the footer. checkFields
 * refuses a name that is not listed, so a new field has to be added here before an edition can use
 * it.
 */
const fields: Record<string, Kind> = {
  company: text,
  displayName: text,
  language: ['a list of languages', Array.isArray],
  currentLanguage: text,
  autoLanguage: flag,
  productName: text,
  appendV4ToDriverName: flag,
  macBundleId: ['letters, digits, "-" and ".", such as "com.example.driver"', value => /^[a-z0-9.-]+$/i.test(value)],
  updatePublicKey: ['a public key: without this field "npm run package" tells which', isPublicKey],
  appVersion: ['three numbers, such as "1.0.0"', value => isText(value) && /^\d+\.\d+\.\d+$/.test(value)],
  takesVersionsAbove100: flag,
  newSingleDriver: flag,
  iotDownloadUrl: address,
  vcredistx86DownloadUrl: address,
  vcredistx64DownloadUrl: address,
  newWebEditionUrl: address,
  footer: ['an object, such as { "copyright": "© Acme" }', value => value?.constructor === Object],
  'footer.copyright': text,
  'footer.registrations': [
    'an object with a text for each host name',
    value => value?.constructor === Object && Object.values(value).every(isText),
  ],
  'footer.registrationUrl': address,
  'footer.lab': link,
  'footer.lightProgram': link,
  webIotManagerVersion: text,
  webIotManagerMacVersion: text,
}

function checkFields(file: string, values: object, prefix = ''): void {
  // Only the fields of the level that is being checked. With no prefix, "footer" counts and
  // "footer.lab" doesn't, because of its dot. With "footer." the search for a dot begins behind
  // the prefix, so "footer.lab" counts.
  const known = Object.keys(fields).filter(path => path.startsWith(prefix) && !path.includes('.', prefix.length))
  for (const [name, value] of Object.entries(values)) {
    const path = prefix + name
    if (!known.includes(path)) stop(`${file}: there is no field "${path}". There are: ${known.join(', ')}`)
    const [words, fits] = fields[path]
    // An empty text is as good as none.
    if (value !== '' && !fits(value)) stop(`${file}: "${path}" has to be ${words}`)
    // An empty text as footer gets here too, and has no entries to check.
    if (path === 'footer') checkFields(file, value, 'footer.')
  }
}

/** How the file of each picture begins; a drawing may have remarks before that. */
const pictures = {
  'icon.svg': '<svg',
  'topnav_logo.svg': '<svg',
  'APP.png': '\x89PNG',
  'APP.ico': '\0\0\x01\0',
  'APP.icns': 'icns',
}

function checkPictures(folder: string): void {
  for (const [name, beginning] of Object.entries(pictures)) {
    // Read as latin1, each byte becomes one character, so the beginnings can be compared byte by
    // byte. As UTF-8, the first byte of a PNG would turn into a replacement character and never
    // match.
    const content = readFileSync(`${folder}/${name}`, 'latin1')
    const fits = name.endsWith('.svg') ? content.includes(beginning) : content.startsWith(beginning)
    if (!fits) stop(`${folder}/${name} is a picture of another format than its name says`)
  }
}

function checkLanguages(file: string, { language, currentLanguage }: EditionConfig): void {
  // A language counts when its folder has a start.ts; other files and folders beside it are passed
  // over.
  const codes = readdirSync('src/languages').filter(code => existsSync(`src/languages/${code}/start.ts`))
  // A language may be written by any of the names that namesOfLanguage gives for its code.
  const unknown = language.find(name => !codes.some(code => namesOfLanguage(code).includes(name)))
  if (unknown !== undefined) {
    const known = codes.map(code => `${namesOfLanguage(code)[0]} (${languageDisplayName(code)})`)
    stop(`${file}: there is no language "${unknown}". There are: ${known.join(', ')}`)
  }
  // Compared as it is written: another name of a language in the list is not enough.
  if (currentLanguage && !language.includes(currentLanguage))
    stop(`${file}: "currentLanguage" is "${currentLanguage}", which "language" does not offer`)
}

function readConfig(file: string): EditionConfig {
  try {
    return JSON.parse(readFileSync(file, 'utf8'))
  } catch (error) {
    // Covers a file that can't be read as well as broken JSON. As stop never returns, no value is
    // needed after it.
    stop(`${file}: ${(error as Error).message}`)
  }
}

/** Finds what only customers would notice otherwise. */
export function checkedEdition(edition: string): EditionConfig {
  // "company_acme" splits into an empty text and "acme", of which the second is kept. A folder
  // without the prefix has no second part, and flatMap drops the empty list.
  const editions = readdirSync('company').flatMap(folder => folder.split('company_')[1] ?? [])
  if (!editions.includes(edition)) stop(`There is no edition "${edition}". There are: ${editions.join(', ')}`)
  const folder = `company/company_${edition}`
  // All missing files are named at once, and checkPictures can then read each picture without
  // asking whether it exists.
  const missing = ['CONFIG.json', ...Object.keys(pictures)].filter(name => !existsSync(`${folder}/${name}`))
  if (missing.length) stop(`${folder} lacks ${missing.join(', ')}`)
  checkPictures(folder)

  const file = `${folder}/CONFIG.json`
  const config = readConfig(file)
  checkFields(file, config)
  // checkFields lets empty texts pass and doesn't notice absent fields, so the three that an
  // edition can't do without are asked for here. An empty list of languages fails too.
  if (!config.company || !config.displayName || !config.language?.length)
    stop(`${file} needs "company", "displayName" and "language"`)
  checkLanguages(file, config)
  return config
}

/** Finds settings of a build that name no server, or one that nothing asks. */
export function checkServers(settings: Record<string, string>): void {
  for (const [name, server] of Object.entries(settings)) {
    if (!name.endsWith('_SERVER') || !server) continue
    if (!serverSettings.some(known => known === name))
      stop(`Nothing reads the setting ${name}. There are: ${serverSettings.join(', ')}`)
    // The first part of the address kind is its wording, so settings and fields are refused in the
    // same words.
    if (!isAddress(server)) stop(`The setting ${name} has to be ${address[0]}, and is "${server}"`)
  }
}

/** What users will miss of a build, because neither its settings nor its edition name it. */
export function missingIn(
  kind: 'web edition' | 'desktop program',
  { company, newSingleDriver, iotDownloadUrl }: Pick<EditionConfig, 'company' | 'newSingleDriver' | 'iotDownloadUrl'>,
  settings: Record<string, string>,
): string[] {
  const isWeb = kind === 'web edition'
  // Most makers' web editions share theirs, which have settings of their own.
  const isShared = isWeb && !(companiesApart.includes(company) && settings.VITE_DEVICES !== 'all-devices')
  // A company that stands apart has servers of its own unless VITE_DEVICES is "all-devices"; then
  // its web edition shares like the others. The desktop program never asks for the WEB_ settings.
  const community = isShared ? ['WEB_SHARE', 'WEB_ACCOUNT'] : ['SHARE', 'ACCOUNT']
  const names = ['VERSION', 'AI', 'WEATHER', ...(newSingleDriver ? [] : community)]
  // An empty setting counts as missing. A shared web edition with only VITE_AI_SERVER set is told
  // of VITE_VERSION_SERVER, VITE_WEATHER_SERVER, VITE_WEB_SHARE_SERVER and
  // VITE_WEB_ACCOUNT_SERVER; with newSingleDriver the last two are left out.
  const missing = names.map(name => `VITE_${name}_SERVER`).filter(name => !settings[name])
  const gaps: string[] = []
  if (missing.length)
    gaps.push(`Where users of the ${kind} need these servers, they read that there are none: ${missing.join(', ')}`)
  if (isWeb && !iotDownloadUrl)
    gaps.push(
      'The web edition can\'t say where its local services are downloaded: CONFIG.json has no "iotDownloadUrl".',
    )
  return gaps
}
