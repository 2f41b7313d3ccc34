import { tell } from '@/device/core/subjects'
import { cutToLength } from './text-limits'

/** In units of a text. */
export const MAX_NAME_LENGTH = 20

function isTooLong(name: string): boolean {
  if (name.length <= MAX_NAME_LENGTH) return false
  tell('error', '名称不能超过20个字符')
  return true
}

/** For a field of names: what is typed beyond their longest is cut off. A longer one from elsewhere can be shortened. */
export const cutName = (text: string, before = '') =>
  text.length < before.length || !isTooLong(text) ? text : cutToLength(text, MAX_NAME_LENGTH)

/** For a new name of what has one: too long a name changes nothing, unless it is shorter than the one before. */
export const keepName = (text: string, before: string) =>
  text.length < before.length || !isTooLong(text) ? text : before
