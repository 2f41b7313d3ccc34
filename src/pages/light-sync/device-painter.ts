import { setFields } from '@/common/set-fields'
import { sameBytes } from '@/device/core/bytes'
import type { DJ } from '@/device/core/device-state-model'
import { logged } from '@/common/logged'
import { every } from '@/common/waiting'
import { coloursUnder, type KeyPlace, keyPlacesOf } from './key-colours'
import type { Surface } from './painters/surface'
import { keptInside, previewArea, type Region, sized, turnedToFit } from './region/region'

/** Milliseconds after which a keyboard hears of its colours again, though they are the same. */
const REPEAT = 1000

/** Some figures grow from the bottom of the preview, others from its middle. Such a region sees them all. */
const FIRST_SIZE = { sw: 800, sh: 340 }

/** How much higher each further keyboard's region begins, so that their names don't cover one another. */
const STEP = 44

/** All reach down to where the figures grow from: one beat lights every keyboard. */
function firstRegion(place: number): Region {
  const sx = (previewArea.width - FIRST_SIZE.sw) / 2
  const first = keptInside({ ...FIRST_SIZE, sx, sy: previewArea.height, rotation: 0 })
  const { sy } = keptInside({ ...first, sy: first.sy - place * STEP })
  return { ...first, sy, sh: first.sh + first.sy - sy }
}

/** A keyboard's view of what is drawn: the region that it looks at, and the way of its colours to the keys. */
export class DevicePainter implements Region {
  sx = 0
  sy = 0
  sw = 0
  sh = 0
  rotation = 0
  private readonly keys: KeyPlace[]
  private surface?: Surface
  private stopRepeat?: () => void
  private isLit = false
  private sent?: Uint8Array
  private isRepeatDue = false
  private isSending = false
  /** Something was drawn, or the region moved, while a picture was on its way. */
  private isOutdated = false

  constructor(
    readonly device: DJ,
    /** Its place among the keyboards. */
    place: number,
    region = firstRegion(place),
  ) {
    this.keys = keyPlacesOf(device)
    setFields<Region>(this, region)
  }

  get region(): Region {
    const { sx, sy, sw, sh, rotation } = this
    return { sx, sy, sw, sh, rotation }
  }

  setPos(sx: number, sy: number): void {
    this.move(keptInside({ ...this.region, sx, sy }))
  }

  setSize(width: number, height: number): void {
    this.move(sized(this.region, width, height))
  }

  setRotation(degrees: number): void {
    this.move(turnedToFit(this.region, degrees))
  }

  move(region: Region): void {
    setFields<Region>(this, region)
    void this.send()
  }

  /** The keys take their colours from a surface as soon as it shows something. */
  follow(surface: Surface): void {
    if (surface === this.surface) return
    this.surface?.drawn.unsubscribe(this.send)
    this.surface = surface
    surface.drawn.subscribe(this.send)
    this.stopRepeat ??= every(REPEAT, () => {
      this.isRepeatDue = true
      void this.send()
    })
    void this.send()
  }

  /** The keyboard shows its own light again. */
  stopUpdate(): void {
    this.surface?.drawn.unsubscribe(this.send)
    this.surface = undefined
    this.stopRepeat?.()
    this.stopRepeat = undefined
    this.sent = undefined
    if (!this.isLit) return
    this.isLit = false
    this.device.hostLight?.end()
  }

  destroy(): void {
    this.stopUpdate()
  }

  /** One picture is on its way at a time; after it comes the newest. */
  private readonly send = async (): Promise<void> => {
    this.isOutdated = true
    if (this.isSending) return
    this.isSending = true
    while (this.isOutdated) {
      this.isOutdated = false
      await this.sendPicture()
    }
    this.isSending = false
  }

  private async sendPicture(): Promise<void> {
    const { surface, device } = this
    if (!surface?.isShowing || !device.hostLight) return
    const colours = coloursUnder(this.keys, this, surface.picture)
    if (this.sent && !this.isRepeatDue && sameBytes(colours, this.sent)) return
    this.isRepeatDue = false
    this.isLit = true
    const isTaken = await device.hostLight.sendSyncColor(colours).catch(logged(false))
    if (this.surface) this.sent = isTaken ? colours : undefined
  }
}
