import { tell } from '@/device/core/subjects'
import { hasText, type TextKey } from '@/languages/strings'
import type { AppStore } from './app-store'
import {
  findPassword,
  reqFindPassVerifyCode,
  userChangePassword,
  userLogin,
  userLogout,
  userRegister,
} from './cloud/account-client'
import { cloudCompanyId } from './cloud/servers'
import { asking } from './cloud/waiting'
import { isObject } from './record-checks'

/** What users do with their account. Each operation tells them how it ended, and answers whether it went well. */

interface Reply {
  errCode: number
  errMsg?: unknown
}

/** Some refusals are a record of what is wrong with single fields. */
function refusalIn(errMsg: unknown, otherwise: TextKey): string {
  if (typeof errMsg === 'string') return errMsg || otherwise
  const [[field, text] = []] = Object.entries(isObject(errMsg) ? errMsg : {})
  return [text, field].find((key): key is string => typeof key === 'string' && hasText(key)) ?? otherwise
}

function tellOutcome({ errCode, errMsg }: Reply, success: TextKey, failure: TextKey): boolean {
  if (errCode === 0) tell('success', success)
  else tell('error', refusalIn(errMsg, failure))
  return errCode === 0
}

export const signIn = async (store: AppStore, email: string, password: string): Promise<boolean> =>
  tellOutcome(await asking(store, () => userLogin(cloudCompanyId, email, password)), '登录成功', '登录失败')

export async function register(
  store: AppStore,
  { userName, email, password }: Record<'userName' | 'email' | 'password', string>,
): Promise<boolean> {
  const request = () => userRegister(cloudCompanyId, userName, 'male', email, password)
  return tellOutcome(await asking(store, request), '注册成功', '注册失败')
}

/** Lets the server mail the code without which nobody gets a new password. */
export const requestCode = async (email: string): Promise<boolean> =>
  tellOutcome(await reqFindPassVerifyCode(cloudCompanyId, email), '验证码已发送', '验证码发送失败')

export async function resetPassword(
  store: AppStore,
  { email, code, password }: Record<'email' | 'code' | 'password', string>,
): Promise<boolean> {
  const request = () => findPassword(cloudCompanyId, email, code, password)
  return tellOutcome(await asking(store, request), '密码重置成功', '验证码不正确')
}

export const signOut = async (store: AppStore): Promise<boolean> =>
  tellOutcome(await asking(store, () => userLogout(cloudCompanyId)), '登出成功', '登出失败')

/** Whoever has a new password signs in with it. */
export async function changePassword(
  store: AppStore,
  oldPassword: string,
  newPassword: string,
): Promise<'done' | 'not done' | 'wrong old password'> {
  const { errCode, errMsg } = await asking(store, () => userChangePassword(cloudCompanyId, oldPassword, newPassword))
  if (errCode !== 0) {
    const reason = refusalIn(errMsg, '未知错误')
    tell('error', ['密码修改失败', '：', reason])
    return reason === 'the old password is incorrect' ? 'wrong old password' : 'not done'
  }
  tell('success', '密码修改成功')
  const left = await asking(store, () => userLogout(cloudCompanyId))
  if (left.errCode !== 0) return 'not done'
  tell('success', '登出成功')
  return 'done'
}
