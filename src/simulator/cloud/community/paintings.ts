/*
 * Computes pictures and animations as functions from a place and a time to a colour. Many of them
 * blend two colours with mix(), moved by wave(), shaped by distance() or made irregular by
 * scatter(). paint() asks a painting for each pixel; as nothing keeps state, the same size and
 * time give the same picture.
 */
import { clamp } from '@/common/clamp'

/** The colour 0xRRGGBB at a place, each from 0 to 1, at a time of an animation from 0 to 1. */
export type Painting = (x: number, y: number, time: number) => number

/**
 * Blends red, green and blue apart, so no channel spills into the next: halfway from 0x000000 to
 * 0xff8000 is 0x804000. The share is clamped, so paintings may pass values beyond 0 and 1.
 */
const mix = (from: number, to: number, share: number): number =>
  [16, 8, 0].reduce((colour, shift) => {
    const [a, b] = [from, to].map(whole => (whole >> shift) & 255)
    return colour | (Math.round(a + (b - a) * clamp(share, 0, 1)) << shift)
  }, 0)

/**
 * Begins and ends with the same colour, so that the rainbow closes without a seam.
 */
const spectrum = [0xff2020, 0xffc020, 0x40ff40, 0x20e0ff, 0x4040ff, 0xff30d0, 0xff2020]

function rainbow(turn: number): number {
  // Taking off the floor also wraps negative turns: -0.25 becomes 0.75, then 4.5, halfway between
  // the colours 4 and 5.
  const at = (turn - Math.floor(turn)) * (spectrum.length - 1)
  return mix(spectrum[Math.floor(at)], spectrum[Math.floor(at) + 1], at % 1)
}

/**
 * Swings between 0 and 1 and repeats with each whole turn, so an animation can end where it began.
 */
const wave = (turn: number) => (Math.sin(turn * 2 * Math.PI) + 1) / 2
/**
 * Widths count 1.7 times, which makes circles look round on a screen of about that shape, such as
 * 220 by 128.
 */
const distance = (x: number, y: number, toX: number, toY: number) => Math.hypot((x - toX) * 1.7, y - toY)
/** A place that looks chosen by chance, but is the same each time. */
const scatter = (seed: number) => Math.abs(Math.sin(seed * 12.9898) * 43758.5453) % 1

export const lightPaintings = {
  rainbow: (x, y, time) => rainbow(x + y / 4 - time),
  ocean: (x, y, time) => mix(0x001040, 0x30e0ff, wave(x * 2 - time) * (1 - y / 2)),
  sunset: (_x, y, time) => mix(0xff3010, 0x5010a0, y * 0.8 + wave(time) * 0.2),
  heart: (x, y, time) => mix(0x200008, 0xff2050, 1.3 - distance(x, y, 0.5, 0.5) * (2 + wave(time) * 2)),
  // Sixteen columns fall with their own offsets. Adding 2 keeps the value positive for %, as y -
  // time can be close to -1.
  rain: (x, y, time) => mix(0x001008, 0x40ff60, 1 - ((y - time + scatter(Math.floor(x * 16)) + 2) % 1) * 1.6),
  ring: (x, y, time) => mix(0x080020, 0xffb020, 1 - Math.abs(distance(x, y, 0.5, 0.5) - time) * 6),
  squares: (x, y, time) => ((Math.floor(x * 8) + Math.floor(y * 3) + Math.round(time)) % 2 ? 0x2060ff : 0xffffff),
  embers: (x, y, time) =>
    mix(0x200000, 0xff8010, scatter(Math.floor(x * 16) + 20 * Math.floor(y * 6)) * wave(time + x)),
} satisfies Record<string, Painting>

const sea: Painting = (x, y, time) => {
  const sun = distance(x, y, 0.5, 0.42 + wave(time) * 0.1)
  // The sun is drawn above the horizon at 0.6 only, so it seems to sink into the water.
  if (y < 0.6) return sun < 0.22 ? 0xfff0a0 : mix(0xff7040, 0x402070, 1 - y / 0.6)
  return mix(0x102850, 0xffb070, wave(y * 9 + x + time) * Math.max(0.9 - Math.abs(x - 0.5) * 3, 0))
}

const planet: Painting = (x, y, time) => {
  const ring = Math.hypot((x - 0.5) * 1.5, (y - 0.5) * 4 + (x - 0.5) * 1.2)
  // The front half of the tilted ring covers the planet; the back half shows only outside of it.
  const isInFront = y - 0.5 > -(x - 0.5) * 0.3
  if (ring > 0.55 && ring < 0.7 && (isInFront || distance(x, y, 0.5, 0.5) > 0.3)) return 0xe0c890
  if (distance(x, y, 0.5, 0.5) < 0.3) return mix(0xd07030, 0xf0c080, wave(y * 4 + time))
  // The factor 70 exceeds the 60 columns, so no two cells share a seed.
  return scatter(Math.floor(x * 60) + 70 * Math.floor(y * 35)) > 0.985 ? 0xffffff : 0x080818
}

const hills: Painting = (x, y, time) => {
  const far = 0.45 + Math.sin(x * 7 + 1) * 0.08
  const near = 0.68 + Math.sin(x * 5 + time * 2 * Math.PI) * 0.1
  // The near hill is tested first because it hides the far one.
  if (y > near) return 0x207040
  return y > far ? 0x4098a0 : mix(0x70c0ff, 0xe0f4ff, y * 2)
}

const smile: Painting = (x, y, time) => {
  const face = distance(x, y, 0.5, 0.5)
  if (face > 0.42) return 0x305080
  // The divisor swings between 0.3 and 1.3, which flattens the eyes and opens them again.
  const isEye = [0.42, 0.58].some(eye => Math.hypot((x - eye) * 1.7, (y - 0.4) / (wave(time) + 0.3)) < 0.05)
  return isEye || (y > 0.52 && face > 0.24 && face < 0.29) ? 0x403000 : 0xffd030
}

/** For the small screens of keyboards and receivers. */
export const screenPaintings = {
  sea,
  planet,
  hills,
  smile,
  rainbow: lightPaintings.rainbow,
  ring: lightPaintings.ring,
  squares: lightPaintings.squares,
  heart: lightPaintings.heart,
} satisfies Record<string, Painting>

export function paint(painting: Painting, width: number, height: number, time = 0): Uint32Array {
  // Pixels run row by row: at a width of 220, index 221 is column 1 of row 1. Places start at 0
  // and stay below 1.
  return Uint32Array.from({ length: width * height }, (_, i) =>
    painting((i % width) / width, Math.floor(i / width) / height, time),
  )
}
