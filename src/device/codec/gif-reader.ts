import { breathe } from '@/common/waiting'
import { claimedSize, isDrawable } from './picture-size'

const MICROSECONDS = 1000

/** Fails for what is no GIF, or too large to be drawn. */
function checkHead(file: Uint8Array): void {
  if (claimedSize(file)?.kind !== 'gif') throw new Error('This is no GIF')
  if (!isDrawable(file)) throw new Error('The picture is too large')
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
  checkHead(file)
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
      await breathe()
    }
  } finally {
    decoder.close()
  }
}
