import type { MagneticMouseProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { stateChanged } from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'

/** Milliseconds that a mouse takes to learn where its buttons rest. */
const REST_TIME = 2000
/** Milliseconds between two questions how far the buttons are pressed. */
const TRAVEL_PERIOD = 500
const FULL_TRAVEL = 9

/** Shows how far the main buttons are pressed: a report has the left one in byte 2 and the right one in byte 3. */
export function showButtonTravel({ 鼠标设置: { 鼠标磁轴: axis } }: DJ, report: Uint8Array): void {
  const [left, right] = report.subarray(2, 4)
  axis.按键行程 = { left, right, leftCalibrated: left >= FULL_TRAVEL, rightCalibrated: right >= FULL_TRAVEL }
  stateChanged()
}

/**
 * Teaches a mouse where its magnetic buttons rest, and then how far they go down for as long as its page wants. Other
 * devices do not wait for it.
 */
export class ButtonCalibration {
  private step: 'none' | 'rest' | 'travel' = 'none'
  private timer?: ReturnType<typeof setTimeout>

  constructor(
    private readonly dev: MagneticMouseProtocol,
    private readonly dj: DJ,
    private readonly store: AppStore,
  ) {}

  async follow(): Promise<void> {
    const { axis, step } = this
    // The first step can't be cut short.
    if (step === 'rest' || axis.行程校准 === (step === 'travel')) return
    if (this.dev.deviceType.other?.noMouseTravelCalibration) return this.stop()
    axis.按键行程 = { left: 0, right: 0, leftCalibrated: false, rightCalibrated: false }
    if (step === 'none') await this.begin()
    else if (await this.dev.set磁轴底部校准(0)) this.stop()
  }

  stop(): void {
    clearInterval(this.timer)
    if (this.step === 'rest') this.store.isLoading = false
    this.step = 'none'
    this.axis.行程校准 = false
    stateChanged()
  }

  private get axis() {
    return this.dj.鼠标设置.鼠标磁轴
  }

  private async begin(): Promise<void> {
    this.step = 'rest'
    this.store.isLoading = true
    stateChanged()
    if (!(await this.dev.set磁轴顶部校准(1))) return this.stop()
    this.timer = setTimeout(() => void this.learnTravel(), REST_TIME)
  }

  private async learnTravel(): Promise<void> {
    const isAccepted = (await this.dev.set磁轴顶部校准(0)) && (await this.dev.set磁轴底部校准(1))
    if (this.step !== 'rest') return
    if (!isAccepted) return this.stop()
    this.step = 'travel'
    this.store.isLoading = false
    this.timer = setInterval(() => void this.dev.set获取按键行程(), TRAVEL_PERIOD)
    stateChanged()
  }
}
