import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ, LightFrame } from '@/device/core/device-state-model'
import type { ProgressListener } from '@/device/core/firmware'
import type { KeyColour } from '@/device/core/keyboard-settings'
import { sleep } from '@/device/core/waiting'
import { codeOf, identityOf } from '@/store/key-layers'
import { isAnyOpen, type PageJobs } from './page-job'

/** Milliseconds that a picture stays if it becomes part of an animation. */
const FRAME_TIME = 100
/** Milliseconds that a keyboard needs to make room for an animation. */
const ANIMATION_START = 500

const keyColoursOf = ({ allKey }: LightFrame): KeyColour[] =>
  allKey.flatMap(({ key, rgb }) => {
    const identity = identityOf(key)
    return identity ? [{ hid: identity.original, index: identity.index, rgb }] : []
  })

function frameOf(colours: KeyColour[]): LightFrame {
  const allKey = colours.flatMap(({ hid, index, rgb }) => {
    const key = codeOf({ original: hid, index })
    return key ? [{ key, rgb }] : []
  })
  return { allKey, delay: FRAME_TIME }
}

async function writeAnimation(dev: KeyboardProtocol, frames: LightFrame[], onProgress: ProgressListener) {
  if (!frames.length || !(await dev.setUserGifStart())) return false
  await sleep(ANIMATION_START)
  for (const [currentFrame, frame] of frames.entries()) {
    const place = { currentFrame, frameNum: frames.length, frameDelay: frame.delay }
    if (!(await dev.setUserGif({ picArr: keyColoursOf(frame), ...place }))) return false
    onProgress((currentFrame + 1) / frames.length)
  }
  return true
}

export const hasLightJobs = ({ 灯效编辑: editor }: DJ) => isAnyOpen(editor, ['写入自定义层', '写入动态灯效'])

/** The pictures that a user paints on the keys: custom layers of the light, and its animation. */
export async function serveLightJobs(dev: KeyboardProtocol, dj: DJ, jobs: PageJobs): Promise<void> {
  const { 灯效编辑: editor } = dj
  await jobs.serve(editor, '写入自定义层', async () => {
    const [frame] = editor.灯效rgb_frames
    return frame !== undefined && dev.setLightPic(keyColoursOf(frame), editor.写入自定义层_index)
  })
  await jobs.serve(editor, '写入动态灯效', onProgress => writeAnimation(dev, editor.灯效rgb_frames, onProgress))
  // After the writes: read before them, a layer would come back as it was.
  await jobs.serve(editor, '读取自定义层', async () => {
    const colours = await dev.getLightPic(editor.读取自定义层_index)
    if (!colours) return false
    editor.读取到的图层 = frameOf(colours)
    // What somebody wants to write by now stays as it is.
    if (!hasLightJobs(dj)) editor.灯效rgb_frames[0] = editor.读取到的图层
    return true
  })
}
