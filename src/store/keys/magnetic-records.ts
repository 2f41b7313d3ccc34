/*
 * Translates the magnetic settings of keys between the form a keyboard holds and the record form,
 * in both directions. Reading walks the modes, picks a record shape by `option` and collects snap
 * pairs in a list of their own; writing picks the device form by the record's type and puts each
 * pair back onto the keys it names. The combo builder fills every action slot on the way in, so
 * that a record's slots are never empty. The small lookups at the end find and classify modes by
 * key identity.
 */
import { hidCodeMapHtmlCode } from '@/device/core/key-codes'
import { isSameKey, type KeyConfig, type KeyIdentity } from '@/device/core/key-config'
import type {
  DksRecord,
  KeyPair,
  MagneticKeySetting,
  MagnetismMode,
  MtRecord,
  TglRecord,
} from '@/device/core/magnetic-types'
import { DEFAULT_SWITCH } from '@/device/core/switch-type'
import { codeOf, identityOf, plainTravel } from './key-layers'
import { DEFAULT_DEAD_ZONE, DEFAULT_LIFT, DEFAULT_PRESS } from './travel-state'

type Combo = Extract<KeyConfig, { type: 'combo' }>

/**
 * The four numbers serve twice: as the rows of a DKS key and as the stages within one row's
 * trigger byte.
 */
const DKS_ROWS = [0, 1, 2, 3]
const DEFAULT_HOLD_TIME = 200

/** The actions of one key on its profile's layers, the ordinary one first. */
export type SubLayerConfigs = (KeyConfig | undefined)[]

/** Layers are told by their differences from the default one: without a config a key does what it came with. */
export function comboOf({ original, index }: KeyIdentity, config?: KeyConfig): Combo {
  // With no config, `key` becomes the key's own code; with a config of another type, such as
  // 'forbidden', all three codes are 0. For original 4 that gives key 4 and key 0 respectively.
  if (config?.type === 'combo') return config
  return { type: 'combo', original, skey: 0, key: config ? 0 : original, key2: 0, index }
}

/** A trigger byte holds four stage values of two bits each. */
const stagesOf = (byte: number) => DKS_ROWS.map(stage => (byte >> (stage * 2)) & 3)
/**
 * Reverses `stagesOf`: [1, 2, 0, 3] becomes 1 + 8 + 0 + 192 = 201. Values must stay within 0 to 3,
 * since a 4 would spill into the next stage's bits. An empty list gives 0.
 */
const triggerByteOf = (stages: number[]) => stages.reduce((byte, value, stage) => byte | (value << (stage * 2)), 0)

/**
 * The option decides what a position in `configs` means: four rows for DKS, hold and then click
 * for MT, and only the first for TGL.
 */
function travelSettingOf(mode: MagnetismMode, configs: SubLayerConfigs): MagneticKeySetting['行程设置'] {
  switch (mode.option) {
    case 'dks':
      return {
        type: 'DKS',
        触发点行程: mode.dynamicTravel ?? 0,
        修改按键: DKS_ROWS.map(row => ({
          改键: comboOf(mode, configs[row]),
          动态行程: stagesOf(mode.triggerModes?.[row] ?? 0),
        })),
      }
    case 'mt':
      return {
        type: 'MT',
        按住_改键: comboOf(mode, configs[0]),
        单击_改键: comboOf(mode, configs[1]),
        按键时间: mode.mt_time ?? DEFAULT_HOLD_TIME,
      }
    case 'tgl_hold':
    case 'tgl_dots':
      return { type: 'TGL', 改键: comboOf(mode, configs[0]), 类型: mode.option === 'tgl_hold' ? '长按' : '连点' }
    // Snap keys land here too, because they keep plain travels; their partner goes into the pair
    // list instead.
    default:
      return plainTravel({
        死区: mode.deadZoneTravel ?? DEFAULT_DEAD_ZONE,
        顶部死区: mode.topDeadZoneTravel ?? DEFAULT_DEAD_ZONE,
        行程按下: mode.travel ?? DEFAULT_PRESS,
        行程抬起: mode.liftTravel ?? DEFAULT_LIFT,
      })
  }
}

