import type { DeviceEventState } from './device-state-model'
import type { DpiStage } from './mouse-records'

export type MouseButtonSide = 'left' | 'right'

/** The levels that each magnetic mouse button has for itself. */
export interface MouseMagAxisLevels {
  释放行程档位: number
  按下行程档位: number
  快速触发行程间隔档位: number
  快速触发使能: number
  马达震动强度: number
}

export const defaultMouseLevels: MouseMagAxisLevels = {
  按下行程档位: 3,
  释放行程档位: 1,
  快速触发行程间隔档位: 2,
  快速触发使能: 0,
  马达震动强度: 0,
}

export class MouseMagAxisSettings implements MouseMagAxisLevels {
  行程校准 = false
  /** How often a calibration was asked for: the next one may be before the mouse has ended the last. */
  calibrations = 0
  按键行程 = { left: 0, right: 0, leftCalibrated: false, rightCalibrated: false }
  行程按键: MouseButtonSide = 'left'
  释放行程档位 = defaultMouseLevels.释放行程档位
  按下行程档位 = defaultMouseLevels.按下行程档位
  快速触发行程间隔按键: MouseButtonSide = 'left'
  快速触发行程间隔档位 = defaultMouseLevels.快速触发行程间隔档位
  快速触发使能按键: MouseButtonSide = 'left'
  快速触发使能 = defaultMouseLevels.快速触发使能
  /** The device reports level changes by itself. */
  档位变化自动上传 = true
  马达震动按键: MouseButtonSide = 'left'
  马达震动强度 = defaultMouseLevels.马达震动强度
  当前编辑按键: MouseButtonSide = 'left'
  左键 = { ...defaultMouseLevels }
  右键 = { ...defaultMouseLevels }
}

/** How a mouse pulls the pointer back while one of the guns is fired, as the mouse stores it. */
export interface RecoilTable {
  index: number
  values: number[]
}

/** What not every mouse takes. */
export type RareMouseSetting = '运动同步' | 'ANGLE' | '真8K'

export class 鼠标设置 {
  /** Settings that this mouse would ignore. */
  lacks: RareMouseSetting[] = []
  currentDpiIndex = 0
  dpiList: DpiStage[] = []
  scrollUpTime = 0
  静默高度挡位 = 0
  直线修正 = false
  波纹修正 = false
  运动同步 = false
  XSensitivity = 1
  YSensitivity = 1
  CountDown = 10
  /** Degrees by which the sensor is turned, to the left below 0. */
  ANGLE = 0
  读取所有枪械信息事件: DeviceEventState = 'none_调用结束'
  state_同步枪械信息到设备: { gunIndex: number; 事件: DeviceEventState } = { gunIndex: 0, 事件: 'none_调用结束' }
  /** All of the mouse's tables, or none until they were read. */
  枪械信息: RecoilTable[] = []
  FPS = false
  /** -1 until it was read. */
  按键响应 = -1
  真8K = false
  /** A 1 asks the mouse to forget what it is paired with over that link. */
  设置清除绑定信息 = { ENABLE_BT: 0, ENABLE_24G: 0 }
  鼠标磁轴 = new MouseMagAxisSettings()
}
