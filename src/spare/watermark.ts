/*
 * Makes a picture of slanted text as a data URL: the text is measured and broken into lines first,
 * because the size of the final canvas depends on them.
 */
import { setFields } from '@/common/set-fields'
import { surface } from '@/device/codec/picture-canvas'

const LINE_WIDTH = 160
const LINE_HEIGHT = 20
const FONT = '14px Arial'

/** Breaks anywhere: what repeats over a page as a pattern needs no whole words. */
function linesOf(text: string, context: CanvasRenderingContext2D): string[] {
  const lines = ['']
  for (const character of text) {
    const line = lines.at(-1)!
    // An empty line takes its first character whatever its width, so no line stays blank before a
    // wide one.
    if (line && context.measureText(line + character).width > LINE_WIDTH) lines.push(character)
    else lines[lines.length - 1] = line + character
  }
  return lines
}

/** A slanted text to be repeated over a page. */
export function makeWatermarkImage(text: string, colour = 'rgba(255,255,255,0.15)'): string {
  const ruler = surface(1, 1)
  ruler.font = FONT
  const lines = linesOf(text, ruler)
  const width = Math.max(...lines.map(line => ruler.measureText(line).width))
  const context = surface(Math.ceil(width) + 80, lines.length * LINE_HEIGHT + 60)
  context.translate(context.canvas.width / 2, context.canvas.height / 2)
  context.rotate((-20 * Math.PI) / 180)
  // The font has to be set again, since the ruler is a different context.
  setFields(context, { font: FONT, fillStyle: colour, textAlign: 'center', textBaseline: 'middle' })
  // Centres the lines around the origin: three lines stand at -20, 0 and 20.
  for (const [i, line] of lines.entries()) context.fillText(line, 0, (i - (lines.length - 1) / 2) * LINE_HEIGHT)
  return context.canvas.toDataURL()
}
