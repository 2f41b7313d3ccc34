import { stateChanged, tell } from '@/device/core/subjects'
import { type AppStore, appStore } from '@/store/app-store'
import {
  checkUiMacroListIsFull,
  getEvent,
  type MacroEvent,
  type MacroPress,
  recordedLength,
  playableUsageOf,
} from '@/store/macros/macro-events'
import { holdsUnkeptMacros, isMacroChanged } from '@/store/macros/macro-list'
import {
  createMacro,
  deleteMacro,
  endRecording,
  openNewMacro,
  selectMacro,
  stopRecording,
  usualPause,
} from '@/store/macros/macros'
import { unsavedWork } from '@/store/unsaved'
import { placeAfter, spliced, withDelay, without } from './event-edits'

/** Where the next press goes, and how many events it replaces there. */
interface CapturePlace {
  at: number
  count: 0 | 1
}

const LONGEST_DELAY = 0xffff
/** Pages tell by identity whether the events have changed. */
const noEvents: MacroEvent[] = []

/** What was pressed, if a macro can play it. */
function pressOf(event: KeyboardEvent | MouseEvent, isDown: boolean): MacroPress | undefined {
  const { type, code } = getEvent(event, isDown ? 'down' : 'up', 0)
  const isPlayable = type === 'mouse' ? code : code && playableUsageOf(code)
  return isPlayable ? ({ type, keyCode: code, isDown } as MacroPress) : undefined
}

const released = (press: MacroPress): MacroPress => ({ ...press, isDown: false })

/** What the macro page does to the macro that is open: records, takes single presses, changes events, saves. */
export class MacroEditor {
  /** Set while a single press is awaited. */
  capture?: CapturePlace
  /** The pointer move that was added last: its cell begins with an open field. */
  addedMove?: MacroEvent
  /** The key that began the recording, if it was one. It ends it too, and can't be recorded. */
  endKey?: string
  /** While another macro is being opened, the one in view takes no edits. */
  isBusy = false
  /** Recorded presses that wait for their release, by their codes. */
  private readonly held = new Map<string, MacroPress>()
  /** When the last event was recorded; 0 for none. */
  private lastTime = 0

  constructor(private readonly store: AppStore) {}

  get state() {
    return this.store.宏编辑.isRecord
  }

  get events(): MacroEvent[] {
    return this.store.currentSelectMacro?.event ?? noEvents
  }

  private set events(events: MacroEvent[]) {
    this.store.currentSelectMacro!.event = events
  }

  /** False, with a message, for what makes the macro longer than devices keep it. */
  private change(events: MacroEvent[]): boolean {
    const isTooLong = checkUiMacroListIsFull(events) && recordedLength(events) > recordedLength(this.events)
    if (isTooLong) tell('error', '宏已录满')
    else this.events = events
    return !isTooLong
  }

  // Recording

  record(endKey?: string): void {
    this.end()
    this.endKey = endKey
    if (!this.store.currentSelectMacro) openNewMacro(this.store)
    this.lastTime = 0
    this.store.宏编辑.isRecord = 'start'
  }

  /** Takes a press, for the recording or as the single one that is awaited; false when nobody wants it. */
  press(event: KeyboardEvent | MouseEvent): boolean {
    const press = pressOf(event, true)
    if (!press || this.state === 'stop') return false
    // Windows tells of a left Ctrl before AltGr: the one that was meant is released before anything else is pressed.
    if (this.capture && press.keyCode === 'ControlLeft') return true
    if (this.capture) this.take(press)
    else {
      // Some releases are never heard, such as those that the system takes for itself.
      this.release(event)
      this.recordPress(press, event.timeStamp)
    }
    return true
  }

  release(event: KeyboardEvent | MouseEvent): void {
    const press = pressOf(event, false)
    if (this.capture && press?.keyCode === 'ControlLeft') return this.take({ ...press, isDown: true })
    if (!press || !this.held.delete(press.keyCode)) return
    this.append(press, event.timeStamp)
  }

  /** A key whose release would no longer fit stayed pressed for ever, so its press is refused already. */
  private recordPress(press: MacroPress, time: number): void {
    const next = [...this.events, ...this.pauseUntil(time), press]
    const slowReleases = [...this.held.values(), press].flatMap(held => [this.pause(LONGEST_DELAY), released(held)])
    if (checkUiMacroListIsFull([...next, ...slowReleases])) return tell('error', '宏已录满')
    this.held.set(press.keyCode, press)
    this.append(press, time)
  }

