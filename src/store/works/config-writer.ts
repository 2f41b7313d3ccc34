import { logged } from '@/common/logged'
import { setFields } from '@/common/set-fields'
import { until } from '@/common/waiting'
import type { DJ } from '@/device/core/device-state-model'
import { editsSoFar } from '@/device/core/edit-history'
import { isUntoldMacro, type KeyConfig, type KeyLayerEntry } from '@/device/core/key-config'
import type { KeyPair, MagneticKeySetting } from '@/device/core/magnetic-types'
import { stateChanged, tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { defaultSetting, identityOf, magneticSettingOf } from '../keys/key-layers'
import { hasLeftClick } from '../mouse/mouse-remap'
import { reportRateOptionList } from '../report-rates'
import { fitTravels } from '../keys/travel'
import { isPlainStroke } from './config-contents'
import { decodeBufferToConfig } from './config-payload'
import { type Refusal, refusals, unfetched } from './config-refusals'
import { boundKeysOf, type ConfigHere, configHere, factoryLayerOf } from './config-translation'
import { savedConfigsFor } from './configurations'
import { getItem } from '../works-store'

interface Magnetism {
  所有按键: MagneticKeySetting[]
  snapKeys: KeyPair[]
  mdsKeys: KeyPair[]
}

/** How the device's keys are pressed with a configuration. Which switches a keyboard has, only it knows. */
function magnetismWith(store: AppStore, device: DJ, { strokes, pairs, stays, isWhole }: ConfigHere): Magnetism {
  const isLeft = (code: string) => stays(identityOf(code)!)
  const 所有按键 = device.磁轴.所有按键.map(setting => {
    const { 按键, 轴体 } = setting
    const stroke = strokes.find(other => other.按键 === 按键)
    // An advanced key stays one with all that it does.
    if (isLeft(按键) && !isPlainStroke(setting)) return setting
    if (stroke) return fitTravels(store, device, { ...setting, ...stroke, 轴体 })
    return isWhole || isPlainStroke(setting) ? setting : { ...setting, 行程设置: defaultSetting(device, 按键).行程设置 }
  })
  const areLeft = ({ key1, key2 }: KeyPair) => isLeft(key1) && isLeft(key2)
  const { snapKeys, mdsKeys } = device.磁轴
  return { 所有按键, snapKeys: [...snapKeys.filter(areLeft), ...pairs], mdsKeys: mdsKeys.filter(areLeft) }
}

function fnEntryOf({ KB改键设置: keys, 其他设置: { reportRate } }: DJ): KeyLayerEntry {
  const place = { profile: keys.当前Fn按键层, sonProfile: 0, isFn: true, fnSys: keys.当前Fn系统 }
  const isThere = (entry: KeyLayerEntry) => entry.profile === place.profile && entry.fnSys === place.fnSys
  return keys.所有Fn改键信息.find(isThere) ?? { ...place, configs: [], reportRate }
}

/** What keys do on a layer once they have what the configuration gives them. */
const configsWith = (configs: KeyConfig[], { value, stays }: ConfigHere) => [...value, ...configs.filter(stays)]

function applyFnLayer(device: DJ, here: ConfigHere): undefined {
  const { 所有Fn改键信息: layers } = device.KB改键设置
  const entry = fnEntryOf(device)
  entry.configs = configsWith(entry.configs, here)
  if (!layers.includes(entry)) layers.push(entry)
}

function applyLayer(
  store: AppStore,
  { device, reportRate: rateBefore }: ConfigTarget,
  here: ConfigHere,
  reportRate?: number,
): Refusal | undefined {
  const entry = device.KB改键设置.所有改键信息.find(({ profile }) => profile === device.KB改键设置.显示按键层)
  if (!entry) return refusals.unread
  if (device.deviceType.type === 'mouse' && !hasLeftClick(device, here.value)) return refusals.noLeftClick
  if (boundKeysOf(here).some(code => !magneticSettingOf(device, code))) return refusals.unread
  setFields(device.磁轴, magnetismWith(store, device, here))
  entry.configs = configsWith(entry.configs, here)
  const isRateChosen = rateBefore !== undefined && rateBefore !== device.其他设置.reportRate
  // Another model's fastest rate may be slow here.
  if (here.isWhole && reportRate && !isRateChosen && reportRateOptionList(store).includes(reportRate))
    device.其他设置.reportRate = reportRate
  return undefined
}

/** Milliseconds that a profile may take to be read: by radio a keyboard that was reset needs half of that. */
const PATIENCE = 30_000

/** Where a configuration of each kind goes. Until that layer is read, another one is shown in its place, or none. */
function placeOf({ KB改键设置: keys }: DJ) {
  const { 当前按键层: profile, 当前Fn按键层: fnLayer, 当前Fn系统: fnSystem } = keys
  const isRead = keys.所有改键信息.some(layer => layer.profile === profile)
  return {
    profile: { at: `${profile}`, isShown: isRead && keys.显示按键层 === profile },
    fn: { at: `${fnSystem} ${fnLayer}`, isShown: keys.所有Fn改键信息.length > 0 && keys.显示Fn系统 === fnSystem },
  }
}

/**
 * What a configuration is meant for: the device in view at the click, and the layers that it used then. Whatever is chosen
 * while the configuration is fetched, or its user is asked something, counts as the later choice.
 */
export function configTarget(store: AppStore) {
  const device = store.getCurrentDevice()
  // Until the device has told its rate, that changes without anybody's choice.
  const reportRate = device.session.isTold() ? device.其他设置.reportRate : undefined
  const { chosenProfile, KB改键设置: keys } = device
  // The layer in use is meant, once the device has told it: a factory reset that is under way brings another one into use.
  const isPlaceKnown = device.areKeysOpen && (keys.所有改键信息.length > 0 || chosenProfile !== undefined)
  const places = isPlaceKnown ? placeOf(device) : undefined
  return { device, places, reportRate, edits: editsSoFar() }
}

type ConfigTarget = ReturnType<typeof configTarget>

/** Why the device can no longer get the configuration, if it can't. */
function obstacleFor(
  store: AppStore,
  { device, places, edits }: ConfigTarget,
  kind?: keyof ReturnType<typeof placeOf>,
) {
  if (!device.isOnline) return refusals.noDevice
  if (store.getCurrentDevice() !== device) return refusals.otherDevice
  // What was set or chosen since would be gone.
  if (!places)
    return device.chosenProfile !== undefined || device.edits.history.isEditedSince(edits) ? refusals.unread : undefined
  return kind && placeOf(device)[kind].at !== places[kind].at ? refusals.otherLayer : undefined
}

const written = { errCode: 0, errMsg: '配置写入成功' }

/** Puts a saved configuration into the record of its device, whole or not at all. The device follows. */
export async function writeConfig(
  store: AppStore,
  id: string,
  target = configTarget(store),
): Promise<Refusal | typeof written> {
  const { device } = target
  const data = (await getItem(id, 'config'))?.data
  const items = await savedConfigsFor(device)
  const obstacle = obstacleFor(store, target)
  if (obstacle) return obstacle
  if (!items) return refusals.noAnswer
  if (items.every(item => item.id !== id)) return refusals.noConfig
  if (!data?.length) return refusals.empty
  const config = decodeBufferToConfig(data)
  // A place for macros holds something else on each device.
  if (!config || config.value?.some(isUntoldMacro)) return refusals.damaged
  const kind = config.fn ? 'fn' : 'profile'
  if (config.fn && !device.deviceType.fnSysLayer?.[device.KB改键设置.当前Fn系统]) return refusals.noFnLayer
  const made = await factoryLayerOf(store, config).catch(logged())
  if (!made) return unfetched()
  // Until a reset device has told its settings, the record has those from before, and would not send them again.
  const isRead = () =>
    device.areKeysOpen && placeOf(device)[kind].isShown && (target.places !== undefined || device.session.isTold())
  await until(() => obstacleFor(store, target, kind) !== undefined || isRead(), PATIENCE)
  const late = obstacleFor(store, target, kind) ?? (isRead() ? undefined : refusals.unread)
  if (late) return late
  const here = configHere(store, config, made)
  if ('errCode' in here) return here
  const misfit = config.fn ? applyFnLayer(device, here) : applyLayer(store, target, here, config.reportRate)
  if (misfit) return misfit
  device.按键修改动作 = { type: config.fn ? 'fn配置修改' : '配置修改', keys: [] }
  return written
}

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

/** Writes a configuration for the page, which knows what keys are called. Success is told once the device has taken it. */
export async function handleWriteConfig(
  store: AppStore,
  id: string,
  target = configTarget(store),
  nameOf = (code: string) => code,
): Promise<void> {
  const result = await asConfigInWork(store, id, () => writeConfig(store, id, target))
  if ('message' in result) tell('error', result.message, result.code ? { name: nameOf(result.code) } : undefined)
}

/** The configuration that is on its way to the current device. */
export function configUnderWay(store: AppStore): string | undefined {
  const { edits } = store.getCurrentDevice()
  const isWaiting = edits.has('配置修改') || edits.has('fn配置修改')
  return store.configInWork && (isWaiting || !store.configInWork.isApplied) ? store.configInWork.id : undefined
}
