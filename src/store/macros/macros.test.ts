/*
 * Takes macros through recording, saving, renaming, deleting and the exchange with the works. One
 * stubbed storage, one works store and one list of messages serve all tests; beforeEach empties
 * them and makes a new store. The helpers act on the variable `store`, which restart() replaces
 * while the storage stays, as on a reload; a second store beside it stands for another page.
 * Expectations compare the copy in the editor, the list, and what storage or works hold. A late
 * test shuts the works down, so those that need them come before it.
 */
import { afterAll, beforeEach, describe, expect, it } from 'vitest'
import type { KeyConfig } from '@/device/core/key-config'
import { messageSubject } from '@/device/core/subjects'
import { fillIn } from '@/languages/strings'
import { getIotDbMacroIdByLocalStorageMacroId } from '@/spare/works'
import type { AppStore } from '../app-store'
import { checkUiMacroListIsFull, getEvent, type MacroEvent, uiMacroEventListToMacroList } from './macro-events'
import { changeMacros, holdsUnkeptMacros, macrosOf, readMacrosAnew, savedMacro } from './macro-list'
import { createMacro, deleteMacro, renameMacro, saveMacro, selectMacro, stopRecording } from './macros'
import { pickedMacro, pickMacro } from './picked-macro'
import { stubStorage } from '../storage.test-support'
import { storeWithKeyboard } from '../store.test-support'
import { unreleasedPresses } from './unreleased-presses'
import { saveLocalStorageMacroToIotDb, syncIotDbMacrosToLocalStorage } from './macro-works'
import { pack } from '../packing'
import { deleteItem, listItems, saveItemToDb } from '../works-store'
import { startWorksStore } from '../works/works.test-support'

/**
 * beforeEach clears the texts but not the flags `full` and `blocked`, so a test that sets one has
 * to set it back.
 */
const storage = stubStorage()
const manager = await startWorksStore()
const messages: string[] = []
let lastType: string
// Values are filled in here, so tests compare the text as a user reads it. `lastType` belongs to
// the newest message alone.
messageSubject.subscribe(({ type, message, values = {} }) => {
  lastType = type
  messages.push(fillIn(`${message}`, values))
})
afterAll(() => manager.end())

let store: AppStore
/**
 * The storage is left as it is: what the new store knows afterwards must have come from there or
 * from the works.
 */
const restart = () => ({ store } = storeWithKeyboard())

beforeEach(async () => {
  // Once the works are shut down they give no list, and the fallback lets the remaining tests
  // start all the same.
  for (const work of (await listItems('macro')) ?? []) await deleteItem(work, 'macro')
  storage.texts.clear()
  restart()
  // Emptied last, and in place, because the subscriber above goes on pushing into this same array.
  messages.length = 0
})

const key = (keyCode: string, isDown: boolean): MacroEvent => ({ type: 'keyboard', keyCode, isDown })
const pause = (delay: number): MacroEvent => ({ type: 'delay', delay })
/**
 * Three events without a pause at the end, so a recording of one press on an empty macro saves
 * four: endRecording adds the last.
 */
const press = (keyCode: string) => [key(keyCode, true), pause(10), key(keyCode, false)]

const names = () => macrosOf(store).map(({ name }) => name)
/**
 * Looked up on every call, since selecting or creating a macro puts another copy in the editor.
 * One must be open by then.
 */
const edit = () => store.currentSelectMacro!

async function record(...events: MacroEvent[]): Promise<void> {
  // The events go straight into the editor's copy, behind those already there. stopRecording sets
  // the state to 'stop' before it saves; saveMacro refuses in any other state.
  store.宏编辑.isRecord = 'start'
  edit().event.push(...events)
  await stopRecording(store)
}

