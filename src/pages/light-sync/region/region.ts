import { clamp } from '@/common/clamp'

/** What a keyboard looks at: a rectangle on the preview, turned about its middle. */
export interface Region {
  /** Its corner at the top left, before it is turned. */
  sx: number
  sy: number
  sw: number
  sh: number
  /** Whole degrees, above -180 up to 180. */
  rotation: number
}

interface Size {
  width: number
  height: number
}

export interface Bounds {
  left: number
  top: number
  right: number
  bottom: number
}

/** An edge or a corner, by the directions in which it lies. */
export type Zone = 'n' | 's' | 'w' | 'e' | 'nw' | 'ne' | 'sw' | 'se'

/** The preview, in the pixels that regions count in. */
export const previewArea: Size = { width: 880, height: 540 }

export const MIN_WIDTH = 90
export const MIN_HEIGHT = 50
export const MOST = 800

/** What stands around a region and has to stay in view: its name above, two buttons to the right. */
const margins = { top: 28, right: 36, bottom: 6 }

const HALVINGS = 25

const inRadians = (degrees: number) => (degrees * Math.PI) / 180

/** How much of its width and height a turned rectangle has along each axis. */
const sharesOf = (rotation: number) => ({
  c: Math.abs(Math.cos(inRadians(rotation))),
  s: Math.abs(Math.sin(inRadians(rotation))),
})

export const middleOf = ({ sx, sy, sw, sh }: Region) => ({ x: sx + sw / 2, y: sy + sh / 2 })

/** A point that is given from the region's middle, before it is turned. */
export function turnedPoint(region: Region, x: number, y: number) {
  const middle = middleOf(region)
  const [cos, sin] = [Math.cos(inRadians(region.rotation)), Math.sin(inRadians(region.rotation))]
  return { x: middle.x + x * cos - y * sin, y: middle.y + x * sin + y * cos }
}

/** The upright box around a region. */
export function boundingBox({ sw, sh, rotation }: Pick<Region, 'sw' | 'sh' | 'rotation'>): Size {
  const { c, s } = sharesOf(rotation)
  return { width: sw * c + sh * s, height: sw * s + sh * c }
}

/** The upright box around a region with its name and its buttons. */
export function regionFullBounds(region: Region): Bounds {
  const [x, y] = [region.sw / 2, region.sh / 2]
  const corners = [-y - margins.top, y + margins.bottom].flatMap(cornerY =>
    [-x, x + margins.right].map(cornerX => turnedPoint(region, cornerX, cornerY)),
  )
  const [xs, ys] = [corners.map(corner => corner.x), corners.map(corner => corner.y)]
  return { left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) }
}

/** Rounding must not push out what lies on the edge. */
const CRUMB = 1e-6

const fits = ({ left, top, right, bottom }: Bounds, area: Size) =>
  right - left <= area.width + CRUMB && bottom - top <= area.height + CRUMB

/** Moves a region back as far as it lies outside. */
export function keptInside(region: Region, area = previewArea): Region {
  const { left, top, right, bottom } = regionFullBounds(region)
  // What is too large begins at the edge.
  const shift = (start: number, end: number, length: number) =>
    start < 0 || end - start > length ? -start : Math.min(length - end, 0)
  return { ...region, sx: region.sx + shift(left, right, area.width), sy: region.sy + shift(top, bottom, area.height) }
}

/** Above -180 up to 180. */
function wholeTurn(degrees: number): number {
  const rest = Math.round(degrees) % 360
  return rest > 180 ? rest - 360 : rest <= -180 ? rest + 360 : rest
}

/** Nothing when there is no room for it. */
export function turned(region: Region, degrees: number, area = previewArea): Region | undefined {
  const wanted = { ...region, rotation: wholeTurn(degrees) }
  return fits(regionFullBounds(wanted), area) ? keptInside(wanted, area) : undefined
}

const within = (width: number, height: number) => ({
  sw: clamp(width, MIN_WIDTH, MOST),
  sh: clamp(height, MIN_HEIGHT, MOST),
})

