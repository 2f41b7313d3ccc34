/*
 * Turns light frames, from the editor or given by the caller, into a work with a picture and
 * stores it. The inner step answers with the text of what went wrong, or undefined on success, and
 * the exported one turns that into a message and a boolean. Drawing and storing take time, so the
 * device is noted at the start and compared before anything is stored.
 */
import { setFields } from '@/common/set-fields'
import type { LightFrame } from '@/device/core/device-state-model'
import { logged } from '@/common/logged'
import { isStorageBlocked } from '@/common/storage'
import { stateChanged, tell } from '@/device/core/subjects'
import type { TextKey } from '@/languages/strings'
import type { AppStore } from '../app-store'
import { cloudCompanyId, idToWidthAndHeight } from '../cloud/servers'
import { tellSaved } from '../open-work'
import { layoutOfDevice } from '../keys/device-layout'
import { keepFrames } from '../lights/light-editor'
import { keepsNothing } from '../unkept'
import { buildLightEffectPayload } from './light-payload'
import { pack, toBase64 } from '../packing'
import { saveItemToDb, type WorksItem } from '../works-store'

const kinds = {
  static: {
    picture: 'png',
    screen_type: 'keyboard_light_png',
    noPicture: '生成静态灯效失败',
    success: '保存静态灯效成功',
    failure: '保存静态灯效失败',
  },
  dynamic: {
    picture: 'gif',
    screen_type: 'keyboard_light_gif',
    noPicture: '生成动态灯效失败',
    success: '保存动态灯效成功',
    failure: '保存动态灯效失败',
  },
} as const

type LightKind = keyof typeof kinds

interface SaveOptions {
  /** Frames that aren't those of the editor. */
  frames?: readonly LightFrame[]
  aiGenerated?: boolean
  describe?: string
  /** Keeps the work in the browser, while there are no local services. */
  keep?: (work: WorksItem) => Promise<boolean>
}

/**
 * A static work holds one frame: the first of those given, or else the one selected in the editor.
 * Slicing instead of indexing yields an empty list when there is no such frame, which the caller
 * reports as nothing to save.
 */
function framesToSave(store: AppStore, kind: LightKind, given?: readonly LightFrame[]): readonly LightFrame[] {
  const { totalFrames, currentIndex } = store.state_lightCustomizationPage
  if (kind === 'dynamic') return given ?? totalFrames
  return given ? given.slice(0, 1) : totalFrames.slice(currentIndex, currentIndex + 1)
}

/** The frames with a picture of them on the current keyboard; nothing without one. */
async function packedEffect(store: AppStore, kind: LightKind, frames: readonly LightFrame[], aiGenerated?: boolean) {
  const info = layoutOfDevice(store.getCurrentDevice())
  if (!info) return undefined
  // Loaded only when a picture is needed, which keeps the drawing and GIF code out of the initial
  // load.
  const { framesToImageBuffer } = await import('./light-pictures')
  const picture = await framesToImageBuffer(frames, kinds[kind].picture, info)
  return pack(
    buildLightEffectPayload({ framesJson: JSON.stringify(frames), imageBase64: toBase64(picture), aiGenerated }),
  )
}

async function save(
  store: AppStore,
  title: string,
  kind: LightKind,
  options: SaveOptions,
): Promise<TextKey | undefined> {
  const { id } = store.getCurrentDevice().deviceType
  const deviceKey = store.getCurrentDeviceIdAddr()
  if (!id) return '获取设备ID失败'
  const { work: open, totalFrames } = store.state_lightCustomizationPage
  const frames = framesToSave(store, kind, options.frames)
  if (!frames.length) return '没有帧数据可以保存'
  // An error while drawing ends up as undefined, just like a keyboard without a layout, so both
  // are told as a missing picture.
  const data = await packedEffect(store, kind, frames, options.aiGenerated).catch(console.error)
  if (!data) return kinds[kind].noPicture
  // The picture takes a while, and shows the keyboard that was there.
  if (store.getCurrentDeviceIdAddr() !== deviceKey) return '保存失败'
  const work: WorksItem = {
    id: crypto.randomUUID(),
    title,
    describe: options.describe ?? '',
    screen_type: kinds[kind].screen_type,
    create_at: Date.now(),
    company: cloudCompanyId,
    data,
    ...idToWidthAndHeight(id),
  }
  // With `keep` given, its promise stands on the left of `??`, so the database is not tried even
  // if the work could not be kept. Without it the chain yields undefined and the database is used.
  const isSaved = await (options.keep?.(work).catch(logged(false)) ?? saveItemToDb(work, 'light'))
  if (!isSaved) return options.keep && isStorageBlocked() ? keepsNothing : kinds[kind].failure
  keepFrames(store, frames)
  // A single frame of an animation becomes a work beside it.
  if (!options.frames && frames.length === totalFrames.length) setFields(open, { id: work.id, title })
  return undefined
}

/** Keeps a picture or an animation among the works, and tells its user how that went. */
export async function handleSaveLightEffect(
  store: AppStore,
  title: string,
  kind: LightKind,
  options: SaveOptions = {},
): Promise<boolean> {
  const { work } = store.state_lightCustomizationPage
  // A rejection becomes the usual failure text, so callers get false and need no catch of their
  // own.
  const failure = await save(store, title, kind, options).catch(error => {
    console.error(error)
    return kinds[kind].failure
  })
  if (failure) tell('error', failure)
  else tellSaved(options.frames ? {} : work, kinds[kind].success)
  stateChanged()
  return !failure
}
