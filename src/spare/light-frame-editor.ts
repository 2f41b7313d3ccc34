/*
 * Keeps the working copy of key colours, moves it to and from a device, and lets changes be taken
 * back. Frames are deep-copied in both directions, so painting in the editor does not alter the
 * device state. Reading and writing go through selectLayer first and then set a start flag on the
 * device state. A caller has to remember a frame before changing it, since the two history lists
 * are filled from there.
 */
import { setFields } from '@/common/set-fields'
import type { DJ, LightFrame } from '@/device/core/device-state-model'

type KeyColours = LightFrame['allKey']

/** The editor of colours key by key, on the pages that have no frames to time. */
interface State_灯效编辑 {
  currentIndex: number
  totalFrame: KeyColours[]
  /** 0xRRGGBB */
  penColor: number
  isRandomColor: boolean
  selectedCustomizationLayerToRead: number
  selectedCustomizationLayerToWrite: number
  /**
   * Frames to go back to, the newest last; it holds at most ten after a change is remembered.
   */
  list_需撤回的数据: KeyColours[]
  /**
   * Frames taken back, the newest last; any new change empties it.
   */
  list_需恢复的数据: KeyColours[]
}

export const createState_灯效编辑 = (): State_灯效编辑 => ({
  currentIndex: 0,
  totalFrame: [],
  penColor: 0x7184f1,
  isRandomColor: false,
  selectedCustomizationLayerToRead: 0,
  selectedCustomizationLayerToWrite: 0,
  list_需撤回的数据: [],
  list_需恢复的数据: [],
})

const MOST_STEPS = 10
const PICTURE = 'LightUserPicture'

export function updateKeyboardColorsFromDJ(editor: State_灯效编辑, { 灯效编辑 }: DJ): void {
  editor.totalFrame = 灯效编辑.灯效rgb_frames.map(({ allKey }) => structuredClone(allKey))
}

/** Shows one of the device's own layers of colours, on the device too; false when it has none. */
function selectLayer({ light }: DJ, layer: number): boolean {
  const mode = light.data[PICTURE]
  // A device without this mode is left untouched, and the callers then start nothing.
  if (!mode) return false
  light.lightType = PICTURE
  mode.option_value = layer
  return true
}

export function readSeletedCustomizationLayer(editor: State_灯效编辑, device: DJ): void {
  const layer = editor.selectedCustomizationLayerToRead
  if (!selectLayer(device, layer)) return
  setFields(device.灯效编辑, { 读取自定义层_index: layer, 读取自定义层: 'start_开始调用' })
}

export function writeSelectedCustomizationLayer(editor: State_灯效编辑, device: DJ): void {
  const layer = editor.selectedCustomizationLayerToWrite
  if (!selectLayer(device, layer)) return
  // These pages time no frames, hence the delay of 0.
  const 灯效rgb_frames = editor.totalFrame.map(allKey => ({ allKey: structuredClone(allKey), delay: 0 }))
  setFields(device.灯效编辑, { 写入自定义层_index: layer, 灯效rgb_frames, 写入自定义层: 'start_开始调用' })
}

/** Remembers a frame before it is changed. */
export function add需撤回的数据(editor: State_灯效编辑, frame: KeyColours): void {
  editor.list_需恢复的数据 = []
  // slice(-9) keeps the newest nine, and the copy makes ten. The copy is needed because the caller
  // may go on to change the frame in place.
  editor.list_需撤回的数据 = [...editor.list_需撤回的数据.slice(1 - MOST_STEPS), structuredClone(frame)]
}

function takeBack(editor: State_灯效编辑, from: KeyColours[], to: KeyColours[]): void {
  const frame = from.pop()
  if (!frame) return
  // The shown frame goes to the other list before it is replaced, so the same step can be made in
  // the opposite direction.
  to.push(editor.totalFrame[editor.currentIndex])
  editor.totalFrame[editor.currentIndex] = frame
}

export const 撤回自定义灯效 = (editor: State_灯效编辑) =>
  takeBack(editor, editor.list_需撤回的数据, editor.list_需恢复的数据)
export const 恢复自定义灯效 = (editor: State_灯效编辑) =>
  takeBack(editor, editor.list_需恢复的数据, editor.list_需撤回的数据)
