/*
 * Measures on a fake clock how long `after` waits: 12.7 is rounded up to 13 milliseconds, where a
 * bare timer would fire at 12.
 */
import { expect, it, onTestFinished, vi } from 'vitest'
import { after } from './waiting'

it('a pause is never over before its time, of which timers take only whole milliseconds', async () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const begun = performance.now()
  let lasted = 0
  after(12.7, () => (lasted = performance.now() - begun))
  await vi.advanceTimersByTimeAsync(20)
  expect(lasted).toBeGreaterThanOrEqual(12.7)
})