describe('a macro', () => {
  it('is there after a restart once it was recorded, with a pause behind its last event', async () => {
    await createMacro(store)
    await record(...press('KeyA'))
    // createMacro succeeds silently, so the one message comes from the save.
    expect(messages).toEqual(['保存成功'])
    restart()
    expect(macrosOf(store)).toMatchObject([{ name: '新的宏1', event: [...press('KeyA'), pause(50)] }])
  })

  it('that leaves a key pressed is refused, with the names that stand on keys, and stays in the editor', async () => {
    store.keyboardLanguage = 'german'
    await createMacro(store)
    await record(...press('KeyA'))
    // On a German keyboard KeyZ carries a Y. The release of KeyA has no open press before it,
    // because the first recording ended its own, so it is not reported.
    await record(key('KeyZ', true), { type: 'mouse', keyCode: 'mouse_left', isDown: true }, key('KeyA', false))
    expect(messages.at(-1)).toMatch(/^\[Y\] \[鼠标左键\] /)
    // The editor has 4 saved events, 3 new ones and the pause, which makes 8. The refused save
    // leaves the list at 4.
    expect([edit().event.length, macrosOf(store)[0].event.length]).toEqual([8, 4])
  })

  it.each([
    [0, 1, '宏循环次数不能小于1'],
    [70000, 65535, '宏循环次数超过最大限值65535'],
  ])('that is to be played %i times is corrected first', async (loopTime, corrected, message) => {
    await createMacro(store)
    edit().loopTime = loopTime
    expect(await saveMacro(store)).toBe(false)
    // The correction reaches the editor's copy but still refuses the save, so the list keeps 1 and
    // the user sees the new number before saving again.
    expect([edit().loopTime, macrosOf(store)[0].loopTime, messages]).toEqual([corrected, 1, [message]])
    edit().loopTime = loopTime
    // This type ignores the number of repetitions: correctLoops returns at once, and even 70000
    // passes uncorrected.
    edit().type = '按下播放'
    expect(await saveMacro(store)).toBe(true)
  })

  it('is not lost when the storage is full or another one is damaged', async () => {
    await createMacro(store)
    storage.full = true
    edit().name = 'B'
    expect(await saveMacro(store)).toBe(false)
    expect([messages, names()]).toEqual([['存储空间已满，请删除不再需要的宏'], ['新的宏1']])
    storage.full = false
    const stored = JSON.parse(storage.texts.get('ALL_MACROS')!)
    const damaged = [{ type: 'delay' }, { type: 'mouse', keyCode: 'mouse_tail', isDown: true }]
    // Both damaged records, a pause without a length and an unknown mouse button, bear the id of
    // the good one and stand before it. They must be dropped without taking it along.
    const withDamaged = [...damaged.map(event => ({ ...stored[0], event: [event] })), ...stored]
    storage.texts.set('ALL_MACROS', JSON.stringify(withDamaged))
    restart()
    expect(names()).toEqual(['新的宏1'])
  })

  it('can be used until the page closes where the browser keeps nothing, and is not called saved', async () => {
    storage.blocked = true
    await createMacro(store)
    await record(...press('KeyA'))
    pickMacro(store, edit().id)
    // Four events in the picked macro show that the save took effect in memory, although the
    // storage took nothing.
    expect([names(), pickedMacro(store)?.event.length, holdsUnkeptMacros(store)]).toEqual([['新的宏1'], 4, true])
    expect(messages).toEqual([expect.stringMatching(/^在关闭本页面之前可以使用此宏/)])
    await deleteMacro(store, edit().id)
    expect(holdsUnkeptMacros(store)).toBe(false)
    storage.blocked = false
  })

  it('outlives what another page saves, and a version that does not understand it', async () => {
    await createMacro(store)
    await createMacro(store)
    const { store: other } = storeWithKeyboard()
    expect(macrosOf(other)).toHaveLength(2)
    edit().name = 'Changed'
    await saveMacro(store)
    // An event type that this code does not know keeps the macro out of the list, but the next
    // write must leave its record in the storage.
    const later = { id: 'later', name: 'Later', loopTime: 1, type: '循环次数', event: [{ type: 'tilt' }] }
    storage.texts.set('ALL_MACROS', JSON.stringify([later, ...JSON.parse(storage.texts.get('ALL_MACROS')!)]))
    await createMacro(other)
    // The other page learns of 'Changed' while it writes. Its new macro was named before that,
    // when its list still held 1 and 2, hence number 3 although 2 is free by now.
    expect(macrosOf(other).map(({ name }) => name)).toEqual(['新的宏1', 'Changed', '新的宏3'])
    expect(JSON.parse(storage.texts.get('ALL_MACROS')!)).toContainEqual(later)
  })

  it('stays when the storage is cleared while its page is open', async () => {
    await createMacro(store)
    // The open page still has the first macro in its list, and the next change writes both.
    storage.texts.clear()
    await createMacro(store)
    restart()
    expect(names()).toEqual(['新的宏1', '新的宏2'])
  })

  it('gets the first free number', async () => {
    for (let count = 0; count < 3; count++) await createMacro(store)
    selectMacro(store, macrosOf(store)[1].id)
    edit().name = '我的新的宏7'
    await saveMacro(store)
    await createMacro(store)
    // A name counts wherever the prefix stands in it, so '我的新的宏7' takes 7. With 1, 3 and 7 taken,
    // the new macro gets 2 and goes to the end.
    expect(names()).toEqual(['新的宏1', '我的新的宏7', '新的宏3', '新的宏2'])
  })
})

