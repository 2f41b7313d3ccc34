import type { TextKey } from '@/languages/strings'

export const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text)
export const isUserName = (text: string) => /^\S{4,20}$/.test(text)
export const isPassword = (text: string) => /^[^ ]{6,25}$/.test(text)

/** Why what was entered can't be sent. Every field of a form must be filled. */
export function mistakeIn(form: { email: string; password: string; confirmation?: string }): TextKey | undefined {
  const { email, password, confirmation = password } = form
  if (Object.values(form).some(text => !text)) return '请填写完整信息'
  if (!isEmail(email)) return '邮箱格式不正确'
  return password === confirmation ? undefined : '两次密码输入不一致'
}
