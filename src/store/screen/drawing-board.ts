import { pictureOf } from '@/device/codec/picture-canvas'
import type { PixelGrid } from '@/device/codec/screen-pictures'
import type { ScreenOption } from '@/device/core/catalog-types'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { AppStore } from '../app-store'
import { areKept, keptAmong } from '../lights/kept-frames'
import type { OpenWork } from '../open-work'
import { unsavedWork } from '../unsaved'
import { maxFramesOn, screenOf } from './screen-memory'

/** A cell of the board stands for each pixel of the screen. Sizes are in pixels of the canvas. */
interface BoardSize {
  kbW: number
  kbH: number
  pxSize: number
  /** Between neighbouring cells. */
  space: number
  isCircle: boolean
  rgb: ScreenOption['mode']
}

const WIDE = 200
const TINY = 10
const TINY_CELL = 14

/** Small screens get large cells with gaps between them. */
export function boardSizeOf({ size: { w: kbW, h: kbH, size }, mode: rgb }: ScreenOption): BoardSize {
  const common = { kbW, kbH, isCircle: false, rgb }
  if (kbW <= TINY || kbH <= TINY) return { ...common, pxSize: TINY_CELL, space: 1 }
  return { ...common, pxSize: Math.max(size ?? (kbW > WIDE ? 1 : 2), 1), space: 0 }
}

/** A picture of the screen's size. It is never changed, but replaced by another. */
interface Frame extends PixelGrid {
  colours: Uint32Array
  /** The frame as a PNG data URL. */
  picture: string
}

interface Step {
  frameIndex: number
  data: Frame
}

const MOST_STEPS = 10

/** All frames, with the steps that lead to what each of them was and will be again. */
export interface Drawing {
  frames: readonly Frame[]
  currentIndex: number
  /** Milliseconds that each frame stays. */
  frameDelay: number
  undoList: readonly Step[]
  redoList: readonly Step[]
  work: OpenWork
}

export const frameOf = (grid: PixelGrid): Frame => {
  const colours = Uint32Array.from(grid.colours)
  return { width: grid.width, colours, picture: pictureOf({ width: grid.width, colours }) }
}

/** Takes out the newest step of a frame. */
function take(steps: readonly Step[], frameIndex: number): { step?: Step; rest: readonly Step[] } {
  const at = steps.findLastIndex(step => step.frameIndex === frameIndex)
  return { step: steps[at], rest: steps.filter((_, i) => i !== at) }
}

/** What users draw for one model's screen. Undo and redo concern the frame in view, then all that was replaced at once. */
export class DrawingBoard {
  pen = { color: 0xffffff, size: 0 }
  /** The colour to which the pen returns after the eraser. */
  penColour = 0xffffff
  private drawing: Drawing
  private earlier: Drawing[] = []
  private later: Drawing[] = []
  /** What of the drawing is saved or written. */
  private kept: Pick<Drawing, 'frames' | 'frameDelay'> = { frames: [], frameDelay: 0 }
  /** Made when the frames change, for lists that compare. */
  private pictures: { of: Drawing['frames']; list: string[] }

  constructor(
    readonly drawBoardSize: BoardSize,
    /** The most frames that an animation may have. */
    readonly maxFrameCount: number,
  ) {
    this.drawing = { frames: [this.black()], currentIndex: 0, frameDelay: 50, undoList: [], redoList: [], work: {} }
    this.pictures = { of: [], list: [] }
  }

  get frames(): readonly Frame[] {
    return this.drawing.frames
  }

  /** PNG data URLs. */
  get totalFrames(): readonly string[] {
    const { frames } = this
    if (this.pictures.of !== frames) this.pictures = { of: frames, list: frames.map(({ picture }) => picture) }
    return this.pictures.list
  }

  get currentIndex(): number {
    return this.drawing.currentIndex
  }

  get currentFrame(): Frame {
    return this.frames[this.currentIndex]
  }

  get frameDelay(): number {
    return this.drawing.frameDelay
  }

  set frameDelay(milliseconds: number) {
    this.drawing.frameDelay = milliseconds
  }

  get isUnsaved(): boolean {
    const { frames, frameDelay, kept } = this
    const isPainted = frames.some(({ colours }) => colours.some(colour => colour !== 0))
    return isPainted && !(areKept(frames, kept.frames) && (frames.length === 1 || frameDelay === kept.frameDelay))
  }

  /** These frames are saved or written by now, in this time. */
  keep(frames: readonly Frame[], frameDelay: number): void {
    this.kept = { frames: keptAmong(this.frames, this.kept.frames, frames), frameDelay }
  }

  get work(): OpenWork {
    return this.drawing.work
  }

  /** What is open here, and what "undo" and "redo" open again. */
  get drawings(): readonly Drawing[] {
    return [this.drawing, ...this.earlier, ...this.later]
  }

  selectFrame(index: number): void {
    this.drawing.currentIndex = index
  }

  setPen(pen: Partial<DrawingBoard['pen']>): void {
    this.pen = { ...this.pen, ...pen }
  }

