/*
 * Gives `localTime` a bridge made of one function, which answers a date, nonsense or nothing, or
 * rejects. The frozen clock lets the fallback to the page's own time be compared exactly.
 */
import { expect, it, vi } from 'vitest'
import { localTime } from './local-time'

it("is the system's own, or the page's when the system tells none", async () => {
  vi.useFakeTimers({ now: new Date(2025, 0, 1) })
  const bridge = (told: () => Promise<string | undefined>) => ({ invoke: told }) as never
  expect(await localTime(bridge(async () => '2026,03,09,10,05,07'))).toEqual(new Date(2026, 2, 9, 10, 5, 7))
  for (const told of [async () => 'no time', async () => undefined, () => Promise.reject(new Error('gone'))])
    expect(await localTime(bridge(told))).toEqual(new Date(2025, 0, 1))
  vi.useRealTimers()
})
