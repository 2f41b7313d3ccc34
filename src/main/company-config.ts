import builtInConfig from '@edition/CONFIG.json' with { type: 'json' }
import { existsSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { programName, type ProgramNames } from '@/common/program-name'
import type { Toolkit } from './toolkit'

/** What the main process reads of the edition's CONFIG.json. */
export interface MainCompanyConfig extends ProgramNames {
  company?: string
  macBundleId?: string
  /** Whose signature updates carry, as PEM text. */
  updatePublicKey?: string
}

/** The edition's folder below that of the program. */
export const companyFolder = import.meta.env?.EDITION_FOLDER ?? 'company/company_TorvenLumis'

/** The edition's name. */
export const currentCompany = companyFolder.split('company_')[1]

const textFields = ['company', 'displayName', 'productName', 'macBundleId', 'updatePublicKey'] as const

/** A field of another kind than it should be is as good as none. */
function checked(config: Record<string, unknown>): MainCompanyConfig {
  const texts = textFields.flatMap(name => (typeof config[name] === 'string' ? [[name, config[name]]] : []))
  return { ...Object.fromEntries(texts), appendV4ToDriverName: config.appendV4ToDriverName === true }
}

/** Nothing when it is missing or damaged. */
export async function readCompanyConfig(appFolder: string): Promise<MainCompanyConfig | undefined> {
  const places = new Set([appFolder, join(import.meta.dirname, '..')])
  const configPathCandidates = [...places].map(place => join(place, companyFolder, 'CONFIG.json'))
  const configPath = configPathCandidates.find(path => existsSync(path))
  if (!configPath) {
    console.error('Company CONFIG.json for mac identity was not found:', { currentCompany, configPathCandidates })
    return undefined
  }
  try {
    return checked(JSON.parse(await readFile(configPath, 'utf8')))
  } catch (error) {
    console.error('Failed to read company CONFIG.json for mac identity:', { configPath, error })
    return undefined
  }
}

/** What the program was built with takes the place of a damaged file. */
export const companyConfigOf = async (appFolder: string): Promise<MainCompanyConfig> =>
  (await readCompanyConfig(appFolder)) ?? checked(builtInConfig)

const trimmed = (text = '') => text.trim()

/** Under which name the program is installed. */
export const driverAppName = ({ name }: Pick<Toolkit, 'name'>, config?: MainCompanyConfig): string =>
  config ? programName(config, name) : name

const slug = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '') || 'app'

/** How macOS tells this edition from other programs, in lower case. */
export function expectedMacBundleId(config?: MainCompanyConfig): string {
  if (!config) return ''
  const own = `com.kelvoran.driver.${slug(trimmed(config.displayName) || trimmed(config.company))}`
  return trimmed(config.macBundleId).toLowerCase() || own + (config.appendV4ToDriverName ? '.v4' : '')
}
