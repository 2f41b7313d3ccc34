import { useSyncExternalStore } from 'react'

export function onResize(listener: () => void): () => void {
  window.addEventListener('resize', listener)
  return () => window.removeEventListener('resize', listener)
}

/** Picks by window width: the first entry whose width (px) the window does not exceed, else `wider`. */
export const useWidthStep = (steps: [width: number, value: number][], wider: number): number =>
  useSyncExternalStore(onResize, () => steps.find(([width]) => window.innerWidth <= width)?.[1] ?? wider)
