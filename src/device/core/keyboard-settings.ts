import type { FnSystem } from './catalog-types'
import type { DeviceLightSetting, SleepTimeSetting } from './device-settings'
import type { 其他设置, 键盘磁轴设置 } from './device-state-model'
import type { ProgressListener } from './firmware'
import type { KeyIdentity } from './key-config'

/** The keyboard's option block, which travels as a whole. */
export interface KeyboardOption {
  防误触开关: boolean
  /** Stability of rapid trigger: 0, 25, 50, 75, 100 or 125. */
  RTStab: number
  WASDSwap: boolean
  system: FnSystem | 'android'
  fnIndex: number
}

export type LedOptions = 其他设置['LED']

export type MagnetismPreset = 键盘磁轴设置['磁轴键盘模式']

/** The colour of one key, 0xRRGGBB. */
export interface KeyColour {
  hid: number
  index: number
  rgb: number
}

export interface LightAnimationFrame {
  picArr: KeyColour[]
  currentFrame: number
  frameNum: number
  /** Milliseconds. */
  frameDelay: number
}

/** The raw press travel of a key while the keyboard is calibrated. */
export interface CalibrationReading extends KeyIdentity {
  磁通量: number
  行程值: number
}

/** The weather at one place. The kind is 0 clear, 1 cloudy, 2 rain, 3 fog or storm, 4 snow. */
export interface WeatherEntry {
  /** Whole degrees. */
  temp: number
  status: number
}

export type TemperatureUnit = 'celsius' | 'fahrenheit'

/** The computer's figures that a keyboard's screen shows: sizes in bytes, load in percent, temperature in degrees. */
export interface SystemFigures {
  diskSpaceTotal: number
  diskSpceAvailable: number
  netWorkTotalUp: number
  netWorkTotalDown: number
  cpuTemperater: number
  cpuUsage: number
  memTotal: number
  memUsed: number
}

/** What a keyboard lets its user set besides keys and travels. Writes answer whether the keyboard took them. */
export interface KeyboardSettingsProtocol {
  /** How many colours the model is sold in, and what each is called. */
  readonly skuCount: number
  readonly skuToText: (sku: number) => string
  /** Device units to the millimetre. */
  get磁轴行程步进倍数(): number

  getLightSetting(): Promise<DeviceLightSetting | undefined>
  setLightSetting(light: DeviceLightSetting): Promise<boolean>
  /** For a page that closes, and can't wait. */
  setLightAtOnce(light: DeviceLightSetting): void
  getSideLightSetting(): Promise<DeviceLightSetting | undefined>
  setSideLightSetting(light: DeviceLightSetting): Promise<boolean>
  /** Present on models that tell whether their lights have power. */
  readonly getLedOnOff?: () => Promise<boolean | undefined>
  getLightPic(layer: number): Promise<KeyColour[] | undefined>
  setLightPic(colours: KeyColour[], layer: number): Promise<boolean>
  setUserGifStart(): Promise<boolean>
  setUserGif(frame: LightAnimationFrame, onProgress?: ProgressListener): Promise<boolean>

  /** Red, green and blue of each slot, shown until a light setting comes. False when it makes way for something else. */
  sendSyncColor(colours: ArrayLike<number>): Promise<boolean>

  getSleepTime(): Promise<SleepTimeSetting | undefined>
  setSleepTime(times: SleepTimeSetting): Promise<boolean>
  getReportRate(): Promise<number | undefined>
  setReportRate(rate: number): Promise<boolean>
  getAutoOsen(): Promise<boolean | undefined>
  setAutoOsen(on: boolean): Promise<boolean>
  getDeBounce(): Promise<number | undefined>
  setDeBounce(value: number): Promise<boolean>
  getKBOption(): Promise<KeyboardOption | undefined>
  setKBOption(option: KeyboardOption): Promise<boolean>
  getOldKBOption(block: number): Promise<LedOptions | undefined>
  setOldKBOption(block: number, options: LedOptions): Promise<boolean>
  getSku(): Promise<number | undefined>
  setSku(sku: number): Promise<boolean>
  getKeyMagnetismMode(): Promise<MagnetismPreset | undefined>
  setKeyMagnetismMode(mode: MagnetismPreset): Promise<boolean>
  getKbPowerSaveMode?(): Promise<boolean | undefined>
  setKbPowerSaveMode?(on: boolean): Promise<boolean>

  /** While on, the keyboard reports how far a key is pressed. */
  setKeyMagnetismReport(on: boolean): Promise<boolean>
  /** While on, the keyboard's readings are handed on again and again. */
  setJiaoZhunKaiGuan(on: boolean, onReadings?: (readings: CalibrationReading[]) => void): Promise<boolean>
  /** Ends one of the two for a page that closes, too. */
  endAtOnce(check: '模拟测试' | '行程校准'): void

  setOLEDSysInfo(figures: SystemFigures): Promise<boolean>
  setOLEDWeather(entries: WeatherEntry[], unit: TemperatureUnit): Promise<boolean>
  setOLEDLanguageSwitch(on: boolean): Promise<boolean>
}
