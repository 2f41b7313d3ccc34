import { deepCopy, deepEqual } from '@/common/deep-equal'
import { setFields } from '@/common/set-fields'
import type { KeyboardLanguage } from '@/device/core/catalog-types'
import type { DJ } from '@/device/core/device-state-model'
import { isBackslash } from '@/keys/layout/grid-key'
import {
  createState_高级键_SnapKey,
  createState_高级键_切换开关,
  createState_高级键_动态键程,
  createState_高级键_按住单击,
} from './keys/advanced-key-states'
import type { AppStore } from './app-store'
import { layoutOfDevice } from './keys/device-layout'
import { isLayerRead } from './keys/key-layers'
import type { MacroRecord } from './macros/macro-events'
import { createState_鼠标改键 } from './mouse/mouse-remap-state'
import { createState_CommunitySharingPage, HomePage, 键 } from './page-states'
import { prepareKeyMarks, 取消选择 } from './keys/selection'
import { createState_行程设置 } from './keys/travel-state'

/**
 * What the pages keep of the device in view: its selected keys, what was picked for them, the values shown. Whatever
 * stands here starts afresh with another device, and after a factory reset, and is there again for one that comes back, without
 * any more lines of code. A feature adds one object, made in a small file of its own such as `travel-state`.
 */
export class DevicePageState {
  当前选中按键_单键: string | null = null
  当前选中按键_多键: string[] = []
  改键_显示高亮 = false
  isHighlightKeyCells = false
  isHighlightKeyboard = false
  改键_组合键列表_全局: string[] = []
  改键_选中的特殊按键: string | null = null
  改键_选中的鼠标按键: number | null = null
  /** The macro that the remap panel puts on a key. */
  currentSelectedMacro_键盘设置_宏设置?: MacroRecord = undefined
  /** What the selected key or button does, and the picks that say so: see `beginPicks`. */
  shownPicks?: { of: unknown; picks: unknown } = undefined
  /** The tabs that are open in places without a field of their own: see `useOpenTab`. */
  openTabs: Record<string, number | string> = {}
  轴体设置_当前选中轴体?: string = undefined
  /**
   * The light editor has asked for a picture. One that comes after something else was opened there, or after another
   * keyboard was in view, would replace what its user sees.
   */
  awaitsReadLayer = false
  isAiEffectPanelOpen = false
  /** Keys that were pressed to the end since the user began to calibrate. */
  calibratedKeyCodeSet = new Set<string>()
  /** The saved configuration that was applied last, or is still being looked at. */
  configInWork?: { id: string; isApplied: boolean } = undefined
  state_行程设置
  state_鼠标改键 = createState_鼠标改键()
  state_高级键_动态键程 = createState_高级键_动态键程()
  state_高级键_按住单击 = createState_高级键_按住单击()
  state_高级键_切换开关 = createState_高级键_切换开关()
  state_高级键_SnapKey = createState_高级键_SnapKey()

  constructor(device?: DJ) {
    this.state_行程设置 = createState_行程设置(device)
  }
}

export function resetAllPageState(store: AppStore): void {
  取消选择(store)
  setFields(store, new DevicePageState(store.getCurrentDevice()))
}

/** The page that is open, and its tabs. */
const placesIn = (store: AppStore): Partial<AppStore> => ({
  currentHomePageIndex: store.currentHomePageIndex,
  current键盘设置页SubpageIndex: store.current键盘设置页SubpageIndex,
  current灯光设置页SubpageIndex: store.current灯光设置页SubpageIndex,
  isFnLayer: store.isFnLayer,
  openTabs: store.openTabs,
  state_communitySharingPage: {
    ...createState_CommunitySharingPage(),
    filter: store.state_communitySharingPage.filter,
    isAnimated: store.state_communitySharingPage.isAnimated,
  },
  state_鼠标改键: { ...createState_鼠标改键(), 当前选择鼠标功能: store.state_鼠标改键.当前选择鼠标功能 },
})

