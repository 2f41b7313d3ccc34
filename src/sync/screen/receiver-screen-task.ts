/*
 * Serves the requests that a page leaves in a receiver's screen settings, one after another, and
 * holds the receiver's status polling back meanwhile. A pass without an open request returns at
 * once and leaves the polling alone.
 */
import type { ReceiverProtocol } from '@/device/core/device-protocol'
import type { DJ, 屏幕设置 } from '@/device/core/device-state-model'
import type { ProgressListener } from '@/device/core/firmware'
import type { AppStore } from '@/store/app-store'
import { isAnyOpen, PageJobs } from '../page-job'
import { pictureFailure } from './screen-jobs'
import { uploadPictures } from './screen-upload'
import type { SyncTask } from '../sync-task'

async function serveScreen(dev: ReceiverProtocol, screen: 屏幕设置, jobs: PageJobs): Promise<void> {
  // Clearing goes first, so that a picture asked for in the same pass is written after it and not
  // erased with the old ones.
  await jobs.serve(screen, '清除屏幕事件', () => dev.setFlashChipErase())
  await jobs.serve(screen, '同步时间事件', () => dev.setOLEDClock())
  const order = dev.getOLEDDataDirection()
  const upload = (onProgress: ProgressListener) => uploadPictures(dev, screen, onProgress, order)
  await jobs.serve(screen, '写入事件', upload, pictureFailure(screen))
  await jobs.serve(screen, '写入屏幕播放事件', () => dev.setScreenMenu(screen.screenMenu))
}

/** Does what a page asks of the small screen of a receiver. There is nothing to read from it. */
export const receiverScreenTask = (dev: ReceiverProtocol, dj: DJ, store: AppStore): SyncTask => {
  const { 屏幕设置: screen } = dj
  const jobs = new PageJobs(dj, store)
  const isUnsaved = () => isAnyOpen(screen, ['清除屏幕事件', '同步时间事件', '写入事件', '写入屏幕播放事件'])
  return {
    isUnsaved,
    async writeToDevice() {
      if (!isUnsaved()) return
      // The receiver can't be asked about its devices meanwhile.
      dev.forceStopLoopCheckStatus()
      // Polling has to start again even when a job throws, or the receiver would no longer be
      // asked about its devices.
      await serveScreen(dev, screen, jobs).finally(() => dev.forceStartLoopCheckStatus())
    },
  }
}
