/** One light effect in the device's form. */
export interface DeviceLightSetting {
  type: string
  /** 0 to 15. */
  option: number
  bright: number
  speed: number
  /** 0xRRGGBB. */
  rgb?: number
  /** Several colours instead of one. */
  dazzle: boolean
}

/** Seconds before sleep and deep sleep, over Bluetooth and over 2.4 GHz. */
export interface SleepTimeSetting {
  time_bt: number
  time_24: number
  deepTime_bt: number
  deepTime_24: number
}
