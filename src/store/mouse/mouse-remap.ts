/*
 * Turns what the mouse page has picked into a config for the selected button, and takes it away
 * again. The selection and the picks are read from the store, while the configs belong to the
 * current device, in the layer of the profile in view. Both ways first make sure that another
 * button goes on clicking where that matters, then replace the layer's list and note the change on
 * the device. A button without a config does what it does from the start.
 */
import { keysOfMatrix } from '@/device/codec/key-action-codec'
import { specialKeyActionTable } from '@/device/codec/key-action-tables'
import type { DJ } from '@/device/core/device-state-model'
import { isSameKey, type KeyConfig, type KeyIdentity } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import { tell } from '@/device/core/subjects'
import type { TextKey } from '@/languages/strings'
import type { AppStore } from '../app-store'
import { isItself } from '../keys/key-layers'
import { playableUsageOf } from '../macros/macro-events'
import { configFromPicks, type 改键类型 } from '../keys/remap'

export type 鼠标改键类型 = 改键类型 | '火力键' | '压枪键' | '禁用按键'

/** First byte of the action that presses a key again and again. */
export const FIRE = 11

/** The buttons of the profile in view. */
export function currentLayer(store: AppStore) {
  // Undefined as long as there is no layer for the profile in view; nothing is remapped then.
  const keys = store.getCurrentDevice().KB改键设置
  return keys.所有改键信息.find(({ profile }) => profile === keys.显示按键层)
}

const isLeftClick = (config: KeyConfig) => config.type === 'ConfigMouse' && config.key === KeyCode.Left

/** The buttons that click from the start. Hardly any mouse has more than one. */
function leftButtons({ defaultMatrix }: DJ): KeyIdentity[] {
  const lefts = keysOfMatrix(defaultMatrix ?? []).filter(({ original }) => original === KeyCode.Left)
  // Without a matrix, or with one that names no left button, the first left button is taken to
  // click.
  return lefts.length ? lefts : [{ original: KeyCode.Left, index: 0 }]
}

/**
 * Buttons that were set to click, and left buttons that have no config. With the right button set
 * to click and the left one disabled, this is the right button alone. A left button that has a
 * config counts only if that config is a click, so none is listed twice.
 */
const clickingButtons = (device: DJ, configs: KeyConfig[]): KeyIdentity[] => [
  ...configs.filter(isLeftClick),
  ...leftButtons(device).filter(left => !configs.some(config => isSameKey(config, left))),
]

/** Without a left click hardly anybody could change the buttons back. */
export const hasLeftClick = (device: DJ, configs: KeyConfig[]) => clickingButtons(device, configs).length > 0

/** Whether the mouse can still click with some button after the given one has changed. */
export function checkMouseLeft(store: AppStore, button: number, index = 0): boolean {
  const device = store.getCurrentDevice()
  const own = { original: button, index }
  const clicking = clickingButtons(device, currentLayer(store)?.configs ?? [])
  // A button that doesn't click can change freely, even if no other one clicks. The left button is
  // looked at in any case, as it may be disabled at the moment.
  const mayMatter = button === KeyCode.Left || clicking.some(other => isSameKey(other, own))
  // What the button will become plays no part: it counts as lost, and another one has to click.
  return !mayMatter || clicking.some(other => !isSameKey(other, own))
}

function mayChange(store: AppStore, { original, index }: KeyIdentity): boolean {
  const isSafe = checkMouseLeft(store, original, index)
  // The user is told here, so callers just stop.
  if (!isSafe) tell('error', '至少保留一个鼠标左键功能再修改')
  return isSafe
}

/** The button that was chosen on the mouse's picture. */
export function selectedButton({ state_鼠标改键: state }: AppStore): KeyIdentity | undefined {
  const { 当前选择的鼠标按键: original, 当前选择的鼠标按键_index: index } = state
  return original === null ? undefined : { original, index }
}

/**
 * Without a button the selection is cleared.
 */
export function selectButton({ state_鼠标改键: state }: AppStore, button?: KeyIdentity): void {
  state.当前选择的鼠标按键 = button?.original ?? null
  state.当前选择的鼠标按键_index = button?.index ?? 0
}

function fireConfig({ state_鼠标改键: { 火力键: fire } }: AppStore, key: KeyIdentity): KeyConfig | undefined {
  if (fire.选中的按键 === null && fire.选中的鼠标按键 === null) return undefined
  // A picked mouse button goes before a picked key. The third entry of its action is the code that
  // is sent.
  const usage =
    fire.选中的鼠标按键 === null
      ? playableUsageOf(fire.选中的按键 ?? '')
      : specialKeyActionTable.get(fire.选中的鼠标按键)?.[2]
  // A key without a code gives no config, and the button then stays as it is.
  if (usage === undefined) return undefined
  // `showFireKey` reads the value back in this order. KeyA, 5 times and 30 ms apart, becomes [11,
  // 4, 30, 5].
  return { type: 'ConfigFunction', ...key, key: '火力' satisfies TextKey, value: [FIRE, usage, fire.间隔, fire.次数] }
}

const recoilMethods: Record<string, 'normal' | 'switch_keep'> = { 压枪: 'normal', 持续: 'switch_keep' }

function recoilConfig({ state_鼠标改键: { 压枪键: recoil } }: AppStore, key: KeyIdentity): KeyConfig | undefined {
  if (recoil.压枪键索引 < 0) return undefined
  // Any type besides the two in the table toggles.
  const method = recoilMethods[recoil.类型] ?? 'switch_toggle'
  // The config refers to the table by its index and carries no bullets of its own.
  return { type: 'ConfigControlRecoil', ...key, method, gunIndex: recoil.压枪键索引, bulletCount: 0, bulletValue: [] }
}

function configOfPicks(store: AppStore, kind: 鼠标改键类型, key: KeyIdentity): KeyConfig | undefined {
  if (kind === '火力键') return fireConfig(store, key)
  if (kind === '压枪键') return recoilConfig(store, key)
  if (kind === '禁用按键') return { type: 'forbidden', ...key }
  return configFromPicks(store, kind, key)
}

/** Gives the selected mouse button what the page's picks say. */
export function 设置改键_鼠标(store: AppStore, kind: 鼠标改键类型): void {
  const button = selectedButton(store)
  const device = store.getCurrentDevice()
  // Checked before anything is written, so a refusal leaves layer, selection and picks untouched.
  if (!button || !mayChange(store, button)) return
  const config = configOfPicks(store, kind, button)
  const layer = currentLayer(store)
  if (!config || !layer) return
  const others = layer.configs.filter(other => !isSameKey(other, button))
  // A config that gives the button its own function is not stored; dropping the earlier one has
  // the same effect.
  layer.configs = isItself(config) ? others : [...others, config]
  device.按键修改动作 = { type: '改键', keys: [button.original] }
  // Comes last and only after a change: `applyMacro` takes a selection that is still there as a
  // sign that the button got nothing, and keeps the macro picked.
  selectButton(store)
}

/** Makes the selected mouse button itself again. */
export function 恢复改键_鼠标(store: AppStore): void {
  // Unlike a remap, this keeps the button selected.
  const button = selectedButton(store)
  const device = store.getCurrentDevice()
  if (!button || !mayChange(store, button)) return
  const layer = currentLayer(store)
  if (!layer) return
  layer.configs = layer.configs.filter(config => !isSameKey(config, button))
  device.按键修改动作 = { type: '改键', keys: [button.original] }
}