/**
 * What its user has begun there: all that another device starts afresh, but for travels, which the page takes from the device,
 * and for jobs that end with the connection.
 */
function workIn(store: AppStore): Partial<AppStore> {
  const { state_行程设置, awaitsReadLayer, calibratedKeyCodeSet, configInWork, ...begun } = new DevicePageState()
  const kept = Object.keys(begun).map(name => [name, store[name as keyof typeof begun]])
  return { ...Object.fromEntries(kept), 按键选择方式: store.按键选择方式 }
}

/** How the pages of a device stood when it went out of view. */
export interface LeftPages {
  /** The session key of the device. */
  key: string
  places: Partial<AppStore>
  work: Partial<AppStore>
  markedKeys: string[]
}

/** Keeps the pages of a device that goes out of view. */
export function keepPages(store: AppStore, key: string): void {
  const device = store.deviceDic[key]
  if (!device) return
  const marks = Object.entries(store.keyboardState.keys)
  const markedKeys = marks.flatMap(([code, { isSelected }]) => (isSelected ? code : []))
  store.leftPages.set(device.deviceType.id, deepCopy({ key, places: placesIn(store), work: workIn(store), markedKeys }))
}

/** Opens the page and the tabs that a device was left on. */
export function resumePages(store: AppStore): void {
  if (store.resumed) setFields(store, deepCopy(store.resumed.places))
}

/**
 * One of the model that is reached in another way is most likely the same: its battery was low, and its cable is plugged in,
 * or out again.
 */
function isSameDevice(store: AppStore, key: string): boolean {
  const { [key]: former } = store.deviceDic
  const isOtherWay = former !== undefined && former.deviceType.connect !== store.getCurrentDevice().deviceType.connect
  return key === store.getCurrentDeviceIdAddr() || isOtherWay
}

/**
 * Puts back what was begun with the device, once it was read: no key can be selected before. Whoever has gone to another page
 * by then, or has selected a button of a mouse, goes on with that. Where only the model is known to be the same, all begins anew.
 */
export function resumeWork(store: AppStore): void {
  const { resumed } = store
  if (!resumed || !isLayerRead(store)) return
  store.resumed = undefined
  const isElsewhere = !deepEqual(resumed.places, placesIn(store)) || store.state_鼠标改键.当前选择的鼠标按键 !== null
  if (isElsewhere || !isSameDevice(store, resumed.key)) return
  setFields(store, deepCopy(resumed.work))
  for (const [code, key] of Object.entries(store.keyboardState.keys)) key.isSelected = resumed.markedKeys.includes(code)
}

/** A keyboard without a language of its own reads as an English one, which has other signs with a key beside Enter. */
function languageOf(device: DJ): KeyboardLanguage {
  const { keyboardLanguageType } = device.deviceType.other ?? {}
  if (keyboardLanguageType) return keyboardLanguageType
  const keys = Object.entries(layoutOfDevice(device)?.layout ?? {})
  return keys.some(([code, { displayText }]) => isBackslash(code) && displayText) ? 'englishISO' : 'english'
}

/**
 * Lets the pages begin anew for another device in view: in its own language, on the first page. One that was there before
 * finds them as it left them; where only its model is known, the page and its tabs. Keyboards that follow the music go on
 * with it, unless their user has chosen the device.
 */
export function beginPages(store: AppStore, isChosen: boolean): void {
  const device = store.getCurrentDevice()
  const followsMusic = !isChosen && store.currentHomePageIndex === HomePage.灯光协同页
  store.keyboardLanguage = languageOf(device)
  store.currentHomePageIndex = followsMusic ? HomePage.灯光协同页 : HomePage.键盘设置页
  store.current键盘设置页SubpageIndex = 键.自定义按键
  store.isFnLayer = false
  resetAllPageState(store)
  prepareKeyMarks(store)
  store.resumed = followsMusic ? undefined : store.leftPages.get(device.deviceType.id)
  resumePages(store)
}
