/*
 * Pins down the limits of each account rule and the order in which a form's mistakes are told.
 */
import { expect, it } from 'vitest'
import { isEmail, isPassword, isUserName, mistakeIn } from './account-rules'

it('tells what a server would refuse', () => {
  expect(['a@b.c', 'a.b@mail.c.org'].every(isEmail)).toBe(true)
  expect(['a@b', 'a b@c.d', 'a@@b.c', '@b.c', 'a@.', ''].some(isEmail)).toBe(false)
  // Names take 4 to 20 characters, and Chinese ones count singly: 小雨小雨 is four.
  expect(['four', 'x'.repeat(20), '小雨小雨'].every(isUserName)).toBe(true)
  expect(['one', 'with blank', 'x'.repeat(21)].some(isUserName)).toBe(false)
  expect(['secret', 'x'.repeat(25)].every(isPassword)).toBe(true)
  // Five and 26 characters lie just outside the range, six and 25 just inside.
  expect(['short', 'with blank', 'x'.repeat(26)].some(isPassword)).toBe(false)
})

// Completeness comes first, then email, name, password and confirmation. A missing field is
// skipped, but an empty one, like userName in the first row, is incomplete.
it.each([
  ['请填写完整信息', { email: 'a', userName: '', password: 'a', confirmation: 'b' }],
  ['邮箱格式不正确', { email: 'a', password: 'a', confirmation: 'b' }],
  [
    '用户名长度限制420个字符且不允许有空格',
    { email: 'a@b.c', userName: 'with blank', password: 'a', confirmation: 'b' },
  ],
  ['密码长度限制625个字符且不允许有空格', { email: 'a@b.c', password: 'short', confirmation: 'b' }],
  ['两次密码输入不一致', { email: 'a@b.c', password: 'secret', confirmation: 'b' }],
  [undefined, { email: 'a@b.c', userName: 'four', password: 'secret', confirmation: 'secret' }],
  // An account may have a password from before the rule.
  [undefined, { email: 'a@b.c', password: 'a' }],
])('of several mistakes, the first is told: %s', (mistake, form) => {
  expect(mistakeIn(form)).toBe(mistake)
})
