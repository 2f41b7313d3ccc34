import type { MagneticMouseProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { stateChanged, tell } from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'
import { openChecks } from '../settings/open-checks'

/** Milliseconds that a mouse takes to learn where its buttons rest. */
const REST_TIME = 2000
/** Milliseconds between two questions how far the buttons are pressed. */
const TRAVEL_PERIOD = 500
const FULL_TRAVEL = 9

/** Shows how far the main buttons are pressed: a report has the left one in byte 2 and the right one in byte 3. */
export function showButtonTravel({ 鼠标设置: { 鼠标磁轴: axis } }: DJ, report: Uint8Array): void {
  const [left, right] = report.subarray(2, 4)
  axis.按键行程 = { left, right, leftCalibrated: left >= FULL_TRAVEL, rightCalibrated: right >= FULL_TRAVEL }
  stateChanged('live')
}

/** The buttons as they are marked while they are calibrated. */
const buttons = { L: 'leftCalibrated', R: 'rightCalibrated' } as const

/**
 * Teaches a mouse where its magnetic buttons rest, and then how far they go down for as long as its page wants. Other
 * devices do not wait for it.
 */
export class ButtonCalibration {
  /** "left": the mouse is in one that its page ended, or was closed during, without the mouse being told. */
  private step: 'none' | 'rest' | 'travel' | 'left'
  /** The one that runs or was last, by the record's count. */
  private number = 0
  private timer?: ReturnType<typeof setTimeout>
  private isAsking = false
  /** Buttons that haven't been at the bottom in the calibration whose end is still to be told. */
  private missed?: (keyof typeof buttons)[]
  private readonly open

  constructor(
    private readonly dev: MagneticMouseProtocol,
    private readonly dj: DJ,
    private readonly store: AppStore,
  ) {
    const goOn = () => this.step === 'travel' && void dev.set磁轴底部校准(1)
    this.open = openChecks('行程校准', dj, () => dev.endCalibrationAtOnce(), goOn)
    this.step = this.open.wasLeft ? 'left' : 'none'
  }

  async follow(): Promise<void> {
    const { axis } = this
    const isWanted = axis.行程校准 && axis.calibrations === this.number
    if (this.step === 'travel' && !isWanted) await this.endTravel()
    else if (this.step === 'left' && (await this.end())) this.step = 'none'
    // The first step can't be cut short.
    if (!axis.行程校准 || this.step === 'rest' || this.step === 'travel') return
    if (this.dev.deviceType.other?.noMouseTravelCalibration) return this.stop()
    this.forgetTravel()
    await this.begin()
  }

  notePressed(): void {
    this.missed = this.missed?.filter(name => !this.axis.按键行程[buttons[name]])
  }

  /** The mouse was reset, which ended the calibration that its page still shows: the next pass begins it anew. */
  restart(): void {
    if (this.step !== 'travel') return
    clearInterval(this.timer)
    this.missed = undefined
    this.step = 'none'
  }

  /** The mouse has left, maybe without knowing that its calibration is over. */
  giveUp(): void {
    if (this.axis.行程校准) tell('warning', '设备已断开，行程校准已结束')
    this.stop()
  }

  private stop(): void {
    clearInterval(this.timer)
    this.missed = undefined
    if (this.step === 'rest') this.store.isLoading = false
    this.step = 'none'
    this.axis.行程校准 = false
    stateChanged()
  }

  private get axis() {
    return this.dj.鼠标设置.鼠标磁轴
  }

  /** What was pressed before doesn't count. */
  private forgetTravel(): void {
    this.axis.按键行程 = { left: 0, right: 0, leftCalibrated: false, rightCalibrated: false }
  }

  private async begin(): Promise<void> {
    this.step = 'rest'
    this.number = this.axis.calibrations
    this.store.isLoading = true
    this.open.note(true)
    stateChanged()
    const isAccepted = await this.dev.set磁轴顶部校准(1)
    if (this.step !== 'rest') return
    if (!isAccepted) return this.fail()
    this.timer = setTimeout(() => void this.learnTravel(), REST_TIME)
  }

  private async learnTravel(): Promise<void> {
    const isAccepted = (await this.dev.set磁轴顶部校准(0)) && (await this.dev.set磁轴底部校准(1))
    if (this.step !== 'rest') return
    if (!isAccepted) return this.fail()
    this.step = 'travel'
    this.missed = ['L', 'R']
    this.forgetTravel()
    this.store.isLoading = false
    this.timer = setInterval(() => void this.askTravel(), TRAVEL_PERIOD)
    stateChanged()
  }

  /** Each report holds the next question back for longer than the period; those that wait would hold back the end. */
  private async askTravel(): Promise<void> {
    if (this.isAsking) return
    this.isAsking = true
    await this.dev.set获取按键行程()
    this.isAsking = false
  }

  /** Its user may want the next one by now. */
  private async endTravel(): Promise<void> {
    clearInterval(this.timer)
    this.forgetTravel()
    this.step = 'left'
    if (!(await this.dev.set磁轴底部校准(0))) return
    this.open.note(false)
    this.step = 'none'
    this.tellEnd()
    stateChanged()
  }

  /** A refused step leaves the mouse in the one before, until it takes the end of that. */
  private fail(): void {
    this.stop()
    this.step = 'left'
    tell('error', '行程校准启动失败，请重试')
  }

  private async end(): Promise<boolean> {
    const isOver = (await this.dev.set磁轴顶部校准(0)) && (await this.dev.set磁轴底部校准(0))
    if (!isOver) return false
    this.open.note(false)
    this.tellEnd()
    return true
  }

  private tellEnd(): void {
    const { missed } = this
    this.missed = undefined
    if (missed?.length) tell('warning', '未按到底：{buttons}。请重新校准', { buttons: missed.join(', ') })
    else if (missed) tell('success', '左右键均已校准')
  }
}
