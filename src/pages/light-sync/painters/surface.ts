import { EventSubject } from '@/common/event-subject'
import { setFields } from '@/common/set-fields'

/** Pixels across what the keys take their colours from: reading back the whole drawing would cost far more than the rest. */
const MOST_SEEN = 220

function contextOf(canvas: HTMLCanvasElement, width: number, height: number): CanvasRenderingContext2D {
  setFields(canvas, { width, height })
  return canvas.getContext('2d', { willReadFrequently: true })!
}

/** A drawing on the computer from which keys take their colours. The page shows it over its whole preview. */
export class Surface {
  readonly canvas = document.createElement('canvas')
  /** Whether there is anything to follow. */
  isShowing = false
  /** Something else is drawn by now. */
  readonly drawn = new EventSubject<void>()
  protected readonly context: CanvasRenderingContext2D
  /** A small copy of the drawing. */
  private readonly sample: CanvasRenderingContext2D
  private seen?: ImageData

  constructor(width: number, height: number) {
    this.context = contextOf(this.canvas, width, height)
    const share = Math.min(MOST_SEEN / width, 1)
    this.sample = contextOf(document.createElement('canvas'), width * share, height * share)
    // In place of what was there, also where nothing is drawn.
    this.sample.globalCompositeOperation = 'copy'
  }

  /** All keyboards that look at one picture share its pixels. */
  get picture(): ImageData {
    return (this.seen ??= this.readSample())
  }

  /** Nothing is shown until something is drawn anew. */
  blank(): void {
    this.clear()
    this.isShowing = false
    this.seen = undefined
  }

  private readSample(): ImageData {
    const { width, height } = this.sample.canvas
    this.sample.drawImage(this.canvas, 0, 0, width, height)
    return this.sample.getImageData(0, 0, width, height)
  }

  protected clear(): void {
    this.context.clearRect(0, 0, this.canvas.width, this.canvas.height)
  }

  protected finish(): void {
    this.isShowing = true
    this.seen = undefined
    this.drawn.next()
  }
}
