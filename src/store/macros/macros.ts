import { foreign } from '@/common/foreign-text'
import { isStorageBlocked } from '@/common/storage'
import { messageSubject, tell, type UserMessage } from '@/device/core/subjects'
import { keyLegendTableForLanguage } from '@/keys/key-label-tables'
import { getString } from '@/languages/strings'
import type { AppStore } from '../app-store'
import { deviceNameOf } from '../device-names'
import { type MacroEvent, type MacroPress, type MacroRecord, mouseButtonLabels } from './macro-events'
import { changeMacros, macrosOf, savedMacro } from './macro-list'
import { correctLoops } from './macro-loops'
import { forgetVersions, noteVersion, playsFormer } from './played-macros'
import { noRoom } from '../unkept'
import { unreleasedPresses } from './unreleased-presses'
import { macroChanges } from './macro-changes'
import { deleteMacroWork, passOnMacroChanges } from './macro-works'
import { inTurn } from '../works-store'

const DEFAULT_PAUSE = 50

/** Opens a macro in the editor, which works on a copy: only saving changes the list. */
export function selectMacro(store: AppStore, id?: string): void {
  store.currentSelectMacro = structuredClone(savedMacro(store, id))
}

/** As it stands on the key or button. */
const nameOf = ({ keyboardLanguage }: AppStore, { type, keyCode }: MacroPress) =>
  type === 'mouse'
    ? getString(mouseButtonLabels[keyCode])
    : keyLegendTableForLanguage(keyboardLanguage)[keyCode] || keyCode

/** A macro that never releases a key would leave it pressed for ever. */
export function checkAreAllKeysReleased(store: AppStore): boolean {
  const names = unreleasedPresses(store.currentSelectMacro?.event ?? []).map(press => nameOf(store, press))
  if (!names.length) return true
  const keys = [...new Set(names)].map(name => `[${name}]`).join(' ')
  tell('error', '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏', { keys })
  return false
}

/** The pause behind what was not recorded. */
export const usualPause = ({ 宏编辑: { isFixed, fixedTime } }: AppStore): MacroEvent => ({
  type: 'delay',
  delay: isFixed ? fixedTime : DEFAULT_PAUSE,
})

/** The last event gets a pause, so that repetitions stay apart. */
export function endRecording(store: AppStore): void {
  const macro = store.currentSelectMacro
  store.宏编辑.isRecord = 'stop'
  if (macro?.event.length && macro.event.at(-1)!.type !== 'delay') macro.event = [...macro.event, usualPause(store)]
}

/** Ends a recording, and saves it. */
export function stopRecording(store: AppStore): Promise<boolean> {
  endRecording(store)
  return saveMacro(store)
}

function withMacro(macros: MacroRecord[], macro: MacroRecord): MacroRecord[] {
  const isKnown = macros.some(({ id }) => id === macro.id)
  return isKnown ? macros.map(other => (other.id === macro.id ? macro : other)) : [...macros, macro]
}

/** Where the browser keeps nothing, a macro is there until the page closes, which is not what "saved" means. */
const savedTexts = { kept: '保存成功', playsFormer: '保存成功。设备仍播放旧内容，请重新把宏设置到按键上' } as const
const unkeptTexts = {
  kept: '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏',
  playsFormer: '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失',
} as const

/** Devices keep the events that they were given. Their names are told unless it is the one in view. */
function outcomeOf(store: AppStore, macro: MacroRecord): UserMessage {
  const players = store.getCurrentDeviceList().filter(device => playsFormer(device, macro))
  const texts = isStorageBlocked() ? unkeptTexts : savedTexts
  if (!players.length) return { type: isStorageBlocked() ? 'warning' : 'success', message: texts.kept }
  // There is something left to do, and time to read what.
  const type = 'warning'
  if (players.every(device => device === store.getCurrentDevice())) return { type, message: texts.playsFormer }
  const names = players.map(({ deviceType }) => deviceNameOf(store, deviceType)).join(', ')
  return { type, message: [texts.playsFormer, foreign(' ({names})')], values: { names } }
}

