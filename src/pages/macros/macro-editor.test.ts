import { beforeEach, expect, it } from 'vitest'
import { messageSubject, type UserMessage } from '@/device/core/subjects'
import { macroToBytes, yc500Macros } from '@/device/codec/macro-codec'
import type { AppStore } from '@/store/app-store'
import { type MacroEvent, uiMacroEventListToMacroList } from '@/store/macros/macro-events'
import { macrosOf } from '@/store/macros/macro-list'
import { renameMacro } from '@/store/macros/macros'
import { stubStorage } from '@/store/storage.test-support'
import { storeWithKeyboard } from '@/store/store.test-support'
import { MacroEditor } from './macro-editor'

const storage = stubStorage()
const messages: UserMessage['message'][] = []
// Subscribed once for all tests, so the array has to stay the same one; it is emptied through its
// length and never replaced.
messageSubject.subscribe(({ message }) => messages.push(message))

let store: AppStore
let editor: MacroEditor
let now: number

// The storage is emptied before the store and the editor are made, so that neither finds macros of
// the test before.
beforeEach(() => {
  storage.full = false
  storage.texts.clear()
  ;({ store } = storeWithKeyboard())
  editor = new MacroEditor(store)
  now = 1000
  messages.length = 0
})

/**
 * Each event moves the clock on by its own gap, even if the editor then ignores it. That is why
 * ignored events still lengthen the next pause.
 */
const keyEvent = (code: string, after: number) => ({ code, timeStamp: (now += after) }) as KeyboardEvent
const down = (code: string, after = 10) => editor.press(keyEvent(code, after))
const up = (code: string, after = 10) => editor.release(keyEvent(code, after))
/**
 * Only presses the button; its release has to come from the editor or from releaseHeld.
 */
const click = (button: number) => editor.press({ button, timeStamp: (now += 10) } as MouseEvent)

function tap(code: string, after?: number): void {
  down(code, after)
  up(code, after)
}

/**
 * A release is marked with "'", and a pause is its bare number. Of a move only the type is kept,
 * not the place.
 */
const wordOf = (event: MacroEvent) => {
  if (event.type === 'delay') return event.delay
  return event.type === 'position' ? 'move' : event.keyCode + (event.isDown ? '' : "'")
}
const shown = () => editor.events.map(wordOf)

// KeyZ went down before the recording, so its release is left out. The 90000 ms are cut to 65535.
// The two presses that are refused and the click that follows take 10 ms each, which makes the
// pause of 30; the last event gets a pause of 50.
it('records each press once, with the time between events, and saves it all', async () => {
  down('KeyZ')
  editor.record()
  up('KeyZ')
  down('KeyA')
  up('KeyA', 90_000)
  expect(down('AudioVolumeUp')).toBe(false)
  expect(click(5)).toBe(false)
  click(3)
  editor.releaseHeld((now += 10))
  await editor.save()
  expect(shown()).toEqual(['KeyA', 65535, "KeyA'", 30, 'mouse_back', 10, "mouse_back'", 50])
  expect(macrosOf(store)[0].event).toEqual(editor.events)
  expect(messages).toEqual(['保存成功'])
})

// The 300 ms before the press, the 10 ms of the key and the pause at the end all give way to 7.
it('replaces every pause while they are fixed', async () => {
  Object.assign(store.宏编辑, { isFixed: true, fixedTime: 7 })
  editor.record()
  tap('KeyA', 300)
  await editor.save()
  expect(shown()).toEqual(['KeyA', 7, "KeyA'", 7])
})

it.each([10, 5000])('a full macro releases all its keys and fits every device, with pauses of %i ms', async pause => {
  editor.record()
  const keys = ['KeyA', 'KeyB', 'KeyC']
  // Three keys are held together each time, so that the limit can be reached while some are still
  // down. The loop ends with the first message.
  while (!messages.length) {
    for (const key of keys) down(key, pause)
    for (const key of keys) up(key, pause)
  }
  expect(messages[0]).toBe('宏已录满')
  expect(await editor.save()).toBe(true)
  // The lower bound shows that the macro is really close to full, and not cut off early.
  expect(macroToBytes(uiMacroEventListToMacroList(editor.events), 1, yc500Macros)!.length).toBeGreaterThan(230)

  // What little room is left is filled with single presses, until one of them is refused.
  messages.length = 0
  while (!messages.length) {
    editor.awaitPress()
    down('KeyD')
  }
  const full = editor.events
  // A move is refused as well, with the same message, and the events stay as they were.
  editor.addAfter(full[0], 'position')
  expect([messages, editor.events]).toEqual([['宏已录满', '宏已录满'], full])
  expect(macroToBytes(uiMacroEventListToMacroList(full), 1, yc500Macros)).toBeDefined()
})

