/*
 * Path data is turned into React components by one factory, and each component draws a single
 * path. Shared outlines are kept as strings, and an icon appends its details to them, so outline
 * and detail end up in the same path. The even-odd rule then decides what is painted: a shape
 * inside an outline becomes a hole, and a shape inside that hole is filled again. A new detail
 * therefore has to be placed by how many outlines already surround it.
 */
import type { ComponentType, SVGProps } from 'react'

export type Icon = ComponentType<SVGProps<SVGSVGElement>>

/** An icon like those of the icon set: drawn in the text's colour and a little larger than the text. */
export const glyph = (d: string, viewBox = '0 0 24 24') =>
  function Glyph(props: SVGProps<SVGSVGElement>) {
    // The caller's props come after the defaults, so a width, a class or even `aria-hidden` given
    // by the caller wins.
    return (
      <svg viewBox={viewBox} width="1.2em" height="1.2em" aria-hidden {...props}>
        <path fill="currentColor" fillRule="evenodd" d={d} />
      </svg>
    )
  }

const SQUARE = 'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2z'
const LETTERS_FN =
  'M6.6 7.6h5.2v1.8H8.5v1.9h2.8v1.8H8.5v3.5H6.6zM12.8 10h1.8v.8c.5-.6 1.1-.9 1.9-.9 1.4 0 2.2.9 2.2 2.4v4.3h-1.9v-3.9' +
  'c0-.8-.3-1.2-1-1.2s-1.1.5-1.1 1.3v3.8h-1.9z'
const LOUDSPEAKER = 'M13 4.7v14.6c0 .8-.9 1.3-1.6.8L7 17H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2h3l4.4-3.1c.7-.5 1.6 0 1.6.8z'
/**
 * Two nested outlines leave a ring 1.6 wide. What lies in the space within is the third layer and
 * is painted, not cut out.
 */
const MOUSE =
  'M12 2a6 6 0 0 1 6 6v8a6 6 0 0 1-12 0V8a6 6 0 0 1 6-6zm0 1.6A4.4 4.4 0 0 0 7.6 8v8a4.4 4.4 0 0 0 8.8 0V8A4.4 4.4 0 0 0 12 3.6z'

/**
 * The view box of 14 instead of 24 crops to the letters, which makes them about 1.7 times as large
 * as in the framed icon.
 */
export const LettersFn = glyph(LETTERS_FN, '5.5 5 14 14')
/**
 * The square from 3 to 21 with a hole from 5 to 19 leaves a frame of 2, and the letters in the
 * hole are filled again.
 */
export const SquareFn = glyph(`${SQUARE}M5 5v14h14V5z${LETTERS_FN}`)
export const KeyCap = glyph(
  `${SQUARE}M8 5a1.5 1.5 0 0 0-1.5 1.5v7A1.5 1.5 0 0 0 8 15h8a1.5 1.5 0 0 0 1.5-1.5v-7A1.5 1.5 0 0 0 16 5zM8 6.5h8v7H8z`,
)
export const TwoBubbles = glyph(
  'M4 3h10a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2H8l-4 3v-3a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM18 8h2a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2v3l-4-3h-5a2 2 0 0 1-2-2v-1h6a3 3 0 0 0 3-3z',
)
export const PlayPause = glyph(
  'M2 6.3c0-1.2 1.3-1.9 2.3-1.2l8 5.7c.8.6.8 1.8 0 2.4l-8 5.7c-1 .7-2.3 0-2.3-1.2zM15 5h2.5v14H15zM19.5 5H22v14h-2.5z',
)
/**
 * The plus begins at x 16, to the right of the loudspeaker, so it is painted and cuts nothing out.
 */
export const VolumeUp = glyph(`${LOUDSPEAKER}M18 9h2v2h2v2h-2v2h-2v-2h-2v-2h2z`)
export const VolumeDown = glyph(`${LOUDSPEAKER}M16 11h6v2h-6z`)
export const BeamedNotes = glyph('M8 5.8 20 3.5v12.3a3 3 0 1 1-2-2.8V8.2L10 9.7v8.1A3 3 0 1 1 8 15z')
export const Calculator = glyph(
  'M7 2h10a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zm.5 3v4h9V5zm0 6.5v2h2v-2zm3.5 0v2h2v-2zm3.5 0v7h2v-7zm-7 5v2h2v-2zm3.5 0v2h2v-2z',
)
/**
 * This and the right button mirror each other about x 12, 8.5 against 15.5 and 11.4 against 12.6;
 * change both together.
 */
export const MouseLeft = glyph(`${MOUSE}M8.5 11V8A3.5 3.5 0 0 1 11.4 4.6V11z`)
export const MouseRight = glyph(`${MOUSE}M15.5 11V8A3.5 3.5 0 0 0 12.6 4.6V11z`)
export const MouseWheel = glyph(`${MOUSE}M10.7 6.5h2.6v5h-2.6z`)
export const MouseForward = glyph(`${MOUSE}M9 11h3V8.5l3.5 3.5-3.5 3.5V13H9z`)
export const MouseBack = glyph(`${MOUSE}M15 11h-3V8.5L8.5 12l3.5 3.5V13h3z`)
export const WheelUp = glyph(`${MOUSE}M12 6l3 4H9zM11 11.5h2V16h-2z`)
export const WheelDown = glyph(`${MOUSE}M12 17l3-4H9zM11 7h2v4.5h-2z`)
export const StarAndPencil = glyph(
  'M11.1 2.6a1 1 0 0 1 1.8 0l2.5 5.3 5.8.8a1 1 0 0 1 .6 1.7l-2 1.9a3.4 3.4 0 0 0-2.9 1L11 19.2v1.2l-4.7 2.5a1 1 0 0 1-1.5-1l1-5.8-4.2-4.1a1 1 0 0 1 .6-1.7l5.8-.8z' +
    'M18.3 14.7a1.6 1.6 0 0 1 2.3 0l.7.7a1.6 1.6 0 0 1 0 2.3l-4.9 4.9a1 1 0 0 1-.7.3h-2a.6.6 0 0 1-.6-.6v-2a1 1 0 0 1 .3-.7z',
)