/** The largest value up to the wanted one with which it fits. */
function largestFitting(least: number, wanted: number, isFitting: (value: number) => boolean): number {
  if (isFitting(wanted)) return wanted
  let [low, high] = [least, wanted]
  for (let i = 0; i < HALVINGS; i++) {
    const middle = (low + high) / 2
    if (isFitting(middle)) low = middle
    else high = middle
  }
  return low
}

/** Too large for the preview, a region shrinks to it. */
export function sized(region: Region, width: number, height: number, area = previewArea): Region {
  const scaled = (share: number) => ({ ...region, ...within(width * share, height * share) })
  return keptInside(scaled(largestFitting(0, 1, share => fits(regionFullBounds(scaled(share)), area))), area)
}

/** Without room to turn, a region shrinks until there is. */
export const turnedToFit = (region: Region, degrees: number, area = previewArea): Region =>
  turned(region, degrees, area) ?? sized({ ...region, rotation: wholeTurn(degrees) }, region.sw, region.sh, area)

/** The rectangle that fills an upright box when it is turned. */
function sizeInBox(start: Region, { width, height }: Size, zone: Zone) {
  const { c, s } = sharesOf(start.rotation)
  const determinant = c * c - s * s
  if (Math.abs(determinant) > 0.01) {
    return within((width * c - height * s) / determinant, (height * c - width * s) / determinant)
  }
  // Near 45 degrees any rectangle of the same perimeter would fill it: the shape stays.
  const shape = start.sw / start.sh
  const side = zone.length === 2 ? (width + height) / 2 : /[we]/.test(zone) ? width : height
  const sh = (side * Math.SQRT2) / (shape + 1)
  return within(shape * sh, sh)
}

/** An edge or a corner is drawn along; the opposite side stays where it is. */
export function resized(start: Region, zone: Zone, dx: number, dy: number, area = previewArea): Region {
  const box = boundingBox(start)
  const middle = middleOf(start)
  const has = (direction: string) => zone.includes(direction)
  const make = (size: Size): Region => {
    const { sw, sh } = sizeInBox(start, size, zone)
    const own = boundingBox({ sw, sh, rotation: start.rotation })
    const x = middle.x + ((own.width - box.width) / 2) * (has('w') ? -1 : 1)
    const y = middle.y + ((own.height - box.height) / 2) * (has('n') ? -1 : 1)
    return { ...start, sx: x - sw / 2, sy: y - sh / 2, sw, sh }
  }
  const wanted = {
    width: box.width + (has('e') ? dx : has('w') ? -dx : 0),
    height: box.height + (has('s') ? dy : has('n') ? -dy : 0),
  }
  const isInside = (size: Size, isAcross: boolean) => {
    const { left, top, right, bottom } = regionFullBounds(make(size))
    if (isAcross) return has('w') ? left >= -CRUMB : right <= area.width + CRUMB
    return has('n') ? top >= -CRUMB : bottom <= area.height + CRUMB
  }
  const least = boundingBox({ ...start, sw: MIN_WIDTH, sh: MIN_HEIGHT })
  const most = boundingBox({ ...start, sw: MOST, sh: MOST })
  if (zone.length === 1) {
    wanted.width = clamp(wanted.width, least.width, most.width)
    wanted.height = clamp(wanted.height, least.height, most.height)
  }
  if (has('w') || has('e')) {
    wanted.width = largestFitting(least.width, wanted.width, width => isInside({ ...wanted, width }, true))
  }
  if (has('n') || has('s')) {
    wanted.height = largestFitting(least.height, wanted.height, height => isInside({ ...wanted, height }, false))
  }
  const result = make(wanted)
  return sized(result, result.sw, result.sh, area)
}

/** Pixels at each edge of a region's frame that resize it. */
export const EDGE = 16

/** Which part of a frame the pointer is on; nothing in the middle, where the region is moved. */
export function zoneAt(x: number, y: number, { width, height }: Size): Zone | undefined {
  const vertical = y < EDGE ? 'n' : y > height - EDGE ? 's' : ''
  const horizontal = x < EDGE ? 'w' : x > width - EDGE ? 'e' : ''
  return (vertical + horizontal || undefined) as Zone | undefined
}
