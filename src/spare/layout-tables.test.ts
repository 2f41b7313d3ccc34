/*
 * Checks loadLayoutTable from the full table name to the finished layout, along its different
 * ways: drawn tables, names that are refused, a matrix that fails to load, and keyboards built
 * from their name alone. The last test goes past the loader and counts the keys of the usual
 * keyboards directly.
 */
import { expect, test } from 'vitest'
import { overlapsOf } from '@/keys/layout/layout.test-support'
import { generateLayout } from '@/keys/layout/keyboard-layout'
import { standardKeys } from '@/keys/layout/standard-keys'
import { loadLayoutTable } from './layout-tables'

/**
 * The loader gives no matrix, which tableOf replaces by an empty one.
 */
const load = (name: string) => loadLayoutTable(`keyboard_${name}_keymappings_ui_info`, async () => undefined)

test.each([
  ['kv6602_qj017_qj023_qv050_a_3m_1k_1k', 739, 279, 80],
  ['kv5088_qj058_qv216_3m_8k_8k', 738, 280, 81],
  ['qv223_qv155_ui_info', 362, 224, 33],
  ['qj022_kb_837_ui_info', 735, 279, 79],
  ['kv5088_0001_qj021_qv122_uk_3m_8k_8k', 730, 224, 69],
  ['kv6609_qj014_qv029_pro_3m_8k', 940, 242, 74],
])('the table %s has its size, and each of its keys a place of its own', async (name, width, height, count) => {
  const table = (await load(name))!
  expect([table.width, table.height, Object.keys(table.layout).length]).toEqual([width, height, count])
  expect(overlapsOf(table)).toEqual([])
})

test('names are exact, and those that no table has give none', async () => {
  const names = ['_81_fadrenko_', '81_fadrenko_', '81_fadrenko', '81__fadrenko', '81_FADRENKO', '']
  const tables = await Promise.all(names.map(load))
  expect(tables.map(Boolean)).toEqual([true, true, true, false, false, false])
  // 87_qv023 is a listed name, but without "keyboard_" and "_keymappings_ui_info" around it the
  // pattern does not match.
  expect(await loadLayoutTable('87_qv023', async () => undefined)).toBeNull()
})

test('a table whose model cannot be fetched gives none', async () => {
  const table = 'keyboard_87_qv023_keymappings_ui_info'
  // The rejection has to come through the loader: if no catalog model had this layout, the loader
  // would not be called and a usual keyboard would come back instead of null.
  expect(await loadLayoutTable(table, () => Promise.reject(new Error('offline')))).toBeNull()
})

test('a keyboard that no model tells has the keys of its size and country', async () => {
  const [american, french, withKnob] = await Promise.all(['68_qv779', '68_qv779_fr', '19_qv770_knob'].map(load))
  expect([american!.layout.Enter.height, french!.layout.Enter.height]).toEqual([40, 86])
  // The ending "_knob" alone makes tableOf pass the volume codes as knob keys.
  expect(withKnob!.layout.AudioVolumeUp.type).toBe('knob')
})

test.each([17, 21, 29, 36, 61, 68, 81, 87, 98, 104, 108])('the usual keyboard with %i keys has that many', count => {
  // Keys are stored by code, so a code placed twice would make the count fall short.
  expect(Object.keys(generateLayout(standardKeys(count)).layout)).toHaveLength(count)
})
