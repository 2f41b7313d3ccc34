import { getAllValuesFromDb, insertDb } from '@/services/key-value-db'
import type { DJ } from '@/device/core/device-state-model'
import type { AppStore } from '../app-store'
import type { CloudResult } from '../cloud/cloud-request'
import { cloudCompanyId, idToWidthAndHeight, screenTypeForShare } from '../cloud/servers'
import {
  downloadImageBymd5,
  getList,
  getUserBitImageList,
  getUserLikes,
  shareBitImage,
  type ShareQuery,
} from '../cloud/share-client'
import { decodeBufferToConfig, type StoredConfig } from './config-payload'
import { configKindOf, encodeAndCompressConfig } from './configurations'
import { inTurn } from './works-store'

const lists = {
  hot: (query: ShareQuery) => getList({ ...query, order_by_date: false }),
  new: (query: ShareQuery) => getList({ ...query, order_by_date: true }),
  like: getUserLikes,
  arts: getUserBitImageList,
}

/** The first configurations that others shared, or those that the user likes or shared. */
export const getSharedConfigs = (company: string, kind: keyof typeof lists) =>
  lists[kind]({
    company: cloudCompanyId,
    page: 1,
    per_page: 10,
    screen_type: `config:${company}`,
    order_by_date: kind === 'new',
  })

export async function decodeData(md5: string) {
  const payload = await downloadImageBymd5(md5)
  return payload && decodeBufferToConfig(payload.data)
}

const LIST = 'config'

/** False when the local services do not answer: a list that was not read must not be written anew. */
const changeKept = (change: (kept: StoredConfig[]) => StoredConfig[]): Promise<boolean> =>
  inTurn(async () => {
    const values = await getAllValuesFromDb('config_new')
    return values !== undefined && insertDb('config_new', LIST, change(values.find(Array.isArray) ?? []))
  })

/** The web editions keep the shared configurations that a user takes over in a list of their own. */
export async function downloadSharedConfig_web(store: AppStore, config: StoredConfig): Promise<boolean> {
  const user = store.currentUser && { id: store.currentUser.id, name: store.currentUser.name }
  const own = { ...config, localId: crypto.randomUUID(), user }
  return changeKept(kept => [...kept, own])
}

/** Of the user others learn no more than the name. */
export async function shareConfig(
  device: DJ,
  config: StoredConfig,
  company: string,
  description: string,
): Promise<CloudResult<unknown>> {
  const shared = { ...config, user: config.user && { id: config.user.id, name: config.user.name } }
  const result = await shareBitImage({
    title: config.name,
    description,
    screenType: screenTypeForShare(configKindOf(device), company),
    data: encodeAndCompressConfig(shared),
    ...idToWidthAndHeight(device.deviceType.id),
  })
  if (result.errCode) return result
  await changeKept(kept => kept.map(other => (other.localId === config.localId ? { ...other, ...shared } : other)))
  return result
}
