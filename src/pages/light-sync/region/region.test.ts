/*
 * Checks the geometry of regions: resizing, turning, staying in view and finding the zone under
 * the pointer. Most cases start from one upright region and compare with numbers worked out by
 * hand. A long run of random gestures then feeds each result into the next, to reach combinations
 * the single cases don't cover.
 */
import { expect, it } from 'vitest'
import { regionAfter } from './gesture'
import {
  boundingBox,
  keptInside,
  MIN_HEIGHT,
  MIN_WIDTH,
  MOST,
  previewArea,
  type Region,
  regionFullBounds,
  resized,
  turned,
  turnedToFit,
  type Zone,
  zoneAt,
} from './region'

const region: Region = { sx: 200, sy: 150, sw: 400, sh: 100, rotation: 0 }

it('an upright region follows the drawn edge or corner, up to its least size', () => {
  // Drawing the right edge ignores the vertical 30, so just the width grows, from 400 to 450.
  expect(resized(region, 'e', 50, 30)).toEqual({ ...region, sw: 450 })
  expect(resized(region, 'nw', 30, -20)).toEqual({ ...region, sx: 230, sy: 130, sw: 370, sh: 120 })
  // The right edge stays at 200 + 400 = 600, so at the least width the region starts at 600 - 90 =
  // 510.
  expect(resized(region, 'w', 1000, 0)).toEqual({ ...region, sx: 600 - MIN_WIDTH, sw: MIN_WIDTH })
})

it('a turned region keeps its opposite edge, and near 45 degrees its shape', () => {
  const steep = { ...region, rotation: 30 }
  const drawn = resized(steep, 'se', 20, 20)
  // The left side of the upright box, which has to stay put while the lower right corner is drawn.
  const leftOf = (each: Region) => each.sx + each.sw / 2 - boundingBox(each).width / 2
  expect(leftOf(drawn)).toBeCloseTo(leftOf(steep))
  // At 45 degrees the upright box is 300 / √2, about 212, both ways, whatever the split of the 300
  // between width and height. The box alone can't give the size, so the ratio of 2 is kept.
  const diagonal = { ...region, sw: 200, rotation: 45 }
  for (const zone of ['se', 'e'] as const) {
    expect(resized(diagonal, zone, 0, 0)).toMatchObject({ sw: expect.closeTo(200), sh: expect.closeTo(100) })
    const larger = resized(diagonal, zone, 30, 30)
    expect(larger.sw / larger.sh).toBeCloseTo(2)
    expect(larger.sw).toBeGreaterThan(200)
  }
})

it('turning passes from 180 to -179 degrees; without room it is refused, or a typed angle shrinks the region', () => {
  expect(turned(region, 181)?.rotation).toBe(-179)
  expect(turned(region, -180)?.rotation).toBe(180)
  const wide = { ...region, sw: 700 }
  // Standing upright, 700 plus 36 for the buttons needs 736 of the 540 pixels. To fit, the length
  // shrinks to about 504 and the height by the same share, to about 72.
  expect(turned(wide, 90)).toBeUndefined()
  const upright = turnedToFit(wide, 90)
  expect(upright).toMatchObject({ rotation: 90, sh: expect.closeTo((upright.sw / 700) * 100) })
  expect(regionFullBounds(upright)).toMatchObject({
    top: expect.closeTo(0),
    bottom: expect.closeTo(previewArea.height),
  })
})

it('whatever its user does, a region stays in view with its name and buttons', () => {
  let seed = 7
  // A generator with a fixed seed, so a failing run repeats exactly. The products stay below 2^53
  // and are therefore exact.
  const random = (least: number, most: number) => {
    seed = (seed * 48_271) % 2_147_483_647
    return least + (seed / 2_147_483_647) * (most - least)
  }
  const zones: Zone[] = ['n', 's', 'w', 'e', 'nw', 'ne', 'sw', 'se']
  const faults: unknown[] = []
  let current = keptInside(region)
  for (let step = 0; step < 3000; step++) {
    const kinds = ['move', 'turn', 'resize'] as const
    const common = { from: { x: random(0, 880), y: random(0, 540) }, start: current }
    const gesture = { kind: kinds[step % 3], zone: zones[Math.floor(random(0, 8))], ...common }
    // Targets may lie far outside the 880 by 540 preview, as a captured pointer's can.
    current = regionAfter(gesture, { x: random(-300, 1200), y: random(-300, 900) }, current)
    const { left, top, right, bottom } = regionFullBounds(current)
    const isInView = Math.min(left, top, previewArea.width - right, previewArea.height - bottom) > -0.01
    const isSized = current.sw >= MIN_WIDTH && current.sh >= MIN_HEIGHT && Math.max(current.sw, current.sh) <= MOST
    // Collected rather than asserted at once, so a failure lists the gestures that led to it.
    if (!isInView || !isSized) faults.push({ step, gesture, current })
  }
  expect(faults).toEqual([])
})

it.each([
  [3, 3, 'nw'],
  [50, 3, 'n'],
  [97, 97, 'se'],
  [97, 50, 'e'],
  [50, 50, undefined],
])('the place %i, %i of a frame is its zone %s', (x, y, zone) => {
  // The outer 16 pixels count as edge: 3 is below 16 and 97 is above 100 - 16 = 84, while 50 lies
  // in neither band.
  expect(zoneAt(x, y, { width: 100, height: 100 })).toBe(zone)
})
