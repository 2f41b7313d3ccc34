import { cloudPort } from '@/device/core/local-ports'
import { networkStatusSubject } from '@/device/core/subjects'

export type CloudResult<T> =
  | { errCode: 0; data: T }
  /** `code` is the server's own; without one it was never reached, or did not answer as it should. */
  | { errCode: -1; errMsg: string; code?: number }

interface Reply<T> {
  code: number
  data: T
  err_message?: string
}

/** The maker's version server. A build names its own with the setting VITE_VERSION_SERVER. */
const versionServer = import.meta.env?.VITE_VERSION_SERVER ?? `http://127.0.0.1:${cloudPort}`
const DOWNLOAD_TIME = 120_000
const LARGEST_PACKAGE = 32 * 2 ** 20

const unreachable = '网络连接失败'

/** What comes from a server ends up in devices: only this machine may send it unprotected. */
function isTrusted(address: string): boolean {
  const { protocol, hostname } = new URL(address)
  return protocol === 'https:' || ['127.0.0.1', 'localhost', '[::1]'].includes(hostname)
}

const fetchFrom = (address: string, options: RequestInit) =>
  isTrusted(address) ? fetch(address, options) : Promise.reject(new Error('The server must be reached over HTTPS'))

/** Never fails: whatever goes wrong is told in the result. */
async function cloudRequest<T>(address: string, body: object, milliseconds: number): Promise<CloudResult<T>> {
  networkStatusSubject.next({ status: 'pending' })
  const result = await post<T>(address, body, milliseconds).catch((): CloudResult<T> => ({
    errCode: -1,
    errMsg: unreachable,
  }))
  if (result.errCode) networkStatusSubject.next({ status: 'error', errorMessage: result.errMsg })
  networkStatusSubject.next({ status: 'settled' })
  return result
}

async function post<T>(address: string, body: object, milliseconds: number): Promise<CloudResult<T>> {
  const response = await fetchFrom(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    signal: AbortSignal.timeout(milliseconds),
  })
  if (response.status === 500) return { errCode: -1, errMsg: '服务器内部错误，请稍后重试' }
  const { code, data, err_message }: Reply<T> = await response.json()
  return code === 0 ? { errCode: 0, data } : { errCode: -1, errMsg: err_message ?? '', code }
}

export const versionRequest = <T>(path: string, body: object) =>
  cloudRequest<T>(`${versionServer}/api/v2${path}`, body, 8000)

/** A package of the version server; nothing when it is not there, too large or cut off. */
export async function downloadPackage(path: string): Promise<Uint8Array | undefined> {
  try {
    const options = { signal: AbortSignal.timeout(DOWNLOAD_TIME) }
    const response = await fetchFrom(`${versionServer}/download/${path}`, options)
    return response.ok ? await readBody(response) : undefined
  } catch {
    return undefined
  }
}

async function readBody(response: Response): Promise<Uint8Array | undefined> {
  const chunks: Uint8Array<ArrayBuffer>[] = []
  let length = 0
  for (const reader = response.body!.getReader(); ;) {
    const { value } = await reader.read()
    if (!value) return new Uint8Array(await new Blob(chunks).arrayBuffer())
    length += value.length
    chunks.push(value)
    if (length > LARGEST_PACKAGE) return void reader.cancel()
  }
}
