import { tell } from '@/device/core/subjects'
import { hasText, type ShownText, type TextKey } from '@/languages/strings'
import type { AppStore } from './app-store'
import {
  findPassword,
  isUnanswered,
  reqFindPassVerifyCode,
  userChangePassword,
  userLogin,
  userLogout,
  userRegister,
} from './cloud/account-client'
import { isMessage } from './cloud/cloud-request'
import { cloudCompanyId } from './cloud/servers'
import { currentSession, forgetSession } from './cloud/session'
import { asking } from './cloud/waiting'
import { isObject } from './record-checks'

/** What users do with their account. Each operation tells them how it ended, and answers whether it went well. */

interface Reply {
  errCode: number
  errMsg?: unknown
}

/** Some refusals are a record of what is wrong with single fields. */
function refusalIn(errMsg: unknown, otherwise: TextKey): ShownText {
  if (typeof errMsg === 'string') return isMessage(errMsg) ? errMsg : otherwise
  const [[field, text] = []] = Object.entries(isObject(errMsg) ? errMsg : {})
  return [text, field].find(key => typeof key === 'string' && hasText(key)) ?? otherwise
}

/** `unanswered` is for what the server may have done though its answer is missing: the next try would be refused. */
function tellOutcome(reply: Reply, success: TextKey, failure: TextKey, unanswered?: TextKey): boolean {
  const { errCode, errMsg } = reply
  if (errCode === 0) tell('success', success)
  else tell('error', unanswered && isUnanswered(reply) ? unanswered : refusalIn(errMsg, failure))
  return errCode === 0
}

const maybeNewPassword: TextKey = '没有收到服务器的答复，新密码可能已经生效。请先尝试用新密码登录'

export const signIn = async (store: AppStore, email: string, password: string): Promise<boolean> =>
  tellOutcome(await asking(store, () => userLogin(cloudCompanyId, email, password)), '登录成功', '登录失败')

export async function register(
  store: AppStore,
  { userName, email, password }: Record<'userName' | 'email' | 'password', string>,
): Promise<boolean> {
  const request = () => userRegister(cloudCompanyId, userName, 'male', email, password)
  const unanswered = '没有收到服务器的答复，账号可能已经注册。请先尝试登录'
  return tellOutcome(await asking(store, request), '注册成功', '注册失败', unanswered)
}

/** Lets the server mail the code without which nobody gets a new password. */
export const requestCode = async (email: string): Promise<boolean> =>
  tellOutcome(await reqFindPassVerifyCode(cloudCompanyId, email), '验证码已发送', '验证码发送失败')

export async function resetPassword(
  store: AppStore,
  { email, code, password }: Record<'email' | 'code' | 'password', string>,
): Promise<boolean> {
  // Copied from a mail, it may have brought blanks along.
  const request = () => findPassword(cloudCompanyId, email, code.trim(), password)
  return tellOutcome(await asking(store, request), '密码重置成功', '验证码不正确', maybeNewPassword)
}

const endSession = (store: AppStore) => asking(store, () => userLogout(cloudCompanyId))

/** Whoever leaves a computer to others is signed out there, whatever the server answers. */
export async function signOut(store: AppStore): Promise<void> {
  const session = currentSession()
  const { errCode } = await endSession(store)
  // The server may have known it no more.
  const hasEnded = errCode === 0 || currentSession() !== session
  forgetSession(session)
  if (hasEnded) tell('success', '登出成功')
  else tell('warning', '已在这里退出登录，但服务器没有确认。如果其他人也使用这台电脑，请稍后重新登录，再退出一次')
}

/** Whoever has a new password signs in with it. */
export async function changePassword(
  store: AppStore,
  oldPassword: string,
  newPassword: string,
): Promise<'done' | 'not done' | 'wrong old password'> {
  const reply = await asking(store, () => userChangePassword(cloudCompanyId, oldPassword, newPassword))
  if (reply.errCode !== 0) {
    const reason = refusalIn(reply.errMsg, '未知错误')
    tell('error', isUnanswered(reply) ? maybeNewPassword : ['密码修改失败', '：', reason])
    return reason === 'the old password is incorrect' ? 'wrong old password' : 'not done'
  }
  tell('success', '密码修改成功')
  // The old password is of no use any more, whether or not this goes well.
  tellOutcome(await endSession(store), '登出成功', '登出失败')
  return 'done'
}
