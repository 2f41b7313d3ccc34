/*
 * Turns an image, an animation or a video into a source that hands out the picture to draw next.
 * The painter reads the size, asks for a picture at each redraw and closes the source when another
 * replaces it. An image gives the same bitmap each time, an animation steps through its frames,
 * and a video plays on by itself.
 */
import { setFields } from '@/common/set-fields'
import { gifPictures } from '@/device/codec/gif-reader'
import { frameTimeOf } from './gif-times'

/** A file that is shown in place of the sound. Whoever opens it closes it. */
export interface Media {
  width: number
  height: number
  /** Milliseconds between two pictures; nothing for one that stands still. */
  period?: number
  next(): Promise<CanvasImageSource>
  close(): void
}

const VIDEO_PERIOD = 30

export async function openImage(file: Blob): Promise<Media> {
  const picture = await createImageBitmap(file)
  const { width, height } = picture
  return { width, height, next: async () => picture, close: () => picture.close() }
}

export async function openAnimation(file: Blob): Promise<Media> {
  const bytes = new Uint8Array(await file.arrayBuffer())
  let pictures = gifPictures(bytes)
  // Read ahead for the size and the frame count, then kept for the first call of next.
  let first = (await pictures.next()).value
  if (!first) throw new Error('The file has no pictures')
  const { displayWidth: width, displayHeight: height } = first.image
  const isMoving = first.count > 1
  const next = async () => {
    const picture = first ?? (await pictures.next()).value
    first = undefined
    if (picture) return picture.image
    // The frames have run out, so reading starts over from the same bytes.
    pictures = gifPictures(bytes)
    return (await pictures.next()).value!.image
  }
  return { width, height, period: isMoving ? frameTimeOf(bytes) : undefined, next, close: () => void pictures.return() }
}

export async function openVideo(file: Blob): Promise<Media> {
  const address = URL.createObjectURL(file)
  // Browsers commonly refuse to start a video with sound unasked.
  const video = setFields(document.createElement('video'), { muted: true, loop: true, src: address })
  const close = () => {
    video.pause()
    video.removeAttribute('src')
    URL.revokeObjectURL(address)
  }
  try {
    await video.play()
    // The throw lands in the catch below, which releases the address too.
    if (!video.videoWidth) throw new Error('The file has only sound')
  } catch (error) {
    close()
    throw error
  }
  const { videoWidth: width, videoHeight: height } = video
  return { width, height, period: VIDEO_PERIOD, next: async () => video, close }
}
