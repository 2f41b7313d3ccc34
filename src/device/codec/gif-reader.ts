/** Pixels of one frame; a small file can claim any size. */
const MOST_PIXELS = 16_000_000
const MICROSECONDS = 1000

/** The size that the file's head claims. Fails for what is no GIF, or too large to be drawn. */
function sizeOf(file: Uint8Array): { width: number; height: number } {
  const isGif = /^GIF8[79]a/.test(String.fromCharCode(...file.subarray(0, 6)))
  if (!isGif || file.length < 10) throw new Error('This is no GIF')
  const [width, height] = [file[6] | (file[7] << 8), file[8] | (file[9] << 8)]
  if (width * height > MOST_PIXELS) throw new Error('The picture is too large')
  return { width, height }
}

type FrameListener = (index: number, picture: string, milliseconds: number, count: number) => void

/**
 * Hands over the frames of a GIF one by one, each as a whole picture in a PNG data URL. The page stays usable
 * meanwhile.
 */
export async function decodeGifToCanvas(file: Uint8Array<ArrayBuffer>, onFrame: FrameListener): Promise<void> {
  const canvas = Object.assign(document.createElement('canvas'), sizeOf(file))
  const context = canvas.getContext('2d')
  if (!context) throw new Error('Failed to create canvas context')
  const decoder = new ImageDecoder({ data: file, type: 'image/gif' })
  try {
    await Promise.all([decoder.completed, decoder.tracks.ready])
    const { frameCount } = decoder.tracks.selectedTrack!
    for (let frameIndex = 0; frameIndex < frameCount; frameIndex++) {
      const { image } = await decoder.decode({ frameIndex })
      context.clearRect(0, 0, canvas.width, canvas.height)
      context.drawImage(image, 0, 0)
      const milliseconds = (image.duration ?? 0) / MICROSECONDS
      image.close()
      onFrame(frameIndex, canvas.toDataURL(), milliseconds, frameCount)
      await new Promise(done => setTimeout(done))
    }
  } finally {
    decoder.close()
  }
}
