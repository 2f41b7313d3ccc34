import { keysOfMatrix } from '@/device/codec/key-action-codec'
import type { DJ } from '@/device/core/device-state-model'
import {
  isSameKey,
  isUntoldMacro,
  type KeyConfig,
  type KeyIdentity,
  type KeyLayerEntry,
} from '@/device/core/key-config'
import type { KeyPair, MagneticKeySetting, MagnetismMode } from '@/device/core/magnetic-types'
import { stateChanged, tell } from '@/device/core/subjects'
import { until } from '@/common/waiting'
import type { AppStore } from '../app-store'
import { isMagnetismOption } from '../key-checks'
import { codeOf, magneticSettingOf } from '../key-layers'
import { 固件读取磁轴ListToDJ磁轴List, isAdvanced, modeOfKey } from '../magnetic-records'
import { hasLeftClick } from '../mouse-remap'
import { reportRateOptionList } from '../report-rates'
import { fitTravel } from '../travel'
import { stepsWithReleases } from '../unreleased-presses'
import { decodeBufferToConfig, isPlainBuiltIn } from './config-payload'
import { savedConfigsFor } from './configurations'
import { getItem } from './works-store'

interface WriteResult {
  /** 0 is success; with any other nothing has changed. */
  errCode: number
  errMsg: string
}

type StoredFields = NonNullable<ReturnType<typeof decodeBufferToConfig>>

const fail = (errCode: number, errMsg: string): WriteResult => ({ errCode, errMsg })

const missing = fail(5, 'device 不存在')
const unread = fail(6, 'currentLayerConfigs 不存在')

/**
 * The entries that say something of a key. Keyboards also have keys that only they know, whose travels no page sets:
 * those stay as they are.
 */
const isTold = (mode: MagnetismMode) =>
  Boolean(mode.original) && isMagnetismOption(mode.option) && (mode.option !== 'normal' || codeOf(mode) !== undefined)

/** The keys that a setting names: its own, and the other one of a pair. */
const keysIn = (mode: MagnetismMode): KeyIdentity[] =>
  mode.option === 'snap' ? [mode, { original: mode.bindKeyOriginal ?? 0, index: mode.bindKeyIndex ?? 0 }] : [mode]

/** Why a magnetic setting does not fit the device, if it does not. */
function misfitOf(device: DJ, mode: MagnetismMode): WriteResult | undefined {
  const codes = keysIn(mode).map(codeOf)
  if (codes.includes(undefined)) return fail(7, `keyCode1 或 keyCode2 不存在 | keyCode: ${mode.original}`)
  const missing = codes.find(code => !magneticSettingOf(device, code!))
  return missing && !isPlainBuiltIn(mode) ? fail(8, `index 不存在 | keyCode: ${missing}`) : undefined
}

/** The same for what a key does: a keyboard tells which keys it has. */
function misplacedIn({ defaultMatrix }: DJ, configs: KeyConfig[]): WriteResult | undefined {
  const keys = defaultMatrix && keysOfMatrix(defaultMatrix)
  const missing = configs.find(config => keys && !keys.some(key => isSameKey(key, config)))
  return missing && fail(8, `index 不存在 | keyCode: ${codeOf(missing) ?? missing.original}`)
}

/** The magnetic settings that a configuration has for keys, the last one for each. */
export function modesIn({ magnetismModes = [] }: StoredFields): MagnetismMode[] {
  const told = magnetismModes.filter(isTold)
  return lastOfEach(told.map(mode => ({ ...mode, index: mode.index ?? 0, mt_time: mode.mt_time || undefined })))
}

/** The same as a record has them, with what advanced keys do: that stands in the layers. What is missing there is nothing. */
export function settingsIn(modes: MagnetismMode[], layers: KeyConfig[][] = []) {
  const actionIn = ({ original, index }: KeyIdentity, layer: KeyConfig[] = []): KeyConfig =>
    layer.findLast(config => isSameKey(config, { original, index })) ?? { type: 'forbidden', original, index }
  return 固件读取磁轴ListToDJ磁轴List(modes, key => [0, 1, 2, 3].map(sub => actionIn(key, layers[sub])))
}

