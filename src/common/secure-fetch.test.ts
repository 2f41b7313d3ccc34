import { afterAll, beforeAll, expect, it } from 'vitest'
import { type LocalServer, serve } from '@/simulator/services/local-server'
import { download } from './secure-fetch'

let server: LocalServer

/** Reaches this machine too, but is not known to. */
const unprotected = '0.0.0.0'

/** Each part of a path but the last names the host that it leads to next. */
beforeAll(async () => {
  server = await serve(0, ({ url }, response) => {
    const [, host, rest] = /^\/([^/]+)(\/.+)$/.exec(url!) ?? []
    if (host) response.writeHead(302, { Location: host === 'round' ? url : `http://${host}:${server.port}${rest}` })
    response.end('A file')
  })
})
afterAll(() => server.close())

it.each([
  ['/file', true],
  ['/localhost/127.0.0.1/file', true],
  [`/${unprotected}/file`, false],
  [`/${unprotected}/127.0.0.1/file`, false],
  ['/round/file', false],
])('a download by way of %s arrives: %s', async (path, arrives) => {
  const data = await download(`http://127.0.0.1:${server.port}${path}`, 100)
  expect(data && new TextDecoder().decode(data)).toBe(arrives ? 'A file' : undefined)
})
