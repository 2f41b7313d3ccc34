import { firmwareVersionOf } from '@/device/core/device-descriptor'
import { type DJ, 轴体行程最大值 } from '@/device/core/device-state-model'

/** What the travel page shows and how far its values may go; all travels in millimetres. */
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
  按下行程最小值: number
  按下行程最大值: number
  抬起键程最小值: number
  抬起键程最大值: number
  死区最小值: number
  死区最大值: number
  死区步进: number
  topDeadZoneMin: number
  topDeadZoneMax: number
  topDeadZoneStep: number
  按下行程步进: number
  RT按下_步进: number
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
export function travelStepOf(device?: DJ): number {
  if (!device?.isOnline) return 0.01
  if (device.磁轴.precision) return parseFloat(device.磁轴.precision)
  const version = firmwareVersionOf(device.deviceType) ?? 0
  return version >= 0x500 ? 0.005 : version >= 0x300 ? 0.01 : 0.1
}

/** The step of the page's sliders: that of the model, or what the keyboard tells. */
export const pageStepOf = (device?: DJ) => device?.deviceType.other?.travelSetting?.travel?.step ?? travelStepOf(device)

/** A fresh page state with the ranges of the device's model. */
export function createState_行程设置(device?: DJ, switchType?: string): 行程设置State {
  const { travel, deadzone, fireLift } = device?.deviceType.other?.travelSetting ?? {}
  const min = travel?.min ?? 0.1
  const max = travel?.max ?? fullTravelOf(device, switchType)
  const step = pageStepOf(device)
  const deadZoneMin = deadzone?.min ?? 0
  const deadZoneMax = deadzone?.max ?? (hasFirstFirmware(device) ? 4 : 1)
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
    按下行程最小值: min,
    按下行程最大值: max,
    抬起键程最小值: min,
    抬起键程最大值: max,
    死区最小值: deadZoneMin,
    死区最大值: deadZoneMax,
    死区步进: deadzone?.step ?? step,
    topDeadZoneMin: deadZoneMin,
    topDeadZoneMax: deadZoneMax,
    topDeadZoneStep: deadzone?.step ?? step,
    按下行程步进: step,
    RT按下_步进: fireLift?.step ?? step,
    autoSaveMode: true,
    is滚动行程滚轮: false,
  }
}
