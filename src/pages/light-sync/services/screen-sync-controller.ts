/*
 * Streams small pictures of a centred part of one display and hands their colours to `draw` on a
 * timer. The base class decides when `open` and `close` run. `open` refreshes the display list
 * itself, works out the part to capture and starts the stream; the timer then polls
 * `client.outputs`, and the first tick that finds some reports success. Choosing another display
 * or shape restarts all this unless the sync is stopped.
 */
import { setFields } from '@/common/set-fields'
import { every } from '@/common/waiting'
import { startHelper } from '@/services/helper-programs'
import type { Screen } from '@/services/messages/screen_pb'
import { ScreenCaptureServiceClient } from '@/services/screen-capture-client'
import { SyncController } from './sync-controller'

/** Milliseconds between two pictures. */
export const SCREEN_PERIOD = 30

/** How wide the picture on the display is, for each unit of height. */
export const screenRatios = [
  { key: '2.35:1', value: 2.35 },
  { key: '16:9', value: 16 / 9 },
  { key: '16:10', value: 16 / 10 },
  { key: '4:3', value: 4 / 3 },
] as const

export type ScreenRatioKey = (typeof screenRatios)[number]['key']

const usualRatio: ScreenRatioKey = '2.35:1'

/** The largest part of this shape in the middle of a display. */
export function captureRectangle({ width, height }: Pick<Screen, 'width' | 'height'>, ratio: number) {
  // One side stays whole and the other shrinks. For 1920 x 1080 at 2.35, the height becomes
  // min(1080, 817) = 817 and the width stays 1920, so x is 0 and y is 131.
  const size = {
    width: Math.min(width, Math.round(height * ratio)),
    height: Math.min(height, Math.round(width / ratio)),
  }
  return { x: Math.floor((width - size.width) / 2), y: Math.floor((height - size.height) / 2), ...size }
}

/** Has the colours of a display drawn. */
export class ScreenSyncController extends SyncController {
  screens: Screen[] = []
  /** 0 until one is chosen. */
  selectedScreenId = 0
  selectedScreenRatioKey: ScreenRatioKey = usualRatio
  private stopDrawing?: () => void

  constructor(
    private readonly draw: (colours: number[]) => void,
    private readonly client = ScreenCaptureServiceClient.getInstance(),
    startPlugin = () => startHelper('screen_capture_service'),
  ) {
    super(startPlugin, 'Failed to start screen capture plugin')
  }

  async getScreens(): Promise<Screen[]> {
    const screens = await this.client.getListScreens()
    // An empty answer leaves the earlier list and selection as they were.
    if (!screens.length) return []
    this.screens = screens
    // One that was unplugged can't be watched any longer.
    if (!screens.some(({ id }) => id === this.selectedScreenId)) this.selectedScreenId = screens[0].id
    return screens
  }

  /**
   * Both setters are arrow functions, so they keep `this` when passed on as callbacks.
   */
  setSelectedScreen = (id: number) => this.choose({ selectedScreenId: id })
  setSelectedScreenRatio = (key: ScreenRatioKey) => this.choose({ selectedScreenRatioKey: key })

  /** Answers with the first picture. */
  protected async open(signal: AbortSignal): Promise<boolean> {
    const screen = (await this.getScreens()).find(({ id }) => id === this.selectedScreenId)
    // A stop during the wait above has already called `close`, so a stream begun now would outlive
    // it.
    if (!screen || signal.aborted) return false
    const ratio = screenRatios.find(({ key }) => key === this.selectedScreenRatioKey)!.value
    const { COLUMNS: thumbnailWidth, ROWS: thumbnailHeight } = this.client
    const request = { screenId: screen.id, ...captureRectangle(screen, ratio), thumbnailWidth, thumbnailHeight }
    return new Promise(resolve => {
      signal.addEventListener('abort', () => resolve(false))
      // If this callback runs while there are outputs, the sync ends with an error. Without any,
      // the attempt just fails, and `openOnceItListens` can try again.
      this.client.startStreamScreenThumbnails(request, () => {
        if (this.client.outputs.length) this.breakOff()
        else resolve(false)
      })
      // Repeated attempts call `open` without `close` in between. The earlier timer must end here,
      // as its handle is about to be overwritten.
      this.stopDrawing?.()
      this.stopDrawing = every(SCREEN_PERIOD, () => {
        if (!this.client.outputs.length) return
        // Later ticks call this again without effect, since a promise settles once; the drawing
        // goes on.
        resolve(true)
        this.draw(this.client.outputs)
      })
    })
  }

  protected close(): void {
    this.stopDrawing?.()
    this.client.stopStreamScreenThumbnails()
  }

  private async choose(
    choice: Partial<Pick<ScreenSyncController, 'selectedScreenId' | 'selectedScreenRatioKey'>>,
  ): Promise<void> {
    const isSame = Object.entries(choice).every(([name, value]) => this[name as keyof typeof choice] === value)
    if (isSame) return
    // Must come before the restart, because `open` reads the choice from these fields.
    setFields<ScreenSyncController>(this, choice)
    if (this.playStatus !== 'stopped') await this.restart()
  }
}
