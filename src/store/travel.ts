/*
 * Changes the travel, dead zone, RT and switch settings of the selected magnetic keys. The setters
 * for travels and dead zones bring a value into range, round it to the device's precision and pass
 * it through setTravel to editSelected, which the RT and switch setters call directly.
 * editSelected changes the settings in place and leaves one action for the whole selection. In the
 * other direction, 同步选中按键行程设置 copies a key's settings into the page state, from which the setters
 * take their limits and RT values.
 */
import { type DJ, 轴体行程最大值 } from '@/device/core/device-state-model'
import { firmwareVersionOf } from '@/device/core/device-descriptor'
import type { MagneticKeySetting, TravelRecord } from '@/device/core/magnetic-types'
import type { AppStore } from './app-store'
import { add磁轴, defaultSetting, magneticSettingOf } from './key-layers'
import { selectedKeys } from './selection'
import { DEFAULT_MAX_TRAVEL, DEFAULT_PRESS } from './travel-state'

/**
 * Counts the digits after the point: 0.005 gives 3, and 1 gives 0.
 */
const decimalsOf = (step: number) => `${step}`.split('.')[1]?.length ?? 0

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max)

/** Decimals of travel values on the current device. */
export function travelPrecision(store: AppStore): number {
  const { travel, fireLift } = store.getCurrentDevice()?.deviceType.other?.travelSetting ?? {}
  // The model's own step goes before the page's. A step of 0 is passed over like a missing one.
  if (travel?.step) return decimalsOf(travel.step)
  if (fireLift?.step) return decimalsOf(fireLift.step)
  const { 按下行程步进, RT按下_步进 } = store.state_行程设置
  if (!按下行程步进 || !RT按下_步进) return 2
  const [press, rapid] = [decimalsOf(按下行程步进), decimalsOf(RT按下_步进)]
  // Steps of 0.01 and 0.005 give 3, the finer of the two; if either step is whole, values are
  // rounded to whole numbers.
  return press && rapid ? Math.max(press, rapid) : 0
}

export const roundTravel = (store: AppStore, value: number) => Number(value.toFixed(travelPrecision(store)))

/** Step of the travel sliders in millimetres. */
export function defaultStepForCurrentDevice(store: AppStore): number {
  const device = store.getCurrentDevice()
  if (!device?.isOnline) return 0.01
  if (device.磁轴.precision) return parseFloat(device.磁轴.precision)
  // An unknown version counts as 0 and so gets the coarsest step, 0.1, while 0x400 gets 0.01.
  const version = firmwareVersionOf(device.deviceType) ?? 0
  return version >= 0x500 ? 0.005 : version >= 0x300 ? 0.01 : 0.1
}

/** Full travel of the selected key in millimetres. */
export function 选中按键行程最大值(store: AppStore): number {
  const device = store.getCurrentDevice()
  if (!device?.isOnline) return DEFAULT_MAX_TRAVEL
  if (device.deviceType.company === 'bellquist') return 3.5
  const version = firmwareVersionOf(device.deviceType)
  // Unlike for the step, an unknown version does not count as an old one here; the id or the key's
  // switch then decides.
  if (version && version < 0x300) return 4
  if (device.deviceType.id === 9999) return 4
  return 轴体行程最大值(magneticSettingOf(device, store.当前选中按键_单键 ?? '')?.轴体)
}

/** Changes the settings of every selected key and asks for one write of them all. */
function editSelected(store: AppStore, edit: (setting: MagneticKeySetting, device: DJ) => void): void {
  const device = store.getCurrentDevice()
  if (!device) return
  const keys = selectedKeys(store)
  device.edits.asOne(() => {
    for (const key of keys) {
      const setting = magneticSettingOf(device, key)
      // A key without a magnetic setting is left alone, though the action below still names it.
      if (setting) edit(setting, device)
    }
    device.按键修改动作 = { type: '磁轴修改', keys }
  })
}

/** Sets one travel value; an advanced key becomes a plain one that has it. */
function setTravel(store: AppStore, change: Partial<TravelRecord>, replacement: Partial<TravelRecord> = {}): void {
  editSelected(store, (setting, device) => {
    // A plain key is changed in place. Any other type gets a fresh default setting, in which the
    // change wins over the replacement values.
    if (setting.行程设置.type === '行程设置') Object.assign(setting.行程设置, change)
    else add磁轴(store, defaultSetting(device, setting.按键, { ...replacement, ...change }))
  })
}

