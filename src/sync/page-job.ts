import type { DeviceEventState, JobState } from '@/device/core/device-state-model'
import type { ProgressListener } from '@/device/core/firmware'
import { stateChanged } from '@/device/core/subjects'

type JobFields<Event extends string> = Record<Event, DeviceEventState> & { state: JobState }

/**
 * Does what a page has asked for through an event field. The field returns to idle whatever happens, and the state
 * beside it then tells how it went: with no error text it succeeded.
 */
export async function serveJob<Event extends string>(
  fields: JobFields<Event>,
  event: Event,
  failure: string,
  work: (onProgress: ProgressListener) => Promise<boolean>,
): Promise<void> {
  if (fields[event] !== 'start_开始调用') return
  const show = (progress: number, errMsg = '') => {
    const isVisible = Math.floor(progress * 100) !== Math.floor(fields.state.progress * 100)
    fields.state = { progress, errMsg }
    if (isVisible) stateChanged()
  }
  Object.assign(fields, { [event]: 'ing_调用中' })
  show(0)
  stateChanged()
  const isDone = await work(show).catch(() => false)
  if (!isDone) show(0, failure)
  Object.assign(fields, { [event]: 'none_调用结束' })
  stateChanged()
}
