import { foreign } from '@/common/foreign-text'
import type { DeviceEventState, DJ, JobState } from '@/device/core/device-state-model'
import type { ProgressListener } from '@/device/core/firmware'
import { logged } from '@/common/logged'
import { until } from '@/common/waiting'
import { stateChanged, tell } from '@/device/core/subjects'
import type { TextKey } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { deviceNameOf } from '@/store/device-names'
import { isResetWanted } from './edit-service'

/** Milliseconds within which it is known that a device was pulled out. */
const LEAVING_TIME = 500

/** Shows in an event field of the record that work runs. The field returns to idle whatever happens. */
export async function asEvent<Event extends string>(
  fields: Record<Event, DeviceEventState>,
  event: Event,
  work: () => Promise<void>,
): Promise<void> {
  const show = (state: DeviceEventState) => {
    fields[event] = state
    stateChanged()
  }
  show('ing_调用中')
  await work().finally(() => show('none_调用结束'))
}

interface JobTexts {
  success?: TextKey
  failure: TextKey
}

/** What users hear when a job has ended. What shows by itself needs no word. */
const texts = {
  读取自定义层: { failure: '读取失败' },
  写入自定义层: { success: '写入成功', failure: '写入失败' },
  写入动态灯效: { success: '写入成功', failure: '写入失败' },
  写入事件: { success: '写入成功', failure: '写入失败' },
  写入屏幕播放事件: { success: '写入成功', failure: '写入失败' },
  清除屏幕事件: { success: '清除屏幕成功', failure: '清除屏幕失败' },
  同步时间事件: { success: '同步时间成功', failure: '同步时间失败' },
  同步天气事件: { success: '同步天气成功', failure: '同步天气失败' },
  中英切换开关事件: { success: '切换语言成功', failure: '切换语言失败' },
} satisfies Record<string, JobTexts>

type Job = keyof typeof texts

type JobFields<Event extends Job> = Record<Event, DeviceEventState> & { state: JobState; onWritten?: () => void }

/** Does what pages ask of a device through event fields, and tells its user how it ended, whatever is in view by then. */
export class PageJobs {
  constructor(
    private readonly dj: DJ,
    private readonly store: AppStore,
  ) {}

  /** A failure leaves its reason in the record beside the job. */
  async serve<Event extends Job>(
    fields: JobFields<Event>,
    event: Event,
    work: (onProgress: ProgressListener) => Promise<boolean>,
    reason: TextKey = texts[event].failure,
  ): Promise<void> {
    if (fields[event] !== 'start_开始调用' || isResetWanted(this.dj)) return
    const show = (progress: number, errMsg: JobState['errMsg'] = '') => {
      const isVisible = Math.floor(progress * 100) !== Math.floor(fields.state.progress * 100)
      fields.state = { progress, errMsg }
      if (isVisible) stateChanged()
    }
    const { onWritten } = fields
    fields.onWritten = undefined
    show(0)
    await asEvent(fields, event, async () => {
      const isDone = await work(show).catch(logged(false))
      // What goes to a device that was just pulled out fails before anybody hears that it left.
      if (!isDone) await until(() => !this.dj.isOnline, LEAVING_TIME)
      if (isDone) onWritten?.()
      else show(0, reason)
      this.announce(event, isDone)
    })
  }

  announce(event: Job, isDone: boolean): void {
    const { success, failure }: JobTexts = texts[event]
    const text = isDone ? success : failure
    // Of a device that was pulled out its user has heard already.
    if (!text || !this.dj.isOnline) return
    const isInView = this.store.getCurrentDevice() === this.dj
    tell(
      isDone ? 'success' : 'error',
      isInView ? text : [foreign(deviceNameOf(this.store, this.dj.deviceType)), ': ', text],
    )
  }
}

/** Whether a page has asked for one of the jobs and it has not ended. */
export const isAnyOpen = <Event extends string>(fields: Record<Event, DeviceEventState>, events: readonly Event[]) =>
  events.some(event => fields[event] !== 'none_调用结束')

/** Whether a page has asked for something that is still to begin. */
export function isJobWanted(dj: DJ): boolean {
  const { 灯效编辑, 屏幕设置, 磁轴, 鼠标设置 } = dj
  const parts = [dj, 灯效编辑, 屏幕设置, 磁轴, 鼠标设置, 鼠标设置.state_同步枪械信息到设备]
  return parts.some(part => Object.values(part).includes('start_开始调用'))
}
