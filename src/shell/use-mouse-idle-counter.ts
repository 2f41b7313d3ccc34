import { useEffect } from 'react'
import { appStore } from '@/store/app-store'

const note = () => void (appStore.lastMouseMove = performance.now())

/** Notes when the pointer moves; the pages redraw less often while nobody is there. */
export function useMouseIdleCounter(): void {
  useEffect(() => {
    window.addEventListener('mousemove', note, { passive: true })
    return () => window.removeEventListener('mousemove', note)
  }, [])
}
