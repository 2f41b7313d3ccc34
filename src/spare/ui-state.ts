import { setFields } from '@/common/set-fields'
import { getSupportDevById } from '@/device/catalog/device-catalog'
import { getLocalStorage, removeLocalStorage, setLocalStorage } from '@/common/storage'
import { fullSizeKeyLayout, getDeviceLayout, type KeyPosition } from './key-positions'
import type { AppStore } from '@/store/app-store'
import { createState_灯效编辑 } from './light-frame-editor'
import { type ColourRole, type Theme, themePalettes } from './theme-palettes'

/** What belongs to the user interface rather than to a device. */
export const createUiState = () => ({
  主题: 'light' as Theme,
  CustomBackgroundImage: undefined as string | undefined,
  CustomBackgroundColor: undefined as string | undefined,
  CustomBackgroundBlur: 0,
  /** The language of the pages that keep one of their own. */
  LanguageCode: 'cn',
  pageIndex: 0,
  /** Where the keys of the current keyboard stand, as the key grids draw them. */
  currentDeviceLayout: fullSizeKeyLayout,
  state_灯效编辑: createState_灯效编辑(),
})

type UiState = ReturnType<typeof createUiState>

export const uiState = createUiState()

const LANGUAGE = 'bellquistLanguageCode'

export const getThemeColor = (ui: UiState, role: ColourRole) => themePalettes[ui.主题][role]

export function 切换主题(ui: UiState): void {
  ui.主题 = ui.主题 === 'light' ? 'dark' : 'light'
}

/** Brings back the background that the user chose on an earlier visit. */
export function loadCustomBackground(ui: UiState): void {
  ui.CustomBackgroundImage = getLocalStorage('CustomBackgroundImage') || ui.CustomBackgroundImage
  ui.CustomBackgroundColor = getLocalStorage('CustomBackgroundColor') || ui.CustomBackgroundColor
  ui.CustomBackgroundBlur = parseInt(getLocalStorage('CustomBackgroundBlur') ?? '', 10) || ui.CustomBackgroundBlur
}

interface Background {
  CustomBackgroundImage: string
  CustomBackgroundColor: string
  CustomBackgroundBlur: number
}

/** False when the choice will not outlast this visit: large pictures may not fit into the browser's storage. */
export function selectCustomBackground(ui: UiState, background: Partial<Background>): boolean {
  setFields(ui, background)
  return Object.entries(background).every(([key, value]) => setLocalStorage(key, `${value}`))
}

export function ResetCustomBackground(ui: UiState): void {
  const none = { CustomBackgroundImage: undefined, CustomBackgroundColor: undefined, CustomBackgroundBlur: 0 }
  setFields(ui, none)
  for (const key of Object.keys(none)) removeLocalStorage(key)
}

export function SelectLanguage(ui: UiState, code: string): void {
  ui.LanguageCode = code
  setLocalStorage(LANGUAGE, code)
}

export function getLanguage(ui: UiState): string {
  ui.LanguageCode = getLocalStorage(LANGUAGE) ?? ui.LanguageCode
  return ui.LanguageCode
}

export function 同步CurrentDeviceLayout(ui: UiState, store: AppStore): readonly KeyPosition[] {
  const entry = getSupportDevById(store.getCurrentDevice().deviceType.id ?? 0)
  ui.currentDeviceLayout = entry?.type === 'keyboard' ? getDeviceLayout(entry.keyLayout) : fullSizeKeyLayout
  return ui.currentDeviceLayout
}
