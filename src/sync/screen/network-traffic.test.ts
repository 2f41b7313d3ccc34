/*
 * Checks with a clock set by hand how speeds and pauses become a sum of bytes.
 */
import { expect, it } from 'vitest'
import { NetworkTraffic } from './network-traffic'

const speeds = { upload: 100, download: 2000 }

it.each([
  ['adds up speeds over the time for which they stand', [3, 4], speeds, { upload: 700, download: 14_000 }],
  [
    'counts nothing for the hours in which the computer slept',
    [3, 8 * 3600, 3],
    speeds,
    { upload: 600, download: 12_000 },
  ],
  ['counts nothing while there is no network', [3], undefined, { upload: 0, download: 0 }],
  ['leaves out what is no speed', [3, 3], { upload: Infinity, download: -5 }, { upload: 0, download: 0 }],
])('%s', (_, pauses, told, sum) => {
  let now = 1_000_000
  const traffic = new NetworkTraffic(() => now)
  for (const seconds of pauses) {
    now += seconds * 1000
    traffic.count(told)
  }
  // No time has passed since the last count, so this call adds nothing and only reads the sum: 3 +
  // 4 seconds at 100 make 700.
  expect(traffic.count(told)).toEqual(sum)
})
