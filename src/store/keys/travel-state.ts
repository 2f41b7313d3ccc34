import { firmwareVersionOf } from '@/device/core/device-descriptor'
import { type DJ, 轴体行程最大值 } from '@/device/core/device-state-model'

/** What the travel page shows; all travels in millimetres. */
export interface 行程设置State {
  按下行程: number
  抬起键程: number
  死区: number
  topDeadZone: number
  RT开启: boolean
  RT按下_当前值: number
  RT抬起_当前值: number
  is单独设置按下抬起行程_非RT: boolean
  is单独设置按下抬起行程_RT: boolean
  /** Each change goes to the keyboard at once, without a save button. */
  autoSaveMode: boolean
  is滚动行程滚轮: boolean
}

export const DEFAULT_PRESS = 2
export const DEFAULT_LIFT = 2.8
export const DEFAULT_DEAD_ZONE = 0.3
export const DEFAULT_SENSITIVITY = 0.3
const DEFAULT_MAX_TRAVEL = 3.3

/** Keyboards that measure in tenths of a millimetre, and set single keys only in their custom mode. */
export const hasFirstFirmware = (device: DJ | undefined) => (firmwareVersionOf(device?.deviceType) ?? Infinity) < 0x300

/** Full travel of a device's keys in millimetres. */
export function fullTravelOf(device: DJ | undefined, switchType?: string): number {
  if (!device?.isOnline) return DEFAULT_MAX_TRAVEL
  if (device.deviceType.company === 'bellquist') return 3.5
  if (hasFirstFirmware(device) || device.deviceType.id === 9999) return 4
  return 轴体行程最大值(switchType)
}

/** The finest travel that a device tells apart, in millimetres. */
function travelStepOf(device?: DJ): number {
  if (!device?.isOnline) return 0.01
  if (device.磁轴.precision) return parseFloat(device.磁轴.precision)
  return (firmwareVersionOf(device.deviceType) ?? 0) >= 0x300 ? 0.01 : 0.1
}

/**
 * How far a device's travels may go, and in which steps. A keyboard tells its firmware and its unit late, so pages ask
 * whenever they need to know.
 */
export function travelRangesOf(device?: DJ, switchType?: string) {
  const { travel, deadzone, fireLift } = device?.deviceType.other?.travelSetting ?? {}
  // A model may be listed with finer steps than it is sent.
  const step = Math.max(travel?.step ?? 0, travelStepOf(device))
  const sensitivity = Math.max(fireLift?.step ?? 0, step)
  return {
    travel: { min: travel?.min ?? 0.1, max: travel?.max ?? fullTravelOf(device, switchType), step },
    deadZone: {
      min: deadzone?.min ?? 0,
      max: deadzone?.max ?? (hasFirstFirmware(device) ? 4 : 1),
      step: Math.max(deadzone?.step ?? 0, step),
    },
    /** Rapid trigger distances beyond the last are no rapid trigger any more. */
    sensitivity: { min: sensitivity, max: 2, step: sensitivity },
  }
}

/** A fresh page state with the travels that the device's model begins with. */
export function createState_行程设置(device?: DJ): 行程设置State {
  const { travel } = device?.deviceType.other?.travelSetting ?? {}
  return {
    按下行程: travel?.downDefault ?? DEFAULT_PRESS,
    抬起键程: travel?.default ?? DEFAULT_LIFT,
    死区: DEFAULT_DEAD_ZONE,
    topDeadZone: DEFAULT_DEAD_ZONE,
    RT开启: false,
    RT按下_当前值: DEFAULT_SENSITIVITY,
    RT抬起_当前值: DEFAULT_SENSITIVITY,
    is单独设置按下抬起行程_非RT: false,
    is单独设置按下抬起行程_RT: false,
    autoSaveMode: true,
    is滚动行程滚轮: false,
  }
}
