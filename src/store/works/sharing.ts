import type { DJ } from '@/device/core/device-state-model'
import { tell } from '@/device/core/subjects'
import type { ShownText, TextKey } from '@/languages/strings'
import type { AppStore } from '../app-store'
import { type CloudResult, outOfOrder, unreachable } from '../cloud/cloud-request'
import { idToWidthAndHeight, screenTypeForShare } from '../cloud/servers'
import { deleteBitImage, reportBitImage, shareBitImage } from '../cloud/share-client'
import { removeRows, sharedRowOf } from '../cloud/shared-payloads'
import { asking, once } from '../cloud/waiting'
import {
  checkIsSharedMacroLengthFull,
  type MacroRecord,
  uiMacroEventListToMacroList,
  uiMacroTypeToMacroType,
} from '../macros/macro-events'
import { encodeAndCompressConfig, type StoredConfig } from './config-payload'
import { configKindOf, configOfLayer, getIotDbConfigById } from './configurations'
import type { SharedMacro } from '../macros/macro-payload'
import { pack, safeInflateRaw } from '../packing'
import { getItem, saveItemToDb } from '../works-store'

/** The server may have shared the work all the same: only its answer is missing. */
const isUnanswered = (code: number | undefined, errMsg: ShownText) =>
  code === undefined && [unreachable, outOfOrder].includes(errMsg)

function refusalOf({ code, errMsg }: { code?: number; errMsg: ShownText }, alreadyShared: TextKey): ShownText {
  if (isUnanswered(code, errMsg)) return '没有收到服务器的答复，作品可能已经分享。请查看“我的分享”'
  if (code === 1) return '登录状态已过期，请重新登录'
  return code === 2 ? alreadyShared : errMsg || '分享失败'
}

/** Shares a work of the signed-in user. Tells how that went, and answers whether it went well. */
async function share(
  store: AppStore,
  alreadyShared: TextKey,
  request: () => Promise<CloudResult<unknown> | undefined>,
): Promise<boolean> {
  if (!store.currentUser) {
    tell('error', '请先登录')
    return false
  }
  const result = await asking(store, request)
  if (!result) return false
  if (result.errCode) tell('error', refusalOf(result, alreadyShared))
  else tell('success', '分享成功')
  return result.errCode === 0
}

const companyOf = (store: AppStore) => store.companyConfig.company

export async function handleShareMacro(
  store: AppStore,
  { id, name, event, type, loopTime }: MacroRecord,
  description: string,
): Promise<boolean> {
  const macro = uiMacroEventListToMacroList(event)
  if (checkIsSharedMacroLengthFull(macro)) {
    tell('error', '宏已录满')
    return false
  }
  const value = { macro, macroType: uiMacroTypeToMacroType(type), repeatCount: loopTime }
  const shared: SharedMacro = { localId: id, name, value }
  const work = {
    title: name,
    description,
    screenType: screenTypeForShare('macro', companyOf(store)),
    data: pack(JSON.stringify(shared)),
    ...idToWidthAndHeight(store.getCurrentDevice().deviceType.id),
  }
  return share(store, '宏已被分享过', () => shareBitImage(work))
}

/** Of the user others learn no more than the name. */
function shareConfig(
  device: DJ,
  config: StoredConfig,
  company: string,
  description: string,
): Promise<CloudResult<unknown>> {
  const shared = { ...config, user: config.user && { id: config.user.id, name: config.user.name } }
  return shareBitImage({
    title: config.name,
    description,
    screenType: screenTypeForShare(configKindOf(device), company),
    data: encodeAndCompressConfig(shared),
    ...idToWidthAndHeight(device.deviceType.id),
  })
}

