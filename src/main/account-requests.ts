import type { AccountAnswer, AccountQuestion } from '@/common/desktop-bridge'
import { isProtected, readBody } from '@/common/secure-fetch'
import { pathsOf } from '@/common/server-settings'

const paths = [
  '/register',
  '/login',
  '/get_web_sess',
  '/logout',
  '/req_find_password_verify_code',
  '/find_password',
  '/change_password',
]

const LONGEST_WAIT = 30_000
const LARGEST_ANSWER = 2 ** 20

/** Name and value as they go back to the server; nothing of one that the server takes away. */
function readCookie(text: string): [name: string, value: string | undefined] {
  const [pair, ...attributes] = text.split(';').map(part => part.trim())
  const at = pair.indexOf('=')
  const isOver = attributes.some(attribute => {
    const [, name, value] = /^(max-age|expires)=(.*)$/i.exec(attribute) ?? []
    return name && (name.toLowerCase() === 'max-age' ? Number(value) <= 0 : Date.parse(value) <= Date.now())
  })
  return [pair.slice(0, at), isOver ? undefined : pair.slice(at + 1)]
}

/**
 * Asks the account server for the page, whose own requests a browser would rob of their cookies. What the server sets
 * is kept until the program ends; after that the session that the page has stored takes its place.
 */
export function accountRequests(): (question: AccountQuestion) => Promise<AccountAnswer> {
  const cookies = new Map<string, string>()

  const cookieHeader = (session?: string) => {
    const [name, value] = /^([^=;\s]+)=([^;\s]*)$/.exec(session ?? '')?.slice(1) ?? []
    const known = name && !cookies.has(name) ? [...cookies, [name, value]] : [...cookies]
    return known.map(pair => pair.join('=')).join('; ')
  }

  return async ({ path, body, session }) => {
    const server = pathsOf('VITE_ACCOUNT_SERVER')
    if (!server || !isProtected(server) || !paths.includes(path)) throw new Error('There is no such account request')
    const response = await fetch(`${server}/v1${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Cookie: cookieHeader(session) },
      body: JSON.stringify(body),
      // Passwords go nowhere else.
      redirect: 'error',
      signal: AbortSignal.timeout(LONGEST_WAIT),
    })
    for (const text of response.headers.getSetCookie()) {
      const [name, value] = readCookie(text)
      if (value === undefined) cookies.delete(name)
      else cookies.set(name, value)
    }
    if (path === '/logout' && response.ok) cookies.clear()
    const answer = await readBody(response, LARGEST_ANSWER)
    return { status: response.status, text: new TextDecoder().decode(answer) }
  }
}
