import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { stateChanged, tell } from '@/device/core/subjects'
import type { TextKey } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { isHostDriven } from '@/store/lights/light-support'
import { FigureReader } from './figure-reader'

/** Shows the computer's load, memory and network on a keyboard's screen while its page wants them there. */
export class SystemInfoPush {
  private readonly reader = new FigureReader(() => this.end('error', '无法读取系统信息，已停止显示'))
  private isShown = false

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
    private readonly store: AppStore,
  ) {}

  /** Sends what is there: no other device waits for the program that reads the figures. */
  async follow(): Promise<void> {
    const { 屏幕设置: screen, light } = this.dj
    if (!this.store.isUseIotSDK) return
    if (screen.是否开启系统信息同步 && isHostDriven(light.lightType)) this.end('info', '系统信息已停止上传')
    this.reader.follow(screen.是否开启系统信息同步)
    this.isShown &&= screen.是否开启系统信息同步
    const figures = this.reader.take()
    if (!figures || !(await this.dev.setOLEDSysInfo(figures)) || this.isShown) return
    // Its user may have turned it off meanwhile.
    if (!screen.是否开启系统信息同步) return
    this.isShown = true
    tell('success', '系统信息同步已开启')
  }

  stop(): void {
    this.reader.follow(false)
  }

  private end(type: 'info' | 'error', message: TextKey): void {
    this.dj.屏幕设置.是否开启系统信息同步 = false
    tell(type, message)
    stateChanged()
  }
}
