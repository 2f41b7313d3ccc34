/*
 * Runs the simulated cloud for tests and gives the global `fetch` a memory for one cookie. The
 * returned `settings` are the object that the server was given, so a test can change them while it
 * runs.
 */
import { vi } from 'vitest'
import { type CloudSettings, cloudServer } from '@/simulator/cloud/cloud-server'
import { noFlash } from '@/simulator/devices/firmware'
import { serve } from '@/simulator/services/local-server'
import { cloudAt } from '@/simulator/stand-ins'

/** The maker's servers on a free port. Requests reach them as a browser sends them: with the cookies that they set. */
export async function startCloud() {
  const mails: string[] = []
  const settings: CloudSettings = { storage: noFlash, isOwnOrigin: () => false, tell: text => void mails.push(text) }
  const server = await serve(
    0,
    cloudServer((_, response) => void response.end(), settings),
  )
  vi.stubGlobal('standIns', cloudAt(server.port))
  // Taken before the stub replaces it; otherwise the stub would call itself.
  const ownFetch = fetch
  let cookie = ''
  vi.stubGlobal('fetch', async (address: string, options: RequestInit = {}) => {
    const headers = options.credentials === 'include' ? { ...options.headers, Cookie: cookie } : options.headers
    const response = await ownFetch(address, { ...options, headers })
    // Of 'a=b; Path=/' only 'a=b' is kept. An answer that sets no cookie leaves the earlier one.
    cookie = response.headers.get('Set-Cookie')?.split(';')[0] ?? cookie
    return response
  })
  return { settings, mails, close: () => server.close() }
}