/** The record form of what a keyboard holds. Slots without a key of their own have none. */
export function 固件读取磁轴ListToDJ磁轴List(
  modes: MagnetismMode[],
  configsOf: (key: KeyIdentity) => SubLayerConfigs,
): { dj_按键磁轴设置数组: MagneticKeySetting[]; dj_SnapKey数组: KeyPair[] } {
  const settings: MagneticKeySetting[] = []
  const pairs: KeyPair[] = []
  for (const mode of modes) {
    // Skipping a mode here drops its pair along with its setting.
    const code = mode.original ? codeOf(mode) : undefined
    if (!code) continue
    settings.push({
      按键: code,
      轴体: mode.轴体 ?? DEFAULT_SWITCH,
      行程设置: travelSettingOf(mode, configsOf(mode)),
      RT: mode.fire,
      rt按下: mode.firePressTravel ?? 0,
      rt抬起: mode.fireLiftTravel ?? 0,
    })
    // This is `false` for every option but 'snap', so the check below drops those modes just as it
    // drops a partner without a code.
    const partner = mode.option === 'snap' && hidCodeMapHtmlCode(mode.bindKeyOriginal ?? 0, mode.bindKeyIndex)
    // Both keys of a pair name each other. A write that broke off leaves keys that name one of another pair.
    if (partner && !pairs.some(({ key1, key2 }) => key1 === partner && key2 === code)) {
      // If KeyA and KeyD name each other, KeyA's mode adds the pair, and at KeyD the reversed pair
      // is found and nothing is added.
      pairs.push({ key1: code, key2: partner })
    }
  }
  return { dj_按键磁轴设置数组: settings, dj_SnapKey数组: pairs }
}

/**
 * Holds just what depends on the kind of setting; identity, switch and rapid trigger are added by
 * `magnetismModesOf`.
 */
type DeviceForm = Partial<MagnetismMode> & Pick<MagnetismMode, 'option'>

const dksForm = ({ 触发点行程, 修改按键 }: DksRecord): DeviceForm => ({
  option: 'dks',
  dynamicTravel: 触发点行程,
  triggerModes: DKS_ROWS.map(row => triggerByteOf(修改按键[row]?.动态行程 ?? [])),
  configs: DKS_ROWS.flatMap(row => 修改按键[row]?.改键 ?? []),
})

const mtForm = ({ 按住_改键, 单击_改键, 按键时间 }: MtRecord): DeviceForm => ({
  option: 'mt',
  mt_time: 按键时间,
  configs: [按住_改键, 单击_改键],
})

const tglForm = ({ 改键, 类型 }: TglRecord): DeviceForm => ({
  option: 类型 === '长按' ? 'tgl_hold' : 'tgl_dots',
  configs: [改键],
})

/**
 * The three advanced types are settled before the partner is looked at, so a pair shows only on a
 * key with plain travels.
 */
function deviceFormOf({ 行程设置 }: MagneticKeySetting, partner?: KeyIdentity): DeviceForm {
  if (行程设置.type === 'DKS') return dksForm(行程设置)
  if (行程设置.type === 'MT') return mtForm(行程设置)
  if (行程设置.type === 'TGL') return tglForm(行程设置)
  return {
    option: partner ? 'snap' : 'normal',
    travel: 行程设置.行程按下,
    liftTravel: 行程设置.行程抬起,
    deadZoneTravel: 行程设置.死区,
    topDeadZoneTravel: 行程设置.顶部死区,
    ...(partner && { bindKeyOriginal: partner.original, bindKeyIndex: partner.index }),
  }
}

/** The device's form of the record's settings; both keys of a pair name each other. */
export function magnetismModesOf(settings: MagneticKeySetting[], snapKeys: KeyPair[]): MagnetismMode[] {
  return settings.flatMap(setting => {
    const key = identityOf(setting.按键)
    // The first pair that names the key wins, whichever side the key is on.
    const pair = snapKeys.find(({ key1, key2 }) => key1 === setting.按键 || key2 === setting.按键)
    // A partner code without an identity leaves this undefined, and the key is then written as
    // 'normal'.
    const partner = pair && identityOf(pair.key1 === setting.按键 ? pair.key2 : pair.key1)
    if (!key) return []
    return {
      ...key,
      mode: 'normal' as const,
      fire: setting.RT,
      firePressTravel: setting.rt按下,
      fireLiftTravel: setting.rt抬起,
      轴体: setting.轴体,
      ...deviceFormOf(setting, partner),
    }
  })
}

export const isAdvanced = (mode: Pick<MagnetismMode, 'option'> | undefined) =>
  mode !== undefined && mode.option !== 'normal' && mode.option !== 'snap'

/**
 * A missing index counts as 0, so a mode bound to code 40 without an index matches the first Enter
 * key but not the one with index 1.
 */
export const isBoundTo = (
  { option, bindKeyOriginal, bindKeyIndex = 0 }: MagnetismMode,
  { original, index }: KeyIdentity,
) => option === 'snap' && bindKeyOriginal === original && bindKeyIndex === index

export const modeOfKey = <Mode extends KeyIdentity>(modes: Mode[] | undefined, key: KeyIdentity) =>
  modes?.find(mode => isSameKey(mode, key))
