import { clamp } from '@/common/clamp'
import type { LightFrame } from '@/device/core/device-state-model'
import type { DownsampleAlgorithm, KeyPosition, SandboxRunRequest, SurfaceFrame } from './sandbox-run'

/** Of pixels, the far edges not included. */
interface Area {
  x0: number
  y0: number
  x1: number
  y1: number
}

/** Red, green and blue; pixels are opaque. */
type Colour = [red: number, green: number, blue: number]

type Sampler = (area: Area) => Colour

const black = (): Colour => [0, 0, 0]

const toRgb = ([red, green, blue]: Colour) => (red << 16) | (green << 8) | blue

/** The mean over whole pixels, those that are only touched included. */
function boxSampler({ width, height, pixels }: SurfaceFrame): Sampler {
  return ({ x0, y0, x1, y1 }) => {
    const sum = black()
    let count = 0
    for (let y = Math.max(Math.floor(y0), 0); y <= Math.min(Math.ceil(y1), height - 1); y++)
      for (let x = Math.max(Math.floor(x0), 0); x <= Math.min(Math.ceil(x1), width - 1); x++, count++)
        for (const channel of sum.keys()) sum[channel] += pixels[(y * width + x) * 4 + channel]
    return count ? (sum.map(value => Math.round(value / count)) as Colour) : black()
  }
}

/** Light adds up in linear values, which the bytes of a pixel are not: the curves are those of sRGB. */
const linear = Float64Array.from({ length: 256 }, (_, byte) => {
  const value = byte / 255
  return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4
})

function byteOf(light: number): number {
  const value = clamp(light, 0, 1)
  return Math.round(255 * (value <= 0.0031308 ? value * 12.92 : 1.055 * value ** (1 / 2.4) - 0.055))
}

/** The mean of the light in an area, where a pixel counts as far as it lies inside. */
function areaSampler({ width, height, pixels }: SurfaceFrame): Sampler {
  return ({ x0, y0, x1, y1 }) => {
    const sum = black()
    let size = 0
    for (let y = Math.max(Math.floor(y0), 0); y < Math.min(y1, height); y++)
      for (let x = Math.max(Math.floor(x0), 0); x < Math.min(x1, width); x++) {
        const covered = (Math.min(x + 1, x1) - Math.max(x, x0)) * (Math.min(y + 1, y1) - Math.max(y, y0))
        for (const channel of sum.keys()) sum[channel] += linear[pixels[(y * width + x) * 4 + channel]] * covered
        size += covered
      }
    return size > 0 ? (sum.map(light => byteOf(light / size)) as Colour) : black()
  }
}

const REACH = 3

function weightOf(distance: number): number {
  if (distance === 0) return 1
  if (Math.abs(distance) >= REACH) return 0
  const angle = Math.PI * distance
  return (REACH * Math.sin(angle) * Math.sin(angle / REACH)) / angle ** 2
}

/** For each place in a shorter row: which of the longer one it takes, and how much of each. */
function tapsOf(from: number, to: number) {
  return Array.from({ length: to }, (_, place) => {
    const centre = ((place + 0.5) * from) / to - 0.5
    const first = Math.floor(centre - REACH + 1)
    const last = Math.floor(centre + REACH)
    const taps = Array.from({ length: last - first + 1 }, (_, i) => ({
      source: clamp(first + i, 0, from - 1),
      weight: weightOf(centre - first - i),
    })).filter(({ weight }) => weight !== 0)
    const total = taps.reduce((sum, { weight }) => sum + weight, 0) || 1
    return taps.map(({ source, weight }) => ({ source, weight: weight / total }))
  })
}

/** Shrinks the picture to one pixel for each cell of the grid, first its rows and then its columns. */
function lanczosSampler(
  { width, height, pixels }: SurfaceFrame,
  { columns, rows }: Pick<SandboxRunRequest, 'columns' | 'rows'>,
): Sampler {
  const narrow = new Float64Array(columns * height * 3)
  for (const [column, taps] of tapsOf(width, columns).entries())
    for (let y = 0; y < height; y++)
      for (const { source, weight } of taps)
        for (let channel = 0; channel < 3; channel++)
          narrow[(y * columns + column) * 3 + channel] += pixels[(y * width + source) * 4 + channel] * weight
  const vertical = tapsOf(height, rows)
  return ({ x0, y0, x1, y1 }) => {
    const column = clamp(Math.floor((((x0 + x1) / 2) * columns) / width), 0, columns - 1)
    const row = clamp(Math.floor((((y0 + y1) / 2) * rows) / height), 0, rows - 1)
    const valueOf = (channel: number) =>
      vertical[row].reduce(
        (sum, { source, weight }) => sum + narrow[(source * columns + column) * 3 + channel] * weight,
        0,
      )
    return black().map((_, channel) => Math.round(clamp(valueOf(channel), 0, 255))) as Colour
  }
}

const samplers: Record<
  DownsampleAlgorithm,
  (frame: SurfaceFrame, grid: Pick<SandboxRunRequest, 'columns' | 'rows'>) => Sampler
> = { box: boxSampler, area: areaSampler, lanczos: lanczosSampler }

/** The keyboard's drawing stretched over the surface: the pixels under each key. */
function areasOf(layout: readonly KeyPosition[], { width, height }: SurfaceFrame): Area[] {
  const left = Math.min(...layout.map(({ x }) => x))
  const top = Math.min(...layout.map(({ y }) => y))
  const across = width / Math.max(...layout.map(({ x, width }) => x + width - left), 1)
  const down = height / Math.max(...layout.map(({ y, height }) => y + height - top), 1)
  return layout.map(({ x, y, width, height }) => ({
    x0: (x - left) * across,
    y0: (y - top) * down,
    x1: (x - left + width) * across,
    y1: (y - top + height) * down,
  }))
}

const LONGEST_TIME = 255

/** Programs count in hundredths of a second, light frames in milliseconds. */
const timeOf = ({ delay }: SurfaceFrame) => Math.min(delay * 10, LONGEST_TIME)

type Mapping = Pick<SandboxRunRequest, 'layout' | 'downsampleAlgorithm' | 'columns' | 'rows'>

/** The colour of each key in a drawn frame. */
export function lightFrameOf(frame: SurfaceFrame, { layout, downsampleAlgorithm, ...grid }: Mapping): LightFrame {
  const colourOf = samplers[downsampleAlgorithm](frame, grid)
  const areas = areasOf(layout, frame)
  return {
    allKey: layout.map(({ key }, i) => ({ key, rgb: toRgb(colourOf(areas[i])) })),
    delay: timeOf(frame),
  }
}
