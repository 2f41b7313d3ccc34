import type { LightFrame } from '@/device/core/device-state-model'
import { logged } from '@/device/core/logged'
import type { AppStore } from '../app-store'
import { idToWidthAndHeight } from '../cloud/servers'
import { aiEffectIn } from './light-payload'
import { savedLightsFor } from './light-works'
import { LocalObjectDb } from './local-object-db'
import { deleteItem, getItem, saveItemToDb, worksChanged, type WorksItem } from './works-store'

/** A saved light effect of the AI service. */
export interface AiWorkEntry extends WorksItem {
  frames: LightFrame[]
  isDynamic: boolean
  thumbnailDataUrl?: string
}

const EFFECTS = 'ai-light-effects'

let opened: Promise<LocalObjectDb> | undefined

/** Where effects lie while there are no local services. */
function browserDb(): Promise<LocalObjectDb> {
  opened ??= LocalObjectDb.open('works', 1, [EFFECTS])
  // The next one tries again.
  opened.catch(() => (opened = undefined))
  return opened
}

const worksInBrowser = async () => (await (await browserDb()).getValues(EFFECTS)) as WorksItem[]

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
  const effect = work.data && aiEffectIn(work.data)
  if (!effect) return undefined
  const isDynamic = work.screen_type.includes('keyboard_light_gif')
  const thumbnailDataUrl = effect.imageBase64 && `data:image/${isDynamic ? 'gif' : 'png'};base64,${effect.imageBase64}`
  return { ...work, frames: effect.frames, isDynamic, thumbnailDataUrl: thumbnailDataUrl || undefined }
}

/** The saved effects for the keyboard in view; nothing when they can't be read. */
export async function savedAiEffects(store: AppStore): Promise<AiWorkEntry[] | undefined> {
  const device = store.getCurrentDevice()!
  const { width } = idToWidthAndHeight(device.deviceType.id)
  const works = store.isUseIotSDK
    ? await savedLightsFor(device).then(works => works && Promise.all(works.map(({ id }) => getItem(id, 'light'))))
    : await worksInBrowser().then(works => works.filter(work => work.width === width), logged())
  return works?.flatMap(work => (work && decodeAiWorkEntry(work)) || [])
}

export const deleteAiEffect = (store: AppStore, work: Pick<WorksItem, 'id'>): Promise<boolean> =>
  store.isUseIotSDK ? deleteItem(work, 'light') : deleteFromBrowser(work).catch(logged(false))

let isMigrating = false

/** Moves the effects that the browser kept to the local services, once there are any. What fails stays for next time. */
export async function migrateAiWorksToLightStore(store: AppStore): Promise<void> {
  if (isMigrating || !store.isUseIotSDK) return
  isMigrating = true
  try {
    for (const work of await worksInBrowser()) if (await saveItemToDb(work, 'light')) await deleteFromBrowser(work)
  } catch (error) {
    console.error(error)
  } finally {
    isMigrating = false
  }
}
