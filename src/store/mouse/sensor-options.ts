/*
 * Tells which optional sensor settings the current mouse offers, by looking up its sensor in a
 * fixed list per setting and, for some, checking that the mouse does not report the setting as
 * lacking.
 */
import type { RareMouseSetting } from '@/device/core/mouse-settings'
import type { AppStore } from '../app-store'

const withKillMode = ['PAW3950', 'PAW3395', 'SG8993', 'PAW8980']
const withMotionSync = ['PAW3950', 'PAW3395', 'PAW3399', 'SG8993']
const withAngle = ['PAW3950', 'PAW3395', 'PAW3399']

/** Whether the current mouse has such a sensor, and takes the setting too. */
function hasSensor(store: AppStore, sensors: string[], setting?: RareMouseSetting): boolean {
  const { deviceType, 鼠标设置: mouse } = store.getCurrentDevice()
  return sensors.includes(deviceType.sensor ?? '') && !(setting && mouse.lacks.includes(setting))
}

/**
 * Passes no setting, so `lacks` has no say here.
 */
export const hasKillMode = (store: AppStore) => hasSensor(store, withKillMode)
export const hasMotionSync = (store: AppStore) => hasSensor(store, withMotionSync, '运动同步')
export const canTurnSensor = (store: AppStore) => hasSensor(store, withAngle, 'ANGLE')
