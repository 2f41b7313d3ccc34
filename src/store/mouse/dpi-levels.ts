import { setFields } from '@/common/set-fields'
import type { DJ } from '@/device/core/device-state-model'
import type { DpiStage } from '@/device/core/mouse-records'
import { tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { dpiRangeOf, snappedDpi } from './dpi-steps'

const MOST_LEVELS = 8

/** Whether the levels in view are those of the chosen profile. They come with its buttons. */
export function canSetLevels(store: AppStore): boolean {
  const { session, KB改键设置: keys } = store.getCurrentDevice()
  return session.isTold() && keys.所有改键信息.some(({ profile }) => profile === keys.当前按键层)
}

export const isOn = (level?: DpiStage): boolean => Boolean(level?.x)

/** As many levels as the mouse has, whatever it told of them: those that are missing are off. */
export function levelsOf({ deviceType, 鼠标设置: { dpiList: told } }: DJ): DpiStage[] {
  if (!told.length) return []
  const count = deviceType.dpi?.count ?? MOST_LEVELS
  return Array.from({ length: count }, (_, i) => told[i] ?? { x: 0, y: 0, rgb: told[i - told.length]?.rgb ?? 0 })
}

/** The level that is on and comes next on the way from `before` to `index`; at the end of the list, the last one there. */
export function nearestOn(levels: DpiStage[], index: number, before: number): number {
  const on = levels.flatMap((level, i) => (isOn(level) ? [i] : []))
  if (!on.length) return index
  return index < before ? (on.findLast(i => i <= index) ?? on[0]) : (on.find(i => i >= index) ?? on.at(-1)!)
}

const both = (value: number) => ({ x: value, y: value })

/** Switches a level on or off; one has to stay on. Answers whether it did. */
export function switchLevel(device: DJ, index: number, on: boolean): boolean {
  const { 鼠标设置: mouse, deviceType } = device
  const levels = levelsOf(device)
  if (!on && levels.filter(isOn).length <= 1) return false
  const value = on ? deviceType.other?.defaultDPI?.[index] || dpiRangeOf(deviceType).min : 0
  mouse.dpiList = levels.with(index, { ...levels[index], ...both(value) })
  if (on) mouse.currentDpiIndex = index
  else if (mouse.currentDpiIndex === index) mouse.currentDpiIndex = Math.max(mouse.dpiList.findIndex(isOn), 0)
  return true
}

export const tellLastLevel = () => tell('error', '至少需要一个DPI')

export function selectLevel(device: DJ, index: number): void {
  if (isOn(levelsOf(device)[index])) device.鼠标设置.currentDpiIndex = index
  else tell('error', '请开启DPI后设置')
}

/** Changes a level without selecting it. */
function changeLevel({ 鼠标设置: mouse }: DJ, index: number, change: Partial<DpiStage>): void {
  const level = mouse.dpiList[index]
  if (isOn(level)) mouse.dpiList = mouse.dpiList.with(index, { ...level, ...change })
}

/** 0 switches the level off, which may be refused: then the answer is false. */
export function setLevelValue(device: DJ, index: number, value: number): boolean {
  if (!isOn(device.鼠标设置.dpiList[index])) return true
  if (!value) return switchLevel(device, index, false)
  changeLevel(device, index, both(snappedDpi(value, device.deviceType)))
  return true
}

export const setLevelColour = (device: DJ, index: number, rgb: number) => changeLevel(device, index, { rgb })

/** The levels that the model comes with, in the colours that they have. */
export function resetLevels(device: DJ): void {
  const { defaultDPI, defaultCurrentDPI = 0 } = device.deviceType.other ?? {}
  if (!defaultDPI) return
  const dpiList = levelsOf(device).map((level, i) => ({ ...level, ...both(defaultDPI[i] ?? 0) }))
  setFields(device.鼠标设置, { dpiList, currentDpiIndex: defaultCurrentDPI })
}