/** Changes the list, and the macro among the works as it then is. They may take it later: what counts is the list. */
async function keep(store: AppStore, id: string, change: (macros: MacroRecord[]) => MacroRecord[]): Promise<boolean> {
  const isNoted = macroChanges.note(id) || isStorageBlocked()
  if (!isNoted || !changeMacros(store, change)) {
    tell('error', noRoom)
    return false
  }
  if (store.isUseIotSDK && !(await passOnMacroChanges(store)))
    tell('warning', '驱动支持暂时未能保存宏的副本，稍后会自动重试')
  return true
}

/**
 * Saves the macro in the editor, beside the others and among the works. What is refused stays in the editor, to be mended.
 */
export async function saveMacro(store: AppStore): Promise<boolean> {
  const macro = store.currentSelectMacro
  if (store.宏编辑.isRecord !== 'stop') {
    tell('error', '请先停止录制')
    return false
  }
  if (!macro || !correctLoops(macro) || !checkAreAllKeysReleased(store)) return false
  macro.id ||= crypto.randomUUID()
  const saved = structuredClone(macro)
  const former = savedMacro(store, saved.id)
  if (former) for (const device of store.getCurrentDeviceList()) noteVersion(device, former)
  const isSaved = await keep(store, saved.id, macros => withMacro(macros, saved))
  // By now a key may have got it anew.
  if (isSaved) messageSubject.next(outcomeOf(store, saved))
  return isSaved
}

/** The smallest number that no macro with a default name carries. */
function newMacroIndex(store: AppStore, prefix: string): number {
  const taken = new Set(
    macrosOf(store)
      .filter(({ name }) => name.includes(prefix))
      .map(({ name }) => parseInt(name.slice(name.indexOf(prefix) + prefix.length), 10)),
  )
  let index = 1
  while (taken.has(index)) index++
  return index
}

function freshMacro(store: AppStore): MacroRecord {
  const prefix = getString('新的宏')
  const name = `${prefix}${newMacroIndex(store, prefix)}`
  return { id: crypto.randomUUID(), name, delay: 1, loopTime: 1, type: '循环次数', event: [] }
}

/** Opens a new macro for a recording, which waits neither for the works nor for room in the storage. */
export function openNewMacro(store: AppStore): void {
  const macro = freshMacro(store)
  changeMacros(store, macros => [...macros, macro])
  store.currentSelectMacro = structuredClone(macro)
}

/** Names a macro anew, also the copy in the editor and the one among the works. */
export async function renameMacro(store: AppStore, id: string, name: string): Promise<boolean> {
  const keeping = keep(store, id, macros => macros.map(macro => (macro.id === id ? { ...macro, name } : macro)))
  // The works take their time; the list has the name already, unless there is no room.
  const open = store.currentSelectMacro
  if (open?.id === id) open.name = savedMacro(store, id)?.name ?? open.name
  return keeping
}

/** Whether a key or button would go on playing it: devices keep what they were given. */
export const outlivesDeletion = (store: AppStore, id: string): boolean =>
  store.getCurrentDeviceList().some(device => {
    const macro = savedMacro(store, id)
    if (macro) noteVersion(device, macro)
    return macro !== undefined && playsFormer(device, { ...macro, event: [] })
  })

/** Drops a macro, with the local services also from the works; the editor then shows the one after or before it. */
export async function deleteMacro(store: AppStore, id: string): Promise<boolean> {
  const isGone = !store.isUseIotSDK || (await inTurn(() => deleteMacroWork(id)))
  const at = macrosOf(store).findIndex(macro => macro.id === id)
  const isDeleted = isGone && changeMacros(store, macros => macros.filter(macro => macro.id !== id))
  tell(isDeleted ? 'success' : 'error', isDeleted ? '删除当前作品成功' : '删除当前作品失败')
  if (isDeleted) forgetVersions(id)
  if (isDeleted && !store.isUseIotSDK) macroChanges.note(id, true)
  const rest = macrosOf(store)
  if (isDeleted && store.currentSelectMacro?.id === id) selectMacro(store, (rest[at] ?? rest.at(-1))?.id)
  return isDeleted
}

/** Adds an empty macro and opens it in the editor. */
export async function createMacro(store: AppStore): Promise<boolean> {
  const macro = freshMacro(store)
  if (!(await keep(store, macro.id, macros => [...macros, macro]))) return false
  selectMacro(store, macro.id)
  return true
}
