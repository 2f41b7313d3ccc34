import { clamp } from '@/common/clamp'
import type { LightFrame } from '@/device/core/device-state-model'
import { tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import type { OpenWork } from '../open-work'
import { areKept, keptAmong } from './kept-frames'
import type { LightStep } from './light-editor-state'
import { unsavedWork } from '../unsaved'

/** A keyboard counts the frames of an animation in one byte. */
export const MAX_FRAMES = 255
/** Milliseconds that a new frame stays. */
const FRAME_TIME = 100
const MOST_STEPS = 10

/** Colours by key code; a frame may come from another keyboard, or from somebody else. */
export const coloursOf = (frame?: LightFrame) => new Map(frame?.allKey.map(({ key, rgb }) => [key, rgb]))

const keysOf = (store: AppStore) => Object.entries(store.keyboardState.keys)

export const currentFrame = ({ state_lightCustomizationPage: editor }: AppStore): LightFrame | undefined =>
  editor.totalFrames[editor.currentIndex]

const stepOf = ({ currentIndex, totalFrames, work }: LightStep): LightStep => ({ currentIndex, totalFrames, work })

function show(
  { state_lightCustomizationPage: editor }: AppStore,
  { totalFrames, currentIndex }: Omit<LightStep, 'work'>,
): void {
  editor.totalFrames = totalFrames
  editor.currentIndex = clamp(currentIndex, 0, Math.max(totalFrames.length - 1, 0))
}

function replaceCurrentFrame(store: AppStore, change: Partial<LightFrame>): void {
  const { totalFrames, currentIndex } = store.state_lightCustomizationPage
  const frame = currentFrame(store)
  if (frame) store.state_lightCustomizationPage.totalFrames = totalFrames.with(currentIndex, { ...frame, ...change })
}

/** Shows the current frame on the drawing of the keyboard; without one all keys are dark. */
export function syncCurrentFrameToKeyboardColors(store: AppStore): void {
  const colours = coloursOf(currentFrame(store))
  for (const [code, key] of keysOf(store)) key.keyColor = colours.get(code) ?? 0
}

/** Takes what was painted into the current frame. Keys that only another keyboard has keep their colours. */
export function syncKeyboardColorsToCurrentFrame(store: AppStore): void {
  const colours = coloursOf(currentFrame(store))
  for (const [code, { keyColor }] of keysOf(store)) colours.set(code, keyColor)
  replaceCurrentFrame(store, { allKey: Array.from(colours, ([key, rgb]) => ({ key, rgb })) })
}

/** Remembers the frames before they are changed. */
export function addUndoList({ state_lightCustomizationPage: editor }: AppStore): void {
  // A preview would go on in frames that are about to change.
  editor.isPlayingPreview = false
  editor.undoList = [...editor.undoList.slice(1 - MOST_STEPS), stepOf(editor)]
  editor.redoList = []
}

function step(store: AppStore, from: 'undoList' | 'redoList', to: 'undoList' | 'redoList'): void {
  const editor = store.state_lightCustomizationPage
  const taken = editor[from].at(-1)
  if (!taken) return
  editor.isPlayingPreview = false
  editor[from] = editor[from].slice(0, -1)
  editor[to] = [...editor[to].slice(1 - MOST_STEPS), stepOf(editor)]
  editor.work = taken.work
  show(store, taken)
}

export const undo = (store: AppStore) => step(store, 'undoList', 'redoList')
export const redo = (store: AppStore) => step(store, 'redoList', 'undoList')

export function tellFrameLimit(): void {
  tell('warning', '帧数超过最大帧数,最多只能添加{count}帧', { count: MAX_FRAMES })
}

/** Puts a dark frame behind the current one. False when there are too many. */
export function addFrame(store: AppStore): boolean {
  const { totalFrames, currentIndex } = store.state_lightCustomizationPage
  if (totalFrames.length >= MAX_FRAMES) {
    tellFrameLimit()
    return false
  }
  const frame = { allKey: keysOf(store).map(([key]) => ({ key, rgb: 0 })), delay: FRAME_TIME }
  const place = totalFrames.length && currentIndex + 1
  show(store, { totalFrames: totalFrames.toSpliced(place, 0, frame), currentIndex: place })
  return true
}

/** Brings a frame into view. */
export function selectFrame(store: AppStore, index: number): void {
  show(store, { ...store.state_lightCustomizationPage, currentIndex: index })
  syncCurrentFrameToKeyboardColors(store)
}

export const clearCurrentFrame = (store: AppStore) =>
  replaceCurrentFrame(store, { allKey: keysOf(store).map(([key]) => ({ key, rgb: 0 })) })

export function removeCurrentFrame(store: AppStore): void {
  const { totalFrames, currentIndex } = store.state_lightCustomizationPage
  if (totalFrames.length) show(store, { totalFrames: totalFrames.toSpliced(currentIndex, 1), currentIndex })
}

/** The current frame takes the colours of the one before it. */
export function copyPreviousFrame(store: AppStore): void {
  const { totalFrames, currentIndex } = store.state_lightCustomizationPage
  if (currentIndex > 0) replaceCurrentFrame(store, { allKey: totalFrames[currentIndex - 1].allKey })
}

export function clearAllFrames(store: AppStore): void {
  store.state_lightCustomizationPage.work = {}
  show(store, { totalFrames: [], currentIndex: 0 })
}

/**
 * Puts other frames in the place of the drawing, which "undo" brings back. False when there are too many, as somebody else
 * may have made them: the page can't even show these.
 */
export function openFrames(store: AppStore, totalFrames: readonly LightFrame[], work: OpenWork = {}): boolean {
  if (totalFrames.length > MAX_FRAMES) {
    tellFrameLimit()
    return false
  }
  addUndoList(store)
  store.awaitsReadLayer = false
  store.state_lightCustomizationPage.work = work
  show(store, { totalFrames, currentIndex: 0 })
  syncCurrentFrameToKeyboardColors(store)
  return true
}

/** These frames are saved or written by now. */
export function keepFrames({ state_lightCustomizationPage: editor }: AppStore, frames: readonly LightFrame[]): void {
  editor.keptFrames = keptAmong(editor.totalFrames, editor.keptFrames, frames)
}

export const isLit = ({ allKey }: LightFrame) => allKey.some(({ rgb }) => rgb !== 0)

unsavedWork.add(
  ({ state_lightCustomizationPage: { totalFrames, keptFrames } }) =>
    totalFrames.some(isLit) && !areKept(totalFrames, keptFrames),
)

/** Sets how many milliseconds a frame stays. */
export function setFrameTime(store: AppStore, index: number, delay: number): void {
  const { totalFrames } = store.state_lightCustomizationPage
  if (totalFrames[index].delay === delay) return
  addUndoList(store)
  store.state_lightCustomizationPage.totalFrames = totalFrames.with(index, { ...totalFrames[index], delay })
}
