import { deepEqual } from '@/common/deep-equal'
import { matrixToConfigs } from '@/device/codec/key-action-codec'
import { macroToBytes } from '@/device/codec/macro-codec'
import { isSameKey, type KeyConfig, type KeyIdentity } from '@/device/core/key-config'
import { tell } from '@/device/core/subjects'
import type { DJ } from '@/device/core/device-state-model'
import { getIs高级键改键, 高级键_当前绑定项 } from './advanced-bindings'
import { reset高级键页面 } from './advanced-key-states'
import type { AppStore } from '../app-store'
import {
  addConfig,
  codeOf,
  comboFrom,
  configOf,
  currentLayerEntry,
  defaultSetting,
  dissolvePairs,
  identityOf,
  magneticSettingOf,
  plainTravel,
  selectedKey,
} from './key-layers'
import { checkIsSystemKey, hasOwnAction } from './key-status'
import { type MacroRecord, uiMacroEventListToMacroList, uiMacroTypeToMacroType } from '../macros/macro-events'
import { 键 } from '../page-states'
import { isSilent } from '../macros/played-macros'
import { isKnobKey, reset_键盘状态_UI层 } from './selection'
import { createState_行程设置 } from './travel-state'

export type 改键类型 = '组合键' | '宏设置' | '功能键' | '鼠标按键'

export const isFnKey = (code: string | null) => code === 'Fn' || code === 'r_Fn'

/** A key that plays a macro. Which place the macro gets on the device is settled when it is written. */
export const macroConfig = (key: KeyIdentity, { event, type, loopTime }: MacroRecord): KeyConfig => ({
  type: 'ConfigMacro',
  ...key,
  macro: uiMacroEventListToMacroList(event),
  macroType: uiMacroTypeToMacroType(type),
  repeatCount: loopTime,
})

/** Shared macros can be longer than those that are recorded. With one that does nothing, the key would seem broken. */
function canPlay(store: AppStore, { event, loopTime }: MacroRecord): boolean {
  if (isSilent(event)) {
    tell('error', '此宏没有内容，请先录制')
    return false
  }
  const form = store.getCurrentDevice().macroForm
  const fits = macroToBytes(uiMacroEventListToMacroList(event), loopTime, form) !== undefined
  if (!fits) tell('error', '宏过长，设备无法保存')
  return fits
}

/** What the remap panel's picks make of the key, or nothing while a pick is missing. */
export function configFromPicks(store: AppStore, kind: 改键类型, key: KeyIdentity): KeyConfig | undefined {
  if (kind === '组合键') {
    const picked = store.改键_组合键列表_全局
    return picked.length ? comboFrom(key, picked) : undefined
  }
  if (kind === '宏设置') {
    const macro = store.currentSelectedMacro_键盘设置_宏设置
    return macro?.id && canPlay(store, macro) ? macroConfig(key, macro) : undefined
  }
  if (kind === '功能键') {
    return store.改键_选中的特殊按键 ? { type: 'ConfigFunction', ...key, key: store.改键_选中的特殊按键 } : undefined
  }
  return store.改键_选中的鼠标按键 === null
    ? undefined
    : { type: 'ConfigMouse', ...key, key: store.改键_选中的鼠标按键 }
}

/** Without its Fn key a keyboard's Fn layer is out of reach. */
function refusesToChange(store: AppStore, code: string): boolean {
  if (!isFnKey(code)) return false
  tell('error', 'Fn按键无法修改')
  reset_键盘状态_UI层(store)
  return true
}

/** Gives the selected key what the remap panel's picks say. */
export function 设置改键(store: AppStore, kind: 改键类型 = '组合键'): void {
  const selected = selectedKey(store)
  if (!selected || checkIsSystemKey(store, selected.code)) return
  const { device, code, key } = selected
  const config = configFromPicks(store, kind, key)
  if (!config || refusesToChange(store, code)) return
  // A knob can't be held.
  if (config.type === 'ConfigMacro' && config.macroType === 'touch_repeat' && isKnobKey(store, code)) {
    return tell('error', '旋钮不允许设置 “按下播放” 类型的宏')
  }
  device.edits.asOne(() => {
    if (!store.isFnLayer) unbind(store, device, code, 'first')
    addConfig(store, config)
  })
  reset_键盘状态_UI层(store)
}

/** A pair survives a remap of one of its keys, except on the keyboards that keep pairs as key actions. */
function unbind(store: AppStore, device: DJ, code: string, which: 'first' | 'all'): void {
  const bindings = 高级键_当前绑定项(store).filter(
    binding => binding.originalKeys.includes(code) && (device.deviceType.other?.isYC3123 || binding.type !== 'SnapKey'),
  )
  for (const binding of which === 'first' ? bindings.slice(0, 1) : bindings) binding.removeKeyBindings()
}

export function 禁用按键(store: AppStore): void {
  const selected = selectedKey(store)
  if (!selected) return
  const { device, code, key } = selected
  if (refusesToChange(store, code)) return
  device.edits.asOne(() => {
    unbind(store, device, code, 'all')
    addConfig(store, { type: 'forbidden', ...key })
  })
}

/** Whether the key has a function that its user gave it. */
export const hasOwnFunction = (store: AppStore, code: string) =>
  hasOwnAction(store, code) || getIs高级键改键(store, code)