// releaseHeld writes the release after 10 ms. The real one comes 10 ms later and adds nothing, so
// KeyA follows after 20.
it('releases what is held when the window loses the focus, and goes on recording', () => {
  editor.record()
  down('AltLeft')
  editor.releaseHeld((now += 10))
  up('AltLeft')
  tap('KeyA')
  expect(shown()).toEqual(['AltLeft', 10, "AltLeft'", 20, 'KeyA', 10, "KeyA'"])
})

// The second press puts in the missing release with a pause of 0 behind it, so that presses and
// releases still alternate.
it('takes a key that is pressed again for released', () => {
  editor.record()
  down('KeyC')
  tap('KeyC')
  expect(shown()).toEqual(['KeyC', 10, "KeyC'", 0, 'KeyC', 10, "KeyC'"])
})

it('keeps what is added while a release is missing, and saves once the press is gone too', async () => {
  editor.record()
  tap('KeyA')
  editor.end()
  // The release goes together with its pause, which leaves KeyA down for good.
  editor.delete(editor.events[2])
  editor.awaitPress()
  down('KeyB')
  expect([shown(), messages]).toEqual([['KeyA', 10, 'KeyB', 50, "KeyB'", 50], []])

  // Both the save and the creation fail over the missing release: six events remain, there are two
  // messages and still one macro.
  expect(await editor.save()).toBe(false)
  await editor.create()
  expect([shown().length, messages.length, macrosOf(store).length]).toEqual([6, 2, 1])
  // The lone press is now replaced by a click, which brings its own release. That makes eight
  // events, and creating another macro can save them.
  editor.changePress(editor.events[0])
  click(0)
  await editor.create()
  expect(macrosOf(store).map(({ event }) => event.length)).toEqual([8, 0])
})

it('takes AltGr as a single press, though Windows tells of a left Ctrl first', () => {
  editor.awaitPress()
  // Both go down before either comes up, as with AltGr. The Ctrl is dropped, while a Ctrl that is
  // tapped alone, further down, is kept.
  for (const code of ['ControlLeft', 'AltRight']) down(code)
  for (const code of ['ControlLeft', 'AltRight']) up(code)
  expect(shown()).toEqual(['AltRight', 50, "AltRight'", 50])
  editor.awaitPress()
  tap('ControlLeft')
  expect(shown().slice(4)).toEqual(['ControlLeft', 50, "ControlLeft'", 50])
})

it('saves a macro before another one is opened, and keeps it open when that fails', async () => {
  await editor.create()
  await editor.create()
  const [first, second] = macrosOf(store).map(({ id }) => id)
  editor.awaitPress()
  down('KeyA')
  // From here on no save succeeds, so opening and creating must both leave the second macro open
  // with its four events.
  storage.full = true
  await editor.open(first)
  await editor.create()
  expect([store.currentSelectMacro!.id, shown().length, macrosOf(store).length]).toEqual([second, 4, 2])
  const noRoom = '存储空间已满，请删除不再需要的宏'
  expect(messages).toEqual([noRoom, noRoom])

  storage.full = false
  // The name is changed while the events are still unsaved. Opening the first macro then saves
  // them, and must not bring the old name back.
  await renameMacro(store, second, 'Jump')
  await editor.open(first)
  expect(store.currentSelectMacro!.id).toBe(first)
  expect(macrosOf(store)[1]).toMatchObject({ name: 'Jump', event: { length: 4 } })
})

it('goes on with other macros while the driver support keeps none', async () => {
  // Nobody answers there.
  store.isUseIotSDK = true
  await editor.create()
  editor.awaitPress()
  down('KeyA')
  await editor.create()
  const [first, second] = macrosOf(store)
  // The first macro keeps its four events in the store, and the editor has moved on to the second
  // with nothing left to save.
  expect([first.event.length, store.currentSelectMacro!.id, editor.isUnsaved]).toEqual([4, second.id, false])
  await editor.open(first.id)
  expect(shown()).toHaveLength(4)
})

// From the middle of three, the next one opens; from the end, the one before; after the last one,
// none is open.
it('shows the next macro after a deletion, else the one before', async () => {
  for (let count = 0; count < 3; count++) await editor.create()
  const [first, second, third] = macrosOf(store).map(({ id }) => id)
  await editor.open(second)
  await editor.remove(second)
  expect(store.currentSelectMacro!.id).toBe(third)
  await editor.remove(third)
  expect(store.currentSelectMacro!.id).toBe(first)
  await editor.remove(first)
  expect(store.currentSelectMacro).toBeUndefined()
})
