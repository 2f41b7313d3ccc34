/*
 * Turns raw pixels and GIF frames into pictures that the page can show, by drawing them on a
 * canvas and reading it back as a data URL.
 */
import { gifPictures } from '@/device/codec/gif-reader'
import { loadImage, pictureOf, surface } from '@/device/codec/picture-canvas'

export const svgMark = 'data:image/svg+xml;base64,'

/**
 * A new Uint32Array is filled with zeros, one entry for each pixel.
 */
export const getBlackPic = (w: number, h: number) => pictureOf({ width: w, colours: new Uint32Array(w * h) })

interface Bitmap {
  width: number
  height: number
  /** Red, green, blue and alpha of each pixel. */
  data: ArrayLike<number>
}

export function bitmapToImage({ width, height, data }: Bitmap): Promise<HTMLImageElement> {
  const context = surface(width, height)
  // ImageData throws unless the data holds exactly width × height × 4 values.
  context.putImageData(new ImageData(Uint8ClampedArray.from(data), width, height), 0, 0)
  return loadImage(context.canvas.toDataURL())
}

type FrameListener = (index: number, picture: string, milliseconds: number, count: number) => void

/** Hands over each frame of a GIF as a PNG data URL. */
export async function decodeGifToCanvas(file: Uint8Array<ArrayBuffer>, onFrame: FrameListener): Promise<void> {
  for await (const { image, milliseconds, index, count } of gifPictures(file)) {
    // A surface of its own for each frame keeps earlier frames from showing through transparent
    // pixels.
    const context = surface(image.displayWidth, image.displayHeight)
    context.drawImage(image, 0, 0)
    onFrame(index, context.canvas.toDataURL(), milliseconds, count)
  }
}
