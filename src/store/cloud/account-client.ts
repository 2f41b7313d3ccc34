import { type DesktopBridge, desktopBridge } from '@/common/desktop-bridge'
import { secureFetch } from '@/common/secure-fetch'
import { noServer } from '@/common/server-settings'
import { networkStatusSubject } from '@/device/core/subjects'
import type { TextKey } from '@/languages/strings'
import { isText } from '../record-checks'
import { outOfOrder, recordIn, unreachable } from './cloud-request'
import { accountApi } from './servers'
import { clearLocalSession, type CloudUser, currentSession, forgetSession, startSession } from './session'

interface AccountReply<T = unknown> {
  /** 0 is success. */
  errCode: number
  /** A text, or the texts of single fields. */
  errMsg?: unknown
  data?: T
}

const SESSION_NAME = 'djsessionTest'

const noSession = 'session missing'
const sessionErrors = [noSession, 'session invalid', 'session company mismatch']

const noReply = { errCode: -1, errMsg: unreachable }
const brokenReply = { errCode: -1, errMsg: outOfOrder }

/** The server may have done what it was asked for: only its answer is missing. */
export const isUnanswered = (reply: object) => reply === noReply || reply === brokenReply

/** A page can't name its cookies: the browser sends those that the server has set. */
const ask = (address: string, body: object) =>
  secureFetch(address, {
    method: 'POST',
    credentials: 'include',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    signal: AbortSignal.timeout(30_000),
  })

/** The desktop's page isn't the server's neighbour: its browser would keep the cookies from both. */
async function askByDesktop(bridge: DesktopBridge, path: string, body: object): Promise<Response> {
  const { status, text } = await bridge.invoke('account-request', { path, body, session: currentSession().cookie })
  return new Response(text, { status })
}

async function accountRequest<T>(path: string, company: string, body: object = {}): Promise<AccountReply<T>> {
  const address = accountApi(path)
  if (!address) return { errCode: -1, errMsg: noServer }
  const session = currentSession()
  networkStatusSubject.next({ status: 'pending' })
  const reply = await (
    desktopBridge ? askByDesktop(desktopBridge, path, { ...body, company }) : ask(address, { ...body, company })
  )
    .then(recordIn<AccountReply<T>>)
    .then(
      answer => (typeof answer?.errCode === 'number' ? answer : brokenReply),
      () => noReply,
    )
  if (reply.errCode !== 0 && typeof reply.errMsg === 'string') {
    if (sessionErrors.includes(reply.errMsg)) forgetSession(session)
    networkStatusSubject.next({ status: 'error', errorMessage: reply.errMsg })
  }
  networkStatusSubject.next({ status: 'settled' })
  return reply
}

export const userRegister = (company: string, userName: string, gender: string, email: string, password: string) =>
  accountRequest('/register', company, { userName, gender, email, password })

const textIn = (value: unknown, otherwise = '') => (isText(value) ? value : otherwise)

const asUser = ({ id, name, gender, email, company }: CloudUser): CloudUser => ({
  id,
  name: textIn(name),
  gender: textIn(gender, 'male'),
  email: textIn(email),
  company: textIn(company),
})

/** The name and value of the session's cookie, without what it says of its use. */
function sessionIn(cookie: string): string | undefined {
  const at = cookie.indexOf(SESSION_NAME)
  return at < 0 ? undefined : cookie.slice(at).split('; Path')[0]
}

/** The tabs of a browser share the session's cookie: two that sign in at once would mix up their users. */
async function aloneAmongTabs<T>(signIn: () => Promise<T>): Promise<T> {
  const locks = globalThis.navigator?.locks
  // A browser that keeps nothing for this page has no locks for it either.
  return locks ? locks.request('sign-in', signIn).catch(signIn) : signIn()
}

/** Signs the user in, on this machine too. Without the text of the session works can be seen, but not shared. */
export const userLogin = (company: string, email: string, password: string) =>
  aloneAmongTabs(() => logIn(company, email, password))

async function logIn(company: string, email: string, password: string): Promise<AccountReply<CloudUser>> {
  const login = await accountRequest<{ user: CloudUser }>('/login', company, { email, password })
  if (login.errCode !== 0) return { errCode: login.errCode, errMsg: login.errMsg }
  const session = await accountRequest<{ sess?: string }>('/get_web_sess', company)
  // The server has just begun one.
  if (session.errMsg === noSession && !desktopBridge)
    return {
      errCode: -1,
      errMsg:
        '浏览器没有保存登录所需的Cookie，请在浏览器设置中允许本页面使用Cookie，包括第三方Cookie' satisfies TextKey,
    }
  if (session.errCode !== 0) return { errCode: session.errCode, errMsg: session.errMsg }
  if (!Number.isInteger(login.data?.user?.id)) return brokenReply
  const user = asUser(login.data!.user)
  return startSession({ user, cookie: sessionIn(textIn(session.data?.sess)) })
    ? { errCode: 0, data: user }
    : { errCode: -1, errMsg: '本地DB错误' satisfies TextKey }
}

export async function userLogout(company: string): Promise<AccountReply> {
  const reply = await accountRequest('/logout', company)
  if (reply.errCode === 0) clearLocalSession()
  return reply
}

export const reqFindPassVerifyCode = (company: string, email: string) =>
  accountRequest('/req_find_password_verify_code', company, { email })

export const findPassword = (company: string, email: string, verifyCode: string, password: string) =>
  accountRequest('/find_password', company, { email, verifyCode, password })

export const userChangePassword = (company: string, oldPassword: string, newPassword: string) =>
  accountRequest('/change_password', company, { oldPassword, newPassword })
