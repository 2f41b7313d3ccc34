import { numToUiColor } from '@/device/codec/colours'
import { clamp } from '@/common/clamp'
import { every } from '@/common/waiting'
import { figures, type PlayMode } from './figures'
import { type Media, openAnimation, openImage, openVideo } from './media'
import { Surface } from './surface'

export type ColorMode = { type: 'default' } | { type: 'custom'; color: number }

/** Draws the sound in colours that go round, or shows a file of its user's instead. */
export class LightSyncPainter extends Surface {
  /** How much of the surface is drawn on, from 0 to 1. */
  scale = 1
  colorMode: ColorMode = { type: 'default' }
  colorSpeed = 1
  private colorPhase = 0
  private channels: [number, number, number] = [255, 0, 0]

  private media?: Media
  private stopMoving?: () => void
  /** Whose next picture is on its way. */
  private drawing?: Media
  /** Of several files that are still being opened the last one counts. */
  private choices = 0

  setScale(scale: number): void {
    this.scale = scale
    if (this.media && !this.media.period) void this.drawMedia()
  }

  setColorSpeed(speed: number): void {
    this.colorSpeed = clamp(speed, 1, 10)
  }

  resetColorCycle(): void {
    this.colorPhase = 0
    this.channels = [255, 0, 0]
  }

  drawFigure(figure: PlayMode, spectrum: number[]): void {
    this.clear()
    this.updateColorCycle()
    this.context.beginPath()
    figures[figure](this.context, spectrum, this.region)
    this.context.fill()
    this.finish()
  }

  /** These fail for damaged files, and leave what is shown as it is. False when another one was chosen meanwhile. */
  drawVideo = (file: Blob) => this.replaceMedia(openVideo(file))
  drawGif = (file: Blob) => this.replaceMedia(openAnimation(file))
  drawImage = (file: Blob) => this.replaceMedia(openImage(file))

  stopDraw(): void {
    this.choices++
    this.stopMoving?.()
    this.media?.close()
    this.media = undefined
    this.stopMoving = undefined
  }

  /** As large as it fits, in the middle. */
  calculateDrawRegion(width: number, height: number) {
    const { dx, dy, dw, dh } = this.region
    const share = Math.min(dw / width, dh / height)
    const [drawW, drawH] = [width * share, height * share]
    return { drawX: dx + (dw - drawW) / 2, drawY: dy + (dh - drawH) / 2, drawW, drawH }
  }

  private get region() {
    const { width, height } = this.canvas
    const [dw, dh] = [width * this.scale, height * this.scale]
    return { dx: (width - dw) / 2, dy: (height - dh) / 2, dw, dh }
  }

  /** One channel falls while the next one rises. */
  private updateColorCycle(): void {
    if (this.colorMode.type === 'custom') {
      this.context.fillStyle = numToUiColor(this.colorMode.color)
      return
    }
    const { channels, colorPhase: falling } = this
    const rising = (falling + 1) % 3
    channels[falling] = Math.max(channels[falling] - this.colorSpeed, 0)
    channels[rising] = Math.min(channels[rising] + this.colorSpeed, 255)
    if (channels[rising] === 255) this.colorPhase = rising
    this.context.fillStyle = this.gradient
  }

  private get gradient(): CanvasGradient {
    const { dx, dy, dw, dh } = this.region
    const [c1, c2, c3] = this.channels
    const gradient = this.context.createLinearGradient(dx, dy + dh / 2, dx + dw, dy + dh / 2)
    gradient.addColorStop(0, `rgb(${c1}, ${c2}, ${c3})`)
    gradient.addColorStop(0.5, `rgb(${c2}, ${c3}, ${c1})`)
    gradient.addColorStop(1, `rgb(${c3}, ${c1}, ${c2})`)
    return gradient
  }

  private async replaceMedia(opening: Promise<Media>): Promise<boolean> {
    const choice = ++this.choices
    const media = await opening
    if (choice !== this.choices) {
      media.close()
      return false
    }
    this.stopDraw()
    this.media = media
    await this.drawMedia()
    if (media.period && this.media === media) this.stopMoving = every(media.period, () => void this.drawMedia())
    return true
  }

  private async drawMedia(): Promise<void> {
    const { media } = this
    if (!media || media === this.drawing) return
    this.drawing = media
    // A file is closed while its next picture is still on the way.
    const picture = await media.next().catch(() => undefined)
    if (media !== this.media) return
    this.drawing = undefined
    if (!picture) return
    const { drawX, drawY, drawW, drawH } = this.calculateDrawRegion(media.width, media.height)
    this.clear()
    this.context.drawImage(picture, drawX, drawY, drawW, drawH)
    this.finish()
  }
}
