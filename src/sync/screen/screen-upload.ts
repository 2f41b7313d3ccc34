import { base64ToCImageData } from '@/device/codec/picture-canvas'
import {
  type Box,
  calculateDataPos,
  cImageDataToScreenData,
  type PixelGrid,
  type PixelOrder,
  unionOf,
} from '@/device/codec/screen-pictures'
import type { ScreenDevice } from '@/device/core/device-protocol'
import type { 屏幕设置 } from '@/device/core/device-state-model'
import type { ProgressListener } from '@/device/core/firmware'

/** What goes to the screen. A black picture has no box, and fills the screen instead. */
function dataOf(picture: PixelGrid, box: Box, { w, h, rgb }: 屏幕设置['屏幕尺寸'], order?: PixelOrder): Uint8Array {
  const data = cImageDataToScreenData(picture, box, rgb, order)
  return data.length ? data : new Uint8Array(w * h * (rgb === '24' ? 3 : 2))
}

/** Writes the pictures that a page has chosen: one stands still in the screen's layer, several make an animation. */
export async function uploadPictures(
  dev: ScreenDevice,
  { 屏幕尺寸: size, needUploadPic, layer, frameDelay }: 屏幕设置,
  onProgress: ProgressListener,
  order?: PixelOrder,
): Promise<boolean> {
  if (size.rgb === 'single' || !needUploadPic.length) return false
  const pictures: PixelGrid[] = []
  for (const source of needUploadPic) pictures.push(await base64ToCImageData(source, size.w, size.h))
  const box = unionOf(pictures.map(calculateDataPos))
  const frameNum = pictures.length
  const frames = pictures.map((picture, i) => ({
    frameNum,
    currentFrame: frameNum > 1 ? i : layer,
    frameDelay: frameNum > 1 ? frameDelay : 0,
    data: dataOf(picture, box, size, order),
    ...box,
  }))
  if (!(await dev.getTFTLCDDataRGBImg(size.rgb, frames[0]))) return false
  for (const [i, frame] of frames.entries()) {
    const show = (fraction: number) => onProgress((i + fraction) / frameNum)
    if (!(await dev.setTFTLCDDataRGBImg(size.rgb, frame, show))) return false
  }
  return true
}
