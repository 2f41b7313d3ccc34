import type { TextKey } from '@/languages/strings'

export const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text)
export const isUserName = (text: string) => /^\S{4,20}$/.test(text)
export const isPassword = (text: string) => /^[^ ]{6,25}$/.test(text)

interface AccountForm {
  email: string
  password: string
  /** Stands beside a password that the account is to have. One that it has may be older than the rule. */
  confirmation?: string
  userName?: string
}

/** Why what was entered can't be sent. Every field of a form must be filled. */
export function mistakeIn(form: AccountForm): TextKey | undefined {
  const { email, password, confirmation, userName } = form
  if (Object.values(form).some(text => !text)) return '请填写完整信息'
  if (!isEmail(email)) return '邮箱格式不正确'
  if (userName !== undefined && !isUserName(userName)) return '用户名长度限制420个字符且不允许有空格'
  if (confirmation === undefined) return undefined
  if (!isPassword(password)) return '密码长度限制625个字符且不允许有空格'
  return password === confirmation ? undefined : '两次密码输入不一致'
}