export function 设置死区(store: AppStore, value: number): void {
  // NaN would pass through the clamp unchanged and end up in the setting.
  if (!Number.isFinite(value)) return
  const { 死区最小值, 死区最大值 } = store.state_行程设置
  // Rounded again after clamping, since a limit may have more decimals than the device's
  // precision.
  setTravel(store, { 死区: roundTravel(store, clamp(roundTravel(store, value), 死区最小值, 死区最大值)) })
  // The keys are shown in turn, so the page ends up with the values of the last plain one.
  for (const key of selectedKeys(store)) 同步选中按键行程设置(store, key)
}

export function 设置顶部死区(store: AppStore, value: number): void {
  if (!Number.isFinite(value)) return
  const { topDeadZoneMin, topDeadZoneMax } = store.state_行程设置
  setTravel(store, { 顶部死区: roundTravel(store, clamp(roundTravel(store, value), topDeadZoneMin, topDeadZoneMax)) })
  for (const key of selectedKeys(store)) 同步选中按键行程设置(store, key)
}

export function 设置按下(store: AppStore, value: number): void {
  if (!Number.isFinite(value)) return
  const { 按下行程最小值, 按下行程最大值 } = store.state_行程设置
  setTravel(store, { 行程按下: roundTravel(store, clamp(value, 按下行程最小值, 按下行程最大值)) })
}

export function 设置抬起(store: AppStore, value: number): void {
  if (!Number.isFinite(value)) return
  // The lift point must stay clear of the bottom dead zone: with 3.5 of travel and a dead zone of
  // 0.3, a value of 3.4 becomes 3.2.
  const highest = 选中按键行程最大值(store) - store.state_行程设置.死区
  setTravel(store, { 行程抬起: roundTravel(store, clamp(value, 0.1, highest)) }, { 行程按下: DEFAULT_PRESS })
}

export function 设置RT(store: AppStore, on: boolean): void {
  const { RT按下_当前值, RT抬起_当前值 } = store.state_行程设置
  editSelected(store, setting => {
    setting.RT = on
    // Switching RT off leaves the key's two sensitivities as they were.
    if (on) Object.assign(setting, { rt按下: RT按下_当前值, rt抬起: RT抬起_当前值 })
  })
}

export function 设置rt按下(store: AppStore, value: number): void {
  if (!Number.isFinite(value)) return
  // Setting a sensitivity also switches RT on for the selected keys.
  editSelected(store, setting => Object.assign(setting, { RT: true, rt按下: roundTravel(store, value) }))
}

export function 设置rt抬起(store: AppStore, value: number): void {
  if (!Number.isFinite(value)) return
  editSelected(store, setting => Object.assign(setting, { RT: true, rt抬起: roundTravel(store, value) }))
}

export function 保存轴体设置(store: AppStore): void {
  const type = store.轴体设置_当前选中轴体
  if (!type || !supportedSwitchTypes(store).includes(type)) return
  editSelected(store, setting => Object.assign(setting, { 轴体: type }))
}

export const supportedSwitchTypes = (store: AppStore): string[] =>
  store.getCurrentDevice()?.deviceType.other?.supportedSwitchTypes ?? []

/** Shows a key's travels on the travel page. */
export function 同步选中按键行程设置(store: AppStore, code: string): void {
  const setting = magneticSettingOf(store.getCurrentDevice(), code)
  // For a key of another type, or without a setting, the page keeps what it showed.
  if (setting?.行程设置.type !== '行程设置') return
  const { 行程按下, 行程抬起, 死区, 顶部死区 } = setting.行程设置
  Object.assign(store.state_行程设置, {
    按下行程: 行程按下,
    抬起键程: 行程抬起,
    死区,
    topDeadZone: 顶部死区,
    RT开启: setting.RT,
    RT按下_当前值: setting.rt按下,
    RT抬起_当前值: setting.rt抬起,
    is单独设置按下抬起行程_非RT: !setting.RT && 行程按下 !== 行程抬起,
    is单独设置按下抬起行程_RT: setting.rt按下 !== setting.rt抬起,
  })
}

/** Whether no selected key has a travel of its own that the page could change. */
export const getIsTravelAndDeadZoneDisabled = (store: AppStore) =>
  selectedKeys(store).every(key => magneticSettingOf(store.getCurrentDevice(), key)?.行程设置.type !== '行程设置')
