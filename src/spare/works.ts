/*
 * Finds configurations that others shared and brings them into the user's own store. The caller's
 * kind selects the list request, an md5 leads to the decoded configuration, and saving it makes a
 * local copy. Two small lookups besides deal with a light effect's payload and with the works of a
 * stored macro.
 */
import type { AppStore } from '@/store/app-store'
import { cloudCompanyId } from '@/store/cloud/servers'
import {
  downloadImageBymd5,
  getList,
  getUserBitImageList,
  getUserLikes,
  shareRequest,
  type SharedItem,
  type ShareQuery,
} from '@/store/cloud/share-client'
import { decodeBufferToConfig, type StoredConfig } from '@/store/works/config-payload'
import { saveConfig } from '@/store/works/configurations'
import { parseLightEffectPayload, textIn } from '@/store/works/light-payload'
import { workIdsOf } from '@/store/macros/macro-works'
import { getAllItems } from '@/store/works-store'

/** A shared work, without its payload. */
export const getImageByMd5 = (company: string, md5: string) =>
  shareRequest<SharedItem>('/get_image_by_md5', { md5, company })

const lists = {
  // The order stands after the spread, so it wins over the query's own `order_by_date`.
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
  // Without a payload nothing is decoded, and the caller gets the empty result.
  return payload && decodeBufferToConfig(payload.data)
}

/** Takes a configuration that somebody shared among the user's own. */
export async function downloadSharedConfig_web(store: AppStore, config: StoredConfig): Promise<boolean> {
  const user = store.currentUser && { id: store.currentUser.id, name: store.currentUser.name }
  // These fields come after the spread: the copy gets an id of its own, and the sharer's `user`
  // gives way even when nobody is signed in and the new one is undefined.
  return saveConfig(store, { ...config, localId: crypto.randomUUID(), user })
}

export const isAiGeneratedLightEffect = (data: Uint8Array) => parseLightEffectPayload(textIn(data)).isAiGenerated

/**
 * The last id wins; without macros or works the answer is undefined.
 */
export const getIotDbMacroIdByLocalStorageMacroId = async (id: string): Promise<string | undefined> =>
  workIdsOf((await getAllItems('macro')) ?? [], id).at(-1)
