import type { RefObject } from 'react'
import { useElementSize } from '@/kit/use-element-size'

interface StageSize {
  width: number
  /** With it the stage also shrinks to fit a low window. */
  height?: number
}

/**
 * How much smaller a stage of fixed size must be drawn to fit its container, and the height in its own pixels that it
 * then has there.
 */
export function useStageScale(container: RefObject<HTMLElement | null>, { width, height }: StageSize) {
  const size = useElementSize(container)
  const scale = Math.min(1, size.width / width, height ? size.height / height : 1)
  return { scale, height: scale && size.height / scale }
}
