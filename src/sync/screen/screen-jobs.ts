import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { 屏幕设置 } from '@/device/core/device-state-model'
import type { ProgressListener } from '@/device/core/firmware'
import { tellLoadingFailure } from '@/device/core/loading-failure'
import { stateChanged } from '@/device/core/subjects'
import { isAnyOpen, type PageJobs } from '../page-job'

/** An erased picture memory takes about 55 seconds; the keyboard tells only that it is done. */
const CLEARING_STEP = 550
const CLEARING_STEPS = 100
/** After twice that time no word will come any more. */
const MOST_STEPS = 200

/** Few keyboards have a screen for pictures. */
const fetchUpload = () =>
  import('./screen-upload').catch((error: unknown) => {
    void tellLoadingFailure()
    throw error
  })

/** Why pictures did not reach a screen. */
export const pictureFailure = ({ needUploadPic }: 屏幕设置) =>
  needUploadPic.length ? '静态图传输失败' : '图片数据为空'

/** What a page can ask of a keyboard's screen. */
export class ScreenJobs {
  private clearing?: ReturnType<typeof setInterval>

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly screen: 屏幕设置,
    private readonly jobs: PageJobs,
  ) {}

  /** Whoever leaves while the screen is being emptied could write a picture that is lost with the others. */
  get isUnsaved(): boolean {
    return isAnyOpen(this.screen, ['同步时间事件', '同步天气事件', '清除屏幕事件', '写入事件', '中英切换开关事件'])
  }

  async serve(): Promise<void> {
    const { dev, jobs, screen } = this
    if (screen.清除屏幕事件 === 'start_开始调用') await this.clear()
    // What comes to the screen meanwhile would be lost.
    if (screen.清除屏幕事件 === 'ing_调用中') return
    await jobs.serve(screen, '同步时间事件', () => dev.setOLEDClock())
    await jobs.serve(screen, '同步天气事件', () => this.syncWeather())
    const upload = async (onProgress: ProgressListener) => (await fetchUpload()).uploadPictures(dev, screen, onProgress)
    await jobs.serve(screen, '写入事件', upload, pictureFailure(screen))
    await jobs.serve(screen, '中英切换开关事件', () => dev.setOLEDLanguageSwitch(true))
  }

  /** The keyboard's word that its picture memory is empty, or the end of the wait for it. */
  endClearing(isDone = true): void {
    clearInterval(this.clearing)
    if (this.screen.清除屏幕事件 !== 'ing_调用中') return
    this.screen.清除屏幕事件 = 'none_调用结束'
    this.screen.state = { progress: 0, errMsg: isDone ? '' : '清除屏幕失败' }
    this.jobs.announce('清除屏幕事件', isDone)
    stateChanged()
  }

  private async clear(): Promise<void> {
    const { screen } = this
    screen.清除屏幕事件 = 'ing_调用中'
    screen.state = { progress: 0, errMsg: '' }
    stateChanged()
    const isAccepted = await this.dev.setFlashChipErase()
    if (!isAccepted) return this.endClearing(false)
    let steps = 0
    clearInterval(this.clearing)
    this.clearing = setInterval(() => {
      if (++steps > MOST_STEPS) return this.endClearing(false)
      screen.state = { progress: Math.min(steps / CLEARING_STEPS, 0.99), errMsg: '' }
      stateChanged()
    }, CLEARING_STEP)
  }

  private async syncWeather(): Promise<boolean> {
    const { weatherSyncParams: weather } = this.screen
    this.screen.weatherSyncParams = undefined
    return weather !== undefined && this.dev.setOLEDWeather(weather.weatherInfo, weather.unit)
  }
}
