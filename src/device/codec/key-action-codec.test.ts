/*
 * Checks that four-byte key actions survive the way to key codes or configs and back. Many cases
 * go through readBack, which places one action in a slot whose default is A and returns the config
 * read from it; configToMatrix must then give the same bytes again. The others cover the listing
 * of changed keys, macros without a place, and restores.
 */
import { describe, expect, it } from 'vitest'
import type { KeyAction, KeyConfig } from '@/device/core/key-config'
import {
  configToMatrix,
  hidToMatrix,
  isRestore,
  keysOfMatrix,
  longKeyCodeToAction,
  matrixToConfigs,
  matrixToHid,
} from './key-action-codec'

const A: KeyAction = [0, 0, 4, 0]
/**
 * Not in the table of special keys, so its code is simply its four bytes as one number,
 * 0x0300e200.
 */
const MUTE: KeyAction = [3, 0, 226, 0]

/**
 * Gives undefined for A itself, as matrixToConfigs leaves out keys that equal their default.
 */
const readBack = (action: KeyAction) => matrixToConfigs([...A], [...action])[0]

describe('key codes of default actions', () => {
  // The last case sets the highest bit: without the unsigned shift in matrixToHid, 0xc8010000
  // would come out negative.
  it.each([
    [[0, 0, 41, 0], 41],
    [[20, 200, 4, 0], 57372],
    [[0, 2, 4, 0], 2 * 65536 + 4 * 256],
    [[10, 1, 0, 0], 0x0a010000],
    [[200, 1, 0, 0], 0xc8010000],
  ])('%j is %i', (action, code) => expect(matrixToHid(action)).toBe(code))

  it('lead back to the action, so that any key can be restored', () => {
    for (const action of [MUTE, [10, 1, 0, 0], [13, 2, 1, 0], [1, 0, 249, 255], [20, 200, 4, 0]]) {
      expect(longKeyCodeToAction(matrixToHid(action))).toEqual(action)
    }
    // 255 is the last code that fits into the third byte alone. 0xe006 is spread over all four,
    // which leaves 224 and 6 at the end.
    expect([hidToMatrix(255), hidToMatrix(0xe006)]).toEqual([
      [0, 0, 255, 0],
      [0, 0, 224, 6],
    ])
  })
})

describe('a key matrix', () => {
  it('gives every action back as it was read', () => {
    // None of these may equal A or the mark [0, 0, 3, 0], since readBack would then have no config
    // to hand on. [99, 1, 2, 3] has no known kind and survives because its bytes are kept as they
    // are.
    const actions: KeyAction[] = [
      [0, 0, 0, 0],
      [0, 0, 1, 0],
      [0, 2, 4, 0],
      [0, 4, 0, 0],
      [1, 0, 240, 0],
      [1, 0, 248, 5],
      [9, 2, 7, 0],
      [11, 4, 50, 50],
      [13, 5, 1, 0],
      [21, 0, 2, 0],
      [21, 3, 99, 1],
      [22, 3, 4, 0],
      [22, 4, 4, 0],
      [22, 6, 2, 0],
      [23, 1, 4, 0],
      [24, 4, 5, 20],
      [99, 1, 2, 3],
    ]
    for (const action of actions) expect(configToMatrix(readBack(action))).toEqual(action)
  })

  it('tells the fifth pair from a recoil table, whose number it has', () => {
    // Both begin with 22, 4. The third byte decides: 4 is the code of key A itself, so it is a
    // pair, while 2 is taken as the gun's index.
    expect([readBack([22, 4, 4, 0]), readBack([22, 4, 2, 0])]).toMatchObject([
      { type: 'ConfigSnap', number: 4 },
      { type: 'ConfigControlRecoil', gunIndex: 2 },
    ])
  })

  it.each([
    [[20, 0, 1, 0], 'dpi+'],
    [[8, 0, 3, 0], 'profile_loop'],
    [[22, 5, 2, 0], '枪械切换减'],
    [[2, 2, 0, 0], '系统睡眠'],
  ] as const)('names the function %j of a mouse, and finds its action again', (action, key) => {
    const config = readBack(action)
    expect([config, configToMatrix(config)]).toEqual([expect.objectContaining({ type: 'ConfigFunction', key }), action])
  })

  it('lists only keys that differ from their default, and tells equal keys apart', () => {
    const defaults = [A, MUTE, [0, 0, 0, 0], A].flat()
    expect(matrixToConfigs(defaults, defaults)).toEqual([])
    // Four slots are cleared but only three are listed, because the third is empty by default and
    // holds no key. The two slots of A share the code 4 and are told apart by index.
    expect(matrixToConfigs(defaults, Array(16).fill(0))).toEqual([
      { type: 'forbidden', original: 4, index: 0 },
      { type: 'forbidden', original: 0x0300e200, index: 0 },
      { type: 'forbidden', original: 4, index: 1 },
    ])
    // Unlike matrixToConfigs, this keeps the empty slot, with the code 0.
    expect(keysOfMatrix(defaults).map(({ original, index }) => [original, index])).toEqual([
      [4, 0],
      [0x0300e200, 0],
      [0, 0],
      [4, 1],
    ])
  })

  it('takes the mark for an unchanged key as no change', () => expect(readBack([0, 0, 3, 0])).toBeUndefined())
})

it('refuses to write a macro that has no place on the device', () => {
  // macroIndex is left out on purpose; it is the place that configToMatrix needs.
  const macro: KeyConfig = {
    type: 'ConfigMacro',
    original: 4,
    index: 0,
    macro: [],
    macroType: 'on_off',
    repeatCount: 1,
  }
  expect(() => configToMatrix(macro)).toThrow('写入宏失败')
})

it('knows a restore by a combination of nothing but the key itself', () => {
  const combo = { type: 'combo', original: 4, index: 0, skey: 4, key: 4, key2: 4 } as const
  expect([isRestore(combo), isRestore({ ...combo, skey: 0 })]).toEqual([true, false])
})
