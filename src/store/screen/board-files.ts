import { foreign } from '@/common/foreign-text'
import { breathe } from '@/common/waiting'
import { gifPictures } from '@/device/codec/gif-reader'
import { encodeGif } from '@/device/codec/gif-writer'
import { fitFile, fitPicture, loadImage } from '@/device/codec/picture-canvas'
import type { PixelGrid } from '@/device/codec/screen-pictures'
import { tell } from '@/device/core/subjects'
import { dataUrlOf } from '../packing'
import type { OpenWork } from '../open-work'
import { type DrawingBoard, frameOf } from './drawing-board'

const LARGEST_FILE = 16 * 2 ** 20
/** The place for a frame's time has one byte. */
const LONGEST_TIME = 255

const [BLACK, WHITE] = [0, 0xffffff]

const isBright = (colour: number) =>
  0.299 * (colour >> 16) + 0.587 * ((colour >> 8) & 255) + 0.114 * (colour & 255) >= 128

/** A picture in the colours that the board's screen has. */
function inItsColours({ drawBoardSize }: DrawingBoard, grid: PixelGrid): PixelGrid {
  if (drawBoardSize.rgb !== 'single') return grid
  return { ...grid, colours: Uint32Array.from(grid.colours, colour => (isBright(colour) ? WHITE : BLACK)) }
}

async function gif2Canvas(board: DrawingBoard, file: Uint8Array<ArrayBuffer>, work?: OpenWork): Promise<void> {
  const { kbW, kbH } = board.drawBoardSize
  const frames = []
  let time = 0
  let count = 0
  for await (const frame of gifPictures(file)) {
    count = frame.count
    if (frames.length === board.maxFrameCount) break
    frames.push(frameOf(inItsColours(board, fitPicture(frame.image, kbW, kbH))))
    time += Math.min(frame.milliseconds, LONGEST_TIME)
  }
  if (!frames.length) throw new Error('The GIF has no pictures')
  const frameDelay = Math.round(time / frames.length)
  board.replace(frames, { frameDelay, ...(work && { work }) })
  if (work) board.keep(frames, frameDelay)
  if (count > frames.length) tell('info', ['动画帧数过多，只保留前面的帧', foreign(` (${frames.length})`)])
}

/** Some programs put other bytes before a GIF. */
function fromSignature(file: Uint8Array<ArrayBuffer>): Uint8Array<ArrayBuffer> {
  const place = new TextDecoder('latin1').decode(file).search(/GIF8[79]a/)
  return file.subarray(Math.max(place, 0))
}

/** Only an image element draws SVG. Other files that are cut off it would show black. */
async function fitAnyFile(file: File, w: number, h: number): Promise<PixelGrid> {
  if (file.type !== 'image/svg+xml') return fitFile(file, w, h)
  return fitPicture(await loadImage(dataUrlOf(new Uint8Array(await file.arrayBuffer()), file.type)), w, h)
}

/**
 * Takes in a file: a GIF in the place of all frames, any other picture in that of the current one. Fails for what is no
 * picture, and leaves the board as it was. With a work that is opened, "undo" also brings back whose the drawing was.
 */
export async function file2Canvas(board: DrawingBoard, file: File, work?: OpenWork): Promise<void> {
  if (file.size > LARGEST_FILE) return tell('error', '文件过大，最大支持16MB')
  if (file.type === 'image/gif') {
    return gif2Canvas(board, fromSignature(new Uint8Array(await file.arrayBuffer())), work)
  }
  const { kbW, kbH } = board.drawBoardSize
  const picture = inItsColours(board, await fitAnyFile(file, kbW, kbH))
  if (!work) return board.change(picture)
  const { frames, currentIndex, frameDelay } = board
  const frame = frameOf(picture)
  board.replace(frames.with(currentIndex, frame), { currentIndex, work })
  board.keep([frame], frameDelay)
}

/** The frames as a GIF file. */
export function getGif({ drawBoardSize: { kbW, kbH }, frames, frameDelay }: DrawingBoard) {
  return encodeGif(
    kbW,
    kbH,
    frames.map(({ colours: pixels }) => ({ pixels, delay: frameDelay })),
    breathe,
  )
}
