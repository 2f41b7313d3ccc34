import { execFileSync } from 'node:child_process'
import { readdirSync } from 'node:fs'

const PREFIX = 'company_'

/** Builds the page of the edition with this name and answers its folder; this build's own stands there already. */
export function editionFolder(name?: string): string {
  if (!name) return 'dist/web'
  const known = readdirSync('company').map(folder => folder.replace(PREFIX, ''))
  if (!known.includes(name)) throw new Error(`There is no edition "${name}". There are: ${known.join(', ')}`)
  execFileSync(process.execPath, ['node_modules/vite/bin/vite.js', 'build', '--mode', name, '--logLevel=warn'], {
    stdio: 'inherit',
  })
  return `dist/web-${name}`
}
