import { rgbToNum } from './colours'

export const MOST_COLOURS = 256

/** A colour with the number of pixels that have it. */
interface Share {
  rgb: [number, number, number]
  pixels: number
}

const rangeOf = (shares: Share[], channel: number) => {
  const values = shares.map(({ rgb }) => rgb[channel])
  return values.reduce((a, b) => Math.max(a, b)) - values.reduce((a, b) => Math.min(a, b))
}

const widestChannel = (shares: Share[]) =>
  [0, 1, 2].map(channel => ({ channel, range: rangeOf(shares, channel) })).toSorted((a, b) => b.range - a.range)[0]

const pixelsOf = (shares: Share[]) => shares.reduce((sum, { pixels }) => sum + pixels, 0)

/** Divides colours where half of their pixels lie on each side. */
function halve(shares: Share[], channel: number): [Share[], Share[]] {
  const sorted = shares.toSorted((a, b) => a.rgb[channel] - b.rgb[channel])
  const half = pixelsOf(shares) / 2
  let pixels = 0
  const middle = sorted.findIndex(share => (pixels += share.pixels) >= half)
  const cut = Math.min(Math.max(middle, 1), sorted.length - 1)
  return [sorted.slice(0, cut), sorted.slice(cut)]
}

function meanOf(shares: Share[]): number {
  const pixels = pixelsOf(shares)
  const [r, g, b] = [0, 1, 2].map(channel =>
    Math.round(shares.reduce((sum, share) => sum + share.rgb[channel] * share.pixels, 0) / pixels),
  )
  return rgbToNum(r, g, b)
}

/** Puts like colours together until a table of 256 has room for all: the group that differs most is halved each time. */
function groupsOf(colours: Share[]): Share[][] {
  const groups = [{ shares: colours, ...widestChannel(colours) }]
  while (groups.length < MOST_COLOURS) {
    const widest = groups.reduce((a, b) => (b.range > a.range ? b : a))
    if (!widest.range) break
    const halves = halve(widest.shares, widest.channel).map(shares => ({ shares, ...widestChannel(shares) }))
    groups.splice(groups.indexOf(widest), 1, ...halves)
  }
  return groups.map(({ shares }) => shares)
}

/** The colours of a picture, 0xRRGGBB, as a table of at most 256 and each pixel's place in it. */
export function toColourTable(pixels: Uint32Array): { table: number[]; places: Uint8Array } {
  const counts = new Map<number, number>()
  for (const colour of pixels) counts.set(colour, (counts.get(colour) ?? 0) + 1)
  const place = new Map<number, number>()
  let table = [...counts.keys()]
  if (table.length <= MOST_COLOURS) table.forEach((colour, i) => place.set(colour, i))
  else {
    const groups = groupsOf(
      Array.from(counts, ([colour, pixels]) => ({ rgb: [colour >> 16, (colour >> 8) & 255, colour & 255], pixels })),
    )
    for (const [i, group] of groups.entries()) for (const { rgb } of group) place.set(rgbToNum(...rgb), i)
    table = groups.map(meanOf)
  }
  return { table, places: Uint8Array.from(pixels, colour => place.get(colour)!) }
}
