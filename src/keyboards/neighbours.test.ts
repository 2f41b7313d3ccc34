/*
 * Checks which key an arrow key leads to on one generated layout, which the tests share and only
 * read. The table holds a case at the edge, where Escape stays itself, and moves between keys of
 * unequal width.
 */
import { expect, test } from 'vitest'
import { generateLayout } from '@/keys/layout/keyboard-layout'
import { standardKeys } from '@/keys/layout/standard-keys'
import type { Direction } from '@/kit/next-box'
import { neighbourOf } from './neighbours'

const { layout } = generateLayout(standardKeys(104), {})

test.each<[string, Direction, string]>([
  ['Escape', 'left', 'Escape'],
  ['Escape', 'down', 'Backquote'],
  ['KeyA', 'right', 'KeyS'],
  ['KeyA', 'left', 'CapsLock'],
  ['Space', 'up', 'KeyB'],
  ['KeyM', 'down', 'Space'],
  ['Enter', 'right', 'Numpad4'],
  ['PageDown', 'down', 'ArrowRight'],
  ['NumpadEnter', 'left', 'Numpad3'],
])('from %s the arrow key "%s" leads to %s', (code, direction, next) => {
  expect(neighbourOf(layout, code, direction, () => true)).toBe(next)
})

test('keys that cannot be pressed are passed over', () => {
  // The filter refuses KeyS, so the search from KeyA lands on KeyD beyond it.
  expect(neighbourOf(layout, 'KeyA', 'right', code => code !== 'KeyS')).toBe('KeyD')
})
