interface WindowSize {
  width: number
  height: number
}

/** What the overlay for small windows shows: nothing, a first warning, or one of a window that has shrunk further. */
type Warning = 'none' | 'first' | 'second'

interface WindowSizeState {
  warning: Warning
  isSmall: boolean
  /** The small size that the user went on with. */
  accepted?: WindowSize
}

export const startState: WindowSizeState = { warning: 'none', isSmall: false }

/** A small window that was accepted is warned of again only when it shrinks further. */
export function checkWindowSize(state: WindowSizeState, size: WindowSize): WindowSizeState {
  const isSmall = size.width < 1280 || size.height < 720
  if (isSmall !== state.isSmall) return { warning: isSmall ? 'first' : 'none', isSmall }
  const { accepted } = state
  const shrunk = accepted && (size.width < accepted.width || size.height < accepted.height)
  return shrunk ? { warning: 'second', isSmall } : state
}

export const acceptWindowSize = (size: WindowSize): WindowSizeState => ({
  warning: 'none',
  isSmall: true,
  accepted: size,
})
