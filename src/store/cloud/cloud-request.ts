/*
 * Posts a request to the cloud and turns whatever comes back, or fails to, into a `CloudResult`.
 * The session is noted before sending and handed on to the reading of the answer, so that a
 * refusal ends the session that asked and not a newer one. For a request that has an address, the
 * network status goes from pending, through error if it failed, to settled.
 */
import type { ForeignText } from '@/common/foreign-text'
import { readBody, secureFetch } from '@/common/secure-fetch'
import { noServer } from '@/common/server-settings'
import { networkStatusSubject } from '@/device/core/subjects'
import type { ShownText } from '@/languages/strings'
import { isText } from '../record-checks'
import { versionApi } from './servers'
import { currentSession, forgetSession, type Session } from './session'

export type CloudResult<T> =
  | { errCode: 0; data: T }
  /** `code` is the server's own; without one it was never reached, or did not answer as it should. */
  | { errCode: -1; errMsg: ShownText; code?: number }

interface Reply<T> {
  code: number
  data: T
  err_message?: unknown
}

const LARGEST_REPLY = 8 * 2 ** 20
const LONGEST_MESSAGE = 200

export const unreachable = '网络连接失败'
export const outOfOrder = '服务器内部错误，请稍后重试'
const sessionEnded = '登录状态已过期请重新登录'

const failure = (errMsg: ShownText, code?: number) => ({ errCode: -1 as const, errMsg, code })

const textOf = async (response: Response) => new TextDecoder().decode(await readBody(response, LARGEST_REPLY))

/** The record that a server answers with; nothing when what came is none. */
export async function recordIn<T extends object>(response: Response): Promise<T | undefined> {
  return parse(await textOf(response))
}

function parse<T extends object>(text: string): T | undefined {
  try {
    const value: unknown = JSON.parse(text)
    // `typeof null` is 'object' too, hence the second check. Arrays pass.
    return typeof value === 'object' && value !== null ? (value as T) : undefined
  } catch {
    return undefined
  }
}

const tellsEndedSession = (text: string) => /session|登录状态已过期/.test(text)

/** The pages of gateways and proxies are no message for the user, and neither is what a server says to its makers. */
export const isMessage = (text: unknown): text is ForeignText =>
  isText(text) && text !== '' && text.length <= LONGEST_MESSAGE && !/^\s*[<{[]/.test(text)

async function resultOf<T>(response: Response, session: Session): Promise<CloudResult<T>> {
  const text = await textOf(response)
  const reply = parse<Reply<T>>(text)
  // Both must agree: code 0 under status 500 falls through, fails `isMessage` because its text
  // begins with a brace, and ends as `outOfOrder`.
  if (reply?.code === 0 && response.ok) return { errCode: 0, data: reply.data }
  if (reply?.code) {
    const { err_message: message, code } = reply
    // Tested on the raw message, before `isMessage` may drop it; the template makes a text even of
    // a record or a missing message.
    if (tellsEndedSession(`${message}`)) forgetSession(session)
    return failure(isMessage(message) ? message : '', code)
  }
  if (response.ok || !isMessage(text)) return failure(outOfOrder)
  // A plain text under a failing status is shown as it is, say with 403, but under 500 it is
  // replaced.
  if (!tellsEndedSession(text)) return failure(response.status === 500 ? outOfOrder : text)
  forgetSession(session)
  return failure(sessionEnded)
}

/** Never fails: whatever goes wrong is told in the result. */
export async function cloudRequest<T>(
  address: string | undefined,
  body: object | FormData,
  milliseconds = 30_000,
): Promise<CloudResult<T>> {
  if (!address) return failure(noServer)
  // A form gets no Content-Type here: fetch adds it, with the boundary that separates the parts.
  const isForm = body instanceof FormData
  const session = currentSession()
  networkStatusSubject.next({ status: 'pending' })
  // The catch stands behind the reading, so a timeout or a body that can't be read ends as
  // `unreachable` as well.
  const result = await secureFetch(address, {
    method: 'POST',
    headers: isForm ? {} : { 'Content-Type': 'application/json' },
    body: isForm ? body : JSON.stringify(body),
    signal: AbortSignal.timeout(milliseconds),
  })
    .then(response => resultOf<T>(response, session))
    .catch(() => failure(unreachable))
  if (result.errCode) networkStatusSubject.next({ status: 'error', errorMessage: result.errMsg })
  networkStatusSubject.next({ status: 'settled' })
  return result
}

export const versionRequest = <T>(path: string, body: object) => cloudRequest<T>(versionApi(path), body, 8000)
