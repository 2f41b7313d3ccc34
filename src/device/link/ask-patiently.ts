import { dongleStatusPollSuspended } from '@/device/core/registry'
import { messageSubject, stateChanged, type UserMessage } from '@/device/core/subjects'
import { after, sleep } from '@/common/waiting'

const FIRST_PAUSE = 500
const LONGEST_PAUSE = 30_000
/** Most devices answer at once, some that are still starting a moment later. Then their user is told what to do. */
const USUAL_TRIES = 3
/** Milliseconds for which one question may hang in the system before its user is told, too. */
const LONGEST_SILENCE = 5000
const advice: UserMessage = {
  type: 'warning',
  message: '设备没有响应，正在继续尝试。请检查连接和设备开关，或重新插拔设备',
  options: { autoClose: 10_000, untilDevice: true },
}

/** Whose user was told, by the question whether the device is gone. */
const silent = new Set<() => boolean>()

/** Whether a connected device still owes its answer after the usual time. */
export const isDeviceSilent = () => [...silent].some(isGone => !isGone())

/**
 * Asks a device who it is until it answers or is gone: ever more slowly, since it may never do so, and not while
 * firmware is written.
 */
export async function askPatiently<T>(
  ask: () => Promise<T | undefined>,
  isGone: () => boolean,
  advises = true,
): Promise<T | undefined> {
  const advise = () => {
    if (!advises || silent.has(isGone) || isGone()) return
    silent.add(isGone)
    messageSubject.next(advice)
    stateChanged()
  }
  const stopWaiting = after(LONGEST_SILENCE, advise)
  try {
    return await askUntilGone(ask, isGone, advise)
  } finally {
    stopWaiting()
    silent.delete(isGone)
  }
}

async function askUntilGone<T>(
  ask: () => Promise<T | undefined>,
  isGone: () => boolean,
  advise: () => void,
): Promise<T | undefined> {
  for (let tries = 1, pause = FIRST_PAUSE; !isGone(); tries++) {
    const answer = tries > USUAL_TRIES && dongleStatusPollSuspended ? undefined : await ask()
    if (answer !== undefined || isGone()) return answer
    if (tries === USUAL_TRIES) advise()
    await sleep(pause)
    if (tries >= USUAL_TRIES) pause = Math.min(pause * 2, LONGEST_PAUSE)
  }
}