interface Magnetism {
  所有按键: MagneticKeySetting[]
  snapKeys: KeyPair[]
}

/** The device's settings with those of the configuration in their places. Which switches a keyboard has, only it knows. */
function magnetismWith(store: AppStore, device: DJ, modes: MagnetismMode[], layers: KeyConfig[][]): Magnetism {
  const { dj_按键磁轴设置数组: settings, dj_SnapKey数组: snapKeys } = settingsIn(modes, layers)
  const 所有按键 = device.磁轴.所有按键.map(setting => {
    const stored = settings.find(({ 按键 }) => 按键 === setting.按键)
    if (!stored) return setting
    const { 行程设置: travel, RT } = stored
    const 行程设置 = travel.type === '行程设置' ? fitTravel(store, device, travel, setting.轴体) : travel
    return { ...stored, 行程设置, RT: Boolean(RT), 轴体: setting.轴体 }
  })
  return { 所有按键, snapKeys }
}

function fnEntryOf({ KB改键设置: keys, 其他设置: { reportRate } }: DJ): KeyLayerEntry {
  const place = { profile: keys.当前Fn按键层, sonProfile: 0, isFn: true, fnSys: keys.当前Fn系统 }
  const isThere = (entry: KeyLayerEntry) => entry.profile === place.profile && entry.fnSys === place.fnSys
  return keys.所有Fn改键信息.find(isThere) ?? { ...place, configs: [], reportRate }
}

function applyFnLayer(device: DJ, value: KeyConfig[]): WriteResult | undefined {
  const { 所有Fn改键信息: layers } = device.KB改键设置
  // They are still to be read, and would take the place of this one.
  if (!layers.length) return unread
  const entry = fnEntryOf(device)
  entry.configs = value
  if (!layers.includes(entry)) layers.push(entry)
  return undefined
}

/** A key that a macro leaves pressed would stay so until its user presses it. */
const released = (config: KeyConfig): KeyConfig =>
  config.type === 'ConfigMacro' ? { ...config, macro: stepsWithReleases(config.macro) } : config

/** Where a configuration names a key twice, the last entry counts. */
export const lastOfEach = <Entry extends KeyIdentity>(entries: Entry[]): Entry[] => [
  ...new Map(entries.map(entry => [`${entry.original}/${entry.index}`, entry])).values(),
]

function applyLayer(
  store: AppStore,
  { device, reportRate: rateBefore }: ConfigTarget,
  value: KeyConfig[],
  config: StoredFields,
): WriteResult | undefined {
  const entry = device.KB改键设置.所有改键信息.find(({ profile }) => profile === device.KB改键设置.显示按键层)
  if (!entry) return unread
  if (device.deviceType.type === 'mouse' && !hasLeftClick(device, value))
    return fail(8, '至少保留一个鼠标左键功能再修改')
  const { configValuesForAllSonProfiles: layers, reportRate } = config
  const modes = modesIn(config)
  const misfit = modes.map(mode => misfitOf(device, mode)).find(Boolean)
  if (misfit) return misfit
  Object.assign(device.磁轴, magnetismWith(store, device, modes, layers ?? []), { mdsKeys: [] })
  // The first action of an advanced key stands in its magnetic setting.
  entry.configs = value.filter(action => !isAdvanced(modeOfKey(modes, action)))
  const isRateChosen = rateBefore !== undefined && rateBefore !== device.其他设置.reportRate
  if (reportRate && !isRateChosen && reportRateOptionList(store).includes(reportRate))
    device.其他设置.reportRate = reportRate
  return undefined
}

/** Milliseconds that a profile may take to be read. */
const PATIENCE = 10_000

/** Where a configuration of each kind goes. Until that layer is read, another one is shown in its place. */
function placeOf({ KB改键设置: keys }: DJ) {
  const { 当前按键层: profile, 当前Fn按键层: fnLayer, 当前Fn系统: fnSystem } = keys
  return {
    profile: { at: `${profile}`, isShown: keys.显示按键层 === profile },
    fn: { at: `${fnSystem} ${fnLayer}`, isShown: keys.显示Fn系统 === fnSystem },
  }
}

