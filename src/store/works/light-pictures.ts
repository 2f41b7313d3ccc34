/*
 * Paints light frames onto a small canvas in the shape of a keyboard and turns the result into
 * image bytes. One canvas serves the whole call: for a PNG the first frame is drawn and encoded by
 * the browser, while for a GIF the frames are drawn in turn, read back as pixels and passed on
 * together with their delays.
 */
import { setFields } from '@/common/set-fields'
import { breathe } from '@/common/waiting'
import { numToUiColor } from '@/device/codec/colours'
import { encodeGif } from '@/device/codec/gif-writer'
import type { LightFrame } from '@/device/core/device-state-model'
import type { KeyMappingUiInfo } from '@/keys/layout/keyboard-layout'

/** Pixels of a work's picture. */
const [WIDTH, HEIGHT] = [100, 33]
const CASE = '#2b2b2b'
const DARK_KEY = '#101010'

/** Draws the keys as large as the picture allows. */
function drawFrame(context: CanvasRenderingContext2D, { allKey }: LightFrame, info: KeyMappingUiInfo): void {
  const colours = new Map(allKey.map(({ key, rgb }) => [key, rgb]))
  // The smaller ratio keeps the whole layout in view: one of 200 by 60 gives min(0.5, 0.55) = 0.5,
  // so it is drawn 100 by 30 with 1.5 pixels free above and below.
  const scale = Math.min(WIDTH / info.width, HEIGHT / info.height)
  // Frames of a GIF share this context, so without the reset each would be shifted and scaled on
  // top of the one before.
  context.resetTransform()
  context.fillStyle = CASE
  context.fillRect(0, 0, WIDTH, HEIGHT)
  context.translate((WIDTH - info.width * scale) / 2, (HEIGHT - info.height * scale) / 2)
  context.scale(scale, scale)
  for (const [code, { type, x, y, width, height }] of Object.entries(info.layout)) {
    if (type !== 'key') continue
    const colour = colours.get(code)
    // Black is 0 and counts as no colour, so an unlit key and one that the frame leaves out look
    // the same.
    context.fillStyle = colour ? numToUiColor(colour) : DARK_KEY
    context.fillRect(x, y, width, height)
  }
}

function pixelsOf(context: CanvasRenderingContext2D): Uint32Array {
  const { data } = context.getImageData(0, 0, WIDTH, HEIGHT)
  // Packs each pixel as 0xRRGGBB and drops alpha, since the case fills the whole canvas first.
  return Uint32Array.from(
    { length: WIDTH * HEIGHT },
    (_, i) => (data[4 * i] << 16) | (data[4 * i + 1] << 8) | data[4 * i + 2],
  )
}

const pngOf = (canvas: HTMLCanvasElement) =>
  new Promise<Uint8Array<ArrayBuffer>>((done, fail) =>
    canvas.toBlob(async blob =>
      blob ? done(new Uint8Array(await blob.arrayBuffer())) : fail(new Error('No picture')),
    ),
  )

/** A small picture of light frames on a keyboard: of the first one as PNG, or of all as GIF. */
export async function framesToImageBuffer(
  frames: readonly LightFrame[],
  kind: 'png' | 'gif',
  info: KeyMappingUiInfo,
): Promise<Uint8Array<ArrayBuffer>> {
  const canvas = setFields(document.createElement('canvas'), { width: WIDTH, height: HEIGHT })
  const context = canvas.getContext('2d', { willReadFrequently: true })!
  if (kind === 'png') {
    drawFrame(context, frames[0], info)
    return pngOf(canvas)
  }
  const pictures = []
  for (const frame of frames) {
    drawFrame(context, frame, info)
    pictures.push({ pixels: pixelsOf(context), delay: frame.delay })
    await breathe()
  }
  return encodeGif(WIDTH, HEIGHT, pictures, breathe)
}