describe('a page that goes on after another one', () => {
  let other: AppStore

  /** Both have the macro open, and the other one has changed it since. */
  beforeEach(async () => {
    await createMacro(store)
    await record(...press('KeyA'))
    ;({ store: other } = storeWithKeyboard())
    selectMacro(other, edit().id)
    // Saved without stopRecording, so no pause is added: 4 events and 3 more make 7.
    other.currentSelectMacro!.event.push(...press('KeyB'))
    await saveMacro(other)
    await createMacro(other)
    // Both stores tell their messages through one subject, so those of the preparation have to go.
    messages.length = 0
  })

  it('knows all macros as they are by now, also the one in its editor', async () => {
    readMacrosAnew(store)
    expect([names(), edit()]).toEqual([['新的宏1', '新的宏2'], macrosOf(other)[0]])
    await record(...press('KeyC'))
    // The editor took over the 7 events of the other page; 3 recorded ones and a pause make 11. An
    // outdated copy would have ended at 8.
    expect(macrosOf(store)[0].event).toHaveLength(11)
    await deleteMacro(store, edit().id)
    readMacrosAnew(other)
    // The two messages are those of the save and the deletion; reading anew adds none, as nothing
    // unsaved was at stake.
    expect([other.currentSelectMacro?.name, messages.length]).toEqual(['新的宏2', 2])
  })

  it('keeps what was not saved, and says that it would take the place of the other changes', () => {
    edit().event.push(...press('KeyC'))
    readMacrosAnew(store)
    expect([edit().event.length, macrosOf(store)[0].event.length]).toEqual([7, 7])
    // Both versions have 7 events, so the length can't tell them apart. The last event can: the
    // editor ends with KeyC, the saved one with KeyB.
    expect(edit().event.at(-1)).toEqual(key('KeyC', false))
    expect(messages).toEqual([expect.stringContaining('新的宏1')])
    // Reading again with the same unsaved changes must not repeat the warning.
    readMacrosAnew(store)
    expect(messages).toHaveLength(1)
  })
})

it('a release belongs to the press before it, not to one that follows', () => {
  // Equal in content but separate objects, so that indexOf finds the very press that was returned.
  const [first, second, late] = [key('KeyA', true), key('KeyA', true), key('KeyA', true)]
  const events = [key('KeyA', false), first, second, key('KeyA', false), late]
  // The release at 3 ends the nearest press before it, at 2. The one at 1 stays open, as does 4,
  // and the release at 0 ends nothing.
  expect(unreleasedPresses(events).map(press => events.indexOf(press))).toEqual([1, 4])
})

it('each save says when a device goes on playing former events', async () => {
  await createMacro(store)
  await record(...press('KeyA'))
  // As a keyboard tells them: pauses in a row are one.
  const macro = uiMacroEventListToMacroList([...press('KeyA'), pause(30), pause(20)])
  const played: KeyConfig = { type: 'ConfigMacro', original: 4, index: 0, macro, macroType: 'on_off', repeatCount: 1 }
  const play = (config: KeyConfig) => (store.getCurrentDevice().KB改键设置.所有Fn改键信息[0].configs = [config])
  play(played)
  // A new name leaves the events alone, so what the device plays is still current.
  edit().name = 'Reload'
  await saveMacro(store)
  expect(messages.at(-1)).toBe('保存成功')
  await record(...press('KeyB'))
  // Something is left to do, which takes time to read.
  expect([messages.at(-1), lastType]).toEqual([expect.stringMatching(/^保存成功。./), 'warning'])
  restart()
  play(played)
  selectMacro(store, macrosOf(store)[0].id)
  // The device is two versions behind by now: it has KeyA alone, while the list had KeyA and KeyB
  // before this save. Versions noted before the restart must still count.
  await record(...press('KeyC'))
  expect(messages.at(-1)).toMatch(/^保存成功。./)
  // Not awaited on purpose: the key gets the new events while the save is under way, and the
  // outcome is judged only after that.
  const saving = record(...press('KeyE'))
  play({ ...played, macro: uiMacroEventListToMacroList(edit().event) })
  await saving
  expect(messages.at(-1)).toBe('保存成功')

  const { device: other } = storeWithKeyboard()
  store.deviceDic['3096_other'] = other
  other.deviceType.displayName = 'Other'
  other.KB改键设置.所有改键信息[0].configs = [{ ...played, macro: uiMacroEventListToMacroList(edit().event) }]
  await record(...press('KeyD'))
  expect(messages.at(-1)).toMatch(/^保存成功。.*Other/)
})

