import { spawnSync } from 'node:child_process'
import { companyFolder } from '@/main/company-config'

export const PREFIX = 'company_'

/** Where an edition's own files lie, here and in the installed program. Without a name it is this build's own. */
export const companyOf = (edition?: string) => (edition ? `company/${PREFIX}${edition}` : companyFolder)

/** Builds the edition with this name and answers its page's folder; this build's own stands there already. */
export function buildEdition(name?: string): string {
  if (!name) return 'dist/web'
  const build = ['node_modules/vite/bin/vite.js', 'build', '--mode', name, '--logLevel=warn']
  const { status } = spawnSync(process.execPath, build, { stdio: 'inherit' })
  // It has said what is wrong.
  if (status !== 0) process.exit(1)
  return `dist/web-${name}`
}
