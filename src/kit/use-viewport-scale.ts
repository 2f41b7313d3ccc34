import { useSyncExternalStore } from 'react'
import { clamp } from '@/common/clamp'
import { onResize } from './use-width-step'

/** A window that moves to a denser screen may keep its size. */
function onScreenChange(listener: () => void): () => void {
  const density = window.matchMedia(`(resolution: ${window.devicePixelRatio}dppx)`)
  const stopResize = onResize(listener)
  density.addEventListener('change', listener)
  return () => {
    stopResize()
    density.removeEventListener('change', listener)
  }
}

/** How large to draw what was designed for a screen of 1920 x 1080. */
export const useViewportScale = ({ minScale = 0.75, maxScale = 1.25 } = {}): number =>
  useSyncExternalStore(onScreenChange, () => {
    const scale = Math.min(window.innerWidth / 1920, window.innerHeight / 1080) / window.devicePixelRatio
    return clamp(scale, minScale, maxScale)
  })
