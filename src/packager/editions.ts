import { execFileSync } from 'node:child_process'
import { readdirSync } from 'node:fs'
import { companyFolder } from '@/main/company-config'

export const PREFIX = 'company_'

/** Where an edition's own files lie, here and in the installed program. Without a name it is this build's own. */
export const companyOf = (edition?: string) => (edition ? `company/${PREFIX}${edition}` : companyFolder)

/** Builds the edition with this name and answers its page's folder; this build's own stands there already. */
export function buildEdition(name?: string): string {
  if (!name) return 'dist/web'
  const known = readdirSync('company').flatMap(folder => folder.split(PREFIX)[1] ?? [])
  if (!known.includes(name)) throw new Error(`There is no edition "${name}". There are: ${known.join(', ')}`)
  execFileSync(process.execPath, ['node_modules/vite/bin/vite.js', 'build', '--mode', name, '--logLevel=warn'], {
    stdio: 'inherit',
  })
  return `dist/web-${name}`
}
