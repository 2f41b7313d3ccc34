import { readFileSync, readdirSync, writeFileSync } from 'node:fs'
import type { RequestListener } from 'node:http'
import { extname, join, sep } from 'node:path'
import { USES_SERVICES } from '@/common/local-ports'
import type { StandIns } from '@/common/server-settings'
import { contentType } from '@/main/page-files'
import { HID_PATH } from './hid/served-hid'

interface Surroundings {
  /** Only a page that is served beside the local services uses them unasked. */
  localServices?: boolean
  standIns?: StandIns
  /** The script that gives the page a simulated HID interface, which asks the page's server for its devices. */
  hidScript?: string
}

/** Tells a page what runs beside it. Its content security policy comes behind the script and lets it be. */
export function withSurroundings(page: string, { localServices, standIns = {}, hidScript }: Surroundings): string {
  const told = [
    ...(localServices ? [`localStorage.${USES_SERVICES} ??= 'true'`] : []),
    `standIns = ${JSON.stringify(standIns)}`,
    ...(hidScript ? [`hidAddress = '${HID_PATH}'`] : []),
  ]
  const hid = hidScript ? `<script type="module" src="${hidScript}"></script>` : ''
  const policy = ['connect-src', ...new Set(Object.values(standIns))].join(' ')
  return page.replace('<meta', `<script>${told.join(';')}</script>${hid}<meta`).replace('connect-src', policy)
}

/** Tells a page whose files something else serves what runs beside it. */
export function tellSurroundings(folder: string, surroundings: Surroundings): void {
  const page = join(folder, 'index.html')
  writeFileSync(page, withSurroundings(readFileSync(page, 'utf8'), surroundings))
}

/** Answers with the files of a built page. */
export function webFiles(folder: string, surroundings: Surroundings = {}): RequestListener {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(name => extname(name))
  const files = new Map(
    names.map(name => [encodeURI('/' + name.replaceAll(sep, '/')), readFileSync(join(folder, name))]),
  )
  const page = files.get('/index.html')!.toString()
  files.set('/index.html', Buffer.from(withSurroundings(page, surroundings)))

  return (request, response) => {
    const asked = request.url?.split('?')[0] ?? '/'
    const path = asked === '/' ? '/index.html' : asked
    const body = files.get(path)
    if (!body) return response.writeHead(404).end()
    response.writeHead(200, { 'Content-Type': contentType(path) }).end(body)
  }
}
