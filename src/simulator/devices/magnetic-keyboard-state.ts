import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { DeviceModel } from '@/device/core/device-model'
import { magneticKeyboardCommands as commands, MagnetismOp, SLOTS } from '@/device/families/magnetic-keyboard-commands'
import { readOf } from '@/device/families/reports'

/** Everything that a keyboard keeps without power. */
export interface KeyboardState {
  profile: number
  /** Key matrices by profile and sub-layer. */
  layers: number[][][]
  /** Fn matrices by system code and layer. */
  fnLayers: number[][][]
  /** Tables of the magnetic switches by profile and operation. */
  magnetism: Record<number, number[]>[]
  macros: Record<number, number[]>
  /** Replies to the reads of plain settings, by the number of their write. */
  settings: Record<number, number[]>
  /** Red, green and blue of every slot, for each custom layer of the light. */
  pictures: number[][]
  /** The frames of the light's own animation, in the same form. */
  animation: number[][]
  /** How many frames it was told to have, and the milliseconds of each. */
  animationLength: number
  animationTimes: number[]
  /** What the computer has the keys show, in the same form, until a light setting comes. */
  hostColours?: number[]
  /** True from a factory reset to the first write after it. */
  isReset: boolean
}

const PROFILES = 4
const FN_LAYERS = 2
const PICTURES = 5
const oneByteTables = [MagnetismOp.MT的长按时间, MagnetismOp.按键模式, MagnetismOp.Snap对号, MagnetismOp.轴体类型]

/** Keyboards of the Yc500 line have one byte for everything. */
export const isNarrow = ({ family }: DeviceModel) =>
  family === 'CommonKbYc500' || family === 'Yc3121Hall8kKeyboardProtocol'

/** These measure in steps of 0.005 mm, and say so. */
export const isPrecise = ({ family }: DeviceModel) => family === 'PrecisionMagneticKeyboardProtocol'

/** Steps to the millimetre, in the keyboards with tables of two bytes. */
export const stepsOf = (model: DeviceModel) => (isPrecise(model) ? 200 : 100)

/** Bytes that a table has for each slot. */
export function widthOf(op: MagnetismOp, model: DeviceModel): number {
  if (op === MagnetismOp.所有按键动态键程可选标志) return 4
  if (op === MagnetismOp.顶部死区) return isPrecise(model) ? 2 : 1
  return isNarrow(model) || oneByteTables.includes(op) ? 1 : 2
}

const table = (value: number, op: MagnetismOp, model: DeviceModel) =>
  Array.from({ length: SLOTS }, () => (widthOf(op, model) === 1 ? [value] : [value & 255, value >> 8])).flat()

const times = <T>(count: number, make: () => T) => Array.from({ length: count }, make)

const factoryTravels = (steps: number, lift = 2.8) => ({
  [MagnetismOp.触发行程]: 2 * steps,
  [MagnetismOp.抬起行程]: lift * steps,
  [MagnetismOp.死区]: 0.3 * steps,
  [MagnetismOp.顶部死区]: 0.3 * steps,
  [MagnetismOp.按键模式]: 0,
  [MagnetismOp.轴体类型]: 0,
})

/** Factory travels in tenths, from the first step on; the dead zone from the other end of the way. */
const narrowTravels = {
  [MagnetismOp.触发行程]: 19,
  [MagnetismOp.抬起行程]: 27,
  [MagnetismOp.死区]: 36,
  [MagnetismOp.按键模式]: 0,
}

/** Plain settings by the command that writes them, from byte 1 on. */
const factorySettings = {
  [commands.SET_REPORT_RATE]: [0, 3],
  [commands.SET_LEDPARAM]: [4, 1, 4, 7, 255, 0, 0],
  [commands.SET_SLEDPARAM]: [1, 2, 4, 8, 255, 255, 255],
  [commands.SET_SLEEPTIME]: [0, 0, 0, 0, 0, 0, 0, 120, 0, 120, 0, 144, 6, 144, 6],
  [commands.SET_DEBOUNCE]: [1],
}

export function factoryState(entry: DeviceCatalogEntry, model: DeviceModel): KeyboardState {
  const empty = Array(SLOTS * 4).fill(0)
  const { defaultMatrix, defaultFnMatrix: win = defaultMatrix, defaultFnMacMatrix: mac = defaultMatrix } = model
  const fnMatrices = [win, mac, model.defaultFnIosMatrix ?? win]
  const travels = isNarrow(model)
    ? narrowTravels
    : factoryTravels(stepsOf(model), entry.other?.travelSetting?.travel?.default)
  return {
    profile: 0,
    layers: times(entry.layer ?? PROFILES, () => [[...defaultMatrix], ...times(3, () => [...empty])]),
    fnLayers: fnMatrices.map(matrix => times(FN_LAYERS, () => [...matrix])),
    magnetism: times(entry.layer ?? PROFILES, () =>
      Object.fromEntries(Object.entries(travels).map(([op, value]) => [op, table(value, Number(op), model)])),
    ),
    macros: {},
    settings: Object.fromEntries(
      Object.entries(factorySettings).map(([write, bytes]) => [write, [readOf(Number(write)), ...bytes]]),
    ),
    pictures: times(PICTURES, () => Array(SLOTS * 3).fill(0)),
    animation: [],
    animationLength: 0,
    animationTimes: [],
    isReset: true,
  }
}