  mixColour(color: number): void {
    this.penColour = color
    this.setPen({ color })
  }

  /** Remembers the current frame before it is changed. */
  addUndoList(): void {
    const { drawing, currentIndex: frameIndex } = this
    const isOwn = (step: Step) => step.frameIndex === frameIndex
    const oldest = drawing.undoList.filter(isOwn).at(-MOST_STEPS)
    drawing.undoList = [...drawing.undoList.filter(step => step !== oldest), { frameIndex, data: this.currentFrame }]
    drawing.redoList = drawing.redoList.filter(step => !isOwn(step))
    this.later = []
  }

  /** Puts a picture in the place of the current frame. */
  saveCanvas(picture: PixelGrid): void {
    this.drawing.frames = this.frames.with(this.currentIndex, frameOf(picture))
  }

  /** What was painted since on another frame must not vanish unseen together with this drawing. */
  private get canExchange(): boolean {
    return this.earlier.length > 0 && this.drawing.undoList.length === 0
  }

  get canUndo(): boolean {
    return this.canExchange || take(this.drawing.undoList, this.currentIndex).step !== undefined
  }

  get canRedo(): boolean {
    return this.later.length > 0 || take(this.drawing.redoList, this.currentIndex).step !== undefined
  }

  undo(): void {
    if (!this.step('undoList', 'redoList') && this.canExchange) this.exchange(this.earlier, this.later)
  }

  redo(): void {
    if (!this.step('redoList', 'undoList')) this.exchange(this.later, this.earlier)
  }

  /** Puts a black frame behind the current one. False when there is no room for it. */
  addFrame(): boolean {
    const { drawing } = this
    if (this.frames.length >= this.maxFrameCount) return false
    const place = this.currentIndex + 1
    const follow = (steps: readonly Step[]) =>
      steps.map(step => (step.frameIndex < place ? step : { ...step, frameIndex: step.frameIndex + 1 }))
    this.drawing = {
      ...drawing,
      frames: this.frames.toSpliced(place, 0, this.black()),
      currentIndex: place,
      undoList: follow(drawing.undoList),
      redoList: follow(drawing.redoList),
    }
    this.later = []
    return true
  }

  reduceFrame(): void {
    const frames = this.frames.toSpliced(this.currentIndex, 1)
    const currentIndex = Math.max(Math.min(this.currentIndex, frames.length - 1), 0)
    this.replace(frames, { currentIndex, work: this.work })
  }

  /** The current frame takes the picture of the one before it. */
  copyPrevious(): void {
    if (this.currentIndex > 0) this.change(this.frames[this.currentIndex - 1])
  }

  clearCurrentFrame(): void {
    this.change(this.black())
  }

  cleanAll(): void {
    this.replace([])
  }

  /** Puts another picture in the place of the current frame, which "undo" brings back. */
  change(picture: PixelGrid): void {
    this.addUndoList()
    this.saveCanvas(picture)
  }

  /**
   * Puts other frames in the place of all, which "undo" brings back. There is always one to paint on. Unless told
   * otherwise they are something new, which belongs to no saved work.
   */
  replace(frames: readonly Frame[], rest: Partial<Drawing> = {}): void {
    this.earlier = [...this.earlier.slice(1 - MOST_STEPS), { ...this.drawing, redoList: [] }]
    this.later = []
    const fresh = {
      frames: frames.length ? frames : [this.black()],
      currentIndex: 0,
      undoList: [],
      redoList: [],
      work: {},
    }
    this.drawing = { ...this.drawing, ...fresh, ...rest }
  }

  private black(): Frame {
    const { kbW, kbH } = this.drawBoardSize
    return frameOf({ width: kbW, colours: new Uint32Array(kbW * kbH) })
  }

  private step(from: 'undoList' | 'redoList', to: 'undoList' | 'redoList'): boolean {
    const { drawing, currentIndex: frameIndex } = this
    const { step, rest } = take(drawing[from], frameIndex)
    if (!step) return false
    drawing[from] = rest
    drawing[to] = [...drawing[to], { frameIndex, data: this.currentFrame }]
    drawing.frames = this.frames.with(frameIndex, step.data)
    return true
  }

  private exchange(from: Drawing[], to: Drawing[]): void {
    const drawing = from.pop()
    if (!drawing) return
    to.push(this.drawing)
    this.drawing = drawing
  }
}

unsavedWork.add(({ drawingBoards }) => Object.values(drawingBoards).some(board => board.isUnsaved))

/** The board of the device in view. Each model keeps its own until the page is loaded anew. */
export function drawingBoardOf(store: AppStore): DrawingBoard {
  const { deviceType } = store.getCurrentDevice()
  return (store.drawingBoards[deviceType.id] ??= createDrawingBoard(deviceType))
}

export const createDrawingBoard = (deviceType: Pick<DeviceDescriptor, 'id' | 'other'>): DrawingBoard =>
  new DrawingBoard(boardSizeOf(screenOf(deviceType)), maxFramesOn(deviceType))
