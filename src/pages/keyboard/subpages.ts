/*
 * Decides which sub-pages a keyboard offers and what they are called, and prepares the store when
 * one is opened.
 */
import type { TextKey } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { 键 } from '@/store/page-states'
import { reset_键盘状态_UI层 } from '@/store/keys/selection'
import { 同步磁轴设置页面数据 } from '@/store/keys/travel'

export function subpagesOf(store: AppStore): 键[] {
  // The lack of magnetic switches is asked first, so it wins even if magnetism is set as well.
  const { deviceType } = store.getCurrentDevice()
  if (deviceType.other?.noMagneticSwitch) return [键.自定义按键, 键.高级设置_Nomag]
  return deviceType.magnetism ? [键.自定义按键, 键.磁轴设置, 键.高级设置] : [键.自定义按键]
}

/**
 * Two sub-pages, one for each kind of keyboard, that share a title.
 */
export const isAdvancedKeys = (subpage: 键) => subpage === 键.高级设置 || subpage === 键.高级设置_Nomag

export function titleOf(subpage: 键): TextKey {
  if (isAdvancedKeys(subpage)) return '高级设置'
  return subpage === 键.磁轴设置 ? '磁轴设置' : '自定义按键'
}

/** Each sub-page starts with nothing selected; travels are set for several keys at once, remaps for one. */
export function openSubpage(store: AppStore, subpage: 键): void {
  store.current键盘设置页SubpageIndex = subpage
  reset_键盘状态_UI层(store)
  store.isHighlightKeyboard = false
  store.按键选择方式 = subpage === 键.磁轴设置 ? '拖选' : '单选'
  同步磁轴设置页面数据(store)
}
