import type { ScreenOption } from '@/device/core/catalog-types'
import { numToRgb565Num, rgbBytes } from './colours'

export const pngMark = 'data:image/png;base64,'
export const gifMark = 'data:image/gif;base64,'

/** Stands between a JSON text and a picture that are kept as one text. */
export const jsonImageSourceSeparator = '|||IMG_DATA_START|||'

/** A picture's colours row by row, each 0xRRGGBB. */
export interface PixelGrid {
  width: number
  colours: ArrayLike<number>
}

/** A part of a screen; right and bottom are the first pixels outside it. */
export interface Box {
  left: number
  top: number
  right: number
  bottom: number
}

/** The order in which a screen's firmware takes the pixels: column by column, or row by row. */
export type PixelOrder = 'col' | 'row'

/** The largest size at which a picture fits, in the middle of the space. */
export function calculateAutoSize(picture: { width: number; height: number }, w: number, h: number) {
  const isWider = w / h < picture.width / picture.height
  const width = isWider ? w : Math.ceil((h * picture.width) / picture.height)
  const height = isWider ? Math.ceil((w * picture.height) / picture.width) : h
  return { x: Math.round((w - width) / 2), y: Math.round((h - height) / 2), w: width, h: height }
}

/** The smallest box around all that is not black. */
export function calculateDataPos({ width, colours }: PixelGrid): Box {
  const box = { left: Infinity, top: Infinity, right: 0, bottom: 0 }
  for (let i = 0; i < colours.length; i++) {
    if (!colours[i]) continue
    const [x, y] = [i % width, Math.floor(i / width)]
    box.left = Math.min(box.left, x)
    box.top = Math.min(box.top, y)
    box.right = Math.max(box.right, x + 1)
    box.bottom = Math.max(box.bottom, y + 1)
  }
  return box.right ? box : { left: 0, top: 0, right: 0, bottom: 0 }
}

/** The smallest box around all of them. */
export const unionOf = (boxes: Box[]): Box => ({
  left: Math.min(...boxes.map(box => box.left)),
  top: Math.min(...boxes.map(box => box.top)),
  right: Math.max(...boxes.map(box => box.right)),
  bottom: Math.max(...boxes.map(box => box.bottom)),
})

function bytesOf(colour: number, mode: ScreenOption['mode']): number[] {
  if (mode === '24') return rgbBytes(colour)
  const value = numToRgb565Num(colour)
  return [value >> 8, value & 255]
}

/** A box of the picture as the screen takes it. Screens with a single colour take no pictures this way. */
export function cImageDataToScreenData(
  { width, colours }: PixelGrid,
  { left, top, right, bottom }: Box,
  mode: ScreenOption['mode'],
  order: PixelOrder = 'col',
): Uint8Array {
  if (mode === 'single') return new Uint8Array()
  const [columns, rows] = [right - left, bottom - top]
  const size = mode === '24' ? 3 : 2
  const bytes = new Uint8Array(columns * rows * size)
  for (let x = 0; x < columns; x++) {
    for (let y = 0; y < rows; y++) {
      const at = order === 'row' ? y * columns + x : x * rows + y
      bytes.set(bytesOf(colours[(top + y) * width + left + x], mode), at * size)
    }
  }
  return bytes
}
