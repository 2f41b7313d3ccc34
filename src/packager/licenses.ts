import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

/** Beside each built page: the licences of what it contains. */
export const LICENSES = 'licenses.md'

/** It runs in a worker, where Vite looks for no packages. */
const quickJs = '@jitl/quickjs-singlefile-browser-release-sync'

const read = (path: string) => readFileSync(path, 'utf8').trim()

/** The packages that stand in a list without a text. */
const silentIn = (list: string) => Array.from(list.matchAll(/^## (\S+) - .*\n(?=\n## |$(?![^]))/gm), ([, name]) => name)

/** Adds what Vite's own list lacks. A package that comes without its text has to be named here first. */
export const moreLicenses: Plugin = {
  name: 'more-licenses',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      const list = bundle[LICENSES]
      if (list?.type !== 'asset') return
      const more = read('src/packager/more-licenses.md')
      const missing = silentIn(String(list.source)).filter(name => !more.includes(name))
      if (missing.length) this.error(`${missing.join()}: add the text of its licence to src/packager/more-licenses.md`)
      const worker = `## ${quickJs}\n\n${read(`node_modules/${quickJs}/LICENSE`)}`
      list.source = [String(list.source).trim(), worker, more, ''].join('\n\n')
    },
  },
}
