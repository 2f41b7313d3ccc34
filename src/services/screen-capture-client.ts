import type { MessageInitShape } from '@bufbuild/protobuf'
import { type CallOptions, type Client, createClient, type Transport } from '@connectrpc/connect'
import { screenCapturePort } from '@/common/local-ports'
import { logged } from '@/common/logged'
import { callLimit, follow } from './local-service'
import { localTransport } from './local-transport'
import { type Screen, ScreenCaptureService, type StreamScreenThumbnailsRequestSchema } from './messages/screen_pb'

type ThumbnailRequest = MessageInitShape<typeof StreamScreenThumbnailsRequestSchema>

/** Pixels of red, green, blue and alpha as colours on black. */
function coloursOf(pixels: Uint8Array): number[] {
  const colours: number[] = []
  for (let at = 0; at < pixels.length; at += 4) {
    const opacity = pixels[at + 3] / 255
    for (let channel = 0; channel < 3; channel++) colours.push(Math.round(pixels[at + channel] * opacity))
  }
  return colours
}

/** The program that watches the displays. It sends a picture of a few cells, the last of which stays here. */
export class ScreenCaptureServiceClient {
  private static instance?: ScreenCaptureServiceClient

  static getInstance(): ScreenCaptureServiceClient {
    return (this.instance ??= new ScreenCaptureServiceClient(localTransport(screenCapturePort)))
  }

  readonly COLUMNS = 21
  readonly ROWS = 6
  /** Red, green and blue of each cell, row by row; nothing before a stream's first picture. */
  outputs: number[] = []

  private readonly service: Client<typeof ScreenCaptureService>
  private closeStream?: () => void

  constructor(transport: Transport) {
    this.service = createClient(ScreenCaptureService, transport)
  }

  async getListScreens(): Promise<Screen[]> {
    const reply = await this.service.listScreens({}, callLimit()).catch(logged())
    return reply?.screens ?? []
  }

  getStreamScreenThumbnails = (request: ThumbnailRequest, options?: CallOptions) =>
    this.service.streamScreenThumbnails(request, options)

  /** There is one stream at a time. `onEnd` hears when it breaks off. */
  startStreamScreenThumbnails(request: ThumbnailRequest, onEnd = () => {}): void {
    if (this.closeStream) return
    this.outputs = []
    this.closeStream = follow(
      options => this.getStreamScreenThumbnails(request, options),
      ({ pixels }) => {
        if (pixels.length === this.COLUMNS * this.ROWS * 4) this.outputs = coloursOf(pixels)
      },
      () => {
        this.closeStream = undefined
        onEnd()
      },
    )
  }

  stopStreamScreenThumbnails(): void {
    this.closeStream?.()
    this.closeStream = undefined
  }
}
