import { clamp } from '@/common/clamp'
import { setFields } from '@/common/set-fields'
import { supportsTopDeadZone } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import type { MagneticKeySetting, TravelRecord } from '@/device/core/magnetic-types'
import type { AppStore } from '../app-store'
import { add磁轴, defaultSetting, magneticSettingOf } from './key-layers'
import { hasPresetTravels, settingAtWork } from './preset-travels'
import { selectedKeys } from './selection'
import { createState_行程设置, DEFAULT_PRESS, DEFAULT_SENSITIVITY, fullTravelOf, travelRangesOf } from './travel-state'

const decimalsOf = (step: number) => `${step}`.split('.')[1]?.length ?? 0

/** How far the travels of the current device may go. */
export const travelRanges = (store: AppStore) => travelRangesOf(store.getCurrentDevice())

/** Decimals of travel values on the current device. */
export const travelPrecision = (store: AppStore) => decimalsOf(travelRanges(store).travel.step)

/** The nearest travel that the current device tells apart. */
export function roundTravel(store: AppStore, value: number): number {
  const { step } = travelRanges(store).travel
  return Number((Math.round(value / step) * step).toFixed(decimalsOf(step)))
}

/** Full travel of the selected key in millimetres. */
export function 选中按键行程最大值(store: AppStore): number {
  const device = store.getCurrentDevice()
  return fullTravelOf(device, magneticSettingOf(device, store.当前选中按键_单键 ?? '')?.轴体)
}

/** Changes the settings of every selected key and asks for one write of them all. */
export function editSelected(store: AppStore, edit: (setting: MagneticKeySetting, device: DJ) => void): void {
  const device = store.getCurrentDevice()
  const keys = selectedKeys(store)
  device.edits.asOne(() => {
    for (const key of keys) {
      const setting = magneticSettingOf(device, key)
      if (setting) edit(setting, device)
    }
    device.按键修改动作 = { type: '磁轴修改', keys }
  })
}

/** Sets one travel value of the plain keys. Advanced keys that are selected alone become plain ones that have it. */
function setTravel(store: AppStore, change: Partial<TravelRecord>, replacement: Partial<TravelRecord> = {}): void {
  const makesPlain = getIsTravelAndDeadZoneDisabled(store)
  editSelected(store, (setting, device) => {
    if (setting.行程设置.type === '行程设置') setFields(setting.行程设置, change)
    else if (makesPlain)
      add磁轴(store, { ...defaultSetting(device, setting.按键, { ...replacement, ...change }), 轴体: setting.轴体 })
  })
}

function deadZoneWithin(store: AppStore, value: number): number {
  const { min, max } = travelRanges(store).deadZone
  return roundTravel(store, clamp(roundTravel(store, value), min, max))
}

export function 设置死区(store: AppStore, value: number): void {
  if (!Number.isFinite(value)) return
  setTravel(store, { 死区: deadZoneWithin(store, value) })
  showSelectedTravel(store)
}

export function 设置顶部死区(store: AppStore, value: number): void {
  if (!Number.isFinite(value)) return
  setTravel(store, { 顶部死区: deadZoneWithin(store, value) })
  showSelectedTravel(store)
}

/** Sets both dead zones. A key whose travel would end in the new bottom dead zone stops at its edge, or at the top. */
export function 保存死区设置(store: AppStore, bottom: number, top: number): void {
  store.getCurrentDevice().edits.asOne(() => {
    设置死区(store, bottom)
    if (isSupportTopDeadZone(store)) 设置顶部死区(store, top)
    const { min, max } = travelRanges(store).travel
    editSelected(store, ({ 行程设置: travel }) => {
      if (travel.type !== '行程设置') return
      const lowest = Math.max(min, roundTravel(store, max - travel.死区))
      travel.行程按下 = Math.min(travel.行程按下, lowest)
      travel.行程抬起 = Math.min(travel.行程抬起, lowest)
    })
    showSelectedTravel(store)
  })
}

export function 设置按下(store: AppStore, value: number): void {
  if (!Number.isFinite(value)) return
  const { min, max } = travelRanges(store).travel
  setTravel(store, { 行程按下: roundTravel(store, clamp(value, min, max)) })
}

export function 设置抬起(store: AppStore, value: number): void {
  if (!Number.isFinite(value)) return
  const highest = Math.max(0.1, 选中按键行程最大值(store) - store.state_行程设置.死区)
  setTravel(store, { 行程抬起: roundTravel(store, clamp(value, 0.1, highest)) }, { 行程按下: DEFAULT_PRESS })
}

/** Advanced keys can have it too. */
export function 设置RT(store: AppStore, on: boolean): void {
  const { RT按下_当前值, RT抬起_当前值 } = store.state_行程设置
  editSelected(store, setting => {
    setting.RT = on
    if (on) setFields(setting, { rt按下: RT按下_当前值, rt抬起: RT抬起_当前值 })
  })
}

/** Keys that never used rapid trigger carry 0, at which they would never rest: they take the page's other distance too. */
function setSensitivity(store: AppStore, change: { rt按下: number } | { rt抬起: number }): void {
  const { RT按下_当前值, RT抬起_当前值 } = store.state_行程设置
  editSelected(store, setting => {
    const rt按下 = setting.rt按下 || RT按下_当前值
    const rt抬起 = setting.rt抬起 || RT抬起_当前值
    setFields(setting, { RT: true, rt按下, rt抬起 }, change)
  })
}

