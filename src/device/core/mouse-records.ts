import type { DeviceLightSetting, SleepTimeSetting } from './device-settings'

/** One step of the DPI button: the resolution on both axes, and the colour that shows it. */
export interface DpiStage {
  x: number
  y: number
  /** 0xRRGGBB. */
  rgb: number
}

export interface DpiTable {
  current: number
  dpis: DpiStage[]
}

/** Both main buttons at once are "alt". */
export type MouseButtonChoice = 'left' | 'right' | 'alt'

export type ButtonLevels = Record<'left' | 'right', number>

/** The parameter block of CH585 mice. The optional fields are those of mice with magnetic buttons. */
export interface MouseAllParams {
  profile: number
  debounce: number
  scrollUpTime: number
  sleepTime_24: number
  sleepTime_bt: number
  /** Hz. */
  currentReportRate: number
  silentHeight: number
  lineRepair: boolean
  waveRepair: boolean
  motionSync: boolean
  /** One rate for each profile. */
  listReportRate: number[]
  FPS20000: boolean
  按键低延时: number
  Angle_Tune?: number
  真8K_24G?: boolean
  档位变化自动上传?: number
  左键释放行程?: number
  右键释放行程?: number
  左键按下行程?: number
  右键按下行程?: number
  左键快速触发使能?: number
  右键快速触发使能?: number
  左键快速触发行程间隔?: number
  右键快速触发行程间隔?: number
  左键马达震动强度?: number
  右键马达震动强度?: number
}

/** How a PAN1080 mouse behaves; what is absent takes the mouse's own default. */
interface MouseBehaviour {
  lightOff?: boolean
  wheelLightOff?: boolean
  smooth?: boolean
  ledSelect?: boolean
  powerSaveMode?: boolean
  buttonChange?: number
  wheelToButton?: number
  buttonToWheel?: number
  xSensitivity?: number
  ySensitivity?: number
  liftCutOff?: number
  angelSnap?: boolean
  FPS?: boolean
}

/** Option block 0 of PAN1080 mice. It is written as it was read, with only the edited fields changed. */
export interface MouseOptionRecord {
  profile: number
  /** Hz. */
  currentReportRate: number
  debounce: number
  mp: MouseBehaviour
  light?: DeviceLightSetting
  /** The light of a mode that this program does not know, as the mouse stores it. */
  unknownLight?: number[]
  /** As the mouse stores it. */
  logoLight: number[]
  sleep: SleepTimeSetting
  batteryColors: number[]
  chargingSwitch: boolean
}
