/*
 * Draws the icon of a figure, or of the file choice, from a table with one path for each. It takes
 * the colour of the text around it and is hidden from screen readers.
 */
import type { PlayMode } from '../painters/figures'
import type { FILE } from '../light-sync'

/**
 * Paths fit a box of 32 by 25. The even-odd rule makes the inner triangle of the file icon a hole.
 */
const shapes: Record<PlayMode | typeof FILE, string> = {
  spectrum: 'M2 22V12h4v10zM8 22V4h4v18zM14 22V9h4v13zM20 22V14h4v8zM26 22V7h4v15z',
  circle: 'M16 3a9.5 9.5 0 1 1 0 19a9.5 9.5 0 1 1 0-19z',
  'tri-cicle':
    'M16 6a6.5 6.5 0 1 1 0 13a6.5 6.5 0 1 1 0-13zM4.5 8.5a4 4 0 1 1 0 8a4 4 0 1 1 0-8zM27.5 8.5a4 4 0 1 1 0 8a4 4 0 1 1 0-8z',
  matrix: 'M2 6h19v13H2zM23 6h2v13h-2zM27 6h2v13h-2z',
  triangle: 'M1 22L6 10L11 22zM11 22L16 3L21 22zM21 22L26 7L31 22z',
  file: 'M5 3h22a2 2 0 0 1 2 2v15a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM13 8v9l8-4.5z',
}

/** What a figure looks like in full sound. */
export const FigureIcon = ({ figure }: { figure: keyof typeof shapes }) => (
  <svg viewBox="0 0 32 25" width="32" height="25" aria-hidden>
    <path fill="currentColor" fillRule="evenodd" d={shapes[figure]} />
  </svg>
)
