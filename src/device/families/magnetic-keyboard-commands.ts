import { ID_QUERY } from '@/device/core/link-codes'
import { screenCommands } from './screen-commands'

/**
 * Commands of the magnetic keyboard family. A read is its write plus 128. The simulated keyboard reads this table
 * too, so each number stands here only.
 */
export const magneticKeyboardCommands = {
  ...screenCommands,
  SET_REPORT_RATE: 4,
  SET_LEDONOFF: 5,
  SET_LEDPARAM: 7,
  SET_SLEDPARAM: 8,
  SET_SYNC_COLOR: 15,
  SET_SLEEPTIME: 16,
  SET_KEYMATRIX: 17,
  SET_MACRO: 18,
  SET_FN: 19,
  SET_USERPIC: 20,
  SET_USERGIF: 21,
  SET_USERGIF_START: 22,
  SET_MULTI_MAGNETISM: 23,
  SET_KEY_MAGNETISM: 24,
  SET_PROFILE: 25,
  SET_KBOPTION: 26,
  SET_DEBOUNCE: 27,
  SET_AUTO_OS: 28,
  SET_MAGNETISM_MODE: 29,
  SET_SKU: 30,
  SET_LED_OPTION: 31,
  SET_MAGNETISM_REPORT: 32,
  SET_CALIBRATION: 33,
  SET_RESET: 34,
  SET_OLEDWEATHER: 35,
  SET_OLEDLANGUAGE: 36,
  SET_OLEDOPTION: 38,
  GET_RF_VERSION: 128,
  GET_LEDONOFF: 133,
  GET_ID: ID_QUERY,
  GET_FEATURE_LIST: 230,
} as const

/** In the slot byte of a write: the whole matrix instead of one slot. */
export const WHOLE_MATRIX = 255

export const SLOTS = 128

/** How the Fn commands and the option block number the host systems. */
export const systemCodes = { win: 0, mac: 1, ios: 2, android: 3 } as const

const systems = Object.keys(systemCodes) as (keyof typeof systemCodes)[]
export const systemOfCode = (code: number) => systems[code] ?? 'win'

/** The tables of the magnetic switches. */
export enum MagnetismOp {
  触发行程 = 0,
  抬起行程 = 1,
  RT触发行程 = 2,
  RT抬起行程 = 3,
  动态键程的起始行程 = 4,
  MT的长按时间 = 5,
  死区 = 6,
  按键模式 = 7,
  动态键程可选标志 = 8,
  Snap对号 = 9,
  所有按键动态键程可选标志 = 10,
  顶部死区 = 251,
  轴体类型 = 252,
  按键按压行程数值 = 254,
  按键按压动态数值 = 255,
}
