/*
 * The emoji takes two units of a string but four bytes of UTF-8, so either limit can fall inside
 * it; then it goes entirely.
 */
import { expect, test } from 'vitest'
import { cutToBytes, cutToLength } from './text-limits'

test.each([
  [cutToLength, 'a'.repeat(21), 20, 20],
  [cutToLength, `${'a'.repeat(19)}😀`, 20, 19],
  [cutToBytes, '字'.repeat(34), 100, 33],
  [cutToBytes, 'a'.repeat(100), 100, 100],
  [cutToBytes, `${'a'.repeat(98)}😀`, 100, 98],
])('%o of %s within %i keeps %i', (cut, text, limit, length) => expect(cut(text, limit)).toBe(text.slice(0, length)))
