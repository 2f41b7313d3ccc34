import type { ReceiverProtocol } from '@/device/core/device-protocol'
import type { DJ, 屏幕设置 } from '@/device/core/device-state-model'
import { serveJob } from './page-job'
import { uploadPictures } from './screen-upload'
import type { SyncTask } from './sync-task'

async function serveScreen(dev: ReceiverProtocol, screen: 屏幕设置): Promise<void> {
  await serveJob(screen, '清除屏幕事件', '清除屏幕失败', () => dev.setFlashChipErase())
  await serveJob(screen, '同步时间事件', '同步时间失败', () => dev.setOLEDClock())
  const failure = screen.needUploadPic.length ? '静态图传输失败' : '图片数据为空'
  const order = dev.getOLEDDataDirection()
  await serveJob(screen, '写入事件', failure, onProgress => uploadPictures(dev, screen, onProgress, order))
  await serveJob(screen, '写入屏幕播放事件', '写入失败', () => dev.setScreenMenu(screen.screenMenu))
}

/** Does what a page asks of the small screen of a receiver. There is nothing to read from it. */
export const receiverScreenTask = (dev: ReceiverProtocol, { 屏幕设置: screen }: DJ): SyncTask => ({
  async writeToDevice() {
    const events = [screen.清除屏幕事件, screen.同步时间事件, screen.写入事件, screen.写入屏幕播放事件]
    if (!events.includes('start_开始调用')) return
    // The receiver can't be asked about its devices meanwhile.
    dev.forceStopLoopCheckStatus()
    await serveScreen(dev, screen).finally(() => dev.forceStartLoopCheckStatus())
  },
})
