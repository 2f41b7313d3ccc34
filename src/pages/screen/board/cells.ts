import { canvasOf } from '@/device/codec/picture-canvas'
import { numToUiColor } from '@/device/codec/colours'
import type { PixelGrid } from '@/device/codec/screen-pictures'
import type { DrawingBoard } from '@/store/screen/drawing-board'

type Size = DrawingBoard['drawBoardSize']

interface Cell {
  x: number
  y: number
}

export const pitchOf = ({ pxSize, space }: Size) => pxSize + space

/** What lies behind the canvas shows between the cells. Only small boards have gaps. */
function clearGaps(context: CanvasRenderingContext2D, size: Size): void {
  if (!size.space) return
  const pitch = pitchOf(size)
  const { width, height } = context.canvas
  for (let x = 0; x < size.kbW; x++) context.clearRect(x * pitch + size.pxSize, 0, size.space, height)
  for (let y = 0; y < size.kbH; y++) context.clearRect(0, y * pitch + size.pxSize, width, size.space)
}

/** Draws a whole picture. */
export function drawPicture(context: CanvasRenderingContext2D, picture: PixelGrid, size: Size): void {
  const { width, height } = context.canvas
  context.imageSmoothingEnabled = false
  context.drawImage(canvasOf(picture), 0, 0, width, height)
  clearGaps(context, size)
}

/** The cell at a place on the canvas. Between two cells it is the one before. */
export function cellAt(x: number, y: number, size: Size): Cell & { isGap: boolean } {
  const pitch = pitchOf(size)
  const isGap = [x, y].some(at => at % pitch > size.pxSize)
  return { x: Math.floor(x / pitch), y: Math.floor(y / pitch), isGap }
}

/** The cells that a fast pointer has passed between two that it was seen on, the last one among them. */
export function lineTo(last: Cell | undefined, next: Cell): Cell[] {
  if (!last) return [next]
  const [dx, dy] = [next.x - last.x, next.y - last.y]
  const steps = Math.max(Math.abs(dx), Math.abs(dy))
  if (steps <= 1) return [next]
  return Array.from({ length: steps + 1 }, (_, i) => ({
    x: Math.round(last.x + (i * dx) / steps),
    y: Math.round(last.y + (i * dy) / steps),
  }))
}

/** What is painted between the press of a button and its end. Only then it is a part of the frame. */
export class Stroke {
  private readonly frame
  private readonly colours
  private last?: Cell

  constructor(
    private readonly board: DrawingBoard,
    private readonly context: CanvasRenderingContext2D,
  ) {
    board.addUndoList()
    this.frame = board.currentFrame
    this.colours = this.frame.colours.slice()
    context.fillStyle = numToUiColor(board.pen.color)
  }

  paintTo(cell: Cell): void {
    for (const centre of lineTo(this.last, cell)) this.brush(centre)
    clearGaps(this.context, this.board.drawBoardSize)
    this.last = cell
  }

  end(): void {
    const { board, frame } = this
    // A key may have changed the frame meanwhile.
    if (board.currentFrame === frame) board.saveCanvas({ width: frame.width, colours: this.colours })
  }

  private brush({ x, y }: Cell): void {
    const { board, context, colours } = this
    const { pen, drawBoardSize: size } = board
    const [left, right] = [Math.max(x - pen.size, 0), Math.min(x + pen.size + 1, size.kbW)]
    const [top, bottom] = [Math.max(y - pen.size, 0), Math.min(y + pen.size + 1, size.kbH)]
    // Captured by the board, a finger paints on beside it. There the places of a row would be those of another one.
    if (left >= right || top >= bottom) return
    for (let row = top; row < bottom; row++) colours.fill(pen.color, row * size.kbW + left, row * size.kbW + right)
    const pitch = pitchOf(size)
    context.fillRect(left * pitch, top * pitch, (right - left) * pitch, (bottom - top) * pitch)
  }
}
