/** The colours of every drawing. Their values stand in src/kit/theme.css, where an edition can change them. */
export const colors = {
  /** Current, hovered, press travel. */
  mint: 'var(--color-highlight-2)',
  mintDark: 'var(--color-highlight-2-hover)',
  /** Hovered, release travel. */
  blue: 'var(--color-highlight-1)',
  white: 'var(--color-white)',
  offWhite: 'var(--color-off-white)',
  /** Texts and icons on light ground. */
  dark: 'var(--color-text)',
  /** Small texts on colours of middling lightness. */
  darkest: 'var(--color-frame-dark)',
  /** Inactive and disabled. */
  grey: 'var(--color-background-not-selected)',
  line: 'var(--color-line)',
  track: 'var(--color-track)',
  deadZone: 'var(--color-dead-zone)',
  red: 'var(--color-selection)',
  yellow: 'var(--color-key-background-forbidden)',
}

/** Drawings inherit the page's font; only the weight is theirs. */
export const weights = { regular: 400, medium: 500, semibold: 600 }

export const radii = { small: 4, button: 6, cell: 12, rail: 6 }

/** Of the frame around a key, by how the key is marked. */
export const frameOpacity = (mark: string) => (mark.startsWith('selected') ? 1 : mark === 'hovered' ? 0.5 : 0)
