/*
 * Routes the requests to the simulated cloud by path: to accounts, shares, packages, the weather
 * or the firmware listener. The returned listener first checks the origin, sets the CORS headers
 * and applies a fault if one is chosen. Accounts and shares work on one data object, loaded when
 * the server is made, and answer() writes it back to storage. An exception on the way ends in
 * status 400, without saving.
 */
import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http'
import { buffer, json } from 'node:stream/consumers'
import { accountServer } from './cloud-accounts'
import { loadCloudData } from './cloud-data'
import { packageOf, type Release, versionEntries } from './cloud-packages'
import { shareServer } from './cloud-shares'
import type { SimulatedFlash } from '../devices/simulated-device'
import { weatherAt } from './weather-server'

export const cloudFaults = ['error', 'late', 'drop', 'html', 'forged'] as const

type CloudFault = (typeof cloudFaults)[number]

export interface CloudSettings extends Release {
  storage: SimulatedFlash
  isOwnOrigin(origin: string): boolean
  /** Told what a user would get by mail. */
  tell(text: string): void
  /**
   * Answers every request in this way: with an error, later than anybody waits, not at all, or with a page. Where the
   * packages are forged, whoever starts the server hands it another key.
   */
  fault?: CloudFault
}

/**
 * In milliseconds, so the late answer comes after 40 seconds.
 */
const LATE = 40_000

/**
 * "forged" has no entry, so under it requests are answered in the usual way.
 */
const faulty: Partial<Record<CloudFault, (response: ServerResponse) => void>> = {
  error: response => response.writeHead(500).end('Internal error'),
  // unref() keeps a waiting answer from holding the process open.
  late: response => void setTimeout(() => response.writeHead(504).end(), LATE).unref(),
  drop: response => response.destroy(),
  html: response =>
    response.writeHead(200, { 'Content-Type': 'text/html' }).end('<html>Sign in to this network</html>'),
}

/** Stands in for the maker's share, account and version servers. Firmware is another listener's matter. */
export function cloudServer(firmware: RequestListener, settings: CloudSettings): RequestListener {
  const { storage, tell } = settings
  const data = loadCloudData(storage)
  const shares = shareServer(data)
  const askAccounts = accountServer(data, tell)

  async function answerAccount(path: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
    const answer = askAccounts(path, (await json(request)) as Record<string, string>, request.headers.cookie)
    // The session leaves in the cookie and is taken out of the body, which keeps the other fields,
    // such as the user.
    const { session, ...fields } = (answer.data ?? {}) as { session?: string }
    if (session) response.setHeader('Set-Cookie', `${session}; Path=/; HttpOnly; SameSite=Lax`)
    response.end(JSON.stringify({ ...answer, data: answer.data && fields }))
  }

  async function answerShare(path: string, request: IncomingMessage) {
    if (path !== '/share_bit_image') return shares.answer(path, (await json(request)) as object)
    // The content type carries the boundary of the multipart form, without which formData() could
    // not split the upload.
    const headers = { 'Content-Type': request.headers['content-type'] ?? '' }
    return shares.add(await new Response(await buffer(request), { headers }).formData())
  }

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    // The first alternative that fits wins, so the longer download prefix must stand before
    // "/download/". "/download/bit_image_file/abc" then gives the path "abc" for the shares, not a
    // package name.
    const [, server, path] = /^(\/v1|\/api\/v2|\/download\/bit_image_file\/|\/download\/)(.*)$/.exec(request.url!) ?? []
    if (server === '/v1') await answerAccount(path, request, response)
    else if (server?.startsWith('/download')) {
      const file = server === '/download/' ? packageOf(path, settings) : shares.payloadOf(path)
      response.writeHead(file ? 200 : 404, file && { 'Content-Length': file.length }).end(file)
    } else {
      const entry = versionEntries[path]
      const reply = entry ? { code: 0, data: entry } : await answerShare(path, request)
      // A path without a route leaves the reply undefined and becomes code 3, still with status
      // 200.
      response.end(JSON.stringify(reply ?? { code: 3, err_message: 'not found' }))
    }
    // Downloading a package changes no data; after other requests the whole object is saved, even
    // if they only read.
    if (server !== '/download/') storage.save(JSON.stringify(data))
  }

  return (request, response) => {
    const { origin } = request.headers
    // Requests without an origin, as programs other than browsers send them, pass.
    if (origin && !settings.isOwnOrigin(origin)) {
      return response.writeHead(403).end(JSON.stringify({ errCode: 1, errMsg: 'request origin is not allowed' }))
    }
    // Browsers refuse "*" for requests with credentials, so the caller's own origin is repeated.
    response.setHeader('Access-Control-Allow-Origin', origin ?? '*')
    response.setHeader('Access-Control-Allow-Credentials', 'true')
    response.setHeader('Access-Control-Allow-Headers', 'Content-Type')
    // Preflights are answered before the faults, so that a fault meets the actual request.
    if (request.method === 'OPTIONS') return response.writeHead(204).end()
    const fault = settings.fault && faulty[settings.fault]
    if (fault) return fault(response)
    const { pathname, searchParams } = new URL(request.url!, 'http://localhost')
    if (pathname === '/weather') return response.end(JSON.stringify(weatherAt(searchParams)))
    if (/^\/(api\/v2\/get_fw_version|download\/firmware-)/.test(request.url!)) return firmware(request, response)
    answer(request, response).catch(() => response.writeHead(400).end())
  }
}
