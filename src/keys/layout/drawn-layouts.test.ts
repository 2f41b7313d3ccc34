/*
 * Checks the pictures written by hand for their size, their number of keys and overlaps, and the
 * generated standard keyboards for their number of keys.
 */
import { expect, test } from 'vitest'
import { drawnLayout } from './drawn-layouts'
import { generateLayout } from './keyboard-layout'
import { standardKeys } from './standard-keys'

test.each([
  ['Kv6602_qj017_qj023_qv050_a_3m_1k_1k', 739, 279, 80],
  ['Kv5088_qj058_qv216_3m_8k_8k', 738, 280, 81],
  ['Qv223_qv155_ui_info', 362, 224, 33],
  ['Qj022_kb_837_ui_info', 735, 279, 79],
  ['Kv5088_0001_qj021_qv122_uk_3m_8k_8k', 730, 224, 69],
  ['Kv6609_qj014_qv029_pro_3m_8k', 940, 242, 74],
])('the picture %s has its size, and each of its keys a place of its own', (name, width, height, count) => {
  const table = drawnLayout(name)!
  const entries = Object.values(table.layout)
  expect([table.width, table.height, entries.length]).toEqual([width, height, count])
  // Compares each pair once. The signs are strict, so keys that merely touch don't count, as with
  // the parts of a knob, where one ends at x = 811 and the next begins.
  const overlapping = entries.filter((a, i) =>
    entries
      .slice(i + 1)
      .some(b => a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height),
  )
  expect(overlapping).toEqual([])
})

test.each([17, 61, 68, 81, 87, 98])('the usual keyboard with %i keys has that many', count => {
  expect(Object.keys(generateLayout(standardKeys(count)).layout)).toHaveLength(count)
})
