import type { KeyConfig, KeyIdentity } from './key-config'

/** A plain key with its own travel, in millimetres. */
export interface TravelRecord {
  type: '行程设置'
  死区: number
  顶部死区: number
  行程按下: number
  行程抬起: number
}

type ComboConfig = Extract<KeyConfig, { type: 'combo' }>

export interface DksRecord {
  type: 'DKS'
  触发点行程: number
  修改按键: { 改键: ComboConfig; 动态行程: number[] }[]
}

export interface MtRecord {
  type: 'MT'
  按住_改键: ComboConfig
  单击_改键: ComboConfig
  /** Hold time in milliseconds. */
  按键时间: number
}

export interface TglRecord {
  type: 'TGL'
  改键: ComboConfig
  类型: '长按' | '连点'
}

/** A key's magnetic settings as the pages and the store know them. */
export interface MagneticKeySetting {
  /** Key code name. */
  按键: string
  /** Name of the switch type. */
  轴体: string
  行程设置: TravelRecord | DksRecord | MtRecord | TglRecord
  RT: boolean
  rt按下: number
  rt抬起: number
}

export type MagnetismOption = 'normal' | 'dks' | 'mt' | 'tgl_hold' | 'tgl_dots' | 'snap'

/** A key's magnetic settings in the device's form; which fields are present depends on `option`. */
export interface MagnetismMode extends KeyIdentity {
  mode: 'normal'
  option: MagnetismOption
  fire: boolean
  firePressTravel?: number
  fireLiftTravel?: number
  travel?: number
  liftTravel?: number
  deadZoneTravel?: number
  topDeadZoneTravel?: number
  dynamicTravel?: number
  triggerModes?: number[]
  mt_time?: number
  bindKeyOriginal?: number
  bindKeyIndex?: number
  轴体?: string
  /** The key's actions on the sub-layers, for advanced keys. */
  configs?: KeyConfig[]
}

export interface KeyPair {
  key1: string
  key2: string
}
