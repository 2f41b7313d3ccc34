import { tell } from '@/device/core/subjects'
import { getString } from '@/languages/strings'
import type { AppStore } from './app-store'
import type { MacroEvent, MacroRecord } from './macro-events'
import { changeMacros, macrosOf } from './macro-list'
import { hasValidLoops } from './macro-loops'
import { deleteMacroWork, saveLocalStorageMacroToIotDb } from './works/macro-works'

const DEFAULT_PAUSE = 50

/** Opens a macro in the editor, which works on a copy: only saving changes the list. */
export function selectMacro(store: AppStore, id?: string): void {
  store.currentSelectMacro = structuredClone(macrosOf(store).find(macro => macro.id === id))
}

/** The keys and buttons that are pressed more often than released. */
function unreleased({ event }: MacroRecord): string[] {
  const counts = new Map<string, number>()
  for (const it of event) {
    if (it.type !== 'keyboard' && it.type !== 'mouse') continue
    const name = `${it.type} ${it.keyCode}`
    counts.set(name, (counts.get(name) ?? 0) + (it.isDown ? 1 : -1))
  }
  return [...counts].flatMap(([name, count]) => (count > 0 ? name.split(' ')[1] : []))
}

/** A macro that never releases a key would leave it pressed for ever. */
export function checkAreAllKeysReleased(store: AppStore): boolean {
  const codes = store.currentSelectMacro ? unreleased(store.currentSelectMacro) : []
  if (!codes.length) return true
  tell('error', '{keys} 没有对应的抬起事件,保存宏失败', { keys: codes.map(code => `[${code}]`).join(' ') })
  return false
}

export function restoreCurrentMacroFromLocalStorage(store: AppStore): void {
  const macro = store.currentSelectMacro
  if (!macro) return
  const saved = macrosOf(store).find(({ id }) => id === macro.id)
  Object.assign(macro, saved ? structuredClone(saved) : { event: [] })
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

/** Ends a recording; false when it was to be saved and is not. */
export async function stopRecording(store: AppStore, save = true): Promise<boolean> {
  endRecording(store)
  if (checkAreAllKeysReleased(store)) return !save || saveMacro(store)
  restoreCurrentMacroFromLocalStorage(store)
  return false
}

function withMacro(macros: MacroRecord[], macro: MacroRecord): MacroRecord[] {
  const isKnown = macros.some(({ id }) => id === macro.id)
  return isKnown ? macros.map(other => (other.id === macro.id ? macro : other)) : [...macros, macro]
}

/** Saves the macro in the editor, beside the others and among the works. False when it is not saved everywhere. */
export async function saveMacro(store: AppStore): Promise<boolean> {
  const macro = store.currentSelectMacro
  if (store.宏编辑.isRecord !== 'stop') {
    tell('error', '请先停止录制')
    return false
  }
  if (!macro || !hasValidLoops(macro)) return false
  if (!checkAreAllKeysReleased(store)) {
    restoreCurrentMacroFromLocalStorage(store)
    return false
  }
  macro.id ||= crypto.randomUUID()
  const saved = structuredClone(macro)
  const isSaved = changeMacros(store, macros => withMacro(macros, saved)) && (await keepAsWork(store, saved))
  tell(isSaved ? 'success' : 'error', isSaved ? '保存成功' : '保存失败')
  return isSaved
}

const keepAsWork = async (store: AppStore, macro: MacroRecord) =>
  !store.isUseIotSDK || (await saveLocalStorageMacroToIotDb(store, macro))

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

/** Names a macro anew, also the copy in the editor. */
export function renameMacro(store: AppStore, id: string, name: string): boolean {
  const isStored = changeMacros(store, macros => macros.map(macro => (macro.id === id ? { ...macro, name } : macro)))
  if (isStored && store.currentSelectMacro?.id === id) store.currentSelectMacro.name = name
  return isStored
}

/** Drops a macro, with the local services also from the works; the editor then shows the one after or before it. */
export async function deleteMacro(store: AppStore, id: string): Promise<boolean> {
  const isGone = !store.isUseIotSDK || (await deleteMacroWork(id))
  if (isGone === 'no works') {
    tell('error', '宏不存在于IOT DB中')
    return false
  }
  const at = macrosOf(store).findIndex(macro => macro.id === id)
  const isDeleted = isGone && changeMacros(store, macros => macros.filter(macro => macro.id !== id))
  tell(isDeleted ? 'success' : 'error', isDeleted ? '删除当前作品成功' : '删除当前作品失败')
  const rest = macrosOf(store)
  if (isDeleted && store.currentSelectMacro?.id === id) selectMacro(store, (rest[at] ?? rest.at(-1))?.id)
  return isDeleted
}

/** Adds an empty macro and opens it in the editor. */
export async function createMacro(store: AppStore): Promise<boolean> {
  const macro = freshMacro(store)
  if (!changeMacros(store, macros => [...macros, macro]) || !(await keepAsWork(store, macro))) return false
  selectMacro(store, macro.id)
  return true
}