/** Whether the key has a travel or rapid trigger that its user gave it. */
export function hasOwnTravel(store: AppStore, code: string): boolean {
  const device = store.getCurrentDevice()
  const { RT, 行程设置: travel } = magneticSettingOf(device, code) ?? {}
  return RT || (travel?.type === '行程设置' && !deepEqual(travel, defaultSetting(device, code).行程设置))
}

export function isResetButtonEnabled(store: AppStore): boolean {
  const code = store.当前选中按键_单键 ?? store.当前选中按键_多键.at(-1)
  if (!store.getCurrentDevice().isOnline || !code) return false
  // On the magnetic page there are always travels to restore.
  if (store.current键盘设置页SubpageIndex === 键.磁轴设置) return true
  return hasOwnFunction(store, code)
}

/** The selected keys, the last of them first. */
export const keysToRestore = ({ 当前选中按键_单键: single, 当前选中按键_多键: several }: AppStore): string[] => [
  ...new Set([...(single ? [single] : []), ...several]),
]

/** Gives the selected keys their default actions and travels again. */
export function 恢复按键_键盘设置页(store: AppStore): void {
  const device = store.getCurrentDevice()
  if (!device.isOnline) return
  const codes = keysToRestore(store)
  if (!codes.length) return
  const keys = codes.flatMap(code => identityOf(code) ?? [])
  device.edits.asOne(() => {
    const freed = dissolvePairs(store, codes)
    const entry = currentLayerEntry(store, device)
    if (entry) entry.configs = entry.configs.filter(config => !keys.some(key => isSameKey(config, key)))
    restoreTravels(device, codes)
    for (const binding of 高级键_当前绑定项(store)) {
      if (binding.originalKeys.some(code => codes.includes(code))) binding.removeKeyBindings()
    }
    device.按键修改动作 = { type: '恢复按键', keys: [...codes, ...freed] }
  })
  reset高级键页面(store)
}

function restoreTravels(device: DJ, codes: string[]): void {
  const fresh = createState_行程设置(device)
  for (const setting of device.磁轴.所有按键.filter(({ 按键 }) => codes.includes(按键))) {
    setting.RT = false
    setting.rt按下 = fresh.RT按下_当前值
    setting.rt抬起 = fresh.RT抬起_当前值
    if (setting.行程设置.type !== '行程设置') continue
    setting.行程设置 = plainTravel({
      死区: fresh.死区,
      顶部死区: fresh.topDeadZone,
      行程按下: fresh.按下行程,
      行程抬起: fresh.抬起键程,
    })
  }
}

/** The selected key, if what it does on the Fn layer is for its user to change. */
function selectedFnKey(store: AppStore): ReturnType<typeof selectedKey> {
  const selected = selectedKey(store)
  return selected && store.isFnLayer && !checkIsSystemKey(store, selected.code) ? selected : undefined
}

/** The model gives some keys a function on the Fn layer, and has most do nothing there. */
export function canRestoreFnKey(store: AppStore): boolean {
  const selected = selectedFnKey(store)
  const entry = currentLayerEntry(store)
  if (!selected || !entry) return false
  const { device, key } = selected
  const configs = matrixToConfigs(device.defaultMatrix ?? [], device.session.fnMatrixOf(entry.fnSys ?? 'win'))
  const configIn = (layer: KeyConfig[]) => layer.find(config => isSameKey(config, key))
  // One that does there what it does without Fn has no entry.
  return !deepEqual(configIn(entry.configs), configIn(configs))
}

/** Gives the selected key its default function on the Fn layer again. */
export function 恢复按键_Fn层设置页(store: AppStore): void {
  const selected = selectedFnKey(store)
  const entry = currentLayerEntry(store)
  if (!selected || !entry) return
  const { device, code, key } = selected
  entry.configs = entry.configs.filter(config => !isSameKey(config, key))
  device.按键修改动作 = { type: '恢复fn键', keys: [code] }
  reset_键盘状态_UI层(store)
}

export function canClearFunction(store: AppStore): boolean {
  const config = configOf(store, selectedFnKey(store)?.code ?? '')
  return ['ConfigFunction', 'combo', 'ConfigMacro', 'ConfigMouse'].includes(config?.type ?? '')
}

/** Takes the selected key's function off the Fn layer; the key then does nothing there. */
export function Fn层设置_清空功能(store: AppStore): void {
  const key = selectedKey(store)?.key
  if (!key || !canClearFunction(store)) return
  addConfig(store, { type: 'forbidden', ...key })
  reset_键盘状态_UI层(store)
}

/** Drops the selected key's remap before an advanced function takes its place. */
export function 删除当前选中按键的改键设置(store: AppStore): void {
  const selected = selectedKey(store)
  const entry = currentLayerEntry(store)
  if (!selected || !entry) return
  const { device, code, key } = selected
  entry.configs = entry.configs.filter(config => !isSameKey(config, key) || config.type === 'ConfigUnknown')
  device.按键修改动作 = { type: '恢复按键', keys: [code] }
}

export const codesOf = (configs: KeyConfig[]) => configs.flatMap(config => codeOf(config) ?? [])

/** The disabled keys of the layer in view. */
export const 禁用按键列表 = (store: AppStore): string[] =>
  store.getCurrentDevice().isOnline
    ? codesOf((currentLayerEntry(store)?.configs ?? []).filter(config => config.type === 'forbidden'))
    : []
