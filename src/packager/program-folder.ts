import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { STARTER } from '@/main/update-swap'
import { companyFolder, driverAppName, expectedMacBundleId, type MainCompanyConfig } from '@/main/company-config'
import { companyOf, PREFIX } from './editions'

interface Build {
  /** The edition's name; none for this build's own. */
  edition?: string
  /** Where the local services lie, if they are to come along. */
  services?: string
  /** Where the native modules of macOS lie, if they are to come along. */
  native?: string
}

const built = (name: string, edition?: string) => join('dist', edition ? `${name}-${edition}` : name)

const readJson = (path: string) => JSON.parse(readFileSync(path, 'utf8')) as Record<string, unknown>

const writeJson = (path: string, value: object) => writeFileSync(path, JSON.stringify(value, null, 4))

/**
 * Puts what `vite build` has made into the folder that is the installed program, in the place of whatever was there.
 * Updates replace its files one by one, so that nothing is packed into an archive.
 */
export function makeProgramFolder(folder: string, { edition, services, native }: Build = {}): void {
  rmSync(folder, { recursive: true, force: true })
  mkdirSync(folder, { recursive: true })
  const company = companyOf(edition)
  const copies: [from: string | undefined, to: string][] = [
    ['dist/starter/starter.mjs', STARTER],
    [built('main', edition), 'main'],
    ['dist/preload/preload.cjs', 'main/preload.cjs'],
    [built('web', edition), 'dist'],
    [company, company],
    [services, 'iot_manager'],
    [native, 'main/native'],
  ]
  for (const [from, to] of copies) {
    if (!from) continue
    if (!existsSync(from)) throw new Error(`${from} is missing: build the program first`)
    mkdirSync(dirname(join(folder, to)), { recursive: true })
    cpSync(from, join(folder, to), { recursive: true })
  }
  writeJson(join(folder, 'CurrentCompany.json'), { currentCompany: basename(company).replace(PREFIX, '') })
  const { name, version, description } = readJson('package.json')
  const config: MainCompanyConfig = readJson(join(company, 'CONFIG.json'))
  writeJson(join(folder, 'APPVersion.json'), { APPVersion: version, ...readJson('APPVersion.json') })
  writeJson(join(folder, 'package.json'), {
    // Windows installs the program into a folder of this name. This build's own edition keeps the one that it always had.
    name: company === companyFolder ? name : expectedMacBundleId(config),
    productName: driverAppName({ name: String(name) }, config),
    version,
    description,
    author: config.company,
    main: STARTER,
  })
}
