/*
 * Keeps the colour, brightness, speed and option of light modes in the browser's storage, under
 * one key per device id and kind of light. Saving writes all coloured modes at once; restoring
 * checks each stored entry and writes it into the settings object it was given. Main and side
 * lights share this code and differ only in their keys. The delayed variants end in the same save,
 * after a pause without further calls.
 */
import { clamp } from '@/common/clamp'
import type { LightModeSettings, 灯光设置, 灯带设置 } from '@/device/core/device-state-model'
import { loadStored, removeLocalStorage, saveStored } from '@/common/storage'
import { isObject } from '../record-checks'

type SavedValues = Pick<LightModeSettings, 'color_type' | 'color_value' | '亮度_value' | '速度_value' | 'option_value'>

const mainKey = (id: number) => `lightEffects_${id}`
const sideKey = (id: number) => `sideLightEffects_${id}`

/**
 * One bad value rejects the whole mode, so it is never restored in part. Number.isFinite converts
 * nothing: the text '3' fails as NaN does.
 */
const isValues = (values: unknown): values is SavedValues => {
  const { color_type, color_value, 亮度_value, 速度_value, option_value } = (values ?? {}) as Partial<SavedValues>
  const isColoured = color_type === '炫彩' || color_type === '单色'
  return isColoured && [color_value, 亮度_value, 速度_value, option_value].every(Number.isFinite)
}

/** A device keeps the values of its current mode only; those of the others are remembered here. */
function save(key: string, { data }: 灯光设置 | 灯带设置): void {
  const coloured = Object.entries(data).filter(([, mode]) => mode.has_color)
  const values = coloured.map(([type, { color_type, color_value, 亮度_value, 速度_value, option_value }]) => [
    type,
    { color_type, color_value, 亮度_value, 速度_value, option_value },
  ])
  saveStored(key, Object.fromEntries(values))
}

function restore(key: string, { data, lightType }: 灯光设置 | 灯带设置): void {
  for (const [type, saved] of Object.entries(loadStored(key, isObject) ?? {})) {
    const mode = data[type]
    // The light type must be set before this runs, or stored values would replace those that the
    // device told for its current mode.
    if (!mode?.has_color || type === lightType || !isValues(saved)) continue
    mode.color_type = saved.color_type
    mode.color_value = saved.color_value
    mode.亮度_value = clamp(saved.亮度_value, 0, mode.亮度_max)
    mode.速度_value = clamp(saved.速度_value, 0, mode.速度_max)
    // The option is an index, hence whole. Without options the last index would be -1, so the
    // upper bound is held at 0.
    mode.option_value = clamp(Math.floor(saved.option_value), 0, Math.max(mode.option_arr.length - 1, 0))
  }
}

export const saveLightEffectsLocal = (light: 灯光设置, id: number) => save(mainKey(id), light)
export const saveSideLightEffectsLocal = (light: 灯带设置, id: number) => save(sideKey(id), light)

export const restoreLightEffectsFromStorage = (light: 灯光设置, id: number) => restore(mainKey(id), light)
export const restoreSideLightEffectsFromStorage = (light: 灯带设置, id: number) => restore(sideKey(id), light)

export const removeLightEffectsLocal = (id: number) => removeLocalStorage(mainKey(id))
export const removeSideLightEffectsLocal = (id: number) => removeLocalStorage(sideKey(id))

const SAVE_DELAY = 200

/**
 * Timers by storage key, so that a change to one device or kind of light doesn't cancel the
 * waiting save of another.
 */
const pendingSaves = new Map<string, ReturnType<typeof setTimeout>>()

/** Dragging a slider changes a value many times; only where it ends is saved. */
function saveSoon(key: string, light: 灯光设置 | 灯带设置, delay: number): void {
  clearTimeout(pendingSaves.get(key))
  // Values are read when the timer fires, not when it is set, so changes made to the same object
  // meanwhile are saved too.
  const saveNow = () => {
    pendingSaves.delete(key)
    save(key, light)
  }
  pendingSaves.set(key, setTimeout(saveNow, delay))
}

export const saveLightEffectsLocalDebounced = (light: 灯光设置, id: number, delay = SAVE_DELAY) =>
  saveSoon(mainKey(id), light, delay)
export const saveSideLightEffectsLocalDebounced = (light: 灯带设置, id: number, delay = SAVE_DELAY) =>
  saveSoon(sideKey(id), light, delay)
