/*
 * Exercises the DPI levels of a mouse and the steps between their values. A fresh device with room
 * for four levels is built before each test, and the local `tell` fills its list as if the mouse
 * had reported it. The tests then call the level functions and read the list and the current index
 * back from the device. Messages to the user are gathered in one array, which is emptied each time
 * because the subscription outlives a test.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import { DJ } from '@/device/core/device-state-model'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { messageSubject } from '@/device/core/subjects'
import { levelsOf, nearestOn, resetLevels, selectLevel, setLevelValue, switchLevel } from './dpi-levels'
import { dpiStepAt, snappedDpi } from './dpi-steps'

const messages: unknown[] = []
messageSubject.subscribe(({ message }) => messages.push(message))

let device: DJ
const values = () => device.鼠标设置.dpiList.map(({ x }) => x)
const current = () => device.鼠标设置.currentDpiIndex

/**
 * The colours are 1, 2, 3 and so on by position, so a level that borrows its colour from another
 * can be recognised.
 */
function tell(...told: number[]): void {
  device.鼠标设置.dpiList = told.map((x, i) => ({ x, y: x, rgb: i + 1 }))
}

beforeEach(() => {
  messages.length = 0
  const other = { defaultDPI: [1200, 2400, 0, 5600], defaultCurrentDPI: 1 }
  const deviceType = { dpi: { count: 4, min: 100, max: 26000, delt: 50 }, other } as DeviceDescriptor
  device = new DJ({ isOnline: true, name: '', deviceType })
})

describe('the DPI levels of a mouse', () => {
  it('are as many as it has, whatever it tells', () => {
    expect(levelsOf(device)).toEqual([])
    tell(400, 800, 1600)
    // The fourth level was not told, so it is off and borrows the colour at 3 - 3 = 0, which is 1.
    expect(levelsOf(device)[3]).toEqual({ x: 0, y: 0, rgb: 1 })
    tell(400, 800, 1600, 3200, 6400)
    expect(levelsOf(device)).toHaveLength(4)
    // Only the answer is cut to four; the device keeps the list as it was told.
    expect(values()).toHaveLength(5)
  })

  it('go on with their usual value, and are then used; one stays on', () => {
    tell(400, 0)
    switchLevel(device, 3, true)
    // Level 3 starts with its default of 5600, and the untold level 2 is written into the list as
    // off.
    expect([values(), current()]).toEqual([[400, 0, 0, 5600], 3])
    switchLevel(device, 2, true)
    // The default of level 2 is 0, which would leave it off, so it gets the least value of the
    // range, 100.
    expect([values(), current()]).toEqual([[400, 0, 100, 5600], 2])
    switchLevel(device, 2, false)
    // Switching off the current level hands over to the first one that is on.
    expect(current()).toBe(0)
    switchLevel(device, 0, false)
    // Level 3 is the last one on, so it is refused and nothing moves. The values are read after
    // the call.
    expect([switchLevel(device, 3, false), values(), current()]).toEqual([false, [0, 0, 0, 5600], 3])
  })

  it('are chosen only while they are on, and not by a new value', () => {
    tell(400, 0, 800, 0)
    selectLevel(device, 1)
    expect([current(), messages]).toEqual([0, ['请开启DPI后设置']])
    setLevelValue(device, 2, 900)
    setLevelValue(device, 3, 900)
    // Level 2 takes 900 without becoming current; level 3 is off, and a new value doesn't switch
    // it on.
    expect([values(), current()]).toEqual([[400, 0, 900, 0], 0])
  })

  it('come back as the model has them, in their colours', () => {
    tell(1, 2, 3)
    resetLevels(device)
    expect([values(), current()]).toEqual([[1200, 2400, 0, 5600], 1])
    expect(device.鼠标设置.dpiList.map(({ rgb }) => rgb)).toEqual([1, 2, 3, 1])
  })
})

// Going up from 0 to 1 finds 2, and going down from 2 to 1 finds 0. Where nothing is on further
// along, the search turns back: from 0 to 3 with only level 1 on gives 1.
it.each([
  [[1, 0, 1, 0], 1, 0, 2],
  [[1, 0, 1, 0], 1, 2, 0],
  [[1, 0, 1, 0], 3, 2, 2],
  [[0, 0, 1, 1], 0, 3, 2],
  [[0, 1, 0, 0], 3, 0, 1],
])('of the levels %j, number %i after %i gives way to %i', (on, index, before, nearest) => {
  expect(
    nearestOn(
      on.map(x => ({ x, y: x, rgb: 0 })),
      index,
      before,
    ),
  ).toBe(nearest)
})

describe('the steps of a DPI level', () => {
  const mouse = (sensor: string, other = {}) => ({ sensor, other, dpi: { count: 6, min: 50, max: 26000, delt: 50 } })

  // Pairs of a value and its step, on both sides of a limit: the limit itself has the coarser
  // step. A sensor without limits of its own doubles the step from half the maximum, here 26000 /
  // 2 = 13000.
  it.each([
    ['PAW3395', [25950, 50], [26000, 100]],
    ['PAW3311', [9950, 50], [10000, 100], [12000, 200]],
    ['PAW3315', [10000, 100], [16000, 200]],
    ['PAW3950', [29950, 50], [30000, 100]],
    ['unheard-of', [12950, 50], [13000, 100]],
  ])('grow with its value on a %s', (sensor, ...steps) => {
    for (const [value, step] of steps as number[][]) expect(dpiStepAt(value, mouse(sensor))).toBe(step)
  })

  it('stay the same where a control wants it', () => {
    expect([dpiStepAt(20000, mouse('PAW8980'), ['PAW8980']), dpiStepAt(20000, mouse('PAW8980'))]).toEqual([50, 100])
  })

  it('are those of the catalog where it tells them', () => {
    const own = mouse('PAW3395', {
      dpiStepRanges: [
        { min: 50, max: 10000, step: 50 },
        { min: 10000, max: 26000, step: 100 },
      ],
    })
    // A range ends before its maximum, so 10000 belongs to the second one. Only the last range
    // includes its end, 26000.
    expect([9999, 10000, 26000].map(value => dpiStepAt(value, own))).toEqual([50, 100, 100])
    // With a step of 100, 120.49 steps round down to 120 and 120.5 round up to 121.
    expect([12049, 12050].map(value => snappedDpi(value, own))).toEqual([12000, 12100])
    expect(snappedDpi(12049, mouse('PAW3395'))).toBe(12049)
  })
})
