/*
 * Checks how macro steps become the bytes of a device and come back. Single cases are compared
 * byte by byte, then a longer macro makes the round trip in both forms, and the last cases cover
 * the units of pauses after pointer moves and the size limit.
 */
import { describe, expect, it } from 'vitest'
import type { MacroStep } from '@/device/core/macro'
import { KeyCode } from '@/device/core/special-key-code'
import { macroFromBytes, macroToBytes, usualMacros, yc500Macros } from './macro-codec'

const key = (action: 'down' | 'up', value = 4): MacroStep => ({ type: 'keyboard', action, value })
const wait = (value: number): MacroStep => ({ type: 'delay', value })
/**
 * -1 is stored as 255, so reading it back depends on the sign being restored.
 */
const move: MacroStep = { type: 'mouse_move', dx: -1, dy: 100 }

describe('a macro', () => {
  // The repeat count 513 is 0x0201, lower byte first, hence the 1, 2 before each result. A delay
  // up to 127 shares its byte with the down bit: 0x80 and 5 give 0x85. Others leave those bits 0
  // and follow in two bytes, so waits of 100 and 200 add up to 300, or 0x2c, 0x01.
  it.each([
    [
      [key('down'), wait(5)],
      [4, 0x85],
    ],
    [
      [key('up'), wait(127)],
      [4, 0x7f],
    ],
    [
      [key('up'), wait(128)],
      [4, 0, 128, 0],
    ],
    [[key('down')], [4, 0x80, 0, 0]],
    [
      [key('down'), wait(100), wait(200)],
      [4, 0x80, 0x2c, 0x01],
    ],
    [
      [wait(50), move, wait(5)],
      [249, 5, 255, 100],
    ],
    [
      [{ type: 'mouse_button', action: 'down', value: KeyCode.Middle } as const, wait(1)],
      [242, 0x81],
    ],
    // A key that no device knows must not end the macro for those behind it.
    [
      [key('up', 0), key('up'), wait(1)],
      [4, 1],
    ],
    // Neither must a part of a millisecond, or what devices take for a longer event, shift what follows.
    [
      [
        key('down', 249),
        key('down', 260),
        { type: 'mouse_button', action: 'down', value: KeyCode.SCROLLUP } as const,
        key('down'),
        wait(0.4),
        key('up'),
        wait(1.4),
      ],
      [4, 0x80, 0, 0, 4, 1],
    ],
  ])('%j is %j', (steps, bytes) => expect(macroToBytes(steps, 513)).toEqual([1, 2, ...bytes]))

  it.each([usualMacros, yc500Macros])('comes back as it was written in the form %j', form => {
    // 127 and 128 lie on both sides of the short form's limit, and 65535 is the longest delay. For
    // 0 no wait is added, because the reader returns none.
    const steps = [0, 1, 100, 127, 128, 300, 65535].flatMap(delay =>
      [key('down'), key('up', 231), move, { type: 'mouse_button', action: 'up', value: KeyCode.Back } as const].flatMap(
        step => [step, ...(delay ? [wait(delay)] : [])],
      ),
    )
    // These steps take 104 bytes, well within the 256 of the smaller form, so there is a result.
    const bytes = macroToBytes(steps, 3, form)!
    // Four zeros where an event would begin end the macro; without them, the end of the bytes
    // does.
    expect(macroFromBytes([...bytes, 0, 0, 0, 0], form)).toEqual({ steps, repeatCount: 3 })
    expect(macroFromBytes(bytes, form).steps).toEqual(steps)
  })

  it('tells the pause after a pointer move as the device counts it', () => {
    // With two units to the millisecond, a pause of 5 is written as 10, and the reader halves it
    // again. The key's delay below is not scaled.
    expect(macroToBytes([move, wait(5)], 1, yc500Macros)).toEqual([1, 0, 249, 10, 255, 100])
    expect(macroFromBytes([1, 0, 4, 0x80, 0x2c, 0x01, 249, 10, 0xff, 2], yc500Macros).steps).toEqual([
      key('down'),
      wait(300),
      { type: 'mouse_move', dx: -1, dy: 2 },
      wait(5),
    ])
  })

  it('is refused when it is longer than a device can keep', () => {
    // Each pair takes two bytes after the two of the repeat count: 139 pairs make exactly 280, and
    // 140 make 282.
    const events = (count: number) => Array.from({ length: count }, () => [key('down'), wait(1)]).flat()
    expect(macroToBytes(events(139), 1)).toHaveLength(280)
    expect(macroToBytes(events(140), 1)).toBeUndefined()
  })
})
