import type { LightFrame } from '@/device/core/device-state-model'
import type { OpenWork } from '../open-work'

/** The frames and the one in view, as "undo" brings them back. Frames are never changed in place: steps share them. */
export interface LightStep {
  currentIndex: number
  totalFrames: readonly LightFrame[]
  work: OpenWork
}

/** The light effect that a user draws, frame by frame. Its actions stand in `light-editor`. */
export interface State_lightCustomizationPage extends LightStep {
  /** Of the frames those that are saved or written. */
  keptFrames: readonly LightFrame[]
  undoList: LightStep[]
  redoList: LightStep[]
  /** 0xRRGGBB */
  penColor: number
  /** The next key that is pressed gives its colour to the pen. */
  penColorPickerOn: boolean
  /** Each key gets a colour of its own. */
  isRandomColor: boolean
  /** The times of the frames are not shown. */
  hideFrameDelay: boolean
  isPlayingPreview: boolean
  /** The keyboard's layer that is read and written, counted from 1. */
  selectedCustomizationLayer: number
}

export const createState_lightCustomizationPage = (): State_lightCustomizationPage => ({
  currentIndex: 0,
  totalFrames: [],
  work: {},
  keptFrames: [],
  undoList: [],
  redoList: [],
  penColor: 0x7184f1,
  penColorPickerOn: false,
  isRandomColor: false,
  hideFrameDelay: false,
  isPlayingPreview: false,
  selectedCustomizationLayer: 1,
})
