/*
 * Turns the state of a key into the short text that tells what it does. bindingTextOf decides in a
 * fixed order: system keys on the Fn layer, an advanced binding on the base layer, the key's
 * config, and last the letter swap. The first that applies gives the text. Names of keys follow
 * the store's keyboard language, while words such as the one for a macro go through getString.
 */
import { foreign } from '@/common/foreign-text'
import { deviceFunctionTable, mouseFunctionOf } from '@/device/codec/key-action-tables'
import type { KeyConfig } from '@/device/core/key-config'
import { keyLegendTableForLanguage } from '@/keys/key-label-tables'
import { keyDisplayNamesOneLine } from '@/keys/key-labels'
import { baseCode } from '@/keys/layout/grid-key'
import { getString, joined } from '@/languages/strings'
import { type AdvancedBinding, 高级键_当前绑定项 } from '@/store/keys/advanced-bindings'
import type { AppStore } from '@/store/app-store'
import { codeOf, codesInCombo, configOf, pairedByAction } from '@/store/keys/key-layers'
import { getIsSwapKey, isForceSystemKey, shouldShowDisabledStatus, swapPartners } from '@/store/keys/key-status'
import { savedMacroWith } from '@/store/macros/played-macros'

export function keyNameOf(store: AppStore, code: string): string {
  const { keyboardLanguage } = store
  const names = keyboardLanguage === 'english' ? keyDisplayNamesOneLine : keyLegendTableForLanguage(keyboardLanguage)
  // A code without a name, or with an empty one, is tried again by its baseCode and at last shown
  // as it is, so a caller gets an empty name only for an empty code.
  return names[code] || names[baseCode(code)] || code
}

const namesOf = (store: AppStore, codes: string[]) => codes.map(code => keyNameOf(store, code))

/** The other keys of a group that the device keeps as actions of its keys. */
const groupText = (store: AppStore, name: string, config: KeyConfig) =>
  `${name}: ${namesOf(store, pairedByAction(store, codeOf(config) ?? '')).join(' ')}`

const functionText = (name: string) => getString(Object.hasOwn(deviceFunctionTable, name) ? foreign(name) : '设备功能')

const comboText = (store: AppStore, config: Extract<KeyConfig, { type: 'combo' }>) =>
  namesOf(store, codesInCombo(config)).join(' + ')

/** Devices know no names, so the events tell which macro it is. */
export function macroText(store: AppStore, { macro }: Extract<KeyConfig, { type: 'ConfigMacro' }>): string {
  const saved = savedMacroWith(store, macro)
  return saved ? joined(getString('宏'), ' (', saved.name, ')') : getString('宏')
}

/**
 * An empty text means that there is nothing to tell. Both callers rely on it: snapText then shows
 * the pair alone, and bindingTextOf passes it on.
 */
function configText(store: AppStore, config: KeyConfig): string {
  switch (config.type) {
    case 'combo':
      return comboText(store, config)
    case 'forbidden':
      return shouldShowDisabledStatus(store, codeOf(config) ?? '') ? getString('已禁用') : ''
    case 'ConfigFunction':
      return functionText(config.key)
    case 'ConfigMouse':
      return getString(mouseFunctionOf(config.key) ?? '设备功能')
    case 'ConfigMacro':
      return macroText(store, config)
    case 'ConfigUnknown':
      return getString('系统按键')
    case 'ConfigSnap':
      return groupText(store, 'SnapKey', config)
    case 'ConfigMDS':
      return groupText(store, 'MDS', config)
    case 'ConfigMT':
      return getString('tipText_按住单击')
    default:
      return ''
  }
}

/** A key of a pair may have an assignment besides. */
function snapText(store: AppStore, code: string, { originalKeys }: AdvancedBinding): string {
  // Asked about KeyA in a pair with KeyW, this leaves KeyW and gives 'SnapKey: W', or 'Disabled
  // (SnapKey: W)' when KeyA is shown as disabled.
  const others = originalKeys.filter(other => other !== code)
  const partners = `SnapKey: ${namesOf(store, others).join(getString('，'))}`
  const config = configOf(store, code)
  const own = config && configText(store, config)
  return own ? `${own} (${partners})` : partners
}

function advancedText(store: AppStore, code: string, binding: AdvancedBinding): string {
  switch (binding.type) {
    case 'SnapKey':
      return snapText(store, code, binding)
    case 'DKS':
      return getString('tipText_动态键程')
    case 'MT':
      return getString('tipText_按住单击')
    case 'TGL':
      return getString('tipText_切换开关')
    default:
      return binding.type
  }
}

/** What the key does on the layer in view, or an empty text when that is its own function. */
export function bindingTextOf(store: AppStore, code: string): string {
  if (store.isFnLayer && (code === 'Fn' || isForceSystemKey(store, code))) return getString('系统按键')
  // The first binding that holds the key wins and takes the place of its config, which only
  // snapText reads as well.
  const binding = store.isFnLayer ? undefined : 高级键_当前绑定项(store).find(it => it.originalKeys.includes(code))
  if (binding) return advancedText(store, code, binding)
  const config = configOf(store, code)
  // A config ends the search even if its text is empty, so the swap is named only for keys without
  // one.
  if (config) return configText(store, config)
  return getIsSwapKey(store, code)
    ? joined(getString('快捷改键'), ' ', `(${keyNameOf(store, swapPartners[code])})`)
    : ''
}

/** On the Fn layer the tip says that the assignment needs the Fn key, except for keys that nobody can assign. */
export const isFnAssignment = (store: AppStore, code: string) =>
  store.isFnLayer &&
  (shouldShowDisabledStatus(store, code) ||
    ['combo', 'ConfigFunction', 'ConfigMouse', 'ConfigMacro'].includes(configOf(store, code)?.type ?? ''))
