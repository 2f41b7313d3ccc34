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

/** One frame of a picture for a device's screen, with the rectangle that it fills. */
export interface ScreenFrame {
  currentFrame: number
  frameNum: number
  /** Milliseconds that the frame is shown. */
  frameDelay: number
  /** Pixels in the device's order and colour format. */
  data: ArrayLike<number>
  left: number
  top: number
  right: number
  bottom: number
}
