import type { DeviceEventState, JobState } from '@/device/core/device-state-model'
import type { ProgressListener } from '@/device/core/firmware'
import { stateChanged } from '@/device/core/subjects'

/** Shows in an event field of the record that work runs. The field returns to idle whatever happens. */
export async function asEvent<Event extends string>(
  fields: Record<Event, DeviceEventState>,
  event: Event,
  work: () => Promise<void>,
): Promise<void> {
  const show = (state: DeviceEventState) => {
    Object.assign(fields, { [event]: state })
    stateChanged()
  }
  show('ing_调用中')
  await work().finally(() => show('none_调用结束'))
}

type JobFields<Event extends string> = Record<Event, DeviceEventState> & { state: JobState }

/**
 * Does what a page has asked for through an event field. The state beside it then tells how it went: with no error
 * text it succeeded.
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
  show(0)
  await asEvent(fields, event, async () => {
    const isDone = await work(show).catch(() => false)
    if (!isDone) show(0, failure)
  })
}
