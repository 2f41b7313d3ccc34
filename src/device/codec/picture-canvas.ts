/*
 * Turns pictures into pixel grids for a screen and grids back into canvases or PNG URLs. Files and
 * data URLs are decoded first and then meet in fitPicture, which scales them onto a black canvas
 * and reads the pixels back. The way back sets each pixel unscaled.
 */
import { setFields } from '@/common/set-fields'
import { rgbToNum } from './colours'
import { calculateAutoSize, type PixelGrid } from './screen-pictures'

type Context = CanvasRenderingContext2D

export function surface(width: number, height: number): Context {
  const canvas = document.createElement('canvas')
  setFields(canvas, { width, height })
  return canvas.getContext('2d', { willReadFrequently: true })!
}

export async function loadImage(source: string): Promise<HTMLImageElement> {
  const image = new Image()
  image.src = source
  // Rejects if the source cannot be decoded; once it resolves, the image can be drawn at once.
  await image.decode()
  return image
}

function blackSurface(w: number, h: number): Context {
  const context = surface(w, h)
  // A new canvas is transparent and its default fill is opaque black, so see-through parts of a
  // picture end up on black.
  context.fillRect(0, 0, w, h)
  return context
}

/** Fits a picture into a screen of the given size, on black. */
export function fitPicture(picture: HTMLImageElement | ImageBitmap | VideoFrame, w: number, h: number): PixelGrid {
  // A VideoFrame has no plain width and height.
  const size = 'displayWidth' in picture ? { width: picture.displayWidth, height: picture.displayHeight } : picture
  const place = calculateAutoSize(size, w, h)
  const context = blackSurface(w, h)
  context.imageSmoothingQuality = 'high'
  context.drawImage(picture, place.x, place.y, place.w, place.h)
  const { data } = context.getImageData(0, 0, w, h)
  // Canvas data has four bytes for each pixel; alpha is dropped, as the black ground left
  // everything opaque.
  const colours = Uint32Array.from({ length: w * h }, (_, i) => rgbToNum(data[4 * i], data[4 * i + 1], data[4 * i + 2]))
  return { width: w, colours }
}

/** Fits the picture in a file. It is decoded beside the page, which a large photo would hold up. */
export async function fitFile(file: Blob, w: number, h: number): Promise<PixelGrid> {
  const picture = await createImageBitmap(file)
  try {
    return fitPicture(picture, w, h)
  } finally {
    // Frees the bitmap even if drawing throws; by then the pixels have been copied.
    picture.close()
  }
}

export const base64ToCImageData = async (source: string, w: number, h: number): Promise<PixelGrid> =>
  fitPicture(await loadImage(source), w, h)

function imageDataOf({ width, colours }: PixelGrid): ImageData {
  const image = new ImageData(width, colours.length / width)
  const { data } = image
  for (let i = 0, at = 0; i < colours.length; i++) {
    data[at++] = colours[i] >> 16
    // The array clamps instead of wrapping, so without the mask higher bits would turn green into
    // 255.
    data[at++] = (colours[i] >> 8) & 255
    data[at++] = colours[i] & 255
    data[at++] = 255
  }
  return image
}

/** Exactly these pixels. */
export function canvasOf(grid: PixelGrid): HTMLCanvasElement {
  const image = imageDataOf(grid)
  const context = surface(image.width, image.height)
  context.putImageData(image, 0, 0)
  return context.canvas
}

/** A picture as a PNG data URL. */
export const pictureOf = (grid: PixelGrid): string => canvasOf(grid).toDataURL()
