import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { 屏幕设置 } from '@/device/core/device-state-model'
import { stateChanged } from '@/device/core/subjects'
import { serveJob } from './page-job'
import { uploadPictures } from './screen-upload'

/** An erased picture memory takes about 55 seconds; the keyboard tells only that it is done. */
const CLEARING_STEP = 550
const CLEARING_STEPS = 100
/** After twice that time no word will come any more. */
const MOST_STEPS = 200

/** What a page can ask of a keyboard's screen. */
export class ScreenJobs {
  private clearing?: ReturnType<typeof setInterval>

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly screen: 屏幕设置,
  ) {}

  async serve(): Promise<void> {
    const { dev, screen } = this
    if (screen.清除屏幕事件 === 'start_开始调用') await this.clear()
    await serveJob(screen, '同步时间事件', '同步时间失败', () => dev.setOLEDClock())
    await serveJob(screen, '同步天气事件', '同步天气失败', () => this.syncWeather())
    const failure = screen.needUploadPic.length ? '静态图传输失败' : '图片数据为空'
    await serveJob(screen, '写入事件', failure, onProgress => uploadPictures(dev, screen, onProgress))
    await serveJob(screen, '中英切换开关事件', '切换语言失败', () => dev.setOLEDLanguageSwitch(true))
  }

  /** The keyboard's word that its picture memory is empty, or the end of the wait for it. */
  endClearing(errMsg = ''): void {
    clearInterval(this.clearing)
    if (this.screen.清除屏幕事件 !== 'ing_调用中') return
    this.screen.清除屏幕事件 = 'none_调用结束'
    this.screen.state = { progress: 0, errMsg }
    stateChanged()
  }

  private async clear(): Promise<void> {
    const { screen } = this
    screen.清除屏幕事件 = 'ing_调用中'
    screen.state = { progress: 0, errMsg: '' }
    stateChanged()
    const isAccepted = await this.dev.setFlashChipErase().catch(() => false)
    if (!isAccepted) return this.endClearing('清除屏幕失败')
    let steps = 0
    clearInterval(this.clearing)
    this.clearing = setInterval(() => {
      if (++steps > MOST_STEPS) return this.endClearing('清除屏幕失败')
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
