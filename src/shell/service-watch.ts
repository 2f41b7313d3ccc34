import { logged } from '@/common/logged'
import { stateChangedSubject } from '@/device/core/subjects'
import { sleep } from '@/common/waiting'
import type { TextKey } from '@/languages/strings'

/** The manager of the local services, as the shell watches it. */
interface WatchedServices {
  connectionStatus?: string
  isUpdating: boolean
  reconnect(): Promise<void>
  getVersion(): Promise<unknown>
}

const LOOK_AGAIN_MILLISECONDS = 5000

/**
 * Waits for a manager that somebody else starts, or for the end of the tab's turn. It launches nothing: that would ask
 * the user again and again.
 */
export async function untilServicesAnswer(services: WatchedServices, turn: AbortSignal): Promise<void> {
  do await sleep(LOOK_AGAIN_MILLISECONDS)
  while (!turn.aborted && !(await services.getVersion()))
}

/** Restores a lost link to the local services; `reconnected` then finds the devices again. */
export function watchServices(services: WatchedServices, reconnected: () => void, turn: AbortSignal): void {
  let known = services.connectionStatus
  const react = async (status?: string) => {
    if (status === 'disconnected' && !services.isUpdating) await services.reconnect()
    if (status === 'reconnect_success') reconnected()
    if (status === 'reconnect_failed') {
      await untilServicesAnswer(services, turn)
      if (!turn.aborted) await services.reconnect()
    }
  }
  const look = () => {
    if (services.connectionStatus === known) return
    known = services.connectionStatus
    react(known).catch(logged())
  }
  stateChangedSubject.subscribe(look)
  turn.addEventListener('abort', () => stateChangedSubject.unsubscribe(look))
}

const notices: Record<string, TextKey> = {
  disconnected: 'IOT 连接意外断开, 尝试自动重连中...',
  reconnecting: '正在尝试重启IOT',
  reconnect_failed: '插件异常, 请尝试重启驱动',
}

/** What the user is told of the link to the local services. */
export function serviceNotice({ connectionStatus, isUpdating }: WatchedServices): TextKey | undefined {
  if (connectionStatus === 'disconnected' && isUpdating) return undefined
  return notices[connectionStatus ?? '']
}