/**
 * What a configuration is meant for: the device in view at the click, and the layers that it used then. Whatever is chosen
 * while the configuration is fetched, or its user is asked something, counts as the later choice.
 */
export function configTarget(store: AppStore) {
  const device = store.getCurrentDevice()
  // Until the device has told its rate, that changes without anybody's choice.
  const reportRate = device.isTold() ? device.其他设置.reportRate : undefined
  return { device, places: placeOf(device), reportRate }
}

type ConfigTarget = ReturnType<typeof configTarget>

/** Why the device can no longer get the configuration, if it can't. */
function obstacleFor(store: AppStore, { device, places }: ConfigTarget, kind?: keyof ConfigTarget['places']) {
  if (!device.isOnline) return missing
  if (store.getCurrentDevice() !== device) return fail(10, '设备已切换')
  return kind && placeOf(device)[kind].at !== places[kind].at ? fail(9, '板载配置已切换') : undefined
}

/** Puts a saved configuration into the record of its device, whole or not at all. The device follows. */
export async function writeConfig(store: AppStore, id: string, target = configTarget(store)): Promise<WriteResult> {
  const { device } = target
  const data = (await getItem(id, 'config'))?.data
  const items = await savedConfigsFor(device)
  const obstacle = obstacleFor(store, target)
  if (obstacle) return obstacle
  if (!items) return fail(1, 'IotManager 无响应')
  if (items.every(item => item.id !== id)) return fail(2, 'localImageLikeConfigItem 不存在')
  if (!data?.length) return fail(3, 'inflatedData 不存在')
  const config = decodeBufferToConfig(data)
  // A place for macros holds something else on each device.
  if (!config || config.value?.some(isUntoldMacro)) return fail(4, 'config 不存在')
  const value = lastOfEach(config.value ?? []).map(released)
  const kind = config.fn ? 'fn' : 'profile'
  await until(() => obstacleFor(store, target, kind) !== undefined || placeOf(device)[kind].isShown, PATIENCE)
  const misfit =
    obstacleFor(store, target, kind) ??
    (placeOf(device)[kind].isShown ? undefined : unread) ??
    misplacedIn(device, value) ??
    (config.fn ? applyFnLayer(device, value) : applyLayer(store, target, value, config))
  if (misfit) return misfit
  device.按键修改动作 = { type: config.fn ? 'fn配置修改' : '配置修改', keys: [] }
  return { errCode: 0, errMsg: '配置写入成功' }
}

const doesNotFit = '此配置不适用于当前设备'

/** What the user is told of each way in which a configuration can't be applied. */
const messages = [
  '',
  '插件异常, 请尝试重启驱动',
  '配置不存在',
  '配置已损坏',
  '配置已损坏',
  '请先连接设备',
  '设备尚未读取完成',
  doesNotFit,
  doesNotFit,
  '板载配置已切换，此配置未写入',
  '已选择其他设备，此配置未写入',
]

/** Shows that a configuration is being looked at, from the click on. */
export async function asConfigInWork<T>(store: AppStore, id: string, work: () => Promise<T>): Promise<T> {
  const inWork = { id, isApplied: false }
  store.configInWork = inWork
  stateChanged('at once')
  return work().finally(() => {
    inWork.isApplied = true
    stateChanged('at once')
  })
}

/** The same for the page. That the device took the configuration is told once it did. */
export async function handleWriteConfig(store: AppStore, id: string, target = configTarget(store)): Promise<void> {
  const { errCode } = await asConfigInWork(store, id, () => writeConfig(store, id, target))
  if (errCode) tell('error', messages[errCode])
}

/** The configuration that is on its way to the current device. */
export function configUnderWay(store: AppStore): string | undefined {
  const { edits } = store.getCurrentDevice()
  const isWaiting = edits.has('配置修改') || edits.has('fn配置修改')
  return store.configInWork && (isWaiting || !store.configInWork.isApplied) ? store.configInWork.id : undefined
}
