import { numToUiColor } from '@/device/codec/colours'
import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import type { AppStore } from '@/store/app-store'
import { calibrationOf } from '@/store/calibration'
import { type KeyStatus, markOf } from '@/store/key-status'
import { colors } from '@/templates/tokens'
import { type KeyView, keyViewOf, legendOf } from './key-view'

/** What pictures show of a key that are not about its assignment. */
export interface PlainKeyView {
  status: KeyStatus
  isReachable: boolean
  legend: string
  /** The colour of its legend and outline. */
  contrast: string
  /** What lies over the key's face, from its top down to this share of it. */
  color: string
  opacity: number
  share: number
}

const bare = { isReachable: false, contrast: colors.white, color: 'none', opacity: 1, share: 1 }

const isBright = (color: number) => 0.299 * (color >> 16) + 0.587 * ((color >> 8) & 255) + 0.114 * (color & 255) > 128

/** A key to look at while the keyboard is being worked on. */
export const stillKeyViewOf = (store: AppStore, code: string, entry: LayoutEntry): KeyView => ({
  ...keyViewOf(store, code, entry, 'keyMappings'),
  status: code in store.keyboardState.keys ? 'default' : 'invalid',
  mark: 'default',
  isReachable: false,
})

/** A key among the lights, before any colour is painted on it. */
export const lightKeyViewOf = (store: AppStore, code: string, entry: LayoutEntry): PlainKeyView => ({
  ...bare,
  status: markOf(store, code),
  legend: legendOf(code, entry, store.keyboardLanguage, false),
})

/** A key in the colour that the user has given it. */
export function paintedKeyViewOf(store: AppStore, code: string, entry: LayoutEntry): PlainKeyView {
  const view = lightKeyViewOf(store, code, entry)
  const key = store.keyboardState.keys[code]
  if (!key) return view
  const contrast = isBright(key.keyColor) ? colors.dark : colors.white
  return { ...view, contrast, color: numToUiColor(key.keyColor) }
}

/** A key that fills while it is pressed, and stays full. */
export function calibratedKeyViewOf(store: AppStore, code: string, entry: LayoutEntry): PlainKeyView {
  const { status, legend } = stillKeyViewOf(store, code, entry)
  const share = status === 'default' ? calibrationOf(store, code) : 0
  const isDone = share === 1
  const contrast = isDone ? colors.dark : colors.white
  return { ...bare, status, legend, contrast, color: colors.mint, opacity: isDone ? 0.8 : 0.3, share }
}
