import type { AppStore } from '../app-store'
import { addFrame, addUndoList, syncKeyboardColorsToCurrentFrame } from './light-editor'

/** What a stroke makes besides a picture: a frame for each key, with that key alone or with all before it. */
export type AutomaticFrames = 'movingDot' | 'growingTrail' | undefined

const RANDOM_COLOURS = 0xffffff

function paint(store: AppStore, code: string): void {
  const { isRandomColor, penColor } = store.state_lightCustomizationPage
  const key = store.keyboardState.keys[code]
  key.isSelected = true
  key.keyColor = isRandomColor ? Math.floor(Math.random() * RANDOM_COLOURS) : penColor
  store.当前选中按键_单键 = code
  if (!store.当前选中按键_多键.includes(code)) store.当前选中按键_多键 = [...store.当前选中按键_多键, code]
}

/** The colour of the key becomes that of the pen. */
function pick(store: AppStore, code: string): void {
  const editor = store.state_lightCustomizationPage
  editor.penColor = store.keyboardState.keys[code].keyColor
  editor.penColorPickerOn = false
}

/** A stroke over the keys; one that only takes a colour ends with its first key. */
export function beginStroke(store: AppStore, code: string, automatic: AutomaticFrames): 'painting' | 'picking' {
  const editor = store.state_lightCustomizationPage
  if (editor.penColorPickerOn) {
    pick(store, code)
    return 'picking'
  }
  addUndoList(store)
  if (!editor.totalFrames.length) addFrame(store)
  if (automatic) addFrame(store)
  paint(store, code)
  return 'painting'
}

export function continueStroke(store: AppStore, code: string, automatic: AutomaticFrames): void {
  if (automatic) {
    syncKeyboardColorsToCurrentFrame(store)
    if (!addFrame(store)) return
  }
  if (automatic === 'movingDot') for (const key of Object.values(store.keyboardState.keys)) key.keyColor = 0
  paint(store, code)
}

/** What was painted belongs to the frame, wherever the stroke ends. */
export const endStroke = syncKeyboardColorsToCurrentFrame
