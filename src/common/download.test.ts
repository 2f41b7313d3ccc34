/*
 * Runs the downloads against a real local server whose paths decide the answer: a status, a chain
 * of redirects, or a response that the test writes piece by piece.
 */
import type { ServerResponse } from 'node:http'
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { type LocalServer, serve } from '@/simulator/services/local-server'
import { download, fetchFile } from './download'

let server: LocalServer
let onSlowRequest: (response: ServerResponse) => void

/** Reaches this machine too, but is not known to. */
const unprotected = '0.0.0.0'

/** Each part of a path but the last names the host that it leads to next. */
beforeAll(async () => {
  server = await serve(0, ({ url }, response) => {
    if (url === '/slow') return onSlowRequest(response)
    if (url === '/busy') return void response.writeHead(503).end()
    if (url === '/nothing') return void response.writeHead(404).end()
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

it('tells a file that is not there from a server that has no time', async () => {
  const address = `http://127.0.0.1:${server.port}`
  expect(await fetchFile(`${address}/nothing`, 100)).toBeUndefined()
  await expect(fetchFile(`${address}/busy`, 100)).rejects.toThrow('at present')
})

it('a download may take long, as long as something comes', async () => {
  // The network needs its real events, so just these two timers are faked.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  try {
    const asked = new Promise<ServerResponse>(resolve => (onSlowRequest = resolve))
    let hear = () => {}
    const file = fetchFile(`http://127.0.0.1:${server.port}/slow`, 100, () => hear())
    const response = await asked
    // One byte more than the loop writes, so the download stays incomplete.
    response.writeHead(200, { 'Content-Length': 9 })
    for (let piece = 0; piece < 8; piece++) {
      // Each silence is below the limit of 20 seconds, though the eight together last 152.
      vi.advanceTimersByTime(19_000)
      const heard = new Promise<void>(resolve => (hear = resolve))
      response.write('a')
      // Progress is told after the silence limit is renewed. Without this wait, two steps of 19
      // seconds could fall into one silence and end the download early.
      await heard
    }
    vi.advanceTimersByTime(20_000)
    await expect(file).rejects.toThrow('Nothing more has come')
  } finally {
    vi.useRealTimers()
  }
})
