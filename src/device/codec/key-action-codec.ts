import { sameBytes } from '@/device/core/bytes'
import type { KeyAction, KeyConfig, KeyIdentity, MacroType } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import type { TextKey } from '@/languages/strings'
import {
  functionActionOf,
  functionNameOf,
  gamepadActionTable,
  offeredFunctionOf,
  specialKeyActionTable,
} from './key-action-tables'

const DISABLED = [0, 0, 0, 0]
/** The device's own mark for a key without an action of its own on this layer. */
const UNCHANGED = [0, 0, 3, 0]
const UNKNOWN = [0, 0, 1, 0]
const PAIR = [20, 200, 4, 0]
/** Begins the actions that play one of the device's macros. */
const MACRO = 9

const macroTypes: MacroType[] = ['repeat_times', 'on_off', 'touch_repeat']
const recoilMethods = { 4: 'normal', 6: 'switch_keep', 7: 'switch_toggle' } as const

const specialKeyOf = (action: KeyAction) =>
  [...specialKeyActionTable].find(([, bytes]) => sameBytes(bytes, action))?.[0]

const gamepadKeyOf = (action: KeyAction) => [...gamepadActionTable].find(([, bytes]) => sameBytes(bytes, action))?.[0]

export const hidToMatrix = (code: number): KeyAction =>
  code <= 255 ? [0, 0, code, 0] : [(code >> 24) & 255, (code >> 16) & 255, (code >> 8) & 255, code & 255]

/** The action of a key code above 255; the inverse of `matrixToHid`, so that any key can be restored. */
export const longKeyCodeToAction = (code: number): KeyAction => specialKeyActionTable.get(code) ?? hidToMatrix(code)

export function matrixToHid(action: KeyAction): number {
  if (sameBytes(action, PAIR)) return KeyCode.PAIR
  const [b0, b1, b2, b3] = action
  if (b0 === 0 && b1 === 0 && b3 === 0) return b2
  return specialKeyOf(action) ?? ((b0 << 24) | (b1 << 16) | (b2 << 8) | b3) >>> 0
}

const macroConfig = (key: KeyIdentity, [, mode, macroIndex]: KeyAction): KeyConfig => ({
  type: 'ConfigMacro',
  ...key,
  macro: [],
  macroType: macroTypes[mode] ?? 'repeat_times',
  repeatCount: 0,
  macroIndex,
})

const orBytes = <Name>(name: Name | undefined, value: KeyAction) =>
  name === undefined ? { key: name, value } : { key: name }

const mouseConfig = (key: KeyIdentity, action: KeyAction): KeyConfig => ({
  type: 'ConfigMouse',
  ...key,
  ...orBytes(specialKeyOf(action), action),
})

const gamepadConfig = (key: KeyIdentity, action: KeyAction): KeyConfig => ({
  type: 'ConfigGamepad',
  ...key,
  ...orBytes(gamepadKeyOf(action), action),
})

const functionConfig = (key: KeyIdentity, action: KeyAction): KeyConfig => {
  const name = functionNameOf(action)
  return name ? { type: 'ConfigFunction', ...key, key: name } : { type: 'ConfigUnknown', ...key, value: action }
}

function readAction(key: KeyIdentity, action: KeyAction): KeyConfig | undefined {
  const [b0, b1, b2, b3] = action
  if (sameBytes(action, DISABLED)) return { type: 'forbidden', ...key }
  if (sameBytes(action, UNCHANGED)) return undefined
  if (sameBytes(action, UNKNOWN)) return { type: 'ConfigUnknown', ...key, value: action }
  switch (b0) {
    case 0:
      return { type: 'combo', ...key, skey: b1, key: b2, key2: b3 }
    case 1:
      return mouseConfig(key, action)
    case MACRO:
      return macroConfig(key, action)
    case 11:
      return { type: 'ConfigFunction', ...key, key: '火力' satisfies TextKey, value: action }
    case 21:
      return gamepadConfig(key, action)
    case 22:
      // Neither is a change of guns a pair.
      if (offeredFunctionOf(action)) return functionConfig(key, action)
      // A pair's number may look like one of them, but a pair also names the key itself.
      if (b1 in recoilMethods && b2 !== key.original) {
        const method = recoilMethods[b1 as keyof typeof recoilMethods]
        return { type: 'ConfigControlRecoil', ...key, method, bulletCount: 0, bulletValue: [], gunIndex: b2 }
      }
      return { type: 'ConfigSnap', ...key, number: b1, keyCode: b2 }
    case 23:
      return { type: 'ConfigMDS', ...key, number: b1, keyCode: b2 }
    case 24:
      return { type: 'ConfigMT', ...key, keyCode: b1, keyCode2: b2, time: b3 * 10 }
    default:
      return functionConfig(key, action)
  }
}

