import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ, LightFrame } from '@/device/core/device-state-model'
import type { ProgressListener } from '@/device/core/firmware'
import type { KeyColour } from '@/device/core/keyboard-settings'
import { sleep } from '@/common/waiting'
import { codeOf, identityOf } from '@/store/keys/key-layers'
import { isAnyOpen, type PageJobs } from '../page-job'

/** Milliseconds that a picture stays if it becomes part of an animation. */
const FRAME_TIME = 100
/** How often a picture is written or asked for that gets lost on its way. */
const MOST_TRIES = 3
/** By how much of 255 a keyboard may round a colour. */
const ROUNDING = 16
/** Milliseconds that a keyboard needs to make room for an animation. */
const ANIMATION_START = 500
/** Frames that go by radio in a second or so, after which the keyboard has to show that it is still awake. */
const FRAMES_UNHEARD = 10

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

async function readPicture(dev: KeyboardProtocol, layer: number): Promise<KeyColour[]> {
  for (let tries = 0; tries < MOST_TRIES; tries++) {
    const colours = await dev.getLightPic(layer)
    if (colours) return colours
  }
  return []
}

const isOtherColour = (a: number, b: number) =>
  [0, 8, 16].some(at => Math.abs(((a >> at) & 255) - ((b >> at) & 255)) > ROUNDING)

/** A radio link loses writes unnoticed: a key that keeps its last colour has not heard of the new one. */
async function writePicture(dev: KeyboardProtocol, colours: KeyColour[], layer: number): Promise<boolean> {
  const isByRadio = dev.deviceType.connect !== 'usb'
  const before = isByRadio ? await readPicture(dev, layer) : []
  if (isByRadio && !before.length) return false
  const colourIn = (list: KeyColour[], { hid, index }: KeyColour) =>
    list.find(key => key.hid === hid && key.index === index)?.rgb ?? 0
  const changed = before.filter(key => isOtherColour(key.rgb, colourIn(colours, key)))
  for (let tries = 0; tries < MOST_TRIES; tries++) {
    if (!(await dev.setLightPic(colours, layer))) return false
    if (!changed.length) return true
    const now = await readPicture(dev, layer)
    if (now.length && changed.every(key => key.rgb !== colourIn(now, key))) return true
  }
  return false
}

async function writeAnimation(dev: KeyboardProtocol, frames: LightFrame[], onProgress: ProgressListener) {
  if (!frames.length || !(await dev.setUserGifStart())) return false
  // A radio link takes frames for a keyboard that has fallen asleep meanwhile, too. It may be awake again before the end.
  const isThere = async () => (await dev.getLightSetting()) !== undefined
  const isByRadio = dev.deviceType.connect !== 'usb'
  await sleep(ANIMATION_START)
  for (const [currentFrame, frame] of frames.entries()) {
    const place = { currentFrame, frameNum: frames.length, frameDelay: frame.delay }
    if (!(await dev.setUserGif({ picArr: keyColoursOf(frame), ...place }))) return false
    if (isByRadio && currentFrame % FRAMES_UNHEARD === FRAMES_UNHEARD - 1 && !(await isThere())) return false
    onProgress((currentFrame + 1) / frames.length)
  }
  return isThere()
}

export const hasLightJobs = ({ 灯效编辑: editor }: DJ) => isAnyOpen(editor, ['写入自定义层', '写入动态灯效'])

/** The pictures that a user paints on the keys: custom layers of the light, and its animation. */
export async function serveLightJobs(dev: KeyboardProtocol, dj: DJ, jobs: PageJobs): Promise<void> {
  const { 灯效编辑: editor } = dj
  await jobs.serve(editor, '写入自定义层', async () => {
    const { 写入自定义层_index: layer } = editor
    const [frame] = editor.灯效rgb_frames
    const isWritten = frame !== undefined && (await writePicture(dev, keyColoursOf(frame), layer))
    if (isWritten) editor.已知图层[layer] = frame
    return isWritten
  })
  await jobs.serve(editor, '写入动态灯效', async onProgress => {
    const { 灯效rgb_frames: frames } = editor
    const isWritten = await writeAnimation(dev, frames, onProgress)
    if (isWritten) editor.已知动画 = frames
    return isWritten
  })
  // After the writes: read before them, a layer would come back as it was.
  await jobs.serve(editor, '读取自定义层', async () => {
    const { 读取自定义层_index: layer } = editor
    const colours = await dev.getLightPic(layer)
    if (!colours) return false
    editor.读取到的图层 = frameOf(colours)
    editor.已知图层[layer] = editor.读取到的图层
    // What somebody wants to write by now stays as it is.
    if (!hasLightJobs(dj)) editor.灯效rgb_frames[0] = editor.读取到的图层
    return true
  })
}
