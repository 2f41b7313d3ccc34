import { type DesktopBridge, desktopBridge } from './desktop-bridge'

/** The computer's time of day. A page goes on in the time zone in which it was opened, so the desktop edition asks the system. */
export async function localTime(bridge: Pick<DesktopBridge, 'invoke'> | undefined = desktopBridge): Promise<Date> {
  const told = await bridge?.invoke('local-time').catch(() => undefined)
  const [year, month, day, hour, minute, second] = told?.split(',').map(Number) ?? []
  const time = new Date(year, month - 1, day, hour, minute, second)
  return Number.isNaN(time.getTime()) ? new Date() : time
}
