/*
 * Checks that the ids which templates promise are really in their markup, by reading the strings
 * without a DOM. Every export of the listed modules has to be a template, as each becomes a test
 * case.
 */
import { expect, test } from 'vitest'
import * as spareSliders from '@/spare/travel-templates'
import * as advancedCells from './advanced-cells'
import * as cells from './cells'
import * as choices from './choices'
import * as keyBoxes from './key-box'
import * as macroCells from './macro-cells'
import * as sliders from './sliders'

const files = [advancedCells, cells, choices, keyBoxes, macroCells, sliders, spareSliders]
const templates = files.flatMap(file => Object.entries(file))

test.each(templates)('%s draws every role in every state, and each definition once', (_, { id, str }) => {
  const states = Object.entries<Record<string, string>>(id)
  for (const [state, roles] of states) {
    const start = str.indexOf(`<svg id="${state}"`)
    // The drawing ends at the first closing tag, so an svg nested in a state would hide the roles
    // behind it.
    const drawing = str.slice(start, str.indexOf('</svg>', start))
    const drawn = Array.from(drawing.matchAll(/<(\w+) [^>]*id="#(\w+)"/g), ([, tag, role]) => [role, tag])
    expect(Object.fromEntries(drawn)).toMatchObject(roles)
  }
  const definitions = Array.from(str.matchAll(/id="(__id__\d+)"/g), ([, definition]) => definition)
  expect(new Set(definitions).size).toBe(definitions.length)
})
