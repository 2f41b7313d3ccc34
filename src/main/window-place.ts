import type { Display, Rectangle, Size } from './toolkit'

/** The window that the pages are drawn for. */
export const designSize: Size = { width: 1595, height: 830 }
const SHARE_OF_HEIGHT = 0.75

/** What a page must see at least. */
const leastView: Size = { width: 1280, height: 720 }

const scaled = (scale: number): Size => ({ width: designSize.width * scale, height: designSize.height * scale })

const rounded = ({ width, height }: Size): Size => ({ width: Math.round(width), height: Math.round(height) })

/** Not rounded yet. */
const sizeOn = ({ bounds }: Display): Size =>
  scaled(Math.min(1, Math.round(SHARE_OF_HEIGHT * bounds.height) / designSize.height))

export const windowSizeOn = (display: Display): Size => rounded(sizeOn(display))

const centred = (size: Size, { x, y, width, height }: Rectangle): Rectangle => ({
  x: Math.floor(x + (width - size.width) / 2),
  y: Math.floor(y + (height - size.height) / 2),
  ...rounded(size),
})

/** The window's place on a display, in the size that it has on the first. */
export const restoredBounds = (primary: Display, { workArea }: Display): Rectangle => centred(sizeOn(primary), workArea)

/** Where the window stands for a moment: some systems hold on to the maximised one when it shrinks at once. */
export const passingBounds = ({ workArea }: Display): Rectangle => centred({ width: 1000, height: 700 }, workArea)

/** A window on a small display draws its page smaller instead of cutting it off. */
export const zoomFor = ({ width, height }: Size): number =>
  Math.min(1, width / leastView.width, height / leastView.height)