const cells = (matrix: readonly number[]): KeyAction[] =>
  Array.from({ length: matrix.length / 4 }, (_, slot) => matrix.slice(slot * 4, slot * 4 + 4))

export interface MatrixKey extends KeyIdentity {
  slot: number
  action: KeyAction
}

/** Every slot of a default matrix with the identity of its key; an empty slot has the code 0. */
export function keysOfMatrix(defaultMatrix: readonly number[]): MatrixKey[] {
  const earlier = new Map<string, number>()
  return cells(defaultMatrix).map((action, slot) => {
    const entry = action.join()
    const index = earlier.get(entry) ?? 0
    earlier.set(entry, index + 1)
    return { slot, action, original: matrixToHid(action), index }
  })
}

/** The slots of a matrix that a key stands in. */
export const realKeysOf = (defaultMatrix: readonly number[]): MatrixKey[] =>
  keysOfMatrix(defaultMatrix).filter(({ original }) => original !== 0)

/** The keys whose current action differs from their default. */
export function matrixToConfigs(defaultMatrix: readonly number[], matrix?: readonly number[]): KeyConfig[] {
  if (!matrix) return []
  const current = cells(matrix)
  return keysOfMatrix(defaultMatrix).flatMap(({ original, index, action, slot }) => {
    if (!original || !current[slot] || sameBytes(action, current[slot])) return []
    return readAction({ original, index }, current[slot]) ?? []
  })
}

export function configToMatrix(config: KeyConfig): KeyAction {
  switch (config.type) {
    case 'combo':
      return config.key > 255 ? longKeyCodeToAction(config.key) : [0, config.skey, config.key, config.key2]
    case 'ConfigMouse':
      return config.value ?? specialKeyActionTable.get(config.key ?? 0) ?? DISABLED
    case 'ConfigFunction':
      return config.value ?? functionActionOf(config.key) ?? DISABLED
    case 'ConfigUnknown':
      return config.value
    case 'ConfigGamepad':
      return config.value ?? gamepadActionTable.get(config.key ?? '') ?? DISABLED
    case 'ConfigMacro':
      if (config.macroIndex === undefined) throw new Error('写入宏失败')
      return [MACRO, Math.max(macroTypes.indexOf(config.macroType), 0), config.macroIndex, 0]
    case 'ConfigSnap':
      return [22, config.number, config.keyCode, 0]
    case 'ConfigMDS':
      return [23, config.number, config.keyCode, 0]
    case 'ConfigMT':
      return [24, config.keyCode, config.keyCode2, config.time / 10]
    case 'ConfigControlRecoil':
      return [22, config.method === 'normal' ? 4 : config.method === 'switch_keep' ? 6 : 7, config.gunIndex, 0]
    default:
      return DISABLED
  }
}

/** Whether a config that is no macro names one by its place on the device, in bytes or in a number that stands for them. */
export const isDisguisedMacro = (config: KeyConfig) =>
  config.type !== 'ConfigMacro' && (configToMatrix(config)[0] & 255) === MACRO

/** Whether a config asks for its key's default: a combination that names nothing but the key itself. */
export const isRestore = (config: KeyConfig) =>
  config.type === 'combo' &&
  config.skey === config.original &&
  config.key === config.original &&
  config.key2 === config.original
