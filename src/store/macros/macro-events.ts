import { macroLength } from '@/device/codec/macro-codec'
import { hidCodeMapHtmlCode, htmlCodeMapHIDCode } from '@/device/core/key-codes'
import type { MacroType } from '@/device/core/key-config'
import type { MacroStep } from '@/device/core/macro'
import { KeyCode } from '@/device/core/special-key-code'

/** How a key plays its macro: a number of times, while it is held, or from one press to the next. */
export type PlayMode = '循环次数' | '按下播放' | '使用指派按键切换开/关播放'

type MouseKey = 'mouse_left' | 'mouse_right' | 'mouse_middle' | 'mouse_forward' | 'mouse_back'

/** One event of a macro as the editor shows it. */
export type MacroEvent =
  | { type: 'keyboard'; keyCode: string; isDown: boolean }
  | { type: 'mouse'; keyCode: MouseKey; isDown: boolean }
  /** In milliseconds. */
  | { type: 'delay'; delay: number }
  /** The pointer moves by so much. */
  | { type: 'position'; x: number; y: number }

/** A key or mouse button that goes down or up. */
export type MacroPress = Extract<MacroEvent, { isDown: boolean }>

export interface MacroRecord {
  id: string
  name: string
  delay: number
  loopTime: number
  type: PlayMode
  event: MacroEvent[]
}

const LONGEST_DELAY = 0xffff
const MOST_RECORDED_BYTES = 248
const MOST_SHARED_BYTES = 256

const playModes: Record<PlayMode, MacroType> = {
  循环次数: 'repeat_times',
  按下播放: 'touch_repeat',
  '使用指派按键切换开/关播放': 'on_off',
}

const mouseKeys: Record<MouseKey, KeyCode> = {
  mouse_left: KeyCode.Left,
  mouse_right: KeyCode.Right,
  mouse_middle: KeyCode.Middle,
  mouse_forward: KeyCode.Forward,
  mouse_back: KeyCode.Back,
}

export const mouseButtonLabels = {
  mouse_left: '鼠标左键',
  mouse_right: '鼠标右键',
  mouse_middle: '鼠标滚轮点击',
  mouse_forward: '鼠标前进',
  mouse_back: '鼠标后退',
} as const satisfies Record<MouseKey, string>

const buttonOrder: MouseKey[] = ['mouse_left', 'mouse_middle', 'mouse_right', 'mouse_back', 'mouse_forward']

/** The mouse key of a pointer event's button number. */
export const mouseEventButtonToMouseKey = (button: number): MouseKey | undefined => buttonOrder[button]

/** What was pressed or released, and the time since the event before it; the first event of a recording has none. */
export function getEvent(event: KeyboardEvent | MouseEvent, action: 'down' | 'up', previous: number) {
  const isKey = 'code' in event
  const delay = Math.min(Math.round(event.timeStamp) - previous, LONGEST_DELAY)
  return {
    type: isKey ? ('keyboard' as const) : ('mouse' as const),
    delay: previous === 0 ? undefined : delay,
    isDown: action === 'down',
    code: isKey ? event.code : mouseEventButtonToMouseKey(event.button),
  }
}

export const isPlayMode = (mode: unknown): mode is PlayMode => Object.hasOwn(playModes, String(mode))

export const uiMacroTypeToMacroType = (mode: PlayMode): MacroType => playModes[mode]

export const macroTypeToPlayMode = (type?: MacroType): PlayMode =>
  (Object.keys(playModes) as PlayMode[]).find(mode => playModes[mode] === type) ?? '循环次数'

/** Media keys and the like have no usage that a macro could play. */
export function playableUsageOf(code: string): number {
  const usage = htmlCodeMapHIDCode(code) ?? 0
  return usage <= 255 ? usage : 0
}

function stepOf(event: MacroEvent): MacroStep {
  if (event.type === 'delay') return { type: 'delay', value: event.delay }
  if (event.type === 'position') return { type: 'mouse_move', dx: event.x, dy: event.y }
  const action = event.isDown ? 'down' : 'up'
  return event.type === 'keyboard'
    ? { type: 'keyboard', action, value: playableUsageOf(event.keyCode) }
    : { type: 'mouse_button', action, value: mouseKeys[event.keyCode] ?? KeyCode.Left }
}

export const uiMacroEventListToMacroList = (events: MacroEvent[]) => events.map(stepOf)

const mouseKeyOf = (button: KeyCode) => (Object.keys(mouseKeys) as MouseKey[]).find(key => mouseKeys[key] === button)

function uiEventOf(step: MacroStep): MacroEvent {
  switch (step.type) {
    case 'delay':
      return { type: 'delay', delay: step.value }
    case 'mouse_move':
      return { type: 'position', x: step.dx, y: step.dy }
    case 'keyboard':
      return { type: 'keyboard', keyCode: hidCodeMapHtmlCode(step.value) ?? '', isDown: step.action === 'down' }
    case 'mouse_button':
      return { type: 'mouse', keyCode: mouseKeyOf(step.value) ?? 'mouse_left', isDown: step.action === 'down' }
  }
}

export const macroStepsToUiEvents = (steps: MacroStep[] = []) => steps.map(uiEventOf)

/** Bytes that events take on a device. The last one may still wait for its pause, which then counts nothing. */
export function recordedLength(events: MacroEvent[]): number {
  if (!events.length || events.at(-1)!.type === 'delay') return macroLength(uiMacroEventListToMacroList(events))
  return macroLength(uiMacroEventListToMacroList([...events, { type: 'delay', delay: 1 }])) - 1
}

/** Whether a recording has outgrown what every device keeps of a macro. */
export const checkUiMacroListIsFull = (events: MacroEvent[]) => recordedLength(events) > MOST_RECORDED_BYTES

export const checkIsSharedMacroLengthFull = (steps: MacroStep[]) => macroLength(steps) > MOST_SHARED_BYTES
