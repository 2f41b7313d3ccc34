import type { DJ } from '@/device/core/device-state-model'
import { isSameKey, type KeyConfig, type KeyIdentity } from '@/device/core/key-config'
import type { KeyPair, MagneticKeySetting, MagnetismMode } from '@/device/core/magnetic-types'
import { isMagnetismOption } from '../key-checks'
import { codeOf, identityOf, usageOf } from '../keys/key-layers'
import { 固件读取磁轴ListToDJ磁轴List, comboOf, isAdvanced, modeOfKey } from '../keys/magnetic-records'
import { stepsWithReleases } from '../macros/unreleased-presses'
import type { StoredFields } from './config-payload'

/** How a key is pressed. Keyboards without magnetic switches tell no travels. */
export type KeyStroke = Pick<MagneticKeySetting, '按键' | '行程设置'> & Partial<MagneticKeySetting>

/** What a saved layer says of its keys, in the form of a record. */
export interface ConfigContents {
  /** What they do. The actions of advanced keys stand in their strokes. */
  value: KeyConfig[]
  strokes: KeyStroke[]
  pairs: KeyPair[]
}

/**
 * The entries that say something of a key. Keyboards also have keys that only they know, whose travels no page sets:
 * those stay as they are.
 */
const isTold = (mode: MagnetismMode) =>
  Boolean(mode.original) && isMagnetismOption(mode.option) && (mode.option !== 'normal' || codeOf(mode) !== undefined)

/** Where a configuration names a key twice, the last entry counts. */
const lastOfEach = <Entry extends KeyIdentity>(entries: Entry[]): Entry[] => [
  ...new Map(entries.map(entry => [`${entry.original}/${entry.index}`, entry])).values(),
]

/** How keys are pressed, the last entry for each. */
export function modesIn({ fn, magnetismModes = [] }: StoredFields): MagnetismMode[] {
  const told = fn ? [] : magnetismModes.filter(isTold)
  return lastOfEach(told.map(mode => ({ ...mode, index: mode.index ?? 0, mt_time: mode.mt_time || undefined })))
}

/** A key that a macro leaves pressed would stay so until its user presses it. */
const released = (config: KeyConfig): KeyConfig =>
  config.type === 'ConfigMacro' ? { ...config, macro: stepsWithReleases(config.macro) } : config

export function contentsOf(config: StoredFields): ConfigContents {
  const { value = [], configValuesForAllSonProfiles: layers = [] } = config
  const modes = modesIn(config)
  // What advanced keys do stands in the layers. What is missing there is nothing.
  const actionIn = ({ original, index }: KeyIdentity, layer: KeyConfig[] = []): KeyConfig =>
    layer.findLast(action => isSameKey(action, { original, index })) ?? { type: 'forbidden', original, index }
  const record = 固件读取磁轴ListToDJ磁轴List(modes, key => [0, 1, 2, 3].map(sub => actionIn(key, layers[sub])))
  return {
    value: lastOfEach(value)
      .map(released)
      .filter(action => !isAdvanced(modeOfKey(modes, action))),
    strokes: record.dj_按键磁轴设置数组.map(stroke => ({ ...stroke, RT: Boolean(stroke.RT) })),
    pairs: record.dj_SnapKey数组,
  }
}

export const isPlainStroke = ({ 行程设置 }: KeyStroke) => 行程设置.type === '行程设置'

type HoldAndTap = Extract<KeyConfig, { type: 'ConfigMT' }>
type PairAction = Extract<KeyConfig, { type: 'ConfigSnap' }>

const isHoldAndTap = (config: KeyConfig): config is HoldAndTap => config.type === 'ConfigMT'
const isPairAction = (config: KeyConfig): config is PairAction => config.type === 'ConfigSnap'

function strokeOf(config: HoldAndTap): KeyStroke[] {
  const pressing = (key: number) => ({ ...comboOf(config), key })
  const [hold, tap] = [config.keyCode2, config.keyCode].map(pressing)
  const 按键 = codeOf(config)
  return 按键 ? [{ 按键, 行程设置: { type: 'MT', 按住_改键: hold, 单击_改键: tap, 按键时间: config.time } }] : []
}

function pairsIn(value: KeyConfig[]): KeyPair[] {
  const halves = value.filter(isPairAction)
  return halves.flatMap((half, i) => {
    const other = halves.slice(i + 1).find(({ number }) => number === half.number)
    const [key1, key2] = [half, other].map(key => key && codeOf(key))
    return key1 && key2 ? [{ key1, key2 }] : []
  })
}

/** Nothing for a stroke that presses several keys at once, or does so in more than two ways. */
function holdAndTapOf({ 按键, 行程设置: stroke }: KeyStroke): HoldAndTap | undefined {
  const key = identityOf(按键)
  if (stroke.type !== 'MT' || !key) return undefined
  const [tap, hold] = [stroke.单击_改键, stroke.按住_改键].map(({ skey, key, key2 }) =>
    [skey, key, key2].filter(Boolean),
  )
  if (tap.length > 1 || hold.length > 1) return undefined
  return { type: 'ConfigMT', ...key, keyCode: tap[0] ?? 0, keyCode2: hold[0] ?? 0, time: stroke.按键时间 }
}

const pairActionsOf = ({ key1, key2 }: KeyPair): PairAction[] =>
  [key1, key2].map(code => {
    const key = identityOf(code)!
    return { type: 'ConfigSnap', ...key, number: usageOf(key1), keyCode: key.original }
  })

/**
 * The contents as another kind of keyboard takes them. With magnetic switches, pairs and keys that are held or tapped are a
 * matter of the stroke; without them, of the action. What can't be told in the other way stays as it is.
 */
export function contentsFor({ deviceType }: DJ, { value, strokes, pairs }: ConfigContents): ConfigContents {
  if (!deviceType.other?.noMagneticSwitch)
    return {
      value: value.filter(config => !isHoldAndTap(config) && !isPairAction(config)),
      strokes: [...strokes, ...value.filter(isHoldAndTap).flatMap(strokeOf)],
      pairs: [...pairs, ...pairsIn(value)],
    }
  const isRemapped = (code: string) => value.some(config => codeOf(config) === code)
  const isAction = ({ key1, key2 }: KeyPair) => !isRemapped(key1) && !isRemapped(key2)
  return {
    value: [
      ...value,
      ...strokes.flatMap(stroke => holdAndTapOf(stroke) ?? []),
      ...pairs.filter(isAction).flatMap(pairActionsOf),
    ],
    strokes: strokes.filter(stroke => !isPlainStroke(stroke) && !holdAndTapOf(stroke)),
    pairs: pairs.filter(pair => !isAction(pair)),
  }
}
