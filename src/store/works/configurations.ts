import type { DJ } from '@/device/core/device-state-model'
import { isDesktopEdition } from '@/common/edition'
import { isSameKey, isUntoldMacro, type KeyConfig, type KeyLayerEntry } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { messageSubject, tell } from '@/device/core/subjects'
import { until } from '@/common/waiting'
import type { TextKey } from '@/languages/strings'
import type { AppStore } from '../app-store'
import { cloudCompanyId, idToWidthAndHeight, kindIn } from '../cloud/servers'
import { keyConfigCacheOf } from '../keys/key-config-cache'
import { comboOf, isAdvanced } from '../keys/magnetic-records'
import { decodeBufferToConfig, encodeAndCompressConfig, type StoredConfig } from './config-payload'
import { getItem, inTurn, listItems, saveItemToDb, type WorksItem } from '../works-store'

/** Mice and keyboards keep their configurations apart, though in one table. */
export const configKindOf = ({ deviceType }: DJ) => (deviceType.type === 'mouse' ? 'config_mouse' : 'config')

/**
 * The saved configurations for devices of this kind, without their payloads; nothing when the local services do not
 * answer. In the web editions a company follows the kind. Desktop editions share one store, and show their own.
 */
export async function savedConfigsFor(device: DJ): Promise<WorksItem[] | undefined> {
  const isOwn = ({ company }: WorksItem) => !isDesktopEdition || company === cloudCompanyId
  const isOfKind = ({ screen_type }: WorksItem) => kindIn(screen_type) === configKindOf(device)
  return (await listItems('config'))?.filter(item => isOwn(item) && isOfKind(item))
}

/** "A" becomes "A(2)" beside another "A". */
function uniqueName(name: string, titles: string[]): string {
  const numbers = titles.map(title => {
    const number = title.startsWith(`${name}(`) ? /^\((\d+)\)$/.exec(title.slice(name.length)) : null
    return title === name ? 1 : Number(number?.[1] ?? 0)
  })
  const taken = Math.max(0, ...numbers)
  return taken ? `${name}(${taken + 1})` : name
}

const PATIENCE = 10_000

/** The device has taken every edit, its layer in use is known, and its report rate. One that has left tells no more. */
const isSettled = ({ isOnline, session, edits, KB改键设置: keys }: DJ) =>
  !edits.holdsChanges &&
  (!isOnline || (session.isTold() && keys.所有改键信息.some(({ profile }) => profile === keys.当前按键层)))

const messages = {
  unusedProfile: '请先切换到此板载配置，再保存',
  unreadLayer: '设备尚未读取完成',
  untoldMacro: '设备上有一个宏的内容未知，请重新设置该宏后再保存',
} as const

/** The travels of a profile, which keyboards tell only while it is in use. */
const travelsOf = ({ deviceType }: DJ, layer: number) =>
  keyConfigCacheOf(deviceType).磁轴.find(({ profile }) => profile === layer)?.modes

/** A saved layer also names what an advanced key came with, where it does that: whoever reads it takes the rest for nothing. */
const withOwnActions = (configs: KeyConfig[], modes: MagnetismMode[] = []): KeyConfig[] => {
  const isSilent = (mode: MagnetismMode) => isAdvanced(mode) && !configs.some(config => isSameKey(config, mode))
  return [...configs, ...modes.filter(isSilent).map(mode => comboOf(mode))]
}

/** What keeps a layer from being saved, as far as that is known before anyone thinks of a name for it. */
export function obstacleToSaving(store: AppStore, fn: boolean, layer: number): TextKey | undefined {
  const device = store.getCurrentDevice()
  if (fn || !device.deviceType.magnetism || layer === store.板载) return undefined
  return travelsOf(device, layer) ? undefined : messages.unusedProfile
}

/** Each profile of a mouse has its own. */
function reportRateOn({ deviceType, KB改键设置: keys, 其他设置: { reportRate } }: DJ, layer: KeyLayerEntry): number {
  const isElsewhere = deviceType.type === 'mouse' && layer.profile !== keys.当前按键层
  return (isElsewhere ? layer.reportRate : undefined) ?? reportRate
}

/** What the device holds on a layer, the last edits among it. A text says why that can't be told in full. */
export async function configOfLayer(
  store: AppStore,
  device: DJ,
  fn: boolean,
  layer: number,
): Promise<StoredConfig | TextKey | undefined> {
  // Of one that left before it told all, only an earlier visit is remembered, which may be out of date.
  if (!(await until(() => isSettled(device), PATIENCE)) || !device.session.isTold()) return undefined
  const { id, company, displayName, name, magnetism } = device.deviceType
  const cache = keyConfigCacheOf(device.deviceType)
  const layers = (fn ? cache.fnConfigs : cache.configs)
    .filter(entry => entry.profile === layer)
    .toSorted((a, b) => a.sonProfile - b.sonProfile)
  const shown = layers.find(entry => (fn ? entry.fnSys === device.KB改键设置.当前Fn系统 : entry.sonProfile === 0))
  const magnetismModes = fn ? undefined : travelsOf(device, layer)
  const user = store.currentUser
  if (magnetism && !fn && !magnetismModes) return messages.unusedProfile
  if (!shown) return messages.unreadLayer
  if (shown.configs.some(isUntoldMacro)) return messages.untoldMacro
  return structuredClone({
    localId: crypto.randomUUID(),
    name: '',
    value: shown.configs,
    configValuesForAllSonProfiles: layers.map(({ configs }) => withOwnActions(configs, magnetismModes)),
    reportRate: reportRateOn(device, shown),
    magnetismModes,
    fn,
    fnSys: shown.fnSys,
    deviceType: { company, id, displayName, name },
    user: user && { id: user.id, name: user.name },
    isShared: false,
  })
}

export async function saveConfig(
  store: AppStore,
  config: StoredConfig,
  describe = '',
  device = store.getCurrentDevice(),
): Promise<boolean> {
  if (!device.deviceType.id) return false
  const work = {
    id: config.localId,
    title: config.name,
    describe,
    screen_type: configKindOf(device),
    create_at: Date.now(),
    company: cloudCompanyId,
    data: encodeAndCompressConfig(config),
    ...idToWidthAndHeight(device.deviceType.id),
  }
  return saveItemToDb(work, 'config')
}

/** Saves a layer of the current device under a name of its own, and tells the user whether that went well. */
export async function handleSaveConfig(store: AppStore, name: string, isFn: boolean, describe = ''): Promise<void> {
  const device = store.getCurrentDevice()
  const layer = store.layerToShare ?? (isFn ? store.板载_fn层 : store.板载)
  store.layerToShare = undefined
  const reading = configOfLayer(store, device, isFn, layer)
  // Reading may take seconds, in which its user finds no new configuration.
  if (!isSettled(device)) messageSubject.next({ type: 'info', message: '正在保存', options: { until: reading } })
  const config = await reading
  if (typeof config !== 'object') return tell('error', config ?? '保存失败')
  const isSaved = await inTurn(async () => {
    const titles = ((await savedConfigsFor(device)) ?? []).map(({ title }) => title)
    config.name = uniqueName(name, titles)
    return saveConfig(store, config, describe, device)
  })
  if (!isSaved) return tell('error', '保存失败')
  store.localConfigId = config.localId
  tell('success', '保存配置成功')
}

export async function getIotDbConfigById(id: string) {
  const data = (await getItem(id, 'config'))?.data
  return data && decodeBufferToConfig(data)
}
