import type { Page } from 'playwright-core'

export type Meter = (action: () => Promise<void>) => Promise<number>

/** Tells how many milliseconds of the page's main thread an action costs. */
export async function mainThreadMeter(page: Page): Promise<Meter> {
  const session = await page.context().newCDPSession(page)
  // What other programs take of the processor doesn't count.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' })
  const spent = async () => {
    const { metrics } = await session.send('Performance.getMetrics')
    return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000
  }
  return async action => {
    const before = await spent()
    await action()
    return (await spent()) - before
  }
}