export function 设置rt按下(store: AppStore, value: number): void {
  if (Number.isFinite(value)) setSensitivity(store, { rt按下: roundTravel(store, value) })
}

export function 设置rt抬起(store: AppStore, value: number): void {
  if (Number.isFinite(value)) setSensitivity(store, { rt抬起: roundTravel(store, value) })
}

/**
 * Puts travels that come from another keyboard, perhaps one with other switches, where a key's own sliders end. Distances of 0
 * are those of keys that never used rapid trigger.
 */
export function fitTravels(store: AppStore, device: DJ, setting: MagneticKeySetting): MagneticKeySetting {
  const { 行程设置: stroke, RT, rt按下, rt抬起 } = setting
  const ranges = travelRangesOf(device, setting.轴体)
  const fit = (value: number, min: number, max: number) =>
    value < min || value > max ? roundTravel(store, clamp(value, min, Math.max(min, max))) : value
  const ofDeadZone = (value: number) => fit(value, ranges.deadZone.min, ranges.deadZone.max)
  const ofStroke = (value: number, 死区 = 0) => fit(value, ranges.travel.min, ranges.travel.max - 死区)
  const ofRapidTrigger = (value: number) =>
    value || RT ? fit(value, ranges.sensitivity.min, ranges.sensitivity.max) : value
  const fitted = { ...setting, rt按下: ofRapidTrigger(rt按下), rt抬起: ofRapidTrigger(rt抬起) }
  // Its page shows it in full, however coarse the keyboard is.
  if (stroke.type === 'DKS')
    return { ...fitted, 行程设置: { ...stroke, 触发点行程: roundTravel(store, ofStroke(stroke.触发点行程)) } }
  if (stroke.type !== '行程设置') return fitted
  const 死区 = ofDeadZone(stroke.死区)
  return {
    ...fitted,
    行程设置: {
      ...stroke,
      死区,
      顶部死区: ofDeadZone(stroke.顶部死区),
      行程按下: ofStroke(stroke.行程按下, 死区),
      行程抬起: ofStroke(stroke.行程抬起, 死区),
    },
  }
}

/** Shows a key's travels on the travel page. */
export function 同步选中按键行程设置(store: AppStore, code: string): void {
  const setting = settingAtWork(store.getCurrentDevice(), code)
  if (!setting) return
  // Finer than any keyboard, since this one may still have to tell its unit.
  const differ = (a: number, b: number) => a.toFixed(4) !== b.toFixed(4)
  const page = store.state_行程设置
  setFields(page, {
    RT开启: setting.RT,
    RT按下_当前值: setting.rt按下 || DEFAULT_SENSITIVITY,
    RT抬起_当前值: setting.rt抬起 || DEFAULT_SENSITIVITY,
    is单独设置按下抬起行程_RT: differ(setting.rt按下, setting.rt抬起),
  })
  // Rapid trigger is all that an advanced key has of these.
  if (setting.行程设置.type !== '行程设置') return
  const { 行程按下, 行程抬起, 死区, 顶部死区 } = setting.行程设置
  setFields(page, {
    按下行程: 行程按下,
    抬起键程: 行程抬起,
    死区,
    topDeadZone: 顶部死区,
    is单独设置按下抬起行程_非RT: !setting.RT && differ(行程按下, 行程抬起),
  })
}

const hasTravel = (store: AppStore, code: string) =>
  magneticSettingOf(store.getCurrentDevice(), code)?.行程设置.type === '行程设置'

/** The key whose travels the page shows: the plain one selected last, or any while a preset is on for all. */
export function shownKey(store: AppStore): string | undefined {
  if (hasPresetTravels(store)) {
    return store.getCurrentDevice().磁轴.所有按键.find(({ 按键 }) => hasTravel(store, 按键))?.按键
  }
  const codes = [...selectedKeys(store), store.当前选中按键_单键 ?? [], store.当前选中按键_多键].flat()
  return codes.findLast(code => hasTravel(store, code)) ?? codes.at(-1)
}

export function showSelectedTravel(store: AppStore): void {
  const code = shownKey(store)
  if (code) 同步选中按键行程设置(store, code)
}

/** Starts the travel page afresh with the values of the selected key. */
export function 同步磁轴设置页面数据(store: AppStore): void {
  store.state_行程设置 = createState_行程设置(store.getCurrentDevice())
  showSelectedTravel(store)
}

/** The line that measures in tenths never learnt it, whatever its firmware. */
export function isSupportTopDeadZone(store: AppStore): boolean {
  const { 磁轴, deviceType } = store.getCurrentDevice()
  return 磁轴.precision !== '0.1mm' && supportsTopDeadZone(deviceType)
}

/** Whether no selected key has a travel of its own that the page could change. */
export const getIsTravelAndDeadZoneDisabled = (store: AppStore) =>
  !selectedKeys(store).some(code => hasTravel(store, code))

/** Whether there are travels to show: those of a selected key, or of all keys. */
export const showsTravels = (store: AppStore) => hasPresetTravels(store) || !getIsTravelAndDeadZoneDisabled(store)
