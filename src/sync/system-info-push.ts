import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { SystemFigures } from '@/device/core/keyboard-settings'
import { stateChanged, tell } from '@/device/core/subjects'
import { IotManagerController } from '@/services/iot-manager-controller'
import { ServiceType } from '@/services/numbers'
import { SystemInfoClient } from '@/services/system-info-client'
import type { AppStore } from '@/store/app-store'

/** Milliseconds between two reports of the computer's figures. */
const PERIOD = 3000

function figuresOf(client: SystemInfoClient): SystemFigures {
  const { current_CPU信息: cpu, current_内存信息: memory, current_网络信息: network } = client
  return {
    ...client.further_硬盘信息,
    netWorkTotalUp: network.upload,
    netWorkTotalDown: network.download,
    cpuTemperater: cpu.温度,
    cpuUsage: cpu.占用率,
    memTotal: memory.总容量,
    memUsed: memory.已用容量,
  }
}

/** Effects for which the host drives the lights itself; the keyboard has no ear for figures then. */
const isHostDriven = (effect: string) => effect.includes('LightMusicFollow') || effect === 'LightScreenColor'

/** Shows the computer's load, memory and network on a keyboard's screen while its page wants them there. */
export class SystemInfoPush {
  /** The program that reads the sensors, started for this keyboard. */
  private processId?: number
  private lastTime = -PERIOD

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
    private readonly store: AppStore,
  ) {}

  async follow(): Promise<void> {
    const { 屏幕设置: screen, light } = this.dj
    if (!this.store.isUseIotSDK) return
    if (screen.是否开启系统信息同步 && isHostDriven(light.lightType)) {
      screen.是否开启系统信息同步 = false
      tell('info', '系统信息已停止上传')
      stateChanged()
    }
    if (!screen.是否开启系统信息同步) return this.stop()
    this.processId ??= await IotManagerController.getInstance().startService(ServiceType.SYSTEM_INFO)
    if (this.processId !== undefined) await this.push()
  }

  async stop(): Promise<void> {
    if (this.processId === undefined) return
    if (await IotManagerController.getInstance().stopService(this.processId)) this.processId = undefined
  }

  private async push(): Promise<void> {
    const now = performance.now()
    if (now - this.lastTime < PERIOD) return
    this.lastTime = now
    const client = SystemInfoClient.getInstance()
    const isRead = await client.getSystemInfo().then(
      () => true,
      () => false,
    )
    if (isRead) await this.dev.setOLEDSysInfo(figuresOf(client))
  }
}
