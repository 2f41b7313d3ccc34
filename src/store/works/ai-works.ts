import type { LightFrame } from '@/device/core/device-state-model'
import { logged } from '@/common/logged'
import type { AppStore } from '../app-store'
import { idToWidthAndHeight, kindIn } from '../cloud/servers'
import { aiFramesIn, lightPictureIn } from './light-payload'
import { savedLightsFor } from './light-works'
import { openOnce } from '../local-object-db'
import { deleteItem, getItem, isWork, saveItemToDb, worksChanged, type WorksItem } from '../works-store'

/** A saved light effect of the AI service. */
export interface AiWorkEntry extends WorksItem {
  frames: LightFrame[]
  isDynamic: boolean
  thumbnailDataUrl?: string
}

const EFFECTS = 'ai-light-effects'

/** Where effects lie while there are no local services. */
const browserDb = openOnce('works', [EFFECTS])

const worksInBrowser = async () => (await (await browserDb()).getValues(EFFECTS)).filter(isWork)

export async function keepInBrowser(work: WorksItem): Promise<boolean> {
  await (await browserDb()).insert(EFFECTS, work.id, work)
  worksChanged.next('light')
  return true
}

async function deleteFromBrowser({ id }: Pick<WorksItem, 'id'>): Promise<boolean> {
  await (await browserDb()).delete(EFFECTS, id)
  worksChanged.next('light')
  return true
}

/** Nothing for what is no effect of the AI service, and for damaged ones. */
export function decodeAiWorkEntry(work: WorksItem): AiWorkEntry | undefined {
  const { data, screen_type } = work
  const frames = data && aiFramesIn(data)
  if (!frames) return undefined
  const isDynamic = kindIn(screen_type).includes('gif')
  return { ...work, frames, isDynamic, thumbnailDataUrl: lightPictureIn(data, screen_type) }
}

/** The saved effects for the keyboard in view; nothing when they can't be read. */
export async function savedAiEffects(store: AppStore): Promise<AiWorkEntry[] | undefined> {
  const device = store.getCurrentDevice()
  const { width } = idToWidthAndHeight(device.deviceType.id)
  const works = store.isUseIotSDK
    ? await savedLightsFor(device).then(works => works && Promise.all(works.map(({ id }) => getItem(id, 'light'))))
    : await worksInBrowser().then(works => works.filter(work => work.width === width), logged())
  return works?.flatMap(work => (work && decodeAiWorkEntry(work)) || [])
}

export const deleteAiEffect = (store: AppStore, work: Pick<WorksItem, 'id'>): Promise<boolean> =>
  store.isUseIotSDK ? deleteItem(work, 'light') : deleteFromBrowser(work).catch(logged(false))

let isMigrating = false

/**
 * Moves the effects that the browser kept to the local services, once there are any. What fails stays for next time, as
 * do damaged ones.
 */
export async function migrateAiWorksToLightStore(store: AppStore): Promise<void> {
  if (isMigrating || !store.isUseIotSDK) return
  isMigrating = true
  try {
    const works = (await worksInBrowser()).filter(work => decodeAiWorkEntry(work))
    for (const work of works) if (await saveItemToDb(work, 'light')) await deleteFromBrowser(work)
  } catch (error) {
    console.error(error)
  } finally {
    isMigrating = false
  }
}
