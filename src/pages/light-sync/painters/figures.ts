/** The part of a surface that is drawn on. */
export interface DrawingRegion {
  /**
   * Left and top edge, then width and height, in pixels of the canvas.
   */
  dx: number
  dy: number
  dw: number
  dh: number
}

/**
 * Figures just add to a path. Beginning and filling it is up to the caller, as in drawFigure.
 */
export type Pen = Pick<CanvasRenderingContext2D, 'rect' | 'arc' | 'moveTo' | 'lineTo' | 'closePath'>

/** Outlines what a spectrum looks like. Its values are levels, of which 1 stands for the whole height. */
type Figure = (pen: Pen, spectrum: number[], region: DrawingRegion) => void

/** Nothing for a group that is silent. */
function meanOf(values: number[]): number | undefined {
  // Silent bands do not pull the mean down: 0, 0.2 and 0.4 give 0.3, not 0.2.
  const heard = values.filter(value => value > 0)
  return heard.length ? heard.reduce((sum, value) => sum + value, 0) / heard.length : undefined
}

/** Low, middle and high tones. */
const groupsOf = (spectrum: number[]) =>
  [
    [0, 8],
    [9, 17],
    [36, 41],
  ].map(([from, to]) => meanOf(spectrum.slice(from, to)))

function disc(pen: Pen, x: number, y: number, radius: number): void {
  // Without this step a line would join the disc to the end of the one before.
  pen.moveTo(x + radius, y)
  pen.arc(x, y, radius, 0, Math.PI * 2)
}

/**
 * The end is left out, and the list is empty when it is not above the start.
 */
const numbers = (from: number, to: number) => Array.from({ length: Math.max(to - from, 0) }, (_, i) => from + i)

/** Two groups of four bands stand at the ends, the other way round. */
const barOrder = (count: number) =>
  [32, 31, 30, 29, ...numbers(0, 29), ...numbers(37, count), 36, 35, 34, 33].filter(band => band < count)

const spectrumBars: Figure = (pen, spectrum, { dx, dy, dw, dh }) => {
  const width = dw / spectrum.length
  for (const [place, band] of barOrder(spectrum.length).entries()) {
    // Negative levels count as 0. Bars grow upwards from the lower edge, and a level above 1
    // reaches out of the region.
    const height = Math.max(spectrum[band], 0) * dh
    pen.rect(dx + place * width, dy + dh - height, width, height)
  }
}

const circle: Figure = (pen, spectrum, { dx, dy, dw, dh }) => {
  const mean = meanOf(spectrum)
  // The mean sets the radius, not the diameter, so at 0.5 the disc is already as wide as the
  // region.
  if (mean) disc(pen, dx + dw / 2, dy + dh / 2, mean * dw)
}

const tripleCircle: Figure = (pen, spectrum, { dx, dy, dw, dh }) => {
  const third = dw / 3
  const [low, middle, high] = groupsOf(spectrum)
  // From left to right: the low tones take the middle place.
  const discs = [
    { level: middle, growth: 1.2 },
    { level: low, growth: 1.5 },
    { level: high, growth: 1.5 },
  ]
  for (const [place, { level, growth }] of discs.entries()) {
    // A radius stops at half a third, so neighbours touch at most. With dw 600, a low level of 0.5
    // gives 100 * 0.75 = 75.
    if (level) disc(pen, dx + third * (place + 0.5), dy + dh / 2, (third / 2) * Math.min(1, level * growth))
  }
}

const levelBar: Figure = (pen, spectrum, { dx, dy, dw, dh }) => {
  const mean = meanOf(spectrum)
  // The bar is full from a mean of 0.4 on, as 0.4 * 2.5 = 1.
  if (mean) pen.rect(dx, dy, dw * Math.min(1, mean * 2.5), dh)
}

const triangles: Figure = (pen, spectrum, { dx, dy, dw, dh }) => {
  const growths = [0.8, 1.3, 1.5]
  for (const [place, level] of groupsOf(spectrum).entries()) {
    // A silent group leaves its place empty; the others do not move up.
    if (!level) continue
    const left = dx + (place * dw) / 3
    pen.moveTo(left, dy + dh)
    pen.lineTo(left + dw / 6, dy + dh - level * growths[place] * dh)
    pen.lineTo(left + dw / 3, dy + dh)
    pen.closePath()
  }
}

export const figures = {
  spectrum: spectrumBars,
  circle,
  'tri-cicle': tripleCircle,
  matrix: levelBar,
  triangle: triangles,
} satisfies Record<string, Figure>

/**
 * The tables of icons and button texts are typed by these names, so a new figure needs an entry
 * there too.
 */
export type PlayMode = keyof typeof figures