it('a macro is deleted from the works too, if they know it', async () => {
  store.isUseIotSDK = true
  store.currentSelectMacro = { id: '', name: 'A', delay: 1, loopTime: 1, type: '循环次数', event: [] }
  // This goes round keep(), which notes a change and passes it on, so the works hold no copy.
  // Deleting must succeed even so.
  const addUnknown = () => changeMacros(store, macros => [...macros, { ...edit(), id: 'unknown' }])
  addUnknown()
  expect([await deleteMacro(store, 'unknown'), names()]).toEqual([true, []])
  addUnknown()
  await saveMacro(store)
  const { id } = edit()
  expect(await deleteMacro(store, 'unknown')).toBe(true)
  expect(await deleteMacro(store, id)).toBe(true)
  expect([await getIotDbMacroIdByLocalStorageMacroId(id), names()]).toEqual([undefined, []])
  const deleted = '删除当前作品成功'
  expect(messages).toEqual([deleted, '保存成功', deleted, deleted])
})

it('a macro from the community keeps its new name, and once deleted does not come back with the next one', async () => {
  store.isUseIotSDK = true
  const shared = { id: 'shared', name: 'Shared', delay: 1, loopTime: 1, type: '循环次数', event: press('KeyA') }
  const work = { title: '', describe: '', screen_type: 'macro', create_at: 0, company: '', width: 0, height: 0 }
  // The work is called 'download' but holds a macro with the id 'shared', so the two ids differ as
  // they do for shared works.
  await saveItemToDb({ ...work, id: 'download', data: pack(JSON.stringify(shared)) }, 'macro')
  await syncIotDbMacrosToLocalStorage(store)
  // Renaming saves a second work, under the id 'shared'. The next sync must prefer it to
  // 'download', which still has the old name.
  await renameMacro(store, 'shared', 'Mine')
  storage.texts.clear()
  restart()
  store.isUseIotSDK = true
  await syncIotDbMacrosToLocalStorage(store)
  expect(names()).toContain('Mine')
  // Both works have to go. If 'download' stayed, the next sync would bring the macro back under
  // its first name.
  expect(await deleteMacro(store, 'shared')).toBe(true)
  await syncIotDbMacrosToLocalStorage(store)
  expect(names()).not.toContain('Shared')
  expect(names()).not.toContain('Mine')
})

it('a macro that an earlier version has numbered is there once, and goes when it is deleted', async () => {
  store.isUseIotSDK = true
  // The id is the number 7 here but the text '7' among the works. Unless both are compared as
  // text, the sync would add the macro a second time.
  const numbered = { id: 7, name: 'Old', delay: 1, loopTime: 1, type: '循环次数', event: press('KeyA') }
  storage.texts.set('ALL_MACROS', JSON.stringify([numbered]))
  const work = { title: '', describe: '', screen_type: 'macro', create_at: 0, company: '', width: 0, height: 0 }
  await saveItemToDb({ ...work, id: '7', data: pack(JSON.stringify(numbered)) }, 'macro')
  await syncIotDbMacrosToLocalStorage(store)
  expect(names()).toEqual(['Old'])
  expect(await deleteMacro(store, macrosOf(store)[0].id)).toBe(true)
  await syncIotDbMacrosToLocalStorage(store)
  expect(names()).toEqual([])
})

