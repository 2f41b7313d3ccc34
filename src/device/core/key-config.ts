import type { FnSystem } from './catalog-types'
import type { MacroStep } from './macro'

/** The 4-byte key action stored on the device: kind, then three bytes of its own. */
export type KeyAction = readonly number[]

/** A remapped key is named by its default action's code and by the count of earlier keys with the same one. */
export interface KeyIdentity {
  original: number
  index: number
}

export type MacroType = 'repeat_times' | 'on_off' | 'touch_repeat'

/** What a remapped key does. */
export type KeyConfig = KeyIdentity &
  (
    | { type: 'combo'; skey: number; key: number; key2: number }
    | { type: 'forbidden' }
    /** An action that the program doesn't know stands in the value alone. */
    | { type: 'ConfigMouse'; key: number | undefined; value?: KeyAction }
    | { type: 'ConfigFunction'; key: string; value?: KeyAction }
    | { type: 'ConfigMacro'; macro: MacroStep[]; macroType: MacroType; repeatCount: number; macroIndex?: number }
    | { type: 'ConfigGamepad'; key: string | undefined; value?: KeyAction }
    | {
        type: 'ConfigControlRecoil'
        method: 'normal' | 'switch_keep' | 'switch_toggle'
        bulletCount: number
        bulletValue: unknown[]
        gunIndex: number
      }
    | { type: 'ConfigSnap'; number: number; keyCode: number }
    | { type: 'ConfigMDS'; number: number; keyCode: number }
    | { type: 'ConfigMT'; keyCode: number; keyCode2: number; time: number }
    | { type: 'ConfigUnknown'; value: KeyAction }
  )

/** Most devices tell which of their macros a key plays, but not what is in it. Such a macro can only stay in its place. */
export const isUntoldMacro = (config: KeyConfig) =>
  config.type === 'ConfigMacro' && config.macroIndex !== undefined && !config.macro.length && !config.repeatCount

export const isSameKey = (a: KeyIdentity, b: KeyIdentity) => a.original === b.original && a.index === b.index

/** One layer of remapped keys; a key that is absent has its default action. */
export interface KeyLayerEntry {
  profile: number
  /** 0 holds the ordinary actions, 1 to 3 the further actions of advanced magnetic keys. */
  sonProfile: number
  isFn?: boolean
  fnSys?: FnSystem
  configs: KeyConfig[]
  reportRate?: number
}

export type KeyChangeType =
  | '改键'
  | 'fn键'
  | '磁轴修改'
  | 'snap'
  | '恢复按键'
  | '恢复fn键'
  | '配置修改'
  | 'fn配置修改'
  | '切换设备'

/** Edits of an Fn layer, which all profiles share. */
export const fnEdits: KeyChangeType[] = ['fn键', '恢复fn键', 'fn配置修改']

/** Edits of how keys are pressed, alone or with another one. */
export const strokeEdits: KeyChangeType[] = ['磁轴修改', 'snap']

/** What the key task is asked to write; `keys` are key codes, or mouse-button codes on mice. */
export interface KeyChangeAction {
  type: KeyChangeType
  keys: (string | number)[]
}
