import { sleep } from '@/common/waiting'
import { claimedSize, isDrawable } from './picture-size'

const MICROSECONDS = 1000

/** The size that the file's head claims. Fails for what is no GIF, or too large to be drawn. */
function sizeOf(file: Uint8Array): { width: number; height: number } {
  const size = claimedSize(file)
  if (size?.kind !== 'gif') throw new Error('This is no GIF')
  if (!isDrawable(file)) throw new Error('The picture is too large')
  return size
}

/** A whole picture, composed of what the file holds of it and of those before it. */
interface GifPicture {
  /** Gone once the next one is asked for. */
  image: VideoFrame
  milliseconds: number
  index: number
  count: number
}

/** Reads the frames of a GIF one by one. The page stays usable meanwhile. */
export async function* gifPictures(file: Uint8Array<ArrayBuffer>): AsyncGenerator<GifPicture, void, undefined> {
  sizeOf(file)
  const decoder = new ImageDecoder({ data: file, type: 'image/gif' })
  try {
    await Promise.all([decoder.completed, decoder.tracks.ready])
    const { frameCount: count } = decoder.tracks.selectedTrack!
    for (let index = 0; index < count; index++) {
      const { image } = await decoder.decode({ frameIndex: index })
      try {
        yield { image, milliseconds: (image.duration ?? 0) / MICROSECONDS, index, count }
      } finally {
        image.close()
      }
      await sleep(0)
    }
  } finally {
    decoder.close()
  }
}

type FrameListener = (index: number, picture: string, milliseconds: number, count: number) => void

/** Hands over each frame of a GIF as a PNG data URL. */
export async function decodeGifToCanvas(file: Uint8Array<ArrayBuffer>, onFrame: FrameListener): Promise<void> {
  const canvas = document.createElement('canvas')
  const { width, height } = sizeOf(file)
  Object.assign(canvas, { width, height })
  const context = canvas.getContext('2d')
  if (!context) throw new Error('Failed to create canvas context')
  for await (const { image, milliseconds, index, count } of gifPictures(file)) {
    context.clearRect(0, 0, canvas.width, canvas.height)
    context.drawImage(image, 0, 0)
    onFrame(index, canvas.toDataURL(), milliseconds, count)
  }
}