/** Shares a saved configuration, or the layer in use when there is no id. */
export async function handleShareConfig(
  store: AppStore,
  name: string,
  description: string,
  savedConfigId: string,
): Promise<boolean> {
  const request = async (): Promise<CloudResult<unknown> | undefined> => {
    const device = store.getCurrentDevice()
    if (!device.deviceType.id) return undefined
    const source = savedConfigId
      ? await getIotDbConfigById(savedConfigId)
      : await configOfLayer(store, device, false, store.板载)
    if (typeof source === 'string') return { errCode: -1, errMsg: source }
    if (!source?.value) return { errCode: -1, errMsg: '分享失败' }
    const config: StoredConfig = {
      localId: crypto.randomUUID(),
      value: source.value,
      configValuesForAllSonProfiles: [],
      reportRate: device.其他设置.reportRate,
      fn: false,
      ...source,
      name,
      user: store.currentUser,
      isShared: true,
    }
    return shareConfig(device, config, companyOf(store), description)
  }
  return share(store, '配置已存在', request)
}

/** What others see of a work, where that is not what it is called here. */
interface SharedAs {
  name?: string
  description?: string
}

/** Shares a saved picture or light effect. Its own name stays, whatever it is shared as; the description is kept. */
export async function handleShareLocalImageLikeItem(
  store: AppStore,
  id: string,
  { name, description }: SharedAs = {},
): Promise<boolean> {
  const request = async (): Promise<CloudResult<unknown> | undefined> => {
    const picture = await getItem(id, 'screen')
    const work = picture ?? (await getItem(id, 'light'))
    if (!work) return { errCode: -1, errMsg: '找不到对应的屏幕图片' }
    const data = work.data && safeInflateRaw(work.data)
    if (!data) return { errCode: -1, errMsg: '作品已损坏' }
    const { title, describe, screen_type, width, height } = work
    if (description !== undefined) await saveItemToDb({ ...work, describe: description }, picture ? 'screen' : 'light')
    return shareBitImage({
      title: name ?? title,
      description: description ?? describe,
      screenType: screenTypeForShare(screen_type, companyOf(store)),
      data: pack(data),
      ...(picture ? { width, height } : idToWidthAndHeight(store.getCurrentDevice().deviceType.id)),
    })
  }
  return share(store, '内容已存在', request)
}

/** Takes back what the user has shared. */
export const handleDeleteMyShareItem = (store: AppStore, id: number | string): Promise<void> =>
  once(`delete ${id}`, () => takeBack(store, id))

async function takeBack(store: AppStore, id: number | string): Promise<void> {
  const page = store.state_communitySharingPage
  const isAsked = ({ image }: (typeof page.sharedDataList)[number]) => image.bit_image.id === Number(id)
  const item = page.sharedDataList.find(isAsked)?.image.bit_image
  if (!item) return tell('error', '删除失败')
  const result = await asking(store, () => deleteBitImage(item.company, item.id))
  if (result.errCode) {
    // It may be gone all the same.
    page.reloads++
    return tell('error', result.errMsg || '删除失败')
  }
  removeRows(store, isAsked)
  tell('success', '删除成功')
}

/** Opens the dialog in which the user says what is wrong with a work in the community's list. */
export function askForReport(store: AppStore, md5: string): void {
  if (!store.currentUser) return tell('info', '请先登录')
  const row = sharedRowOf(store, md5)
  if (!row) return tell('error', '没有找到图片')
  store.state_communitySharingPage.reportItemId = row.image.bit_image.id
}

/** Reports the work that the dialog is open for. While the server has not taken it, the text stays. */
export async function reportSharedWork(store: AppStore, reason: string, description: string): Promise<boolean> {
  const page = store.state_communitySharingPage
  const id = page.reportItemId
  if (id === undefined) return false
  const result = await asking(store, () => reportBitImage(id, reason, description))
  if (result.errCode) {
    tell('error', result.errMsg ? ['举报失败', '：', result.errMsg] : '举报失败')
    // Who was signed out finds the way back in behind the dialog.
    if (!store.currentUser) page.reportItemId = undefined
    return false
  }
  // By now it may be open for another.
  if (page.reportItemId === id) page.reportItemId = undefined
  tell('success', '举报成功')
  return true
}
