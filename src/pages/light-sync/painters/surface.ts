import { EventSubject } from '@/device/core/event-subject'

/** A drawing on the computer from which keys take their colours. The page shows it over its whole preview. */
export class Surface {
  readonly canvas = document.createElement('canvas')
  /** Whether there is anything to follow. */
  isShowing = false
  /** Something else is drawn by now. */
  readonly drawn = new EventSubject<void>()
  protected readonly context: CanvasRenderingContext2D
  private seen?: ImageData

  constructor(width: number, height: number) {
    Object.assign(this.canvas, { width, height })
    this.context = this.canvas.getContext('2d', { willReadFrequently: true })!
  }

  /** All keyboards that look at one picture share its pixels. */
  get picture(): ImageData {
    const { width, height } = this.canvas
    return (this.seen ??= this.context.getImageData(0, 0, width, height))
  }

  /** Nothing is shown until something is drawn anew. */
  blank(): void {
    this.clear()
    this.isShowing = false
    this.seen = undefined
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
