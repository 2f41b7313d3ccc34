/*
 * Checks that the layouts of the mouse picture match the buttons a mouse has. Two default
 * matrices, loaded once up front, serve most tests: one of a usual mouse and one with many side
 * keys. The last test goes through the matrices of all listed mouse models instead, joining the
 * buttons on the picture with those beside it.
 */
import { describe, expect, it } from 'vitest'
import { KeyCode } from '@/device/core/special-key-code'
import { loadModel } from '@/device/models/model-files'
import { modelNames } from '@/device/models/model-names.test-support'
import { type Direction, nextBox } from '@/kit/next-box'
import { buttonsOfMatrix } from './mouse-buttons'
import { buttonsBeside, mouseLayoutPicture } from './mouse-layouts'

const matrixOf = async (name: string) => (await loadModel(name))!.defaultMatrix
const usual = await matrixOf('commonmsch585')
const manyKeys = await matrixOf('mouse_kv6608_qfn48_qj060_qv272_sg8993_8k_8k')

/**
 * Turns a numeric code back into its enum name and appends the index unless it is 0. So "Digit61"
 * is the key 6 with index 1, while "Digit6" is the one with index 0.
 */
const codes = (layout?: string, matrix?: readonly number[]) =>
  mouseLayoutPicture(layout, matrix).mouselayout.map(({ value, index }) => `${KeyCode[value]}${index || ''}`)

describe('a layout', () => {
  it.each([
    ['KelvoranMouselayout5', 'Left Right Middle Forward Back'],
    ['KelvoranMouselayout7', 'Left Right Middle Forward Back SCROLLUP SCROLLDOWN'],
    ['KelvoranMouselayout_QV312', 'Left Right Middle Forward Back SCROLLUP SCROLLDOWN Dpi'],
    ['default', 'Left Right Middle Forward Back'],
    [undefined, 'Left Right Middle Forward Back'],
  ])('called %s has the buttons %s', (name, buttons) => {
    // The expected buttons are the same without a matrix as with the usual one.
    expect([codes(name), codes(name, usual)]).toEqual([buttons.split(' '), buttons.split(' ')])
  })

  // The ninth spot has no name of its own: its code is empty, and its order "9" is what remains to
  // call it by.
  it('with more places than are usual takes in what the mouse has left', () => {
    const { mouselayout: spots } = mouseLayoutPicture('KelvoranMouselayout9', usual)
    expect([spots.length, spots[8]]).toMatchObject([9, { value: 0x0a050000, order: '9', code: '' }])
  })

  it.each([
    ['Rennowit_mouse_qv272_2', 'Forward Back'],
    ['Rennowit_mouse_qv272_6', 'Digit1 Digit2 Digit3 Digit4 Digit5 Digit61'],
    [
      'Rennowit_mouse_qv272_12',
      'Digit11 Digit21 Digit31 Digit41 Digit51 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal',
    ],
  ])('called %s has the side keys %s', (name, keys) => {
    expect(codes(name, manyKeys)).toEqual(expect.arrayContaining(keys.split(' ')))
    // Besides its side keys each of these layouts has six more buttons. The length catches extra
    // ones, which `arrayContaining` lets pass.
    expect(codes(name, manyKeys)).toHaveLength(6 + keys.split(' ').length)
  })

  it.each([
    ['mouse_kv6608_qfn48_qj109_qj110_gaming_mouse_3395_8k_8k', 'no thumb buttons', 2],
    ['mouse_kv6608_qfn48_qj085_qv332_3950_8k_8k_3m', 'no DPI button', 1],
  ])('is drawn for %s with %s, which it lacks', async (mouse, _, missing) => {
    // Counts the rectangles of the drawing, which must be decoded first because the address has
    // "<" escaped. Splitting gives one piece more than there are rectangles, but that cancels out
    // in the difference. Two thumb buttons are two rectangles, the DPI button is one.
    const partsFor = (matrix: readonly number[]) =>
      decodeURIComponent(mouseLayoutPicture('KelvoranMouselayout8', matrix).mouse_url).split('<rect').length
    expect(partsFor(usual) - partsFor(await matrixOf(mouse))).toBe(missing)
  })

  it.each(['KelvoranMouselayout8', 'KelvoranMouselayout5_right', 'Rennowit_mouse_qv272_6', 'Rennowit_mouse_qv272_12'])(
    'called %s lets the arrow keys come from each button to all others',
    name => {
      const { mouselayout, radius } = mouseLayoutPicture(name, manyKeys)
      const spots = mouselayout.map(({ x, y }) => ({ x, y, width: radius, height: radius }))
      const ways: Direction[] = ['left', 'right', 'up', 'down']
      for (const start of spots) {
        const reached = new Set([start])
        // A set's loop also visits what is added while it runs, so this walks on from each button
        // newly reached until no arrow leads to another. Where a direction has no neighbour, the
        // spot adds itself, which changes nothing. Spots count by identity, so `nextBox` has to
        // return the very objects of `spots`.
        for (const spot of reached) for (const way of ways) reached.add(nextBox(spot, spots, way) ?? spot)
        expect(reached.size).toBe(spots.length)
      }
    },
  )
})

it('every button of every mouse can be chosen once, on the picture or beside it', async () => {
  const matrices = await Promise.all(modelNames.map(async name => (await loadModel(name))!))
  const mice = matrices.filter(({ family }) => family.startsWith('CommonMs') || family.startsWith('CommonMS'))
  // Keeps the loop below from passing with few or no mice, should the family names stop matching.
  expect(mice.length).toBeGreaterThan(100)
  for (const { defaultMatrix } of mice) {
    const picture = mouseLayoutPicture('KelvoranMouselayout8', defaultMatrix)
    const buttons = [...picture.mouselayout, ...buttonsBeside(picture, defaultMatrix)]
    // Several buttons can share one code, so the index belongs to the key.
    const keys = buttons.map(({ value, index }) => `${value}/${index}`)
    // Sorted on both sides because the picture has its own order. Comparing lists and not sets
    // makes a button that appears twice fail.
    expect(keys.toSorted()).toEqual(
      buttonsOfMatrix(defaultMatrix)
        .map(({ original, index }) => `${original}/${index}`)
        .toSorted(),
    )
    // The numbers run on from the picture to the buttons beside it, from 1 without gaps.
    expect(buttons.map(({ order }) => order)).toEqual(buttons.map((_, i) => `${i + 1}`))
  }
})