it('works that were out of reach get what was changed and deleted meanwhile, unless another browser was later', async () => {
  store.isUseIotSDK = true
  for (const name of ['Changed', 'Deleted', 'Saved elsewhere']) {
    await createMacro(store)
    edit().name = name
    await saveMacro(store)
  }
  const [changed, deleted, later] = macrosOf(store)
  // From here on changes are merely noted, for the works to get later.
  store.isUseIotSDK = false
  selectMacro(store, changed.id)
  await record(...press('KeyA'))
  await deleteMacro(store, deleted.id)
  await deleteMacro(store, later.id)
  const elsewhere = { ...later, name: 'Later' }
  const work = { title: '', describe: '', screen_type: 'macro', company: '', width: 0, height: 0 }
  const data = pack(JSON.stringify(elsewhere))
  // Dated a second ahead, so that it is later than the deletion noted above. passOn then leaves
  // the work alone, and the sync brings the macro back.
  await saveItemToDb({ ...work, id: later.id, create_at: Date.now() + 1000, data }, 'macro')

  restart()
  store.isUseIotSDK = true
  await syncIotDbMacrosToLocalStorage(store)
  expect(macrosOf(store)).toEqual([expect.objectContaining({ name: 'Changed' }), elsewhere])
  // A browser that has forgotten everything gets the same, beside what was made in it since.
  storage.texts.clear()
  restart()
  await createMacro(store)
  await syncIotDbMacrosToLocalStorage(store)
  // Sorted, because the order in which the works come is not what is tested.
  expect(names().toSorted()).toEqual(['Changed', 'Later', '新的宏1'])
  // Three recorded events and the pause: the works got the version that was saved while they were
  // out of reach.
  expect(savedMacro(store, changed.id)?.event).toHaveLength(4)
})

it('macros among the works come back, shared ones too, and damaged ones harm nobody', async () => {
  store.isUseIotSDK = true
  await createMacro(store)
  const [own] = macrosOf(store)
  const value = {
    macro: [{ type: 'keyboard', action: 'down', value: 4 }],
    macroType: 'on_off',
    repeatCount: 0,
  }
  const shared = { localId: 'shared', name: 'Shared', value }
  const work = { title: '', describe: '', screen_type: 'macro', create_at: 0, company: '', width: 0, height: 0 }
  const damaged = { ...shared, value: { macro: [{ type: 'jump' }] } }
  await saveItemToDb({ ...work, id: 'download', data: pack(JSON.stringify(shared)) }, 'macro')
  await saveItemToDb({ ...work, id: 'damaged', data: pack(JSON.stringify(damaged)) }, 'macro')
  await saveItemToDb({ ...work, id: 'cut', data: pack(JSON.stringify(own)).subarray(0, 20) }, 'macro')

  storage.texts.clear()
  restart()
  // Two syncs at once find the same macros missing. Each checks the list again when it adds them,
  // so none may appear twice.
  const syncs = [syncIotDbMacrosToLocalStorage(store), syncIotDbMacrosToLocalStorage(store)]
  // The works take a moment to come, in which the user goes on.
  await createMacro(store)
  const [recent] = macrosOf(store)
  await Promise.all(syncs)
  // The repeatCount of 0 becomes 1, and the works 'damaged' and 'cut' yield nothing.
  expect(macrosOf(store)).toEqual([
    recent,
    own,
    {
      id: 'shared',
      name: 'Shared',
      delay: 1,
      loopTime: 1,
      type: '使用指派按键切换开/关播放',
      event: [key('KeyA', true)],
    },
  ])
  expect(await getIotDbMacroIdByLocalStorageMacroId('shared')).toBe('download')
  manager.end()
  expect(await saveLocalStorageMacroToIotDb(store, own)).toBe(false)
  store.isUseIotSDK = true
  // When the works can't be read, the deletion fails as a whole and all three macros stay;
  // otherwise the next sync could bring the deleted one back.
  expect([await deleteMacro(store, own.id), names().length]).toEqual([false, 3])
})

it('a recording tells pauses by its events, and is full before a device could not keep it', () => {
  const event = { code: 'KeyA', timeStamp: 100_250.4 } as KeyboardEvent
  expect(getEvent(event, 'down', 0)).toEqual({ type: 'keyboard', delay: undefined, isDown: true, code: 'KeyA' })
  // The pause is the time since the previous event in whole milliseconds: 250.4 gives 250, and
  // 100249.4 is cut to 65535. A previous time of 0, as above, means there is none.
  expect([100_000, 1].map(previous => getEvent(event, 'up', previous).delay)).toEqual([250, 65535])
  const times = (count: number, ...events: MacroEvent[]) => Array.from({ length: count }, () => events).flat()
  const tap = [key('KeyA', true), pause(127), key('KeyA', false), pause(127)]
  expect([times(62, ...tap), times(63, ...tap)].map(checkUiMacroListIsFull)).toEqual([false, true])
  // Full with 63 events, while 248 are not too many above: more than the mere number of events
  // decides.
  expect(checkUiMacroListIsFull(times(63, key('KeyA', true)))).toBe(true)
  // The pause behind the last event is still to come.
  expect(checkUiMacroListIsFull(times(62, ...tap).slice(0, -1))).toBe(false)
})