  private append(event: MacroPress, time: number): void {
    this.events = [...this.events, ...this.pauseUntil(time), event]
    this.lastTime = Math.round(time)
  }

  private pause(delay: number): MacroEvent {
    const { isFixed, fixedTime } = this.store.宏编辑
    return { type: 'delay', delay: isFixed ? fixedTime : Math.min(delay, LONGEST_DELAY) }
  }

  private pauseUntil = (time: number) => (this.lastTime ? [this.pause(Math.round(time) - this.lastTime)] : [])

  /** Whoever leaves the window, or ends the recording, may still hold keys whose release is never heard. */
  releaseHeld(time = performance.now()): void {
    for (const press of this.held.values()) this.append(released(press), time)
    this.held.clear()
  }

  /** Ends a recording, and the wait for a single press. What was recorded stays in the editor. */
  end(): void {
    if (this.state === 'start') {
      this.releaseHeld()
      endRecording(this.store)
    }
    this.capture = undefined
    this.store.宏编辑.isRecord = 'stop'
  }

  // Single presses

  /** The next press goes to the end of the macro, or to the given place. */
  awaitPress(place?: CapturePlace): void {
    this.end()
    if (!this.store.currentSelectMacro) openNewMacro(this.store)
    this.capture = place ?? { at: this.events.length, count: 0 }
    this.store.宏编辑.isRecord = 'single'
  }

  private take(press: MacroPress): void {
    const { at, count } = this.capture!
    this.end()
    const tap = [press, usualPause(this.store), released(press), usualPause(this.store)]
    this.change(spliced(this.events, at, count, tap))
  }

  // Changes to single events

  /** Where the event stands, if it may be changed now. */
  private placeOf(event: MacroEvent): number {
    return this.state === 'stop' && !this.isBusy ? this.events.indexOf(event) : -1
  }

  changePress(event: MacroEvent): void {
    const at = this.placeOf(event)
    if (at >= 0) this.awaitPress({ at, count: 1 })
  }

  changeDelay(event: MacroEvent, delay: number): boolean {
    const at = this.placeOf(event)
    return at >= 0 && this.change(withDelay(this.events, at, delay))
  }

  changeMove(event: MacroEvent, x: number, y: number): void {
    const at = this.placeOf(event)
    if (at >= 0) this.events = this.events.with(at, { type: 'position', x, y })
  }

  delete(event: MacroEvent): void {
    const at = this.placeOf(event)
    if (at >= 0) this.events = without(this.events, at)
  }

  addAfter(event: MacroEvent, kind: 'key' | 'position'): void {
    const before = this.placeOf(event)
    if (before < 0) return
    const at = placeAfter(this.events, before)
    if (kind === 'key') return this.awaitPress({ at, count: 0 })
    const move: MacroEvent = { type: 'position', x: 0, y: 0 }
    if (this.change(spliced(this.events, at, 0, [move, usualPause(this.store)]))) this.addedMove = move
  }

  // Macros

  get isUnsaved(): boolean {
    return isMacroChanged(this.store)
  }

  /** Ends a recording too. */
  async save(): Promise<boolean> {
    this.end()
    return stopRecording(this.store)
  }

  /** Nothing else is opened, made or deleted until the work is done. */
  private async alone(work: () => Promise<void>): Promise<void> {
    if (this.isBusy) return
    this.end()
    this.isBusy = true
    await work().finally(() => (this.isBusy = false))
    stateChanged('at once')
  }

  private isReadyToLeave = async () => !this.isUnsaved || this.save()

  open(id: string): Promise<void> {
    return this.alone(async () => {
      if (id !== this.store.currentSelectMacro?.id && (await this.isReadyToLeave())) selectMacro(this.store, id)
    })
  }

  create(): Promise<void> {
    return this.alone(async () => {
      if (await this.isReadyToLeave()) await createMacro(this.store)
    })
  }

  remove(id: string): Promise<void> {
    return this.alone(async () => void (await deleteMacro(this.store, id)))
  }
}

export const macroEditor = new MacroEditor(appStore)

unsavedWork.add(() => macroEditor.isUnsaved)
unsavedWork.add(holdsUnkeptMacros)
