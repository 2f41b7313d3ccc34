/*
 * Answers the screen capture calls with two fixed displays and an endless stream of computed
 * thumbnails. A picture depends only on the request and on a running count, which moves the
 * colours on with each message. A fault can leave the list unanswered, end the stream after 60
 * messages or replace each picture by seven bytes.
 */
import { Code, ConnectError, type ServiceImpl } from '@connectrpc/connect'
import type { ScreenCaptureService, StreamScreenThumbnailsRequest } from '@/services/messages/screen_pb'
import type { HelperFault } from './helper-faults'
import { pause } from './pause'

const PERIOD = 1000 / 30

const screens = [
  { id: 1, name: 'Display 1', width: 2560, height: 1440, isPrimary: true },
  { id: 2, name: 'Display 2', width: 1920, height: 1200, isPrimary: false },
]

/** Fields of colour that wander to the left on the first display, and upwards on the second. */
function colourAt(x: number, y: number, screenId: number, count: number): number[] {
  // A whole number is one full round of colours. On the first display x = 1280, y = 400 gives 0.5
  // + 1/8 = 0.625, since each strip of 360 rows is shifted by an eighth.
  const place = screenId === 1 ? x / 2560 + Math.floor(y / 360) / 8 : y / 1200 + Math.floor(x / 480) / 8
  // The three channels lie a third of a round apart, and 240 messages, about eight seconds, bring
  // the same colours back.
  const channel = (third: number) =>
    Math.round(127.5 + 127.5 * Math.cos(2 * Math.PI * (place + count / 240 - third / 3)))
  return [channel(0), channel(1), channel(2), 255]
}

function thumbnailOf(request: StreamScreenThumbnailsRequest, count: number): Uint8Array {
  const { screenId, thumbnailWidth: columns, thumbnailHeight: rows } = request
  const cells = Array.from({ length: columns * rows }, (_, cell) => {
    // Takes the middle of the cell: 2560 pixels in 20 columns put the first sample 64 pixels from
    // the left edge.
    const x = request.x + (((cell % columns) + 0.5) * request.width) / columns
    const y = request.y + ((Math.floor(cell / columns) + 0.5) * request.height) / rows
    return colourAt(x, y, screenId, count)
  })
  return Uint8Array.from(cells.flat())
}

/** Stands in for the native program that watches the displays. */
export const displayService = (fault?: HelperFault): ServiceImpl<typeof ScreenCaptureService> => ({
  listScreens: () => (fault === 'silent' ? new Promise<never>(() => {}) : { screens }),
  async *streamScreenThumbnails(request, { signal }) {
    for (let count = 0; !signal.aborted; count++) {
      if (fault === 'broken' && count === 60) throw new ConnectError('The display is gone', Code.Aborted)
      yield { pixels: fault === 'nonsense' ? new Uint8Array(7) : thumbnailOf(request, count) }
      await pause(PERIOD)
    }
  },
})
