import type { LightFrame } from '@/device/core/device-state-model'
import { stateChanged } from '@/device/core/subjects'
import { sleep } from '@/common/waiting'
import type { AppStore } from '../app-store'
import { selectFrame } from './light-editor'

const SHORTEST_TIME = 16
const USUAL_TIME = 100

/** Milliseconds that a frame is seen where an animation plays on the screen. */
export const shownTimeOf = ({ delay }: LightFrame) => Math.max(delay || USUAL_TIME, SHORTEST_TIME)

let latestRun = 0

export function stopPreviewLightEffectAnimation({ state_lightCustomizationPage: editor }: AppStore): void {
  editor.isPlayingPreview = false
}

/** Plays the frames on the drawing of the keyboard, once or until it is stopped. A newer preview ends it. */
export async function previewLightEffectAnimation(store: AppStore, loop = false): Promise<void> {
  const editor = store.state_lightCustomizationPage
  const run = ++latestRun
  const isPlaying = () => editor.isPlayingPreview && run === latestRun
  editor.isPlayingPreview = true
  do {
    for (let i = 0; isPlaying() && i < editor.totalFrames.length; i++) {
      selectFrame(store, i)
      stateChanged()
      await sleep(shownTimeOf(editor.totalFrames[i]))
    }
  } while (loop && isPlaying() && editor.totalFrames.length)
  if (run === latestRun) editor.isPlayingPreview = false
  stateChanged()
}
