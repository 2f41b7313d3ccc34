import { ID_QUERY } from '@/device/core/link-codes'

/**
 * Commands of CH585 mice and of their relatives with magnetic buttons. A read is its write plus 128. The simulated
 * mice read this table too, so each number stands here only.
 */
export const ch585MouseCommands = {
  Set_鼠标灯效参数: 7,
  Set_设置所有参数0: 16,
  Set_设置所有按键: 17,
  Set_设置指定宏: 18,
  Set_设置SENSORDPI参数: 19,
  Set_设置压枪宏: 20,
  Set_设置倒计时: 21,
  Set_设置传感器角度: 22,
  Set_设置传感器帧率: 23,
  Set_设置24G真8K: 24,
  Set_恢复出厂设置: 34,
  Set_设置清除绑定信息: 110,
  CMD_获取鼠标版本和ID: ID_QUERY,
} as const

/** Commands for magnetic main buttons and the motor under each. */
export const magneticButtonCommands = {
  磁轴顶部校准: 64,
  磁轴底部校准: 65,
  释放行程档位: 66,
  按下行程档位: 67,
  快速触发行程间隔: 68,
  快速触发使能: 69,
  获取按键行程: 70,
  档位变化自动上传: 71,
  马达震动强度: 72,
} as const

/** What a calibrated button answers in place of a flag. */
export const CALIBRATED = 0xaa
